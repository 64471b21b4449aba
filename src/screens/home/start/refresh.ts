/*
 * Refreshes the home page by starting three independent requests and storing the answers of two of
 * them here. `refreshHome` does not wait for them, so its promise settles before the new data
 * arrives.
 */
import { getHomeFirst } from '@/data/api/services/home';
import { getCurrentHomePage } from '@/data/api/services/loadHome';
import { store } from '@/data/store';
import { homeRefreshFailed, setHomeFirst, setHomePage } from '@/data/store/home';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import { checkInternet } from '@/data/utils/values';

import { countNotifications } from './useHomeStart';

async function refreshFirst(userID: number) {
  const answer = await getHomeFirst(userID);
  if (answer) store.dispatch(setHomeFirst(answer));
}

async function refreshPage() {
  const answer = await getCurrentHomePage((failure) => store.dispatch(homeRefreshFailed(failure)));
  if (answer) store.dispatch(setHomePage(answer));
}

/** Reloads the page; offline it stays as it is. */
export async function refreshHome() {
  // A check that itself fails counts as online, so the refresh is still tried.
  if (!(await checkInternet().catch(() => true))) return showToast(Strings.CHECK_YOUR_INTERNET);
  // A guest is sent as user 0.
  const userID = store.getState().login.loginUser?.UserID ?? 0;
  countNotifications();
  void refreshFirst(userID);
  void refreshPage();
}
