/*
 * Checks the home page: the car finder and its count, the banners, the copy kept for a start
 * without the server, and the favorite hearts. Counts and filters on screen are compared with the
 * recorded requests, and once with an answer fetched directly from the server. The offline and
 * heart tests also work on the copy in localStorage, so the order of their page loads matters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys, openApp, signInByPhone, type App } from './app';

journeys();

const cars = (page: Page) => page.getByTestId('car').filter({ visible: true });
/**
 * Gives the body of the latest search, or undefined when none has been sent.
 */
const lastSearch = ({ sent }: App) => sent.filter(({ path }) => path.endsWith('SearchAds')).at(-1)?.body;
const counts = ({ sent }: App) => sent.filter(({ path }) => path.endsWith('GetPostsFilterCount'));

/** The number on the button, once it is another one. */
async function newCount(page: Page, before: string) {
  const button = page.getByTestId('browse').filter({ hasNotText: before });
  await button.waitFor();
  return (await button.innerText()).trim();
}

// Arabic and English run through the same steps; only the labels differ.
for (const { language, make, fuel, next, pills } of [
  {
    language: 'ar',
    make: 'تويوتا',
    fuel: 'هايبرد',
    next: 'التالي',
    pills: ['إزالة النوع', 'إزالة الوقود'],
  },
  { language: 'en', make: 'Toyota', fuel: 'Hybrid', next: 'Next', pills: ['Remove Makes', 'Remove Fuel'] },
] as const)
  test(`the car finder leads to the cars that it counted (${language})`, async () => {
    const app = await openApp({ language });
    const { page } = app;
    const finder = page.getByTestId('car-finder');
    await finder.scrollIntoViewIfNeeded();
    // A digit from 1 to 9 shows that a real count has arrived, not a zero or an empty label.
    const all = (await page.getByTestId('browse').filter({ hasText: /[1-9]/ }).innerText()).trim();
    // A count still under way would be added to those that the choices below cause.
    await page.waitForLoadState('networkidle');
    const before = counts(app).length;

    await finder.getByRole('checkbox', { name: make, exact: true }).click();
    const ofMake = await newCount(page, all);
    await finder.getByRole('button', { name: next }).click();
    await finder.getByRole('checkbox', { name: fuel, exact: true }).click();
    // The match is an array with one entry, which Number turns into its digits: ['57'] becomes 57.
    const found = Number((await newCount(page, ofMake)).match(/\d+/));
    // One request for the make and one for the fuel. The step between them must ask for nothing.
    assert.equal(counts(app).length, before + 2);
    await page.getByTestId('browse').click();

    for (const name of pills) await page.getByRole('button', { name }).waitFor();
    await cars(page).first().waitFor();
    const { FilterMakes, FilterObjectTypes } = lastSearch(app);
    // One make, whichever number it has, and 4 for the hybrid that was ticked.
    assert.match(`${FilterMakes} ${FilterObjectTypes}`, /^\d+ 4$/);
    // Repeats the app's own search, so the number promised on the button is held against what the
    // server finds for the same filters.
    const answer = await page.request.post(`${app.url}/api/Post/SearchAds`, {
      data: lastSearch(app),
      headers: { AppSecret: 'demo-app-secret' },
    });
    assert.equal((await answer.json()).AdsCount, found);

    await page.getByTestId('tab-Home').click();
    // Back at home the finder starts afresh, with the count of all cars.
    await page.getByTestId('browse').filter({ hasText: all }).waitFor();
    assert.deepEqual(app.errors, []);
  });

test('a banner opens the list that it promises', async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await page.getByTestId('banners').first().waitFor();
  await page.getByRole('radio', { name: 'Banner 2' }).first().click();
  await page.getByRole('link', { name: '2/5' }).click();
  await page.getByRole('button', { name: 'Remove Fuel' }).waitFor();
  await cars(page).first().waitFor();
  // The filter comes from the banner alone, since nothing was chosen in the finder.
  assert.equal(lastSearch(app).FilterObjectTypes, '3');
  assert.deepEqual(app.errors, []);
});

test('without the server a new start says so, a later one shows the stored page', async () => {
  // Starts on a plain image, so that the route is in place before the app's first request.
  const app = await openApp({ language: 'en', path: '/icon.svg' });
  const { page } = app;
  let isDown = true;
  // The flag is read at each request, so the server can go down and come back without a new route.
  await page.route(/\/api\//, (route) => (isDown ? route.abort() : route.continue()));
  await page.goto(app.url);
  const retry = page.getByRole('button', { name: 'Try again' });
  await retry.waitFor();
  isDown = false;
  await retry.click();
  await page.getByText('Latest offers').waitFor();
  await retry.waitFor({ state: 'detached' });
  // The copy is written a moment later.
  await page.waitForFunction(() => localStorage.getItem('root/homeReducer')?.includes('"ads"'));

  isDown = true;
  await page.reload();
  await page.getByText('Latest offers').waitFor();
  await page.getByTestId('car-finder').scrollIntoViewIfNeeded();
  await page.getByText('Latest cars').scrollIntoViewIfNeeded();
  await cars(page).first().waitFor();
  // Asked again after scrolling: failed requests must not have replaced the stored page by then.
  await page.getByText('Latest offers').waitFor();
  assert.deepEqual(app.errors, []);
});

test('the hearts are those of the user who signs in, and of the one who comes back', async () => {
  async function showCars(page: Page) {
    await page.getByTestId('car-finder').scrollIntoViewIfNeeded();
    await page.getByText('Latest cars').scrollIntoViewIfNeeded();
  }
  // Pressing a heart as a guest only leads to the sign-in. The first user therefore presses it
  // again afterwards, while the second expects it to be on already.
  async function openAsGuest() {
    const app = await openApp({ language: 'en' });
    const heart = app.page.getByTestId('heart').filter({ visible: true }).nth(1);
    await showCars(app.page);
    await heart.click();
    await signInByPhone(app.page);
    await app.page.getByText('Log in successfully').waitFor();
    await showCars(app.page);
    return { ...app, heart };
  }
  const first = await openAsGuest();
  await first.heart.click();
  await first.page.getByText('Car added to favorite').waitFor();

  const { page, url, heart, errors } = await openAsGuest();
  // The same heart, but matched only while it is checked, so waiting for it waits for the state.
  const isOn = page.locator('[aria-checked="true"]').and(heart);
  await isOn.waitFor();
  // Away from the app, which would write its copy of the page again.
  await page.goto(`${url}/icon.svg`);
  // Without the stored copy, the heart after the restart can only come from the server.
  await page.evaluate(() => localStorage.removeItem('root/homeReducer'));
  await page.goto(url);
  await showCars(page);
  await isOn.waitFor();
  assert.deepEqual(errors, []);
});
