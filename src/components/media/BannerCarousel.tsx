/*
 * Shows the banners for one place in the app, in one of two ways chosen by the shape of the data.
 * A list is turned into items for the current language and handed to BannerStrip, which scrolls
 * and advances; a single banner is drawn here as one pressable picture. Sizes come from
 * bannerSizes in both cases. Nothing is rendered when no picture is left to show.
 */
import { Pressable } from 'react-native';

import { useDirection, useFrame, useStrings } from '@/components/base';
import type { ImageSliderID } from '@/data/constants';

import { bannerItems, bannerSizes, singleBanner } from './banners';
import { BannerStrip } from './BannerStrip';
import { StoredPicture } from './StoredPicture';
import type { Banner } from './types';

export type BannerCarouselProps = {
  /** A list advances automatically; a single banner doesn't. */
  data?: Banner[] | Banner | null;
  /** Milliseconds between moves. */
  timer?: number | null;
  /** The place of the banners, which decides sizes and the kind of item. */
  imageSliderID?: ImageSliderID;
  /**
   * A banner from a list comes with openCarFinder as second argument, a single one comes alone.
   */
  onPress?(banner: Banner, openCarFinder?: () => void): unknown;
  openCarFinder?: () => void;
  scrollToTop?: () => void;
  /**
   * Matters for a single banner only: one with a MobileFilterName then calls scrollToTop before
   * onPress.
   */
  isInList?: boolean;
};

export function BannerCarousel({
  data,
  timer,
  imageSliderID,
  onPress,
  openCarFinder,
  scrollToTop,
  isInList,
}: BannerCarouselProps) {
  const { isArabic } = useDirection();
  const strings = useStrings();
  const frame = useFrame();

  if (Array.isArray(data)) {
    const items = bannerItems(data, isArabic);
    if (!items.length) return null;
    return (
      <BannerStrip
        // Other pictures start from the first one.
        key={items.map((item) => item.image).join()}
        items={items}
        timer={timer}
        imageSliderID={imageSliderID}
        onPress={(banner) => onPress?.(banner, openCarFinder)}
      />
    );
  }

  const picture = singleBanner(data, isArabic, imageSliderID);
  // Testing data as well lets the code below read its fields without null checks.
  if (!data || !picture) return null;
  const { width, aspectRatio } = bannerSizes(imageSliderID, frame).single;
  return (
    <Pressable
      disabled={!data.MobileScreenName}
      accessibilityRole={data.MobileScreenName ? 'link' : 'image'}
      accessibilityLabel={strings.BANNER}
      onPress={() => {
        if (isInList && data.MobileFilterName) scrollToTop?.();
        onPress?.(data);
      }}
      // A narrow page has less room.
      style={{ alignSelf: 'center', width, maxWidth: '100%', borderRadius: 12 }}
      testID="banner"
    >
      <StoredPicture
        address={picture}
        fit="contain"
        style={{ width: '100%', aspectRatio, borderRadius: 12 }}
      />
    </Pressable>
  );
}
