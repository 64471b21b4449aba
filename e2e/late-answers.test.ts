/*
 * Holds back, fails or loses an answer of the server while a journey goes on, and checks what the
 * app sends and shows afterwards. The forms in the table share two tests: in one, sending waits
 * for a held answer; in the other, that answer is an error and the form goes out without it. The
 * later tests change a value, leave a screen or press again around a slow or lost answer. A hold
 * must be set before the step that brings on its request, and is let go once the page has moved
 * on. Requests are counted in the app's record of what was sent.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { hold, journeys, listedCars, openApp, openBuyList, signInByPhone, type App } from './app';
import { answer, FREE_TIME, pick } from './bookingForm';
import { chooseBirthday, chooseDay, openDays } from './calendar';
import { start } from './ownProfile';
import { openShop, press } from './shop';

journeys();

/**
 * A string matches any part of a name, in either case, so one name can find several buttons.
 * Playwright refuses to click when more than one matches, which is why some callers add first() or
 * last().
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
/**
 * Here the whole label must match, so 'Car price' can't also find a longer label that contains it.
 */
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true }).filter({ visible: true });
/**
 * Bodies come in the order of the record, so at(-1) is the latest. A pattern with alternatives
 * counts several kinds of request together.
 */
const sentTo = ({ sent }: App, path: RegExp) =>
  sent.filter((request) => path.test(request.path)).map(({ body }) => body);

/**
 * Picks one option in the dialog that the named button opens. A text such as 'Yes' may match more
 * than one option; the first is taken.
 */
async function choose(page: Page, name: string | RegExp, option: string | RegExp) {
  await button(page, name).click();
  await page.getByRole('dialog').getByRole('button', { name: option }).first().click();
  // The next question opens a dialog too. With the old one still in the page, the plain dialog
  // locator would match two and the step would fail.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}

/** From the first car's page to its inspection; the day is free for this journey alone. */
async function fillInspection({ page }: App, day = openDays[0]) {
  await button(page, 'Book an appointment').first().click();
  await button(page, /^Appointment date/).click();
  await chooseDay(page.getByRole('dialog'), day);
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await choose(page, /^Appointment time/, FREE_TIME);
}

/**
 * Ends on the car's page, signed in. The press on the booking button is what leads a guest to the
 * sign-in, so fillInspection has to press it once more afterwards.
 */
async function openFirstCar(app: App) {
  await openBuyList(app.page);
  await listedCars(app.page).first().click();
  await button(app.page, 'Book an appointment').first().click();
  await signInByPhone(app.page);
}

/**
 * Leaves the fuel type open: both callers pick it as their next step, and the form isn't complete
 * before.
 */
async function fillWorkshop({ page, url }: App, day = openDays[1]) {
  await page.goto(`${url}/Gradix-inspection`);
  await page.getByRole('tab', { name: 'Appointments' }).click();
  await signInByPhone(page);
  await button(page, 'Book Appointment').click();
  await pick(page, /^Make/, 'Toyota');
  await pick(page, 'Year', '2020');
  await pick(page, 'Model', 'Corolla');
  await pick(page, 'Branch', /Irbid/);
  await answer(page, /^Appointment date/, (calendar) => chooseDay(calendar, day));
  await pick(page, /^Appointment time/, FREE_TIME);
}

async function fillFinance({ page, url }: App) {
  await page.goto(`${url}/financing?BankID=1`);
  await signInByPhone(page);
  await field(page, 'Car price').fill('20000');
  await field(page, 'Monthly salary').fill('2000');
  await field(page, 'Years of employment').fill('3');
  await field(page, 'Extra income amount').fill('0');
  // The three names only have to be filled, so one value serves them all.
  for (const name of ['First name', 'Father name', 'Family name']) await field(page, name).fill('Haddad');
  await choose(page, 'Nationality', 'Jordanian');
  await choose(page, 'Social security', 'Yes');
  await chooseBirthday(page);
  await page.getByRole('checkbox', { name: 'Bank terms' }).click();
}

type Form = {
  /** To the form, filled in. */
  fill: (app: App) => Promise<void>;
  /** The answer that it waits for. */
  needs: RegExp;
  /** It is sent without that answer too. */
  isOptional?: true;
  /**
   * The button's name; the last visible match is pressed, since the button that opened the form
   * may have the same name.
   */
  submit: string;
  /**
   * Must match the sending request alone, because the first test expects none of these before the
   * release.
   */
  sends: RegExp;
  /** What the request has only by that answer. */
  with: (body: any) => unknown;
};

/** A form joins with one line. */
const forms: Record<string, Form> = {
  'an inspection and its price': {
    fill: async (app) => {
      await openFirstCar(app);
      await fillInspection(app);
    },
    needs: /getVehicleSeries\?/,
    isOptional: true,
    submit: 'Book an appointment',
    sends: /Report\/SaveAppointment/,
    // Strict equality, so a missing price and a price sent as text both count as not having the
    // answer.
    with: ({ PackagePrice }) => PackagePrice === 45,
  },
  'an inspection and the workshop’s discount': {
    fill: async (app) => {
      await fillWorkshop(app);
      await pick(app.page, 'Fuel type', 'Hybrid');
    },
    needs: /getWorkshopProfile/,
    isOptional: true,
    submit: 'Book Now',
    sends: /SaveGradixAppointment/,
    // A body without the field compares undefined with 0, which is false, as the second test
    // needs.
    with: ({ DiscountAmount }) => DiscountAmount > 0,
  },
  'an application and the bank’s terms': {
    fill: fillFinance,
    needs: /getBanks/,
    isOptional: true,
    submit: 'Submit',
    sends: /saveAutoFinanceRequest/,
    // FirstPayment may be text, and the text '0' is truthy; Number makes it 0, which fails. Both
    // amounts have to be there and not zero.
    with: ({ FirstPayment, MonthlyFinancialCommitment }) =>
      Number(FirstPayment) && MonthlyFinancialCommitment,
  },
};

// Every entry gets a waiting test, with its key as the start of the test's name.
for (const [name, form] of Object.entries(forms)) {
  test(`${name}: sending waits for what it needs`, async () => {
    const app = await openApp({ language: 'en' });
    const { page } = app;
    // Set before the form is filled, because the answer may be asked for as soon as its screen
    // opens and would otherwise have arrived by the time of the press.
    const letGo = await hold(page, form.needs);
    await form.fill(app);
    await button(page, form.submit).last().click();
    // The busy mark shows that the press was taken. Counting without it could find no request
    // merely because the app hadn't reacted yet.
    await page.locator('[aria-busy="true"]').filter({ visible: true }).first().waitFor();
    assert.equal(sentTo(app, form.sends).length, 0);
    // Listening starts before the release; a request sent right after it could otherwise slip
    // past.
    const sent = page.waitForRequest(form.sends);
    letGo();
    assert.ok(form.with((await sent).postDataJSON()));
    assert.deepEqual(app.errors, []);
  });

  // A form that can't do without its answer has only the waiting test.
  if (!form.isOptional) continue;
  test(`${name}: it is sent all the same if that can't be had`, async () => {
    const app = await openApp({ language: 'en' });
    const { page } = app;
    // The answer comes at once, but as an error with an empty body, so the form has nothing to
    // take the price, discount or terms from.
    await page.route(form.needs, (route) => route.fulfill({ status: 500, json: {} }));
    await form.fill(app);
    const [sent] = await Promise.all([
      page.waitForRequest(form.sends),
      button(page, form.submit).last().click(),
    ]);
    // The same check turned round: the request did go out, and without the part that depends on
    // the failed answer.
    assert.ok(!form.with(sent.postDataJSON()));
    assert.deepEqual(app.errors, []);
  });
}

test('who leaves a booking that runs and books that ad’s car again is told of the first', async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await openFirstCar(app);
  await fillInspection(app, openDays[2]);
  const letGo = await hold(page, /Report\/SaveAppointment/);
  // Going back makes sense only once the booking has left, so the request is awaited together with
  // the press. It is seen although its answer is held.
  await Promise.all([
    page.waitForRequest(/Report\/SaveAppointment/),
    button(page, 'Book an appointment').last().click(),
  ]);
  await page.goBack();
  // The same day and time as before, for the same car, while the first booking is still without an
  // answer.
  await fillInspection(app, openDays[2]);
  await page.getByPlaceholder('Notes').fill('Ring twice');
  await button(page, 'Book an appointment').last().click();
  letGo();
  // The dot before the date lets one character of any kind stand there.
  await page.getByText(new RegExp(`earlier booking for .${openDays[2].format('DD/MM/YYYY')}`)).waitFor();
  // One request over all three paths: the second press neither books again nor changes or rejects
  // the first booking.
  assert.equal(sentTo(app, /SaveAppointment|UpdateGradixAppointment|OnReject/).length, 1);
});

test('a booking that ends late leaves the next one open as it is', async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await fillWorkshop(app, openDays[0]);
  await pick(page, 'Fuel type', 'Hybrid');
  const letGo = await hold(page, /SaveGradixAppointment/);
  await Promise.all([page.waitForRequest(/SaveGradixAppointment/), button(page, 'Book Now').click()]);
  // A locator is looked up anew at each use, so this one first means the dialog that is closed and
  // later the one opened in its place.
  const dialog = page.getByRole('dialog', { name: 'Book Appointment' });
  await dialog.getByRole('button', { name: 'Close' }).click();
  await dialog.waitFor({ state: 'detached' });
  await button(page, 'Book Appointment').click();
  await dialog.getByPlaceholder('Notes').fill('For my brother');
  letGo();
  await page.getByText('Appointment saved successfully').waitFor();
  // Time for a late reaction to close or empty the new dialog. Reading the notes right after the
  // message could come too early to notice it.
  await page.waitForTimeout(500);
  assert.equal(await dialog.getByRole('textbox', { name: 'Notes' }).inputValue(), 'For my brother');
});

test('a fee stands only beside the price that it was asked for', async () => {
  const app = await openApp({ language: 'en', path: '/insurance-calculator' });
  const { page } = app;
  await choose(page, 'Car make', 'Toyota');
  // Counted from today, so the car is three years old in whichever year the test runs: in 2030 it
  // picks '2027'.
  await choose(page, 'Year', String(new Date().getFullYear() - 3));
  await choose(page, 'Model', 'Corolla');
  await choose(page, 'Fuel type', 'Gasoline');
  await field(page, 'Car price').fill('20000');
  const letGo = await hold(page, /CalculateInsurancePricing/);
  await Promise.all([page.waitForRequest(/CalculateInsurancePricing/), button(page, 'Calculate').click()]);
  // The fee under way was asked for at 20000; from here on the form says 90000.
  await field(page, 'Car price').fill('90000');
  const answered = page.waitForResponse(/CalculateInsurancePricing/);
  letGo();
  await answered;
  // count() doesn't wait, so the app gets a moment to draw the outdated fee, if it were going to.
  await page.waitForTimeout(300);
  assert.equal(await page.getByTestId('insurance-fee').count(), 0);
  await button(page, 'Calculate').click();
  await page.getByTestId('insurance-fee').waitFor();
  // The latest request carries the new price, as the text that was typed.
  assert.equal(sentTo(app, /CalculateInsurancePricing/).at(-1).InsuranceAmount, '90000');
});

test('an order has the quantity that was chosen last', async () => {
  const app = await openShop();
  const { page } = app;
  await press(page, 'Spare parts');
  await press(page, 'Brakes');
  await press(page, 'Add: Front brake pads');
  await press(page, '1 Items');
  const letGo = await hold(page, /AddRemoveCartItemQuantity/);
  // Makes the quantity 2 in the cart, while the request that tells the server so is held.
  await press(page, 'One more');
  await press(page, /^Confirm Order/);
  await page.getByRole('dialog').getByText('Yes').click();
  const ordered = page.waitForRequest(/saveConfirmOrder/);
  letGo();
  // One from adding the item and one more make 2. An order built from what the server had
  // confirmed by then would say 1.
  assert.equal((await ordered).postDataJSON()[0].PurchasedQuantity, 2);
});

test('what is typed while the profile is saved stays, and another number needs a code of its own', async () => {
  const { page, sent } = await start('790000003');
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Add location').waitFor();
  await button(page, 'Edit: General information').click();
  const name = page.getByRole('textbox', { name: 'Company name' });
  await name.fill('First');
  const letGo = await hold(page, /UpdateDealerProfile|UpdateUserProfile/);
  await button(page, 'Save: General information').click();
  // Typed between the request with 'First' and its answer, which must not put the old name back.
  await name.fill('Second');
  letGo();
  await page.getByText('Saved successfully').waitFor();
  // The save button is still there, so the form stays open for the name that isn't saved yet.
  await button(page, 'Save: General information').waitFor();
  assert.equal(await name.inputValue(), 'Second');

  await page.getByTestId('own-phone').filter({ visible: true }).click();
  const dialog = page.getByRole('dialog');
  const number = dialog.getByRole('textbox');
  await number.fill('790555111');
  const letCodeGo = await hold(page, /SendVerificationCodeOnUpdatePhone/);
  await dialog.getByRole('button', { name: 'Verify' }).click();
  // The code on its way belongs to the number ending in 111; the field now names another.
  await number.fill('790555112');
  letCodeGo();
  // Verify has to ask again. Taking the first answer as good for the changed number would leave
  // only one request in the list below.
  await dialog.getByRole('button', { name: 'Verify' }).click();
  await page.locator('input[autocomplete="one-time-code"]').first().waitFor();
  const codes = sent.filter(({ path }) => path.includes('SendVerificationCodeOnUpdatePhone'));
  assert.deepEqual(
    codes.map(({ body }) => body.PhoneNumber),
    ['+962790555111', '+962790555112'],
  );
});

test('a report number that is changed while the car is looked for names another car', async () => {
  const app = await openApp({ language: 'en', path: '/sell-post/x' });
  const { page } = app;
  await signInByPhone(page);
  await field(page, 'Gradix report number').fill('820003');
  await field(page, 'VIN').fill('JTNB11HK5K3000001');
  await page.getByRole('checkbox', { name: /I agree/ }).click();
  const letGo = await hold(page, /CheckGradixReportDuplication/);
  await Promise.all([page.waitForRequest(/CheckGradixReportDuplication/), button(page, 'Next').click()]);
  // The check under way is about 820003. Its result says nothing about the new number, so Next is
  // pressed again after the release.
  await field(page, 'Gradix report number').fill('820001');
  letGo();
  await button(page, 'Next').click();
  await field(page, 'Price').waitFor();
  // The whole list is compared: the car of 820003 is never fetched, and that of 820001 just once.
  assert.deepEqual(
    app.sent.filter(({ path }) => /GetGradixedCar/.test(path)).map(({ path }) => /820\d+/.exec(path)?.[0]),
    ['820001'],
  );
});

test('a location whose answer got lost is added once, as it was corrected', async () => {
  const app = await start('790000002');
  const { page } = app;
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Add location').click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('textbox', { name: 'Location name' }).fill('Airport');
  await dialog.getByRole('textbox', { name: /street/i }).fill('Exit 3');
  await page.route(
    /AddUserLocation/,
    async (route) => {
      // The server gets the request and handles it; only the page is told that the connection
      // failed.
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await dialog.getByRole('button', { name: 'Add' }).click();
  await page.getByText('something went wrong').waitFor();
  await dialog.getByRole('textbox', { name: 'Location name' }).fill('Airport road');
  await dialog.getByRole('button', { name: 'Add' }).click();
  await page.getByText('Airport road').waitFor();
  // Counts the first attempt as well. The rule is for one time, so a second add would get through
  // and make this 2; the corrected name has to reach the server in another way.
  assert.equal(sentTo(app, /AddUserLocation/).length, 1);
});
