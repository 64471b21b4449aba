import { View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grw } from '@/data/constants';
import type { GarageCar } from '@/data/types';

export function CarSummary({ item }: { item: GarageCar }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const make = localName(item.MakeArabicName, item.MakeName);
  return (
    <Row gap={12} style={styles.car}>
      <CachedImage uri={item.ImgURL} baseURL={API.GRADIX_BASE_URL} imageStyle={styles.picture} />
      <View style={styles.texts}>
        <AppText size={16} weight="extraBold">
          {[item.Year, make].filter(Boolean).join(' ')}
        </AppText>
        <AppText size={14}>{localName(item.ModelArabicCode, item.ModelCode)}</AppText>
        {!!item.ReportVin && (
          <AppText size={12} color={COLORS.GRAY}>
            {`${strings.VIN}: \u2066${item.ReportVin}\u2069`}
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
