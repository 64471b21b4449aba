import { useEffect, useState } from 'react';

import { useIsScreenInFront } from '@/data/navigation/screenFocus';

/**
 * The store holds one open page's response only. A covered page keeps its own copy and restores it when it
 * regains focus.
 */
export function useOwnAnswer<Held>(held: Held, isOwn: boolean, putBack: (own: Held) => void) {
  const [own, setOwn] = useState<Held>();
  if (isOwn && own !== held) setOwn(held);
  const inFront = useIsScreenInFront();
  useEffect(() => {
    if (inFront && !isOwn && own) putBack(own);
  });
  return isOwn ? held : own;
}
