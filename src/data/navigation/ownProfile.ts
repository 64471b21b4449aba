import { OWN_PROFILES } from '@/data/api/services/signInReturn';
import { store } from '@/data/store';

import { navigate } from '.';

export function openOwnProfile() {
  const profile = OWN_PROFILES[Number(store.getState().login.loginUser?.RoleID)];
  if (profile) navigate(profile);
}
