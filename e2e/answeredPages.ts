import { openApp, signInByPhone } from './app';

/** To add a page, give its path and the request that it depends on. */
const pages: [name: string, path: string, request: RegExp][] = [
  ['home', '/', /GetHomePageData|getHomeFirstData/],
  ['cars', '/search-cars', /SearchAds/],
  ['free zone', '/freezone-cars', /SearchAds/],
  ['car', '/search/view-car-details/{ads.PostSlug}', /GetPublicAd/],
  ['dealerships', '/dealer-search-result', /SearchDealers/],
  ['showroom', '/public/showroom-profile/{showrooms.ProfileSlug}', /GetShowroomPublicProfile/],
  ['workshops', '/workshop-listing?ServiceType=201', /SearchWorkShop/],
  ['charging stations', '/charging-station-listing?open=1', /GetChargingStation/],
  ['road help', '/road-assistance-listing?open=1', /getRoadAssistance$/],
  ['news', '/car-news-list', /GetArticleListing/],
  ['article', '/car-news/{article.ArticleHashCode}', /GetArticle\?/],
  ['service centre', '/workshop-profile/brevane-service-centre', /getWorkshopProfile/],
  ['finance', '/car-finance', /getBanks/],
  ['insurance', '/insurance-calculator', /GetInsurancePricingMeta/],
];

/** The same for pages that need a sign-in. */
const ownPages: typeof pages = [
  ['garage', '/my-cars', /GetGarageCars/],
  ['parts', '/parts', /GetPartsMeta/],
  ['finance application', '/financing?BankID=1', /getBanks/],
];
export const allPages = [...pages, ...ownPages];

/** The app, signed in where the page needs it, and the page's address. */
export async function openFor(path: string) {
  const isOwn = ownPages.some((row) => row[1] === path);
  const app = await openApp({ language: 'en', path: isOwn ? path : '/' });
  if (isOwn) {
    await signInByPhone(app.page);
    // Leaving the page before the code is accepted would leave a guest behind.
    await app.page.locator('input[autocomplete="one-time-code"]').first().waitFor({ state: 'detached' });
  }
  return { ...app, isOwn, address: await addressOf(app.url, path) };
}

/** Fills a page's path with the slugs of the demo's first entries. */
async function addressOf(url: string, path: string) {
  const headers = { AppSecret: 'demo-app-secret' };
  const answer = await fetch(`${url}/api/Mobile/Post/GetHomePageData?CustomerID=0`, { headers });
  const home = (await answer.json()) as Record<string, Record<string, string>[]>;
  return url + path.replace(/{(\w+)\.(\w+)}/, (_, list, field) => home[list][0][field]);
}
