import { useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useFrame, useStrings } from '@/components/base';
import { ScrollToTopButton } from '@/components/buttons/ScrollToTopButton';
import { DealerCardList, type DealerCardListRef } from '@/components/dealers/DealerCardList';
import { FilterPillsBar } from '@/components/filters/FilterPillsBar';
import { SearchBar } from '@/components/filters/SearchBar';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { Screen } from '@/components/layout/Screen';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { COLORS, grw, IMAGE_SLIDER_ID, type ScreenID } from '@/data/constants';
import { changePayload, handleClearFilters, reSetPillsArray, useFilterState } from '@/data/filters';
import { onSliderPress } from '@/data/links';
import { CustomToast } from '@/data/toast';
import type { DirectoryProfile, PostBanner, SliderItem } from '@/data/types';

import { NoResults } from '../results/ResultLooks';
import { FoldingPage } from './FoldingPage';
import { rememberSortSection } from './listingLists';
import { LoadingCompanies } from './LoadingCompanies';
import type { usePagedSearch } from './usePagedSearch';

type Props = {
  title: string;
  searchHint: string;
  screenID: ScreenID;
  search: ReturnType<typeof usePagedSearch>;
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
  reSetPillsArray();
  handleClearFilters();
  rememberSortSection();
}

/** A directory of companies: banners that fold away, the ways to search, and the cards found. */
export function DirectoryPage(props: Props) {
  const { title, screenID, search, companies = [], banners, countLine } = props;
  const { phase, failed, isShown, refresh } = search;
  const styles = useStyles();
  const frame = useFrame();
  const list = useRef<DealerCardListRef>(null);
  const [showArrowUp, setShowArrowUp] = useState(false);

  const hasCards = isShown && companies.length > 0;
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  function searchAnew() {
    scrollToTop();
    refresh();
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
            <Row justify="space-between" style={styles.count}>
              <AppText size={13} weight="bold" color={COLORS.GRAY}>
                {countLine}
              </AppText>
              {hasCards && <RefreshButton onRefresh={searchAnew} refreshing={phase === 'refreshing'} />}
            </Row>
          </>
        }
        list={
          hasCards
            ? ({ onScroll, ...folding }) => (
                <DealerCardList
                  {...folding}
                  list={list}
                  data={companies}
                  banners={props.postBanner}
                  screenID={screenID}
                  isRefreshing={phase === 'refreshing'}
                  onRefresh={searchAnew}
                  isLoadingMore={phase === 'more'}
                  hasFailedMore={failed === 'more'}
                  onEndReached={search.next}
                  onRetry={search.retryNext}
                  scrollEventThrottle={16}
                  onScroll={(event) => {
                    onScroll(event);
                    setShowArrowUp(event.nativeEvent.contentOffset.y > frame.height);
                  }}
                />
              )
            : undefined
        }
      >
        {phase === 'idle' && (isShown || failed) ? (
          <NoResults hasFailed={!!failed} onRefresh={refresh} onRetry={refresh} />
        ) : (
          <LoadingCompanies />
        )}
      </FoldingPage>
      <ScrollToTopButton
        showArrowUp={hasCards && showArrowUp}
        scrollToTop={scrollToTop}
        containerStyle={styles.arrow}
      />
    </Screen>
  );
}

function Banners({ banners }: Pick<Props, 'banners'>) {
  const styles = useStyles();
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
  const [name, setName] = useState<string>();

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
        setName(text);
        if (!text) searchFor('');
      }}
      onSearchPress={() =>
        name.trim() ? searchFor(name.trim()) : CustomToast(strings.PLEASE_ENTER_SOMETHING)
      }
      onCrossPress={() => {
        setName(undefined);
        searchFor('');
      }}
    />
  );
}

const useStyles = createStyles((d) => ({
  banners: { paddingTop: grw(8) },
  bannersToCome: {
    height: grw(122),
    marginTop: grw(8),
    marginBottom: grw(10),
    marginHorizontal: grw(16),
    borderRadius: grw(12),
    backgroundColor: COLORS.LIGHT_GRAY_2,
  },
  // The refresh control has its own room at the far end.
  count: { minHeight: 44, [d.isArabic ? 'paddingRight' : 'paddingLeft']: grw(16) },
  arrow: { bottom: grw(16) },
}));
