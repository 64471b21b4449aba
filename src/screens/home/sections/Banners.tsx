import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { Pulse } from '@/components/layout/Pulse';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { bannerSizes } from '@/components/media/banners';
import { Placeholder } from '@/components/media/StoredPicture';
import { grw, type ImageSliderID } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { SliderItem } from '@/data/types';

/** The code that routes a banner comes when the first one is tapped, or before. */
export const loadRouter = () => import('@/data/links');
const openBanner = (banner: SliderItem, onHome?: () => void) =>
  void loadRouter().then(
    ({ onSliderPress }) => onSliderPress(banner, onHome),
    () => {},
  );

type Props = {
  data: SliderItem[];
  imageSliderID?: ImageSliderID;
  navigateToCarFinder?: () => void;
};

/** Several banners move; a single one stands still. */
export function Banners({ data, ...rest }: Props) {
  const speed = useAppSelector((state) => state.homeReducer.HomeFirstData?.SliderSpeed);
  return (
    <BannerCarousel
      data={data.length > 1 ? data : data[0]}
      timer={speed}
      onSliderPress={openBanner}
      {...rest}
    />
  );
}

/** What a place for banners takes of the page. */
export function bannerRoom(imageSliderID?: ImageSliderID) {
  const { height, below } = bannerSizes(imageSliderID).strip;
  return height + below;
}

/** Keeps the place of the banners while they are on their way. */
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
