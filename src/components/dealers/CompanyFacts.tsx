/*
 * Shows a company's number of cars and, where known, its city, in one row. The verified flag turns
 * both icons gold while the texts keep their colour. The row and the city may shrink, so a long
 * city name is cut to one line instead of pushing the count out.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useIsArabic, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';
import { arabicUnit } from '@/data/strings/arabicUnits';
import type { Flag } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import { CarIcon } from './CarIcon';

type Props = {
  totalAds?: number | null;
  cityName?: string | null;
  isVerified?: Flag;
};

/** How many cars a company has, and where. */
export function CompanyFacts({ totalAds, cityName, isVerified }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const isGold = isFlagSet(isVerified);
  // An absent total is shown as 0.
  const count = totalAds ?? 0;
  // Arabic takes its unit from `arabicUnit`, which gets the count itself; other languages only
  // switch between two words, so 1 takes `CAR` and 2 takes `CARS`. An empty city name leaves out
  // the pin as well as the text.
  return (
    <Row gap={10} style={styles.facts}>
      <Row gap={4}>
        <CarIcon color={isGold} />
        <AppText size={12} color={COLORS.BLACK_162}>
          {count} {isArabic ? arabicUnit(count, 'car') : count > 1 ? strings.CARS : strings.CAR}
        </AppText>
      </Row>
      {!!cityName && (
        <Row gap={3} style={styles.city}>
          <Icon
            name="location"
            size={15}
            color={isGold ? COLORS.GOLDEN_F9AE17 : COLORS.BLACK_162}
            style={styles.pin}
          />
          <View style={styles.city}>
            <AppText size={12} color={COLORS.BLACK_162} numberOfLines={1}>
              {cityName}
            </AppText>
          </View>
        </Row>
      )}
    </Row>
  );
}

/**
 * Without `minWidth: 0` on the web, the city's box would not get narrower than its text.
 */
const useStyles = createStyles(() => ({
  facts: { flexShrink: 1, minWidth: 0, minHeight: grw(18) },
  city: { flexShrink: 1, minWidth: 0 },
  pin: { flexShrink: 0 },
}));
