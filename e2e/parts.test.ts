/*
 * Orders parts through the cart while requests fail. The first journey loses the answers to a
 * quantity change and to the order itself; the second reloads the page and blocks reading the cart
 * before it orders with a password. Both end by checking that `app.errors` stayed empty.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys, type App, loseAnswer } from './app';
import { button, openShop, press } from './shop';

journeys();

const parts = (page: Page) => page.getByTestId('part').filter({ visible: true });
const cartRows = (page: Page) => page.getByTestId('cart-row').filter({ visible: true });
/**
 * Gives the requests themselves, matched by a part of their path.
 */
const sentTo = ({ sent }: App, path: string) => sent.filter((request) => request.path.includes(path));

test('brake pads for the own car are ordered once, though the answer gets lost', async () => {
  const app = await openShop();
  const { page } = app;
  await press(page, 'Spare parts');
  await press(page, 'Brakes');
  // Counts the whole document, hidden parts included, and waits until there are exactly three.
  await page.waitForFunction(() => document.querySelectorAll('[data-testid="part"]').length === 3);
  await press(page, 'Add: Front brake pads');
  await button(page, 'Added: Front brake pads').waitFor();
  await press(page, '1 Items');

  await loseAnswer(page, /AddRemoveCartItemQuantity/);
  await press(page, 'One more');
  await page.getByTestId('cart-totals').getByText('FREE').waitFor();
  // The fetch lets the server take the order, and the abort then hides its answer: the page sees a
  // failure although the order exists.
  await page.route('**/saveConfirmOrder**', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await press(page, /^Confirm Order/);
  await page.getByRole('dialog').getByText('Yes').click();
  await page.getByText(/Zorvik team will contact you/).waitFor();
  // The success message came without a second request for the order.
  assert.equal(sentTo(app, 'saveConfirmOrder').length, 1);

  // Back in the list of parts, nothing is in the cart any more.
  await page.getByTestId('header-back').last().click();
  await button(page, 'Add: Front brake pads').waitFor();
  assert.deepEqual(app.errors, []);
});

test('tyres by size wait in the cart over a restart and a failing server', async () => {
  const app = await openShop('790000003');
  const { page, url } = app;
  const choose = async (field: string, value: string) => {
    await press(page, field);
    await page.getByRole('dialog').getByText(value, { exact: true }).first().click();
  };
  await press(page, 'Tyres');
  await choose('Width', '205');
  await choose('Height', '60');
  await choose('Diameter', '15');
  await press(page, 'Search');
  // Index 3 is the fourth part, so at least four must have been found.
  await parts(page).nth(3).waitFor();
  assert.equal(await button(page, /^Out of stock/).isDisabled(), true);
  await press(page, /^Add:/);
  await button(page, /^Added:/).waitFor();

  // A full page load drops whatever the page held in memory, so the count of 1 has to come from
  // what was kept.
  await page.goto(`${url}/parts`);
  await button(page, 'View cart, 1').waitFor();
  // Fails each read of the cart until `unroute`; the row must appear all the same.
  await page.route('**/GetCartItems**', (route) => route.abort());
  await press(page, 'View cart, 1');
  await cartRows(page).first().waitFor();
  await page.unroute('**/GetCartItems**');
  await press(page, 'Refresh');
  // The size is put together from the three choices: 205, 60 and 15 give 205/60 R15.
  await cartRows(page).getByText('205/60 R15').waitFor();

  // Companies order with a password; a wrong one can be mended.
  await press(page, /^Confirm Order/);
  await page.getByRole('dialog').getByText('Yes').click();
  // A locator is looked up again at each use, so it also serves for the second attempt.
  const password = page.getByRole('dialog').getByRole('textbox');
  await password.fill('wrong');
  await page.getByRole('dialog').getByText('Confirm', { exact: true }).click();
  await page.getByText('Authentication Error').waitFor();
  await password.fill('demo1234');
  await page.getByRole('dialog').getByText('Confirm', { exact: true }).click();
  await page.getByRole('heading', { name: 'Tyres' }).last().waitFor();
  await press(page, 'Continue Shopping');
  await button(page, 'View cart, 1').waitFor({ state: 'hidden' });
  assert.deepEqual(app.errors, []);
});
