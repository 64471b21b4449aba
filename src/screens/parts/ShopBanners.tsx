import { View } from 'react-native';

import { BannerCarousel, type BannerCarouselProps } from '@/components/media/BannerCarousel';
import { BannerRoom } from '@/components/media/BannerRoom';
import { grw } from '@/data/constants';
import type { SliderItem } from '@/data/types';

type Props = Omit<BannerCarouselProps, 'data'> & {
  banners: SliderItem[] | undefined;
  /** The banners are still loading. */
  isLoading?: boolean;
};

/** The banners above a page of the shop; a single one is static. */
export function ShopBanners({ banners, isLoading, ...rest }: Props) {
  if (!banners?.length && !isLoading) return null;
  return (
    <View style={{ marginVertical: grw(10) }}>
      {banners?.length ? (
        <BannerCarousel {...rest} data={banners.length > 1 ? banners : banners[0]} />
      ) : (
        <BannerRoom imageSliderID={rest.imageSliderID} />
      )}
    </View>
  );
}
