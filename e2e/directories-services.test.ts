/*
 * Uses the directories of charging stations, workshops and road help from the menu, from the home
 * page and by link. The finder dialog or the address sets the filters, the list shows what was
 * found, and `searches` reads from the app's requests what the server was asked for. Comparing
 * both shows whether a filter was really sent and whether going back asked again. Position tests
 * steer the browser's permission through the context.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys, openApp, type App } from './app';

journeys();

const AQABA = { latitude: 29.53, longitude: 35.0 };

const providers = (page: Page) => page.getByTestId('provider').filter({ visible: true });
/**
 * A choice such as the city opens over the finder, so the last dialog is the one in use; when it
 * closes, the same call finds the finder again.
 */
const dialog = (page: Page) => page.getByRole('dialog').last();
const press = (page: Page, name: string) => dialog(page).getByRole('button', { name, exact: true }).click();
const found = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
const nearMe = (page: Page, name = 'Near by me') => page.getByRole('checkbox', { name });

/**
 * Gives the bodies in the order they were sent, so a search can be checked by its place in the
 * list.
 */
const searches = ({ sent }: App, route: string) =>
  sent.filter(({ path }) => path.endsWith(route)).map(({ body }) => body);

/** By the More menu, past the finder that greets there. */
async function openDirectory(page: Page, name: string) {
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText(name, { exact: true }).filter({ visible: true }).click();
  await press(page, 'Close');
}

test('the nearest charging station comes first once the position is known', async () => {
  const app = await openApp({ language: 'en' });
  const { page, context } = app;
  // Permission alone changes nothing: the first search still goes out without a position, until
  // the switch is pressed.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(AQABA);
  await openDirectory(page, 'Charge Locations');
  await press(page, 'Continue');
  await providers(page).filter({ hasText: 'Abdali' }).waitFor();

  await nearMe(page).click();
  // Both the station and its place matter here: Aqaba has to be first, not merely in the list.
  await providers(page).first().filter({ hasText: 'Aqaba' }).waitFor();
  await page.getByRole('checkbox', { name: 'Near by me', checked: true }).waitFor();
  const [all, near, ...others] = searches(app, 'GetChargingStation');
  assert.deepEqual([all.IsNearMe, all.Latitude], [false, null]);
  // A new order starts from page 1 again, or the nearest stations could be left out.
  assert.deepEqual([near.IsNearMe, near.Latitude, near.Longitude, near.PageNumber], [true, 29.53, 35, 1]);
  // Pressing the switch led to a single further search.
  assert.deepEqual(others, []);

  await nearMe(page).click();
  await providers(page).first().filter({ hasText: 'Abdali' }).waitFor();
  assert.deepEqual(app.errors, []);
});

test('a refused position says so, and the stations are there without it', async () => {
  const app = await openApp({ path: '/charging-station-listing?nearMe=1&open=1' });
  const { page, context } = app;
  await dialog(page).getByText('إذن الموقع').waitFor();
  await press(page, 'إلغاء');
  await providers(page).first().waitFor();
  const [first] = searches(app, 'GetChargingStation');
  // The link asked for both filters. Without a position the nearness is dropped, while the opening
  // hours still count.
  assert.deepEqual([first.IsNearMe, first.IsOpenNow], [false, true]);

  // Refused for good, then allowed: the same switch works.
  await context.grantPermissions([]);
  // Permissions are cleared first, so the dialog comes up again; the position is allowed while it
  // is open, and trying again from there is enough.
  await nearMe(page, 'بالقرب مني').click();
  await dialog(page).getByText('إذن الموقع').waitFor();
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(AQABA);
  await press(page, 'حاول مرة أخرى');
  await providers(page).first().filter({ hasText: 'العقبة' }).waitFor();
  assert.deepEqual(app.errors, []);
});

test('a link opens one workshop, the cross the whole list, and back keeps its place', async () => {
  const app = await openApp({ language: 'en', path: '/workshop/volt-electric-car-clinic-15' });
  const { page } = app;
  const box = page.getByPlaceholder('Search for workshops ..');
  await providers(page).filter({ hasText: 'Volt Electric Car Clinic' }).waitFor();
  assert.equal(await box.inputValue(), 'Volt Electric Car Clinic');
  assert.equal(await providers(page).count(), 1);
  // Searches with the box untouched, which now sends the name shown in it instead of the slug from
  // the link.
  await box.press('Enter');

  await page.getByRole('button', { name: 'Close' }).click();
  await found(page, '31 Workshops').waitFor();
  await providers(page).filter({ hasText: 'Seoul Auto Service' }).getByRole('link').click();
  await page.getByRole('heading', { name: 'Working hours' }).waitFor();
  await found(page, 'Hyundai').waitFor();
  await page.goBack();
  await found(page, '31 Workshops').waitFor();
  const names = searches(app, 'SearchWorkShop').map(({ CompanyName }) => CompanyName);
  // The slug of the link, the name from the box, and nothing after the cross. There is no fourth
  // search, so going back from a workshop used the list that was already there.
  assert.deepEqual(names, ['volt-electric-car-clinic-15', 'Volt Electric Car Clinic', null]);
  assert.deepEqual(app.errors, []);
});

test('road help is narrowed by service and city, opened, and shown whole again', async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await page.getByTestId('tab-Home').click();
  await page.getByRole('link', { name: 'Road Assistance' }).click();
  await dialog(page).getByText('Service Type').click();
  await dialog(page).getByRole('checkbox', { name: 'Battery boost' }).click();
  await press(page, 'Done');
  await dialog(page).getByText('City').click();
  await dialog(page).getByText('Irbid').click();
  await press(page, 'Search');

  await found(page, '1 Road Assistance Providers').waitFor();
  const last = searches(app, 'getRoadAssistance').at(-1);
  // Choices go out as texts of ids, here 302 for the battery boost and 3 for Irbid, and the page
  // as a number.
  assert.deepEqual([last.FilterServices, last.FilterCities, last.PageNO], ['302', '3', 1]);
  await providers(page).getByRole('link', { name: 'Irbid Road Angels' }).click();
  await page.getByRole('heading', { name: 'Irbid Road Angels' }).waitFor();
  await found(page, 'Fuel delivery').waitFor();
  await page.goBack();

  // The narrowed list is still there after back; only 'Clear all' brings the 16.
  await found(page, '1 Road Assistance Providers').waitFor();
  await page.getByText('Clear all').click();
  await found(page, '16 Road Assistance Providers').waitFor();
  assert.deepEqual(app.errors, []);
});

test('a link’s filters are in force, named in Filters, and gone after back', async () => {
  const app = await openApp({ language: 'en', path: '/workshop-listing?ServiceType=203&City=3' });
  const { page } = app;
  await found(page, '2 Workshops').waitFor();
  await page.getByRole('button', { name: 'Filters', exact: true }).filter({ visible: true }).click();
  // The ids in the address have to appear as names: 203 as 'Oil change' and 3 as 'Irbid'.
  await found(page, 'Oil change').waitFor();
  await found(page, 'Irbid').waitFor();
  await page.goBack();
  await found(page, '2 Workshops').waitFor();
  // The first back closed Filters, this one leaves the list. Opened from the menu afterwards, the
  // directory has all 31 workshops, so the link's filters didn't stay behind.
  await page.goBack();
  await openDirectory(page, 'Workshops');
  await found(page, '31 Workshops').waitFor();
  assert.deepEqual(app.errors, []);
});
