import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { resetFilters } from '@/data/filters';
import { currentRoute, openInstead, type RouteName } from '@/data/navigation';
import { AppSession } from '@/data/session';
import { store } from '@/data/store';
import { setCurrentScreen } from '@/data/store/navigation';

/** Clean-up for each screen when it is left, so that the next list starts without its filters. */
export const leaveSteps: Partial<Record<ScreenID, () => void>> = {
  [STATIC_SCREEN_ID.FREEZONE]: resetFilters,
  [STATIC_SCREEN_ID.SHOWROOM_SCREEN]: resetFilters,
  [STATIC_SCREEN_ID.DEALERSHIP_SCREEN]: resetFilters,
  [STATIC_SCREEN_ID.CHARGING_STATIONS]: resetFilters,
  [STATIC_SCREEN_ID.ROAD_ASSISTANCE]: resetFilters,
  [STATIC_SCREEN_ID.WORKSHOP]: resetFilters,
  [STATIC_SCREEN_ID.FINANCE_APPLICATION]: () => AppSession.getInstance().resetFinanceData(),
};

/** Goes back, once, to the own profile if that opened the sell flow. False when it is in front already. */
export function returnToProfile() {
  const name = store.getState().navigation.currentScreenName as RouteName | null;
  store.dispatch(setCurrentScreen({ currentScreenID: null, currentScreenName: null }));
  if (!name || name === currentRoute()?.name) return false;
  openInstead(name);
  return true;
}
