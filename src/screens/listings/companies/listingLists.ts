import { useEffect, useRef, useState } from 'react';

import { getUserListingMeta } from '@/data/api/services/home';
import { PICKER_ID, ROLE_IDS } from '@/data/constants';
import { FilterState, keepChecks, setFilterPickerId } from '@/data/filters';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { store } from '@/data/store';
import { Strings } from '@/data/strings';
import type { SliderItem } from '@/data/types';

const requests = new Map<number, ReturnType<typeof getUserListingMeta>>();

/** Loads the makes and cities that a directory filters by; who asks meanwhile shares the answer. */
export async function loadListingLists(roleID: number) {
  let request = requests.get(roleID);
  if (!request) {
    request = getUserListingMeta(store.getState().loginReducer.loginUser?.UserID ?? 0, roleID);
    requests.set(roleID, request);
  }
  const meta = await request;
  requests.delete(roleID);
  const { makes, cities } = FilterState.apiObject;
  if (meta?.makes) FilterState.makes = keepChecks(meta.makes, makes, 'MakeID');
  if (meta?.cities && roleID === ROLE_IDS.SHOWROOM)
    FilterState.cities = keepChecks(meta.cities, cities, 'CityID');
  return meta;
}

const hasChoice = () => {
  const { makes, cities } = FilterState.apiObject;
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

/** The Filters screen opens on the sort choices next time. */
export const rememberSortSection = () =>
  setFilterPickerId({ pickerTypeId: PICKER_ID.SORT_BY, label: Strings.SORT_BY });
