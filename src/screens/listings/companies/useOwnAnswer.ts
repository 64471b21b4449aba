import { useEffect, useState } from 'react';

import { useIsScreenInFront } from '@/data/navigation/screenFocus';

/**
 * The store holds the answer of one open page only. A page that lies below another one keeps its own and
 * puts it back when it is in front again.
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
