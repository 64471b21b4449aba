/*
 * Lists the ads of the home data with a heart on the cards and two ways onward: the heading opens
 * the latest cars, the button the whole Buy list.
 */
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { CarCardList } from '@/components/cars/CarCardList';
import { StripHeading } from '@/components/layout/StripHeading';
import { COLORS, grw, STATIC_SCREEN_ID } from '@/data/constants';
import { resetFilters } from '@/data/filters';
import { useAppSelector } from '@/data/store/hooks';
import type { CarAd } from '@/data/types';
import { toggleFavourite } from '@/data/utils/favourites';

import { openHomeTarget, openLatestCars } from '../targets';

function openAll() {
  // Filters left from an earlier search would otherwise narrow the list that the button promises
  // in full.
  resetFilters();
  openHomeTarget('Buy');
}
const turnHeart = (ad: CarAd) => void toggleFavourite(ad, STATIC_SCREEN_ID.HOMEPAGE, 'Home');

export function LatestCars() {
  const styles = useStyles();
  const strings = useStrings();
  // An empty array still gets this section, because `useHomeSections` checks just that `ads`
  // exists. The heading then goes, while the button stays.
  const ads = useAppSelector((state) => state.home.homeData?.ads);
  return (
    <View style={styles.section}>
      {!!ads?.length && <StripHeading title={strings.LATEST_CARS} onPress={openLatestCars} />}
      <CarCardList ads={ads} screenID={STATIC_SCREEN_ID.HOMEPAGE} onHeart={turnHeart} />
      <AppButton
        kind="quiet"
        label={strings.SEE_ALL_CARS}
        onPress={openAll}
        borderColor={COLORS.PRIMARY}
        textColor={COLORS.PRIMARY}
        style={styles.button}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({
  section: { paddingTop: grw(12), paddingBottom: grw(20) },
  button: { height: grw(46), marginTop: grw(16), marginHorizontal: grw(16) },
}));
