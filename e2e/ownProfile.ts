/*
 * Finds visible controls by role or test ID and brings a fresh app to the signed-in profile. The
 * locators skip hidden matches, since screens can stay in the document behind the current one.
 */
import type { Page } from 'playwright-core';

import { openApp, signInByPhone } from './app';

export const shown = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
/**
 * Playwright ignores `exact` for a regular expression, so patterns need their own anchors.
 */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
export const tab = (page: Page, name: string | RegExp) =>
  page.getByRole('tab', { name, exact: true }).filter({ visible: true });
export const toast = (page: Page, text: string) => page.getByText(text).first().waitFor();

export async function openProfile(page: Page) {
  await page.getByTestId('tab-More').click();
  await shown(page, 'more-profile').click();
}

/** From a phone without a sign-in to the own profile; in English. */
export async function start(number?: string) {
  const app = await openApp({ language: 'en' });
  await openProfile(app.page);
  await signInByPhone(app.page, number);
  // The Account tab marks the end of the sign-in.
  await tab(app.page, 'Account').waitFor();
  return app;
}
