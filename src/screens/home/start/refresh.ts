import { getHomeFirst, getHomePage } from '@/data/api/services/home';
import { store } from '@/data/store';
import { homeApiFailure, homeApiSuccess, setHomeData } from '@/data/store/home';
import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';
import { checkInternet } from '@/data/utils/values';

import { countNotifications } from './useHomeStart';

async function refreshFirst(userID: number) {
  const answer = await getHomeFirst(userID);
  if (answer) store.dispatch(setHomeData(answer));
}

async function refreshPage(userID: number) {
  const answer = await getHomePage(userID, (failure) => store.dispatch(homeApiFailure(failure)));
  if (answer) store.dispatch(homeApiSuccess(answer));
}

/** Reloads the page; offline it stays as it is. */
export async function refreshHome() {
  if (!(await checkInternet().catch(() => true))) return CustomToast(Strings.CHECK_YOUR_INTERNET);
  const userID = store.getState().login.loginUser?.UserID ?? 0;
  countNotifications();
  void refreshFirst(userID);
  void refreshPage(userID);
}
