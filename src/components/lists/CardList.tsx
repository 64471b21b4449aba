import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, ReactNode, Ref } from 'react';
import { View, type ScrollViewProps } from 'react-native';

import { createStyles, useFrame } from '@/components/base';
import { keyboardScroll } from '@/components/layout/keyboardScroll';
import { BannerCarousel, type BannerCarouselProps } from '@/components/media/BannerCarousel';
import { grw, IMAGE_SLIDER_ID } from '@/data/constants';
import { openBanner } from '@/data/links';

import type { CardLine } from './cardLines';

export type CardListRef<Item> = FlashListRef<CardLine<Item>>;

type Props<Item> = Pick<ScrollViewProps, 'onScroll' | 'onContentSizeChange'> & {
  list: Ref<CardListRef<Item>>;
  lines: CardLine<Item>[];
  columns: number;
  renderCard: (item: Item) => ReactNode;
  banner?: Omit<BannerCarouselProps, 'data'>;
  header: ReactElement;
  footer: ReactElement;
  isRefreshing: boolean;
  /** Whether cards added at the top come into view; else the visible ones keep their position. */
  showsNewFirst: boolean;
  onRefresh: () => void;
  onEndReached: () => void;
};

/** A virtualized list: only cards near the viewport are mounted, and they are recycled. */
export function CardList<Item>(props: Props<Item>) {
  // Destructured, so that a change of other props doesn't re-render all cards.
  const { list, lines, columns, renderCard, banner, header, footer } = props;
  const styles = useStyles();
  const frame = useFrame();
  return (
    <FlashList
      {...keyboardScroll}
      ref={list}
      data={lines}
      keyExtractor={(line) => line.key}
      getItemType={(line) => (line.banner ? 'banner' : 'cards')}
      renderItem={({ item: line }) =>
        line.banner ? (
          <View style={styles.line}>
            <BannerCarousel
              data={line.banner}
              timer={line.banner.SliderSpeed}
              imageSliderID={IMAGE_SLIDER_ID.BUY_IMAGE_SLIDER}
              onPress={openBanner}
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
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      onEndReached={props.onEndReached}
      onEndReachedThreshold={0.5}
      // No blank cards in a fast fling: every scroll event counts, and 1.5 screens are rendered ahead.
      scrollEventThrottle={16}
      drawDistance={1.5 * frame.height}
      maintainVisibleContentPosition={{ disabled: props.showsNewFirst }}
      onRefresh={props.onRefresh}
      refreshing={props.isRefreshing}
      onScroll={props.onScroll}
      onContentSizeChange={props.onContentSizeChange}
      showsVerticalScrollIndicator={false}
    />
  );
}

const useStyles = createStyles((d) => ({
  line: { paddingHorizontal: grw(16), paddingBottom: grw(12) },
  cards: { flexDirection: d.row, justifyContent: 'space-between' },
}));
