/*
 * Turns inspection reports, or a VIN alone, into ads and checks what is sent when the ad is saved.
 * The helpers go through the steps in order: open the entry as a guest and sign in, name the car,
 * set the price, go through the pictures, publish. On the way the tests put in wrong numbers,
 * failed connections and an ended sign-in, and expect that what was entered is kept. The first
 * test goes on to the buyer's side and compares the report there with the one that was sent.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys, listedCars, openApp, openBuyList, signInByPhone } from './app';

// The first test waits a little longer than these two seconds before it looks for its ad.
journeys({ APPROVAL_SECONDS: '2' });

/**
 * Takes the last visible match, as a dialog or a later screen can repeat a name. Exact names keep
 * 'Save' from finding 'Save as draft'.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true });
/**
 * Matches part of a text and takes the first, so a few words of a message are enough.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

/** From the sell tab to the first step, as a guest who signs in on the way. */
async function openEntry(page: Page, phone: string) {
  // Replaces the path and keeps the host and port that the app was opened on.
  await page.goto(new URL('/sell-post/x', page.url()).href);
  await signInByPhone(page, phone);
  await field(page, 'VIN').waitFor();
}

async function nameReport(page: Page, number: string, vin: string) {
  await field(page, 'Gradix report number').fill(number);
  await field(page, 'VIN').fill(vin);
  const terms = page.getByRole('checkbox', { name: /I agree/ }).filter({ visible: true });
  // The box may be ticked from an earlier attempt; another click would take the consent away.
  if (!(await terms.isChecked())) await terms.click();
  await button(page, 'Next').click();
}

/**
 * The first button names what is to happen with the ad, and 'Save' in the next step completes it.
 */
async function publish(page: Page, name = 'Publish') {
  await button(page, name).click();
  await button(page, 'Save').click();
}

/** How many scores, columns, pictures, notes and records a report has. */
const sizesOf = (report: Record<string, unknown[]>) =>
  ['Scores', 'SheetColumns', 'Gallery', 'Notes', 'Records'].map((list) => report[`Report${list}`].length);

/**
 * Starts afresh from the main page, so the list is asked for again. What it returns is a locator,
 * looked up when it is used.
 */
async function newestCars(page: Page) {
  await page.goto(new URL('/', page.url()).href);
  await openBuyList(page);
  await button(page, 'Sort by').click();
  await page.getByText('Date: Newest').click();
  await page.getByText('Search', { exact: true }).last().click();
  return listedCars(page);
}

test('a report becomes an ad that search finds; wrong numbers and a lost line cost nothing', async () => {
  const { page, sent, errors } = await openApp({ language: 'en' });
  await openEntry(page, '790000001');
  await nameReport(page, '820099', 'JTNB11HK5K3000001');
  await shown(page, 'Gradix serial number not found').waitFor();
  // The request fails in the browser, as without a connection, until the rule is removed below.
  await page.route('**/CheckGradixReportDuplication*', (route) => route.abort());
  await nameReport(page, '820001', 'JTNB11HK5K3000001');
  await shown(page, 'something went wrong').waitFor();
  await page.unroute('**/CheckGradixReportDuplication*');
  // The sign-in has ended meanwhile.
  await page.route('**/CheckGradixReportDuplication*', (route) => route.fulfill({ status: 401, json: {} }), {
    times: 1,
  });
  await button(page, 'Next').click();
  await signInByPhone(page);
  // Pressed without filling in anything again: the number and the VIN have to outlast the sign-in.
  await button(page, 'Next').click();

  await field(page, 'Price').fill('17350');
  await button(page, 'Next').click();
  await button(page, 'Continue').click();
  // A removed picture is a change that must last when the steps are left and entered again.
  await button(page, 'Remove Front').click();
  await button(page, 'Next').click();

  // Back to the details and forth again: all is as it was.
  await page.getByRole('tab', { name: '2. Details' }).filter({ visible: true }).click();
  assert.equal(await field(page, 'Price').inputValue(), '17350');
  await button(page, 'Next').click();
  // count() doesn't wait. Once the right picture is there the pictures are drawn, and a missing
  // front one really is missing.
  await button(page, 'Remove Right').waitFor();
  assert.equal(await button(page, 'Remove Front').count(), 0);
  await button(page, 'Next').click();

  // It arrives, its answer doesn't.
  await page.route('**/SaveAd', async (route) => {
    // The ad is saved on the server while the page sees a failed connection.
    await route.fetch();
    await route.abort();
  });
  await publish(page);
  await shown(page, /not been sent yet/).waitFor();
  // The rule still holds, so another SaveAd would lose its answer too. The app can report success
  // only by finding out that the first one arrived.
  await publish(page);
  await shown(page, 'Ad posted successfully').waitFor();
  const ads = sent.filter(({ path }) => path.endsWith('SaveAd'));
  const [{ body: ad }] = ads;
  assert.equal(ads.length, 1);
  // Published ads go out with status 15; the draft in the last test has 38. The price was typed as
  // text and is sent as a number.
  assert.deepEqual([ad.GradixSerialNumber, ad.Price, ad.StatusID], ['820001', 17350, 15]);
  // In the order of sizesOf: 46 scores, 29 columns, 15 pictures, 8 notes and 2 records.
  assert.deepEqual(sizesOf(ad.GradixReport), [46, 29, 15, 8, 2]);

  // Longer than the approval time of two seconds set at the top.
  await page.waitForTimeout(2500);
  const cars = await newestCars(page);
  // Buyers get the report that was sent.
  const report = page.waitForResponse(/getGradixPostReport/);
  // Finds the ad by its price, which the list shows with a comma.
  await cars.filter({ hasText: '17,350' }).first().click();
  await button(page, 'See TARV Inspection report').click();
  // The whole report is compared, not just its sizes.
  assert.deepEqual((await (await report).json()).GradixReport, ad.GradixReport);
  assert.deepEqual(errors, []);
});

test('a report that is too old offers the newer one', async () => {
  const { page, sent, errors } = await openApp({ language: 'en' });
  await openEntry(page, '790000001');
  await nameReport(page, '820002', 'KMHL14JA8LA000002');
  await shown(page, 'Report is 30 days old!').waitFor();
  // Skipping leaves the old report in place at first; the newer one is then fetched from within
  // the listing.
  await button(page, 'Skip').click();
  await button(page, 'Get new report data').click();
  // The last visible field of that name is the one for the new report.
  await field(page, 'Gradix report number').last().fill('820012');
  // The new inspection took other photos.
  await page.route('**/GetGradixedCar*820012*', async (route) => {
    const response = await route.fetch();
    const car = await response.json();
    // Drops the first two pictures of the gallery and keeps the rest of the answer, status and
    // headers included. The picture that comes first is then another one.
    await route.fulfill({ response, json: { ...car, Gallery: car.Gallery.slice(2) } });
  });
  await button(page, 'Get report').click();
  await button(page, 'Get report').waitFor({ state: 'hidden' });
  // The old one's offer is gone; its control on the card stays.
  await page.waitForFunction(
    () => document.querySelectorAll('[aria-label="Get new report data"]').length === 1,
  );
  await field(page, 'Price').fill('12100');
  await button(page, 'Next').click();
  await button(page, 'Continue').click();
  await button(page, 'Next').click();
  await publish(page);
  await shown(page, 'Ad posted successfully').waitFor();
  const ad = sent.findLast(({ path }) => path.endsWith('SaveAd'))?.body;
  assert.equal(ad.GradixSerialNumber, '820012');
  // None of the five lists may have been lost in the change of reports.
  assert.ok(!sizesOf(ad.GradixReport).includes(0));
  // The first picture of the ad comes from the shortened gallery, so the pictures were replaced
  // along with the number.
  assert.match(ad.AdImages[0].EncryptedName, /rear/);
  assert.deepEqual(errors, []);
});

test('a dealership lists a new car by its VIN and saves it as a draft', async () => {
  const { page, sent, errors } = await openApp({ language: 'en' });
  await openEntry(page, '790000003');
  // A new car is named by its VIN alone, without a report number.
  await page.getByRole('radio', { name: 'VIN (new)' }).click();
  await field(page, 'VIN').fill('W1KAF4GB5RR000005');
  await page.getByRole('checkbox', { name: /I agree/ }).click();
  await button(page, 'Next').click();
  // Back at the first step it is still a new car.
  await button(page, 'Previous').click();
  await button(page, 'Confirm').click();
  // A hidden report field is the sign that the choice of a new car was kept.
  await field(page, 'Gradix report number').waitFor({ state: 'hidden' });
  await button(page, 'Next').click();
  await field(page, 'Price').fill('61000');
  await button(page, 'Next').click();
  await button(page, 'Continue').click();
  await shown(page, 'Cover images').waitFor();
  await button(page, 'Next').click();
  await publish(page, 'Save as draft');
  await shown(page, 'saved as draft successfully').waitFor();
  const ad = sent.findLast(({ path }) => path.endsWith('SaveAd'))?.body;
  // The VIN, the mark for a new car and the status of a draft all have to be in the one request.
  assert.deepEqual([ad.ReportVin, ad.IsGradixedNew, ad.StatusID], ['W1KAF4GB5RR000005', true, 38]);
  assert.equal(ad.Features.length, 16);
  assert.deepEqual(errors, []);
});
