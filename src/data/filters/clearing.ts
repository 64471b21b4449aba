/*
 * Clears the filters of whole screens and prepares the shared FilterState for the list screen that
 * opens next. The clear functions put new lists in place of the old ones, and some also replace or
 * change the search payload; most run inside attempt under their own name. handleClearFilters
 * chains several of them into one reset. setFiltersRoleID writes the owner of the search and the
 * sort choices to the store, and the rest straight to FilterState.
 */
import { PICKER_ID, ROLE_IDS, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { store } from '@/data/store';
import { setFiltersArrays, setRollCustomerIds } from '@/data/store/filterReducer';
import { signedInUser } from '@/data/store/signedInUser';
import { Strings } from '@/data/strings';

import { attempt } from './attempt';
import { clearCarFinderFilter, resetCarFinderData } from './carFinder';
import { FilterState } from './filterState';
import { updateArray } from './lists';
import { changePayload, clearVerifyCarCustom, resetFilters, setMobileMetaDefaultArrays } from './operations';
import { defaultPayload } from './payload';
import { defaultSortBy } from './sections';
import { MODEL_TREE_LISTS, type ScreenMeta } from './types';

const META_LISTS = [
  'makes',
  'cities',
  'Gradix',
  'objectTypes',
  'exteriorColors',
  'interiorColors',
  'FilterMakeModels',
  ...MODEL_TREE_LISTS,
] as const;

const uncheckMeta = (meta: ScreenMeta) => {
  // The copy keeps the keys that are not in META_LISTS. Callers assign the result back as a whole,
  // because FilterState does not notice writes inside a nested object.
  const unchecked = { ...meta };
  // A screen's meta starts as {}, so updateArray has to cope with undefined here.
  for (const key of META_LISTS) unchecked[key] = updateArray(meta[key]);
  return unchecked;
};

export function clearMetaLocation() {
  FilterState.location = updateArray(FilterState.location);
}

export function clearFreeZoneShowroomProfileFilters(_screenID?: ScreenID) {
  attempt('clearFreeZoneShowroomProfileFilters', () => {
    clearVerifyCarCustom();
    changePayload({ MinPrice: null, MaxPrice: null, MinRange: null, MaxRange: null, objectTypes: [] });
    FilterState.adMetaData = uncheckMeta(FilterState.adMetaData);
    clearMetaLocation();
  });
}

export function clearBuyFilters(screenID?: ScreenID) {
  attempt('clearBuyFilters', () => {
    setMobileMetaDefaultArrays();
    // The car finder data survives on its own screen and while isShowBrandFilter is true. Without
    // a screenID only that flag decides. The reset is not awaited, so it may still be running when
    // this function returns.
    if (screenID !== STATIC_SCREEN_ID.CAR_FINDER && !FilterState.isShowBrandFilter) void resetCarFinderData();
    clearMetaLocation();
    clearVerifyCarCustom();
    FilterState.buyAdMetaData = uncheckMeta(FilterState.buyAdMetaData);
  });
}

function restoreServicePayload() {
  // All list screens share this one search, so the choices made on any of them are replaced too.
  FilterState.apiObject = defaultPayload();
  FilterState.isAllServiceType = false;
  FilterState.isAllLocation = false;
  // A counter used as a signal: each increase is a change that subscribers can notice, whatever
  // the number.
  FilterState.IsClearTag += 1;
}

export function clearWorkShopFilters() {
  attempt('clearWorkShopFilters', () => {
    clearMetaLocation();
    for (const key of ['makes', 'cities', 'objectTypes', 'Services', 'WorkShopAreas'] as const) {
      FilterState[key] = updateArray(FilterState[key]);
    }
    restoreServicePayload();
  });
}

export function clearRoadAssistanceFilters() {
  attempt('clearRoadAssistanceFilters', () => {
    for (const key of ['cities', 'Services'] as const) FilterState[key] = updateArray(FilterState[key]);
    restoreServicePayload();
    clearMetaLocation();
  });
}

export function clearChargingStationFilters() {
  // Works on lists and one flag only; the search payload stays as it is.
  attempt('clearChargingStationFilters', () => {
    clearMetaLocation();
    for (const key of ['cities', 'ChargingTypes', 'ChargingSubTypes'] as const) {
      FilterState[key] = updateArray(FilterState[key]);
    }
    FilterState.isAllLocation = false;
  });
}

export function clearDealerShipFilters() {
  FilterState.makes = updateArray(FilterState.makes);
}

export function clearShowRoomFilters() {
  attempt('clearShowRoomFilters', () => {
    clearVerifyCarCustom();
    for (const key of ['makes', 'cities'] as const) FilterState[key] = updateArray(FilterState[key]);
    FilterState.isFilterAppLied = !FilterState.isFilterAppLied;
    clearMetaLocation();
  });
}

/**
 * The full reset before a list opens with fresh filters; the choices of road assistance
 * and charging stations stay.
 */
export function handleClearFilters(_unused?: unknown) {
  // No screenID is passed on, so isShowBrandFilter alone decides about the car finder data.
  // clearWorkShopFilters installs a default payload, so the steps after it work on that fresh
  // search.
  resetFilters();
  clearFreeZoneShowroomProfileFilters();
  clearBuyFilters();
  clearWorkShopFilters();
  clearDealerShipFilters();
  clearShowRoomFilters();
}

/** Whose lists a screen searches; a directory's role holds for guests too. */
function searchOwner(screenID: ScreenID) {
  const user = store.getState().loginReducer.loginUser;
  if (screenID === STATIC_SCREEN_ID.DEALERSHIP_SCREEN)
    return { CustomerID: user?.UserID, RoleID: ROLE_IDS.DEALERSHIP };
  if (screenID === STATIC_SCREEN_ID.SHOWROOM_SCREEN)
    return { CustomerID: user?.UserID, RoleID: ROLE_IDS.SHOWROOM };
  // Without a signed-in user both values are null, whereas the two directories above keep their
  // fixed role and get an undefined CustomerID.
  const { UserID = null, RoleID = null } = signedInUser() ?? {};
  return { CustomerID: UserID, RoleID };
}

/** Prepares the filters for the list screen with that id. */
export function setFiltersRoleID(screenID: ScreenID, keepCarFinder = false) {
  attempt('setFiltersRoleID', () => {
    const { mobileMetaReducer } = store.getState();
    store.dispatch(setRollCustomerIds(searchOwner(screenID)));
    FilterState.pickerTypeId = PICKER_ID.SORT_BY;
    FilterState.label = Strings.SORT_BY;
    // Copies the slug from its own field into the search, which holds it separately.
    changePayload({ ProfileSlug: FilterState.ProfileSlug });
    if (screenID === STATIC_SCREEN_ID.BUY_SCREEN || screenID === STATIC_SCREEN_ID.HOMEPAGE) {
      setMobileMetaDefaultArrays();
    }
    store.dispatch(setFiltersArrays({ category: 'sortByArray', values: defaultSortBy(screenID) }));
    FilterState.location = updateArray(mobileMetaReducer.location);
    store.dispatch(setFiltersArrays({ category: 'sortByPillValue', values: {} }));
    // Started but not awaited: the screen's other filters are ready before the car finder is
    // necessarily cleared.
    if (!keepCarFinder) void clearCarFinderFilter();
  });
}
