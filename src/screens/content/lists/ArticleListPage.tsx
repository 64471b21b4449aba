/*
 * Lays out a paged list of articles for both the news and the offers. The caller owns the search
 * and the listing and passes them in; this page turns the articles into cards, puts the banner
 * above them and supplies an outline shaped like the cards. One flag, isOffers, decides the
 * differences between the two uses.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ArticleCard, TALL, WIDE } from '@/components/articles/ArticleCard';
import { createStyles } from '@/components/base';
import { Screen } from '@/components/layout/Screen';
import { OutlinePicture, Outlines, OutlineText } from '@/components/lists/Outlines';
import { PagedList } from '@/components/lists/PagedList';
import type { ShownSearch } from '@/components/lists/usePagedSearch';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { BannerRoom } from '@/components/media/BannerRoom';
import { grw, STATIC_SCREEN_ID } from '@/data/constants';
import { openBanner } from '@/data/links';
import type { ArticleListing } from '@/data/types';

import { articleKey } from './articleLists';

type Props = {
  title: string;
  search: ShownSearch;
  listed: ArticleListing;
  /**
   * Offers lose the back arrow, get tall cards that carry the LATEST_OFFERS screen ID, and have an
   * outline without the extra space under the title.
   */
  isOffers?: boolean;
  /** What is listed, above the list. */
  children?: ReactNode;
  /**
   * Reaches the list only while search.isShown holds, so a count from before the first result is
   * not displayed.
   */
  caption?: string;
};

/** Car news or offers, page by page. */
export function ArticleListPage({ title, search, listed, isOffers = false, children, caption }: Props) {
  const styles = useStyles();
  // SlidersData is a list of lists: its first entry feeds the carousel, and a missing or empty
  // outer list leaves the header out.
  const { articles, articleTags, SlidersData } = listed;
  return (
    <Screen title={title} isArrow={!isOffers} isScrolling={false}>
      {children}
      <PagedList
        search={search}
        items={articles}
        keyOf={articleKey}
        renderCard={(article) => (
          <ArticleCard
            article={article}
            tags={articleTags}
            screenID={isOffers ? STATIC_SCREEN_ID.LATEST_OFFERS : undefined}
            isWide
            isTall={isOffers}
          />
        )}
        caption={search.isShown && caption}
        header={
          !!SlidersData?.length && (
            <View style={styles.banner}>
              <BannerCarousel data={SlidersData[0]} onPress={openBanner} />
            </View>
          )
        }
        outline={
          <Outlines banner={<BannerRoom />}>
            <OutlinePicture style={{ aspectRatio: isOffers ? TALL : WIDE }} />
            <OutlineText style={[styles.title, !isOffers && styles.aboveTags]} />
          </Outlines>
        }
      />
    </Screen>
  );
}

/**
 * In the news outline aboveTags raises the title's bottom margin from 15 to 47 and leaves its
 * other sides at 15.
 */
const useStyles = createStyles(() => ({
  banner: { paddingBottom: grw(16) },
  title: { margin: grw(15) },
  aboveTags: { marginBottom: grw(47) },
}));
