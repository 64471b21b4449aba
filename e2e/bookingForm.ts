import type { Locator, Page } from 'playwright-core';

/** Opens a sheet over the form and makes a choice; the form is blocked until the sheet has closed. */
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
