import { useEffect, useRef, useState } from 'react';

import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import type { CarAd } from '@/data/types';
import { countTurnedHearts, withHeartSince } from '@/data/utils/favourites';

/**
 * The store holds one open page's response only. A covered page keeps its own copy and restores it when it
 * regains focus, with the hearts turned meanwhile.
 */
export function useOwnAnswer<Held extends { UserAds?: CarAd[] }>(
  held: Held,
  isOwn: boolean,
  putBack: (own: Held) => void,
) {
  const [own, setOwn] = useState<Held>();
  if (isOwn && own !== held) setOwn(held);
  const inFront = useIsScreenInFront();
  const hearts = useRef(0);
  useEffect(() => {
    if (isOwn) hearts.current = countTurnedHearts();
    else if (inFront && own) {
      const UserAds = own.UserAds?.map((ad) => withHeartSince(hearts.current, ad));
      putBack({ ...own, UserAds });
    }
  });
  return isOwn ? held : own;
}
