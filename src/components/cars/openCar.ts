import { LogCustomEvent } from '@/data/analytics';
import { EventNames, ScreenNamesMapping, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { navigate, push, type RouteName } from '@/data/navigation';
import type { CarAd } from '@/data/types';
import { PushToAdsArray } from '@/data/utils/adChain';
import { createLink } from '@/data/utils/share';

const PUBLIC_PAGES: ScreenID[] = [STATIC_SCREEN_ID.SHOWROOM_SCREEN, STATIC_SCREEN_ID.DEALERSHIP_SCREEN];

/** Opens the ad's page; from a seller's page always a further one. */
export function openCar(item: CarAd, screenID: ScreenID, more?: object) {
  PushToAdsArray(item);
  (PUBLIC_PAGES.includes(screenID) ? push : navigate)('ViewCarDetail', { item, screenID, ...more });
}

const ROUTES: Partial<Record<ScreenID, RouteName>> = {
  [STATIC_SCREEN_ID.BUY_SCREEN]: 'Buy',
  [STATIC_SCREEN_ID.FREEZONE]: 'FreeZone',
  [STATIC_SCREEN_ID.VIEW_CAR_DETAIL]: 'ViewCarDetail',
  [STATIC_SCREEN_ID.HOMEPAGE]: 'Home',
};

export function logCarView({ PostID, PostSlug }: CarAd, screenID: ScreenID) {
  const route = ROUTES[screenID];
  void LogCustomEvent(EventNames.view_car, {
    PostID: String(PostID),
    ScreenName: route && ScreenNamesMapping[route],
    Url: createLink('search/view-car-details/', PostSlug),
  });
}
