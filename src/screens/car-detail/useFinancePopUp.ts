/*
 * Starts a timer when an ad with a pop-up duration is shown, and offers the pop-up when it ends,
 * provided the page is still the current route and isSellerTold is false for the ad.
 */
import { useEffect, useState } from 'react';

import { ROLE_IDS } from '@/data/constants';
import { currentRoute } from '@/data/navigation';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { useIsSignedIn } from '@/data/navigation/signInGate';
import type { PublicAd } from '@/data/types';

import { isSellerTold } from './requests';

/** Whether the delayed finance pop-up is due; once for each ad shown. */
export function useFinancePopUp(ad: PublicAd | undefined) {
  const inFront = useIsScreenInFront();
  const isSignedIn = useIsSignedIn();
  // The PostID and not a flag, so that a pop-up due for one car can't appear on the next.
  const [due, setDue] = useState<number>();
  const PostID = ad?.PostID;

  const duration = ad?.FinancePopUp?.PopupDuration;
  useEffect(() => {
    if (!PostID || !duration) return;
    const timer = setTimeout(() => {
      if (currentRoute()?.name === 'ViewCarDetail' && !isSellerTold(PostID)) setDue(PostID);
    }, duration);
    // Another ad or duration cancels the wait and starts its own.
    return () => clearTimeout(timer);
  }, [PostID, duration]);

  // Coming back to the page doesn't bring it back.
  if (due !== undefined && (!inFront || due !== PostID)) setDue(undefined);

  // Without a role this is NaN, which equals neither role.
  const role = Number(ad?.AdUserProfile?.RoleID);
  const isCompany = role === ROLE_IDS.DEALERSHIP || role === ROLE_IDS.SHOWROOM;
  return {
    popUp: due === PostID && isSignedIn && isCompany ? ad?.FinancePopUp : undefined,
    hide: () => setDue(undefined),
  };
}
