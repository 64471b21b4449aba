import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { resetFilters } from '@/data/filters';
import { currentRoute, navigationRef, openInstead, type RouteName } from '@/data/navigation';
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

/** With these the sell flow begins. */
const FIRST_STEPS: (string | undefined)[] = ['Sell', 'EcoDescription', 'ProDescription', 'GradixReport'];

/**
 * Goes back, once, to the own profile if that opened the sell flow. False when it is in front already, and on
 * all pages but the flow's first: they lead back to the one below.
 */
export function returnToProfile() {
  const name = store.getState().navigation.currentScreenName as RouteName | null;
  const front = currentRoute()?.name;
  const isThere = name === front;
  const isOverTabs = navigationRef
    .getRootState()!
    .routes.slice(-2)
    .some((route) => route.name === 'BottomTabs');
  const isFirstStep = isOverTabs && FIRST_STEPS.includes(front);
  if (!isThere && !isFirstStep) return false;
  store.dispatch(setCurrentScreen({ currentScreenID: null, currentScreenName: null }));
  if (!name || isThere) return false;
  openInstead(name);
  return true;
}
