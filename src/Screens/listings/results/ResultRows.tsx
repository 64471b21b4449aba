/*
 * Lays out the found cars as grid cards or rows, with banners between them, a carousel on top and
 * a button that leads back up. The search itself runs elsewhere: its records and flags come in as
 * props, and pulls, retries and reaching the end go out as callbacks. The only state kept here is
 * whether the button shows.
 */
import { useState, type RefObject } from 'react';
import { View } from 'react-native';

import { createStyles, useFrame } from '@/components/base';
import { ScrollToTopButton } from '@/components/buttons/ScrollToTopButton';
import { CarCard } from '@/components/cars/CarCard';
import { ListViewCarCard } from '@/components/cars/ListViewCarCard';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { CardList, type CardListRef } from '@/components/lists/CardList';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { grw, IMAGE_SLIDER_ID, type ScreenID } from '@/data/constants';
import { onSliderPress } from '@/data/links';
import { useAppSelector } from '@/data/store/hooks';
import type { CarAd, SearchAnswer } from '@/data/types';

type Props = {
  /**
   * Created by the caller, which scrolls the same list to its top when a new search starts.
   */
  list: RefObject<CardListRef<CarAd> | null>;
  screenID: ScreenID;
  /**
   * May hold records without a PostID, which keep the places of banners.
   */
  records: CarAd[];
  answer: SearchAnswer;
  isGrid: boolean;
  isRefreshing: boolean;
  isLoadingMore: boolean;
  /**
   * The last attempt at a next page failed; the ads already loaded stay, and onRetry asks for that
   * page again.
   */
  hasFailedMore: boolean;
  onRefresh: () => void;
  onEndReached: () => void;
  onRetry: () => void;
  setFavouriteCar: (ad: CarAd) => void;
};

/** The server's page size. */
const PAGE = 15;

/**
 * The page size of 15 is repeated in carSearch.ts and rows.ts. All three must change together, or
 * next pages and banner places are counted by different pages.
 */
export function ResultRows(props: Props) {
  const { list, screenID, records, answer, isGrid, setFavouriteCar } = props;
  const styles = useStyles();
  const frame = useFrame();
  const timer = useAppSelector((state) => state.homeReducer.HomeFirstData?.SliderSpeed);
  // True once the list has moved by more than the frame's height: at a height of 800, an offset of
  // 800 still hides the button. Scroll events that give the same value again do not draw the list
  // anew.
  const [showArrowUp, setShowArrowUp] = useState(false);

  // Several banners go to the carousel as an array, a single one as the bare object with space
  // below it, and none as undefined.
  const banners = answer.SlidersData ?? [];

  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  // Shared by the carousel and the banners between the ads, so both react alike to a press.
  const banner = { timer, onSliderPress, scrollToTop, imageSliderID: IMAGE_SLIDER_ID.BUY_IMAGE_SLIDER };

  return (
    <View style={styles.page}>
      <CardList
        list={list}
        items={records}
        keyOf={(ad) => ad.PostID}
        banners={answer.PostBanner}
        pageSize={PAGE}
        banner={{ ...banner, isFromBuyPage: true }}
        renderCard={(ad) =>
          isGrid ? (
            <CarCard item={ad} ScreenID={screenID} setFavouriteCar={setFavouriteCar} />
          ) : (
            <ListViewCarCard item={ad} screenID={screenID} setFavouriteCar={setFavouriteCar} />
          )
        }
        header={
          <View style={banners.length === 1 && styles.still}>
            <RefreshButton onRefresh={props.onRefresh} refreshing={props.isRefreshing} />
            <BannerCarousel data={banners.length > 1 ? banners : banners[0]} {...banner} />
          </View>
        }
        isRefreshing={props.isRefreshing}
        onRefresh={props.onRefresh}
        isLoadingMore={props.isLoadingMore}
        hasFailedMore={props.hasFailedMore}
        onEndReached={props.onEndReached}
        onRetry={props.onRetry}
        onScroll={({ nativeEvent }) => setShowArrowUp(nativeEvent.contentOffset.y > frame.height)}
      />
      <ScrollToTopButton showArrowUp={showArrowUp} scrollToTop={scrollToTop} containerStyle={styles.arrow} />
    </View>
  );
}

const useStyles = createStyles(() => ({
  page: { flex: 1 },
  // A strip of banners keeps this room itself.
  still: { paddingBottom: grw(12) },
  arrow: { bottom: grw(16) },
}));
