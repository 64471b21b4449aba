import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { isUnderFloor, navigationRef } from '.';
import { isSigningIn } from './signIn';

/** Whether the screen around the component is the one in front; true where there is no navigator. */
export function useIsScreenInFront() {
  const navigation = useContext(NavigationContext);
  return useSyncExternalStore(
    (changed) => {
      // A tab that is left as soon as it comes back to the front gets no `blur`.
      const events = ['focus', 'blur', 'state'] as const;
      const stop = events.map((event) => navigation?.addListener(event, changed));
      return () => stop.forEach((end) => end?.());
    },
    () => navigation?.isFocused() ?? true,
    () => true,
  );
}

const followRoutes = (changed: () => void) => navigationRef.addListener('state', changed);

/**
 * Whether another screen has the focus. A sign-in doesn't count, nor what a link or push message has opened,
 * since both lead back here.
 */
export function useIsScreenLeft() {
  const screen = useContext(NavigationRouteContext)?.key;
  const isInFront = useIsScreenInFront();
  // Going on to another tab ends it, which changes no focus here.
  const isCovered = useSyncExternalStore(
    followRoutes,
    () => isUnderFloor(screen),
    () => false,
  );
  return !isInFront && !isCovered && !isSigningIn();
}

/** Calls `onPress` at each press of the component's own tab, also when that is open already. */
export function useTabPress(onPress: () => void) {
  const navigation = useContext(NavigationContext);
  const pressed = useEffectEvent(onPress);
  useEffect(() => navigation?.addListener('tabPress' as never, () => pressed()), [navigation]);
}
