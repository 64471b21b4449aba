import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { Pulse } from '@/components/layout/Pulse';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { bannerSizes } from '@/components/media/banners';
import { Placeholder } from '@/components/media/StoredPicture';
import { grw, type ImageSliderID } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { SliderItem } from '@/data/types';

/** The link router is loaded lazily, at the latest on the first tap on a banner. */
export const loadRouter = () => import('@/data/links');
const openBanner = (banner: SliderItem, onHome?: () => void) =>
  void loadRouter().then(
    (router) => router.openBanner(banner, onHome),
    () => {},
  );

type Props = {
  banners: SliderItem[];
  imageSliderID?: ImageSliderID;
  openCarFinder?: () => void;
};

/** Several banners form a carousel; a single one is static. */
export function Banners({ banners, ...rest }: Props) {
  const speed = useAppSelector((state) => state.home.HomeFirstData?.SliderSpeed);
  return (
    <BannerCarousel
      data={banners.length > 1 ? banners : banners[0]}
      timer={speed}
      onPress={openBanner}
      {...rest}
    />
  );
}

/** The space that a banner slot takes. */
export function bannerRoom(imageSliderID?: ImageSliderID) {
  const { height, below } = bannerSizes(imageSliderID).strip;
  return height + below;
}

/** Placeholder while the banners load. */
export function LoadingBanner() {
  const styles = useStyles();
  return (
    <Pulse style={{ height: bannerRoom() }}>
      <View style={[styles.banner, { height: bannerSizes().strip.height }]}>
        <Placeholder />
      </View>
    </Pulse>
  );
}

const useStyles = createStyles(() => ({
  banner: { marginHorizontal: grw(16), borderRadius: 12, overflow: 'hidden' },
}));
