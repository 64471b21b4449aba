/*
 * Checks that the app copes with a server that fails, with stored data it can't use and with a
 * browser that denies storage. Failures are produced by routing requests in the browser, while the
 * server itself stays intact. Where the app must meet a condition from its very start, a test
 * first opens a plain icon of the same origin, which gives access to the storage without running
 * the app.
 */
import assert from 'node:assert/strict';
import { describe, test } from 'node:test';

import type { Page, Route } from 'playwright-core';

import { allPages, openFor } from './answeredPages';
import { journeys, openApp, openBuyList, signInByPhone } from './app';

journeys();

/**
 * Covers the server's data only, so the app's own scripts and the icon still load while these
 * requests are cut off.
 */
const api = /\/api\//;
const tryAgain = (page: Page) => page.getByRole('button', { name: 'Try again' }).filter({ visible: true });

/**
 * The last two come with status 200, so looking at the status isn't enough: the app must also
 * notice a body that isn't complete JSON.
 */
const noAnswers: Record<string, (route: Route) => Promise<void>> = {
  nothing: (route) => route.abort(),
  'an error': (route) => route.fulfill({ status: 500, json: { Message: 'An error has occurred.' } }),
  'a refusal': (route) => route.fulfill({ status: 401, json: { Message: 'Denied' } }),
  'a page': (route) => route.fulfill({ contentType: 'text/html', body: '<html>Sign in to this network' }),
  'half an answer': (route) => route.fulfill({ body: '{"ads":[{"PostID":' }),
};

// They share nothing but the server's data, which they leave as they are.
describe('each page', { concurrency: 2 }, () => {
  // The index decides which failure meets the page's first load; the others follow in their usual
  // order. With five answers, page 7 starts at index 7 % 5 = 2, the refusal. A page that needs a
  // user has four, and 7 % 4 = 3 gives the half answer.
  for (const [n, [name, path, request]] of allPages.entries()) {
    test(`${name}: whatever comes in place of the answer, it says so and loads when asked again`, async () => {
      const { page, url, errors, isOwn, address } = await openFor(path);
      // A refusal ends the sign-in.
      const answers = Object.entries(noAnswers).filter(([kind]) => !isOwn || kind !== 'a refusal');
      // Each page starts with another one.
      const [[, first], ...others] = [...answers.splice(n % answers.length), ...answers];
      // Away from the app, which would write its copy of an earlier answer again.
      await page.goto(`${url}/icon.svg`);
      // With this copy in place, the home page could show earlier data where a failure is
      // expected.
      await page.evaluate(() => localStorage.removeItem('root/homeReducer'));
      await page.route(request, first);
      await page.goto(address);
      await tryAgain(page).first().waitFor();
      for (const [, answer] of others) {
        // Kept back until the page shows that it asks, which tells this failure from the one before.
        let letGo = () => {};
        // The function given to a promise runs at once, so `letGo` already releases the answer by
        // the time the route is set.
        const isFree = new Promise<void>((done) => (letGo = done));
        await page.unroute(request);
        await page.route(request, (route) => isFree.then(() => answer(route)));
        await tryAgain(page).first().click();
        // The button has to vanish while the request is held back. Only then does its return,
        // after `letGo`, belong to the new failure.
        await tryAgain(page).first().waitFor({ state: 'detached' });
        letGo();
        await tryAgain(page).first().waitFor();
      }
      await page.unroute(request);
      // The page may be faster now and ask by itself.
      await tryAgain(page)
        .first()
        .click({ timeout: 5000 })
        .catch(() => {});
      // Holds whether the click above was needed or the page had loaded by itself.
      await tryAgain(page).first().waitFor({ state: 'detached' });
      assert.deepEqual(errors, []);
    });
  }
});

test('HTML that shadows what a parser reads is shown like any other', async () => {
  const { page, url, errors } = await openApp({ language: 'en' });
  // A form offers its inputs as properties under their names, so `form.nodeType` gives an element
  // here and not the number 1. Code that walks the tree through such properties would stumble over
  // these four forms.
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
  // Starting at the icon lets the route be set before the app sends its first request.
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
  // Without the stored copy and without the server, the app has to know the country code and the
  // form of a number by itself.
  await page.evaluate(() => localStorage.removeItem('root/mobileMetaReducer'));
  await page.route(api, (route) => route.abort());
  await page.goto(`${url}/my-cars`);
  await page.getByText('+962').waitFor();
  await page.unroute(api);
  // The rest of the server is back for the sign-in, but these data stay away, so the check of the
  // number can't lean on them.
  await page.route(/GetMobileMetaData/, (route) => route.abort());
  await signInByPhone(page);
  await page.getByText('Welcome back!').waitFor({ state: 'detached' });
});

test('unreadable copies of earlier data are passed over', async () => {
  const { page, errors } = await openApp({ language: 'en' });
  await page.getByRole('tab', { name: 'Main', selected: true }).waitFor();
  // The first copy breaks off in the middle of its JSON. The second parses well but holds nothing
  // the app could use.
  for (const copy of ['{"own":', '{"own":{},"same":{}}']) {
    // Such a script runs before those of the page, so the app finds the bad copy on reload and
    // can't have replaced it first.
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
  // The copy is written some time after the page shows, so this waits until it holds the makes as
  // well.
  await page.waitForFunction(() => localStorage.getItem('root/homeReducer')?.includes('MakeName'));
  await page.goto(`${url}/icon.svg`);
  await page.evaluate((other) => {
    const { own, same } = JSON.parse(localStorage.getItem('root/homeReducer')!);
    // The second argument of `JSON.parse` sees each value and swaps the strings only. With `[{}]`
    // as the text, `{"a":"x","n":3}` becomes `{"a":[{}],"n":3}`. `same` is put back unchanged.
    const spoilt = JSON.parse(JSON.stringify(own), (_, value) => (typeof value === 'string' ? other : value));
    localStorage.setItem('root/homeReducer', JSON.stringify({ own: spoilt, same }));
  }, text);
  // With the server cut off, the copy is all the page has to show its content from.
  await page.route(api, (route) => route.abort());
  return { ...app, home };
}

test('stored data of another shape do not end the page', async () => {
  // A list with an empty object now stands wherever a string is expected, and the home page must
  // still appear.
  const { page, url, home, errors } = await startFromSpoilt([{}]);
  await page.goto(url);
  await home.waitFor();
  assert.deepEqual(errors, []);
});

test('a page that stored data end loads anew when tried again', async () => {
  const { page, url, home } = await startFromSpoilt('spoilt');
  await page.addInitScript(() => {
    // The original setter is kept so that all other texts are written as before. Only a text
    // containing "spoilt" throws, in the middle of rendering.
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
  // The trap is set again on each load, so the home page can only return if it no longer writes
  // the spoilt texts.
  await tryAgain(page).click();
  await home.waitFor();
});

test('a browser that refuses its storage still runs the app', async () => {
  const { page, errors } = await openApp({ firstStart: true });
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'indexedDB'])
      Object.defineProperty(window, name, {
        // Even reading `window.localStorage` throws here, so guarding the calls to its methods
        // alone wouldn't help.
        get() {
          throw new DOMException('Denied', 'SecurityError');
        },
      });
  });
  // The script above affects later loads only, hence the reload. The app then asks for the
  // language as on a first start.
  await page.reload();
  await page.getByRole('button', { name: 'English' }).click();
  await page.getByText('Cars you can trust').waitFor();
  assert.deepEqual(errors, []);
});
