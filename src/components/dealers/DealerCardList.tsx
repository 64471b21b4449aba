import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { View, type ScrollViewProps } from 'react-native';

import { createStyles, useFrame } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/Loading';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { grw, IMAGE_SLIDER_ID, type ScreenID } from '@/data/constants';
import { onSliderPress } from '@/data/links';
import type { DirectoryProfile, PostBanner } from '@/data/types';

import { companyRows, type CompanyRow } from './companyRows';
import { DealerCard } from './DealerCard';

export type DealerCardListRef = FlashListRef<CompanyRow>;

export type DealerCardListProps = Pick<ScrollViewProps, 'scrollEventThrottle' | 'onContentSizeChange'> & {
  data?: DirectoryProfile[];
  banner?: (PostBanner | null)[] | null;
  /** `DEALERSHIP_SCREEN` or `SHOWROOM_SCREEN`. */
  screenID: ScreenID;
  /** The end of the list comes near. */
  onScrollHandler: () => void;
  onRefresh: () => void;
  isRefreshing: boolean;
  /** A next page is on its way. */
  isDataLoading: boolean;
  /** The next page did not come. */
  hasFailedMore?: boolean;
  handleScroll?: ScrollViewProps['onScroll'];
  flatListRef?: Ref<DealerCardListRef>;
  ListHeaderComponent?: ReactElement | null;
  /** Free room under the last card. */
  endRoom?: number;
};

/** From this width on cards stand beside each other. */
const TWO_COLUMNS = 700;

/** Dealerships or showrooms below each other, with banners between them. */
export function DealerCardList(props: DealerCardListProps) {
  const { flatListRef: list, screenID, isDataLoading, isRefreshing, onRefresh } = props;
  const styles = useStyles();
  const frame = useFrame();
  const columns = frame.width >= TWO_COLUMNS ? 2 : 1;
  return (
    <FlashList
      ref={list}
      key={columns}
      data={companyRows(props.data, props.banner)}
      numColumns={columns}
      overrideItemLayout={(layout, row) => {
        if (row.banner) layout.span = columns;
      }}
      keyExtractor={(row) => row.key}
      getItemType={(row) => (row.banner ? 'banner' : 'company')}
      renderItem={({ item: row }) => (
        <View style={styles.row}>
          {row.banner ? (
            <BannerCarousel
              data={row.banner}
              timer={row.banner.SliderSpeed}
              imageSliderID={IMAGE_SLIDER_ID.BUY_IMAGE_SLIDER}
              onSliderPress={onSliderPress}
            />
          ) : (
            <DealerCard item={row.company} screenID={screenID} />
          )}
        </View>
      )}
      ListHeaderComponent={props.ListHeaderComponent}
      ListFooterComponent={
        <View style={[styles.foot, { marginBottom: props.endRoom }]}>
          {isDataLoading && !isRefreshing && <LoadingIndicator size="large" />}
          {props.hasFailedMore && <FailedNotice onRetry={props.onScrollHandler} />}
        </View>
      }
      contentContainerStyle={styles.list}
      onEndReached={props.onScrollHandler}
      onEndReachedThreshold={0.5}
      onRefresh={onRefresh}
      refreshing={isRefreshing}
      onScroll={props.handleScroll}
      scrollEventThrottle={props.scrollEventThrottle}
      onContentSizeChange={props.onContentSizeChange}
      showsVerticalScrollIndicator={false}
    />
  );
}

const useStyles = createStyles(() => ({
  list: { paddingHorizontal: grw(10) },
  row: { paddingHorizontal: grw(6), paddingBottom: grw(12) },
  foot: { minHeight: grw(72), justifyContent: 'center' },
}));
