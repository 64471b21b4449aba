/*
 * Plays the finance and insurance forms in a browser and checks the requests that leave it. A test
 * opens the app, reaches a form through a car's page, the menu or an address, and signs in by
 * phone where the form asks for it. It then compares what the page shows with the bodies that
 * sentTo picks out of app.sent. Failures are staged with page.route just before the press that
 * should meet them. Every test ends by requiring that the app gathered no errors.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys, listedCars, openApp, signInByPhone, type App } from './app';
import { chooseBirthday } from './calendar';
import { openOfferedCar, scrollTo } from './offeredCar';

journeys();

/**
 * Hidden elements with the same name are dropped because Playwright refuses to click when a
 * locator matches several. Where two visible buttons share a name, the tests add last().
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true }).filter({ visible: true });

/**
 * The name is matched as a prefix, so the picker is found whatever its label says after the
 * field's name. It goes into the pattern unescaped, so a name with characters such as brackets
 * would not match literally.
 */
async function choose(page: Page, name: string, option: string) {
  await page
    .getByRole('button', { name: new RegExp(`^${name}`) })
    .filter({ visible: true })
    .click();
  await page.getByRole('dialog').getByText(option, { exact: true }).click();
  // Without this wait the next choose could meet two dialogs at once, or press a button that the
  // old one still covers.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}

/**
 * Gives the bodies in the order of app.sent. A request that page.route aborts or answers itself is
 * listed too, and the tests below count on that.
 */
const sentTo = (app: App, path: string) =>
  app.sent.filter((request) => request.path.includes(path)).map(({ body }) => body);

/**
 * What each bank's request must hold for the same car. Of the 15000 that is financed, 1500 is a
 * tenth and 2250 is 15 percent. The null of bank 3 has to be sent as null, since a strict
 * comparison tells it from a missing field.
 */
const banks = [
  { id: 1, fields: { FirstPayment: 1500, PayBackDuration: 7, IsSocialSecurity: true } },
  {
    id: 2,
    fields: { FirstPayment: 0, PayBackDuration: 8, SalaryTransferTypeID: 57, IsTransferToBank: true },
  },
  { id: 3, fields: { FirstPayment: 2250, PayBackDuration: 8, SalaryTransferTypeID: null } },
];

for (const { id, fields } of banks) {
  test(`from a car's page to bank ${id}; a failure at the end loses nothing`, async () => {
    const app = await openApp({ language: 'en' });
    const { page } = app;
    await openOfferedCar(page);
    // Several banks offer the same button, so the search for it stays inside this bank's card.
    const bank = await scrollTo(page, `bank-${id}`);
    await bank.getByRole('button', { name: 'Apply now' }).click();
    await signInByPhone(page);

    await field(page, 'Family name').fill('Haddad');
    // The price comes from the car here. The tests that open a form without a car type it
    // themselves.
    assert.equal(await field(page, 'Car price').isEditable(), false);
    // Arabic digits for 200. Even without interest, the 13500 left at bank 1 over 84 months is
    // about 161 a month, more than half of this salary. The 2000 typed next lifts the limit to
    // 1000 and must arrive as '2000' in Latin digits.
    await field(page, 'Monthly salary').fill('٢٠٠');
    await field(page, 'Extra income amount').fill('0');
    await page.getByText('Monthly payment should be less than 50%').waitFor();
    await field(page, 'Monthly salary').fill('٢٠٠٠');
    await choose(page, 'Nationality', 'Jordanian');
    await page.getByRole('checkbox', { name: 'Bank terms' }).click();

    // The birthday is missing, and for Safwa bank an answer.
    await button(page, 'Submit').click();
    await page.getByText('please enter missing fields').waitFor();
    // An incomplete form must be stopped in the page, before any request goes out.
    assert.deepEqual(sentTo(app, 'saveAutoFinanceRequest'), []);
    await chooseBirthday(page);
    // Bank 1 alone puts this question, and the answer becomes IsSocialSecurity: true in its
    // expected fields.
    if (id === 1) await choose(page, 'Social security', 'Yes');

    // Only the first attempt is cut off, so the second press of Submit reaches the server with
    // nothing typed again.
    await page.route('**/saveAutoFinanceRequest', (route) => route.abort(), { times: 1 });
    await button(page, 'Submit').click();
    await page.getByText('something went wrong').waitFor();
    assert.equal(await field(page, 'Family name').inputValue(), 'Haddad');
    await button(page, 'Submit').click();
    await page.getByText('Your request has been sent to the bank').waitFor();
    await page.getByTestId('tab-Home').waitFor();

    // The aborted attempt comes first and the repeated one second. Equal bodies prove that the
    // failure changed no answer, even one that the form doesn't show.
    const [lost, request] = sentTo(app, 'saveAutoFinanceRequest');
    assert.deepEqual(request, lost);
    const expected = {
      BankID: id,
      FinancingAmount: 15000,
      MonthlyIncome: '2000',
      NationalityID: 1,
      ...fields,
    };
    // The field's name is passed as the message, so a failure tells which value differs.
    for (const [name, value] of Object.entries(expected)) assert.deepEqual(request[name], value, name);
    // The calendar helper settles the year and the first day; the month is left open.
    assert.match(request.DateOfBirth, /^1990-\d\d-01$/);
    assert.ok(request.PostID && request.MonthlyFinancialCommitment > 0);
    assert.deepEqual(app.errors, []);
  });
}

test('whose sign-in ends with the last step comes back to the form as it was', async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  // With IsLeadGeneration set, the same button leads to a shorter form, which is sent to
  // SaveSimpleFinanceRequest.
  await openOfferedCar(page, { IsLeadGeneration: 1 });
  await (await scrollTo(page, 'bank-1')).getByRole('button', { name: 'Apply now' }).click();
  await signInByPhone(page);
  await field(page, 'Company name').fill('Petra');
  await field(page, 'Years of employment').fill('٣');
  await choose(page, 'Social security', 'No');
  // A single 401 makes the app ask for a new sign-in in the middle of sending. The next press goes
  // through to the server.
  await page.route('**/SaveSimpleFinanceRequest', (route) => route.fulfill({ status: 401, json: {} }), {
    times: 1,
  });
  await button(page, 'Apply now').last().click();
  await signInByPhone(page);
  await page.getByText('Log in successfully').waitFor();
  assert.equal(await field(page, 'Company name').inputValue(), 'Petra');
  await button(page, 'Apply now').last().click();
  await page.getByText('Request Sent').waitFor();
  // The refused request is in the list as well, so the last one is taken.
  const request = sentTo(app, 'SaveSimpleFinanceRequest').at(-1);
  assert.deepEqual(
    [request.BankID, request.CompanyName, request.EmploymentYears, request.IsSocialSecurity],
    [1, 'Petra', '3', false],
  );
  assert.deepEqual(app.errors, []);
});

test('a showroom applies for a client, and finds its own answers again', async () => {
  const { page, url, errors } = await openApp({ language: 'en' });
  await page.goto(`${url}/car-finance`);
  await page.getByTestId('bank-2').getByRole('button').click();
  // This number belongs to a showroom, whose form has the representative checkbox.
  await signInByPhone(page, '790000002');
  await field(page, 'Car price').fill('20000');
  await field(page, 'Family name').fill('Own');
  await page.getByRole('checkbox', { name: 'showroom representative' }).click();
  // Ticking the box swaps in a separate, empty set of answers for the client. Unticking it brings
  // the showroom's own set back, price included, which the 4000 below depends on.
  assert.equal(await field(page, 'Family name').inputValue(), '');
  assert.equal(await field(page, 'Car price').inputValue(), '');
  await page.getByRole('checkbox', { name: 'showroom representative' }).click();
  assert.equal(await field(page, 'Family name').inputValue(), 'Own');

  // Without the salary the bank wants a fifth at once, within seven years.
  await choose(page, 'Salary transfer', 'Without Salary Transfer');
  // A fifth of 20000.
  assert.equal(await field(page, 'First payment').inputValue(), '4000');
  await page.getByTestId('payback-years').filter({ hasText: '7' }).waitFor();
  await field(page, 'First payment').fill('100');
  // The field has to lose focus before its range is judged. For 20000 the range runs from 4000 to
  // 12000, so 100 is too little.
  await field(page, 'Car price').focus();
  await page.getByText('From 20% to 60% of the car price').waitFor();
  assert.deepEqual(errors, []);
});

test("a buyer's request goes to the seller, a guest's too", async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await openOfferedCar(page, { IsLeadGeneration: 1 });
  await (await scrollTo(page, 'bank-2')).getByRole('button', { name: 'Apply now' }).click();
  await signInByPhone(page);
  await page.getByRole('radio', { name: 'Cash' }).click();
  await field(page, 'Phone number').fill('12');
  await button(page, 'Apply now').last().click();
  await page.getByText('invalid phone number').waitFor();
  await field(page, 'Phone number').fill('790000009');
  await button(page, 'Apply now').last().click();
  await page.getByText('Request Sent').waitFor();
  // Takes the first request, so one that had slipped out with the number '12' would fail the next
  // check.
  const [request] = sentTo(app, 'SaveSimpleFinanceRequest');
  assert.equal(request.PhoneNumber, '+962790000009');
  // A cash buyer is asked for no income, yet the bank whose card was pressed is still named.
  assert.deepEqual([request.IsCash, request.MonthlyIncome, request.BankID], [true, null, 2]);
  assert.deepEqual(app.errors, []);
});

test("a car's insurance is asked for by a guest who signs in on the way", async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await openOfferedCar(page);
  await (await scrollTo(page, 'insurance-card')).getByRole('button', { name: 'Apply now' }).click();
  // The car is known, so the fee appears before the guest signs in or types anything.
  await page.getByTestId('insurance-fee').last().filter({ hasText: 'JD' }).waitFor();
  assert.equal(
    await page
      .getByRole('button', { name: /^Car make/ })
      .last()
      .isDisabled(),
    true,
  );
  await page.getByRole('checkbox', { name: /I agree/ }).click();
  await button(page, 'Send request').click();
  await signInByPhone(page);
  // The form must be back before the sign-in is ended, or the two sign-ins would run into each
  // other.
  await field(page, 'First name').waitFor();
  // A sign-in that ends takes nothing from the quote.
  await app.endSignIn();
  await button(page, 'Send request').click();
  await signInByPhone(page);
  // Spaces, brackets and the zero after the country code all have to go: the request carries
  // +962790000009.
  await field(page, 'Mobile number').fill('+962 (0)79 000 0009');
  await button(page, 'Send request').click();
  await page.getByText('Your request has been sent to the insurance company').first().waitFor();
  // Earlier requests to this path may only have asked for a price; IsRequestSent marks the one
  // that applies.
  const request = sentTo(app, 'CalculateInsurancePricing').at(-1);
  assert.ok(request.IsRequestSent && request.PostID && request.InstallmentFee > 0);
  assert.equal(request.PhoneNumber, '+962790000009');
  assert.deepEqual(app.errors, []);
});

test('from the menu any car gets its price; a new price asks anew', async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await page.getByTestId('tab-More').click();
  await page.getByText('Insurance', { exact: true }).filter({ visible: true }).click();
  await page.getByTestId('banners').filter({ visible: true }).waitFor();
  await field(page, 'Car price').fill('٢٠٠٠٠');
  await button(page, 'Calculate').click();
  await page.getByText('please enter missing fields').waitFor();
  await choose(page, 'Car make', 'Kia');
  // Counted from today, so the car stays about a year old whenever the test runs.
  await choose(page, 'Year', String(new Date().getFullYear() - 1));
  const first = page.getByRole('dialog').getByRole('button');
  for (const name of ['Group', 'Model']) {
    const picker = page.getByRole('button', { name: new RegExp(`^${name}`) }).filter({ visible: true });
    // Not every make has both pickers, and one that isn't shown is passed over.
    if (!(await picker.count())) continue;
    await picker.click();
    await first.nth(1).click();
  }
  await choose(page, 'Fuel type', 'Gasoline');
  await button(page, 'Calculate').click();
  await page.getByTestId('insurance-fee').waitFor();
  await field(page, 'Car price').fill('2000');
  // A fee worked out for 20000 must not stay on screen beside a price of 2000.
  await page.getByTestId('insurance-fee').waitFor({ state: 'detached' });
  await button(page, 'Calculate').click();
  await page.getByText('Car is not eligible for insurance').waitFor();
  assert.deepEqual(app.errors, []);
});

test('a salary leads to the cars that it can carry', async () => {
  const app = await openApp({ language: 'en' });
  const { page, url } = app;
  await page.goto(`${url}/car-finance`);
  await button(page, 'Calculate now').click();
  await field(page, 'Monthly salary').fill('٣٠٠');
  // One below the least first payment, to test the very edge; 1000 is then accepted.
  await field(page, 'First payment').fill('999');
  await button(page, 'Check car with this budget').click();
  await page.getByText('First payment should not be less than 1000 JD').first().waitFor();
  await field(page, 'First payment').fill('1000');
  await page.getByTestId('budget').filter({ hasText: '20,796 JD' }).waitFor();
  await button(page, 'Check car with this budget').click();
  await listedCars(page).first().waitFor();
  const search = sentTo(app, 'SearchAds').at(-1);
  // The search reaches a tenth above the budget: 20796 × 1.1 = 22875.6, rounded to 22876. The
  // dearest cars come first.
  assert.deepEqual([search.MaxPrice, search.SortBy], ['22876', 'Price: Descending']);
  assert.deepEqual(app.errors, []);
});
