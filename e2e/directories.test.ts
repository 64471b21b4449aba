/*
 * Drives the app in a browser through the dealership and showroom lists, a company's page and the
 * free zone. Most tests enter through `openDirectory`, act on visible elements, and then check the
 * page or the request bodies that `searches` reads from the app's `sent` record. Each test opens
 * an app of its own, so none relies on the state another leaves behind. Where a test needs a
 * particular request or response, it starts waiting before the click that causes it, because a
 * quick answer would otherwise be missed.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { carName, journeys, openApp, signInByPhone, type App, type Language } from './app';

journeys();

const texts = {
  ar: {
    more: 'المزيد',
    dealerships: 'الوكالات',
    showrooms: 'المعارض',
    make: 'نيسان',
    newCars: /سيارات جديدة/,
    newTag: 'وكالة',
    about: 'نبذة',
    hours: 'ساعات العمل',
    call: 'اتصل الآن',
  },
  en: {
    more: 'More',
    dealerships: 'Dealerships',
    showrooms: 'Showrooms',
    make: 'Nissan',
    newCars: /New cars/,
    newTag: 'Dealership',
    about: 'About',
    hours: 'Working hours',
    call: 'Call now',
  },
};

/**
 * The filter on visibility matters because a page covered by a newer one can stay in the document,
 * and its cards would match the same test id.
 */
const companies = (page: Page) => page.getByTestId('company').filter({ visible: true });
const cars = (page: Page) => page.getByTestId('car').filter({ visible: true });
const back = (page: Page) => page.getByTestId('header-back').filter({ visible: true }).click();

/**
 * Returns only once a first company is visible, so callers can read or click it straight away.
 */
async function openDirectory(page: Page, language: Language, name: 'dealerships' | 'showrooms') {
  await page.getByRole('tab', { name: texts[language].more }).click();
  await page.getByText(texts[language][name], { exact: true }).filter({ visible: true }).click();
  await companies(page).first().waitFor();
}

/**
 * Bodies keep the order of `sent`, which callers rely on when they take the first two or the last
 * one. `route` may be any part of the path.
 */
const searches = ({ sent }: App, route: string) =>
  sent.filter(({ path }) => path.includes(route)).map(({ body }) => body);

for (const language of ['ar', 'en'] as const) {
  const t = texts[language];

  test(`${language}: a dealership is found by its make, its cars by tab, and one of them opens`, async () => {
    const app = await openApp({ language });
    const { page } = app;
    await openDirectory(page, language, 'dealerships');
    await page.getByRole('checkbox', { name: t.make, exact: true }).click();
    // This locator matches only the checked state, so waiting for it proves that the click took
    // effect. The locator without `checked` would match before the click as well.
    const chosenMake = page.getByRole('checkbox', { name: t.make, exact: true, checked: true });
    await chosenMake.waitFor();
    const company = companies(page).filter({ hasText: 'Nahr Nissan House' });
    await company.waitFor();
    // The first search is the one made on opening, without a make, and the second follows the
    // click on the checkbox. The pattern below allows a single number only, so a list such as
    // "12,15" would fail.
    const [all, ofMake] = searches(app, 'SearchDealers');
    assert.deepEqual([all.RoleID, all.CustomerID, all.FilterMakes], [4, 0, null]);
    assert.match(ofMake.FilterMakes, /^\d+$/);

    await company.click();
    const tab = page.getByRole('tab', { name: t.newCars });
    await cars(page).first().waitFor();
    await tab.click();
    // New cars of a dealership carry its tag, all others do not.
    await cars(page).filter({ hasNotText: t.newTag }).first().waitFor({ state: 'detached' });
    // The wait for other cars to go would also succeed on an empty list, so this one makes sure
    // that some cars are left.
    await cars(page).first().waitFor();
    // Changing the tab must not fetch the profile again: one request serves all its tabs.
    assert.equal(searches(app, 'GetDealerPublicProfile').length, 1);

    await cars(page).first().click();
    await page.getByTestId('car-page').waitFor();
    // The first step back leaves the car, the second leaves the dealership. Waiting for the tab in
    // between keeps the second click from landing on the page that is just closing.
    await back(page);
    await tab.waitFor();
    await back(page);
    // The directory is still narrowed to the make.
    await chosenMake.waitFor();
    assert.equal(searches(app, 'SearchDealers').at(-1).FilterMakes, ofMake.FilterMakes);
    assert.deepEqual(app.errors, []);
  });

  test(`${language}: a guest calls a showroom, signs in and is back on its page`, async () => {
    const app = await openApp({ language });
    const { page } = app;
    await openDirectory(page, language, 'showrooms');
    // The first line of the card's text is taken as the company's name, to be found again as a
    // heading after the sign-in.
    const name = (await companies(page).first().innerText()).split('\n')[0];
    await companies(page).first().click();
    await cars(page).first().waitFor();
    await page.getByRole('tab', { name: t.about }).click();
    await page.getByText(t.hours).waitFor();

    await page.getByRole('button', { name: t.call }).click();
    await signInByPhone(page);
    // The hours stand under the About tab, so seeing them without another click on it shows that
    // the tab was kept as well as the page.
    await page.getByText(t.hours).waitFor();
    await page.getByRole('heading', { name }).first().waitFor();
    assert.deepEqual(app.errors, []);
  });
}

test('a showroom’s cars are narrowed by a make’s name and shown whole again when it has none', async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await openDirectory(page, 'en', 'showrooms');
  const profile = page.waitForResponse(/GetShowroomPublicProfile/);
  await companies(page).first().click();
  const sold = (await (await profile).json()).UserAds.map((ad: { CarMake: string }) => ad.CarMake);
  // Takes the first of these makes that the showroom doesn't sell: if it has Toyota and Kia, the
  // result is BMW. At least one of the four must be lacking for the later search to find nothing.
  const lacking = ['Toyota', 'Kia', 'BMW', 'Lexus'].find((name) => !sold.includes(name))!;
  await cars(page).first().waitFor();
  // The second word of the name serves as the make, so "2019 Kia Cerato" would give "Kia".
  const make = (await carName(cars(page).first())).split(/\s/)[1];

  const find = async (text: string) => {
    await page.getByRole('button', { name: 'Search' }).filter({ visible: true }).click();
    await page.getByPlaceholder('Search').fill(text);
    await page.keyboard.press('Enter');
  };
  const clearAll = page.getByText('Clear all').filter({ visible: true });
  await find(make);
  await clearAll.waitFor();
  // `all()` takes the cards present at that moment and doesn't wait, which is why "Clear all" has
  // to show up first.
  for (const car of await cars(page).all()) assert.match(await carName(car), new RegExp(make));
  await clearAll.click();
  await clearAll.waitFor({ state: 'detached' });

  await find('no such car');
  await page.getByText('Record not found').waitFor();
  // A second card proves that the list is back, not just a single match. The typed text must
  // survive this, as the next check shows.
  await cars(page).nth(1).waitFor();
  assert.equal(await page.getByPlaceholder('Search').inputValue(), 'no such car');

  // The emptied list may say so too, until all cars are back.
  const notFound = page.getByText('Record not found').first();
  // The message of the previous search has to go first, or the wait after the next search would be
  // met by the old one.
  await notFound.waitFor({ state: 'detached' });
  // The search field is still open here, so the text goes straight into it without the button that
  // `find` presses.
  await page.getByPlaceholder('Search').fill(lacking);
  await page.keyboard.press('Enter');
  await notFound.waitFor();
  await cars(page).nth(1).waitFor();
  assert.equal(await page.getByPlaceholder('Search').inputValue(), lacking);
});

test('a directory loads its next page at the end, and keeps what it has without a network', async () => {
  const app = await openApp({ language: 'en' });
  const { page, context } = app;
  await openDirectory(page, 'en', 'showrooms');
  // The first page is already loaded, so going offline now makes the request for the second page
  // the one that fails.
  await context.setOffline(true);
  // Wheel events go to whatever is under the mouse, so it has to rest on the list before
  // scrolling.
  await companies(page).first().hover();
  const retry = page.getByText('Try again');
  while (!(await retry.isVisible())) {
    await page.mouse.wheel(0, 800);
    await page.waitForTimeout(50);
  }
  await context.setOffline(false);
  const again = page.waitForRequest('**/SearchDealers');
  await retry.click();
  await again;
  await retry.waitFor({ state: 'detached' });
  const pages = () => searches(app, 'SearchDealers').map((body) => body.PageNumber);
  // Page 1 came on opening, the first 2 failed offline, and the second 2 is the retry. A failed
  // load must neither skip a page nor start over.
  assert.deepEqual(pages().slice(0, 3), [1, 2, 2]);
  assert.ok(await companies(page).first().isVisible());

  // A refresh renews the next page too.
  const before = pages().length;
  const renewed = page.waitForResponse('**/SearchDealers');
  await page.getByRole('button', { name: 'Refresh' }).click();
  await renewed;
  await companies(page).first().hover();
  // At most 60 turns of 50 ms, so about three seconds of scrolling, ending early once two more
  // searches have been sent.
  for (let turn = 0; turn < 60 && pages().length < before + 2; turn++) {
    await page.mouse.wheel(0, 800);
    await page.waitForTimeout(50);
  }
  // Page 2 has to be requested again after the refresh. Reusing the copy loaded earlier would
  // leave this slice with the 1 alone.
  assert.deepEqual(pages().slice(before, before + 2), [1, 2]);
});

test('a banner of the showrooms narrows the list that it stands on', async () => {
  const { page } = await openApp({ language: 'en' });
  await openDirectory(page, 'en', 'showrooms');
  // The URL is tested first, so the body is parsed only for searches of dealers.
  const search = page.waitForRequest(
    (request) =>
      request.url().includes('SearchDealers') && request.postDataJSON().IsAccountLabelVerified === true,
  );
  await page.getByRole('link', { name: 'Banner 1' }).filter({ visible: true }).click();
  await search;
  await page.getByRole('button', { name: 'Remove Verified' }).waitFor();
});

test('the free zone keeps its own makes and its last filter section over a visit to a showroom', async () => {
  const { page, errors } = await openApp({ language: 'en' });
  const shown = (role: 'button' | 'tab', name: string | RegExp) =>
    page.getByRole(role, { name, exact: true }).filter({ visible: true });
  // The showroom's screen gets one make that exists nowhere else. If its data replaced those of
  // the free zone, the first make there would change.
  await page.route(/GetMobileScreenMeta.*ShowroomScreen/, (route) =>
    route.fulfill({ json: { makes: [{ MakeID: 999, MakeName: 'Of the showroom' }] } }),
  );
  // Reads the first visible checkbox of the open section, then presses Search to leave the
  // filters, so each call needs them opened beforehand.
  async function firstMake() {
    const name = await page.getByRole('checkbox').filter({ visible: true }).first().innerText();
    await shown('button', 'Search').last().click();
    return name;
  }
  await page.getByTestId('tab-More').click();
  const found = page.waitForResponse(/SearchAds/);
  await page.getByTestId('more-FREEZONE').click();
  const { ads } = await (await found).json();
  // The position of the ad in the answer is used as the position of its card, so the list must
  // show the ads in the order received.
  const ofShowroom = ads.findIndex((ad: { RoleID: number }) => ad.RoleID === 2);
  await shown('button', 'Filters').click();
  await shown('tab', /^Make/).click();
  await page.getByText('Date: Newest').waitFor({ state: 'detached' });
  const before = await firstMake();

  await cars(page).nth(ofShowroom).click();
  const loaded = page.waitForResponse(/GetMobileScreenMeta.*ShowroomScreen/);
  await page.getByTestId('seller').click();
  // Going back before the showroom's makes have arrived would prove nothing, as there would be
  // nothing yet to mix up.
  await loaded;
  await back(page);
  await page.getByTestId('seller').waitFor();
  await back(page);
  await shown('button', 'Filters').click();
  // The Make tab isn't clicked this time: the filters must reopen at that section by themselves
  // for the same name to be read.
  assert.equal(await firstMake(), before);
  assert.deepEqual(errors, []);
});
