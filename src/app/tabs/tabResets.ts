import { changeCarFinder, countFinderTotal, resetCarFinder } from '@/data/carFinder';
import { resetFilters } from '@/data/filters';
import { store } from '@/data/store';
import { clearArticleTag } from '@/data/store/articleTag';
import { requestNewSearch } from '@/data/store/carResults';
import { setHasPreset } from '@/data/store/links';

/** The Home tab opens with an empty car finder. */
export function startCarFinder() {
  changeCarFinder({ found: null });
  resetCarFinder();
  void countFinderTotal();
  store.dispatch(setHasPreset(false));
}

/** The Buy tab reloads its cars when it is next shown. */
export function reloadBuyList() {
  store.dispatch(requestNewSearch());
}

export function resetHome() {
  startCarFinder();
  reloadBuyList();
}

export function resetOffers() {
  resetFilters();
  store.dispatch(clearArticleTag());
  reloadBuyList();
}
