/*
 * Drives the shop for body parts in a real browser: parts are chosen on a drawing of the car,
 * priced, put into the cart and taken back. Both tests start with `openShop` and talk to the one
 * demo server that `journeys` starts. `once` replaces a single answer of that server, so a step
 * first fails and then, by the same click, gets through. The helpers that wait have to come before
 * those that read a state at once.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys } from './app';
import { button, openShop, press } from './shop';

journeys();

const area = (page: Page, id: number) => page.getByTestId(`area-${id}`).first();
/**
 * Reads the attribute once, without waiting for it to change: callers first wait for something
 * that shows that the page is up to date. A missing attribute counts as not lit.
 */
const isLit = (page: Page, name: string) =>
  button(page, name)
    .getAttribute('aria-pressed')
    .then((value) => value === 'true');
/**
 * Works as an assertion: if no visible element gets the text in time, the wait throws. A string
 * matches parts of texts, in upper or lower case.
 */
const says = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

/** The next request of this kind gets this answer. */
const once = (page: Page, path: string, answer: object) =>
  page.route(`**/${path}**`, (route) => route.fulfill(answer), { times: 1 });

test('a damaged bumper: from the drawing to its price and into the cart, past failing requests', async () => {
  const app = await openShop();
  const { page } = app;
  await press(page, 'Body');
  await button(page, 'Check price').waitFor();
  assert.equal(await button(page, 'Check price').isDisabled(), true);

  // The made-up answer has to be in place before the click that sends the request.
  await once(page, 'GetBodyPartsData', { status: 500 });
  await area(page, 12).click();
  await says(page, 'something went wrong');
  // An answer that succeeds with empty lists has a message of its own, unlike the failure above.
  await once(page, 'GetBodyPartsData', { json: { DamagePoints: [], DamagePointParts: [] } });
  await area(page, 12).click();
  await says(page, 'No record found');

  await area(page, 12).click();
  const picker = page.getByRole('dialog', { name: 'Front bumper' });
  await picker.getByText('Bumper cover').click();
  await picker.getByRole('checkbox', { name: 'Bumper cover (original)' }).click();
  await picker.getByRole('button', { name: 'Add parts' }).click();
  // `isLit` doesn't wait, so the sheet has to be gone before the areas are compared.
  await picker.waitFor({ state: 'detached' });
  assert.deepEqual([await isLit(page, 'Front bumper'), await isLit(page, 'Rear bumper')], [true, false]);

  // What was chosen stays, whatever the server says.
  await once(page, 'GetBodyPartsPrice', { status: 500 });
  await press(page, 'Check price');
  await says(page, 'something went wrong');
  await once(page, 'GetBodyPartsPrice', { json: { UserRemainingCount: 0, Error: 'No more prices today' } });
  await press(page, 'Check price');
  await says(page, 'No more prices today');
  await says(page, /inquiries: 0$/);
  assert.equal(await page.getByTestId('chosen-part').count(), 1);

  // The first of the three price requests that reaches the server: the two before were answered
  // here. So they can't use up inquiries there, and 4 are left at the end.
  await press(page, 'Check price');
  await says(page, '95 JD');
  // An answer with nothing but a message is a refusal: the button keeps its name "Add: …" and can
  // be pressed again.
  await once(page, 'AddItemCart', { json: { MessageEn: 'Sold out meanwhile' } });
  await press(page, 'Add: Bumper cover (original)');
  await says(page, 'Sold out meanwhile');
  await press(page, 'Add: Bumper cover (original)');
  await button(page, 'Added: Bumper cover (original)').waitFor();
  await press(page, '1 Items');
  await page.getByTestId('cart-row').getByText('Bumper cover (original)').waitFor();

  await page.goBack();
  await says(page, '95 JD');
  await page.goBack();
  await says(page, /inquiries: 4$/);
  assert.equal(await isLit(page, 'Front bumper'), true);
  assert.deepEqual(app.errors, []);
});

test('no more than five parts, and each can be taken back', async () => {
  const { page } = await openShop('790000003');
  await press(page, 'Body');
  // Waits until the sheet has closed: the next call looks for a dialog without a name and would
  // otherwise find the old one.
  const choose = async (id: number, names: string[]) => {
    await area(page, id).click();
    const picker = page.getByRole('dialog');
    for (const name of names) await picker.getByRole('checkbox', { name, exact: true }).click();
    await picker.getByRole('button', { name: 'Add parts' }).click();
    await picker.waitFor({ state: 'detached' });
  };
  await choose(12, ['Grille', 'Fog lamp']);
  await choose(3, ['Door handle', 'Door glass', 'Mirror']);
  // Two parts and three make five, so the click on a further area is refused before any part is
  // ticked.
  await area(page, 6).click();
  await says(page, 'Maximum five parts selection is allowed!!');

  await press(page, /^Edit: Mirror/);
  const picker = page.getByRole('dialog', { name: 'Front right door' });
  // The sheet opens with the chosen parts ticked, so this click takes the mirror out: five become
  // four, and removing the door glass leaves three.
  await picker.getByRole('checkbox', { name: 'Mirror' }).click();
  await picker.getByRole('button', { name: 'Add parts' }).click();
  await press(page, /^Remove: Door glass/);
  await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).click();
  await says(page, 'Part removed successfully.');
  assert.equal(await page.getByTestId('chosen-part').count(), 3);

  await press(page, 'Clear all');
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  // `first()` is looked up anew while waiting, so this ends only when no chosen part is left.
  await page.getByTestId('chosen-part').first().waitFor({ state: 'detached' });
  assert.equal(await isLit(page, 'Front bumper'), false);
});
