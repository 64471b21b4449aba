/*
 * Books, changes and cancels car inspections through the app, including the cases where a session
 * ends, a rival takes the time or an answer gets lost. `openAppointments` brings a guest through
 * the sign-in to the list, and `fillBooking` fills the form up to the time, so that a test only
 * has to press the button. `bookFor` talks to the same server without the page, which gives a test
 * a rival or an existing visit. Routes spoil single requests on their way, and `bookings` counts
 * how often the page itself tried to save.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type dayjs from 'dayjs';
import type { Page } from 'playwright-core';

import { journeys, late, loseAnswer, openApp, signInByPhone, type App } from './app';
import { answer, FREE_TIME, pick } from './bookingForm';
import { chooseDay, openDays } from './calendar';

journeys();

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const cards = (page: Page) => page.getByTestId('appointment').filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/**
 * Counts what the page sent, whether it succeeded or not. Bookings made by `bookFor` do not pass
 * through the page and are not in here.
 */
const bookings = ({ sent }: App) => sent.filter(({ path }) => path.endsWith('SaveGradixAppointment'));

const pickDay = (page: Page, day: dayjs.Dayjs) =>
  answer(page, /^Appointment date/, (calendar) => chooseDay(calendar, day));

/** A guest asks for the appointments and comes back to them from the sign-in. */
async function openAppointments() {
  const app = await openApp({ language: 'en', path: '/Gradix-inspection' });
  const { page } = app;
  await tab(page, 'Appointments').click();
  await signInByPhone(page);
  await cards(page).first().waitFor();
  // The attribute is read once without waiting. That is enough here, because the cards of this tab
  // have already appeared.
  assert.equal(await tab(page, 'Appointments').getAttribute('aria-selected'), 'true');
  return app;
}

async function fillBooking(page: Page, day: dayjs.Dayjs) {
  await button(page, 'Book Appointment').click();
  await pick(page, /^Make/, 'Toyota');
  await pick(page, 'Year', '2020');
  await pick(page, 'Model', 'Corolla');
  await pick(page, 'Fuel type', 'Hybrid');
  await pick(page, 'Branch', /Irbid/);
  // The day comes before the time, since the times on offer belong to a day.
  await pickDay(page, day);
  await pick(page, /^Appointment time/, FREE_TIME);
}

test('an inspection is booked, changed, cancelled and booked again on another day', async () => {
  const { page, errors } = await openAppointments();
  await fillBooking(page, openDays[0]);
  await page.getByText('40.00 JD').waitFor();
  // The sign-in has ended: the filled form waits for the next one.
  await page.route('**/SaveGradixAppointment', (route) => route.fulfill({ status: 401, json: {} }), {
    times: 1,
  });
  // Just this first attempt gets the 401. After the sign-in the same button is pressed again and
  // nothing is filled in anew, so the form must have kept its content.
  await button(page, 'Book Now').click();
  await signInByPhone(page);
  await button(page, 'Book Now').click();
  await page.getByText(/Appointment saved successfully\. \d+/).waitFor();
  // Finds the card by its date at each use, so it keeps pointing at this visit while its package
  // and state change.
  const booked = cards(page).filter({ hasText: openDays[0].format('DD/MM/YYYY') });
  await booked.waitFor();

  // The change waits for the day's times, to keep its own.
  await page.route('**/GetGradixAppointmentSlots', late(2000), { times: 1 });
  await booked.getByRole('button', { name: 'Edit' }).click();
  // Picked while the times are still held back for two seconds. The update must go through with
  // the visit's own time all the same.
  await pick(page, 'Packages, Premium', 'Basic');
  // An existing visit cannot move to another branch, so that button is locked during a change.
  assert.equal(
    await button(page, /^Branch/)
      .last()
      .isDisabled(),
    true,
  );
  await button(page, 'Update').click();
  await booked.getByText('Basic').waitFor();

  // A push message opens the page over itself: what is cancelled there is cancelled below too.
  await page.evaluate(
    (message) => void window.dispatchEvent(new CustomEvent('push', { detail: { kind: 'press', message } })),
    { id: 'visit', data: { navAction: 'push', screenName: 'GradixWorkshop' } },
  );
  await page.getByRole('tab', { name: 'Inspection types', selected: true }).waitFor();
  await page.getByRole('tab', { name: 'Appointments' }).click();
  await booked.getByRole('button', { name: 'Cancel' }).click();
  await button(page, 'Yes').click();
  await booked.getByText('Cancelled').waitFor();
  // Puts the upper page on another tab before going back, so that its own cancelled card is out of
  // sight.
  await page.getByRole('tab', { name: 'About Gradix' }).click();
  await page.goBack();
  await booked.getByText('Cancelled').waitFor();

  await booked.getByRole('button', { name: 'Book again' }).click();
  // Only day and time are chosen here. The car, branch and package have to come from the cancelled
  // visit.
  await pickDay(page, openDays[1]);
  await pick(page, /^Appointment time/, FREE_TIME);
  await button(page, 'Book Now').click();
  await cards(page)
    .filter({ hasText: openDays[1].format('DD/MM/YYYY') })
    .getByText('Booked')
    .waitFor();
  assert.deepEqual(errors, []);
});

/** Books through the same server, beside the app. */
async function bookFor({ url }: App, PhoneNumber: string, DrovikUserID: number, wanted: object) {
  // The token is empty for the first call, which is the one that fetches it. The booking then goes
  // out with the token it returned.
  const post = async (path: string, body: object, token = '') => {
    const headers = {
      AppSecret: 'demo-app-secret',
      'Content-Type': 'application/json',
      Authorization: `Bearer ${token}`,
    };
    return fetch(`${url}/api/${path}`, { method: 'POST', headers, body: JSON.stringify(body) });
  };
  const code = { PhoneNumber, PhoneVerifyToken: '123456' };
  const user = await (await post('Account/WhatsappVerifyPhoneCodeOnSignin', code)).json();
  // The user's number comes last and so replaces one already in `wanted`. This matters when the
  // body was copied from the page's own request, which names another user.
  const answer = await post('workshop/SaveGradixAppointment', { ...wanted, DrovikUserID }, user.access_token);
  // The server's answer serves as the message, so a failed booking tells its reason.
  assert.equal(answer.status, 200, await answer.text());
}

test('two people want one time: the slower one is told and takes another', async () => {
  const app = await openAppointments();
  const { page } = app;
  await fillBooking(page, openDays[2]);
  await page.route(
    '**/SaveGradixAppointment',
    async (route) => {
      // Runs while the page's request is held back. The rival books the very same visit first, and
      // only then does the page's request go on, so the order does not depend on timing.
      await bookFor(app, '+962790000003', 3, route.request().postDataJSON());
      await route.continue();
    },
    { times: 1 },
  );
  await button(page, 'Book Now').click();
  await page.getByText('This time is no longer available').waitFor();
  await page.getByText('Appointment slot not available').waitFor();

  // Only the time is picked again. The rest of the form must have outlived the refusal.
  await pick(page, /^Appointment time/, FREE_TIME);
  await button(page, 'Book Now').click();
  await page.getByText('Appointment saved successfully').waitFor();
  // The refused attempt and the successful one. The rival's booking was sent beside the page and
  // is not counted.
  assert.equal(bookings(app).length, 2);
});

test('a visit at the car keeps its address and its price when the notes change', async () => {
  const app = await openApp({ language: 'en' });
  const { page, sent } = app;
  // The prices fit together, as 45 less 9 is 36. They are checked again after the change, so a
  // price worked out anew would show.
  const kept = {
    Location: 'Jabal Amman, 2nd circle',
    PromoCode: 'TARV20',
    PackagePrice: 45,
    DiscountAmount: 9,
    AfterDiscountPrice: 36,
    IsBuyer: true,
  };
  const car = { Make: 39, Model: 3902, ProductionYear: 2020, EngineTypeID: 1, PackageID: 1, BranchID: 3 };
  const AppointmentDate = openDays[1].add(7, 'day').format('YYYY-MM-DD');
  await bookFor(app, '+962790000001', 1, { ...kept, ...car, AppointmentDate, FirstName: 'Ahmad' });
  await page.goto(`${app.url}/Gradix-inspection`);
  await tab(page, 'Appointments').click();
  await signInByPhone(page);
  await cards(page).first().getByRole('button', { name: 'Edit' }).click();
  await page.getByText('36.00 JD').waitFor();
  // The notes are the only thing the user changes, so whatever else the request holds must come
  // from the stored visit.
  await page.getByPlaceholder('Notes').fill('Ring twice');
  await button(page, 'Update').click();
  await page.getByText('Updated successfully').waitFor();
  const { body } = sent.find(({ path }) => path.endsWith('UpdateGradixAppointment'))!;
  // Lays the expected values over the body and compares the result with the body itself. The two
  // are equal only if the body had these values already, while its other fields may be anything.
  assert.deepEqual({ ...body, ...kept, Comment: 'Ring twice' }, body);
});

test('a booking whose answer got lost is neither made twice nor cancelled', async () => {
  const app = await openAppointments();
  const { page } = app;
  // Steps of whole weeks keep all three days on the weekday of the first open one.
  const [first, second, third] = [14, 21, 28].map((later) => openDays[0].add(later, 'day'));
  const on = (day: dayjs.Dayjs) => cards(page).filter({ hasText: day.format('DD/MM/YYYY') });
  async function bookWithoutAnswer() {
    // Set anew before each press, so that this attempt is the one whose answer is lost.
    await loseAnswer(page, /SaveGradixAppointment/);
    await button(page, 'Book Now').click();
    await page.getByText('check your internet connection').waitFor();
  }

  // The dialog is closed: the next one books another car of that model.
  await fillBooking(page, first);
  await bookWithoutAnswer();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  // The booking did arrive, and the list shows it although the dialog only reported a failed
  // connection.
  await on(first).getByText('Booked').waitFor();
  await fillBooking(page, second);
  await bookWithoutAnswer();

  // Another day in the same dialog: the user is told what stands.
  await pickDay(page, third);
  await pick(page, /^Appointment time/, FREE_TIME);
  // The dialog still remembers the attempt for the second day. It finds that booking and reports
  // it, and sends no third one.
  await button(page, 'Book Now').click();
  // The dot before the date accepts any one character, and the digit after it is the start of the
  // time.
  await page.getByText(new RegExp(`earlier booking for .${second.format('DD/MM/YYYY')} \\d`)).waitFor();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  for (const day of [first, second]) await on(day).getByText('Booked').waitFor();
  // Two saves for three presses, so the last press sent none.
  assert.equal(bookings(app).length, 2);
});

test('a booking that arrived despite a 502 is found by the retry, though it took the last place', async () => {
  const app = await openAppointments();
  const { page } = app;
  await fillBooking(page, openDays[0].add(7, 'day'));
  await page.route(/SaveGradixAppointment/, async (route) => {
    // Lets the server make the booking but throws its answer away. The page sees only the 502 and
    // cannot tell that the visit exists.
    await route.fetch();
    await route.fulfill({ status: 502 });
  });
  await button(page, 'Book Now').click();
  await page.getByText('check your internet connection').waitFor();
  // Time for the day's slots to be reloaded, if they were.
  await page.waitForTimeout(500);
  // The time may now look taken, by the user's own booking. The form must still let this press
  // through and recognise that booking as its own.
  await button(page, 'Book Now').click();
  await page.getByText(/Appointment saved successfully\. \d+/).waitFor();
  // The success came from finding the first booking. A second save would be counted here, and the
  // route would have answered it with 502 as well.
  assert.equal(bookings(app).length, 1);
});
