/*
 * Draws an empty box in the size that bannerSizes gives the strip, so the content below keeps its
 * place when the banners replace it.
 */
import { View } from 'react-native';

import { useFrame } from '@/components/base';
import { COLORS, type ImageSliderID } from '@/data/constants';

import { bannerSizes } from './banners';

/** A placeholder as large as the carousel that is loading here. */
export function BannerRoom({ imageSliderID }: { imageSliderID?: ImageSliderID }) {
  // The space below is taken out because it is a margin, not a size.
  const { below, ...size } = bannerSizes(imageSliderID, useFrame()).strip;
  return (
    <View
      style={{
        ...size,
        marginBottom: below,
        alignSelf: 'center',
        borderRadius: 12,
        backgroundColor: COLORS.LINE_LIGHT,
      }}
    />
  );
}
