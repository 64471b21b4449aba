import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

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
