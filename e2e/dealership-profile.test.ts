/*
 * Signs in as a dealership and works on its profile and its ads. `openProfile` brings both tests
 * to the same starting point, and `press` and `openTab` act on visible elements only, as hidden
 * pages may hold the same names. The first test saves sections of the profile and reads them again
 * after a restart. The second takes one ad through its statuses, finding it by the car's name
 * because the texts on its card change.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { carName, journeys, openApp, signInByPhone, withName, type App } from './app';

journeys({ APPROVAL_SECONDS: '600' });

const shown = (page: Page, role: 'button' | 'tab' | 'heading', name: string | RegExp) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true }).first();
async function press(page: Page, name: string | RegExp) {
  const button = shown(page, 'button', name);
  // The page's head folds while it scrolls, and the button moves along.
  await button.scrollIntoViewIfNeeded();
  await button.click();
}
const openTab = (page: Page, name: string | RegExp) => shown(page, 'tab', name).click();
const cards = (page: Page) => page.getByTestId('own-ad').filter({ visible: true });

/** From the More tab, where a guest signs in first. */
async function openProfile(): Promise<App> {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await page.getByTestId('tab-More').click();
  await press(page, 'Sign in');
  await signInByPhone(page, '790000003');
  await shown(page, 'tab', 'Account').waitFor();
  return app;
}

test('a dealership changes its profile and finds it changed after a restart', async () => {
  const { page, url, sent, errors } = await openProfile();
  await openTab(page, 'Account');
  await press(page, 'Edit: General information');
  const name = page.getByLabel('Company name');
  // An empty name must be stopped by the form; the requests counted below show that nothing was
  // sent for it.
  await name.fill('');
  await press(page, 'Save: General information');
  await page.getByText('*Required').waitFor();
  await name.fill('Petra Star');

  // A refused save leaves the field open, with what was typed.
  await page.route('**/UpdateDealerProfile', (route) => route.fulfill({ status: 500 }), { times: 1 });
  await press(page, 'Save: General information');
  await page.getByText('something went wrong').waitFor();
  assert.equal(await name.inputValue(), 'Petra Star');

  // Two sections saved at once: the second save carries what the first has changed.
  await press(page, 'Edit: Work hours');
  await press(page, /^Friday/);
  await page.getByRole('checkbox', { name: 'OFF' }).click();
  await press(page, 'Save: General information');
  await press(page, 'Save: Work hours');
  // The Edit button returns only when the section is closed again, so this press also waits for
  // the save before the requests are read.
  await press(page, 'Edit: Work hours');
  const saves = sent.filter(({ path }) => path.endsWith('UpdateDealerProfile'));
  // Three requests: the refused one, the general information, and the work hours. The last has the
  // new name as well, so it doesn't put the old one back.
  assert.deepEqual(
    saves.map(({ body }) => body.CompanyName),
    ['Petra Star', 'Petra Star', 'Petra Star'],
  );
  // Friday is the last entry of the hours, and taking off the OFF mark makes it open.
  assert.equal(saves.at(-1)?.body.OfficeHours.at(-1).IsOpened, true);

  await page.goto(url);
  await page.getByTestId('tab-More').click();
  await page.getByText('My profile').filter({ visible: true }).first().click();
  await shown(page, 'heading', 'Petra Star').waitFor();
  await openTab(page, 'Account');
  assert.equal(await page.getByLabel('Company name').inputValue(), 'Petra Star');
  assert.deepEqual(errors, []);
});

test('an ad is sold, offered again and deleted, each time under its status', async () => {
  const { page, errors } = await openProfile();
  await openTab(page, /^Approved/);
  const card = cards(page).filter({ hasText: 'Deactivate' }).first();
  // The first locator is looked up anew at each use and would move to another ad once this one no
  // longer says 'Deactivate'. The name keeps hold of the same ad.
  const ad = withName(cards(page), await carName(card)).first();

  // A refusal is told, and the question stays.
  await page.route('**/ChangePostPublishStatus*', (route) => route.fulfill({ status: 500 }), { times: 1 });
  await ad.getByText('Deactivate').click();
  await press(page, 'Yes');
  await page.getByText('something went wrong').waitFor();
  // Works without opening the question again, and goes through because the route fails a single
  // time.
  await press(page, 'Yes');
  await page.getByText('Ad has been marked as sold').waitFor();

  // An exact match is needed, since 'Deactivate' contains the same letters and matching ignores
  // case otherwise.
  await ad.getByText('Activate', { exact: true }).click();
  await press(page, 'Re-publish car');
  // Offering an ad again doesn't approve it at once: it goes to Pending, and the page changes to
  // that tab.
  await page.getByRole('tab', { name: 'Pending (2)', selected: true }).waitFor();

  await ad.getByText('Delete', { exact: true }).click();
  await press(page, 'Delete Car');
  await page.getByRole('tab', { name: 'Deleted (1)', selected: true }).waitFor();
  // Deleting takes two rounds: the first moves the ad to Deleted, the second removes it from
  // there, after which the tab has no count.
  await ad.getByText('Delete', { exact: true }).click();
  await press(page, 'Delete Car');
  await page.getByRole('tab', { name: 'Deleted', exact: true, selected: true }).waitFor();
  assert.equal(await cards(page).count(), 0);
  assert.deepEqual(errors, []);
});
