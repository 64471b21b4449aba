/*
 * Follows a user's garage from an empty list to a car that is added, valued, changed and deleted,
 * and then on a slow and on a failing network. The helper fillCar answers the form through pick,
 * which opens one sheet at a time over it. Requests are aborted, refused or held back at chosen
 * moments, and the list of sent requests shows whether a save really went out. Each test signs in
 * by phone before it touches the garage.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { hold, journeys, openApp, signInByPhone } from './app';

journeys();

/**
 * The exact option counts for strings only; Playwright ignores it when the name is a pattern.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const cars = (page: Page) => page.getByTestId('garage-car').filter({ visible: true });

/** Opens a sheet over the form; the form is out of reach until it has gone. */
async function pick(page: Page, field: string | RegExp, option: string) {
  const form = page.getByRole('dialog', { name: /(Add new|Update) car/ });
  // A string matches any part of the label, so 'Model' also finds a button that reads 'Model,
  // Corolla'.
  await form.getByRole('button', { name: field }).click();
  // The form is a dialog too and stays open underneath, so the sheet is found as the dialog whose
  // name doesn't begin like the form's.
  const sheet = page.getByRole('dialog', { name: /^(?!Add new car|Update car)/ });
  await sheet.getByRole('button', { name: option, exact: true }).first().click();
  await sheet.waitFor({ state: 'detached' });
}

async function fillCar(page: Page, vin: string) {
  await pick(page, 'Make', 'Toyota');
  await pick(page, 'Year', '2020');
  await pick(page, 'Model', 'Corolla');
  await pick(page, 'Fuel type', 'Hybrid');
  // The label can match more than the input itself, and fill needs exactly one element.
  await page.getByLabel('Mileage').and(page.locator('input')).fill('45,000');
  await page.getByLabel('VIN').and(page.locator('input')).fill(vin);
  await page.getByLabel('Registration number').and(page.locator('input')).fill('1234567890');
}

test('a guest signs in, adds a car, sees its fees and value, changes it and takes it out', async () => {
  const { page, sent, errors } = await openApp({ language: 'en' });
  await page.getByRole('link', { name: 'My Car' }).click();
  await signInByPhone(page);
  await page.getByText('MY CARS').waitFor();
  await button(page, 'Market Value').click();
  await page.getByText('Please add or select a car to continue').waitFor();

  await tab(page, 'Cars').click();
  await button(page, 'Add new car').click();
  // Typed with 18 characters, but only 16 without the hyphen and the space. The message about 17
  // shows that separators don't count.
  await fillCar(page, 'JTD-KB20U 89351240');
  await page.getByText('minimum 17 characters required').waitFor();
  await button(page, 'Add').click();
  assert.equal(sent.filter(({ path }) => path.endsWith('saveGarageInfo')).length, 0);

  // Neither a failed save nor an ended sign-in loses what was typed.
  await page.getByLabel('VIN').and(page.locator('input')).fill('JTDKB20U893512409');
  // The three presses of Add meet a dead network, an ended sign-in and at last the real server.
  // Each route serves one request, so the form is filled only once for all three.
  await page.route('**/saveGarageInfo', (route) => route.abort(), { times: 1 });
  await button(page, 'Add').click();
  await page.getByText('check your internet connection').waitFor();
  await page.route('**/saveGarageInfo', (route) => route.fulfill({ status: 401, json: {} }), { times: 1 });
  await button(page, 'Add').click();
  await signInByPhone(page);
  await button(page, 'Add').click();
  await page.getByText('Your car has been added to the garage.').waitFor();
  await cars(page).getByText('2020 Toyota').waitFor();

  await button(page, 'Services').click();
  await page.getByText('TOYOTA COROLLA 2020').waitFor();
  await button(page, 'License fees').click();
  await page.getByText('127 JD').waitFor();
  await button(page, 'Close').click();
  await button(page, 'Market Value').click();
  // Both ends of the range need four digits or more. The optional \W on each side lets through one
  // character that is no letter or digit.
  await page.getByText(/^\W?\d{4,} - \d{4,}\W? JD$/).waitFor();
  await button(page, 'Close').click();

  await tab(page, 'Cars').click();
  await button(page, 'Edit').click();
  // Nobody typed this capacity; the app found it for the model. Waiting for it also makes sure
  // that the form is ready before the year changes.
  await button(page, 'Engine capacity, 1800').waitFor();
  await pick(page, 'Year, 2020', '2021');
  // The model is picked again because the year above it has changed.
  await pick(page, 'Model', 'Corolla');
  // The engine tells the fuel.
  await pick(page, 'Engine capacity', '1800 Hybrid');
  await button(page, 'Fuel type, Hybrid').waitFor();
  await button(page, 'Update').click();
  await page.getByText('Updated successfully').waitFor();
  await cars(page).getByText('2021 Toyota').waitFor();
  // An update must replace the car, not add a second one.
  assert.equal(await cars(page).count(), 1);

  await button(page, 'Delete').click();
  // The car's own button bears the same name; the last one is in the confirmation.
  await button(page, 'Delete').last().click();
  await page.getByText('Your garage is empty').waitFor();
  assert.deepEqual(errors, []);
});

test('on a slow network the form opens with its lists, keeps what was typed and saves at the first press', async () => {
  // Starts on a plain image, so that the hold is in place before the app asks for its lists.
  const { page, url, sent, errors } = await openApp({ language: 'en', path: '/icon.svg' });
  const letListsGo = await hold(page, /GetMobileMetaData/);
  await page.goto(`${url}/my-cars`);
  await signInByPhone(page, '790000003');
  await tab(page, 'Cars').click();
  await button(page, 'Add new car').click();
  // The form opens at once and shows that it waits, instead of holding back the press.
  await page.getByRole('dialog').getByLabel('Please wait').waitFor();
  letListsGo();

  const letSeriesGo = await hold(page, /getVehicleSeries\?/);
  await pick(page, 'Make', 'Toyota');
  await pick(page, 'Year', '2020');
  await pick(page, 'Model', 'Corolla');
  // While the series are held there is no list to pick from, so the capacity is a text input. Once
  // they arrive it turns into a button, which must still show the typed 1800.
  const capacity = page.getByLabel(/^Engine capacity/).and(page.locator('input'));
  await capacity.fill('1800');
  letSeriesGo();
  await pick(page, 'Fuel type', 'Hybrid');
  await button(page, 'Engine capacity, 1800').waitFor();
  await page.getByLabel('Mileage').and(page.locator('input')).fill('45000');
  await page.getByLabel('VIN').and(page.locator('input')).fill('JTDKB20U893512410');
  await page.getByLabel('Registration number').and(page.locator('input')).fill('1234567890');
  await button(page, 'Add').click();
  await page.getByText('Your car has been added to the garage.').waitFor();

  const letKnownGo = await hold(page, /getVehicleSeries\?/);
  await button(page, 'Edit').click();
  await button(page, 'Update').click();
  await page.locator('[aria-busy="true"]').filter({ visible: true }).first().waitFor();
  // The one save so far is that of Add. Update has been pressed but waits for the series.
  assert.equal(sent.filter(({ path }) => path.endsWith('saveGarageInfo')).length, 1);
  letKnownGo();
  await page.getByText('Updated successfully').waitFor();
  // Update isn't pressed again: the waiting press saves by itself after the release, with the
  // capacity intact.
  assert.equal(sent.findLast(({ path }) => path.endsWith('saveGarageInfo'))?.body.EngineCapacity, '1800');
  assert.deepEqual(errors, []);
});

test('a garage that can’t be loaded says so and comes when asked again', async () => {
  // The first visit is only for signing in; the failure is staged for the second, which loads the
  // app anew.
  const { page, url, errors } = await openApp({ language: 'en', path: '/my-cars' });
  await signInByPhone(page);
  await page.getByText('MY CARS').waitFor();
  // Without a limit of times the failure lasts until unroute, so a retry by the app itself can't
  // hide it.
  await page.route('**/GetGarageCars', (route) => route.fulfill({ status: 500, json: {} }));
  await page.goto(`${url}/my-cars`);
  await tab(page, 'Cars').click();
  await button(page, 'Try again').waitFor();
  await page.unroute('**/GetGarageCars');
  await button(page, 'Try again').click();
  await page.getByText('Your garage is empty').waitFor();
  assert.deepEqual(errors, []);
});
