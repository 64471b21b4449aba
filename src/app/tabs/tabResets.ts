import { STATIC_SCREEN_ID } from '@/data/constants/ids';
import {
  clearBuyFilters,
  clearVerifyCarCustom,
  FilterState,
  resetCarFinderData,
  resetFilters,
  setFiltersRoleID,
  updateArray,
} from '@/data/filters';
import type { TabName } from '@/data/navigation';
import { store } from '@/data/store';
import { clearStoreArticlePills } from '@/data/store/articleReducer';
import { setBuyApiRequest, setBuyDataNavigation } from '@/data/store/buyReducer';
import { setCheckDeepLinking } from '@/data/store/deepLinkingReducer';

/** The Home tab opens with an empty car finder. */
export function resetCarFinder() {
  FilterState.carFinderCount = null;
  void resetCarFinderData();
  store.dispatch(setCheckDeepLinking(false));
  const { buyAdMetaData } = FilterState;
  if (buyAdMetaData)
    FilterState.buyAdMetaData = { ...buyAdMetaData, objectTypes: updateArray(buyAdMetaData.objectTypes) };
}

const resets: Partial<Record<TabName, () => void>> = {
  Home() {
    resetFilters();
    resetCarFinder();
  },
  Buy() {
    resetFilters();
    clearBuyFilters(STATIC_SCREEN_ID.BUY_SCREEN);
    clearVerifyCarCustom();
  },
  Offers() {
    resetFilters();
    store.dispatch(clearStoreArticlePills());
    setFiltersRoleID(STATIC_SCREEN_ID.SHOWROOM_SCREEN, true);
  },
};

/** Each press of a tab, also of the open one, puts its lists back to their plain state. */
export function resetForTab(name: TabName) {
  resets[name]?.();
  if (name === 'Buy') return;
  store.dispatch(setBuyApiRequest(true));
  store.dispatch(setBuyDataNavigation());
}
