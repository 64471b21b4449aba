/*
 * Defines the paged searches behind the news and the offers. Both send the same request with a
 * different IsHotOffer, merge the answer into their own part of the store through withPage, and
 * decide from the stored state whether another page is due. They differ in that rule: the news
 * compare the loaded articles with the total, the offers count pages.
 */
import { createPagedSearch } from '@/components/lists/pagedSearch';
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { answerOrNothing } from '@/data/api/answers';
import { store } from '@/data/store';
import { newsList, offersList } from '@/data/store/articles';
import type { Article, ArticleListing } from '@/data/types';

const chosenTag = () => store.getState().articleTag.tag?.pillID;

const requestPage = (PageNO: number, IsHotOffer: boolean) =>
  answerOrNothing<ArticleListing>('getArticles error', () => {
    const UserID = store.getState().login.loginUser?.UserID;
    // User and tag are read when the request goes out, so a later page uses whatever is chosen by
    // then.
    const query = { PageNO, UserID, SEOTag: chosenTag(), IsHotOffer };
    return apiClient.get(withQuery('api/Article/GetArticleListing', query), {
      shape: { SlidersData: [{}], articleTags: [{}], articles: [{}] },
    });
  });

type Listed = Required<ArticleListing>;

/** The list's state after a page has loaded. */
function withPage(listed: Listed, answer: ArticleListing, page: number): Listed {
  const { SlidersData = [], TotalCount = 0, articleTags = [], articles = [] } = answer;
  // The first page replaces the whole listing, which also drops the results of an earlier tag.
  // Later pages add articles and tags but keep the first page's banners and total.
  if (page === 1) return { SlidersData, TotalCount, articleTags, articles };
  return {
    SlidersData: listed.SlidersData,
    TotalCount: listed.TotalCount,
    articleTags: [...listed.articleTags, ...articleTags],
    articles: [...listed.articles, ...articles],
  };
}

/** The news' last page came without articles, whatever the count says. */
let isAtEnd = false;

/** The car news, narrowed to the chosen tag. */
export const news = createPagedSearch<ArticleListing>({
  key: () => String(chosenTag()),
  async load(page) {
    const answer = await requestPage(page, false);
    // A later page without an articles field counts as not loaded. An empty array passes, so show
    // can mark the end of the list.
    return page > 1 && !answer?.articles ? undefined : answer;
  },
  show(answer, page) {
    store.dispatch(newsList.actions.show(withPage(store.getState().news, answer, page)));
    // Set anew after every page, so a fresh first page with articles lifts the mark again.
    isAtEnd = !answer.articles?.length;
    return page;
  },
  hasMore() {
    const { articles, TotalCount } = store.getState().news;
    // With a total of 21 and only 20 articles left, the count alone would ask forever; the empty
    // third page stops it.
    return !isAtEnd && articles.length < TotalCount;
  },
});

/**
 * The offers' paging rests on this size: for a total of 25, 25 > 10 * 2 allows a third page and 25
 * > 10 * 3 refuses a fourth, while 20 stops after two.
 */
const OFFERS_A_PAGE = 10;

export const offers = createPagedSearch<ArticleListing>({
  key: () => 'offers',
  load: (page) => requestPage(page, true),
  show(answer, page) {
    store.dispatch(offersList.actions.show(withPage(store.getState().offers, answer, page)));
    return page;
  },
  // A tag of the news, chosen elsewhere, holds further pages back.
  hasMore: (pages) =>
    store.getState().offers.TotalCount > OFFERS_A_PAGE * pages && !store.getState().articleTag.tag,
});

export const articleKey = (article: Article) => article.ArticleID;
