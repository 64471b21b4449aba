import { store } from '@/data/store';
import { setAdChain } from '@/data/store/navigation';
import type { CarAd } from '@/data/types';

/** Notes an ad that is about to open, so that back can return to the ad before it. */
export function addToAdChain(ad: CarAd) {
  const { adChain } = store.getState().navigation;
  if (adChain.at(-1)?.PostID === ad.PostID) return;
  store.dispatch(setAdChain([...adChain, ad]));
}
