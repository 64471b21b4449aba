/*
 * Covers a workshop in a browser: the warranty check, the booking of a service with its changes,
 * and the history of a car. openCars signs a guest in and ends at the list of cars, where the
 * booking tests and the history begin. Days come from openDays, and an appointment is found again
 * by its date, so each step of a test uses a day that tells the old from the new. Answers are
 * lost, held back or overtaken through routes, and sent shows how often the app really asked.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type dayjs from 'dayjs';
import type { Page } from 'playwright-core';

import { hold, journeys, openApp, signInByPhone } from './app';
import { answer, FREE_TIME, pick } from './bookingForm';
import { chooseDay, openDays } from './calendar';

journeys();

const PAGE = '/workshop-profile/brevane-service-centre';
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const cars = (page: Page) => page.getByTestId('service-car').filter({ visible: true });
const appointments = (page: Page) => page.getByTestId('appointment').filter({ visible: true });
/**
 * Finds appointments by the date they show, so the format must match that of the page.
 */
const on = (page: Page, day: dayjs.Dayjs) => appointments(page).filter({ hasText: day.format('DD/MM/YYYY') });

/**
 * The day comes first, as the free times depend on it and a closed day leaves the time disabled.
 */
const pickTime = async (page: Page, day: dayjs.Dayjs) => {
  await answer(page, /^Date/, (calendar) => chooseDay(calendar, day));
  await pick(page, /^Time/, FREE_TIME);
};

/** A guest who asks for the own cars comes back to them from the sign-in. */
async function openCars() {
  const app = await openApp({ language: 'en', path: PAGE });
  await tab(app.page, 'My Cars').click();
  await signInByPhone(app.page);
  await cars(app.page).first().waitFor();
  return app;
}

test('a warranty is found by its VIN, and an unknown one says so', async () => {
  const { page, sent, errors } = await openApp({ language: 'en', path: '/check-warranty' });
  const vin = page.getByLabel('VIN');
  const checks = () => sent.filter(({ path }) => path.includes('CheckWarrantyCar')).length;
  // The hyphen makes this no VIN. It is refused on the page, and the count of checks stays at 0.
  await vin.fill('JTDKB-20U8935');
  await button(page, 'Check').click();
  await page.getByText('Please enter your VIN number').waitFor();
  assert.equal(checks(), 0);
  // Differs from the next VIN in the last digit alone: this one is well formed but unknown, the
  // other is under warranty.
  await vin.fill('JTDKB20U893512400');
  await button(page, 'Check').click();
  await page.getByText('No record found').waitFor();
  await vin.fill('JTDKB20U893512401');
  await button(page, 'Check').click();
  await page.getByText('Under [ Brevane Plus ] Warranty').waitFor();
  await page.getByText('5 Years').waitFor();
  // An answer for a VIN that no longer stands there is dropped.
  const letGo = await hold(page, /CheckWarrantyCar/);
  await button(page, 'Check').click();
  await vin.fill('JTDKB20U893512402');
  // The old result goes as soon as the VIN changes, before any new answer is there.
  await page.getByTestId('warranty').waitFor({ state: 'detached' });
  const answered = page.waitForResponse(/CheckWarrantyCar/);
  letGo();
  // Without this wait the late answer might arrive after the checks below and go unnoticed.
  await answered;
  await button(page, 'Check').click();
  await page.getByText('No record found').waitFor();
  assert.equal(await page.getByTestId('warranty').count(), 0);
  assert.deepEqual(errors, []);
});

test('a service is booked once in spite of a lost answer, moved, seen again and cancelled', async () => {
  const { page, url, sent, errors } = await openCars();
  const car = cars(page).filter({ hasText: 'Corolla' });
  await car.getByRole('button', { name: 'Book' }).click();
  await pick(page, 'Service Type', 'Oil change');
  await pickTime(page, openDays[0]);

  const save = '**/api/workshop/SaveAppointment';
  await page.route(save, async (route) => {
    await route.fetch();
    await route.abort();
  });
  // The tabs and cards can hold buttons of the same name, and the one of the form comes last.
  await button(page, 'Book').last().click();
  await page.getByText('something went wrong').waitFor();
  await page.unroute(save);
  await button(page, 'Book').last().click();
  await page.getByText('Your appointment has been created successfully.').waitFor();
  await on(page, openDays[0]).getByText('Oil change').waitFor();
  // The appointment was stored before its answer got lost. The second press found it and reported
  // success without saving again.
  assert.equal(sent.filter(({ path }) => path.endsWith('SaveAppointment')).length, 1);
  await tab(page, 'My Cars').click();
  await car.getByRole('button', { name: 'Booked' }).waitFor();

  await tab(page, 'Appointments').click();
  await on(page, openDays[0]).getByRole('button', { name: 'Edit' }).click();
  await page.getByRole('button', { name: 'Model, Corolla' }).waitFor();
  // The form for editing has to show the booked time before it is changed. The pattern allows one
  // other character in front of the digits.
  await page.getByRole('button', { name: /^Time, \W?\d\d:\d\d/ }).waitFor();
  await pickTime(page, openDays[1]);
  await button(page, 'Update').click();
  await page.getByText('Updated successfully').waitFor();
  await on(page, openDays[1]).waitFor();
  // Moved, not copied: nothing may be left on the first day.
  assert.equal(await on(page, openDays[0]).count(), 0);

  // A fresh load, so the moved appointment has to come from the server.
  await page.goto(url + PAGE);
  await tab(page, 'Appointments').click();
  await on(page, openDays[1]).getByRole('button', { name: 'Cancel' }).click();
  await button(page, 'Yes').click();
  await on(page, openDays[1]).getByText('Cancelled').waitFor();
  await tab(page, 'My Cars').click();
  // Exact, because "Book" would also match "Booked", which the car showed until the appointment
  // was cancelled.
  await car.getByRole('button', { name: 'Book', exact: true }).waitFor();

  await tab(page, 'Appointments').click();
  await on(page, openDays[1]).getByRole('button', { name: 'Book again' }).click();
  // Booking again starts from a filled form, so no day or time is picked here.
  await page.getByRole('button', { name: /^Time, \W?\d\d:\d\d/ }).waitFor();
  await button(page, 'Book').last().click();
  await on(page, openDays[1]).getByText('Booked').waitFor();
  await tab(page, 'My Cars').click();
  await car.getByRole('button', { name: 'Booked' }).waitFor();
  assert.deepEqual(errors, []);
});

test('a closed day says so, and a time that was taken meanwhile is refused', async () => {
  const { page, errors } = await openCars();
  await cars(page).filter({ hasText: 'Tesla' }).getByRole('button', { name: 'Book' }).click();
  await pick(page, 'Service Type', 'Electric car service');
  // The next Friday after the first open day, with Sunday as 0. From a Wednesday, (5 - 3 + 7) % 7
  // gives 2 days; from a Saturday, 6. From a Friday it gives 0, which becomes 7, so the day is
  // never openDays[0] itself.
  const friday = openDays[0].add((5 - openDays[0].day() + 7) % 7 || 7, 'day');
  await answer(page, /^Date/, (calendar) => chooseDay(calendar, friday));
  await page.getByText('We are closed on Fridays.').waitFor();
  assert.equal(await page.getByRole('button', { name: /^Time/ }).isDisabled(), true);

  await pickTime(page, openDays[2]);
  await page.route('**/api/workshop/SaveAppointment', async (route) => {
    // Somebody else is faster.
    await route.fetch();
    // The same request reaches the server twice. The first takes the time, so the one whose answer
    // the page sees is refused.
    await route.continue();
  });
  await button(page, 'Book').last().click();
  // Both texts have to appear: the app's own advice and the reason given by the server.
  await page.getByText('This time has just been taken, please choose another.').waitFor();
  await page.getByText('Appointment slot not available').waitFor();
  assert.deepEqual(errors, []);
});

test('the history of a car shows what was done at each visit, page by page', async () => {
  const { page, errors } = await openCars();
  await cars(page).filter({ hasText: 'Corolla' }).getByRole('button', { name: 'Records' }).click();
  const history = page.getByRole('dialog', { name: '2021 Toyota Corolla' });
  // Exact, as "Services 1" would also match "Services 10" and the like.
  await history.getByRole('button', { name: 'Services 1', exact: true }).click();
  await history.getByText('Air filter').waitFor();
  await history.getByRole('radio', { name: 'Tasks (2)' }).click();
  await history.getByText('Inspected brake pads and discs').waitFor();
  const last = history.getByRole('button', { name: 'Services 23' });
  // Further visits load while scrolling, so the wheel turns until the last one is there. The limit
  // of 40 turns ends the loop if it never comes, and the wait after it then fails the test.
  for (let turn = 0; turn < 40 && !(await last.count()); turn++) {
    await history
      .getByText(/^\d{4}-\d\d-\d\d$/)
      .last()
      .hover();
    // The wheel acts on what lies under the mouse, so the last date is hovered over first to
    // scroll the dialog and not the page.
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(150);
  }
  await last.waitFor();
  assert.deepEqual(errors, []);
});
