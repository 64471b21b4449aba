/*
 * Checks what becomes of a half-filled form when the server ends the sign-in. The `forms` table
 * says for each form who uses it, how to open it, which field to fill and what makes it ask the
 * server, and `endWhileTyping` plays these steps up to the login form. From there the tests go
 * three ways: the same user signs in and finds the text, another user finds nothing of it, or the
 * login is left and the page is back as it was.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys, openApp, signInByPhone } from './app';
import { answer, pick } from './bookingForm';
import { chooseDay, openDays } from './calendar';
import { button, openProfile, tab } from './ownProfile';

journeys();

const INDIVIDUAL = '790000001';
const SHOWROOM = '790000002';
const DEALERSHIP = '790000003';

type Form = {
  user: string;
  open: (page: Page) => Promise<void>;
  /** One of its text fields. */
  field: string;
  /** Anything that asks the server. */
  ask: (page: Page) => Promise<void>;
};

/**
 * The profiles of the different accounts share these steps and differ in the field alone. Pressing
 * Save is what sends the request that meets the ended sign-in.
 */
const profile = (user: string, field: string): Form => ({
  user,
  async open(page) {
    await openProfile(page);
    await tab(page, 'Account').click();
    await button(page, 'Edit: General information').click();
  },
  field,
  ask: (page) => button(page, 'Save: General information').click(),
});

const sellRequest: Form = {
  user: INDIVIDUAL,
  async open(page) {
    await page.getByTestId('tab-Sell').click();
    await page.getByTestId('package-2').click();
    await button(page, 'Continue').click();
    await button(page, 'Sell it for me').first().click();
  },
  field: 'VIN',
  async ask(page) {
    await button(page, /^Make/).click();
    await page.getByRole('dialog').getByText('Toyota', { exact: true }).click();
  },
};

const forms: Record<string, Form> = {
  'the request to sell a car': sellRequest,
  'the booking of a service': {
    user: INDIVIDUAL,
    async open(page) {
      await page.getByText('Check warranty').click();
      await tab(page, 'My Cars').click();
      await button(page, 'Book').first().click();
    },
    field: 'Your Message',
    async ask(page) {
      await pick(page, 'Service Type', 'Oil change');
      // Choosing the service may already have brought up the login form, which leaves no calendar
      // to answer. The failure is ignored here because the caller waits for the login form itself.
      await answer(page, /^Date/, (calendar) => chooseDay(calendar, openDays[0])).catch(() => {});
    },
  },
  'the contact form': {
    user: INDIVIDUAL,
    async open(page) {
      await page.getByText('Contact us', { exact: true }).click();
      // The rest of the form is filled in beforehand, so that only the message is left for the
      // caller to type.
      const fields = { Name: 'Lina Odeh', Email: 'lina@mail.example', 'Phone number': '790000001' };
      for (const [name, text] of Object.entries(fields)) await page.getByRole('textbox', { name }).fill(text);
    },
    field: 'Please describe',
    ask: (page) => button(page, 'SEND').click(),
  },
  'the own profile': profile(INDIVIDUAL, 'Last name'),
  "a showroom's profile": profile(SHOWROOM, 'Company name'),
  "a dealership's profile": profile(DEALERSHIP, 'Company name'),
};

const loginForm = (page: Page) => page.getByText('Welcome back!');
/**
 * A name given as a string matches any part of a label, ignoring case, so "Please describe" also
 * finds a longer one.
 */
const textOf = (page: Page, { field }: Form) =>
  page.getByRole('textbox', { name: field }).filter({ visible: true }).first();

/** From the sign-in to a form in which something was typed when the server ended it. */
async function endWhileTyping(form: Form) {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  await openProfile(page);
  await signInByPhone(page, form.user);
  await tab(page, 'Account').waitFor();
  // Opening the profile was only a way to the sign-in. The steps of `open` start from the page
  // before it.
  await page.goBack();
  await form.open(page);
  await textOf(page, form).fill('Half');
  // The text is typed first and the sign-in ended after, so the request made by `ask` is the one
  // that finds out.
  await app.endSignIn();
  await form.ask(page);
  await loginForm(page).waitFor();
  return app;
}

for (const [name, form] of Object.entries(forms)) {
  test(`${name} outlives a sign-in that ends while one types`, async () => {
    const { page, errors } = await endWhileTyping(form);
    await signInByPhone(page, form.user);
    await loginForm(page).waitFor({ state: 'detached' });
    assert.equal(await textOf(page, form).inputValue(), 'Half');
    // Typing once more shows that the field still works and isn't just a leftover picture of the
    // form.
    await textOf(page, form).fill('Halfway');
    assert.deepEqual(errors, []);
  });
}

for (const name of ['the request to sell a car', 'the booking of a service', 'the own profile']) {
  test(`${name} is gone when another user signs in`, async () => {
    const { page, errors } = await endWhileTyping(forms[name]);
    // The three forms listed above all belong to the individual user, so the showroom is somebody
    // else for each of them.
    await signInByPhone(page, SHOWROOM);
    await loginForm(page).waitFor({ state: 'detached' });
    await page.getByRole('tab', { name: 'Main', selected: true }).waitFor();
    // Covered pages count too.
    const typed = await page
      .locator('input, textarea')
      .evaluateAll((all) => all.map((one: any) => one.value));
    // Whole values are compared, so only a field that holds exactly "Half" fails this.
    assert.ok(!typed.includes('Half'));
    assert.equal(await page.getByRole('dialog').count(), 0);
    assert.deepEqual(errors, []);
  });
}

test('a sign-in that is left leads back to the page as it was, which asks again when it needs a user', async () => {
  const form = profile(INDIVIDUAL, 'Last name');
  const { page, errors } = await endWhileTyping(form);
  await button(page, 'Back').last().click();
  await loginForm(page).waitFor({ state: 'detached' });
  assert.equal(await textOf(page, form).inputValue(), 'Half');
  // Leaving the login didn't renew the sign-in, so the same Save must bring up the login form
  // again.
  await form.ask(page);
  await signInByPhone(page, INDIVIDUAL);
  await loginForm(page).waitFor({ state: 'detached' });
  // After signing in, Save is pressed once more, and this time it has to go through.
  await form.ask(page);
  await page.getByText('Saved successfully').first().waitFor();
  assert.deepEqual(errors, []);
});
