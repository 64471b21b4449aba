/*
 * Prepares filter pills for display and takes them away again, one at a time or all together. The
 * clearing works on the filter state that the data layer shares, while the host screen passes in
 * its screenID and callbacks. The screenID decides which clearing function runs, and onRefresh
 * tells the host about the change.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import {
  clearBuyFilters,
  clearChargingStationFilters,
  clearFreeZoneShowroomProfileFilters,
  clearRoadAssistanceFilters,
  clearShowRoomFilters,
  clearSingleTag,
  clearWorkShopFilters,
  defaultSortBy,
  FilterState,
  resetFilters,
  setMobileMetaDefaultArrays,
  type FilterPill,
} from '@/data/filters';

const UNDER_WARRANTY = 14;

/** On the showroom directory that tag stands for verified accounts, and reads so in both languages. */
export function shownPills(pills: FilterPill[] = [], screenID?: ScreenID): FilterPill[] {
  if (screenID !== STATIC_SCREEN_ID.SHOWROOM_SCREEN) return pills;
  // Relabels a copy, so the pill that was passed in keeps its own name and search type.
  return pills.map((pill) =>
    pill.tagID === UNDER_WARRANTY
      ? {
          ...pill,
          displayName: 'Verified',
          displayNameAr: 'Verified',
          searchType: 'IsAccountLabelVerified',
        }
      : pill,
  );
}

type Host = {
  screenID?: ScreenID;
  onRefresh?: () => void;
  clearDealerShowRoomTags?: () => void;
  setSearchQuery?: (text: string | null) => void;
};

export function removePill(pill: FilterPill, { screenID, onRefresh }: Host) {
  const report = (error: unknown) => console.warn('clearPills', (error as Error)?.message);
  // Not awaited: the refresh below can start before this settles, and a rejection is only logged.
  clearSingleTag(pill, screenID).catch(report);
  try {
    onRefresh?.();
  } catch (error) {
    // A refresh that throws is logged too and doesn't reach the caller.
    report(error);
  }
}

const clearScreen: Partial<Record<ScreenID, () => void>> = {
  [STATIC_SCREEN_ID.WORKSHOP]: clearWorkShopFilters,
  [STATIC_SCREEN_ID.ROAD_ASSISTANCE]: clearRoadAssistanceFilters,
  [STATIC_SCREEN_ID.CHARGING_STATIONS]: clearChargingStationFilters,
  [STATIC_SCREEN_ID.SHOWROOM_SCREEN]: clearShowRoomFilters,
  [STATIC_SCREEN_ID.BUY_SCREEN]: () => {
    clearBuyFilters();
    setMobileMetaDefaultArrays();
  },
};

/** Puts the whole screen back to no filters and lets it search again. */
export function clearAllPills({ screenID, onRefresh, clearDealerShowRoomTags, setSearchQuery }: Host) {
  resetFilters();
  if (screenID === STATIC_SCREEN_ID.SH_PUBLIC_PROFILE) setSearchQuery?.(null);
  onRefresh?.();
  FilterState.sortByArray = defaultSortBy(screenID);
  FilterState.sortByPillValue = {};
  FilterState.isEditableTextInput = true;
  FilterState.monthlyPayment = null;
  if (screenID === STATIC_SCREEN_ID.DEALERSHIP_SCREEN) {
    clearDealerShowRoomTags?.();
    onRefresh?.();
    return;
  }
  // A screen without an entry above, or no screenID, takes the else branch.
  const clear = screenID && clearScreen[screenID];
  if (clear) clear();
  else clearFreeZoneShowroomProfileFilters(screenID);
  // Flipped rather than set, so the value alone doesn't tell whether filters are applied.
  FilterState.isFilterAppLied = !FilterState.isFilterAppLied;
}
