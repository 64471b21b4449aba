/*
 * Shows the directory of dealerships with a row of makes to narrow it by. The makes come from the
 * filter lists, the companies and their count from the store, and the loading from the shared
 * dealershipSearch. Pressing a make changes the filters and then refreshes the search, which reads
 * them again.
 */
import { useIsArabic, useStrings } from '@/components/base';
import { usePagedSearch } from '@/components/lists/usePagedSearch';
import { ROLE_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import { checkedIds, listsOf, toggleMake, useFilters, type FilterOption } from '@/data/filters';
import { useAppSelector } from '@/data/store/hooks';
import { arabicUnit } from '@/data/strings/arabicUnits';

import { dealershipSearch } from '../companies/directories';
import { CompanyDirectory } from '../companies/CompanyDirectory';
import { loadListingLists, useDirectoryBanners } from '../companies/listingLists';
import { MakeRow } from './MakeRow';

const screenID = STATIC_SCREEN_ID.DEALERSHIP_SCREEN;

export function DealershipListScreen() {
  const strings = useStrings();
  const isArabic = useIsArabic();
  const { makes = [] } = useFilters((filters) => listsOf(screenID, filters));
  const chosen = useFilters((filters) => filters.search.makes);
  const { companies, count, banners: between } = useAppSelector((state) => state.dealerships);
  const paged = usePagedSearch(dealershipSearch, {
    renewOn: [useFilters((filters) => filters.turn)],
  });
  const search = {
    ...paged,
    // Asks for the filter lists too while there are no makes, so that a refresh can also fill a
    // row that an earlier failure left empty.
    refresh() {
      paged.refresh();
      if (!makes.length) void loadListingLists(ROLE_IDS.DEALERSHIP);
    },
  };
  // With false the first visit loads the lists as well, unless a make or city is chosen already;
  // this call is what fills the makes above.
  const banners = useDirectoryBanners(ROLE_IDS.DEALERSHIP, false);

  // The toggle has to come first: a refresh before it would search with the old makes.
  function choose({ MakeID }: FilterOption) {
    toggleMake(screenID, MakeID);
    search.refresh();
  }
  return (
    <CompanyDirectory
      title={strings.DEALERSHIPS}
      searchHint={strings.SEARCH_FOR_DEALERS}
      screenID={screenID}
      search={search}
      companies={companies}
      postBanner={between}
      banners={banners}
      countLine={
        search.isShown && count
          ? `${count} ${isArabic ? arabicUnit(count, 'dealership') : strings.DEALERSHIP}`
          : undefined
      }
    >
      <MakeRow makes={makes} chosen={checkedIds(chosen, 'MakeID')} onPress={choose} />
    </CompanyDirectory>
  );
}
