import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page, Route } from 'playwright-core';

import { journeys, listedCars, openApp, openBuyList } from './app';

journeys();

const api = /\/api\//;
const tryAgain = (page: Page) => page.getByRole('button', { name: 'Try again' }).filter({ visible: true });

test('whatever comes in place of an answer, the list says so and loads when asked again', async () => {
  const { page, url, errors } = await openApp({ language: 'en' });
  const answers: Record<string, (route: Route) => Promise<void>> = {
    nothing: (route) => route.abort(),
    'an error': (route) => route.fulfill({ status: 500, json: { Message: 'An error has occurred.' } }),
    'a page': (route) => route.fulfill({ contentType: 'text/html', body: '<html>Sign in to this network' }),
    'an empty body': (route) => route.fulfill({ body: '' }),
  };
  for (const answer of Object.values(answers)) {
    await page.unroute(api);
    await page.route(api, answer);
    await page.goto(`${url}/freezone-cars`);
    await tryAgain(page).waitFor();
  }
  await page.unroute(api);
  await tryAgain(page).click();
  await listedCars(page).first().waitFor();
  assert.deepEqual(errors, []);
});

test('a sign-in that was opened without the server gets its dialling code by itself', async () => {
  const { page, url } = await openApp({ language: 'en' });
  await page.evaluate(() => localStorage.removeItem('root/mobileMetaReducer'));
  await page.route(api, (route) => route.abort());
  await page.goto(`${url}/my-cars`);
  await page.getByText('Welcome back!').waitFor();
  await page.unroute(api);
  await page.getByText('+962').waitFor();
});

test('unreadable copies of earlier data are passed over', async () => {
  const { page, errors } = await openApp({ language: 'en' });
  await page.getByRole('tab', { name: 'Main', selected: true }).waitFor();
  for (const copy of ['{"own":', '{"own":{},"same":{}}']) {
    await page.context().addInitScript((text) => {
      for (const name of ['homeReducer', 'buyReducer', 'mobileMetaReducer', 'getUserPermissionsReducer'])
        localStorage.setItem(`root/${name}`, text);
    }, copy);
    await page.reload();
    await openBuyList(page);
  }
  assert.deepEqual(errors, []);
});

test('a browser that refuses its storage still runs the app', async () => {
  const { page, errors } = await openApp({ firstStart: true });
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'indexedDB'])
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException('Denied', 'SecurityError');
        },
      });
  });
  await page.reload();
  await page.getByRole('button', { name: 'English' }).click();
  await page.getByText('Cars you can trust').waitFor();
  assert.deepEqual(errors, []);
});
