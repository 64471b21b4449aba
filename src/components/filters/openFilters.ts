import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setSliderCount } from '@/data/store/filterReducer';

export type FiltersCaller = {
  /** The list screen: what Filters offers and where it returns to. */
  screenID?: ScreenID;
  /** Searches again; also called when the filters are applied. */
  onRefresh?: () => void;
  /** Called before Filters opens on the showroom page. */
  navigateToShowRoomFilters?: () => void;
};

export function openFilters({ screenID, onRefresh, navigateToShowRoomFilters }: FiltersCaller) {
  if (screenID === STATIC_SCREEN_ID.SH_PUBLIC_PROFILE) navigateToShowRoomFilters?.();
  navigate('Filters', { filterObj: { screenID, onRefresh } });
  if (screenID === STATIC_SCREEN_ID.ROAD_ASSISTANCE) store.dispatch(setSliderCount(0));
}
