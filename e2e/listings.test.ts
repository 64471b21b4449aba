/*
 * Checks lists of cars against the searches behind them: which searches are sent, what they ask
 * for, and which cars are then in view. Requests come from the app's record, while the cars are
 * read from the page by their position. Scrolling brings further pages of results, so the tests
 * follow page numbers and the order of cars over several answers. They also look at what has to
 * survive a visit to a car, a lost network and a sign-in.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page, Response } from 'playwright-core';

import { journeys, openApp, openBuyList, signInByPhone, withName, type App } from './app';

journeys();

/**
 * In the order they were sent, the one for the list's opening included.
 */
const searches = ({ sent }: App) => sent.filter(({ path }) => path.endsWith('SearchAds'));
const cars = (page: Page) => page.getByTestId('car').filter({ visible: true });

/** The names of the cars in view, from top to bottom, as soon as there are any. */
async function inView(page: Page) {
  // Reads the page again and again until the condition at its end holds. Only cards whose top lies
  // between 150 and 700 pixels count, and a name looks like '2020 Toyota', a line break and
  // 'Camry' with its trim.
  const names = await page.waitForFunction(() => {
    const shown = [...document.querySelectorAll('[data-testid="car"]')]
      .filter((car) => car.checkVisibility({ visibilityProperty: true }))
      .map((car) => ({
        top: car.getBoundingClientRect().top,
        // Year and make, then model and trim.
        name: /^\d{4} .+\n.+/m.exec((car as HTMLElement).innerText)![0],
      }))
      .filter(({ top }) => top > 150 && top < 700)
      .sort((a, b) => a.top - b.top);
    // With fewer than two cars this is false, and the wait goes on. Callers can therefore rely on
    // a second name.
    return shown.length > 1 && shown.map(({ name }) => name);
  });
  return (await names.jsonValue()) as string[];
}

test('typing a make suggests cars; a pick is one search and one pill', async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await openBuyList(app.page);
  await page.getByTestId('search').filter({ visible: true }).click();
  const text = 'toyota cam';
  // Typed key by key, as a person would, so that each key could cause a request.
  await page.getByRole('textbox', { name: 'Search' }).pressSequentially(text);
  await page.getByText('Toyota Camry', { exact: true }).click();
  const pill = page.getByRole('button', { name: 'Remove Makes' });
  await pill.waitFor();
  await cars(page).filter({ hasText: 'Camry' }).first().waitFor();
  for (const name of await inView(page)) assert.match(name, /Toyota\nCamry/);
  // One for all keys, unless a busy machine pauses between them.
  const asked = app.sent.filter(({ path }) => path.endsWith('getSearchData'));
  // Ten keys allow four requests at most.
  assert.ok(asked.length < text.length / 2, `${asked.length} requests`);
  // One for opening the list and one for the pick.
  assert.equal(searches(app).length, 2);

  await page.getByText('Clear all').click();
  await pill.waitFor({ state: 'detached' });
  await cars(page).nth(2).waitFor();
  assert.equal(searches(app).length, 3);
  // Clearing sends null for the makes, and strict comparison tells that from an absent field.
  assert.deepEqual(searches(app)[2].body.FilterMakes, null);
  assert.deepEqual(app.errors, []);
});

test('sorted cars follow each other page by page, and stand where they were after a look at one', async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await openBuyList(app.page);
  const names: string[] = [];
  // Writes each car as the page shows it, so both lists can be compared as text. trim() drops the
  // space that an empty trim level leaves at the end.
  const note = async (response: Response) => {
    const { ads } = await response.json();
    for (const ad of ads)
      names.push(`${ad.ModelYearCode} ${ad.CarMake}\n${ad.CarModel} ${ad.PriceTitleEN}`.trim());
  };
  const isSearch = (response: Response) => response.url().endsWith('SearchAds');
  await page.getByRole('button', { name: 'Sort by' }).click();
  await page.getByText('Price: Descending').click();
  // Set up before the press, or a quick answer could be missed.
  const sorted = page.waitForResponse(isSearch);
  await page.getByText('Search', { exact: true }).last().click();
  await note(await sorted);
  await withName(cars(page), names[0]).first().waitFor();
  // Starts after the first sorted answer was noted by hand, which would otherwise be in the list
  // twice.
  page.on('response', (response) => isSearch(response) && void note(response));

  await page.mouse.move(180, 500);
  const views: string[][] = [];
  // Scrolls until the answers have named sixty cars, and notes the view after each turn of the
  // wheel.
  while (names.length < 60) {
    await page.mouse.wheel(0, 400);
    views.push(await inView(page));
  }
  for (const view of views) {
    const shown = view.join('|');
    // The view has to be an unbroken piece of the answers: with A, B, C and D sent, 'B|C' passes,
    // while 'B|D' has left one out.
    assert.ok(names.join('|').includes(shown), `${shown} are not neighbours`);
  }
  const pages = searches(app).map(({ body }) => body.PageNO);
  // The first search opened the list, and sorting starts again at page 1. Pages 1, 1, 2, 3 pass; a
  // page skipped or asked for twice doesn't.
  assert.deepEqual(pages, [1, ...pages.slice(1).map((_, index) => index + 1)]);

  // A page still on its way could change the list or the number of searches during the look at the
  // car.
  await page.waitForLoadState('networkidle');
  const before = await inView(page);
  const asked = searches(app).length;
  await withName(cars(page), before[1]).first().click();
  await page.getByTestId('car-page').waitFor();
  await page.goBack();
  await page.getByTestId('car-page').waitFor({ state: 'detached' });
  assert.deepEqual(await inView(page), before);
  // Coming back uses the cars already there.
  assert.equal(searches(app).length, asked);
  assert.deepEqual(app.errors, []);
});

test('without a network the list stays, and goes on from there', async () => {
  const app = await openApp();
  const { page, context } = app;
  await openBuyList(app.page);
  await context.setOffline(true);
  await page.mouse.move(180, 500);
  const retry = page.getByText('حاول مرة أخرى');
  while (!(await retry.isVisible())) {
    await page.mouse.wheel(0, 500);
    // Cars must be there at every turn, not just when the offer to try again has appeared.
    assert.ok(await cars(page).count());
  }
  await context.setOffline(false);
  await retry.click();
  await retry.waitFor({ state: 'detached' });
  // Trying again continues with page 2 and doesn't load page 1 anew.
  assert.deepEqual(
    searches(app).map(({ body }) => body.PageNO),
    [1, 2],
  );
});

test('a guest in the free zone signs in for a heart and is back there', async () => {
  const app = await openApp();
  const { page } = app;
  await page.getByTestId('tab-More').click();
  await page.getByTestId('more-FREEZONE').click();
  await cars(page).nth(1).waitFor();
  assert.equal(searches(app)[0].body.isCustomPage, false);

  // Looked up at each use, so after the sign-in it means the second heart of the list shown then.
  const heart = page.getByTestId('heart').filter({ visible: true }).nth(1);
  await heart.click();
  await signInByPhone(page);
  await cars(page).nth(1).waitFor();
  await page.getByText('المنطقة الحرة').filter({ visible: true }).first().waitFor();

  await page.route('**/AddToFavouriteAD*', async (route) => {
    // Runs while the request is stopped before it reaches the server, so the heart can be on only
    // because the app didn't wait.
    assert.equal(await heart.getAttribute('aria-checked'), 'true', 'the heart waited for the server');
    await route.continue();
  });
  // The tap before the sign-in only led there; this one adds the car.
  await heart.click();
  await page.getByText('تمت إضافة السيارة إلى قائمة المفضلة').waitFor();
  assert.equal(await heart.getAttribute('aria-checked'), 'true');
  assert.deepEqual(app.errors, []);
});
