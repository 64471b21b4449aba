/*
 * Shows a directory of companies under banners that fold away, with a row for filters or for a
 * name search. The caller owns the search and the companies. Both forms of the row work on the
 * shared filters and then call `searchAnew`, which scrolls the list up and refreshes the search.
 * Because those filters are shared with other screens, they are reset when the page is left.
 */
import { useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { DealerCard } from '@/components/dealers/DealerCard';
import { FilterPillsBar } from '@/components/filters/FilterPillsBar';
import { SearchBar } from '@/components/filters/SearchBar';
import { Screen } from '@/components/layout/Screen';
import { ListNotice } from '@/components/lists/ListNotice';
import { PagedList, type PagedListRef } from '@/components/lists/PagedList';
import type { ShownSearch } from '@/components/lists/usePagedSearch';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { COLORS, grw, IMAGE_SLIDER_ID, type ScreenID } from '@/data/constants';
import { changePayload, handleClearFilters, reSetPillsArray, useFilterState } from '@/data/filters';
import { onSliderPress } from '@/data/links';
import { CustomToast } from '@/data/toast';
import type { DirectoryProfile, PostBanner, SliderItem } from '@/data/types';

import { COMPANIES_A_PAGE } from './directories';
import { FoldingPage } from '@/components/layout/FoldingPage';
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
  children?: ReactNode;
};

const BANNER_PERIOD = 20000;

/** The next list starts without these filters. */
function leave() {
  // Runs through `onLeave` of the screen. The pills, the filters and the remembered sort section
  // are kept apart, so each has to be reset by its own call.
  reSetPillsArray();
  handleClearFilters();
  rememberSortSection();
}

/** A directory of companies: banners that fold away, the ways to search, and the cards found. */
export function DirectoryPage(props: Props) {
  const strings = useStrings();
  const { title, screenID, search, companies = [], banners, countLine } = props;
  const list = useRef<PagedListRef>(null);

  // Needs a search that has something to show as well as companies. It also lets the page scroll
  // and serves as the list key, which turns from "false" to "true" when the first cards appear.
  const hasCards = search.isShown && companies.length > 0;
  // Starts the new results at their first card instead of at the old scroll position. The list
  // gets this function in place of the search's own `refresh`, so a refresh from there takes the
  // same path. The ref is null while no list is mounted, and the scroll is then skipped.
  function searchAnew() {
    list.current?.scrollToTop();
    search.refresh();
  }

  return (
    <Screen title={title} isArrow screenID={screenID} onLeave={leave} isScrolling={false}>
      <FoldingPage
        listKey={String(hasCards)}
        fold={<Banners banners={banners} />}
        bar={
          <>
            <SearchRow {...props} onSearch={searchAnew} />
            {props.children}
          </>
        }
        isScrolling={hasCards}
      >
        {(folding) => (
          <PagedList
            {...folding}
            ref={list}
            search={{ ...search, refresh: searchAnew }}
            items={companies}
            keyOf={(company) => company.ProfileSlug}
            renderCard={(company) => <DealerCard item={company} screenID={screenID} />}
            banners={props.postBanner}
            pageSize={COMPANIES_A_PAGE}
            caption={countLine}
            outline={<LoadingCompanies />}
            empty={<ListNotice icon="building" text={strings.RECORD_NOT_FOUND} />}
          />
        )}
      </FoldingPage>
    </Screen>
  );
}

function Banners({ banners }: Pick<Props, 'banners'>) {
  const styles = useStyles();
  // Undefined and empty are different here: while banners are expected a grey box holds their
  // place, and an empty list takes no room at all.
  if (!banners) return <View style={styles.bannersToCome} />;
  if (!banners.length) return null;
  return (
    <View style={styles.banners}>
      <BannerCarousel
        data={banners.length > 1 ? banners : banners[0]}
        timer={BANNER_PERIOD}
        imageSliderID={IMAGE_SLIDER_ID.BUY_IMAGE_SLIDER}
        onSliderPress={onSliderPress}
      />
    </View>
  );
}

/** The filters in force or, in their place, the search for a name. */
function SearchRow({ screenID, searchHint, onClearAll, onSearch }: Props & { onSearch: () => void }) {
  const strings = useStrings();
  const pills = useFilterState('pillsArray');
  // Undefined shows the pills, an empty string shows the search bar with nothing typed. The check
  // below must therefore compare with undefined; a test for a falsy value would close the bar as
  // soon as its text was deleted.
  const [name, setName] = useState<string>();

  // `onSearch` takes no name, so the filters have to hold it before the search starts.
  function searchFor(CompanyName: string) {
    changePayload({ CompanyName });
    onSearch();
  }
  if (name === undefined)
    return (
      <FilterPillsBar
        pillsArray={pills}
        screenID={screenID}
        onRefresh={onSearch}
        clearDealerShowRoomTags={onClearAll}
        onSearchIconPress={() => {
          // Opening the bar clears the name in the filters but starts no search, so the cards stay
          // as they are.
          setName('');
          changePayload({ CompanyName: '' });
        }}
      />
    );
  return (
    <SearchBar
      placeholder={searchHint}
      screenID={screenID}
      value={name}
      searchQuery={name}
      isShowFilterIcon
      isShowCrossIcon
      isAlerted={pills.length > 0}
      onRefresh={onSearch}
      onChangeText={(text) => {
        // Typing alone does not search; that waits for the search button, which trims the name and
        // answers one of mere spaces with a toast. Deleting the last letter searches at once,
        // without a name.
        setName(text);
        if (!text) searchFor('');
      }}
      onSearchPress={() =>
        name.trim() ? searchFor(name.trim()) : CustomToast(strings.PLEASE_ENTER_SOMETHING)
      }
      onCrossPress={() => {
        // Brings back the pills and drops the name from the results too.
        setName(undefined);
        searchFor('');
      }}
    />
  );
}

const useStyles = createStyles(() => ({
  banners: { paddingTop: grw(8) },
  bannersToCome: {
    height: grw(122),
    marginTop: grw(8),
    marginBottom: grw(10),
    marginHorizontal: grw(16),
    borderRadius: grw(12),
    backgroundColor: COLORS.LIGHT_GRAY_2,
  },
}));
