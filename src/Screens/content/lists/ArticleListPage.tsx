/*
 * Lays out a paged list of articles, with a refresh button above and a button back to the top. The
 * search object drives loading and reports its phase and failures, while the articles themselves
 * come in through listed, so the two have to belong together. From both the page picks one of four
 * views: cards, an outline while loading, a failure notice or a text for no results. Starting the
 * first search is left to the caller; this component only refreshes, loads further pages and
 * retries.
 */
import { useRef, useState, useSyncExternalStore, type ReactNode } from 'react';
import { View } from 'react-native';

import { ArticleCard } from '@/components/articles/ArticleCard';
import { AppText, createStyles, Row, useFrame } from '@/components/base';
import { ScrollToTopButton } from '@/components/buttons/ScrollToTopButton';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { Pulse } from '@/components/layout/Pulse';
import { RecordNotFoundText } from '@/components/layout/RecordNotFoundText';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { Screen } from '@/components/layout/Screen';
import { CardList, type CardListRef } from '@/components/lists/CardList';
import type { PagedSearch } from '@/components/lists/pagedSearch';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { COLORS, grw, STATIC_SCREEN_ID } from '@/data/constants';
import { onSliderPress } from '@/data/links';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import type { Article, ArticleListing } from '@/data/types';

import { articleKey } from './articleLists';

type Props = {
  title: string;
  search: PagedSearch;
  listed: ArticleListing;
  /**
   * Drops the header's arrow, makes the cards and their outlines taller and gives the cards the
   * LATEST_OFFERS screen ID.
   */
  isOffers?: boolean;
  /** What is listed, above the list. */
  children?: ReactNode;
  /**
   * Its text waits until results are shown, but its presence alone already gives the bar its
   * height of 44, so the list does not jump when the text appears.
   */
  caption?: string;
};

/** Car news or offers, page by page. */
export function ArticleListPage({ title, search, listed, isOffers = false, children, caption }: Props) {
  const styles = useStyles();
  const frame = useFrame();
  // Holds back the automatic loading at the list's end; the retry button works regardless.
  const inFront = useIsScreenInFront();
  // React calls subscribe and getState detached from the search object, so they must not rely on
  // "this". getState must also return the same object until something changes, or React would keep
  // rendering.
  const { phase, failed, isShown } = useSyncExternalStore(search.subscribe, search.getState, search.getState);
  const list = useRef<CardListRef<Article>>(null);
  const [showArrowUp, setShowArrowUp] = useState(false);
  // The default keeps the length test below valid before the listing has any articles.
  const { articles = [], articleTags, SlidersData } = listed;
  // Loaded cards stay on screen during a refresh, and after a failed further page, as long as
  // isShown holds and the list is not empty.
  const hasCards = isShown && articles.length > 0;

  const refresh = () => void search.search();
  function scrollToTop() {
    // The list is mounted only while there are cards, hence the optional call. The jump is not
    // animated.
    list.current?.scrollToOffset({ offset: 0, animated: false });
    // Hides the button at once rather than waiting for the next scroll event.
    setShowArrowUp(false);
  }

  // Without cards, the outline covers any running phase and also the idle moment before the first
  // search, when nothing is shown and nothing has failed. Once idle, a failure gives the notice
  // with a retry, and a shown but empty list gives the not-found text. The up button appears past
  // one frame height: with a frame of 800, an offset of 801 shows it and 800 does not.
  return (
    <Screen title={title} isArrow={!isOffers} isScrolling={false}>
      {children}
      <Row justify="space-between" style={[styles.bar, !!caption && styles.captioned]}>
        <AppText size={13} weight="bold" color={COLORS.GRAY}>
          {isShown && caption}
        </AppText>
        <RefreshButton onRefresh={refresh} refreshing={phase !== 'idle'} />
      </Row>
      {hasCards ? (
        <CardList
          list={list}
          items={articles}
          keyOf={articleKey}
          renderCard={(article) => (
            <ArticleCard
              item={article}
              tagsData={articleTags}
              screenID={isOffers ? STATIC_SCREEN_ID.LATEST_OFFERS : undefined}
              isWide
              isTall={isOffers}
            />
          )}
          header={
            SlidersData?.length ? (
              <View style={styles.banner}>
                <BannerCarousel data={SlidersData[0]} onSliderPress={onSliderPress} />
              </View>
            ) : null
          }
          isRefreshing={phase === 'refreshing'}
          onRefresh={refresh}
          isLoadingMore={phase === 'more'}
          hasFailedMore={failed === 'more'}
          // A covered list has no height: its end seems to be near.
          onEndReached={() => inFront && void search.next()}
          onRetry={() => void search.next(true)}
          scrollEventThrottle={32}
          onScroll={({ nativeEvent }) => setShowArrowUp(nativeEvent.contentOffset.y > frame.height)}
        />
      ) : phase !== 'idle' || !(isShown || failed) ? (
        <LoadingArticles isTall={isOffers} />
      ) : (
        <View style={styles.notice}>
          {failed ? <FailedNotice onRetry={refresh} /> : <RecordNotFoundText />}
        </View>
      )}
      <ScrollToTopButton showArrowUp={hasCards && showArrowUp} scrollToTop={scrollToTop} />
    </Screen>
  );
}

/** A banner and cards in outline. */
function LoadingArticles({ isTall }: { isTall: boolean }) {
  // The outline borrows the shape of the real page, a banner and three cards, and clips whatever
  // does not fit the screen.
  const styles = useStyles();
  return (
    <Pulse style={styles.loading}>
      <View style={styles.bannerToCome} />
      {[1, 2, 3].map((key) => (
        <View key={key} style={styles.card}>
          <View style={[styles.picture, isTall && styles.tall]} />
          <View style={[styles.line, !isTall && styles.aboveTags]} />
        </View>
      ))}
    </Pulse>
  );
}

/**
 * Sizes here are before scaling by grw. Under a picture, the outlined line takes 15 + 14 + 15 = 44
 * in height; aboveTags replaces the lower margin with 47, which makes 76 and leaves room for tags.
 * The padding of bar goes to the side where reading starts.
 */
const useStyles = createStyles((d) => ({
  bar: { minHeight: grw(12), [d.isArabic ? 'paddingRight' : 'paddingLeft']: grw(16) },
  captioned: { minHeight: 44 },
  banner: { paddingBottom: grw(16) },
  notice: { flex: 1, justifyContent: 'center' },
  loading: { flex: 1, overflow: 'hidden', gap: grw(12), paddingHorizontal: grw(16) },
  bannerToCome: {
    height: grw(170),
    marginBottom: grw(4),
    borderRadius: grw(12),
    backgroundColor: COLORS.LIGHT_GRAY_2,
  },
  card: { borderWidth: 1, borderColor: COLORS.LIGHT_GRAY, borderRadius: grw(12), overflow: 'hidden' },
  picture: { height: grw(163), backgroundColor: COLORS.LIGHT_GRAY_2 },
  tall: { height: grw(305) },
  line: {
    width: '60%',
    height: grw(14),
    margin: grw(15),
    alignSelf: d.alignStart,
    borderRadius: 4,
    backgroundColor: COLORS.LIGHT_GRAY_2,
  },
  aboveTags: { marginBottom: grw(47) },
}));
