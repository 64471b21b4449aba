/*
 * Reads the user and the profile from the store and loads the profile if it is missing. The loaded
 * data is not returned by the call here but read back from the store.
 */
import { useEffect, useState } from 'react';
import { RefreshControl } from 'react-native';

import { loadOwnProfile } from '@/data/api/services/ownProfile';
import { useIsSignedIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';

/** The signed-in user and their profile, which a form starts from; pulling the page down loads it anew. */
export function useApplicant() {
  const user = useAppSelector((state) => state.loginReducer.loginUser);
  const profile = useAppSelector((state) => state.DealerPrivateReducer.data);
  const isSignedIn = useIsSignedIn();
  const [isRefreshing, setRefreshing] = useState(false);
  // An empty object stands for a profile not yet loaded; signed-out users are never missing one.
  const isMissing = isSignedIn && !Object.keys(profile).length;
  // Depends on the flag alone, so ordinary renders do not start another load.
  useEffect(() => {
    if (isMissing) void loadOwnProfile();
  }, [isMissing]);

  function refresh() {
    setRefreshing(true);
    void loadOwnProfile().then(() => setRefreshing(false));
  }
  return {
    user,
    profile,
    isSignedIn,
    refreshControl: <RefreshControl refreshing={isRefreshing} enabled={isSignedIn} onRefresh={refresh} />,
  };
}
