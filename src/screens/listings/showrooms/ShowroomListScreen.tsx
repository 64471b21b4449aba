/*
 * Shows the directory of showrooms by joining the shared showroom search, the companies in the
 * store and the banners into one `CompanyDirectory`. The search fills the store, the selector
 * reads it, and the turn of the filters is what the search is renewed on.
 */
import { useIsArabic, useStrings } from '@/components/base';
import { usePagedSearch } from '@/components/lists/usePagedSearch';
import { ROLE_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import { useFilters } from '@/data/filters';
import type { ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import { arabicUnit } from '@/data/strings/arabicUnits';

import { showroomSearch } from '../companies/directories';
import { CompanyDirectory } from '../companies/CompanyDirectory';
import { useDirectoryBanners } from '../companies/listingLists';

export function ShowroomListScreen({ route }: ScreenProps<'ShowRoom'>) {
  const strings = useStrings();
  const isArabic = useIsArabic();
  const { companies, count, banners: between } = useAppSelector((state) => state.showrooms);
  const search = usePagedSearch(showroomSearch, {
    renewOn: [useFilters((filters) => filters.turn)],
  });
  // A link has loaded the lists already, to set the filters by.
  const banners = useDirectoryBanners(ROLE_IDS.SHOWROOM, Boolean(route.params?.deepLink));
  // The store may still hold a count while the search has nothing to show; the line then says 0,
  // as it does for a missing count. Arabic picks the unit's form by this number.
  const shownCount = (search.isShown && count) || 0;
  return (
    <CompanyDirectory
      title={strings.SHOW_ROOMS}
      searchHint={strings.SEARCH_FOR_SHOWROOM}
      screenID={STATIC_SCREEN_ID.SHOWROOM_SCREEN}
      search={search}
      companies={companies}
      postBanner={between}
      banners={banners}
      countLine={`${shownCount} ${isArabic ? arabicUnit(shownCount, 'showroom') : strings.SHOW_ROOMS}`}
    />
  );
}
