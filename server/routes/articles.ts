/*
 * Serves news and hot offers, which share one list of articles and are told apart by IsHotOffer.
 * The listing filters, pages and then collects tags for the page shown; the single article adds
 * related ones, ranked by shared tags.
 */
import type { FastifyInstance } from 'fastify';

import { articleCard, articles, articleTags, tagsOf, type Article } from '../data/articles';
import { banners } from '../data/banners';
import { notFound } from '../http/failure';
import { page } from '../search/ads';

/** The app counts on ten offers a page; news pages may have any size. */
const OFFERS_A_PAGE = 10;
const NEWS_A_PAGE = 6;

export function articleRoutes(app: FastifyInstance) {
  type Listing = { PageNO?: string; SEOTag?: string; IsHotOffer?: string };
  app.get<{ Querystring: Listing }>('/api/Article/GetArticleListing', async (request) => {
    // Anything but the text 'true', also no value, asks for news.
    const offers = request.query.IsHotOffer === 'true';
    // Without a tag this is NaN, which is falsy and switches the tag filter off.
    const tag = Number(request.query.SEOTag);
    const isTagged = (article: Article) =>
      articleTags.some((row) => row.ArticleTagID === tag && row.ArticleID === article.ArticleID);
    const found = articles.filter((article) => article.IsHotOffer === offers && (!tag || isTagged(article)));
    const rows = page(found, request.query.PageNO, offers ? OFFERS_A_PAGE : NEWS_A_PAGE);
    return {
      SlidersData: banners(offers ? 'service' : 'compare'),
      TotalCount: found.length,
      articleTags: tagsOf(rows),
      articles: rows.map(articleCard),
    };
  });

  app.get<{ Querystring: { slug?: string } }>('/api/Article/GetArticle', async (request) => {
    const article = articles.find((row) => row.ArticleHashCode === request.query.slug);
    if (!article) throw notFound();
    const tags = tagsOf([article]);
    // Counts the tags an article shares with the one shown: tags 2, 3, 4 against 1, 2, 3 give 2.
    const shared = (id: number) =>
      articleTags.filter(
        (row) => row.ArticleID === id && tags.some((tag) => tag.ArticleTagID === row.ArticleTagID),
      ).length;
    const site = `${request.protocol}://${request.host}/`;
    // The filter makes a new array, so sorting leaves the shared list alone. Ties keep their
    // listed order.
    const related = articles
      .filter((row) => row !== article && row.IsHotOffer === article.IsHotOffer)
      .sort((a, b) => shared(b.ArticleID) - shared(a.ArticleID))
      .slice(0, 5);
    // The copy keeps the {site} mark in the stored article, since the host can differ between
    // requests.
    return {
      article: {
        ...article,
        ContentEn: article.ContentEn.replaceAll('{site}', site),
        ContentAr: article.ContentAr.replaceAll('{site}', site),
      },
      articleTags: tags,
      Relatedarticles: related.map(articleCard),
      RelatedarticleTags: tagsOf(related),
    };
  });
}
