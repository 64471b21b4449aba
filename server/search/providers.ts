/*
 * Filters a directory of providers by text, city, type, make, area and opening time, and sorts
 * them by distance on request. Choices become sets of ids, in which null means no restriction.
 * Cities are read from the query here, but types, makes and areas count only when the caller
 * passes them in `wanted`.
 */
import type { Provider } from '../data/providers';
import { plain } from './suggestions';

type Choice = { IsChecked?: unknown; [field: string]: unknown };

/** The body of a directory's search: whole lists, in which the chosen entries are checked. */
export type ProviderQuery = {
  CompanyName?: string | null;
  SearchQuery?: string | null;
  makes?: Choice[];
  Services?: Choice[];
  cities?: Choice[];
  Areas?: Choice[];
  CarOrigins?: Choice[];
  ChargingTypes?: Choice[];
  ChargingSubTypes?: Choice[];
  IsOpenNow?: boolean;
  IsNearMe?: boolean;
  Latitude?: number | null;
  Longitude?: number | null;
  PageNumber?: number;
  PageNO?: number;
};

/** Ids of what is chosen; null when nothing is. */
export function chosenIDs(list: Choice[] | undefined, key: string): Set<number> | null {
  // Only true and 1 count as checked. Anything but an array is treated as an empty list.
  const ids = (Array.isArray(list) ? list : [])
    .filter((entry) => entry?.IsChecked === true || entry?.IsChecked === 1)
    .map((entry) => Number(entry[key]));
  return ids.length ? new Set(ids) : null;
}

/** A filter list as the answer carries it. */
export const marked = <Row>(list: Row[], key: keyof Row, chosen: Set<number> | null) =>
  list.map((row) => ({ ...row, IsChecked: !!chosen?.has(Number(row[key])) }));

/** In Jordan's time, which is UTC+3 all year. */
function isOpenAt({ hours }: Provider, time = Date.now()) {
  // The shifted time is read with UTC getters, so the server's own time zone plays no part.
  const there = new Date(time + 3 * 3_600_000);
  // The week in `hours` starts on Saturday: getUTCDay gives 6 for it, and (6 + 1) % 7 is 0.
  const today = hours[(there.getUTCDay() + 1) % 7];
  const clock = there.toISOString().slice(11, 16);
  // Times compare as "HH:MM" text, which works only with leading zeros. Both ends count as open.
  return !!today.IsOpened && today.StartTime! <= clock && clock <= today.EndTime!;
}

/** Kilometres, as the crow flies. */
function distance([latitude, longitude]: Provider['place'], toLatitude: number, toLongitude: number) {
  // Degrees of longitude shrink with the cosine of the latitude: at 32° north, 0.1° across is
  // about 9.4 km instead of 11.1.
  const across = (toLongitude - longitude) * Math.cos((latitude * Math.PI) / 180);
  return 111.2 * Math.hypot(toLatitude - latitude, across);
}

type Ids = Set<number> | null;
/**
 * One shared id is enough. A provider without ids fails as soon as something is wanted.
 */
const meets = (wanted: Ids, ids: number[]) => !wanted || ids.some((id) => wanted.has(id));

export function searchProviders(
  providers: Provider[],
  query: ProviderQuery,
  wanted: { types?: Ids; makes?: Ids; areas?: Ids } = {},
) {
  const asked = query.CompanyName || query.SearchQuery || '';
  // The slug is compared with the text as typed, the names in their plain spelling. A text of
  // punctuation alone becomes empty and filters nothing.
  const text = plain(asked);
  const cities = chosenIDs(query.cities, 'CityID');
  const found = providers.filter(
    (provider) =>
      (!text ||
        provider.record.ProfileSlug === asked ||
        provider.names.some((name) => plain(name).includes(text))) &&
      meets(cities, provider.CityIDs) &&
      meets(wanted.types ?? null, provider.typeIDs) &&
      meets(wanted.makes ?? null, provider.makeIDs) &&
      meets(wanted.areas ?? null, provider.AreaID ? [provider.AreaID] : []) &&
      (!query.IsOpenNow || isOpenAt(provider)),
  );
  const { Latitude, Longitude } = query;
  // The type checks let a coordinate of 0 through. Sorting touches only the array that filter
  // made, not the caller's list.
  if (query.IsNearMe && typeof Latitude === 'number' && typeof Longitude === 'number')
    found.sort((a, b) => distance(a.place, Latitude, Longitude) - distance(b.place, Latitude, Longitude));
  return found;
}

export const shown = (provider: Provider) => ({ ...provider.record, IsOpenNow: isOpenAt(provider) });
