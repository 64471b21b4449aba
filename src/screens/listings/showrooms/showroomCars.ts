import { createPagedSearch } from '@/components/lists/pagedSearch';
import { getShowroomPublicProfile, searchIdLists } from '@/data/api/services/search';
import { ROLE_IDS } from '@/data/constants';
import { getFilters, takeBack } from '@/data/filters';
import { store } from '@/data/store';
import { appendShowroomAds, setShowroomPage } from '@/data/store/showroomPage';
import { signedInUser } from '@/data/store/signedInUser';
import type { PublicProfile } from '@/data/types';

import { loadListingLists } from '../companies/listingLists';
import { orMissing } from '../companies/orMissing';
import { createCarRenewal } from '../results/carRenewal';
import { searchKey } from '../results/searchKey';

/** The server's page size. */
const PAGE = 15;

/** A showroom's cars as the filters find them; its profile comes with the first page. */
export function createShowroomCars(ProfileSlug: string, pageKey: string) {
  const renew = createCarRenewal();
  return createPagedSearch<PublicProfile>({
    key: () => searchKey(getFilters().search),
    load(PageNO) {
      const { search } = getFilters();
      // The role is absent while nobody is signed in.
      const RoleID = signedInUser()?.RoleID;
      const body = { ...search, PageNO, ...searchIdLists(search), ProfileSlug, RoleID };
      return orMissing((onFailure) => getShowroomPublicProfile(body, onFailure));
    },
    show(answer, page, pages) {
      const { publicProfile, UserAds: shown = [], AdsCount } = store.getState().showroomPage;
      // The store may hold another showroom by now.
      const isOwn = publicProfile.pageKey === pageKey;
      if (page > 1) {
        if (!isOwn) return pages;
        store.dispatch(appendShowroomAds(answer));
        return page;
      }
      const first = answer.UserAds ?? [];
      const UserAds = renew(isOwn && pages ? shown : [], first, AdsCount === answer.AdsCount);
      store.dispatch(setShowroomPage({ ...answer, UserAds, pageKey }));
      return UserAds.length > first.length ? pages : page;
    },
    hasMore: (pages) => (store.getState().showroomPage.AdsCount ?? 0) > PAGE * pages,
  });
}

/** The lists below keep the search that they had. */
export function leaveShowroom(page: string) {
  void loadListingLists(ROLE_IDS.SHOWROOM);
  takeBack(page);
}
