import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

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

/** Whether another screen has the focus. A sign-in doesn't count, since it leads back here. */
export const useIsScreenLeft = () => !useIsScreenInFront() && !isSigningIn();

/** Calls `onPress` at each press of the component's own tab, also when that is open already. */
export function useTabPress(onPress: () => void) {
  const navigation = useContext(NavigationContext);
  const pressed = useEffectEvent(onPress);
  useEffect(() => navigation?.addListener('tabPress' as never, () => pressed()), [navigation]);
}
