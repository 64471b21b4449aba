import { useState } from 'react';

import { useIsScreenInFront, useIsScreenLeft } from '@/data/navigation/screenFocus';
import { isSigningIn } from '@/data/navigation/signIn';

/**
 * Counts the visits to the screen, but none after a sign-in; `onLeave` runs when the user navigates away,
 * unless a link or push message did it.
 */
export function useVisits(onLeave: () => void) {
  const isLeft = useIsScreenLeft();
  const isAway = !useIsScreenInFront() && !isSigningIn();
  const [known, setKnown] = useState({ isLeft, isAway, visits: 1 });
  if (known.isLeft !== isLeft || known.isAway !== isAway) {
    setKnown({ isLeft, isAway, visits: known.visits + Number(known.isAway && !isAway) });
    if (isLeft && !known.isLeft) onLeave();
  }
  return known.visits;
}
