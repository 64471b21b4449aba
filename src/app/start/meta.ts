import { getMobileMeta } from '@/data/api/services/home';
import { store, storeRestored } from '@/data/store';
import { onUserLeft } from '@/data/userLeft';

import { firstScreen } from './firstScreen';

const FIRST = 4000;
const LONGEST = 60_000;

const hasMeta = () => !!store.getState().meta.tarvCountries?.length;

/** The cache serves the first screen; fresh lists are requested once it has rendered. */
export async function startMeta() {
  await storeRestored;
  if (hasMeta()) await firstScreen;
  return loadMeta();
}

/** Forms and lists everywhere need these: without a cached copy the request is retried until it succeeds. */
export async function loadMeta(wait = FIRST) {
  await getMobileMeta(null);
  if (hasMeta()) return;
  setTimeout(() => void loadMeta(Math.min(LONGEST, wait * 2)), wait);
}

// A running request is dropped with the user, and its retries with it.
onUserLeft(() => hasMeta() || void loadMeta());
