import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { resetFilters } from '@/data/filters';
import { currentRoute, openInstead, type RouteName } from '@/data/navigation';
import { AppSession } from '@/data/session';
import { store } from '@/data/store';
import { setCurrentScreen } from '@/data/store/navigation';

/** What screens leave behind them; the next list starts without the filters of this one. */
export const leaveSteps: Partial<Record<ScreenID, () => void>> = {
  [STATIC_SCREEN_ID.FREEZONE]: resetFilters,
  [STATIC_SCREEN_ID.SHOWROOM_SCREEN]: resetFilters,
  [STATIC_SCREEN_ID.DEALERSHIP_SCREEN]: resetFilters,
  [STATIC_SCREEN_ID.CHARGING_STATIONS]: resetFilters,
  [STATIC_SCREEN_ID.ROAD_ASSISTANCE]: resetFilters,
  [STATIC_SCREEN_ID.WORKSHOP]: resetFilters,
  [STATIC_SCREEN_ID.FINANCE_APPLICATION]: () => AppSession.getInstance().resetFinanceData(),
};

/**
 * The own profile remembers itself before it opens the sell flow: back leads there again, once.
 * False when it is in front already.
 */
export function returnToProfile() {
  const name = store.getState().NavReducer.currentScreenName as RouteName | null;
  store.dispatch(setCurrentScreen({ currentScreenID: null, currentScreenName: null }));
  if (!name || name === currentRoute()?.name) return false;
  openInstead(name);
  return true;
}
