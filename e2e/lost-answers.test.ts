/*
 * Plays journeys in which the answer to a write gets lost and the user tries again. Each test arms
 * `loseAnswer` just before the action that sends the write, waits for the error toast and then
 * repeats the action, unchanged or corrected. `count` reads the app's record of sent requests to
 * prove that the retry did not send the write again.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys, loseAnswer, openApp, signInByPhone, type App } from './app';
import { answer, FREE_TIME, pick } from './bookingForm';
import { chooseDay, openDays } from './calendar';
import { button, shown, start, tab, toast } from './ownProfile';

journeys();

const SHOWROOM = '790000002';
/**
 * Matches a part of the path and is case-sensitive, so a name must not also occur in the path of
 * another request.
 */
const count = ({ sent }: App, name: string) => sent.filter(({ path }) => path.includes(name)).length;

async function choose(page: Page, field: RegExp, option: string) {
  await button(page, field).click();
  // `exact` keeps an option from matching longer ones that contain it.
  await page.getByRole('dialog').getByRole('button', { name: option, exact: true }).first().click();
}

test('a boost is paid once, also when the ad can’t be read at first', async () => {
  const app = await start(SHOWROOM);
  const { page } = app;
  async function boost() {
    await button(page, 'Boost Ad').first().click();
    await page.getByRole('dialog').getByRole('radio').first().click();
    await page.getByRole('dialog').getByRole('button').last().click();
  }
  // The list must stand before the faults are set, or the single abort below could be spent on a
  // request of the first load.
  await button(page, 'Boost Ad').first().waitFor();
  await loseAnswer(page, /BoostUserPost/);
  // `times: 1` aborts one request and lets later ones through, so the second boost can read the
  // ad.
  await page.route(/Profile/, (route) => route.abort(), { times: 1 });
  await boost();
  await toast(page, 'something went wrong');
  await boost();
  await toast(page, 'submitted successfully');
  await button(page, 'Pending').first().waitFor();
  assert.equal(count(app, 'BoostUserPost'), 1);
});

test('an interested model that is corrected after a lost answer is not saved as both', async () => {
  const app = await start(SHOWROOM);
  const { page } = app;
  await tab(page, /^Bid/).first().click();
  await page.getByText(/^Interested/).click();
  await button(page, /^Add new car/i).click();
  await choose(page, /^Make/, 'Toyota');
  await choose(page, /^Year . From/, '2020');
  await choose(page, /^Model/, 'Corolla');
  await loseAnswer(page, /SaveBiddingCar/);
  await button(page, 'Save').click();
  await toast(page, 'something went wrong');
  // The model alone changes; make and year stay as chosen before the loss.
  await choose(page, /^Model/, 'Camry');
  await button(page, 'Save').click();
  await toast(page, '“Corolla 2020” was already saved');
  // Still 1 after two presses of Save: the Camry has not been sent.
  assert.equal(count(app, 'SaveBiddingCar'), 1);
});

test('a second service for the car of a lost answer overwrites nothing', async () => {
  const app = await openApp({ language: 'en', path: '/workshop-profile/brevane-service-centre' });
  const { page } = app;
  const days = [openDays[0], openDays[1]];
  async function book(day: (typeof days)[number]) {
    await shown(page, 'service-car')
      .filter({ hasText: 'Corolla' })
      .getByRole('button', { name: 'Book' })
      .click();
    await pick(page, 'Service Type', 'Oil change');
    await answer(page, /^Date/, (calendar) => chooseDay(calendar, day));
    await pick(page, /^Time/, FREE_TIME);
    // The car cards hold buttons of the same name; the form's is the last.
    await button(page, 'Book').last().click();
  }
  await tab(page, 'My Cars').click();
  await signInByPhone(page);
  await loseAnswer(page, /workshop\/SaveAppointment/);
  await book(days[0]);
  await toast(page, 'something went wrong');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await book(days[1]);
  await page.getByText(new RegExp(`earlier booking for .${days[0].format('DD/MM/YYYY')} \\d+:`)).waitFor();
  // Counted before the next press, which confirms the second service and may send a booking
  // itself.
  assert.equal(count(app, 'SaveAppointment'), 1);
  await button(page, 'Book').last().click();
  // Both dates must be listed, which shows that the second booking did not replace the first.
  for (const day of days)
    await shown(page, 'appointment')
      .filter({ hasText: day.format('DD/MM/YYYY') })
      .getByText('Booked')
      .waitFor();
});
