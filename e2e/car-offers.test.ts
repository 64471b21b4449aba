/*
 * Checks what the page of an offered car adds around the sale: bank instalments, insurance and a
 * question to those who stay. Each test opens the car through `openOfferedCar`, brings its section
 * into view with `scrollTo` and reads the requests back from `app.sent`. The last test replaces
 * the page's clock, which must happen after the sign-in toast has gone and before the car with the
 * timer is opened.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { journeys, openApp, signInByPhone } from './app';
import { carPage, openOfferedCar, scrollTo } from './offeredCar';

journeys();

test("the banks' figures follow the years, and a guest's application follows the sign-in", async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await openOfferedCar(page);
  const slider = await scrollTo(page, 'payback-slider');
  const bank = page.getByTestId('bank-2');
  const inEight = await bank.innerText();

  // Sections above that arrive late move it until it is held.
  const { width } = (await slider.boundingBox())!;
  // The handle is taken 10 pixels from the right end, where it stands for eight years, the value
  // the page starts with.
  await slider.hover({ position: { x: width - 10, y: 20 } });
  await page.mouse.down();
  // The box is measured again now that the slider is held, since its place from before may no
  // longer be right.
  const { x, y, height } = (await slider.boundingBox())!;
  // Seven equal steps lie between year 1 and year 8, with 10 pixels left free at both ends. For a
  // width of 290, year 4 is at x + 10 + 270 * 3 / 7, about x + 126, and year 8 at x + 280.
  const at = (year: number) => x + 10 + ((width - 20) * (year - 1)) / 7;
  // The handle moves one year at a time and waits for the label, so that no year is skipped and
  // the requests below have a fixed order.
  for (const year of [7, 6, 5, 4]) {
    await page.mouse.move(at(year), y + height / 2);
    await page
      .getByTestId('payback-years')
      .filter({ hasText: String(year) })
      .waitFor();
  }
  await page.mouse.up();
  await bank.filter({ hasText: /Payback duration\s*4/ }).waitFor();
  assert.notEqual(await bank.innerText(), inEight);
  const years = app.sent
    .filter(({ path }) => path.includes('getBanks'))
    .map(({ path }) => new URL(path, 'http://app').searchParams.get('PayBackDuration'));
  // The first 8 comes from opening the page; after it there is one request for each year passed,
  // without repeats.
  assert.deepEqual(years, ['8', '7', '6', '5', '4']);

  await bank.getByRole('button', { name: 'Apply now' }).click();
  await signInByPhone(page);
  await page.getByText('Log in successfully').waitFor();
  await page.getByTestId('bank-2').waitFor({ state: 'hidden' });
  assert.deepEqual(app.errors, []);
});

test('a car is insured at its price; one that cannot be says so', async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await openOfferedCar(page);
  const card = await scrollTo(page, 'insurance-card');
  await card.getByText('1,310 JD').waitFor();
  // This refusal stands in for the server's until it is lifted below; the page has to turn it into
  // a message and leave the card usable for another try.
  await page.route('**/CalculateInsurancePricing', (route) =>
    route.fulfill({ status: 400, json: { Message: 'True' } }),
  );
  await card.getByRole('button', { name: 'Apply now' }).click();
  await page.getByText('Car is not eligible for insurance').waitFor();

  await page.unroute('**/CalculateInsurancePricing');
  await card.getByRole('button', { name: 'Apply now' }).click();
  await card.waitFor({ state: 'hidden' });
  const { body } = app.sent.find(({ path }) => path.includes('CalculateInsurancePricing'))!;
  assert.equal(body.InsuranceAmount, 15000);
  assert.equal(body.InsuranceCalculatorLogId, null);
  assert.deepEqual(app.errors, []);
});

test('whoever stays with a car is asked once, after other dialogs', async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  // `PopupDuration` is in milliseconds: 600,000 are ten minutes, and the 601,000 used below go
  // just past them.
  await openOfferedCar(page, {
    IsBuyBack: true,
    FinancePopUp: {
      PopupDuration: 600_000,
      TitleEn: 'Still here?',
      DescriptionEn: 'The seller can call you.',
    },
  });
  const popUp = page.getByTestId('interest-popup');
  await (await scrollTo(page, 'bank-2')).getByRole('button', { name: 'Apply now' }).click();
  await signInByPhone(page);
  await page.getByText('Log in successfully').waitFor();
  // Its timer is a real one, which the fake clock couldn't cancel: it would end a later toast.
  await page.getByText('Log in successfully').waitFor({ state: 'hidden' });

  // The next car, with another dialog open when the time comes.
  await page.goBack();
  // A timer started earlier would still run on the real clock, so the fake one is in place before
  // the step to the car that is to be timed.
  await page.clock.install();
  await page.getByRole('button', { name: 'Next car' }).click();
  await carPage(page).getByRole('button', { name: 'TARV will buyback' }).click();
  const terms = page.getByText('TARV BuyBack Terms & Conditions');
  await terms.waitFor();
  await page.clock.fastForward(601_000);
  // Runs the short timers that follow the jump, so a pop-up on its way would be there before it is
  // counted.
  await page.clock.runFor(500);
  // The time is up, but the terms are still open, so the question has to wait; it comes once they
  // are closed.
  assert.equal(await popUp.count(), 0);
  await page.getByRole('button', { name: 'Close' }).last().click();

  await popUp.getByRole('button', { name: 'Yes, I would like to' }).click();
  await page.getByText('Your request has been sent successfully to the car owner').waitFor();
  await popUp.waitFor({ state: 'detached' });
  const asked = app.sent.filter(({ path }) => path.includes('SendMessageAfter25Seconds'));
  assert.match(asked[0].path, /\?PostID=\d+&UserID=\d+$/);
  assert.equal(asked.length, 1);

  // The seller knows already when the car is opened again.
  for (const name of ['Previous car', 'Next car']) await page.getByRole('button', { name }).click();
  await carPage(page).getByRole('button', { name: 'TARV will buyback' }).waitFor();
  // The same time passes again for the car already answered for, and this time nothing may appear.
  await page.clock.fastForward(601_000);
  await page.clock.runFor(500);
  assert.equal(await popUp.count(), 0);
  assert.deepEqual(app.errors, []);
});
