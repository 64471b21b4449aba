import { getMobileMeta } from '@/data/api/services/home';
import { store } from '@/data/store';

const FIRST = 4000;
const LONGEST = 60_000;

/** Forms and lists on every screen count on these: without a copy of them the app asks until it has one. */
export async function loadMeta(wait = FIRST) {
  await getMobileMeta(null);
  if (store.getState().mobileMetaReducer.tarvCountries?.length) return;
  setTimeout(() => void loadMeta(Math.min(LONGEST, wait * 2)), wait);
}
