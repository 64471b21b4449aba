import { OWN_PROFILES } from '@/data/api/services/signInReturn';
import { store } from '@/data/store';

import { navigate } from '.';

/** Pass `openInstead` to open it in place of the page in front. */
export function openOwnProfile(open = navigate) {
  const profile = OWN_PROFILES[Number(store.getState().login.loginUser?.RoleID)];
  if (profile) open(profile);
}
