import { after, before } from 'node:test';

import {
  chromium,
  type Browser,
  type BrowserContext,
  type Locator,
  type Page,
  type Request,
  type Route,
} from 'playwright-core';

import { freePort, startServer, type RunningServer } from '../scripts/serve';

let server: RunningServer;
let browser: Browser;

/** Each file of journeys has a demo server and a browser of its own. */
export function journeys(settings: Record<string, string> = {}) {
  before(async () => {
    const port = await freePort(18000 + (process.pid % 2000) * 10);
    // One after the other: if either fails to start, `after` must know all that is running.
    server = await startServer(port, settings);
    browser = await chromium.launch({
      executablePath: process.env.CHROMIUM || '/usr/bin/chromium',
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    });
  });
  after(async () => {
    await browser?.close();
    server?.stop();
  });
}

export type Language = 'ar' | 'en';
export type App = {
  page: Page;
  context: BrowserContext;
  url: string;
  /** Requests sent to the server so far: path and body. */
  sent: { path: string; body: any }[];
  /** Errors that reached the page. */
  errors: string[];
  /** Ends the current sign-in at the server, without the app's knowledge. */
  endSignIn: () => Promise<unknown>;
};

/**
 * Collapsing headers move for a frame after a scroll: a click waits until they have settled. If the page has
 * changed meanwhile, the click itself scrolls, and what it presses slips away: it is pressed again.
 */
function clickAfterScrolling(page: Page) {
  const locators: Locator = Object.getPrototypeOf(page.locator('html'));
  if (Object.hasOwn(locators, 'scrolls')) return;
  const { click } = locators;
  Object.assign(locators, {
    scrolls: true,
    async click(this: Locator, options?: Parameters<Locator['click']>[0]) {
      await this.scrollIntoViewIfNeeded({ timeout: options?.timeout }).catch((error: Error) => {
        // Re-rendered meanwhile: the click locates the element again.
        if (!error.message.includes('not attached')) throw error;
      });
      const press = await this.evaluateHandle(
        (element) => {
          const state = { element, isDone: false };
          element.addEventListener('click', () => (state.isDone = true), { capture: true, once: true });
          return state;
        },
        undefined,
        { timeout: options?.timeout },
      );
      await click.call(this, options);
      const hasSlipped = await press
        .evaluate(({ element, isDone }) => element.isConnected && !isDone)
        // The click has left the page.
        .catch(() => false);
      if (hasSlipped) await click.call(this, options);
    },
  });
}

/**
 * A page that is covered or left stays drawn under the one in front for a frame, on a busy machine for long.
 * Users don't see it: neither do the journeys, or its texts and buttons would be there twice.
 */
function showOnlyFront() {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync('[data-page][aria-hidden=true] { visibility: hidden !important }');
  document.adoptedStyleSheets.push(sheet);
}

const record = (request: Request) => ({
  path: request.url().slice(server.url.length),
  body: request.postData()?.startsWith('{') ? request.postDataJSON() : request.postData(),
});

/** Opens the app as somebody who has seen the tutorial, at a phone's size. */
export async function openApp({
  language = 'ar' as Language,
  path = '/',
  width = 375,
  height = 812,
  firstStart = false,
} = {}): Promise<App> {
  const context = await browser.newContext({ viewport: { width, height }, hasTouch: true });
  if (!firstStart)
    await context.addInitScript((isArabic) => {
      // Frames of other sites have no storage.
      if (window !== window.top || localStorage.getItem('tutorialBit')) return;
      localStorage.setItem('tutorialBit', 'true');
      localStorage.setItem('root/localization', JSON.stringify({ own: { isArabic }, same: {} }));
    }, language === 'ar');
  await context.addInitScript(showOnlyFront);
  const page = await context.newPage();
  clickAfterScrolling(page);
  let headers = {};
  const endSignIn = () => fetch(`${server.url}/api/Account/AppUserLogout`, { headers });
  const app: App = { page, context, url: server.url, sent: [], errors: [], endSignIn };
  page.on('request', (request) => {
    const { authorization, appsecret } = request.headers();
    if (authorization && appsecret) headers = { authorization, appsecret };
    if (/\/(api|token|gradix)/.test(request.url())) app.sent.push(record(request));
  });
  page.on('pageerror', (error) => app.errors.push(String(error)));
  await page.goto(server.url + path);
  return app;
}

/** The cars of the list in front; other tabs have some too. */
export const listedCars = (page: Page) => page.getByTestId('car').filter({ visible: true });

/** A card's year and make, and in a second line the car's model and trim. */
export const carName = async (card: Locator) => /^\d{4} .+\n.+/m.exec(await card.innerText())![0];

/** The cards of the cars with that name. */
export const withName = (cards: Locator, name: string) =>
  name.split('\n').reduce((found, hasText) => found.filter({ hasText }), cards);

/** Opens the Buy tab and goes past its make chooser to all cars. */
export async function openBuyList(page: Page) {
  await page.getByTestId('tab-Buy').click();
  await page
    .getByRole('dialog')
    .getByText(/all cars|جميع السيارات/i)
    .click();
  await listedCars(page).nth(1).waitFor();
}

/** For `page.route`: delays a request. */
export const late = (milliseconds: number) => async (route: Route) => {
  await new Promise((done) => setTimeout(done, milliseconds));
  await route.continue();
};

/** The next such request reaches the server, but its answer never comes back. */
export const loseAnswer = (page: Page, request: string | RegExp) =>
  page.route(
    request,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

/** Holds back the responses to a request until they are released. */
export async function hold(page: Page, request: string | RegExp) {
  let letGo = () => {};
  const isFree = new Promise<void>((done) => (letGo = done));
  await page.route(request, async (route) => {
    // The server gets the request at once.
    const response = await route.fetch();
    await isFree;
    // The page may be gone by then.
    await route.fulfill({ response }).catch(() => {});
  });
  return letGo;
}

/** Fills in the sign-in form that is shown, by default for the demo's private user. */
export async function signInByPhone(page: Page, number = '790000001') {
  // Forms below the sign-in ask for a number too.
  await page
    .getByPlaceholder(/^(Phone number|رقم الهاتف)$/)
    .filter({ visible: true })
    .fill(number);
  await page.getByRole('button', { name: /^(Sign in|دخول)$/ }).click();
  await page.locator('input[autocomplete="one-time-code"]').first().fill('123456');
  await page.getByRole('button', { name: /^(Submit|إرسال)$/ }).click();
}
