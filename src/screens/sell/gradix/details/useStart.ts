import { useEffect, useRef, useState } from 'react';

import { isRefusal } from '@/data/api/answers';
import { useAfterSignIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { isSameListing, setCarPhotos, setFormerAd } from '@/data/store/gradixListing';
import { useAppSelector } from '@/data/store/hooks';

import { listingOf, useDraft } from '../listing';
import { startingPhotos } from '../photoSlots';
import { findEarlierAd } from '../saving/saveAd';

const draftNow = () => store.getState().gradixListing;
const userNow = () => store.getState().login.loginUser;

function givePhotos() {
  const draft = draftNow();
  store.dispatch(setCarPhotos(startingPhotos(draft, listingOf(draft, userNow()?.RoleID))));
  return draftNow().carPhotos;
}

/**
 * Gives the listing the photos that are known, and looks for an earlier ad of the car. It is one of the form's
 * needs: a failed look-up is retried after a sign-in or on submit, and then no longer holds the form back.
 */
export function useStart() {
  const [attempt, setAttempt] = useState(1);
  const [phase, setPhase] = useState<'loading' | 'failed' | 'done'>('loading');
  const given = useRef<ReturnType<typeof givePhotos>>(null);
  const draft = useDraft();
  // Not while another listing is begun over this one.
  const isCurrent = useAppSelector(({ gradixListing: now }) => isSameListing(now, draft));
  useEffect(() => {
    if (!isCurrent || phase !== 'loading') return;
    let isGone = false;
    if (!given.current) given.current = givePhotos();
    void findEarlierAd(draftNow()).then(({ data: earlier, error }) => {
      if (isGone) return;
      const { isEdit, listedCar, carPhotos } = draftNow();
      const isItself = isEdit && earlier?.PostID === listedCar?.PostID;
      if (earlier && !isItself) {
        store.dispatch(setFormerAd(earlier));
        if (carPhotos === given.current) givePhotos();
      }
      setPhase(error && !isRefusal(error) && attempt === 1 ? 'failed' : 'done');
    });
    return () => void (isGone = true);
  }, [attempt, isCurrent, phase]);

  function retry() {
    if (phase !== 'failed') return;
    setPhase('loading');
    setAttempt(attempt + 1);
  }
  useAfterSignIn(retry);
  return { isLoading: phase === 'loading', hasFailed: phase === 'failed', retry };
}
