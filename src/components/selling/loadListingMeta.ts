import { getAdMeta } from '@/data/api/services/home';
import { store } from '@/data/store';
import { setLoginUser } from '@/data/store/login';
import { signedInUser } from '@/data/store/signedInUser';

/** The lists that an ad is made from, with the report behind a private link; notes the account's status. */
export async function loadListingMeta(privateUrl?: string) {
  const answer = await getAdMeta(store.getState().login.loginUser?.UserID, privateUrl);
  // The sign-in may have ended meanwhile.
  const user = signedInUser();
  if (user && answer?.StatusID != null) store.dispatch(setLoginUser({ ...user, StatusID: answer.StatusID }));
  return answer;
}
