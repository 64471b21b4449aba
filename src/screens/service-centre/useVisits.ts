import { useState } from 'react';

import { useIsScreenLeft } from '@/data/navigation/screenFocus';

/** How often the screen was gone to; `onLeave` runs when the person goes on from it. */
export function useVisits(onLeave: () => void) {
  const isLeft = useIsScreenLeft();
  const [known, setKnown] = useState({ isLeft, visits: 1 });
  if (known.isLeft !== isLeft) {
    setKnown({ isLeft, visits: known.visits + Number(!isLeft) });
    if (isLeft) onLeave();
  }
  return known.visits;
}
