/*
 * Draws the search results of either the buy screen or the free zone, with the controls that
 * change filters, order and layout above them. useCarSearch owns the search and hands over its
 * phase, failure, answer and records; the controls get its search function to call after a change.
 * The filters and the choice of grid or rows live in shared state outside the component, so they
 * outlast it.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { SearchHeaderBar } from '@/components/cars/SearchHeaderBar';
import { BrandPickerSheet } from '@/components/filters/BrandPickerSheet';
import { FilterPillsBar } from '@/components/filters/FilterPillsBar';
import type { CardListRef } from '@/components/lists/CardList';
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import {
  clearBuyFilters,
  clearFreeZoneShowroomProfileFilters,
  FilterState,
  filterTags,
  resetFilters,
  useFilterState,
} from '@/data/filters';
import { store } from '@/data/store';
import { setFilterDefaultState } from '@/data/store/buyReducer';
import { useAppSelector } from '@/data/store/hooks';
import type { CarAd } from '@/data/types';
import { toggleFavourite } from '@/data/utils/favourites';

import { QuickFilterBar } from './QuickFilterBar';
import { LoadingRows, NoResults } from './ResultLooks';
import { ResultRows } from './ResultRows';
import { useCarSearch } from './useCarSearch';

type Props = { screenID: ScreenID };

/** The cars that the filters find, below the ways to change them. */
export function CarSearchList({ screenID }: Props) {
  const isBuy = screenID === STATIC_SCREEN_ID.BUY_SCREEN;
  // One name serves for reading the layout and for storing the new one, so each screen keeps its
  // own choice.
  const gridFlag = isBuy ? 'BuyGridView' : 'freeZoneGridView';
  const isGrid = useAppSelector((state) => state.buyReducer[gridFlag]);
  const pills = useFilterState('pillsArray');

  const list = useRef<CardListRef<CarAd>>(null);
  // The list is mounted only while there are ads, so the ref may be empty when a search starts.
  const results = useCarSearch(screenID, () => list.current?.scrollToOffset({ offset: 0, animated: false }));
  const { phase, failed, answer, records } = results;
  // Counting records is not enough, since some may be empty ones that only keep the place of a
  // banner. A hit also proves that the answer is there: useCarSearch gives records and answer
  // under the same condition, which is what the assertions below rely on.
  const hasAds = records?.some((ad) => ad.PostID != null);

  function dropFilters() {
    resetFilters();
    if (isBuy) clearBuyFilters();
    else clearFreeZoneShowroomProfileFilters(screenID);
    // This searches even if no filter was set, so pulling down an empty list still asks the
    // server.
    results.search();
  }

  // Ads come first, so a refresh or a next page leaves the list in view. The notice needs an idle
  // search that has answered or failed; before the first search the phase is idle too, and
  // outlines are drawn then instead of a false "nothing found".
  return (
    <View style={{ flex: 1 }}>
      {pills.length ? (
        <FilterPillsBar pillsArray={pills} screenID={screenID} onRefresh={results.search} hideIcons />
      ) : (
        <QuickFilterBar screenID={screenID} onRefresh={results.search} />
      )}
      <SearchHeaderBar
        screenID={screenID}
        onRefresh={results.search}
        isShowFilterIcon
        isAlerted={pills.length > 0}
        isShowSortBy
        buyListView={!isGrid}
        sortByPress={() => store.dispatch(setFilterDefaultState({ category: gridFlag, values: !isGrid }))}
        isShowSortIcon
      />
      {hasAds ? (
        <ResultRows
          list={list}
          screenID={screenID}
          records={records!}
          answer={answer!}
          isGrid={isGrid}
          isRefreshing={phase === 'refreshing'}
          isLoadingMore={phase === 'more'}
          hasFailedMore={failed === 'more'}
          onRefresh={results.refresh}
          onEndReached={() => results.next()}
          onRetry={() => results.next(true)}
          setFavouriteCar={(ad) => void toggleFavourite(ad, screenID, isBuy ? 'Buy' : 'FreeZone')}
        />
      ) : phase === 'idle' && (answer || failed) ? (
        <NoResults hasFailed={!!failed} onRefresh={dropFilters} onRetry={results.search} />
      ) : (
        <LoadingRows isGrid={isGrid} />
      )}
      {isBuy && <BrandPicker totalCount={answer?.AdsCount} onSearch={results.search} />}
    </View>
  );
}

/** Asks for brands at the first visit. */
function BrandPicker({ totalCount, onSearch }: { totalCount?: number; onSearch: () => void }) {
  const isShown = useFilterState('isShowBrandFilter');
  // The cross and the search button both end here, so brands picked before pressing the cross are
  // searched as well. With neither make nor model chosen the sheet just closes and the list stays.
  function close() {
    FilterState.isShowBrandFilter = false;
    const { makes, models } = FilterState.apiObject;
    if (!makes.length && !models.length) return;
    filterTags();
    onSearch();
  }
  return <BrandPickerSheet visible={isShown} onCross={close} searchHandler={close} totalCount={totalCount} />;
}
