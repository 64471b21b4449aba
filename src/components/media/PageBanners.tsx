/*
 * Puts a page's banners, or a placeholder of their size, above its content.
 */
import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { grw, IMAGE_SLIDER_ID } from '@/data/constants';
import { openBanner } from '@/data/links';
import type { SliderItem } from '@/data/types';

import { BannerCarousel } from './BannerCarousel';
import { BannerRoom } from './BannerRoom';

/**
 * Milliseconds, so a list moves every 20 seconds.
 */
const BANNER_PERIOD = 20000;

/** The banners above a page, undefined while they load; a single one doesn't move. */
export function PageBanners({ banners }: { banners?: SliderItem[] }) {
  const styles = useStyles();
  // Only a loaded, empty list ends here; undefined goes on to the placeholder. A list of one is
  // unwrapped below, so that the carousel draws it as a single banner.
  if (banners?.length === 0) return null;
  return (
    <View style={styles.banners}>
      {banners ? (
        <BannerCarousel
          data={banners.length > 1 ? banners : banners[0]}
          timer={BANNER_PERIOD}
          imageSliderID={IMAGE_SLIDER_ID.BUY_IMAGE_SLIDER}
          onPress={openBanner}
        />
      ) : (
        <BannerRoom imageSliderID={IMAGE_SLIDER_ID.BUY_IMAGE_SLIDER} />
      )}
    </View>
  );
}

const useStyles = createStyles(() => ({
  banners: { paddingTop: grw(8) },
}));
