/*
 * Checks that what people type or paste into text fields is shown and sent as intended, in Latin
 * and Arabic digits, with separators, invisible marks and corrections in the middle. `type` sends
 * one character after the other, `paste` sends the text at once, and `walk` runs both over a table
 * of cases. A field is read before and after it loses focus, because the final value is settled
 * when it is left. Several tests go on to compare the request that reaches the server.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Locator, Page } from 'playwright-core';

import { journeys, openApp, signInByPhone } from './app';
import { button, start, tab } from './ownProfile';

journeys();

/** Types key by key. `at` places the cursor first, and `deleted` presses Backspace that often. */
async function type(field: Locator, text: string, at?: number, deleted = 0) {
  // The click gives the field the focus but leaves the cursor wherever it lands. That is why the
  // position is set after it and the keys follow last.
  const { keyboard } = field.page();
  await field.click();
  if (at !== undefined)
    await field.evaluate((input: HTMLInputElement, place) => input.setSelectionRange(place, place), at);
  for (let count = 0; count < deleted; count++) await keyboard.press('Backspace');
  // One call for each character lets the field handle every change by itself. A field that
  // rewrites its text and moves the cursor would scramble the rest.
  for (const key of text) await keyboard.type(key);
}

for (const [language, menu, name, email, phone, message, send] of [
  ['en', 'Contact us', 'Name', 'Email', 'Phone number', 'Please describe your message', 'SEND'],
  ['ar', 'تواصل معنا', 'الاسم', 'البريد الإلكتروني', 'رقم الهاتف', 'يرجى كتابة رسالتك', 'إرسال'],
] as const)
  test(`corrections in the middle reach the server as they are shown (${language})`, async () => {
    const { page, sent, errors } = await openApp({ language });
    const field = (label: string) => page.getByRole('textbox', { name: label, exact: true });
    await page.getByTestId('tab-More').click();
    await page.getByText(menu, { exact: true }).click();
    await type(field(name), 'Abu  Bakr ');
    // Place 4 lies between the two spaces, so 'Abu ' + ' علي' + ' Bakr ' gives the value below,
    // double space and trailing space included.
    await type(field(name), ' علي', 4);
    assert.equal(await field(name).inputValue(), 'Abu  علي Bakr ');
    await type(field(email), 'a@b.jo');
    await type(field(phone), '٧٩٠٠٠٠٠٠٩');
    // Two Backspaces at place 4 turn 790000009 into 7900009, and the new digits go in after the
    // 79, which gives 794500009.
    await type(field(phone), '٤٥', 4, 2);
    assert.equal(await field(phone).inputValue(), '794500009');
    await type(field(message), ' Hi ');
    await page.getByRole('button', { name: send, exact: true }).last().click();
    await page.getByTestId('tab-Home').waitFor();
    // The name is sent trimmed and with single spaces, while the message keeps its outer spaces.
    // The phone number gets its country code.
    assert.deepEqual(sent.find(({ path }) => path.endsWith('ContactUs'))?.body, {
      Name: 'Abu علي Bakr',
      UserEmail: 'a@b.jo',
      Message: ' Hi ',
      UserPhoneNumber: '+962794500009',
    });
    assert.deepEqual(errors, []);
  });

test('the monthly payment of the car finder is typed at any place', async () => {
  const { page, sent, errors } = await openApp({ language: 'en' });
  const finder = page.getByTestId('car-finder');
  await finder.scrollIntoViewIfNeeded();
  await finder.getByRole('button', { name: 'Next' }).click();
  await finder.getByRole('button', { name: 'Next' }).click();
  const payment = finder.getByLabel('Monthly payment');
  await type(payment, '1,50.5');
  // Goes in front of '1,50.5'. While the field is in use the text stays as typed. On leaving it,
  // the comma and the fraction are dropped: 231,50.5 becomes 23150.
  await type(payment, '23', 0);
  assert.equal(await payment.inputValue(), '231,50.5');
  await payment.blur();
  assert.equal(await payment.inputValue(), '23150');
  await page.waitForRequest((request) => request.postDataJSON()?.MonthlyPayment === '23150');
  assert.deepEqual(errors, []);
  // 2315 is the amount without its last digit. No request may have carried such a half-read value.
  assert.ok(sent.every(({ body }) => body?.MonthlyPayment !== '2315'));
});

const textbox = (page: Page, name: string) => page.getByRole('textbox', { name }).filter({ visible: true });

async function paste(field: Locator, text: string) {
  await field.click();
  // The text arrives as a single input without key presses, which is how the field sees a paste.
  await field.page().keyboard.insertText(text);
}

async function choose(page: Page, choices: Record<string, string>) {
  // The entries are worked through in the order they are written, so a choice that depends on
  // another must come after it.
  for (const [name, option] of Object.entries(choices)) {
    await button(page, name).last().click();
    await page.getByRole('dialog').getByText(option, { exact: true }).last().click();
    // The button takes the chosen option into its name. Waiting for that keeps the next choice
    // from starting too early.
    await button(page, `${name}, ${option}`).waitFor();
  }
}

/** Each text is typed key by key, then pasted. Once the field is left it shows the form's value. */
async function walk(page: Page, cases: [label: string, text: string, value: string][]) {
  for (const [label, text, value] of cases)
    for (const enter of [type, paste]) {
      const field = textbox(page, label);
      // Emptied before each round, so that the pasted text does not join what was typed before it.
      await field.fill('');
      await enter(field, text);
      await field.blur();
      assert.equal(await field.inputValue(), value, `${label}: ${enter.name} ${text}`);
    }
}

test('e-mail addresses and phone numbers are read as people write them', async () => {
  const { page, errors } = await openApp({ language: 'en' });
  await page.getByTestId('tab-More').click();
  await page.getByText('Contact us', { exact: true }).click();
  // The country code goes whether written as +962, 962 or 00962, and so does the bracketed zero:
  // +962 (0)79 000 0001 becomes 790000001. Direction marks, which can come along when text is
  // copied, are dropped, and an address is cut at 100 characters.
  await walk(page, [
    ['Phone number', '+962 (0)79 000 0001', '790000001'],
    ['Phone number', '962790000001', '790000001'],
    ['Phone number', '\u202a٠٠٩٦٢ ٧٩-٠٠٠-٠٠٠١\u202c', '790000001'],
    ['Email', 'a'.repeat(101), 'a'.repeat(100)],
    ['Email', '\u200flina@b.jo\u200e', 'lina@b.jo'],
  ]);
  // A refused key leaves the cursor where it is.
  const email = textbox(page, 'Email');
  await email.press('Home');
  for (const key of 'x\u200fy') await page.keyboard.type(key);
  assert.equal(await email.inputValue(), 'xylina@b.jo');
  assert.deepEqual(errors, []);
});

test('a request to sell reads thousands separators, and keeps the cursor after a refused key', async () => {
  const { page, errors } = await openApp({ language: 'en' });
  await page.getByTestId('tab-Sell').click();
  await page.getByTestId('package-2').click();
  await button(page, 'Continue').click();
  await button(page, 'Sell it for me').first().click();
  await signInByPhone(page);
  // The first press led to the sign-in, so the choice is made again after it.
  await button(page, 'Sell it for me').first().click();
  // A separator followed by three digits marks thousands, so 120.000 is 120000 and even the Arabic
  // decimal sign in ١٢٫٥٠٠ gives 12500. In 12,000.50 two digits follow the point, and they are cut
  // off as a fraction. The plate number stops at 17 of its 30 digits.
  await walk(page, [
    ['Plate number', '1234567890'.repeat(3), '12345678901234567'],
    ['Mileage', '120.000', '120000'],
    ['Mileage', '١٢٠٬٠٠٠', '120000'],
    ['Asking price', '١٢٫٥٠٠', '12500'],
    ['Asking price', '12,000.50', '12000'],
  ]);
  const price = textbox(page, 'Asking price');
  // The price stands at 12000. Only 5 and 7 are accepted, and both must land after the 12, which
  // gives 1257000.
  await type(price, ' 5 x7', 2);
  assert.equal(await price.inputValue(), '1257000');
  assert.deepEqual(errors, []);
});

test('an engine capacity in litres is refused', async () => {
  const { page } = await openApp({ language: 'en' });
  await page.route('**/getVehicleSeries?*', (route) => route.fulfill({ status: 404, json: {} }));
  await page.getByTestId('tab-Sell').click();
  await button(page, 'Continue').click();
  await signInByPhone(page);
  await button(page, 'Continue').click();
  await button(page, 'Next').click();
  await choose(page, { Make: 'Kia', Year: '2022', Model: 'Cerato' });
  // One digit after the separator cannot mean thousands, so the value stays 1.6 and the form
  // refuses it on 'Next'. Below, 1.600 is read as 1600, and the message goes without another
  // press.
  await walk(page, [['Engine capacity', '١٫٦', '1.6']]);
  await button(page, 'Next').last().click();
  const refusal = page.getByText('Enter the capacity in cc');
  await refusal.waitFor();
  await walk(page, [['Engine capacity', '1.600', '1600']]);
  await refusal.waitFor({ state: 'detached' });
});

test('saving the profile leaves untouched fields as they are stored', async () => {
  const { page } = await start();
  // A double space and a fraction are values that a tidying form could alter, so they would show
  // whether untouched fields are rewritten.
  const stored = { Employer: 'Al-Noor  24 Co.', EmploymentYears: '2.25' };
  await page.route('**/GetUserProfile*', async (route) => {
    // The server's real answer is kept, and just these two fields are replaced in it.
    const json = await (await route.fetch()).json();
    await route.fulfill({ json: { ...json, ...stored } });
  });
  await button(page, 'Refresh').click();
  await tab(page, 'Account').click();
  // The new profile must be on the screen before editing starts, or the form would open with the
  // old values.
  await page.locator('input[value^="Al-Noor"]').waitFor();
  await button(page, /^Edit: Financial/).click();
  await textbox(page, 'Monthly salary').fill('900');
  // The wait is set up before the press on Save, so the request cannot slip past it.
  const saving = page.waitForRequest((request) => !!request.postData()?.includes('"MonthlyIncome":"900"'));
  await button(page, /^Save: Financial/).click();
  const { Employer, EmploymentYears } = (await saving).postDataJSON();
  assert.deepEqual({ Employer, EmploymentYears }, stored);
  await button(page, /^Edit: Financial/).click();
  await walk(page, [['Company name', 'Al-Noor 25 Co.', 'Al-Noor 25 Co.']]);
});
