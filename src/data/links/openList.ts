import { logFailure } from '@/data/api/answers';
import type { ScreenID } from '@/data/constants';
import { changeSearch, followFilters } from '@/data/filters';
import { currentRoute, navigate, openFloor, push } from '@/data/navigation';
import { store } from '@/data/store';
import { setHasPreset, setLinkLoading, setHasLinkFilters } from '@/data/store/links';

import type { FilterEntry } from './address';
import { applyEntries, mergeObjectTypes, type ListRoute } from './listFilters';

/** Where a link comes from: it started the app, opened the running app, or was tapped inside it. */
export type LinkOrigin = 'start' | 'outside' | 'app';

let latest = 0;

/**
 * Presets the filters and then opens the list, unless another one was asked for meanwhile. After a tap in the
 * app, the user may also have gone on to another page.
 */
async function openWithFilters(
  entries: FilterEntry[],
  screenID: ScreenID,
  route: ListRoute,
  open: (has: (name: string) => boolean) => void,
  from: LinkOrigin | 'banner',
) {
  const turn = ++latest;
  const isTapped = from === 'app' || from === 'banner';
  const page = currentRoute();
  const isWanted = () => turn === latest && (!isTapped || currentRoute() === page);
  try {
    store.dispatch(setHasPreset(true));
    store.dispatch(setHasLinkFilters(true));
    const merged = mergeObjectTypes(entries);
    if (!merged.length) return;
    const isApplied = await applyEntries(merged, { route, screenID, isLink: from !== 'banner' }, isWanted);
    if (!isApplied) return;
    if (route === 'FreeZone') changeSearch({ isCustomPage: false });
    followFilters();
    const openIt = () => open((name) => entries.some((entry) => entry.name === name));
    if (from === 'banner') openIt();
    else openFloor(openIt);
  } catch (error) {
    logFailure('openWithFilters', error);
  } finally {
    store.dispatch(setLinkLoading(false));
  }
}

/** Opens a list with a banner's filters. */
export const applyBannerFilters = (entries: FilterEntry[], screenID: ScreenID, route: ListRoute) =>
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
    'banner',
  );

/** For a link that starts the app, the tabs go right under its list in the stack. */
function pushBase(from: LinkOrigin) {
  if (from === 'start') push('BottomTabs');
}

/** Opens a list with a link's filters. */
export const applyLinkFilters = (
  entries: FilterEntry[],
  route: ListRoute,
  screenID: ScreenID,
  from: LinkOrigin,
) =>
  openWithFilters(
    entries,
    screenID,
    route,
    (has) => {
      if (route === 'Workshops') return push(route, { filters: true });
      if (route === 'ChargingStations')
        return push(route, { filters: true, openStation: has('open'), IsNearMe: has('nearMe') });
      if (route === 'Buy') return navigate('Buy', { filterLink: true, deepLink: true });
      pushBase(from);
      if (route === 'RoadAssistance') push(route, { filters: true, openStation: has('open') });
      else push(route, { deepLink: true });
    },
    from,
  );

/** Opens a list without filters, as a link does. */
export function openPlainList(route: ListRoute, from: LinkOrigin) {
  if (route === 'Buy') return navigate('Buy', { filterLink: true });
  if (route === 'FreeZone' || route === 'ShowRoom') pushBase(from);
  push(route);
}
