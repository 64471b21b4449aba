import { getTutorialBit } from '@/data/api/services/home';
import { API } from '@/data/constants/settings';
import { store } from '@/data/store';
import { setFilterDefaultState } from '@/data/store/buyReducer';
import { setAppVersion } from '@/data/store/loginReducer';
import { getLoginData } from '@/data/utils/savedLogin';
import { installedVersion } from '@/platform/device';
import { onLink, startLink } from '@/platform/links';
import { within } from '@/platform/within';

/** A storage that does not answer must not hold the app back. */
const RESTORE_LIMIT = 2000;

/** Most links lead to a car: the code of its page comes beside that of the links. */
function fetchCodeFor(link: string) {
  void import('@/data/links').catch(() => {});
  if (link.includes('view-car-details'))
    void import('@/Screens/car-detail/ViewCarDetailScreen').catch(() => {});
}

async function openLink(link: string, isStartLink: boolean) {
  const { handleDynamicLink } = await import('@/data/links');
  const { currentAdsArray } = store.getState().NavReducer;
  return handleDynamicLink(link, isStartLink, currentAdsArray, false);
}

/** From the splash to the first screen: the start link's, the tutorial or the tabs. */
export function runStartSteps() {
  // The lists open as lists, whatever they showed before.
  store.dispatch(setFilterDefaultState({ category: 'BuyGridView', values: false }));
  store.dispatch(setFilterDefaultState({ category: 'freeZoneGridView', values: false }));
  const restored = within(RESTORE_LIMIT, getLoginData());
  // For the life of the process: links also arrive long after the splash.
  onLink((link) => void openLink(link, false));
  void startLink(API.UI_URL)
    .catch(() => null)
    .then(async (link) => {
      if (!link) return getTutorialBit();
      fetchCodeFor(link);
      // Some links lead a signed-in user elsewhere.
      await restored;
      // Without its code a link opens nothing, but the app goes on.
      await openLink(link, true).catch(getTutorialBit);
    });
  store.dispatch(setAppVersion(installedVersion()));
}
