import { useState } from 'react';

import { useIsScreenLeft } from '@/data/navigation/screenFocus';

/** Counts the visits to the screen; `onLeave` runs when the user navigates away. */
export function useVisits(onLeave: () => void) {
  const isLeft = useIsScreenLeft();
  const [known, setKnown] = useState({ isLeft, visits: 1 });
  if (known.isLeft !== isLeft) {
    setKnown({ isLeft, visits: known.visits + Number(!isLeft) });
    if (isLeft) onLeave();
  }
  return known.visits;
}
