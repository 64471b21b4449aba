import { store } from '@/data/store';
import { setComparison } from '@/data/store/comparison';
import { onUserLeft } from '@/data/userLeft';
import { getComparisonMeta } from '@/data/utils/comparison';

async function fetchCatalogue() {
  const answer = await getComparisonMeta(store.getState().login.loginUser?.UserID ?? 0);
  // A failed load leaves the former catalogue in use.
  if (!answer?.data) return undefined;
  store.dispatch(setComparison({ catalogue: answer.data }));
  return answer.data;
}

let request: ReturnType<typeof fetchCatalogue> | undefined;
onUserLeft(() => (request = undefined));

/** The cars that can be compared; one request at a time. */
export const loadCatalogue = () => (request ??= fetchCatalogue().finally(() => (request = undefined)));
