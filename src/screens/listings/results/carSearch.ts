/*
 * Searches cars page by page and keeps the results in the store, with one set of actions for cars
 * on sale and another for the free zone. The paging helper calls `load` for a page, then `show` to
 * store it; `show` returns how many pages the list now holds, and `hasMore` works from that
 * number. The answer is stored along with its key, which `heldKey` reads back to tell whether the
 * list still fits the filters.
 */
import { createPagedSearch } from '@/components/lists/pagedSearch';
import { searchCars } from '@/data/api/services/search';
import { getFilters } from '@/data/filters';
import { store } from '@/data/store';
import {
  appendBuyResults,
  appendFreeZoneResults,
  setBuyResults,
  setFreeZoneResults,
  updateAds,
  updateFreeZoneAds,
} from '@/data/store/carResults';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { SearchAnswer } from '@/data/types';
import { countTurnedHearts, withHeartSince } from '@/data/utils/favourites';
import { checkInternet } from '@/data/utils/values';

import { createCarRenewal } from './carRenewal';
import { searchKey } from './searchKey';

/** The server's page size. */
export const CARS_A_PAGE = 15;

/** All that the pages hold: ads, and the places of their banners. */
const countOf = ({ AdsCount = 0, PostBanner }: SearchAnswer) => AdsCount + (PostBanner?.length ?? 0);

/** The cars that the filters find, for sale or in the free zone. */
export function createCarSearch(isFreeZone: boolean) {
  /** The last page came without ads, whatever the count says. */
  let isAtEnd = false;
  const renew = createCarRenewal();

  const answerOfList = () => {
    const { buyData, freeZoneData } = store.getState().carResults;
    return isFreeZone ? freeZoneData : buyData;
  };
  const adsOfList = () => {
    const { ads, freeZoneAds } = store.getState().carResults;
    return (isFreeZone ? freeZoneAds : ads) ?? [];
  };

  return createPagedSearch<SearchAnswer>({
    key: () => searchKey(getFilters().search),
    // A failed search of the other list empties this one too.
    heldKey: () => answerOfList()?.key,
    async load(PageNO, isNew) {
      // A check that itself fails counts as being online, so the request is still tried.
      if (!(await checkInternet().catch(() => true))) {
        showToast(Strings.CHECK_YOUR_INTERNET);
        return undefined;
      }
      const isLoadingData = PageNO > 1;
      // Taken before the request, so that hearts turned while it runs can be told from those the
      // answer knows of.
      const hearts = countTurnedHearts();
      const answer = await searchCars({
        PageNO,
        isCustomPage: !isFreeZone,
        refreshing: !isLoadingData && !isNew,
        isLoadingData,
      });
      return answer && { ...answer, ads: answer.ads?.map((ad) => withHeartSince(hearts, ad)) ?? [] };
    },
    show(answer, page, pages, key) {
      const first = isFreeZone ? setFreeZoneResults : setBuyResults;
      const next = isFreeZone ? appendFreeZoneResults : appendBuyResults;
      // The old ads and the old count must be read before the dispatch below, which replaces both.
      const shown = pages ? adsOfList() : [];
      const isSameCount = countOf(answerOfList()) === countOf(answer);
      store.dispatch((page > 1 ? next : first)({ ...answer, key }));
      if (page === 1) {
        // Read back from the store, whose list also has the places of banners, unlike the ads of
        // the answer.
        const firstPage = adsOfList();
        const ads = renew(shown, firstPage, isSameCount);
        // A longer list means that later pages were kept: it is stored whole, and the page count
        // and `isAtEnd` stay as they were.
        if (ads.length > firstPage.length) {
          store.dispatch((isFreeZone ? updateFreeZoneAds : updateAds)(ads));
          return pages;
        }
      }
      isAtEnd = !answer.ads?.length;
      return page;
    },
    // 22 ads and banners allow a second page, as 22 is more than 15, but no third.
    hasMore: (pages) => !isAtEnd && countOf(answerOfList()) > CARS_A_PAGE * pages,
  });
}

export const buySearch = createCarSearch(false);
export const freeZoneSearch = createCarSearch(true);
