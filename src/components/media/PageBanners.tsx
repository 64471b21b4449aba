import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { COLORS, grw, IMAGE_SLIDER_ID } from '@/data/constants';
import { onSliderPress } from '@/data/links';
import type { SliderItem } from '@/data/types';

import { BannerCarousel } from './BannerCarousel';

const BANNER_PERIOD = 20000;

/** The banners above a page, undefined while they are expected; one alone stands still. */
export function PageBanners({ banners }: { banners?: SliderItem[] }) {
  const styles = useStyles();
  if (!banners) return <View style={styles.bannersToCome} />;
  if (!banners.length) return null;
  return (
    <View style={styles.banners}>
      <BannerCarousel
        data={banners.length > 1 ? banners : banners[0]}
        timer={BANNER_PERIOD}
        imageSliderID={IMAGE_SLIDER_ID.BUY_IMAGE_SLIDER}
        onSliderPress={onSliderPress}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({
  banners: { paddingTop: grw(8) },
  bannersToCome: {
    height: grw(122),
    marginTop: grw(8),
    marginBottom: grw(10),
    marginHorizontal: grw(16),
    borderRadius: grw(12),
    backgroundColor: COLORS.LINE_LIGHT,
  },
}));
