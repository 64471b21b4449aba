/*
 * Sells cars through the steps of an ad, as a private user and as a showroom, from the Sell tab to
 * the published ad. writeAd, addPhotos and publish each take over where the one before ended, so
 * they have to run in that order, with a tap on Next between the first two. The tests break single
 * requests or end the sign-in at a chosen moment, then compare what was typed and what was sent.
 * The ID in AIPostCaseID tells a repeated ad from a new one.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { hold, journeys, listedCars, openApp, openBuyList, signInByPhone } from './app';

// The first test waits 2500 ms after publishing, a little longer than these two seconds. The two
// numbers belong together.
journeys({ APPROVAL_SECONDS: '2' });

/**
 * The last match is taken, as screens further back can have a visible button of the same name.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const field = (page: Page, name: string) => page.getByRole('textbox', { name }).filter({ visible: true });

/** Each choice opens a field's sheet and takes one of its rows. */
async function choose(page: Page, choices: Record<string, string>) {
  // Runs in the order in which the fields are written. That matters where one choice decides the
  // rows of the next, as Make does for Model.
  for (const [name, option] of Object.entries(choices)) {
    await button(page, name).click();
    await page.getByRole('dialog').getByText(option, { exact: true }).last().click();
    // A filled field carries its value in its name, such as "Make, Kia". Waiting for it makes sure
    // that the choice has arrived before the next sheet opens.
    await button(page, `${name}, ${option}`).waitFor();
  }
}

async function addPhoto(page: Page, tile: string) {
  // A picture of the page as it stands, so each photo is a real PNG without a file on disk.
  const picture = { name: 'photo.png', mimeType: 'image/png', buffer: await page.screenshot() };
  await button(page, tile).click();
  await button(page, 'Continue').click();
  // Not awaited yet: the wait must be running before the click that opens the chooser.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Upload from gallery').click();
  await (await chooser).setFiles(picture);
  // This button stands for a photo that has been taken over, so the tiles are filled one after
  // another.
  await button(page, `Remove ${tile}`).waitFor();
}

/**
 * Five photos, the number that AdImages must have in the end. Mileage is a photo tile here and a
 * text field in an earlier step.
 */
const SIDES = ['Front', 'Right', 'Rear', 'Left', 'Mileage'];

async function addPhotos(page: Page) {
  await button(page, 'Continue').click();
  for (const side of SIDES) await addPhoto(page, side);
  await button(page, 'Rearrange Photos').waitFor();
  await button(page, 'Next').click();
}

/**
 * Publish opens the dialog for the number, and Save in it sends the ad. The dialog fades slowly,
 * so callers that go on at once have to wait until it is gone.
 */
async function publish(page: Page) {
  await button(page, 'Publish').click();
  await button(page, 'Save').click();
}

/** From the sell tab to the last step, as the demo's private user who is not signed in yet. */
async function writeAd(page: Page, car: Record<string, string>) {
  await page.getByTestId('tab-Sell').click();
  await button(page, 'Continue').click();
  await signInByPhone(page);
  await button(page, 'Continue').click();
  await button(page, 'Next').click();
  // Arabic digits for 24500, which is expected as a number in the ad.
  await field(page, 'Price').fill('٢٤٥٠٠');
  await choose(page, car);
  await field(page, 'Mileage').fill('31000');
  // The fuel type is left out: for the electric car it is filled in without a choice.
  await choose(page, { Transmission: 'Automatic', 'Exterior color': 'White', 'Interior color': 'Black' });
}

const electric = { Make: 'Kia', Year: '2022', Model: 'EV6', City: 'Amman' };

test('a guest signs in, sells an electric car with photos and finds it among the cars', async () => {
  const { page, sent, errors } = await openApp({ language: 'en' });
  await writeAd(page, electric);
  // A VIN that another ad has is taken back.
  await page.route('**/CheckGradixReportDuplication*', (route) =>
    route.fulfill({ status: 400, json: { Message: 'Vin number already exists' } }),
  );
  await field(page, 'VIN').fill('KNAC381AFN5000001');
  // Leaving the VIN field starts the check for duplicates.
  await field(page, 'Mileage').click();
  await page.getByText('VIN number already exists').waitFor();
  assert.equal(await field(page, 'VIN').inputValue(), '');

  await button(page, 'Next').click();
  await addPhotos(page);
  await publish(page);
  await page.getByText('Ad posted successfully').waitFor();
  const ad = sent.findLast(({ path }) => path.endsWith('SaveAIPost'))?.body;
  // The price goes out as a number but the mileage as text. FuelTypeID was never chosen by hand.
  assert.deepEqual([ad.Price, ad.Mileage, ad.FuelTypeID, ad.AdImages.length], [24500, '31000', 3, 5]);
  // An electric car has no engine size, and the second field belongs to cars sold duty free.
  // Neither may be sent, not even empty.
  assert.ok(!('EnginePowerCC' in ad) && !('PriceOnRoad' in ad));

  await page.waitForTimeout(2500);
  // Loads the app anew, so the ad in the list comes from the server and not from what the page
  // remembers.
  await page.goto(new URL('/', page.url()).href);
  await openBuyList(page);
  await button(page, 'Sort by').click();
  await page.getByText('Date: Newest').click();
  await page.getByText('Search', { exact: true }).last().click();
  // Model and price together pick out this ad, as other cars of the same model may be listed.
  const newest = listedCars(page).filter({ hasText: 'EV6' }).filter({ hasText: '24,500' }).first();
  await newest.locator('img[src*="/uploads/"]').waitFor();
  await newest.click();
  await page.locator('img[src*="/uploads/"]').filter({ visible: true }).first().waitFor();
  assert.deepEqual(errors, []);
});

test('an ad whose answer was lost is sent again as the same one; nothing has to be typed twice', async () => {
  const { page, sent, errors, endSignIn } = await openApp({ language: 'en' });
  await writeAd(page, electric);
  await button(page, 'Next').click();
  await addPhotos(page);

  // Fails a step that comes before the ad itself, so this first try sends no SaveAIPost.
  await page.route('**/GetLabToken*', (route) => route.fulfill({ status: 500, json: {} }));
  await publish(page);
  await page.getByText('not been sent yet').waitFor();
  await page.unroute('**/GetLabToken*');

  // The server gets the ad; its answer gets lost.
  await page.route('**/SaveAIPost', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await publish(page);
  await page.getByText('not been sent yet').waitFor();
  await page.unroute('**/SaveAIPost');

  // The sign-in ends meanwhile: the ad waits under the new one.
  await endSignIn();
  await publish(page);
  await page.getByText('Authorization has been denied').waitFor();
  // The dialog for the number has one too until it has faded.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await signInByPhone(page);
  await publish(page);
  await page.getByText('Ad posted successfully').waitFor();
  const ads = sent.filter(({ path }) => path.endsWith('SaveAIPost'));
  // Publish was pressed four times. The token failed the first time and the sign-in was denied the
  // third, so SaveAIPost went out twice: the one whose answer was lost and the last.
  assert.equal(ads.length, 2);
  // One ID for both, by which the second can be known as the same ad.
  assert.equal(new Set(ads.map(({ body }) => body.AIPostCaseID)).size, 1);
  assert.deepEqual(errors, []);
});

test('another car that is typed into the steps of a published ad is a new ad', async () => {
  const { page, sent } = await openApp({ language: 'en' });
  await writeAd(page, electric);
  await button(page, 'Next').click();
  await addPhotos(page);
  // The ad stays on its way until letGo is called, which leaves time to go back to the photos.
  const letGo = await hold(page, /SaveAIPost/);
  await Promise.all([page.waitForRequest(/SaveAIPost/), publish(page)]);
  // The dialog for the number takes the way back until it has faded.
  await page
    .getByRole('button', { name: 'Save', exact: true, includeHidden: true })
    .waitFor({ state: 'detached' });
  await page.goBack();
  await button(page, 'Rearrange Photos').waitFor();
  letGo();
  // The success is told although the user has left the last step meanwhile.
  await page.getByText('Ad posted successfully').waitFor();

  await button(page, 'Previous').click();
  await field(page, 'Mileage').fill('88000');
  await button(page, 'Next').click();
  await button(page, 'Rearrange Photos').waitFor();
  await button(page, 'Next').click();
  // The message of the first ad is no proof for the second, so the answer itself is awaited.
  await Promise.all([page.waitForResponse(/SaveAIPost/), publish(page)]);
  const ads = sent.filter(({ path }) => path.endsWith('SaveAIPost'));
  // With the first ad published, the changed mileage makes this another car, which needs an ID of
  // its own.
  assert.equal(new Set(ads.map(({ body }) => body.AIPostCaseID)).size, 2);
});

test('a series or a VIN check that got no answer is asked for again, and erases nothing', async () => {
  const { page, sent, errors, endSignIn } = await openApp({ language: 'en' });
  const count = (name: string) => sent.filter(({ path }) => path.includes(name)).length;
  // Fails one request for the series and lets the next through.
  await page.route('**/getVehicleSeries?*', (route) => route.abort(), { times: 1 });
  await writeAd(page, electric);
  // A request without an answer says nothing about the series, so the list must not be called
  // empty.
  assert.equal(await page.getByText('Series not found').count(), 0);

  const vin = field(page, 'VIN');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await endSignIn();
  await vin.fill('KNAC381AFN5000009');
  await vin.blur();
  // The check ran into the ended sign-in and brought up the dialog. The fuel type that appears
  // afterwards shows that signing in was enough to have the VIN looked at.
  await signInByPhone(page);
  await button(page, 'Fuel type, Electric').waitFor();
  assert.equal(await vin.inputValue(), 'KNAC381AFN5000009');

  await page.route('**/CheckGradixReportDuplication*', (route) => route.abort(), { times: 1 });
  const isAsked = page.waitForRequest('**/CheckGradixReportDuplication*');
  await vin.click();
  await vin.blur();
  // The failure has to hit the check started by leaving the field. Next pressed earlier could use
  // it up.
  await isAsked;
  await button(page, 'Next').click();
  await button(page, 'Continue').waitFor();
  // The series were asked for twice, the aborted request and its repeat. Exact counts also catch
  // an app that goes on asking without end.
  assert.deepEqual([count('getVehicleSeries?'), count('CheckGradixReportDuplication')], [2, 3]);
  assert.deepEqual(errors, []);
});

test('a showroom sells a car duty free', async () => {
  const { page, sent, errors } = await openApp({ language: 'en' });
  await page.getByTestId('tab-Sell').click();
  await button(page, 'Continue').click();
  // Signs in with the number of a showroom, which gets other steps than the private user.
  await signInByPhone(page, '790000002');
  await page.getByTestId('car-status-2').filter({ visible: true }).click();
  await button(page, 'Next').click();
  await page.getByRole('radio', { name: 'Duty free' }).click();
  await button(page, 'Next').click();
  await page.getByText('please enter missing fields').waitFor();
  // Too low a price. With everything else filled in, it is still refused below, under the same
  // message as an empty field, while 38000 passes.
  await field(page, 'Price without custom').fill('4999');
  // This make has a group between year and model, and it has to be chosen before the model.
  await choose(page, { Make: 'BMW', Year: '2020', Group: 'X Series', Model: 'X3', City: 'Zarqa-freezone' });
  await field(page, 'Mileage').fill('52000');
  await choose(page, { Transmission: 'Automatic', 'Exterior color': 'Grey', 'Interior color': 'Black' });
  await choose(page, { 'Fuel type': 'Gasoline' });
  await button(page, 'Next').click();
  await page.getByText('please enter missing fields').waitFor();
  await field(page, 'Price without custom').fill('38000');
  await button(page, 'Next').click();
  await addPhotos(page);
  await publish(page);
  await page.getByText('Ad posted successfully').waitFor();
  const ad = sent.findLast(({ path }) => path.endsWith('SaveAIPost'))?.body;
  // The amount moves to PriceOnRoad, in dollars, and the ordinary price is 0.
  assert.deepEqual(
    [ad.Price, ad.PriceOnRoad, ad.DutyFreePriceCurrency, ad.IsCustomPaid, ad.GroupName],
    [0, 38000, 'USD', false, 'X Series'],
  );
  assert.deepEqual(errors, []);
});

test('a guest comes back from the sign-in to the package that asked for it', async () => {
  const { page } = await openApp({ language: 'en' });
  await page.getByTestId('tab-Sell').click();
  await page.getByTestId('package-3').click();
  await button(page, 'Continue').click();
  await signInByPhone(page);
  // The chosen package has to survive the sign-in, so its radio is already checked without another
  // tap.
  await page.getByRole('radio', { name: 'Gradix', checked: true }).waitFor();
  await button(page, 'Continue').click();
  await field(page, 'Gradix report number').waitFor();
});
