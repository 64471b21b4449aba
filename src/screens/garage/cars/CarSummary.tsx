/*
 * Shows one garage car as a picture beside its year and make, its model and, if it has one, its
 * VIN. The VIN stands between the Unicode marks U+2066 and U+2069, which isolate it as
 * left-to-right text, so Arabic around it cannot reorder its characters.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grw } from '@/data/constants';
import type { GarageCar } from '@/data/types';

export function CarSummary({ car }: { car: GarageCar }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Joined with the year after empty parts are dropped: 2020 and Kia give "2020 Kia", and without
  // a year just "Kia".
  const make = localName(car.MakeArabicName, car.MakeName);
  return (
    <Row gap={12} style={styles.car}>
      <CachedImage uri={car.ImgURL} baseURL={API.GRADIX_BASE_URL} style={styles.picture} />
      <View style={styles.texts}>
        <AppText size={16} weight="extraBold">
          {[car.Year, make].filter(Boolean).join(' ')}
        </AppText>
        <AppText size={14}>{localName(car.ModelArabicCode, car.ModelCode)}</AppText>
        {!!car.ReportVin && (
          <AppText size={12} color={COLORS.GRAY}>
            {`${strings.VIN}: \u2066${car.ReportVin}\u2069`}
          </AppText>
        )}
      </View>
    </Row>
  );
}

const useStyles = createStyles(() => ({
  car: { padding: grw(12) },
  picture: { width: grw(112), height: grw(80), borderRadius: grw(8) },
  texts: { flex: 1, gap: grw(2) },
}));
