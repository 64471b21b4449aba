import { cardColumns } from '@/components/layout/columns';
import { API, getFrame, grh, grw, IMAGE_SLIDER_ID, type ImageSliderID } from '@/data/constants';

import type { Banner } from './types';

/** Milliseconds between two moves when the server names none. */
const PERIOD = 20000;
/** The strip needs this long to come to rest. */
const SHORTEST = 1000;

export const period = (timer: number | null | undefined) =>
  timer && timer > 0 ? Math.max(timer, SHORTEST) : PERIOD;

export type BannerItem = { image: string; banner: Banner };

/** The banners that have a picture for the language, in their order. */
export const bannerItems = (banners: Banner[], isArabic: boolean): BannerItem[] =>
  banners.flatMap((banner) => {
    const name = isArabic ? banner?.MobileSliderImageAr : banner?.MobileSliderImageEn;
    return name ? [{ image: API.BASE_STORAGE_URL + name, banner }] : [];
  });

/** The picture of a single banner, which needs both languages' pictures. */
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

/** Heights in design pixels: of the carousel, and of a single banner. */
const HEIGHTS: { [ID in ImageSliderID]?: [strip: number, single: number] } = {
  [IMAGE_SLIDER_ID.GRID_AD_IMAGES]: [250, 250],
  [IMAGE_SLIDER_ID.BUY_IMAGE_SLIDER]: [122, 170],
  [IMAGE_SLIDER_ID.GRID_VIEW_TOP_BANNER]: [132, 170],
  [IMAGE_SLIDER_ID.BREVANE_DETAIL_BANNER]: [127, 127],
  [IMAGE_SLIDER_ID.TYRES_BANNER]: [135, 135],
};

/**
 * Sizes for a banner slot: the carousel with how many it shows at once, and a single banner. Components pass
 * the frame from `useFrame()`.
 */
export function bannerSizes(imageSliderID?: ImageSliderID, frame = getFrame()) {
  const [moving, alone] = (imageSliderID && HEIGHTS[imageSliderID]) ?? [170, 170];
  // As broad as the cards around them.
  const width = frame.width - 2 * grw(16);
  const isTwo = cardColumns(frame.width) > 1;
  const gap = isTwo ? grw(12) : 0;
  const item = isTwo ? (width - gap) / 2 : width;
  // Banners are drawn for nine tenths of a phone's width and keep their proportions in every window.
  const drawn = 0.9 * 375;
  // One alone takes no more than a quarter of a tablet's height.
  const single = isTwo ? Math.min(width, Math.max(item, (frame.height / 4 / alone) * drawn)) : width;
  return {
    strip: {
      width,
      height: (moving / drawn) * item,
      below: imageSliderID === IMAGE_SLIDER_ID.TYRES_BANNER ? 0 : grh(10),
    },
    shown: { count: isTwo ? 2 : 1, width: item, gap },
    single: { width: single, aspectRatio: drawn / alone },
  };
}
