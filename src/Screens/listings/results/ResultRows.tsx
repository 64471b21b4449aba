import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useState, type RefObject } from 'react';
import { View } from 'react-native';

import { createStyles, useFrame } from '@/components/base';
import { ScrollToTopButton } from '@/components/buttons';
import { CarCard } from '@/components/cars/CarCard';
import { ListViewCarCard } from '@/components/cars/ListViewCarCard';
import { LoadingIndicator } from '@/components/dialogs/Loading';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { grw, IMAGE_SLIDER_ID, type ScreenID } from '@/data/constants';
import { onSliderPress } from '@/data/links';
import { useAppSelector } from '@/data/store/hooks';
import type { CarAd, SearchAnswer } from '@/data/types';

import { listRows, type Row } from './rows';

type Props = {
  list: RefObject<FlashListRef<Row> | null>;
  screenID: ScreenID;
  records: CarAd[];
  answer: SearchAnswer;
  isGrid: boolean;
  refreshing: boolean;
  isLoadingMore: boolean;
  hasFailedMore: boolean;
  onRefresh: () => void;
  onEndReached: () => void;
  setFavouriteCar: (ad: CarAd) => void;
};

/** From this width on cards stand beside each other. */
const TWO_COLUMNS = 700;

export function ResultRows(props: Props) {
  const { list, screenID, records, answer, isGrid, setFavouriteCar } = props;
  const styles = useStyles();
  const frame = useFrame();
  const timer = useAppSelector((state) => state.homeReducer.HomeFirstData?.SliderSpeed);
  const [showArrowUp, setShowArrowUp] = useState(false);

  const columns = frame.width >= TWO_COLUMNS ? 2 : 1;
  const rows = listRows(records, answer.PostBanner ?? [], columns);
  const banners = answer.SlidersData ?? [];

  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  const banner = { timer, onSliderPress, scrollToTop, imageSliderID: IMAGE_SLIDER_ID.BUY_IMAGE_SLIDER };

  return (
    <View style={styles.page}>
      <FlashList
        ref={list}
        data={rows}
        keyExtractor={(row) => row.key}
        getItemType={(row) => (row.banner ? 'banner' : row.ads.length)}
        renderItem={({ item: row }) =>
          row.banner ? (
            <View style={styles.row}>
              <BannerCarousel data={row.banner} isFromBuyPage {...banner} />
            </View>
          ) : (
            <View style={[styles.row, styles.cards]}>
              {row.ads.map((ad, column) => (
                <View key={column} style={{ width: columns > 1 ? '48.8%' : '100%' }}>
                  {isGrid ? (
                    <CarCard item={ad} ScreenID={screenID} setFavouriteCar={setFavouriteCar} />
                  ) : (
                    <ListViewCarCard item={ad} screenID={screenID} setFavouriteCar={setFavouriteCar} />
                  )}
                </View>
              ))}
            </View>
          )
        }
        ListHeaderComponent={
          <View style={banners.length === 1 && styles.still}>
            <RefreshButton onRefresh={props.onRefresh} refreshing={props.refreshing} />
            <BannerCarousel data={banners.length > 1 ? banners : banners[0]} {...banner} />
          </View>
        }
        ListFooterComponent={
          <View style={styles.foot}>
            {props.isLoadingMore && <LoadingIndicator size="large" />}
            {props.hasFailedMore && <FailedNotice onRetry={props.onEndReached} />}
          </View>
        }
        onEndReached={props.onEndReached}
        onEndReachedThreshold={0.5}
        // A fast swing finds its rows drawn.
        drawDistance={frame.height}
        onRefresh={props.onRefresh}
        refreshing={props.refreshing}
        onScroll={({ nativeEvent }) => setShowArrowUp(nativeEvent.contentOffset.y > frame.height)}
        showsVerticalScrollIndicator={false}
      />
      <ScrollToTopButton showArrowUp={showArrowUp} scrollToTop={scrollToTop} containerStyle={styles.arrow} />
    </View>
  );
}

const useStyles = createStyles((d) => ({
  page: { flex: 1 },
  row: { paddingHorizontal: grw(16), paddingBottom: grw(12) },
  cards: { flexDirection: d.row, justifyContent: 'space-between' },
  // A strip of banners keeps this room itself.
  still: { paddingBottom: grw(12) },
  foot: { minHeight: grw(72), justifyContent: 'center' },
  arrow: { bottom: grw(16) },
}));
