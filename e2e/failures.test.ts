import assert from 'node:assert/strict';
import { describe, test } from 'node:test';

import type { Page, Route } from 'playwright-core';

import { journeys, openApp, openBuyList, signInByPhone } from './app';

journeys();

const api = /\/api\//;
const tryAgain = (page: Page) => page.getByRole('button', { name: 'Try again' }).filter({ visible: true });

/** A page joins with its address and the request that it can't do without. */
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
const allPages = [...pages, ...ownPages];

/** The app, signed in where the page needs it, and the page's address. */
async function openFor(path: string) {
  const isOwn = ownPages.some((row) => row[1] === path);
  const app = await openApp({ language: 'en', path: isOwn ? path : '/' });
  if (isOwn) {
    await signInByPhone(app.page);
    // Leaving the page before the code is accepted would leave a guest behind.
    await app.page.locator('input[autocomplete="one-time-code"]').first().waitFor({ state: 'detached' });
  }
  return { ...app, isOwn, address: await addressOf(app.url, path) };
}

/** The path of a page, with the names that the demo gives its first entries. */
async function addressOf(url: string, path: string) {
  const headers = { AppSecret: 'demo-app-secret' };
  const answer = await fetch(`${url}/api/Mobile/Post/GetHomePageData?CustomerID=0`, { headers });
  const home = (await answer.json()) as Record<string, Record<string, string>[]>;
  return url + path.replace(/{(\w+)\.(\w+)}/, (_, list, field) => home[list][0][field]);
}

const noAnswers: Record<string, (route: Route) => Promise<void>> = {
  nothing: (route) => route.abort(),
  'an error': (route) => route.fulfill({ status: 500, json: { Message: 'An error has occurred.' } }),
  'a refusal': (route) => route.fulfill({ status: 401, json: { Message: 'Denied' } }),
  'a page': (route) => route.fulfill({ contentType: 'text/html', body: '<html>Sign in to this network' }),
  'half an answer': (route) => route.fulfill({ body: '{"ads":[{"PostID":' }),
};

type Json = null | string | number | boolean | Json[] | { [field: string]: Json };

/** The answer with each value changed that the rule has something for. */
const changed = (value: Json, rule: (value: Json) => Json | undefined): Json => {
  const other = rule(value);
  if (other !== undefined) return other;
  if (Array.isArray(value)) return value.map((entry) => changed(entry, rule));
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([field, inner]) => [field, changed(inner, rule)]));
};

const brokenShapes: Record<string, (value: Json) => Json | undefined> = {
  'records for lists': (value) => (Array.isArray(value) ? {} : undefined),
  'texts for lists': (value) => (Array.isArray(value) ? 'none' : undefined),
  'records for texts': (value) => (typeof value === 'string' ? {} : undefined),
  'empty entries': (value) => (Array.isArray(value) ? [null] : undefined),
  'empty fields': (value) => (value && typeof value === 'object' ? undefined : null),
};

// They share nothing but the server's data, which they leave as they are.
describe('each page', { concurrency: 2 }, () => {
  for (const [name, path, request] of allPages) {
    test(`${name}: whatever comes in place of the answer, it says so and loads when asked again`, async () => {
      const { page, url, errors, isOwn, address } = await openFor(path);
      for (const [kind, answer] of Object.entries(noAnswers)) {
        // It ends the sign-in.
        if (isOwn && kind === 'a refusal') continue;
        // Away from the app, which would write its copy of an earlier answer again.
        await page.goto(`${url}/icon.svg`);
        await page.evaluate(() => localStorage.removeItem('root/homeReducer'));
        await page.unroute(request);
        await page.route(request, answer);
        await page.goto(address);
        await tryAgain(page).first().waitFor();
      }
      await Promise.all([page.waitForRequest(request), tryAgain(page).first().click()]);
      await page.unroute(request);
      // The page may be faster now and ask by itself.
      await tryAgain(page)
        .first()
        .click({ timeout: 5000 })
        .catch(() => {});
      await tryAgain(page).first().waitFor({ state: 'detached' });
      assert.deepEqual(errors, []);
    });
  }

  for (const [name, path, request] of allPages) {
    test(`${name}: an answer of another shape ends neither the page nor the next start`, async () => {
      const { page, url, errors, address } = await openFor(path);
      page.on('console', (message) => {
        if (/TypeError|RangeError/.test(message.text())) errors.push(message.text());
      });
      for (const [shape, rule] of Object.entries(brokenShapes)) {
        // The answer of the page before can still be on its way.
        await page.unrouteAll({ behavior: 'ignoreErrors' });
        await page.route(request, async (route) => {
          const response = await route.fetch();
          await route.fulfill({ response, json: changed((await response.json()) as Json, rule) });
        });
        const answered = page.waitForResponse(request);
        await page.goto(address);
        await answered;
        await page.waitForTimeout(300);
        assert.deepEqual(errors, [], shape);
      }
      await page.unrouteAll({ behavior: 'ignoreErrors' });
      await page.goto(url);
      await page.getByText('What are you looking for?').waitFor();
      assert.deepEqual(errors, []);
    });
  }
});

test('HTML that shadows what a parser reads is shown like any other', async () => {
  const { page, url, errors } = await openApp({ language: 'en' });
  const ContentEn = ['attributes', 'childNodes', 'nodeType', 'localName']
    .map((name) => `<form><input name="${name}">About ${name}</form>`)
    .join('');
  await page.route('**/GetArticle?*', (route) =>
    route.fulfill({ json: { article: { ArticleID: 1, TitleEn: 'Forms', ContentEn } } }),
  );
  await page.goto(`${url}/article/forms`);
  await page.getByText('About attributes').waitFor();
  assert.deepEqual(errors, []);
});

test('makes that a failed start left out are there once the server is', async () => {
  const { page, url } = await openApp({ language: 'en', path: '/icon.svg' });
  await page.route(api, (route) => route.abort());
  await page.goto(url);
  await page.getByTestId('tab-Buy').click();
  const chooser = page.getByRole('dialog');
  await chooser.getByRole('button', { name: 'Try again' }).waitFor();
  await page.unroute(api);
  await chooser.getByRole('button', { name: 'Try again' }).click();
  await chooser.getByText('Toyota').waitFor();
});

test('a sign-in that was opened without the server knows a right number all the same', async () => {
  const { page, url } = await openApp({ language: 'en' });
  await page.evaluate(() => localStorage.removeItem('root/mobileMetaReducer'));
  await page.route(api, (route) => route.abort());
  await page.goto(`${url}/my-cars`);
  await page.getByText('+962').waitFor();
  await page.unroute(api);
  await page.route(/GetMobileMetaData/, (route) => route.abort());
  await signInByPhone(page);
  await page.getByText('Welcome back!').waitFor({ state: 'detached' });
});

test('unreadable copies of earlier data are passed over', async () => {
  const { page, errors } = await openApp({ language: 'en' });
  await page.getByRole('tab', { name: 'Main', selected: true }).waitFor();
  for (const copy of ['{"own":', '{"own":{},"same":{}}']) {
    await page.context().addInitScript((text) => {
      for (const name of ['homeReducer', 'buyReducer', 'mobileMetaReducer', 'getUserPermissionsReducer'])
        localStorage.setItem(`root/${name}`, text);
    }, copy);
    await page.reload();
    await openBuyList(page);
  }
  assert.deepEqual(errors, []);
});

/** The app without its server, started from a copy of the home page whose texts are all `text`. */
async function startFromSpoilt(text: unknown) {
  const app = await openApp({ language: 'en' });
  const { page, url } = app;
  const home = page.getByText('What are you looking for?');
  await home.waitFor();
  await page.waitForLoadState('networkidle');
  await page.waitForFunction(() => localStorage.getItem('root/homeReducer')?.includes('MakeName'));
  await page.goto(`${url}/icon.svg`);
  await page.evaluate((other) => {
    const { own, same } = JSON.parse(localStorage.getItem('root/homeReducer')!);
    const spoilt = JSON.parse(JSON.stringify(own), (_, value) => (typeof value === 'string' ? other : value));
    localStorage.setItem('root/homeReducer', JSON.stringify({ own: spoilt, same }));
  }, text);
  await page.route(api, (route) => route.abort());
  return { ...app, home };
}

test('stored data of another shape do not end the page', async () => {
  const { page, url, home, errors } = await startFromSpoilt([{}]);
  await page.goto(url);
  await home.waitFor();
  assert.deepEqual(errors, []);
});

test('a page that stored data end loads anew when tried again', async () => {
  const { page, url, home } = await startFromSpoilt('spoilt');
  await page.addInitScript(() => {
    const { set } = Object.getOwnPropertyDescriptor(Node.prototype, 'textContent')!;
    Object.defineProperty(Node.prototype, 'textContent', {
      set(text) {
        if (String(text).includes('spoilt')) throw new Error('The text ends the page');
        set!.call(this, text);
      },
    });
  });
  await page.goto(url);
  await page.getByText('Back to home page').waitFor();
  await page.unroute(api);
  await tryAgain(page).click();
  await home.waitFor();
});

test('a browser that refuses its storage still runs the app', async () => {
  const { page, errors } = await openApp({ firstStart: true });
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'indexedDB'])
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException('Denied', 'SecurityError');
        },
      });
  });
  await page.reload();
  await page.getByRole('button', { name: 'English' }).click();
  await page.getByText('Cars you can trust').waitFor();
  assert.deepEqual(errors, []);
});
