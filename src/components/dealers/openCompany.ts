import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { currentRoute, push, type RouteParams } from '@/data/navigation';
import type { DirectoryProfile } from '@/data/types';

/** Opens the public page of a dealership or showroom; `screenID` tells which of them it is. */
export function openCompany(item: DirectoryProfile, screenID: ScreenID) {
  const front = currentRoute()?.params as Partial<RouteParams['ShowroomScreen']> | undefined;
  // A second tap.
  if (front?.obj?.item === item) return;
  const params = { obj: { item } };
  if (screenID === STATIC_SCREEN_ID.DEALERSHIP_SCREEN) push('DealershipScreen', params);
  if (screenID === STATIC_SCREEN_ID.SHOWROOM_SCREEN) push('ShowroomScreen', params);
}
