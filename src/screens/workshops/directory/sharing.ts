import type { Pill } from '@/data/filters';

type Switches = { isOpenNow?: boolean; isNearMe?: boolean };

/** The path of a directory with the filters in force, which the app's own links read back. */
export function listPath(path: string, pills: Pill[], switches: Switches = {}) {
  const pairs = pills.flatMap(({ link = [] }) => link.map(([name, value]) => `${name}=${value}`));
  const query = [...pairs, switches.isOpenNow && 'open=1', switches.isNearMe && 'nearMe=1'].filter(Boolean);
  return query.length ? `${path}?${query.join('&')}` : path;
}
