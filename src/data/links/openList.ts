import { logFailure } from '@/data/api/answers';
import type { ScreenID } from '@/data/constants';
import { changeSearch, followFilters } from '@/data/filters';
import { navigate, push, replace } from '@/data/navigation';
import { store } from '@/data/store';
import { setCheckDeepLinking, setLinkLoading, setScreenMetaLink } from '@/data/store/links';

import type { FilterEntry } from './address';
import { applyEntries, mergeObjectTypes, type ListRoute } from './listFilters';

let latest = 0;

/** Presets the filters and then opens the list, unless another one was asked for meanwhile. */
async function openWithFilters(
  entries: FilterEntry[],
  screenID: ScreenID,
  route: ListRoute,
  open: (has: (name: string) => boolean) => void,
  isLink: boolean,
) {
  const turn = ++latest;
  try {
    store.dispatch(setCheckDeepLinking(true));
    store.dispatch(setScreenMetaLink(true));
    const merged = mergeObjectTypes(entries);
    if (!merged.length) return;
    const isApplied = await applyEntries(merged, { route, screenID, isLink }, () => turn === latest);
    if (!isApplied) return;
    if (route === 'FreeZone') changeSearch({ isCustomPage: false });
    followFilters();
    open((name) => entries.some((entry) => entry.name === name));
  } catch (error) {
    logFailure('openWithFilters', error);
  } finally {
    store.dispatch(setLinkLoading(false));
  }
}

/** Opens a list with a banner's filters. */
export const applySliderFilters = (entries: FilterEntry[], screenID: ScreenID, route: ListRoute) =>
  openWithFilters(
    entries,
    screenID,
    route,
    (has) => {
      if (route === 'FreeZone' || route === 'ShowRoom') navigate(route, { deepLink: true });
      else if (route === 'Workshops') navigate(route, { filters: true });
      else if (route === 'ChargingStations')
        navigate(route, { filters: true, openStation: has('open'), IsNearMe: has('nearMe') });
      else if (route === 'RoadAssistance')
        navigate(route, { filters: true, openStation: has('open'), sliderNav: true });
      else navigate('Buy', { filterLink: true, deepLink: true });
    },
    false,
  );

/** For an external link, the tabs go right under its list in the stack. */
function pushBase(isInApp?: boolean) {
  if (!isInApp) push('BottomTabs');
}

/** Opens a list with a link's filters. */
export const applySliderLink = (
  entries: FilterEntry[],
  route: ListRoute,
  screenID: ScreenID,
  isInApp?: boolean,
) =>
  openWithFilters(
    entries,
    screenID,
    route,
    (has) => {
      if (route === 'Workshops') return push(route, { filters: true });
      if (route === 'ChargingStations')
        return push(route, { filters: true, openStation: has('open'), IsNearMe: has('nearMe') });
      if (route === 'Buy') return replace('Buy', { filterLink: true, deepLink: true });
      pushBase(isInApp);
      if (route === 'RoadAssistance') push(route, { filters: true, openStation: has('open') });
      else push(route, { deepLink: true });
    },
    true,
  );

/** Opens a list without filters, as a link does. */
export function openPlainList(route: ListRoute, isInApp?: boolean) {
  if (route === 'Buy') return replace('Buy', { filterLink: true });
  if (route === 'FreeZone' || route === 'ShowRoom') pushBase(isInApp);
  push(route);
}
