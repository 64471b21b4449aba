import { View } from 'react-native';

import { BannerCarousel, type BannerCarouselProps } from '@/components/media/BannerCarousel';
import { grw } from '@/data/constants';
import type { SliderItem } from '@/data/types';

type Props = Omit<BannerCarouselProps, 'data'> & { banners: SliderItem[] | undefined };

/** The banners above a page of the shop; one alone stands still. */
export function ShopBanners({ banners, ...rest }: Props) {
  if (!banners?.length) return null;
  return (
    <View style={{ marginVertical: grw(10) }}>
      <BannerCarousel {...rest} data={banners.length > 1 ? banners : banners[0]} />
    </View>
  );
}
