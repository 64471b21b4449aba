import { useEffect, useRef, useState } from 'react';

import { getUserListingMeta } from '@/data/api/services/filterLists';
import { ROLE_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import { getFilters, setLists } from '@/data/filters';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { store } from '@/data/store';
import type { SliderItem } from '@/data/types';
import { onUserLeft } from '@/data/userLeft';

const requests = new Map<number, ReturnType<typeof getUserListingMeta>>();
onUserLeft(() => requests.clear());

/** Loads the makes and cities that a directory filters by; concurrent callers share one request. */
export async function loadListingLists(roleID: number) {
  let request = requests.get(roleID);
  if (!request) {
    request = getUserListingMeta(store.getState().login.loginUser?.UserID ?? 0, roleID);
    requests.set(roleID, request);
  }
  const meta = await request;
  requests.delete(roleID);
  if (meta) {
    const { makes = [], cities = [] } = meta;
    const { DEALERSHIP_SCREEN, SHOWROOM_SCREEN } = STATIC_SCREEN_ID;
    setLists(roleID === ROLE_IDS.DEALERSHIP ? DEALERSHIP_SCREEN : SHOWROOM_SCREEN, { makes, cities });
  }
  return meta;
}

const hasChoice = () => {
  const { makes, cities } = getFilters().search;
  return makes.length > 0 || cities.length > 0;
};

/**
 * The banners of a directory, loaded with its filter lists each time it comes to the front; not while
 * something is chosen in the lists. Undefined until that is settled.
 */
export function useDirectoryBanners(roleID: number, hasLists: boolean) {
  const inFront = useIsScreenInFront();
  const isFirst = useRef(true);
  const [banners, setBanners] = useState<SliderItem[]>();
  useEffect(() => {
    if (!inFront) return;
    const isReady = (isFirst.current && hasLists) || hasChoice();
    isFirst.current = false;
    const settle = (next?: SliderItem[]) => setBanners((before) => next ?? before ?? []);
    if (isReady) settle();
    else void loadListingLists(roleID).then((meta) => settle(meta?.SlidersData));
  }, [inFront, roleID, hasLists]);
  return banners;
}
