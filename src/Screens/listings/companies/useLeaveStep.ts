import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

const BACK = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/**
 * Runs when the user goes back from the screen, by whatever button or gesture, but not when another screen
 * is opened in its place: that one has brought its own filters.
 */
export function useLeaveStep(step: () => void) {
  const navigation = useContext(NavigationContext);
  const latest = useRef(step);
  useEffect(() => {
    latest.current = step;
  });
  useEffect(
    () =>
      navigation?.addListener('beforeRemove', ({ data }) => {
        if (BACK.includes(data.action.type)) latest.current();
      }),
    [navigation],
  );
}
