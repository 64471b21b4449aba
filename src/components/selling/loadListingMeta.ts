import { getPostAdMetaDataCall } from '@/data/api/services/home';
import { store } from '@/data/store';
import { loginApiSuccess } from '@/data/store/loginReducer';

/** The lists that an ad is made from, with the report behind a private link; notes the account's status. */
export async function loadListingMeta(privateUrl?: string) {
  const answer = await getPostAdMetaDataCall(store.getState().loginReducer.loginUser?.UserID, privateUrl);
  const { loginUser } = store.getState().loginReducer;
  // The sign-in may have ended meanwhile.
  if (loginUser?.access_token && answer?.StatusID != null)
    store.dispatch(loginApiSuccess({ ...loginUser, StatusID: answer.StatusID }));
  return answer;
}
