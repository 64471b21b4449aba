/*
 * Adapts the general `DirectoryPage` to companies: it supplies the card, the key, the page size
 * and the loading outline, and passes the title, search, banners and children through unchanged.
 * It keeps no state; searching and paging live in the `search` object from the parent.
 */
import { DealerCard } from '@/components/dealers/DealerCard';
import { DirectoryPage } from '@/components/lists/DirectoryPage';
import type { ShownSearch } from '@/components/lists/usePagedSearch';
import type { ScreenID } from '@/data/constants';
import type { DirectoryProfile, PostBanner, SliderItem } from '@/data/types';

import { COMPANIES_A_PAGE } from './directories';
import { LoadingCompanies } from './LoadingCompanies';

type Props = {
  title: string;
  searchHint: string;
  screenID: ScreenID;
  search: ShownSearch;
  companies?: DirectoryProfile[];
  /** Among the cards. */
  postBanner?: PostBanner[];
  /** Above the list; undefined while they load. */
  banners?: SliderItem[];
  /** How many were found. */
  countLine?: string;
  /** Below the search. */
  children?: React.ReactNode;
};

/** A directory of dealerships or showrooms. */
export function CompanyDirectory({ companies = [], postBanner, ...props }: Props) {
  // `screenID` stays in `props` because the page needs it as well as each card. Undefined
  // companies become an empty list.
  const { screenID } = props;
  return (
    <DirectoryPage
      {...props}
      queryField="CompanyName"
      items={companies}
      keyOf={(company) => company.ProfileSlug}
      renderCard={(company) => <DealerCard company={company} screenID={screenID} />}
      listBanners={postBanner}
      pageSize={COMPANIES_A_PAGE}
      outline={<LoadingCompanies />}
      emptyIcon="building"
    />
  );
}
