/*
 * Reads the user and profile from the store and fetches the profile when a signed-in user has
 * none. Both refresh controls share one flag and one handler, so either may be rendered.
 */
import { useEffect, useState } from 'react';
import { RefreshControl } from 'react-native';

import { RefreshButton } from '@/components/layout/RefreshButton';
import { loadOwnProfile } from '@/data/api/services/ownProfile';
import { useIsSignedIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';

/**
 * The signed-in user and their profile, to prefill a form. Pull-to-refresh (a button in browsers) reloads it
 * and calls `reload`.
 */
export function useApplicant(reload?: () => Promise<unknown>) {
  const user = useAppSelector((state) => state.login.loginUser);
  const profile = useAppSelector((state) => state.ownProfile.data);
  const isSignedIn = useIsSignedIn();
  const [isRefreshing, setRefreshing] = useState(false);
  // A profile without keys counts as not loaded.
  const isMissing = isSignedIn && !Object.keys(profile).length;
  // Depends on the flag alone, so a sign-in while the form is open also loads the profile, but
  // ordinary renders don't.
  useEffect(() => {
    if (isMissing) void loadOwnProfile();
  }, [isMissing]);

  const canRefresh = isSignedIn || !!reload;
  // Both loads run side by side; signed out, just `reload` runs.
  async function refresh() {
    setRefreshing(true);
    await Promise.all([isSignedIn && loadOwnProfile(), reload?.()]);
    setRefreshing(false);
  }
  const control = { refreshing: isRefreshing, onRefresh: () => void refresh() };
  return {
    user,
    profile,
    isSignedIn,
    refreshControl: <RefreshControl enabled={canRefresh} {...control} />,
    refreshButton: canRefresh && <RefreshButton {...control} />,
  };
}
