import dayjs from 'dayjs';
import type { Locator, Page } from 'playwright-core';

/** Days from now on which the demo's workshops are open: never a Friday. */
export const openDays = [9, 10, 11, 12]
  .map((days) => dayjs().add(days, 'day'))
  .filter((day) => day.day() !== 5);

/** Picks a day in an open calendar; in English. */
export async function chooseDay(calendar: Locator, day: dayjs.Dayjs) {
  const month = calendar.getByText(day.format('MMMM YYYY'));
  while (!(await month.isVisible())) await calendar.getByRole('button', { name: 'Next' }).click();
  await calendar.getByRole('radio', { name: day.format('dddd, MMMM D, YYYY') }).click();
  await calendar.getByRole('button', { name: 'Confirm' }).click();
}

export async function chooseBirthday(page: Page) {
  await page.getByRole('button', { name: /^Date of birth/ }).click();
  const calendar = page.getByRole('dialog');
  await calendar.getByRole('radio', { name: '1990', exact: true }).click();
  await calendar
    .getByRole('radio', { name: /1, 1990$/ })
    .first()
    .click();
  await calendar.getByRole('button', { name: 'Confirm' }).click();
  await calendar.waitFor({ state: 'detached' });
}
