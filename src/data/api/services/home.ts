import { apiClient, type RequestFailure } from '@/data/api/clients';
import { AD_META, FILTER_LISTS, HOME_FIRST, HOME_PAGE, listsNamed } from '@/data/api/sharedShapes';
import { withQuery } from '@/data/api/query';
import { answerOrNothing, logFailure } from '@/data/api/answers';
import { replace } from '@/data/navigation';
import { openPayload } from '@/data/navigation/openPayload';
import { AppSession } from '@/data/session';
import { store } from '@/data/store';
import { setMobileMeta } from '@/data/store/meta';
import type { AdMeta, HomeFirstAnswer, HomePageAnswer, MobileMeta } from '@/data/types';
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

// Lists of the whole app and of its forms

/** Loads the start lists into the filters and the store. */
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
