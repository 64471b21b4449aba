/*
 * Leads a browser test to a car whose ad is rewritten on its way to the page. `openOfferedCar`
 * sets up the route first and then walks from the Buy tab to the car; `scrollTo` works on the page
 * it leaves open.
 */
import type { Page } from 'playwright-core';

export const carPage = (page: Page) => page.getByTestId('car-page').last();
const seller = { RoleID: 2 };

/** Opens a showroom's car that qualifies for every offer; `changes` override the ad's fields. */
export async function openOfferedCar(page: Page, changes: object = {}) {
  // Must be in place before the car is tapped, as the ad is fetched after that.
  await page.route('**/api/Post/GetPublicAd?*', async (route) => {
    const response = await route.fetch();
    const ad = await response.json();
    await route.fulfill({
      response,
      json: {
        ...ad,
        Price: 15000,
        IsBidPost: false,
        ModelYearCode: new Date().getFullYear() - 2,
        InstallmentFee: 1310,
        IsLeadGeneration: 0,
        AdUserProfile: { ...ad.AdUserProfile, ...seller },
        FinancePopUp: null,
        ...changes,
      },
    });
  });
  await page.getByRole('tab', { name: 'Buy' }).click();
  await page
    .getByText(/all cars/i)
    .filter({ visible: true })
    .last()
    .click();
  await page.getByTestId('car').filter({ visible: true }).first().click();
  await carPage(page)
    .getByText(/^#\d+$/)
    .waitFor();
}

/** The offers arrive once the page has been scrolled. */
export async function scrollTo(page: Page, testID: string) {
  // A small movement is enough to set off the page's scroll handling.
  await carPage(page).evaluate((element) => {
    element.scrollTop += 40;
  });
  const target = page.getByTestId(testID);
  await target.scrollIntoViewIfNeeded();
  return target;
}
