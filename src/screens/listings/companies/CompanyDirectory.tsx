import { DealerCard } from '@/components/dealers/DealerCard';
import { DirectoryPage } from '@/components/lists/DirectoryPage';
import type { ShownSearch } from '@/components/lists/usePagedSearch';
import type { ScreenID } from '@/data/constants';
import { handleClearFilters, reSetPillsArray } from '@/data/filters';
import type { DirectoryProfile, PostBanner, SliderItem } from '@/data/types';

import { COMPANIES_A_PAGE } from './directories';
import { rememberSortSection } from './listingLists';
import { LoadingCompanies } from './LoadingCompanies';

type Props = {
  title: string;
  searchHint: string;
  screenID: ScreenID;
  search: ShownSearch;
  companies?: DirectoryProfile[];
  /** Among the cards. */
  postBanner?: PostBanner[];
  /** Above all; undefined while they are expected. */
  banners?: SliderItem[];
  /** How many were found. */
  countLine?: string;
  /** Unchecks what the directory shows itself, when all pills are cleared. */
  onClearAll?: () => void;
  /** Below the search. */
  children?: React.ReactNode;
};

/** The next list starts without these filters. */
function leave() {
  reSetPillsArray();
  handleClearFilters();
  rememberSortSection();
}

/** A directory of dealerships or showrooms. */
export function CompanyDirectory({ companies = [], postBanner, onClearAll, ...props }: Props) {
  const { screenID } = props;
  return (
    <DirectoryPage
      {...props}
      onLeave={leave}
      queryField="CompanyName"
      pillsBar={{ clearDealerShowRoomTags: onClearAll }}
      items={companies}
      keyOf={(company) => company.ProfileSlug}
      renderCard={(company) => <DealerCard item={company} screenID={screenID} />}
      listBanners={postBanner}
      pageSize={COMPANIES_A_PAGE}
      outline={<LoadingCompanies />}
      emptyIcon="building"
    />
  );
}
