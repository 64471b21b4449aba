/*
 * Walks through the car page in a browser: into it from the list, on to related cars, the seller
 * and the next car, and back again. Car pages lie on top of one another in the document, so the
 * helpers read the last one, and a test tells cars apart by the ad number from `adID`. Requests
 * are checked through the app's `sent` list. Where timing matters, an answer is held, the user
 * moves elsewhere, and the answer is released to see that it changes nothing.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { hold, journeys, listedCars, openApp, openBuyList, signInByPhone, type App } from './app';

journeys();

/**
 * A covered car page stays in the document, so the last match is the one on top.
 */
const carPage = (page: Page) => page.getByTestId('car-page').last();
/** The number of the ad whose page is whole. */
const adID = (page: Page) =>
  carPage(page)
    .getByText(/^#\d+$/)
    .first();
const back = (page: Page) => page.getByTestId('header-back').last().click();

async function openSecondCar(page: Page) {
  await openBuyList(page);
  await listedCars(page).nth(1).click();
  return adID(page).innerText();
}

/** The ads asked for: address, the address stepped from, and the place in the row of steps. */
const asked = ({ sent }: App) =>
  sent
    .filter(({ path }) => path.includes('GetPublicAd'))
    .map(({ path }) => new URL(path, 'http://app').searchParams)
    .map((query) => ['PostSlug', 'BasePostSlug', 'AdNavigationIndex'].map((name) => query.get(name)));

test('from the list to a car, a related car and back all the way', async () => {
  const { page, errors } = await openApp({ language: 'en' });
  const first = await openSecondCar(page);

  const related = carPage(page).getByTestId('car').first();
  await related.scrollIntoViewIfNeeded();
  await related.click();
  // Waiting for a number other than the first proves the change; a plain wait would be met by the
  // page already there.
  await adID(page).filter({ hasNotText: first }).waitFor();

  await back(page);
  await adID(page).filter({ hasText: first }).waitFor();
  // This step uses the browser's own back, the one before it the button in the header; both have
  // to work.
  await page.goBack();
  await page.getByTestId('car-page').waitFor({ state: 'detached' });
  await listedCars(page).nth(1).waitFor();
  assert.deepEqual(errors, []);
});

test('from a car to another one of its seller, and back the same way to the same search', async () => {
  const { page } = await openApp({ language: 'en', path: '/search-cars?MinYear=2012' });
  await listedCars(page).nth(1).click();
  const first = await adID(page).innerText();
  await carPage(page).getByTestId('seller').click();
  // The first car's page may remain in the document while hidden. With the filter on visible ones,
  // 'detached' means that no car page is in sight any more.
  await page.getByTestId('car-page').filter({ visible: true }).waitFor({ state: 'detached' });
  const cars = listedCars(page);
  await cars.last().click();
  await adID(page).filter({ visible: true }).waitFor();
  await back(page);
  await cars.first().waitFor();
  await back(page);
  assert.equal(await adID(page).filter({ visible: true }).innerText(), first);
  await back(page);
  await page.getByTestId('car-page').waitFor({ state: 'detached' });
  // The button that removes the 2012 filter is still there, so the search came back with its
  // filter.
  await page.getByRole('button', { name: /^Remove .*2012/ }).waitFor();
});

test('a guest signs in for a heart, is on the same car and marks it', async () => {
  const { page, errors } = await openApp({ language: 'en' });
  const car = await openSecondCar(page);
  const heart = carPage(page).getByTestId('heart').first();
  await heart.click();

  await signInByPhone(page);
  await adID(page).filter({ hasText: car }).waitFor();
  // The click before the sign-in only led to it and marked nothing; the heart needs a second
  // click.
  assert.equal(await heart.getAttribute('aria-checked'), 'false');
  await heart.click();
  await page.getByText('Car added to favorite ad successfully.').waitFor();
  assert.equal(await heart.getAttribute('aria-checked'), 'true');
  assert.deepEqual(errors, []);
});

test('steps to the next cars and back repeat their requests, and a late answer stays away', async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  const first = await openSecondCar(page);
  const step = async (name: string, before: string) => {
    await page.getByRole('button', { name }).click();
    // The number must differ from the car before, or the old page would be read as the new one.
    await adID(page).filter({ hasNotText: before }).waitFor();
    return adID(page).innerText();
  };
  const second = await step('Next car', first);
  await step('Next car', second);
  await page.getByRole('button', { name: 'Previous Car' }).click();
  await adID(page).filter({ hasText: second }).waitFor();
  await page.getByRole('button', { name: 'Previous Car' }).click();
  await adID(page).filter({ hasText: first }).waitFor();
  // The first three requests give the slugs of the three cars in the order they were shown.
  const [[a], [b], [c]] = asked(app);
  // Stepping back repeats the request that first showed a car: the second car is asked for again
  // from `a` at place 2, not from `c`, and the first one from itself at place 1.
  assert.deepEqual(asked(app), [
    [a, a, '1'],
    [b, a, '2'],
    [c, b, '3'],
    [b, a, '2'],
    [a, a, '1'],
  ]);

  // The step's answer comes after the user has left for another car.
  let release = () => {};
  // The promise keeps the routed request waiting until `release` is called, so the test decides
  // when the answer arrives.
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(`**/GetPublicAd?PostSlug=${b}*`, async (route) => {
    await held;
    await route.continue();
  });
  await page.getByRole('button', { name: 'Next car' }).click();
  await back(page);
  await listedCars(page).nth(3).click();
  const other = await adID(page).innerText();
  // Listening has to begin before the release, otherwise the response could pass unnoticed.
  const late = page.waitForResponse((response) => response.url().includes(`PostSlug=${b}`));
  release();
  await (await late).finished();
  // One frame and one task more give the page time to draw the late answer. Without them the check
  // could pass merely because it came too early.
  await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve))));
  assert.equal(await adID(page).innerText(), other);

  // Or after a push message has opened another car over the page.
  const openOver = async (id: string) => {
    // The car to open travels as JSON text inside the message, so it is put into a string of its
    // own here.
    const dataObj = JSON.stringify({ item: { PostSlug: a } });
    await page.evaluate(
      (message) => void window.dispatchEvent(new CustomEvent('push', { detail: { kind: 'press', message } })),
      { id, data: { navAction: 'push', screenName: 'ViewCarDetail', dataObj } },
    );
    await adID(page).filter({ hasText: first }).waitFor();
  };
  const letGo = await hold(page, '**/GetPublicAd?*AdNavigationIndex=2*');
  await page.getByRole('button', { name: 'Next car' }).click();
  await openOver('once');
  const lateStep = page.waitForResponse('**/GetPublicAd?*AdNavigationIndex=2*');
  letGo();
  await (await lateStep).finished();
  await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve))));
  // The push message opened the first car on top, and the finished step must not replace it.
  assert.equal(await adID(page).innerText(), first);

  // Who is back on the page by then still gets to the next car.
  await back(page);
  await adID(page).filter({ hasText: other }).waitFor();
  const goOn = await hold(page, '**/GetPublicAd?*AdNavigationIndex=2*');
  await page.getByRole('button', { name: 'Next car' }).click();
  await openOver('again');
  await back(page);
  // With no second car page left, the pushed car is gone and the page that asked for the step is
  // on top before its answer is let go.
  await page.getByTestId('car-page').nth(1).waitFor({ state: 'detached' });
  goOn();
  await adID(page).filter({ hasNotText: other }).waitFor();
});

test('a link opens its car; an ad that is gone says so, a failing server can be asked again', async () => {
  const { page } = await openApp({ language: 'en' });
  const car = await openSecondCar(page);
  const path = new URL(page.url()).pathname;
  assert.match(path, /^\/search\/view-car-details\/.+/);

  const linked = await openApp({ language: 'en', path });
  await adID(linked.page).filter({ hasText: car }).waitFor();
  // Only this second app gets the failing route; it is lifted before the retry, so the same button
  // then brings the car.
  await linked.page.route('**/GetPublicAd*', (route) => route.fulfill({ status: 500, body: '{}' }));
  await linked.page.reload();
  const retry = linked.page.getByRole('button', { name: 'Try again' });
  await retry.waitFor();
  await linked.page.unroute('**/GetPublicAd*');
  await retry.click();
  await adID(linked.page).filter({ hasText: car }).waitFor();

  const gone = await openApp({ language: 'en', path: '/search/view-car-details/no-such-car-1' });
  await gone.page.getByText('Record not found').waitFor();
  // There is no list behind a car opened by a link, yet back still leads into the app, to a page
  // with the Buy tab.
  await back(gone.page);
  await gone.page.getByRole('tab', { name: 'Buy' }).waitFor();
  assert.deepEqual([...linked.errors, ...gone.errors], []);
});
