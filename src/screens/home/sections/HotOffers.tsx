/*
 * Shows the latest offers as an article strip on a coloured band. They come from `HomeFirstData`,
 * unlike the sections further down, which read `homeData`. The heading and the button share one
 * handler and lead to the same target.
 */
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ArticleStrip } from '@/components/articles/ArticleStrip';
import { StripHeading } from '@/components/layout/StripHeading';
import { COLORS, grw, STATIC_SCREEN_ID } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';

import { openHomeTarget } from '../targets';

const openOffers = () => openHomeTarget('Offers');

export function HotOffers() {
  const styles = useStyles();
  const strings = useStrings();
  const offers = useAppSelector((state) => state.home.HomeFirstData?.HotOffers);
  return (
    <View style={styles.band}>
      <StripHeading title={strings.LATEST_OFFERS} onPress={openOffers} />
      <ArticleStrip articles={offers} screenID={STATIC_SCREEN_ID.LATEST_OFFERS} />
      <AppButton kind="main" label={strings.SEE_ALL_OFFERS} onPress={openOffers} style={styles.button} />
    </View>
  );
}

/**
 * `useHomeSections` reserves 371 units for this section, so a change to these sizes also affects
 * how well that estimate fits.
 */
const useStyles = createStyles(() => ({
  band: { paddingTop: grw(8), paddingBottom: grw(20), backgroundColor: COLORS.SKY_BLUE },
  button: { height: grw(46), marginTop: grw(16), marginHorizontal: grw(16) },
}));
