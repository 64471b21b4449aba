import { useState } from 'react';

import { useIsScreenInFront } from '@/data/navigation/screenFocus';

/** How often the screen came to the front; `onLeave` runs when another one covers it. */
export function useVisits(onLeave: () => void) {
  const isInFront = useIsScreenInFront();
  const [known, setKnown] = useState({ isInFront, visits: 1 });
  if (known.isInFront !== isInFront) {
    setKnown({ isInFront, visits: known.visits + Number(isInFront) });
    if (!isInFront) onLeave();
  }
  return known.visits;
}
