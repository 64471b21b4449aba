/*
 * Decides what happens when something on the home page is opened: which filters or leftovers in
 * the store are cleared, which route is navigated to and what is logged. `openHomeTarget` looks up
 * the target's function, runs it and logs the outcome. The other openers wrap it or navigate
 * themselves where the user's role or the brand question matters.
 */
import { logCustomEvent } from '@/data/analytics';
import { EVENT_NAMES, GARAGE_TAB, PROFILE_TAB, ROLE_IDS } from '@/data/constants';
import { askForBrands, resetFilters } from '@/data/filters';
import { navigate, type RouteName } from '@/data/navigation';
import { ROUTES } from '@/data/navigation/routes';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { clearArticleTag } from '@/data/store/articleTag';
import { resetComparison } from '@/data/store/comparison';
import { setOpensFilters } from '@/data/store/links';
import { clearInsuranceCar } from '@/data/store/insuranceCar';

const loginUser = () => store.getState().login.loginUser;
/**
 * `Number` accepts a role stored as a string. For a guest it gives NaN, which equals no role, so
 * guests are treated like ordinary users.
 */
const isShowroom = () => Number(loginUser()?.RoleID) === ROLE_IDS.SHOWROOM;

function freshServiceList() {
  store.dispatch(setOpensFilters(true));
  resetFilters();
}

/** Opens a page that needs a sign-in; a guest signs in first and is then taken there. */
function openSignedIn(name: 'PartsMainCategories' | 'PartsCarSearch', params?: { TabID: number }) {
  const isOpened = isSignedIn();
  if (isOpened) navigate(name as 'PartsCarSearch', params);
  else askToSignIn({ name, params });
  resetFilters();
  return isOpened;
}

/** The setup before each target opens; false when it opened another page instead. */
const targets = {
  Sell: () => navigate('Sell'),
  ShowRoom() {
    resetFilters();
    navigate('ShowRoom');
  },
  Buy() {
    askForBrands(false);
    navigate('Buy');
  },
  Dealership() {
    navigate('Dealership');
    resetFilters();
  },
  Articles: () => navigate('Articles'),
  FreeZone() {
    resetFilters();
    navigate('FreeZone');
  },
  Finance: () => navigate('Finance'),
  Insurance() {
    store.dispatch(clearInsuranceCar());
    navigate('Insurance');
  },
  Offers() {
    resetFilters();
    store.dispatch(clearArticleTag());
    navigate('Offers');
  },
  RoadAssistance() {
    resetFilters();
    navigate('RoadAssistance');
  },
  ChargingStations() {
    navigate('ChargingStations');
    freshServiceList();
  },
  Workshops() {
    navigate('Workshops');
    freshServiceList();
  },
  PartsMainCategories: () => openSignedIn('PartsMainCategories'),
  CarComparison() {
    store.dispatch(resetComparison());
    navigate('CarComparison');
  },
  PartsCarSearch: () => openSignedIn('PartsCarSearch', { TabID: GARAGE_TAB.services }),
} satisfies Partial<Record<RouteName, () => boolean | void>>;

/**
 * `satisfies` checks the keys against the route names without widening them, so this type is
 * exactly the keys above and a new entry extends it by itself.
 */
export type HomeTarget = keyof typeof targets;

/**
 * Without a route the event is still logged, but with `ScreenName` undefined.
 */
const logNavigation = (route?: HomeTarget) =>
  void logCustomEvent(EVENT_NAMES.home_navigation, { ScreenName: route && ROUTES[route].reportedAs });

/** Opens a service from the home page. */
export function openHomeTarget(target: HomeTarget) {
  // Compared with `false` on purpose: most targets return nothing, and that counts as opened. Only
  // a guest at a sign-in page yields `false`.
  const isOpened = targets[target]() !== false;
  logNavigation(isOpened ? target : undefined);
}

/** A showroom is first asked for the condition of the car. */
export function openSell(askCarStatus: () => void) {
  if (!isShowroom()) return openHomeTarget('Sell');
  askCarStatus();
  logNavigation();
}

/** The Buy list, asking for brands first. */
export function openBuyWithBrands() {
  // Navigates itself because the `Buy` target calls `askForBrands(false)` and would undo the
  // question for brands.
  resetFilters();
  askForBrands(true);
  navigate('Buy');
}

export function openLatestCars() {
  resetFilters();
  openHomeTarget('Buy');
}

export function openInspection() {
  // A showroom goes to the inspected tab of its own profile; everyone else, guests included, goes
  // to the workshop page with the slug from the store.
  if (isShowroom()) return navigate('ShowroomPrivateProfile', { TabID: PROFILE_TAB.inspected });
  const ProfileSlug = store.getState().meta.GradixProfileSlug;
  navigate('GradixWorkshop', { obj: { ProfileSlug } });
}
