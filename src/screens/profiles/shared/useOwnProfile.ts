import { useEffect, useRef, useState } from 'react';

import { AD_STATUS } from '@/components/cars/ownAdActions';
import { loadOwnProfile } from '@/data/api/services/ownProfile';
import { getUserOrders } from '@/data/api/services/cart';
import { PROFILE_TAB } from '@/data/constants';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { useIsSignedIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';

import type { BiddingPart } from './profileContext';
import { statusAfterFlow } from './tabs';

export type ProfileParams = { isFromPackages?: 1 | 2 | boolean; TabID?: number } | undefined;

function load(isQuiet?: boolean) {
  void getUserOrders().catch(() => undefined);
  return loadOwnProfile(isQuiet);
}

/** Loads the signed-in user's profile and holds what of it is shown. */
export function useOwnProfile(params: ProfileParams) {
  const profile = useAppSelector((state) => state.ownProfile.data);
  const user = useAppSelector((state) => state.login.loginUser);
  const isSignedIn = useIsSignedIn();
  // Selling flows increment it with each saved ad.
  const savedAds = useAppSelector((state) => state.gradixListing.refreshCount);
  const latest = statusAfterFlow(params?.isFromPackages);
  const [tabID, showTab] = useState<number>(params?.TabID ?? PROFILE_TAB.ads);
  const [status, showStatus] = useState<number>(latest ?? AD_STATUS.approved);
  const [biddingPart, showBiddingPart] = useState<BiddingPart>('bids');
  const [phase, setPhase] = useState<'loading' | 'refreshing' | 'idle'>('loading');

  // The mounted screen follows new params.
  const [followed, follow] = useState(params);
  if (followed !== params) {
    follow(params);
    if (params?.TabID || latest) showTab(params?.TabID ?? PROFILE_TAB.ads);
    if (latest) showStatus(latest);
  }
  useEffect(() => {
    void load().then(() => setPhase('idle'));
  }, [params, savedAds]);
  // Back from a sign-in, or from pages that may have changed favourites and ads.
  const isShown = useIsScreenInFront() && isSignedIn;
  const wasAway = useRef(false);
  useEffect(() => {
    if (isShown && wasAway.current) void load(true);
    wasAway.current = !isShown;
  }, [isShown]);

  return {
    profile: profile ?? {},
    user,
    tabID,
    showTab,
    status,
    showStatus,
    biddingPart,
    showBiddingPart,
    phase,
    /** A refresh by the user; also returns to the latest ad of a selling flow. */
    refresh() {
      if (latest) showStatus(latest);
      setPhase('refreshing');
      void load().then(() => setPhase('idle'));
    },
    /** Reloads after a change on the server. */
    reload: () => void load(),
  };
}
