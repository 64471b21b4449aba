import type { FilterPill, PillKind } from '@/data/filters';

/** Names in the links of the web site's directories: of the ids, and of the one type that has a name. */
const NAMES: Partial<Record<PillKind, [ids: string, name?: string]>> = {
  makes: ['Make'],
  'Service Type': ['ServiceType', 'ServiceName'],
  cargingTypes: ['Type', 'TypeName'],
  cargingSubTypes: ['SubType'],
  cities: ['City'],
  Areas: ['Area'],
};

type Switches = { isOpenNow?: boolean; isNearMe?: boolean };

/** The path of a directory with the filters in force, which the app's own links read back. */
export function listPath(path: string, pills: FilterPill[], isArabic: boolean, switches: Switches = {}) {
  const pairs = pills.flatMap(({ searchType, Id, typeName, typeArabicName }) => {
    const [ids, named] = NAMES[searchType] ?? [];
    const name = (isArabic ? typeArabicName : typeName)?.replace(/\s+/g, ' ');
    return [
      ids && Id && Id !== 'null' && `${ids}=${Id}`,
      named && name && `${named}=${encodeURIComponent(name)}`,
    ];
  });
  const query = [...pairs, switches.isOpenNow && 'open=1', switches.isNearMe && 'nearMe=1'].filter(Boolean);
  return query.length ? `${path}?${query.join('&')}` : path;
}
