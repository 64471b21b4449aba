import { useState } from 'react';

import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { isSigningIn } from '@/data/navigation/signIn';

/** Counts the visits to the screen. A sign-in over it doesn't end one. */
export function useVisits() {
  const isAway = !useIsScreenInFront() && !isSigningIn();
  const [known, setKnown] = useState({ isAway, visits: 1 });
  if (known.isAway !== isAway) setKnown({ isAway, visits: known.visits + Number(!isAway) });
  return known.visits;
}
