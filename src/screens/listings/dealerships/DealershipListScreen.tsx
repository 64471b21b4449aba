import { useStrings } from '@/components/base';
import { toggleMake } from '@/components/filters/makeChoice';
import { usePagedSearch } from '@/components/lists/usePagedSearch';
import { ROLE_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import {
  clearDealerShipFilters,
  filterTags,
  useFilterSignal,
  useFilterState,
  type FilterOption,
} from '@/data/filters';
import { useAppSelector } from '@/data/store/hooks';

import { dealershipSearch } from '../companies/directories';
import { CompanyDirectory } from '../companies/CompanyDirectory';
import { useDirectoryBanners } from '../companies/listingLists';
import { MakeRow } from './MakeRow';

const screenID = STATIC_SCREEN_ID.DEALERSHIP_SCREEN;

export function DealershipListScreen() {
  const strings = useStrings();
  const makes = useFilterState('makes');
  const { companies, count, banners: between } = useAppSelector((state) => state.dealerShipReducer);
  const search = usePagedSearch(dealershipSearch, {
    renewOn: [useFilterSignal('IsClearTag', 'isFilterAppLied')],
  });
  const banners = useDirectoryBanners(ROLE_IDS.DEALERSHIP, false);

  function choose({ MakeID }: FilterOption) {
    toggleMake(screenID, makes, MakeID);
    filterTags(screenID);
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
      countLine={search.isShown && count ? `${count} ${strings.DEALERSHIP}` : undefined}
      onClearAll={clearDealerShipFilters}
    >
      {/* Until its own makes have come, the list may hold those of another directory. */}
      <MakeRow makes={banners ? makes : []} onPress={choose} />
    </CompanyDirectory>
  );
}
