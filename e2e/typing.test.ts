import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Locator } from 'playwright-core';

import { journeys, openApp } from './app';

journeys();

/** Key by key; `at` puts the cursor there first, where so many signs before it are deleted. */
async function type(field: Locator, text: string, at?: number, deleted = 0) {
  const { keyboard } = field.page();
  await field.click();
  if (at !== undefined)
    await field.evaluate((input: HTMLInputElement, place) => input.setSelectionRange(place, place), at);
  for (let count = 0; count < deleted; count++) await keyboard.press('Backspace');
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
    await type(field(name), ' علي', 4);
    assert.equal(await field(name).inputValue(), 'Abu  علي Bakr ');
    await type(field(email), 'a@b.jo');
    await type(field(phone), '٧٩٠٠٠٠٠٠٩');
    await type(field(phone), '٤٥', 4, 2);
    assert.equal(await field(phone).inputValue(), '794500009');
    await type(field(message), ' Hi ');
    await page.getByRole('button', { name: send, exact: true }).last().click();
    await page.getByTestId('tab-Home').waitFor();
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
  await type(payment, '23', 0);
  assert.equal(await payment.inputValue(), '231,50.5');
  await payment.blur();
  assert.equal(await payment.inputValue(), '23150');
  await page.waitForRequest((request) => request.postDataJSON()?.MonthlyPayment === '23150');
  assert.deepEqual(errors, []);
  assert.ok(sent.every(({ body }) => body?.MonthlyPayment !== '2315'));
});
