/*
 * Books car inspections in the browser, as a guest who signs in on the way and as a showroom.
 * `openBooking` leads the guest from the list of cars to the form, `pickVisit` and `pickTime` fill
 * in day and time, and `saved` finds in the app's recorded requests what was really submitted.
 * Failures are staged with routes that serve one request each, so they must be set up right before
 * the step that they are meant for. The tests share one demo server, and therefore its
 * appointments.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type dayjs from 'dayjs';
import type { Page } from 'playwright-core';

import { journeys, listedCars, openApp, openBuyList, signInByPhone, type App } from './app';
import { chooseDay, openDays } from './calendar';
import { start, tab } from './ownProfile';

journeys();

/**
 * Pages below the one in front stay in the document, so hidden buttons with the same name have to
 * be left out.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
/**
 * The car's page and the form both have a button of this name: the tests take the first to open
 * the form and the last to submit it.
 */
const book = (page: Page) => button(page, 'Book an appointment');
const summary = (page: Page) => page.getByTestId('booking-summary');
/**
 * Counts attempts, not appointments: requests that were refused or whose answer was lost are in it
 * too.
 */
const saved = ({ sent }: App) => sent.filter(({ path }) => path.endsWith('/SaveAppointment'));

async function pickVisit(page: Page, day: dayjs.Dayjs) {
  await button(page, /^Appointment date/).click();
  const calendar = page.getByRole('dialog');
  await chooseDay(calendar, day);
  // `pickTime` looks for a dialog without a name, so the calendar has to be gone before the sheet
  // with the times opens.
  await calendar.waitFor({ state: 'detached' });
  await pickTime(page);
}

async function pickTime(page: Page) {
  // The pattern wants AM or PM at the end, with at most one other sign after it: "10:00 AM" fits,
  // "10:00 AM, taken" doesn't.
  await button(page, /^Appointment time/).click();
  // One that is taken says so after the time.
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /[AP]M\W?$/ })
    .first()
    .click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}

/** A guest asks for an inspection of the first car, and signs in for it. */
async function openBooking() {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await openBuyList(page);
  await listedCars(page).first().click();
  // For a guest this leads to the sign-in, which returns to the car and not to the form: hence the
  // second press below.
  await book(page).first().click();
  await signInByPhone(page);
  // Back on the car's page.
  await book(page).first().click();
  await page.getByPlaceholder('Promo code').waitFor();
  return app;
}

async function applyCode(page: Page, code: string, answer: string) {
  await page.getByPlaceholder('Promo code').fill(code);
  await button(page, 'Apply').click();
  await page.getByText(answer).waitFor();
}

test('a guest books from the page of a car, at the price of a promo code', async () => {
  const app = await openBooking();
  const { page, errors } = app;
  await summary(page).getByText('38 JD').waitFor();
  await applyCode(page, 'SUMMER25', 'This promo code has expired.');
  // A refused code must leave the price as it was.
  await summary(page).getByText('38 JD').waitFor();
  await applyCode(page, 'TARV20', 'Promo code has been applied.');
  await summary(page).getByText('36 JD').waitFor();

  await book(page).last().click();
  await page.getByText('*Required', { exact: true }).first().waitFor();
  // Without day and time the form stops before it sends anything.
  assert.equal(saved(app).length, 0);
  await pickVisit(page, openDays[0]);
  await book(page).last().click();
  await page.getByText(/Appointment saved successfully\. \d+/).waitFor();

  const [{ body }] = saved(app);
  // The request has the package's price of 45 and the 36 that the code makes of it; the 38 shown
  // before the code is in neither field.
  assert.deepEqual([body.PackagePrice, body.AfterDiscountPrice, body.PromoCode], [45, 36, 'TARV20']);
  await page
    .getByTestId('appointment')
    .filter({ hasText: openDays[0].format('DD/MM/YYYY') })
    .waitFor();
  // The code is checked twice: with `IsSaved=false` when it is applied, and with `true` when the
  // appointment is saved.
  const checks = app.sent.filter(({ path }) => path.includes('verifyPromoCode?Code=TARV20'));
  assert.deepEqual(
    checks.map(({ path }) => /IsSaved=(\w+)/.exec(path)?.[1]),
    ['false', 'true'],
  );
  // The form isn't returned to: it would book once more.
  await page.goBack();
  await page.getByTestId('car-page').waitFor();
  assert.deepEqual(errors, []);
});

test('a sign-in that ends meanwhile takes nothing that was typed', async () => {
  const { page } = await openBooking();
  await page.getByPlaceholder('Notes').fill('Please look at the gearbox');
  // Choosing a day asks for its times, and this one 401 brings up the sign-in. `pickVisit` can't
  // be used here, as it would go on to the time before the sign-in.
  await page.route('**/GetGradixAppointmentSlots', (route) => route.fulfill({ status: 401, json: {} }), {
    times: 1,
  });
  await button(page, /^Appointment date/).click();
  await chooseDay(page.getByRole('dialog'), openDays[1]);
  await signInByPhone(page);
  // The day's times are asked for again.
  await pickTime(page);
  // Only the time was picked again: the day, like the note, has outlasted the sign-in.
  assert.equal(await page.getByRole('textbox', { name: 'Notes' }).inputValue(), 'Please look at the gearbox');
  await book(page).last().click();
  await page.getByText('Appointment saved successfully').waitFor();
});

test('a time that was taken meanwhile is marked; a lost answer books nothing twice', async () => {
  const app = await openBooking();
  const { page } = app;
  const day = openDays[2];
  await pickVisit(page, day);
  // The refusal is made up here, so the server has no appointment yet.
  await page.route('**/SaveAppointment', (route) => route.fulfill({ status: 400, json: {} }), { times: 1 });
  // Set up only after `pickVisit`, whose own request for times would otherwise use it up, at a
  // moment when `saved(app)[0]` doesn't exist yet.
  await page.route(
    '**/GetGradixAppointmentSlots',
    async (route) => {
      const response = await route.fetch();
      const slots: object[] = await response.json();
      // As many appointments as the slot can hold, 2 of 2, make it a taken one.
      const taken = { AppointmentCount: 2, AppointmentTimeSlotCount: 2 };
      const isWanted = (slot: any) => slot.AppointmentSlotID === saved(app)[0].body.AppointmentSlotID;
      await route.fulfill({
        response,
        json: slots.map((slot) => (isWanted(slot) ? { ...slot, ...taken } : slot)),
      });
    },
    { times: 1 },
  );
  await book(page).last().click();
  // Beside the toast, the field itself says it.
  await page.locator('[id]:text("Appointment slot not available")').waitFor();
  // Picks another time by itself, as the name of the taken one no longer ends in AM or PM.
  await pickTime(page);

  // It arrives, its answer doesn't.
  await page.route(
    '**/SaveAppointment',
    async (route) => {
      // The server saves the appointment; the app sees only a broken connection.
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await book(page).last().click();
  await page.getByText('check your internet connection').waitFor();
  await book(page).last().click();
  await page.getByText('Appointment saved successfully').waitFor();
  const booked = page.getByTestId('appointment').filter({ hasText: day.format('DD/MM/YYYY') });
  await booked.first().waitFor();
  assert.equal(await booked.count(), 1);
  // Three presses, but two requests: the refused one and the one without an answer. The last press
  // reports success without saving again, which is why the day has a single appointment. This
  // relies on no other test booking `openDays[2]` for this user.
  assert.equal(saved(app).length, 2);
});

test('a showroom books for its next ad', async () => {
  const app = await start('790000002');
  const { page } = app;
  await tab(page, 'Inspected cars').click();
  await book(page).first().click();
  // This price is refused further down, while 12500 passes with the rest of the form untouched.
  await page.getByRole('textbox', { name: 'Car price' }).fill('4999');
  await page.getByRole('textbox', { name: 'Mileage' }).fill('21000');
  const choose = async (field: string, option: string) => {
    await button(page, field).click();
    await page.getByRole('dialog').getByRole('button', { name: option, exact: true }).first().click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  };
  await choose('Make', 'Toyota');
  await choose('Year', '2020');
  await choose('Model', 'Corolla');
  await pickVisit(page, openDays[0]);
  await book(page).last().click();
  assert.equal(saved(app).length, 0);
  await page.getByRole('textbox', { name: 'Car price' }).fill('12500');
  await book(page).last().click();
  await page.getByText('You will find the inspection after 24 hours').waitFor();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await page.getByText('What are you looking for?').waitFor();
  // Takes the first request ever sent, so its price of 12500 also proves that 4999 never went out.
  // The comparison is strict: the typed text has to arrive as a number.
  const [{ body }] = saved(app);
  assert.deepEqual([body.AutomateTarvAdPost, body.CarPrice, body.ModelName], [true, 12500, 'Corolla']);
});
