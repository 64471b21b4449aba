import { View } from 'react-native';

import type { ImageSliderID } from '@/data/constants';

import type { Banner } from './types';

export type BannerCarouselProps = {
  /** A list moves on by itself; one record stands still. */
  data?: Banner[] | Banner | null;
  /** Milliseconds between moves. */
  timer?: number | null;
  /** Chooses sizes and the kind of item. */
  imageSliderID?: ImageSliderID;
  onSliderPress?(banner: Banner, navigateToCarFinder?: () => void): unknown;
  navigateToCarFinder?: () => void;
  scrollToTop?: () => void;
  isFromBuyPage?: boolean;
};

export function BannerCarousel(_: BannerCarouselProps) {
  return <View />;
}
