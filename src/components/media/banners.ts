import { API, getFrame, IMAGE_SLIDER_ID, pxh, pxw, wp, type ImageSliderID } from '@/data/constants';

import type { Banner } from './types';

/** Milliseconds between two moves when the server names none. */
const PERIOD = 20000;
/** The strip needs this long to come to rest. */
const SHORTEST = 1000;

export const period = (timer: number | null | undefined) =>
  timer && timer > 0 ? Math.max(timer, SHORTEST) : PERIOD;

export type BannerItem = { image: string; sliderObj: Banner };

/** The banners that have a picture for the language, in their order. */
export const bannerItems = (banners: Banner[], isArabic: boolean): BannerItem[] =>
  banners.flatMap((sliderObj) => {
    const name = isArabic ? sliderObj?.MobileSliderImageAr : sliderObj?.MobileSliderImageEn;
    return name ? [{ image: API.BASE_STORAGE_URL + name, sliderObj }] : [];
  });

/** The picture of a banner that stands alone, which needs both languages' pictures. */
export function singleBanner(
  banner: Banner | null | undefined,
  isArabic: boolean,
  imageSliderID?: ImageSliderID,
): string | undefined {
  if (!banner?.MobileSliderImageAr || banner.MobileSliderImageEn == null) return undefined;
  const name =
    imageSliderID === IMAGE_SLIDER_ID.LIST_VIEW_LISTING_BANNER
      ? isArabic
        ? banner.SliderImageAr
        : banner.SliderImageEn
      : isArabic
        ? banner.MobileSliderImageAr
        : banner.MobileSliderImageEn;
  return name ? API.BASE_STORAGE_URL + name : undefined;
}

/**
 * Sizes of a place for banners: the moving strip, and the picture that stands alone.
 * A component gives the frame that it follows (`useFrame()`).
 */
export function bannerSizes(imageSliderID?: ImageSliderID, frame = getFrame()) {
  // As broad as the cards around them.
  const width = frame.width - 2 * pxw(16);
  // Banners are drawn for nine tenths of a phone's width and keep their proportions in every window.
  const high = (design: number) => (design / (0.9 * 375)) * width;
  const strip = { height: high(170), width, below: pxh(10) };
  const single = { height: high(170), width, borderRadius: 12 };
  switch (imageSliderID) {
    case IMAGE_SLIDER_ID.GRID_AD_IMAGES:
      return { strip: { ...strip, height: high(250) }, single: { ...single, height: high(250) } };
    case IMAGE_SLIDER_ID.BUY_IMAGE_SLIDER:
      return { strip: { ...strip, height: high(122) }, single };
    case IMAGE_SLIDER_ID.GRID_VIEW_TOP_BANNER:
      return { strip: { ...strip, height: high(132), width: wp(84) }, single };
    case IMAGE_SLIDER_ID.GRID_VIEW_LISTING_BANNER:
      return {
        strip: { ...strip, height: pxw(500), width: pxw(324) },
        single: { ...single, height: pxw(500), width: pxw(324) },
      };
    case IMAGE_SLIDER_ID.BREVANE_DETAIL_BANNER:
      return { strip: { ...strip, height: high(127) }, single: { ...single, height: high(127) } };
    case IMAGE_SLIDER_ID.TYRES_BANNER:
      return {
        strip: { ...strip, height: high(135), below: 0 },
        single: { ...single, height: high(135) },
      };
    default:
      return { strip, single };
  }
}
