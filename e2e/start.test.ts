/*
 * Checks how the app starts and moves between screens: first start, language, browser history,
 * push messages and scripts that fail to load. The tests wait on the selected tab or a visible
 * heading to know where the app stands. Push messages are imitated by a `push` event on the
 * window, or by a value placed there before the app's own scripts run. Script faults are made by
 * answering the request for a bundle in the server's place, and the route has to be set before the
 * load it should spoil.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page, Route } from 'playwright-core';

import { journeys, openApp } from './app';

journeys();

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const onTab = (page: Page, name: string) => page.getByRole('tab', { name, selected: true }).waitFor();
/**
 * A screen that lies under the current one may still be in the document with its heading, so only
 * visible ones count.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name }).filter({ visible: true });

type Message = { id: string; notification?: object; data?: Record<string, string> };
/**
 * The function runs in the browser and cannot see the test's variables, so kind and message travel
 * as its argument.
 */
const push = (page: Page, kind: 'message' | 'open' | 'press', message: Message) =>
  page.evaluate((detail) => void window.dispatchEvent(new CustomEvent('push', { detail })), {
    kind,
    message,
  });

test('the first start asks for the language, shows the tutorial once and ends on the tabs', async () => {
  const { page, errors } = await openApp({ firstStart: true });
  await page.getByRole('button', { name: 'English' }).click();
  for (const title of ['Cars you can trust', 'Cars under warranty', 'Inspected by AI', 'Sell your car']) {
    // Finding the title in the document is not enough, since a slide can be there while it is
    // still beside the window. The wait ends when the heading lies between the left and right
    // edges. A missing heading gives undefined, and the check is repeated.
    await page.waitForFunction((text) => {
      const box = [...document.querySelectorAll('[role=heading]')]
        .find((node) => node.textContent === text)
        ?.getBoundingClientRect();
      return box && box.left >= 0 && box.right <= window.innerWidth;
    }, title);
    await page.getByRole('button', { name: 'NEXT' }).click();
  }
  await page.getByRole('button', { name: 'SKIP' }).click();
  await onTab(page, 'Main');
  // The second load goes straight to the tabs, with neither the language question nor the
  // tutorial.
  await page.reload();
  await onTab(page, 'Main');
  assert.deepEqual(errors, []);
});

test('the language switch changes all texts at once and outlives the page', async () => {
  const { page } = await openApp();
  await tab(page, 'المزيد').click();
  await page.getByRole('button', { name: 'English' }).click();
  await onTab(page, 'Main');
  assert.equal(await page.evaluate(() => document.documentElement.lang), 'en');
  // The texts can change before the choice is written. Reloading earlier could lose it, so the
  // test waits for the stored entry.
  await page.waitForFunction(() => localStorage.getItem('root/localization')?.includes('false'));
  await page.reload();
  await onTab(page, 'Main');
});

test('the browser goes back through the screens and the tabs', async () => {
  const { page, url, errors } = await openApp({ language: 'en' });
  await tab(page, 'Buy').click();
  // The choice of makes lies over the cars: it goes first.
  const makes = page.getByRole('checkbox', { name: 'Toyota' });
  await makes.waitFor();
  await page.goBack();
  await makes.waitFor({ state: 'detached' });
  // The first step back closed only the choice of makes. This one leaves the Buy tab.
  await page.goBack();
  await onTab(page, 'Main');
  await tab(page, 'More').click();
  await page.getByRole('button', { name: 'Freezone' }).click();
  await heading(page, 'Free Zone').waitFor();
  await page.goBack();
  await onTab(page, 'More');
  await page.goBack();
  await onTab(page, 'Main');
  await page.goBack();
  // On the first tab a step back shows this text and leaves the address as it was, so the user
  // does not drop out of the app at once.
  await page.getByText('exit').waitFor();
  assert.equal(page.url(), `${url}/`);
  assert.deepEqual(errors, []);
});

test('a message opens its screen; broken ones open nothing', async () => {
  const { page, errors } = await openApp({ language: 'en' });
  await onTab(page, 'Main');
  // The first two messages name an unknown screen and carry broken JSON. The third is sound, and
  // its effect shows that the app still handles messages after them.
  await push(page, 'open', { id: '1', data: { navAction: 'push', screenName: 'Nowhere' } });
  await push(page, 'open', { id: '2', data: { navAction: 'push', screenName: 'FreeZone', dataObj: '{' } });
  await push(page, 'open', { id: '3', data: { navAction: 'navigate', screenName: 'More' } });
  await onTab(page, 'More');
  await push(page, 'press', { id: '4', data: { navAction: 'push', screenName: 'FreeZone' } });
  await heading(page, 'Free Zone').waitFor();
  assert.deepEqual(errors, []);
});

test('the message that started the app opens after the splash', async () => {
  const { context, url } = await openApp({ language: 'en' });
  // An init script of the context applies to pages loaded from now on, hence the new page below.
  // The value is set before the app looks for it.
  await context.addInitScript(() =>
    Object.assign(window, {
      openingPush: { id: 'start', data: { navAction: 'push', screenName: 'FreeZone' } },
    }),
  );
  const page = await context.newPage();
  await page.goto(url);
  await heading(page, 'Free Zone').waitFor();
  await page.goBack();
  await onTab(page, 'Main');
});

/**
 * Returns a route handler that answers with the given text as a script, so the load itself
 * succeeds and the fault lies in the content.
 */
const script = (body: string) => (route: Route) => route.fulfill({ contentType: 'text/javascript', body });
const faults: [fault: string, answer: (route: Route) => Promise<void>][] = [
  ['is missing', (route) => route.fulfill({ status: 404 })],
  ['is refused by the network', (route) => route.abort()],
  ['has a syntax error', script('const')],
  ['throws', script('throw new Error()')],
  ['throws later', script('Promise.reject(new Error())')],
];
// Each of the five faults becomes a test of its own and is tried on three scripts in turn, which
// makes fifteen spoiled starts.
for (const [fault, answer] of faults)
  test(`a start whose script ${fault} offers to load anew`, async () => {
    const { page, url } = await openApp({ language: 'en' });
    const again = page.getByRole('button', { name: 'Try again' });
    for (const script of ['index', '__common', 'HomeScreen']) {
      await page.route(`**/_expo/**/${script}-*.js`, answer);
      await page.goto(url);
      await again.waitFor();
      // Lifts the fault before the next script gets its turn, so one script is broken at a time.
      // After the last round it also lets 'Try again' fetch the real files.
      await page.unrouteAll();
    }
    await again.click();
    await onTab(page, 'Main');
  });

test('a page that is older than the server loads anew for a screen that it can no longer fetch', async () => {
  const { page } = await openApp({ language: 'en' });
  await tab(page, 'More').click();
  await page.route('**/ContactUsScreen-*.js', (route) => route.fulfill({ status: 404 }));
  await page.getByText('Contact us', { exact: true }).click();
  const again = page.getByRole('button', { name: 'Try again' });
  // The script is still answered with 404 here, so the same button has to come back.
  await again.click();
  // The same release all the same: the page stays.
  await again.waitFor();
  await page.evaluate(() => {
    // Renaming the script in the document makes the page look like one from another release, which
    // is the case where trying again should reload the whole page.
    for (const script of document.querySelectorAll('script[defer][src]'))
      script.setAttribute('src', '/_expo/static/js/web/index-older.js');
  });
  // The wait for `load` starts before the click, otherwise a quick reload could be over before
  // anyone listens.
  await Promise.all([page.waitForEvent('load'), again.click()]);
  await onTab(page, 'Main');
});
