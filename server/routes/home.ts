/*
 * Gathers the content of the home page from ads, companies, articles and banners, and tells the
 * app whether it must be updated. Nothing is stored here: the lists are put together again on each
 * request, so they follow changes to the world.
 */
import type { FastifyInstance } from 'fastify';

import { carAd } from '../answers/carAd';
import { companyCard } from '../answers/companies';
import { countedMakes } from '../answers/meta';
import { articleCard, articles, tagsOf } from '../data/articles';
import { banners, shapedBanners, SLIDER_SPEED } from '../data/banners';
import { budgetRange, searchObjectTypes } from '../data/options';
import { ROLE } from '../data/users';
import { searchAds } from '../search/ads';
import type { World } from '../world';

export function homeRoutes(app: FastifyInstance, world: World) {
  // Companies without ads are dropped. Verified ones come first and the number of ads decides only
  // among equals, so a verified company with 3 ads stands before an unverified one with 40. The
  // cut to ten must follow the sort.
  const companies = (role: number) =>
    [...world.users.values()]
      .filter((user) => user.RoleID === role)
      .map((user) => companyCard(world, user))
      .filter((card) => card.TotalAds > 0)
      .sort(
        (a, b) =>
          Number(b.IsAccountLabelVerified) - Number(a.IsAccountLabelVerified) || b.TotalAds - a.TotalAds,
      )
      .slice(0, 10);

  app.get('/api/Mobile/Post/GetHomePageData', async (request) => {
    // The cards and the tags share this list, so the tags belong to the articles shown. Hot offers
    // are served by the other home route.
    const news = articles.filter((article) => !article.IsHotOffer).slice(0, 6);
    return {
      HomeBanner: shapedBanners('tall', 'inspection', 'charging'),
      ads: searchAds(world.ads.values(), { SortBy: 'Date: Newest' })
        .filter((ad) => ad.IsActive)
        .slice(0, 12)
        .map((ad) => carAd(world, ad, request.user)),
      dealers: companies(ROLE.dealership),
      showrooms: companies(ROLE.showroom),
      article: news.map(articleCard),
      articleTags: tagsOf(news),
      adMetaData: { BudgetRange: budgetRange },
    };
  });

  app.get('/api/Post/getHomeFirstData', async () => ({
    SliderSpeed: SLIDER_SPEED,
    SlidersData: banners('finder', 'electric', 'finance', 'freezone', 'service'),
    HotOffers: articles
      .filter((article) => article.IsHotOffer)
      .slice(0, 6)
      .map(articleCard),
    makes: countedMakes(world.ads.values()),
    objectTypes: searchObjectTypes,
    BudgetRange: budgetRange,
    TotalAdCount: searchAds(world.ads.values(), {}).length,
  }));

  /** Set FORCE_UPDATE to see the notice that stops an old version. */
  app.get<{ Querystring: { Applang?: string } }>('/api/Post/getUserSettings', async (request) => {
    // Any language other than 'ar', or none, gets the English text.
    const arabic = request.query.Applang === 'ar';
    return {
      IsForceUpdated: process.env.FORCE_UPDATE === '1',
      IsLogout: false,
      HeadingText: arabic ? 'يتوفر إصدار جديد' : 'A new version is available',
      TextData: arabic ? 'حدّث التطبيق لتتابع الاستخدام.' : 'Update the app to go on.',
      ButtonText1: arabic ? 'تحديث' : 'Update',
      ButtonText2: arabic ? 'خروج' : 'Exit',
    };
  });
}
