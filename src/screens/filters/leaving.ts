import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { askForBrands, followFilters } from '@/data/filters';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { requestNewSearch } from '@/data/store/carResults';

const { BUY_SCREEN, HOMEPAGE, FREEZONE } = STATIC_SCREEN_ID;

type FiltersCaller = { screenID?: ScreenID; onRefresh?: () => void };

/** The home page shows its result on the Buy list. */
const leadsToBuy = (screenID?: ScreenID) => !screenID || screenID === BUY_SCREEN || screenID === HOMEPAGE;

/** Navigates to the list that shows the result. */
export function returnToList(screenID: ScreenID | undefined, leave: () => void) {
  if (leadsToBuy(screenID)) navigate('Buy');
  else leave();
}

/**
 * Applies the choices to the list's search. `leave` navigates there, unless the screen is already closing.
 */
export function applyFilters({ screenID, onRefresh }: FiltersCaller, leave?: () => void) {
  onRefresh?.();
  if (leadsToBuy(screenID)) askForBrands(false);
  if (screenID === FREEZONE) store.dispatch(requestNewSearch());
  leave?.();
  followFilters();
}
