/*
 * Opens the page of a car ad and reports views of it to the analytics. Opening first compares the
 * ad with the one on the current page, then adds it to the ad chain and navigates.
 */
import { logCustomEvent } from '@/data/analytics';
import { EVENT_NAMES, SHARE_ICON_URL, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { currentRoute, navigate, push, type RouteParams } from '@/data/navigation';
import { ROUTES } from '@/data/navigation/routes';
import type { CarAd } from '@/data/types';
import { addToAdChain } from '@/data/utils/adChain';
import { createLink } from '@/data/utils/share';

const PUBLIC_PAGES: ScreenID[] = [STATIC_SCREEN_ID.SHOWROOM_SCREEN, STATIC_SCREEN_ID.DEALERSHIP_SCREEN];

/** Opens the ad's page; from a seller's page it always pushes a new one. */
export function openCar(item: CarAd, screenID: ScreenID, more?: object) {
  // The cast does not prove which page is in front, so params and item may both be missing. The
  // ads are compared as objects: another copy of the same ad is not taken for a second tap.
  const front = currentRoute()?.params as RouteParams['ViewCarDetail'];
  // A second tap.
  if (front?.item === item) return;
  const isNewPage = PUBLIC_PAGES.includes(screenID);
  addToAdChain(item, isNewPage);
  (isNewPage ? push : navigate)('ViewCarDetail', { item, ...more });
}

/**
 * A screen that is not listed is reported with an undefined name.
 */
const LISTS: Partial<Record<ScreenID, { reportedAs: string }>> = {
  [STATIC_SCREEN_ID.BUY_SCREEN]: ROUTES.Buy,
  [STATIC_SCREEN_ID.FREEZONE]: ROUTES.FreeZone,
  [STATIC_SCREEN_ID.VIEW_CAR_DETAIL]: ROUTES.ViewCarDetail,
  [STATIC_SCREEN_ID.HOMEPAGE]: ROUTES.Home,
};

export function logCarView({ PostID, PostSlug }: CarAd, screenID: ScreenID) {
  // Not awaited, so the caller does not wait for the report.
  void logCustomEvent(EVENT_NAMES.view_car, {
    PostID: String(PostID),
    ScreenName: LISTS[screenID]?.reportedAs,
    Url: createLink(SHARE_ICON_URL.CAR, PostSlug),
  });
}
