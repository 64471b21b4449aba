/*
 * Opens the screen that a tapped slider banner names. openBanner first prepares the filters, then
 * switches on the screen name. Lists take their filters from the banner's text through
 * applyBannerFilters, the three provider routes share openProviders, and car and company pages go
 * through openOver, which ignores a repeated tap. The preparation has to come before the switch,
 * since a list branch sets new filters that a later reset would clear.
 */
import { PROFILE_TAB, ROLE_IDS, SERVICE_CENTRE_TAB, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { askForBrands, resetFilters } from '@/data/filters';
import { currentRoute, navigate, push, type RouteName, type RouteParams } from '@/data/navigation';
import { isTab, routeOf } from '@/data/navigation/routes';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { resetComparison } from '@/data/store/comparison';
import { setLinkLoading } from '@/data/store/links';
import type { SliderItem } from '@/data/types';
import { textOf } from '@/data/utils/values';

import { beforeQuery, parseQuery, queryOf } from './address';
import { forgetComparison, storeArticleTag } from './openAppLink';
import type { ListRoute } from './listFilters';
import { applyBannerFilters } from './openList';

/** Opens a list with the filters that the banner's text holds after its "?", or without any. */
function applyBannerFilterName(filterName: string | null | undefined, screenID: ScreenID, route: ListRoute) {
  const query = queryOf(filterName);
  // Not awaited: openWithFilters catches and logs its own errors, and the list opens once the
  // filters are applied, after this function has returned.
  if (query) void applyBannerFilters(parseQuery(query), screenID, route);
  else navigate(route);
}

/**
 * For each route, page is the part of a landing URL that marks the whole list, and id is the route
 * param that carries a single provider.
 */
const PROVIDERS = {
  Workshops: { page: '/workshop-listing', screenID: STATIC_SCREEN_ID.WORKSHOP, id: 'workshopID' },
  ChargingStations: {
    page: '/charging-station-listing',
    screenID: STATIC_SCREEN_ID.CHARGING_STATIONS,
    id: 'stationID',
  },
  RoadAssistance: {
    page: '/road-assistance-listing',
    screenID: STATIC_SCREEN_ID.ROAD_ASSISTANCE,
    id: 'RoadAssistanceID',
  },
} as const;

/** A banner of the whole list, or of one provider in it. */
function openProviders(route: keyof typeof PROVIDERS, { MobileFilterName, LandingURL }: SliderItem) {
  const { page, screenID, id } = PROVIDERS[route];
  // A LandingURL with "/workshop-listing" opens the filtered list. Otherwise the text before the
  // query is the provider's ID and goes into the param named by id, for example workshopID.
  if (textOf(LandingURL).includes(page)) applyBannerFilterName(MobileFilterName, screenID, route);
  else navigate(route, { deepLink: true, [id]: beforeQuery(MobileFilterName) });
}

/** Opens a car or a company over the page in front, which may show another one. */
function openOver<Name extends 'ViewCarDetail' | 'ShowroomScreen' | 'DealershipScreen'>(
  name: Name,
  params: RouteParams[Name],
) {
  const front = currentRoute();
  // Pages are compared by slug, so one car's page can still open another car. If the route defines
  // no slug function, both sides are undefined and an equal name is enough to ignore the tap.
  const slugOf = routeOf(name)?.page?.slug;
  // A second tap.
  if (front?.name === name && slugOf?.(front.params) === slugOf?.(params)) return;
  push(name, params);
}

/** Opens what a banner leads to; `onHome` runs after one that leads to the Home tab. */
export function openBanner(banner?: SliderItem | null, onHome?: () => void) {
  // A banner without a screen name is a plain picture: the tap does nothing and touches no
  // filters.
  const target = textOf(banner?.MobileScreenName);
  if (!banner || !target) return;
  const { login, meta } = store.getState();
  const user = login.loginUser;
  const { MobileFilterName: filter } = banner;
  const name = beforeQuery(filter);
  const isBuy = target === 'Buy';
  if (isBuy) askForBrands(false);
  // A list below the page that opens keeps its filters.
  if (routeOf(target)?.isList || isTab(target)) resetFilters(isBuy ? STATIC_SCREEN_ID.BUY_SCREEN : undefined);

  switch (target) {
    case 'EcoDescription':
      // For a dealership user the tap has no effect.
      if (user?.RoleID !== ROLE_IDS.DEALERSHIP) navigate(target);
      return;
    case 'Buy':
      return applyBannerFilterName(filter, STATIC_SCREEN_ID.BUY_SCREEN, target);
    case 'FreeZone':
      return applyBannerFilterName(filter, STATIC_SCREEN_ID.FREEZONE, target);
    case 'ShowRoom':
      return applyBannerFilterName(filter, STATIC_SCREEN_ID.SHOWROOM_SCREEN, target);
    case 'Dealership':
      return navigate(target, { deepLink: true });
    case 'Workshops':
    case 'ChargingStations':
    case 'RoadAssistance':
      return openProviders(target, banner);

    case 'FinanceCustomerInformation': {
      // Takes what follows the first "=": "BankID=7" gives "7". A text without "=" gives
      // undefined.
      const params = { bankID: textOf(filter).split('=')[1] };
      if (isSignedIn()) return navigate(target, params);
      return askToSignIn({ name: target, params, screenID: STATIC_SCREEN_ID.FINANCING });
    }
    case 'GradixReport':
      if (isSignedIn()) return navigate(target);
      return askToSignIn({ name: target, screenID: STATIC_SCREEN_ID.FINANCING });

    case 'Home':
      navigate(target);
      // The callback runs after the navigation, and no other target calls it.
      return onHome?.();
    case 'ViewCarDetail':
      return openOver(target, {
        item: { PostSlug: name, screenID: STATIC_SCREEN_ID.BUY_SCREEN, linkCar: true },
      });
    case 'OfferDetailPage':
    case 'ArticleDetail':
      return navigate(target, { item: { ArticleHashCode: name } });
    case 'car-news-list':
    case 'Articles':
      // Stored before navigating, as in openCarNews, so the tag is in place when the list opens.
      storeArticleTag(queryOf(filter));
      // Spelled out because "car-news-list" also leads here and is a link keyword rather than the
      // screen's name.
      navigate('Articles');
      store.dispatch(setLinkLoading(false));
      return;
    case 'ShowroomScreen':
    case 'DealershipScreen':
      return openOver(target, { obj: { item: { ProfileSlug: name, TotalAds: null } } });

    case 'ServiceCenter':
      // Both the slug and the tab come from the app, not from the banner: the slug is in the
      // store's meta and the tab is the warranty one.
      navigate('BrevaneDetail', {
        obj: { ProfileSlug: meta.BrevaneProfileSlug, TabID: SERVICE_CENTRE_TAB.warranty },
      });
      store.dispatch(setLinkLoading(false));
      return;
    case 'BrevaneDetail':
      return navigate(target, { deepLink: true, obj: { ProfileSlug: name, TabID: null } });
    case 'GradixWorkshop':
      // The same exception as for workshop links: showroom users see their own inspected cars.
      if (user?.RoleID === ROLE_IDS.SHOWROOM)
        return navigate('ShowroomPrivateProfile', { TabID: PROFILE_TAB.inspected });
      return navigate(target, { obj: { ProfileSlug: meta.GradixProfileSlug } });
    case 'ComparisonList':
      // Must run before the navigation, or the page could start from the cars compared last.
      forgetComparison();
      return navigate(target, { deepLink: true, comparisonID: name });
    case 'CarComparison':
      store.dispatch(resetComparison());
      return navigate(target);
    default:
      // The cast has no effect at run time, so a name without a case above goes to navigate
      // exactly as the banner spells it.
      return navigate(target as RouteName);
  }
}
