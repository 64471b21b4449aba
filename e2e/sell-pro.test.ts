/*
 * Walks a guest through a sale request that is handed over to the seller's service, in a real
 * browser. fillRequest brings the form to the point where just the photos are missing; the test
 * then lets uploads and the first sending fail and checks that nothing is lost or sent too early.
 * The requests recorded in sent are the evidence for what left the page, and errors must stay
 * empty to the end.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys, openApp, signInByPhone } from './app';

journeys();

/**
 * Screens left behind stay in the page, hence the filter for visible ones. With a pattern as the
 * name, exact has no effect.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** A picture of one pixel. */
const photo = {
  name: 'car.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

async function choosePhoto(page: Page, tile: string | RegExp, file = photo) {
  await button(page, tile).click();
  // The wait has to begin before the click, or the chooser could open unnoticed.
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByText('Upload from gallery').click(),
  ]);
  await chooser.setFiles(file);
}

/**
 * Returns once the upload has been answered. For a file that never gets that far, choosePhoto has
 * to be used alone, as this wait would not end.
 */
const storePhoto = (page: Page, tile: string | RegExp) =>
  Promise.all([page.waitForResponse('**/UploadImages'), choosePhoto(page, tile)]);

async function pick(page: Page, field: string, option: string | RegExp) {
  await page.getByRole('button', { name: field }).filter({ visible: true }).first().click();
  await page.getByRole('dialog').getByText(option, { exact: true }).first().click();
}

/** A guest comes from the Sell tab, signs in and tells all about the car. */
async function fillRequest() {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await page.getByTestId('tab-Sell').click();
  await page.getByTestId('package-2').click();
  await button(page, 'Continue').click();
  await button(page, 'Sell it for me').first().click();
  await signInByPhone(page);
  await button(page, 'Sell it for me').first().click();

  await page.getByLabel('VIN').fill('JTDBR32E720123456');
  // What the conditions mean can be read before one can be chosen.
  await button(page, 'Info').last().click();
  await page.getByText('The car is in a great condition').waitFor();
  await button(page, 'Close').click();
  await pick(page, 'Make', 'Toyota');
  await pick(page, 'Year', '2020');
  await pick(page, 'Model', /Corolla/);
  await pick(page, 'Car condition', 'Very Good');
  // Arabic digits for 9500. The field shows them as 9500 later on, and the request carries the
  // number.
  await page.getByLabel('Asking price').fill('٩٥٠٠');
  await pick(page, 'Car source', 'Agency');
  await page.getByLabel('Mileage').fill('48000');
  await page.getByRole('checkbox', { name: /I agree to the/ }).click();
  return app;
}

const requestsOf = ({ sent }: { sent: { path: string; body: any }[] }) =>
  sent.filter(({ path }) => path.endsWith('SaveSellRequest'));

test('a request with too few photos waits for them; a failed photo is tried again alone', async () => {
  const app = await fillRequest();
  const { page } = app;
  await storePhoto(page, 'Exterior 1');
  await button(page, 'Submit').click();
  await page.getByText('Please upload the exterior/interior images').first().waitFor();

  // Named and typed as a PNG, but its content is HTML. The tile then takes the complaint into its
  // name, by which the next line finds it to choose another file.
  await choosePhoto(page, 'Exterior 2', { ...photo, buffer: Buffer.from('<html>no picture</html>') });
  await storePhoto(page, /^Exterior 2\. This file is not a picture/);
  await storePhoto(page, 'Interior 1');
  await page.route('**/UploadImages', (route) => route.abort());
  await choosePhoto(page, 'Interior 2');
  const failed = button(page, /^Interior 2\. The file was not uploaded/);
  await failed.waitFor();
  await page.unroute('**/UploadImages');
  // Tapping the failed tile uploads the same file again: no chooser is opened here.
  await Promise.all([page.waitForResponse('**/UploadImages'), failed.click()]);
  // The refused Submit above must not have sent anything.
  assert.deepEqual(requestsOf(app), []);

  // The server fails once: all stays, and the second try sends one request.
  await page.route('**/SaveSellRequest', (route) => route.fulfill({ status: 500 }), { times: 1 });
  await Promise.all([page.waitForResponse('**/SaveSellRequest'), button(page, 'Submit').click()]);
  assert.equal(await page.getByLabel('Asking price').inputValue(), '9500');
  await button(page, 'Submit').click();
  await page.getByText('Your car request for Tarv Pro has been submitted successfully').waitFor();

  // The first entry is the request that was answered with 500, so the second is the one that went
  // through.
  const [, { body }] = requestsOf(app);
  assert.equal(requestsOf(app).length, 2);
  assert.equal(body.askingPriceMax, 9500);
  assert.equal(body.CarConditionName, 'Very Good');
  // Two exterior and two interior photos fill the four sides. Four different names prove that no
  // photo was lost or used twice, even after the failed uploads.
  const photos = ['Front', 'Right', 'Back', 'Left'].map((side) => body[`Vehicle${side}EncryptedName`]);
  assert.equal(new Set(photos.filter(Boolean)).size, 4);
  assert.deepEqual(app.errors, []);

  // Back from the success page, the form has to be empty again, or the same car could be sent once
  // more.
  await page.getByTestId('header-back').last().click();
  assert.equal(await page.getByLabel('Asking price').inputValue(), '');
});
