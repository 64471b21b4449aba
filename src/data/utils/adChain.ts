import { store } from '@/data/store';
import { setAdChain } from '@/data/store/navigation';
import type { CarAd } from '@/data/types';

/**
 * Notes an ad that is about to open, so that back can return to the ad before it. A new page gets an entry of
 * its own, even if the page below shows the same ad.
 */
export function addToAdChain(ad: CarAd, isNewPage = false) {
  const { adChain } = store.getState().navigation;
  if (!isNewPage && adChain.at(-1)?.PostID === ad.PostID) return;
  store.dispatch(setAdChain([...adChain, ad]));
}

/** Leaves only the car that a page opens with. Returns those before it, which belong to a page below. */
export function startAdChain(slug: string | null | undefined) {
  const { adChain } = store.getState().navigation;
  const last = adChain.at(-1);
  // Banners and notifications open a car without adding it to the history.
  const isAdded = !!last && last.PostSlug === slug;
  store.dispatch(setAdChain([isAdded ? last : ({ PostSlug: slug } as CarAd)]));
  return isAdded ? adChain.slice(0, -1) : adChain;
}
