import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, ReactNode, Ref } from 'react';
import { View, type ScrollViewProps } from 'react-native';

import { createStyles, useFrame } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/Loading';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { BannerCarousel, type BannerCarouselProps } from '@/components/media/BannerCarousel';
import { grw, IMAGE_SLIDER_ID } from '@/data/constants';
import { onSliderPress } from '@/data/links';

import { cardLines, type CardLine, type CardLinesOf } from './cardLines';

export type CardListRef<Item> = FlashListRef<CardLine<Item>>;

export type CardListProps<Item> = Omit<CardLinesOf<Item>, 'columns'> &
  Pick<ScrollViewProps, 'onScroll' | 'scrollEventThrottle' | 'onContentSizeChange'> & {
    renderCard: (item: Item) => ReactNode;
    /** How banners behave here. */
    banner?: Omit<BannerCarouselProps, 'data'>;
    list?: Ref<CardListRef<Item>>;
    header?: ReactElement | null;
    isRefreshing: boolean;
    onRefresh: () => void;
    /** A next page is on its way, or did not come. */
    isLoadingMore: boolean;
    hasFailedMore?: boolean;
    onEndReached: () => void;
    onRetry?: () => void;
    /** How near the end is, in heights of the list. */
    onEndReachedThreshold?: number;
    /** Free room under the last card. */
    endRoom?: number;
  };

/** From this width on cards stand beside each other. */
const TWO_COLUMNS = 700;

/** Cards below each other, page by page, with banners between them. */
export function CardList<Item>(props: CardListProps<Item>) {
  // One by one: what changes beside them must not draw all cards anew.
  const { list, renderCard, items, keyOf, banners, pageSize, banner } = props;
  const styles = useStyles();
  const frame = useFrame();
  const columns = frame.width >= TWO_COLUMNS ? 2 : 1;
  return (
    <FlashList
      ref={list}
      data={cardLines({ items, keyOf, banners, pageSize, columns })}
      keyExtractor={(line) => line.key}
      getItemType={(line) => (line.banner ? 'banner' : 'cards')}
      renderItem={({ item: line }) =>
        line.banner ? (
          <View style={styles.line}>
            <BannerCarousel
              data={line.banner}
              timer={line.banner.SliderSpeed}
              imageSliderID={IMAGE_SLIDER_ID.BUY_IMAGE_SLIDER}
              onSliderPress={onSliderPress}
              {...banner}
            />
          </View>
        ) : (
          <View style={[styles.line, styles.cards]}>
            {line.cards.map((item, column) => (
              <View key={column} style={{ width: columns > 1 ? '48.8%' : '100%' }}>
                {renderCard(item)}
              </View>
            ))}
          </View>
        )
      }
      ListHeaderComponent={props.header}
      ListFooterComponent={
        <View style={[styles.foot, { marginBottom: props.endRoom }]}>
          {props.isLoadingMore && <LoadingIndicator size="large" />}
          {props.hasFailedMore && <FailedNotice onRetry={props.onRetry} />}
        </View>
      }
      onEndReached={props.onEndReached}
      onEndReachedThreshold={props.onEndReachedThreshold ?? 0.5}
      // A fast swing finds its cards drawn.
      drawDistance={frame.height}
      onRefresh={props.onRefresh}
      refreshing={props.isRefreshing}
      onScroll={props.onScroll}
      scrollEventThrottle={props.scrollEventThrottle}
      onContentSizeChange={props.onContentSizeChange}
      showsVerticalScrollIndicator={false}
    />
  );
}

const useStyles = createStyles((d) => ({
  line: { paddingHorizontal: grw(16), paddingBottom: grw(12) },
  cards: { flexDirection: d.row, justifyContent: 'space-between' },
  foot: { minHeight: grw(72), justifyContent: 'center' },
}));
