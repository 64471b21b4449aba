import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { isSigningIn } from './signIn';

/** Whether the screen around the component is the one in front; true where there is no navigator. */
export function useIsScreenInFront() {
  const navigation = useContext(NavigationContext);
  return useSyncExternalStore(
    (changed) => {
      const stop = [navigation?.addListener('focus', changed), navigation?.addListener('blur', changed)];
      return () => stop.forEach((end) => end?.());
    },
    () => navigation?.isFocused() ?? true,
    () => true,
  );
}

/** Whether the person went on from the screen to another one; a sign-in above it is returned from. */
export const useIsScreenLeft = () => !useIsScreenInFront() && !isSigningIn();

/** Each press of the tab that the component stands in, also of the open one. */
export function useTabPress(onPress: () => void) {
  const navigation = useContext(NavigationContext);
  const pressed = useEffectEvent(onPress);
  useEffect(() => navigation?.addListener('tabPress' as never, () => pressed()), [navigation]);
}
