/*
 * Carries out a screen's back action together with the clean-up that some screens need.
 * `backPress` first turns the deep-linking flag off and settles a remembered screen, then looks up
 * the caller's `screenID` in `rules` and runs the rule it finds, or else a plain `goBack`. Rules
 * change shared filters, session and store themselves, and call back into the screen through the
 * functions in `BackCaller`.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import {
  clearChargingStationFilters,
  clearRoadAssistanceFilters,
  clearVerifyCarCustom,
  clearWorkShopFilters,
  resetFilters,
} from '@/data/filters';
import { goBack, navigate, type RouteName } from '@/data/navigation';
import { AppSession } from '@/data/session';
import { store } from '@/data/store';
import { setCheckDeepLinking } from '@/data/store/deepLinkingReducer';
import { setCurrentAdsArray, setCurrentScreen } from '@/data/store/NavReducer';

/**
 * Each callback is used only by certain rules, and a missing one is skipped.
 */
export type BackCaller = {
  screenID?: ScreenID;
  clearFilters?: () => void;
  onBackPress?: () => void;
  onPress?: () => void;
};

type BackRule = (caller: BackCaller) => void;

const leavePublicProfile: BackRule = ({ clearFilters }) => {
  clearFilters?.();
  clearVerifyCarCustom();
  goBack();
};

const leaveDirectory: BackRule = ({ clearFilters }) => {
  resetFilters();
  clearFilters?.();
  goBack();
};

/**
 * Builds a rule around one list's own clearing function; unlike `leaveDirectory`, it doesn't call
 * the caller's `clearFilters`.
 */
const leaveList =
  (clear: () => void): BackRule =>
  () => {
    resetFilters();
    clear();
    goBack();
  };

/** A car page walks back through the cars opened one from another. */
const leaveCar: BackRule = ({ onBackPress }) => {
  // Read once, so that the target and the shortened list agree: with [A, B, C] it opens B and
  // stores [A, B]; with [A] it goes back and stores [].
  const ads = store.getState().NavReducer.currentAdsArray;
  if (ads.length > 1) {
    onBackPress?.();
    navigate('ViewCarDetail', {
      item: ads[ads.length - 2],
      screenID: STATIC_SCREEN_ID.VIEW_CAR_DETAIL,
      backHandler: true,
    });
  } else goBack();
  store.dispatch(setCurrentAdsArray(ads.slice(0, -1)));
};

/** Screens that do more than going back. */
const rules: Partial<Record<ScreenID, BackRule>> = {
  [STATIC_SCREEN_ID.SH_PUBLIC_PROFILE]: leavePublicProfile,
  [STATIC_SCREEN_ID.DEALER_PUBLIC_PROFILE]: leavePublicProfile,
  // Goes to a fixed screen, whatever was open before.
  [STATIC_SCREEN_ID.INDIVIDUAL_PRIVATE_PRF]: () => navigate('More'),
  [STATIC_SCREEN_ID.FREEZONE]: leaveDirectory,
  [STATIC_SCREEN_ID.SHOWROOM_SCREEN]: leaveDirectory,
  [STATIC_SCREEN_ID.DEALERSHIP_SCREEN]: leaveDirectory,
  [STATIC_SCREEN_ID.BUY_SCREEN]: leaveCar,
  // Leaves everything to the caller: without `onPress` this rule does nothing.
  [STATIC_SCREEN_ID.PARTLIST_MODAL]: ({ onPress }) => onPress?.(),
  [STATIC_SCREEN_ID.FINANCE_APPLICATION]: () => {
    AppSession.getInstance().resetFinanceData();
    goBack();
  },
  [STATIC_SCREEN_ID.CHARGING_STATIONS]: leaveList(clearChargingStationFilters),
  [STATIC_SCREEN_ID.ROAD_ASSISTANCE]: leaveList(clearRoadAssistanceFilters),
  [STATIC_SCREEN_ID.WORKSHOP]: leaveList(clearWorkShopFilters),
};

/** What the back control of a screen does, and the hardware back while its header is shown. */
export function backPress(caller: BackCaller) {
  store.dispatch(setCheckDeepLinking(false));
  const { currentScreenID, currentScreenName } = store.getState().NavReducer;
  if (currentScreenID === STATIC_SCREEN_ID.INDIVIDUAL_PRIVATE_PRF) {
    // The own profile remembered itself before it opened the sell flow.
    if (currentScreenName) navigate(currentScreenName as RouteName);
    // Cleared after use, or the next back press would go to the remembered screen again.
    store.dispatch(setCurrentScreen({ currentScreenID: null, currentScreenName: null }));
  }
  // Compared with undefined, so that a falsy ID would still be looked up.
  const rule = caller.screenID !== undefined && rules[caller.screenID];
  if (rule) rule(caller);
  else goBack();
}
