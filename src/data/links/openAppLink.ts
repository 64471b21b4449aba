/*
 * Matches a link against keywords and turns it into navigation. openAppLink takes the link first:
 * without one it leaves the splash, a site link goes to openSiteLink, and another link goes to
 * openForeignLink. openSiteLink picks the first fitting row of ROWS, resets the filters unless a
 * car opens, and runs the row's opener inside openFloor. List rows hand the query on to
 * openList.ts, while the others push a screen with a slug or ID cut from the path. Several openers
 * write to the store before they push, and that order must stay, because the screen reads from
 * there.
 */
import { logFailure } from '@/data/api/answers';
import { leaveSplash } from '@/data/api/services/home';
import { prefetchAd } from '@/data/api/services/publicAd';
import {
  CONTACT_TARV,
  GARAGE_TAB,
  INSPECTION_TAB,
  PROFILE_TAB,
  ROLE_IDS,
  SERVICE_CENTRE_TAB,
  STATIC_SCREEN_ID,
  type ScreenID,
} from '@/data/constants';
import { askForBrands, resetFilters } from '@/data/filters';
import { currentRoute, navigate, openFloor, push } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { setArticleTag } from '@/data/store/articleTag';
import { setComparison } from '@/data/store/comparison';
import { setReportLink, setLinkLoading } from '@/data/store/links';
import { setAdChain, setCurrentScreen } from '@/data/store/navigation';
import type { CarAd } from '@/data/types';
import { openWhatsApp } from '@/data/utils/share';
import { openUrl } from '@/platform/openUrl';
import { within } from '@/platform/within';

import {
  beforeQuery,
  decodeText,
  isOwnWebLink,
  isSiteLink,
  mergePairs,
  parseQuery,
  queryOf,
} from './address';
import type { ListRoute } from './listFilters';
import { applyLinkFilters, openPlainList, type LinkOrigin } from './openList';

/**
 * The link has already lost its fragment here, and adChain is an array even when the caller passed
 * null.
 */
type Context = { link: string; adChain: CarAd[]; from: LinkOrigin };
/**
 * The result is unknown because openers differ: a filtered list returns a promise, others return
 * nothing.
 */
type Row = [keyword: string, open: (context: Context) => unknown];

/**
 * Reads the store at the moment of the call, so a row built at load time still sees the current
 * user. With nobody signed in it is false.
 */
const isShowroom = () => store.getState().login.loginUser?.RoleID === ROLE_IDS.SHOWROOM;

/** What follows the keyword in the link's path; nothing when the path ends before it. */
const inPath = (link: string, keyword: string) => beforeQuery(link)?.split(keyword)[1];
/** The same, decoded: requests encode it themselves. */
const slugIn = (link: string, keyword: string) => decodeText(inPath(link, keyword));

/** Opens a list with the filters of the link's query, or without any. */
function openFilteredList(link: string, route: ListRoute, screenID: ScreenID, from: LinkOrigin) {
  // An empty query must not reach applyLinkFilters, which opens nothing when no entries are left
  // after merging.
  const query = queryOf(link);
  if (!query) return openPlainList(route, from);
  return applyLinkFilters(mergePairs(parseQuery(query)), route, screenID, from);
}

/**
 * Takes the route when ROWS is built and the context when a link is opened, so that a row needs no
 * function of its own.
 */
const list =
  (route: ListRoute, screenID: ScreenID) =>
  ({ link, from }: Context) =>
    openFilteredList(link, route, screenID, from);

/** Preselects the tag that a query begins with; shared links also name the site's language. */
export function storeArticleTag(query: string) {
  // With "lan=en&tag=7" the entry "lan" is skipped and 7 becomes the pillID. If no other entry
  // exists, the tag in the store stays as it was.
  const tag = parseQuery(query).find(({ name }) => name !== 'lan');
  if (tag) store.dispatch(setArticleTag({ pillID: tag.values?.[0] ?? '', pillSEOTag: null }));
}

function openCarNews(link: string) {
  // The tag goes into the store before the push, so it is already there when the screen opens.
  storeArticleTag(queryOf(link));
  push('Articles');
}

/**
 * Stops at the next slash: "view-car-details/a-car/more" gives "a-car". The result is undefined
 * when the keyword is not followed by a slash.
 */
const carIn = (link: string) => decodeText(inPath(link, 'view-car-details/')?.split('/')[0]);

/** Prefetches the ad of a car link that is about to open. */
export async function askAhead(link: string) {
  // The fragment is cut here as well, since openAppLink passes the link as it came. Links to other
  // sites and links without a car slug request nothing.
  const slug = isSiteLink(link) && carIn(link.split('#')[0]);
  if (slug) await prefetchAd(slug);
}

/** The splash waits this long for the ad, so that its page can render without a skeleton first. */
const SOON = 100;

/**
 * The ad is requested without waiting for it, so the page opens at once. A link that didn't start
 * the app has had no earlier request from askAhead.
 */
function openCar({ link, adChain }: Context) {
  const PostSlug = carIn(link);
  if (PostSlug) void prefetchAd(PostSlug);
  const item = { PostSlug, screenID: STATIC_SCREEN_ID.BUY_SCREEN, linkCar: true };
  // Builds a new array with this car at the end and leaves the caller's chain unchanged. The cast
  // is needed because the item holds just the slug and two hints, not a whole ad.
  store.dispatch(setAdChain([...adChain, item as unknown as CarAd]));
  store.dispatch(
    setCurrentScreen({
      currentScreenID: STATIC_SCREEN_ID.VIEW_CAR_DETAIL,
      currentScreenName: 'ViewCarDetail',
    }),
  );
  push('ViewCarDetail', { item });
}

/**
 * The keyword is given again because slugIn splits the path at it: "car-news/ab12" yields "ab12"
 * as the hash code.
 */
const openArticle =
  (route: 'ArticleDetail' | 'OfferDetailPage', keyword: string) =>
  ({ link }: Context) =>
    push(route, { item: { ArticleHashCode: slugIn(link, keyword) } });

function openFinanceForm({ link }: Context) {
  // "BankID=7&x=1" is cut to "7". Without BankID the value is undefined and the form opens all the
  // same.
  const params = { bankID: queryOf(link).split('BankID=')[1]?.split('&')[0] };
  if (isSignedIn()) push('FinanceCustomerInformation', params);
  else askToSignIn({ name: 'FinanceCustomerInformation', params, screenID: STATIC_SCREEN_ID.FINANCING });
}

function openWorkshopProfile({ link }: Context) {
  // A showroom user lands on the inspected tab of the own profile, whichever workshop the link
  // names.
  if (isShowroom()) return push('ShowroomPrivateProfile', { TabID: PROFILE_TAB.inspected });
  const ProfileSlug = slugIn(link, 'workshop-profile/');
  // The last "id" counts if the query repeats it, so "id=1&id=2" selects as 2 does.
  const tab = parseQuery(queryOf(link)).findLast(({ name }) => name === 'id');
  const isInspection = ProfileSlug?.toLowerCase().includes('gradix');
  const ownTab = isInspection ? INSPECTION_TAB.reports : SERVICE_CENTRE_TAB.cars;
  // Just the value "2" preselects a tab, namely reports for an inspection workshop and cars for a
  // service centre. With another id, or none, TabID is null.
  const params = { deepLink: true, obj: { ProfileSlug, TabID: tab?.values?.[0] === '2' ? ownTab : null } };
  push(isInspection ? 'GradixWorkshop' : 'BrevaneDetail', params);
}

function openInspectionWorkshop() {
  if (isShowroom()) return push('ShowroomPrivateProfile', { TabID: PROFILE_TAB.inspected });
  const ProfileSlug = store.getState().meta.GradixProfileSlug;
  push('GradixWorkshop', { deepLink: true, obj: { ProfileSlug } });
}

/** The comparison pages start from what they are given, not from the last comparison. */
export function forgetComparison() {
  store.dispatch(setComparison({ firstCar: null, secondCar: null, catalogue: null }));
}

function openComparison({ link }: Context) {
  const comparisonID = slugIn(link, 'car-compare/');
  forgetComparison();
  // The row's keyword has no slash, so a link may arrive without an ID. It then opens the empty
  // comparison instead of a list.
  if (comparisonID) push('ComparisonList', { deepLink: true, comparisonID });
  else push('CarComparison');
}

function openReport({ link }: Context) {
  const report = { privateUrl: link.split('/').pop(), reportSummary: true, IsUsed: true };
  // Stored before the branches, because the push for a signed-in user who isn't a showroom passes
  // no params and leaves the store as the carrier of the report.
  store.dispatch(setReportLink(report));
  if (isShowroom()) return push('GradixReport', report);
  if (isSignedIn()) return push('GradixReport');
  askToSignIn({ name: 'GradixReport', params: report, why: null });
}

/** Keywords of the site's links; the first that a link contains decides, so the order matters. */
const ROWS: Row[] = [
  ['showroom-search-result', list('ShowRoom', STATIC_SCREEN_ID.SHOWROOM_SCREEN)],
  ['view-car-details', openCar],
  ['insurance-calculator', () => push('Insurance')],
  ['hot-offer/', openArticle('OfferDetailPage', 'hot-offer/')],
  ['hot-offer-list', () => navigate('Offers')],
  [
    'dealer-profile',
    ({ link }) => {
      const ProfileSlug = slugIn(link, 'dealer-profile/');
      push('DealershipScreen', { obj: { item: { ProfileSlug, TotalAds: null } } });
    },
  ],
  [
    'showroom-profile',
    ({ link }) => {
      const ProfileSlug = slugIn(link, 'showroom-profile/');
      push('ShowroomScreen', { obj: { item: { ProfileSlug, deepLink: true, TotalAds: null } } });
    },
  ],
  ['check-warranty', () => push('ServiceCenter')],
  [
    'dealer-search-result',
    ({ link }) => {
      const ProfileSlug = slugIn(link, 'dealer-search-result/');
      push('Dealership', { obj: { item: { ProfileSlug, TotalAds: null, deepLink: true } } });
    },
  ],
  [
    'search-cars',
    (context) => {
      askForBrands(false);
      // list returns an opener, which is called at once with this row's context.
      return list('Buy', STATIC_SCREEN_ID.BUY_SCREEN)(context);
    },
  ],
  ['freezone-cars', list('FreeZone', STATIC_SCREEN_ID.FREEZONE)],
  ['car-news-list', ({ link }) => openCarNews(link)],
  ['car-finance', () => push('Finance')],
  ['financing', openFinanceForm],
  ['car-news/', openArticle('ArticleDetail', 'car-news/')],
  ['article', openArticle('ArticleDetail', 'article/')],
  [
    'parts',
    () => {
      if (isSignedIn()) push('PartsMainCategories');
      else askToSignIn({ name: 'PartsMainCategories', screenID: STATIC_SCREEN_ID.PARTS });
    },
  ],
  [
    'my-cars',
    () => {
      if (isSignedIn()) push('PartsCarSearch', { TabID: GARAGE_TAB.services });
      else
        askToSignIn({
          name: 'PartsCarSearch',
          params: { TabID: GARAGE_TAB.services },
          screenID: STATIC_SCREEN_ID.MY_CAR,
        });
    },
  ],
  ['charging-station-listing', list('ChargingStations', STATIC_SCREEN_ID.CHARGING_STATIONS)],
  [
    'charging-station',
    ({ link }) => {
      // Listing links never get here, as the row for "charging-station-listing" stands above this
      // one and also contains the shorter keyword.
      const stationID = slugIn(link, 'charging-station/');
      push('ChargingStations', { deepLink: true, stationID });
    },
  ],
  ['road-assistance-listing', list('RoadAssistance', STATIC_SCREEN_ID.ROAD_ASSISTANCE)],
  [
    'road-assistance/',
    ({ link }) => {
      const RoadAssistanceID = slugIn(link, 'road-assistance/');
      push('RoadAssistance', { deepLink: true, RoadAssistanceID });
    },
  ],
  ['workshop-profile', openWorkshopProfile],
  ['workshop-listing', list('Workshops', STATIC_SCREEN_ID.WORKSHOP)],
  [
    'workshop',
    ({ link }) => {
      // Must stay below the rows for "workshop-profile" and "workshop-listing", since both contain
      // this keyword. "workshop/12" gives the ID 12.
      const workshopID = slugIn(link, 'workshop/');
      push('Workshops', { deepLink: true, workshopID });
    },
  ],
  ['car-compare', openComparison],
  [
    'car-comparison',
    () => {
      forgetComparison();
      push('CarComparison');
    },
  ],
  ['sell-post', openReport],
  ['/Gradix', openInspectionWorkshop],
];

/** These links put the tabs under their screen in the stack. */
const SEARCHES = ['search-cars', 'showroom-search-result', 'freezone-cars', 'road-assistance-listing'];

const openHome = () => openFloor(() => navigate('Home'));

async function openForeignLink(link: string) {
  try {
    if (isOwnWebLink(link)) return openFloor(() => navigate('BottomTabs'));
    if (link.startsWith('about://')) return openHome();
    await openUrl(/^[a-z][a-z\d+.-]*:/i.test(link) ? link : `https://${link}`);
  } catch {
    openHome();
  }
}

function openSiteLink(context: Context) {
  const { link, from } = context;
  // The keyword may stand anywhere in the link, not just at the start of its path.
  const row = ROWS.find(([keyword]) => link.includes(keyword));
  // A car opens over the list below, which keeps its filters.
  if (row?.[1] !== openCar) resetFilters();
  // Returns before the tabs are pushed, so the stack is left alone even if a row was found.
  if (link.includes('https://wa')) {
    return openWhatsApp(CONTACT_TARV.WHATSAPP_CUSTOMER_SUPPORT, openUrl);
  }
  // A page opened by a start link needs tabs below it to go back to. The searches are left out, as
  // their openers and openFloor take care of that; startLink.test.tsx shows both resulting stacks.
  if (from === 'start' && !SEARCHES.some((word) => link.includes(word))) {
    push('BottomTabs');
    push('BottomTabs');
  }
  return row ? openFloor(() => row[1](context), from === 'app') : openHome();
}

/**
 * Turns a link into navigation: the site's links open their screens, others open outside the app.
 * Without a link the app goes on to the tabs or the tutorial. Never fails.
 */
export async function openAppLink(
  link?: string | null,
  isStartLink = false,
  adChain: CarAd[] | null = [],
  isInApp = false,
) {
  try {
    if (!link) await leaveSplash();
    else if (isSiteLink(link)) {
      const address = link.split('#')[0];
      // Only a start link waits, and at most for SOON. The same ad is requested again in openCar,
      // whether or not it arrived in time.
      if (isStartLink) await within(SOON, askAhead(link));
      // A tap inside the app outranks the start flag if both are set.
      const from = isInApp ? 'app' : isStartLink ? 'start' : 'outside';
      // The default parameter covers undefined alone, so null is replaced here.
      await openSiteLink({ link: address, adChain: adChain ?? [], from });
    } else await openForeignLink(link);
  } catch (error) {
    logFailure('openAppLink', { message: (error as Error).message });
  }
  // Runs after success and after a logged failure alike, so the loading state cannot outlast the
  // link.
  store.dispatch(setLinkLoading(false));
  // A link that opened nothing must not leave the user on the splash.
  if (link && currentRoute()?.name === 'Splash') await leaveSplash();
}
