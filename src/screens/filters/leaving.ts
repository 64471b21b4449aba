import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import {
  changePayload,
  clearBuyFilters,
  clearChargingStationFilters,
  clearDealerShipFilters,
  clearFreeZoneShowroomProfileFilters,
  clearRoadAssistanceFilters,
  clearShowRoomFilters,
  clearWorkShopFilters,
  defaultSortBy,
  FilterState,
  filterTags,
  resetFilters,
  setClearFilters,
  setMobileMetaDefaultArrays,
} from '@/data/filters';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setBuyDataNavigation } from '@/data/store/carResults';

const {
  BUY_SCREEN,
  HOMEPAGE,
  FREEZONE,
  SHOWROOM_SCREEN,
  DEALERSHIP_SCREEN,
  SH_PUBLIC_PROFILE,
  WORKSHOP,
  CHARGING_STATIONS,
  ROAD_ASSISTANCE,
} = STATIC_SCREEN_ID;

type FiltersCaller = { screenID?: ScreenID; onRefresh?: () => void };

/** These two search when their own refresh says so, and follow no signal. */
const searchesByItself = (screenID?: ScreenID) => screenID === WORKSHOP || screenID === CHARGING_STATIONS;

const GOES_BACK: (ScreenID | undefined)[] = [
  FREEZONE,
  SHOWROOM_SCREEN,
  DEALERSHIP_SCREEN,
  SH_PUBLIC_PROFILE,
  WORKSHOP,
  CHARGING_STATIONS,
  ROAD_ASSISTANCE,
];

/** To the list that shows the result; from the home page that is the Buy list. */
export function returnToList(screenID: ScreenID | undefined, leave: () => void) {
  if (GOES_BACK.includes(screenID)) leave();
  else navigate('Buy');
}

function prepareList(screenID?: ScreenID) {
  if (screenID === SH_PUBLIC_PROFILE) changePayload({ ProfileSlug: FilterState.ProfileSlug });
  else if (screenID === FREEZONE) store.dispatch(setBuyDataNavigation());
  else if (!GOES_BACK.includes(screenID)) FilterState.isShowBrandFilter = false;
}

/** Makes the choices the list's search. `leave` takes the user there, unless the screen is closing already. */
export function applyFilters({ screenID, onRefresh }: FiltersCaller, leave?: () => void) {
  try {
    onRefresh?.();
    prepareList(screenID);
    leave?.();
    const isDirectory = screenID === SHOWROOM_SCREEN || screenID === DEALERSHIP_SCREEN;
    changePayload(isDirectory ? { PageNumber: 1 } : { PageNO: 1 });
    if (!searchesByItself(screenID)) {
      FilterState.isFilterAppLied = !FilterState.isFilterAppLied;
      FilterState.IsClearTag += 1;
    }
    filterTags(screenID);
  } catch (error) {
    console.warn('applyFilters', (error as Error)?.message);
  }
}

/** The car finder's reset puts its own makes in their place. */
function clearBuyLists() {
  clearBuyFilters();
  setMobileMetaDefaultArrays();
}

const clearScreen: Partial<Record<ScreenID, () => void>> = {
  [FREEZONE]: clearFreeZoneShowroomProfileFilters,
  [SH_PUBLIC_PROFILE]: clearFreeZoneShowroomProfileFilters,
  [BUY_SCREEN]: clearBuyLists,
  [HOMEPAGE]: clearBuyLists,
  [ROAD_ASSISTANCE]: clearRoadAssistanceFilters,
  [WORKSHOP]: clearWorkShopFilters,
  [CHARGING_STATIONS]: clearChargingStationFilters,
  [DEALERSHIP_SCREEN]: clearDealerShipFilters,
  [SHOWROOM_SCREEN]: clearShowRoomFilters,
};

/** Unchecks everything; the list searches when the filters are applied. */
export function clearFilters(screenID?: ScreenID) {
  resetFilters();
  if (!searchesByItself(screenID)) FilterState.sortByArray = defaultSortBy(screenID);
  if (screenID) clearScreen[screenID]?.();
  setClearFilters();
}
