import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';

import type { ReturnTarget } from '@/data/api/services/signInReturn';
import type { ScreenID } from '@/data/constants/ids';
import { store } from '@/data/store';
import { useAppSelector } from '@/data/store/hooks';
import { setCurrentScreen } from '@/data/store/navigation';
import { signedInUser } from '@/data/store/signedInUser';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';

import { navigate } from '.';
import { isSignIn } from './routes';
import { useIsScreenInFront } from './screenFocus';

export const isSignedIn = () => Boolean(signedInUser());

export const useIsSignedIn = () => useAppSelector((state) => Boolean(state.login.loginUser?.access_token));

/** Runs when the page is back in front after a sign-in: the place to retry requests that got a 401. */
export function useAfterSignIn(run: () => void) {
  const isUser = useSyncExternalStore(store.subscribe, isSignedIn, isSignedIn);
  const isInFront = useIsScreenInFront();
  const wasGuest = useRef(false);
  const runNow = useEffectEvent(run);
  useEffect(() => {
    if (!isUser) wasGuest.current = true;
    if (!isUser || !isInFront || !wasGuest.current) return;
    wasGuest.current = false;
    runNow();
  }, [isUser, isInFront]);
}

type SignInRequest = {
  /** Where to go after the sign-in; without it, the target remembered before stays. */
  name?: ReturnTarget;
  params?: object | null;
  screenID?: ScreenID;
  /** The toast's text; null shows none. */
  why?: string | null;
};

/** Remembers where the user wanted to go, says why a sign-in is needed, and opens it. */
export function askToSignIn({ name, params = null, screenID, why }: SignInRequest = {}) {
  if (name) {
    store.dispatch(
      setCurrentScreen({ currentScreenID: screenID ?? null, currentScreenName: name, routeParams: params }),
    );
  }
  if (why !== null) showToast(why ?? Strings.PLEASE_LOGIN_TO_CONTINUE);
  navigate('AuthStack');
}

let wasSigningIn = false;

/** Called at each change of the main stack: closing the sign-in also clears its pending target. */
export function forgetTargetOfClosedSignIn(routes: { name: string }[] = []) {
  const isSigningIn = routes.some(({ name }) => isSignIn(name));
  if (wasSigningIn && !isSigningIn) {
    store.dispatch(setCurrentScreen({ currentScreenID: null, currentScreenName: null, routeParams: null }));
  }
  wasSigningIn = isSigningIn;
}
