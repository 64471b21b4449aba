/*
 * Prepares the parts shop for other tests: openShop signs a guest in, stores a car through the API
 * and returns the app once the page shows that car.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { openApp, signInByPhone } from './app';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
export const press = (page: Page, name: string | RegExp) => button(page, name).first().click();

const camry = { MakeID: 39, ModelID: 3904, Year: 2018, FuelTypeID: 1, IsShowGarage: true };

/** A guest comes for parts, signs in and has a car in the garage. */
export async function openShop(phone?: string) {
  const app = await openApp({ language: 'en', path: '/parts' });
  const { page } = app;
  // Waits from before the sign-in, as the garage is asked for right after it. The headers of that
  // request let the test save a car as the same user.
  const loaded = page.waitForRequest('**/GetGarageCars');
  await signInByPhone(page, phone);
  const { authorization, appsecret } = (await loaded).headers();
  const saved = await page.request.post(`${app.url}/api/parts/saveGarageInfo`, {
    headers: { authorization, appsecret },
    data: camry,
  });
  assert.equal(saved.status(), 200);
  // The list was loaded before the car was saved, so the page has to be opened again.
  await page.goto(`${app.url}/parts`);
  await page.getByText('TOYOTA CAMRY 2018').filter({ visible: true }).waitFor();
  return app;
}
