/*
 * Shows the cars found for the buy or the free-zone screen, with filter controls above them and
 * banners at the top and in between. useCarSearch supplies the search, the ads and the whole
 * answer; the controls work on the shared filters by screen ID and get search.refresh to renew the
 * results. Cards appear as a grid or a list, by a flag kept in the store. The buy screen also has
 * a sheet that asks for brands.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { CarCard } from '@/components/cars/CarCard';
import { ListViewCarCard } from '@/components/cars/ListViewCarCard';
import { SearchHeaderBar } from '@/components/cars/SearchHeaderBar';
import { BrandPickerSheet } from '@/components/filters/BrandPickerSheet';
import { FilterPillsBar } from '@/components/filters/FilterPillsBar';
import { ListNotice } from '@/components/lists/ListNotice';
import { PagedList, type PagedListRef } from '@/components/lists/PagedList';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { grw, IMAGE_SLIDER_ID, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { askForBrands, getFilters, resetFilters, useFilters, usePills } from '@/data/filters';
import { openBanner } from '@/data/links';
import { store } from '@/data/store';
import { setGridViews } from '@/data/store/carResults';
import { useAppSelector } from '@/data/store/hooks';
import type { CarAd, SearchAnswer } from '@/data/types';
import { toggleFavourite } from '@/data/utils/favourites';

import { CARS_A_PAGE } from './carSearch';
import { LoadingCars } from './LoadingCars';
import { QuickFilterBar } from './QuickFilterBar';
import { useCarSearch } from './useCarSearch';

type Props = { screenID: ScreenID };

/** The search results, below the filter controls. */
export function CarSearchList({ screenID }: Props) {
  const strings = useStrings();
  const isBuy = screenID === STATIC_SCREEN_ID.BUY_SCREEN;
  // Names the store field that is read here and written by the view switch below, so each of the
  // two screens remembers its own view. Any screen other than the buy screen uses the free-zone
  // field.
  const gridFlag = isBuy ? 'BuyGridView' : 'freeZoneGridView';
  const isGrid = useAppSelector((state) => state.carResults[gridFlag]);
  const timer = useAppSelector((state) => state.home.HomeFirstData?.SliderSpeed);
  const pills = usePills(screenID);
  const list = useRef<PagedListRef>(null);
  const { search, ads, answer } = useCarSearch(screenID, list);
  // Waits until the search is shown, so that loading doesn't count as an empty result. Ads without
  // a PostID don't count as cars: a list of nothing else is treated as empty, just like missing
  // ads.
  const isNothingFound = search.isShown && !ads?.some((ad) => ad.PostID != null);
  const onHeart = (ad: CarAd) => void toggleFavourite(ad, screenID, isBuy ? 'Buy' : 'FreeZone');

  // Given to the list only while nothing is found, when repeating the search with the same filters
  // would be of little use. The reset comes before the refresh, which would otherwise still search
  // with the old filters.
  function dropFilters() {
    resetFilters(screenID);
    search.refresh();
  }

  return (
    <View style={{ flex: 1 }}>
      {pills.length ? (
        <FilterPillsBar screenID={screenID} onRefresh={search.refresh} hidesIcons />
      ) : (
        <QuickFilterBar screenID={screenID} onRefresh={search.refresh} />
      )}
      <SearchHeaderBar
        screenID={screenID}
        onRefresh={search.refresh}
        isAlerted={pills.length > 0}
        hasViews
        isList={!isGrid}
        onChangeView={() => store.dispatch(setGridViews({ [gridFlag]: !isGrid }))}
        hasSortIcon
      />
      <PagedList
        ref={list}
        search={search}
        items={ads}
        keyOf={(ad) => ad.PostID}
        renderCard={(ad) =>
          isGrid ? (
            <CarCard ad={ad} screenID={screenID} onHeart={onHeart} />
          ) : (
            <ListViewCarCard ad={ad} screenID={screenID} onHeart={onHeart} />
          )
        }
        banners={answer?.PostBanner}
        pageSize={CARS_A_PAGE}
        banner={{ timer, isInList: true }}
        header={<TopBanners banners={answer?.SlidersData} timer={timer} />}
        outline={<LoadingCars isGrid={isGrid} hasBanner />}
        empty={<ListNotice icon="carSide" text={strings.RECORD_NOT_FOUND} />}
        onRefresh={isNothingFound ? dropFilters : undefined}
      />
      {isBuy && <BrandPicker totalCount={answer?.AdsCount} onSearch={search.refresh} />}
    </View>
  );
}

type BannerProps = { banners: SearchAnswer['SlidersData']; timer?: number | null };

/**
 * Two or more banners go to the carousel as an array, a single one as the object itself. With
 * none, banners[0] is undefined and the carousel gets no data.
 */
function TopBanners({ banners = [], timer }: BannerProps) {
  const styles = useStyles();
  return (
    <View style={banners.length === 1 && styles.still}>
      <BannerCarousel
        data={banners.length > 1 ? banners : banners[0]}
        timer={timer}
        imageSliderID={IMAGE_SLIDER_ID.BUY_IMAGE_SLIDER}
        onPress={openBanner}
      />
    </View>
  );
}

/** Asks for brands at the first visit. */
function BrandPicker({ totalCount, onSearch }: { totalCount?: number; onSearch: () => void }) {
  // Whether the sheet is open is kept with the filters, not here, so code outside this component
  // can open it through askForBrands.
  const isShown = useFilters((filters) => filters.isAskingBrands);
  // Serves both closing and searching, so brands that were picked are applied whichever way the
  // sheet is left. The filters are read at this moment rather than at render, to include the
  // latest pick. With no make or model chosen, the results stay as they are and no request is
  // made.
  function close() {
    askForBrands(false);
    const { makes, models } = getFilters().search;
    if (makes.length || models.length) onSearch();
  }
  return <BrandPickerSheet isVisible={isShown} onClose={close} onSearch={close} totalCount={totalCount} />;
}

/**
 * Applied to a single banner only; two or more would otherwise get the space beneath them twice.
 */
const useStyles = createStyles(() => ({
  // A banner carousel has this padding built in.
  still: { paddingBottom: grw(12) },
}));
