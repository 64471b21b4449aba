import type { Locator, Page } from 'playwright-core';

/** Opens a sheet over the form and answers it; the form is out of reach until it has gone. */
export async function answer(page: Page, field: string | RegExp, choose: (sheet: Locator) => Promise<void>) {
  const form = page.getByRole('dialog', { name: 'Book Appointment' });
  await form.getByRole('button', { name: field }).click();
  await choose(page.getByRole('dialog', { name: /^(?!Book Appointment)/ }));
  await form.waitFor();
}

export const pick = (page: Page, field: string | RegExp, option: string | RegExp) =>
  answer(page, field, (sheet) => sheet.getByRole('button', { name: option }).first().click());

/** A time that is taken or over says so after it. */
export const FREE_TIME = /[AP]M\W?$/;
