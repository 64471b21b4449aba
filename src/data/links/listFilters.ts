import { getScreenMeta, getUserListingMeta } from '@/data/api/services/filterLists';
import { getRoadAssistanceMeta } from '@/data/api/services/workshops';
import { ROLE_IDS, type ScreenID } from '@/data/constants';
import { FILTERS, setLists, type FilterLists, type FilterName } from '@/data/filters';
import { store } from '@/data/store';
import { within } from '@/platform/within';

import { decodeText, type FilterEntry } from './address';

export type ListRoute = 'Buy' | 'FreeZone' | 'ShowRoom' | 'Workshops' | 'ChargingStations' | 'RoadAssistance';

type Target = { route: ListRoute; screenID: ScreenID; isLink: boolean };

/** After this timeout the list opens without its filter options. */
const META_LIMIT = 10_000;

async function askForLists(route: ListRoute): Promise<FilterLists | undefined> {
  const userID = store.getState().login.loginUser?.UserID ?? 0;
  if (route === 'Buy' || route === 'FreeZone') return getScreenMeta(userID, route);
  if (route === 'ShowRoom') return getUserListingMeta(userID, ROLE_IDS.SHOWROOM);
  if (route !== 'RoadAssistance') return undefined;
  const meta = await getRoadAssistanceMeta();
  return meta && { Services: meta.Services, cities: meta.Cities };
}

/** Loads the target's filter options, as its screen would. */
async function loadLists({ route, screenID }: Target): Promise<FilterLists> {
  const own = await within(META_LIMIT, askForLists(route));
  if (own) setLists(screenID, own);
  const { location: cities, models } = store.getState().meta;
  return { cities, models, ...own };
}

/** Types of cars are one list of the server; links name each kind by itself. */
const TYPE_NAMES = new Set(Object.values(FILTERS).map((filter) => filter.typeLink));

/** Joins body types, conditions and fuel types into one last entry. */
export function mergeObjectTypes(entries: FilterEntry[]) {
  const [types, others] = [true, false].map((isType) =>
    entries.filter(({ name }) => TYPE_NAMES.has(name) === isType),
  );
  const values = types.flatMap((entry) => entry.values ?? []);
  return values.length ? [...others, { name: 'ObjectTypes', values }] : others;
}

/** Writes the entries into the filters; false when another list was asked for meanwhile. */
export async function applyEntries(entries: FilterEntry[], target: Target, isCurrent: () => boolean) {
  const lists = await loadLists(target);
  if (!isCurrent()) return false;
  const named = new Map<string, FilterEntry[]>();
  for (const entry of entries) {
    const same = named.get(entry.name);
    if (same) same.push(entry);
    else named.set(entry.name, [entry]);
  }
  for (const [name, same] of named) {
    const filter = (Object.keys(FILTERS) as FilterName[]).find((key) => name in FILTERS[key].links);
    if (filter)
      FILTERS[filter].links[name]({
        // A repeated choice replaces the earlier one.
        values: same.at(-1)?.values ?? [],
        allValues: same.flatMap((entry) => entry.values ?? []),
        times: same.length,
        lists,
        isBanner: !target.isLink,
        textOf: (other) => decodeText(named.get(other)?.at(-1)?.values?.[0]),
      });
  }
  return true;
}
