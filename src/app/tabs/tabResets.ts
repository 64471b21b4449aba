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
import { store } from '@/data/store';
import { clearStoreArticlePills } from '@/data/store/articleTag';
import { setBuyDataNavigation } from '@/data/store/carResults';
import { setCheckDeepLinking } from '@/data/store/links';

/** The Home tab opens with an empty car finder. */
export function resetCarFinder() {
  FilterState.carFinderCount = null;
  void resetCarFinderData();
  store.dispatch(setCheckDeepLinking(false));
  const { buyAdMetaData } = FilterState;
  if (buyAdMetaData)
    FilterState.buyAdMetaData = { ...buyAdMetaData, objectTypes: updateArray(buyAdMetaData.objectTypes) };
}

/** The Buy tab asks for its cars again when it is next shown. */
export function reloadBuyList() {
  store.dispatch(setBuyDataNavigation());
}

export function resetHome() {
  resetFilters();
  resetCarFinder();
  reloadBuyList();
}

export function resetBuy() {
  resetFilters();
  clearBuyFilters(STATIC_SCREEN_ID.BUY_SCREEN);
  clearVerifyCarCustom();
}

export function resetOffers() {
  resetFilters();
  store.dispatch(clearStoreArticlePills());
  setFiltersRoleID(STATIC_SCREEN_ID.SHOWROOM_SCREEN, true);
  reloadBuyList();
}
