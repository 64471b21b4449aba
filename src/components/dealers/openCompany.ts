import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { resetFilters, setAside } from '@/data/filters';
import { currentRoute, navigate } from '@/data/navigation';
import type { DirectoryProfile } from '@/data/types';

/** A showroom's page searches with the filters: it starts with none. */
function readyShowroomFilters() {
  setAside(currentRoute()?.key ?? '');
  resetFilters(STATIC_SCREEN_ID.SH_PUBLIC_PROFILE);
}

/** Opens the public page of a dealership or showroom; `screenID` tells which of them it is. */
export function openCompany(item: DirectoryProfile, screenID: ScreenID) {
  const params = { obj: { item, screenID } };
  if (screenID === STATIC_SCREEN_ID.DEALERSHIP_SCREEN) navigate('DealershipScreen', params);
  if (screenID !== STATIC_SCREEN_ID.SHOWROOM_SCREEN) return;
  navigate('ShowroomScreen', params);
  readyShowroomFilters();
}
