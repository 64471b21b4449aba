import { apiClient, type RequestFailure } from '@/data/api/clients';
import { AD_META, FILTER_LISTS, HOME_FIRST, HOME_PAGE, listsNamed } from '@/data/api/sharedShapes';
import { withQuery } from '@/data/api/query';
import { answerOrNothing, logFailure } from '@/data/api/answers';
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants/ids';
import { forgetLists, setLists } from '@/data/filters/state';
import { MODEL_TREE_LISTS, type FilterLists } from '@/data/filters/types';
import { replace } from '@/data/navigation';
import { openPayload } from '@/data/navigation/openPayload';
import { AppSession } from '@/data/session';
import { store } from '@/data/store';
import { updateFinder } from '@/data/store/home';
import { setMobileMeta } from '@/data/store/meta';
import type { AdMeta, HomeFirstAnswer, HomePageAnswer, MobileMeta, SliderItem } from '@/data/types';
import { onUserLeft } from '@/data/userLeft';
import { storage } from '@/platform/storage';

type Id = number | null | undefined;

export const getHomePage = (customerID: number, onFailure?: (failure: RequestFailure) => void) =>
  answerOrNothing(
    'getHomePage',
    () =>
      apiClient.get<HomePageAnswer>(
        withQuery('api/Mobile/Post/GetHomePageData', { CustomerID: customerID }),
        {
          shape: HOME_PAGE,
        },
      ),
    onFailure,
  );

/** What the top of the home page shows. */
export const getHomeFirst = (customerID: number) =>
  answerOrNothing('getHomeFirst', () =>
    apiClient.get<HomeFirstAnswer>(withQuery('api/Post/getHomeFirstData', { CustomerID: customerID }), {
      shape: HOME_FIRST,
    }),
  );

// Lists of the filters and forms

/** Loads the lists of the whole app into the filters and the store. */
export async function getMobileMeta(userID: Id) {
  const meta = await answerOrNothing('getMobileMeta', () =>
    apiClient.get<MobileMeta>(withQuery('api/Post/GetMobileMetaData', { UserID: userID }), {
      shape: {
        BankDocumentTypes: ['any'],
        ProfessionTypes: ['any'],
        ...listsNamed('TarvCountries', 'FuelTypes', 'BodyTypes'),
        ...listsNamed('ElectricBudgets', 'ElectricBodyTypes', 'ElectricRanges'),
        ...FILTER_LISTS,
      },
    }),
  );
  if (!meta) return;
  store.dispatch(setMobileMeta(meta));
}

/** `screenName`: "Buy", "FreeZone", or "ShowroomScreen?" and a showroom's slug. */
export const getMobileScreenMeta = (userID: Id, screenName: string) =>
  answerOrNothing('getMobileScreenMeta', () =>
    apiClient.get<FilterLists>(
      withQuery('api/Post/GetMobileScreenMeta', { UserID: userID, ScreenName: screenName }),
      { shape: FILTER_LISTS },
    ),
  );

let buyMeta: Promise<void> | undefined;
onUserLeft(() => (buyMeta = undefined));

async function requestBuyMeta() {
  const meta = await getMobileScreenMeta(store.getState().login.loginUser?.UserID, 'Buy');
  buyMeta = undefined;
  if (!meta) return;
  const { makes } = meta;
  const tree = Object.fromEntries(MODEL_TREE_LISTS.map((key) => [key, meta[key]]));
  store.dispatch(updateFinder({ brandPickerArray: { makes, ...tree } }));
  setLists(STATIC_SCREEN_ID.BUY_SCREEN, meta);
}

/** Loads the filter lists of the Buy list and the home page; concurrent calls share one request. */
export const loadBuyMeta = () => (buyMeta ??= requestBuyMeta());

/** The showroom whose cars the filters are made for. */
let showroom: string | undefined;
export const hasFiltersOf = (slug: string) => showroom === slug;

const partMeta = new Map<string, Promise<void>>();
onUserLeft(() => {
  showroom = undefined;
  partMeta.clear();
});

/** The filter lists of a part of the market; concurrent calls share one request. */
function loadPartMeta(screenID: ScreenID, screenName: string, isWanted = () => true) {
  async function request() {
    const meta = await getMobileScreenMeta(store.getState().login.loginUser?.UserID ?? 0, screenName);
    partMeta.delete(screenName);
    if (meta && isWanted()) setLists(screenID, meta);
  }
  const running = partMeta.get(screenName) ?? request();
  partMeta.set(screenName, running);
  return running;
}

export const loadFreeZoneMeta = () => loadPartMeta(STATIC_SCREEN_ID.FREEZONE, 'FreeZone');

/** What a showroom's cars can be filtered by; without a slug, those of the showroom that was asked for last. */
export function loadShowroomMeta(slug = showroom ?? '') {
  if (showroom !== slug) forgetLists(STATIC_SCREEN_ID.SH_PUBLIC_PROFILE);
  showroom = slug;
  return loadPartMeta(STATIC_SCREEN_ID.SH_PUBLIC_PROFILE, `ShowroomScreen?${slug}`, () => hasFiltersOf(slug));
}

type ListingMeta = FilterLists & { SlidersData?: SliderItem[] };

/** The filter lists and banners of a directory. */
export const getUserListingMeta = (userID: Id, roleID: number) =>
  answerOrNothing('getUserListingMeta', () =>
    apiClient.get<ListingMeta>(withQuery('api/Account/UserListingMeta', { UserID: userID, RoleID: roleID }), {
      shape: {
        ...FILTER_LISTS,
        SlidersData: [{}],
      },
    }),
  );

export const requestAdMeta = (CustomerID: Id, privateUrl?: string | null) =>
  apiClient.post<AdMeta>(
    'api/Post/GetAdMetaData',
    { CustomerID, PrivateURL: privateUrl ?? null },
    { shape: AD_META },
  );

export const getAdMeta = (...query: Parameters<typeof requestAdMeta>) =>
  answerOrNothing('getAdMeta', () => requestAdMeta(...query));

// The end of the splash

/** Opens the tutorial when it was never seen, else the tabs and the push message that started the app. */
export async function leaveSplash() {
  try {
    // A storage that cannot be read must not hold the app on the splash.
    const seen = await storage.getItem('tutorialBit').catch(() => null);
    if (seen !== 'true') return replace('TutorialStack');
    replace('BottomTabs');
    const session = AppSession.getInstance();
    if (!session.notification || !store.getState().login.loginUser?.UserID) return;
    openPayload(session.notification);
    session.notification = null;
  } catch (error) {
    logFailure('leaveSplash', error);
  }
}
