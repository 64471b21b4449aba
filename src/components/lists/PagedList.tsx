/*
 * Turns the state of a search into one of two pages. As long as there are lines to draw, they stay
 * on screen, and failures appear as notices above or below them. Without lines, the page shows the
 * outline while it waits, then a failure page or the empty state. `cardLines` arranges the items
 * and `CardList` draws them; scrolling reports back here, where it decides about the button to the
 * top and about how new cards come in.
 */
import { useImperativeHandle, useRef, useState, type ReactElement, type ReactNode, type Ref } from 'react';
import { RefreshControl, ScrollView, View, type ScrollViewProps } from 'react-native';

import { AppText, createStyles, Row, useFrame, useStrings } from '@/components/base';
import { ScrollToTopButton } from '@/components/buttons/ScrollToTopButton';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { cardColumns } from '@/components/layout/columns';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { FailedPage } from '@/components/layout/FailedPage';
import { keyboardScroll } from '@/components/layout/keyboardScroll';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { useBottomInset } from '@/components/layout/useSafeArea';
import type { BannerCarouselProps } from '@/components/media/BannerCarousel';
import { COLORS, grw } from '@/data/constants';

import { cardLines, type CardLinesOf } from './cardLines';
import { CardList, type CardListRef } from './CardList';
import { ListNotice } from './ListNotice';
import { OutlineColumns } from './Outlines';
import type { ShownSearch } from './usePagedSearch';

export type PagedListRef = { scrollToTop: () => void };

export type PagedListProps<Item> = Omit<CardLinesOf<Item>, 'columns'> &
  Pick<ScrollViewProps, 'onScroll' | 'onContentSizeChange'> & {
    ref?: Ref<PagedListRef>;
    search: ShownSearch;
    renderCard: (item: Item) => ReactNode;
    /** The loading skeleton, with cards as large as the real ones. */
    outline: ReactElement;
    /** The empty state. */
    empty?: string | ReactElement;
    /** At the top, beside the refresh control: a result count, or actions. */
    caption?: string | ReactElement | null | false;
    /** Above the first card. */
    header?: ReactElement | null | false;
    /** How the banners between the cards behave. */
    banner?: Omit<BannerCarouselProps, 'data' | 'scrollToTop'>;
    /** Replaces the default refresh, which repeats the search. */
    onRefresh?: () => void;
    /** One card a line at any width, as in a dialog. */
    isNarrow?: boolean;
    /** Space to leave under the last card. */
    endRoom?: number;
  };

/**
 * Offsets below this still count as the top, so a list moved by 10 lets new cards come into view,
 * while one moved by 24 keeps its position.
 */
const NEAR_TOP = 24;

/** A paginated list of cards with its loading, empty and error states. */
export function PagedList<Item>(props: PagedListProps<Item>) {
  const { ref, search, items, keyOf, banners, pageSize, renderCard, caption, header, endRoom, onScroll } =
    props;
  const { phase, failed, isShown, refresh, next, retryNext } = search;
  const styles = useStyles();
  const strings = useStrings();
  const frame = useFrame();
  const bottom = useBottomInset();
  const list = useRef<CardListRef<Item>>(null);
  const [isScrolled, setScrolled] = useState(false);
  const [isAtTop, setAtTop] = useState(true);

  // The lines, the cards' widths and the outline all use this number; if they differed, cards
  // wouldn't fill their lines. A frame of 700 gives two columns, 699 one.
  const columns = props.isNarrow ? 1 : cardColumns(frame.width);
  // Items are withheld until their search is shown, so cards kept from before don't pass for its
  // result.
  const lines = cardLines({ items: isShown ? items : null, keyOf, banners, pageSize, columns });
  const isRefreshing = phase === 'refreshing';
  // A caller's own refresh serves the button and the pull; the failure notices still repeat the
  // search itself.
  const onRefresh = props.onRefresh ?? refresh;

  // Does nothing while no cards are mounted, as the ref is null then.
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  useImperativeHandle(ref, () => ({ scrollToTop }));

  // Without a caption, an empty view holds the near end, or `space-between` would move the button
  // there. The button isn't busy while further pages load.
  const top = (
    <Row justify="space-between" style={[styles.top, !!caption && styles.captioned]}>
      {typeof caption === 'string' ? (
        <AppText size={13} weight="bold" color={COLORS.GRAY}>
          {caption}
        </AppText>
      ) : (
        caption || <View />
      )}
      <RefreshButton onRefresh={onRefresh} refreshing={phase === 'searching' || isRefreshing} />
    </Row>
  );

  // Checked before the phase and the failure: a failed refresh or a failed next page must not take
  // away the cards already found.
  if (lines.length)
    return (
      <View style={styles.page}>
        <CardList
          list={list}
          lines={lines}
          columns={columns}
          renderCard={renderCard}
          banner={{ ...props.banner, scrollToTop }}
          header={
            <>
              {top}
              {failed === 'refresh' && <FailedNotice onRetry={refresh} />}
              {header}
            </>
          }
          footer={
            <View style={[styles.foot, { marginBottom: (endRoom ?? 0) + bottom }]}>
              {phase === 'more' && <LoadingIndicator size="large" />}
              {failed === 'more' && <FailedNotice onRetry={retryNext} />}
            </View>
          }
          isRefreshing={isRefreshing}
          showsNewFirst={isAtTop}
          onRefresh={onRefresh}
          onEndReached={next}
          onScroll={(event) => {
            onScroll?.(event);
            const { y } = event.nativeEvent.contentOffset;
            // The button appears after more than one frame's height: in a frame of 800, not at 800
            // but just beyond it. Both states are booleans, so an event that crosses no limit
            // changes nothing.
            setScrolled(y > frame.height);
            setAtTop(y < NEAR_TOP);
          }}
          onContentSizeChange={props.onContentSizeChange}
        />
        <ScrollToTopButton
          isVisible={isScrolled}
          onPress={scrollToTop}
          style={{ bottom: grw(16) + bottom }}
        />
      </View>
    );

  // Idle without a result or a failure is the moment before the first search starts. It counts as
  // waiting, or the empty state would flash up.
  const isWaiting = phase !== 'idle' || !(isShown || failed);
  const empty = props.empty ?? strings.RECORD_NOT_FOUND;
  // A refresh brings the outline back in place of this scroll view, so its control never has to
  // show as refreshing. The failure 'missing' is drawn as the empty state, not as a failure page.
  return (
    <View style={styles.page}>
      {top}
      {isWaiting ? (
        <OutlineColumns value={columns}>{props.outline}</OutlineColumns>
      ) : (
        <ScrollView
          {...keyboardScroll}
          contentContainerStyle={styles.notice}
          refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
        >
          {failed && failed !== 'missing' ? (
            <FailedPage onRetry={refresh} />
          ) : typeof empty === 'string' ? (
            <ListNotice text={empty} />
          ) : (
            empty
          )}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * `notice` stretches the content to the scroll view's height, without which `ListNotice` couldn't
 * centre itself.
 */
const useStyles = createStyles((d) => ({
  page: { flex: 1 },
  // The refresh control has its own room at the far end.
  top: { minHeight: grw(8), [d.isArabic ? 'paddingRight' : 'paddingLeft']: grw(16) },
  captioned: { minHeight: 44 },
  foot: { minHeight: grw(72), justifyContent: 'center' },
  notice: { flexGrow: 1 },
}));
