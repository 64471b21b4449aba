/*
 * Leaves the comparison while its data is still awaited, then lets the answer come. The held
 * request keeps the waiting dialog open long enough to go back, and its release must neither move
 * the user from Main nor open a dialog.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { journeys, openApp } from './app';

journeys();

test('a wait without an answer can be left, and its late answer moves nothing', async () => {
  const { page } = await openApp({ language: 'en' });
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => (answer = resolve));
  await page.route(/GetCarCompareMeta/, async (route) => {
    await isAnswered;
    // The page may have dropped the request by then, and continuing it would throw.
    await route.continue().catch(() => {});
  });
  await page.getByText('Compare', { exact: true }).click();
  await page.getByRole('dialog', { name: 'Note' }).getByRole('button', { name: 'Close' }).click();
  await page.getByText('Add Car').first().click();
  const waiting = page.getByRole('dialog', { name: 'Please wait' });
  await waiting.waitFor();
  await page.goBack();
  await waiting.waitFor({ state: 'detached' });
  const home = page.getByRole('tab', { name: 'Main', selected: true });
  await home.waitFor();
  answer();
  // Something that must not happen can't be waited for, so the late answer gets half a second to
  // do harm.
  await page.waitForTimeout(500);
  assert.ok(await home.isVisible());
  assert.equal(await page.getByRole('dialog').count(), 0);
});
