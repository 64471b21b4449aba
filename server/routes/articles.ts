import type { FastifyInstance } from 'fastify';

import { articleCard, articles, articleTags, tagsOf } from '../data/articles';
import { banners } from '../data/banners';
import { notFound } from '../http/failure';
import { page } from '../search/ads';

/** The app counts on ten offers a page; news pages may have any size. */
const OFFERS_A_PAGE = 10;
const NEWS_A_PAGE = 6;

export function articleRoutes(app: FastifyInstance) {
  type Listing = { PageNO?: string; SEOTag?: string; IsHotOffer?: string };
  app.get<{ Querystring: Listing }>('/api/Article/GetArticleListing', async (request) => {
    const offers = request.query.IsHotOffer === 'true';
    // A tag has an id of its own for each article; the same name makes them one.
    const tag = articleTags.find((row) => row.ArticleTagID === Number(request.query.SEOTag));
    const tagged =
      tag && new Set(articleTags.filter((row) => row.SEOTagEn === tag.SEOTagEn).map((row) => row.ArticleID));
    const found = articles.filter(
      (article) => article.IsHotOffer === offers && (!tagged || tagged.has(article.ArticleID)),
    );
    const rows = page(found, request.query.PageNO, offers ? OFFERS_A_PAGE : NEWS_A_PAGE);
    const tags = tagsOf(rows);
    return {
      SlidersData: banners(offers ? 'service' : 'compare'),
      TotalCount: found.length,
      articleTags: tag && !tags.includes(tag) ? [...tags, tag] : tags,
      articles: rows.map(articleCard),
    };
  });

  app.get<{ Querystring: { slug?: string } }>('/api/Article/GetArticle', async (request) => {
    const article = articles.find((row) => row.ArticleHashCode === request.query.slug);
    if (!article) throw notFound();
    const names = new Set(tagsOf([article]).map((tag) => tag.SEOTagEn));
    const shared = (id: number) =>
      articleTags.filter((tag) => tag.ArticleID === id && names.has(tag.SEOTagEn)).length;
    const related = articles
      .filter((row) => row !== article && row.IsHotOffer === article.IsHotOffer)
      .sort((a, b) => shared(b.ArticleID) - shared(a.ArticleID))
      .slice(0, 5);
    return {
      article,
      articleTags: tagsOf([article]),
      Relatedarticles: related.map(articleCard),
      RelatedarticleTags: tagsOf(related),
    };
  });
}
