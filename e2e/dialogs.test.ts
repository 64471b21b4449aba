import { test } from 'node:test';

import { journeys, openApp } from './app';

journeys();

test('a request without an answer can be left', async () => {
  const { page } = await openApp({ language: 'en' });
  await page.getByTestId('tab-More').click();
  await page.getByTestId('more-sign').click();
  await page.route(/api\/Account\//, () => {});
  await page.getByPlaceholder('Phone number').fill('790000001');
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  const waiting = page.getByRole('dialog', { name: 'Please wait' });
  await waiting.waitFor();
  await page.goBack();
  await waiting.waitFor({ state: 'detached' });
  await page.getByRole('tab', { name: 'More', selected: true }).waitFor();
});
