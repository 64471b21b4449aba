import { getMobileMeta } from '@/data/api/services/home';
import { store, storeRestored } from '@/data/store';
import { onUserLeft } from '@/data/userLeft';

import { firstScreen } from './firstScreen';

const FIRST = 4000;
const LONGEST = 60_000;

const hasMeta = () => !!store.getState().mobileMetaReducer.tarvCountries?.length;

/** A stored copy serves the first screen; newer lists are asked for once that stands. */
export async function startMeta() {
  await storeRestored;
  if (hasMeta()) await firstScreen;
  return loadMeta();
}

/** Forms and lists on every screen count on these: without a copy of them the app asks until it has one. */
export async function loadMeta(wait = FIRST) {
  await getMobileMeta(null);
  if (hasMeta()) return;
  setTimeout(() => void loadMeta(Math.min(LONGEST, wait * 2)), wait);
}

// A running request is dropped with the user, and its retries with it.
onUserLeft(() => hasMeta() || void loadMeta());
