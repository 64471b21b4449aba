import { store } from '@/data/store';
import { homeFirstEnded, homePageEnded, homeRequested } from '@/data/store/home';
import { signedInUser } from '@/data/store/signedInUser';
import { onUserLeft } from '@/data/userLeft';
import { countTurnedHearts, withHeartSince } from '@/data/utils/favourites';

import { getHomeFirst, getHomePage } from './home';

const currentID = () => store.getState().login.loginUser?.UserID ?? 0;

/** Home's page with the hearts turned meanwhile; false if another user has come, whose page is on its way. */
export async function getCurrentHomePage(onFailure?: Parameters<typeof getHomePage>[1]) {
  const userID = currentID();
  const hearts = countTurnedHearts();
  const answer = await getHomePage(userID, onFailure);
  if (userID !== currentID()) return false;
  const ads = answer?.ads?.map((ad) => withHeartSince(hearts, ad));
  return ads ? { ...answer, ads } : answer;
}

async function loadHomePage() {
  store.dispatch(homeRequested('home'));
  const answer = await getCurrentHomePage();
  if (answer !== false) store.dispatch(homePageEnded(answer));
}

export async function loadHomeFirst() {
  store.dispatch(homeRequested('home/first'));
  store.dispatch(homeFirstEnded(await getHomeFirst(signedInUser()?.UserID ?? 0)));
}

/** Requests everything that Home shows. */
export function loadHome() {
  void loadHomePage();
  void loadHomeFirst();
}

// Home's pending requests are dropped when the user leaves.
onUserLeft(() => {
  if (Object.values(store.getState().home.coming).some(Boolean)) loadHome();
});
