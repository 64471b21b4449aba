/*
 * Reads inspection reports the way a buyer, a private viewer and a showroom would. The cars are
 * found through the server's own interface, by their score or their number, and then opened in the
 * browser by their slug. From there the tests move between sections with the next and previous
 * buttons and check each heading before going on. One test answers the report request itself,
 * first with a failure and then with an altered copy of the real report.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys, openApp, signInByPhone } from './app';

journeys();

/**
 * Only the fields that these tests read. IsGradixed is a number used as a flag: zero means no
 * inspection.
 */
type Ad = { PostID: number; PostSlug: string; IsGradixed: number; CarInspectionScore: number };

/** The inspected car of the latest ads that did worst. */
async function poorCar(url: string) {
  const headers = { AppSecret: 'demo-app-secret', 'Content-Type': 'application/json' };
  const pages = await Promise.all(
    [1, 2, 3].map(async (PageNO) => {
      const body = JSON.stringify({ PageNO });
      const answer = await fetch(`${url}/api/Post/SearchAds`, { method: 'POST', headers, body });
      return ((await answer.json()) as { ads: Ad[] }).ads;
    }),
  );
  const inspected = pages.flat().filter((ad) => ad.IsGradixed);
  return inspected.reduce((worst, ad) => (ad.CarInspectionScore < worst.CarInspectionScore ? ad : worst));
}

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const section = (page: Page) => page.getByTestId('report-section');
/**
 * Waits for the heading, so a step that follows acts on the new section and not on the one being
 * left.
 */
const onSection = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).filter({ visible: true }).waitFor();

async function openCar(page: Page, url: string, slug: string) {
  await page.goto(`${url}/search/view-car-details/${slug}`);
  await page.getByTestId('seller').scrollIntoViewIfNeeded();
  // The wheel scrolls whatever lies under the mouse, so the mouse must be over the page first.
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 600);
}
const reportButton = (page: Page) => page.getByRole('button', { name: 'See TARV Inspection report' });

test('from a car to a damaged panel, its photos, and on through the report', async () => {
  const { page, url, errors } = await openApp({ language: 'en' });
  await openCar(page, url, (await poorCar(url)).PostSlug);
  await page.getByRole('button', { name: /^Exterior.*Check report/ }).click();
  await onSection(page, 'Exterior');
  // A panel drawn in this color is needed for the rest of the test, which is why the worst car is
  // opened.
  await page.locator('path[fill="#FF5F5B"]').first().waitFor();

  const damaged = page.getByTestId('sheet-item').filter({ has: page.getByLabel('Bad') });
  const photos = damaged.getByRole('button', { name: /^Photos/ }).first();
  // The wait starts before the click; begun afterwards, it could miss a picture that loads
  // quickly.
  const picture = page.waitForResponse((answer) => answer.url().includes('/storage/inspection/'));
  await photos.click();
  assert.equal((await picture).status(), 200);
  // The photos cover the report, and going back must return to the same section rather than to the
  // car.
  await section(page).waitFor({ state: 'hidden' });
  await page.goBack();
  await onSection(page, 'Exterior');

  await page.getByTestId('next-section').click();
  await onSection(page, 'Chassis condition');
  await section(page).click();
  await page.getByRole('button', { name: 'Car records' }).last().click();
  await onSection(page, 'Car records');
  await page.getByTestId('previous-section').click();
  await onSection(page, 'Braking & safety');
  await page.getByTestId('header-back').last().click();
  await reportButton(page).waitFor();
  assert.deepEqual(errors, []);
});

test('a report that fails can be asked for again; a refused history leaves the rest readable', async () => {
  const { page, url, errors } = await openApp({ language: 'en' });
  const report = '**/getGradixPostReport*';
  // Lasts until unroute, so the report fails however often the app asks.
  await page.route(report, (route) => route.fulfill({ status: 500, json: {} }));
  await openCar(page, url, (await poorCar(url)).PostSlug);
  await reportButton(page).click();
  const retry = page.getByRole('button', { name: 'Try again' }).filter({ visible: true });
  await retry.waitFor();
  // The number of the report stays readable even though its contents could not be loaded.
  await shown(page, /^#\d+$/)
    .first()
    .waitFor();

  await page.unroute(report);
  // Fetches the real report and alters two parts of it: the rows of sheet 8 are left out, and the
  // records become a message instead of a list. Since refused is spread last, its values replace
  // the real ones.
  await page.route(report, async (route) => {
    const answer = await route.fetch();
    const { GradixReport } = await answer.json();
    const ReportSheetColumns = GradixReport.ReportSheetColumns.filter((row: any) => row.SheetID !== 8);
    const refused = { ReportSheetColumns, ReportRecords: { Message: 'Authorization has been denied' } };
    await route.fulfill({ json: { GradixReport: { ...GradixReport, ...refused } } });
  });
  await retry.click();
  await page.getByTestId('next-section').click();
  await onSection(page, 'Car history');
  // Waiting for the second message first keeps the count below from running while only one is
  // drawn.
  await shown(page, 'No record found').nth(1).waitFor();
  assert.equal(await shown(page, 'No record found').count(), 2);
  await page.getByTestId('next-section').click();
  await page.getByTestId('sheet-item').first().waitFor();
  assert.deepEqual(errors, []);
});

test('a report of today keeps its results from a private viewer', async () => {
  const { page, url } = await openApp({ language: 'en', path: '/my-cars' });
  await signInByPhone(page);
  // The ad is fetched outside the page, so the headers of a signed-in request are borrowed from
  // the app. Playwright gives their names in lower case.
  const signedIn = await page.waitForRequest((request) => Boolean(request.headers().authorization));
  const { authorization, appsecret } = signedIn.headers();
  const answer = await fetch(`${url}/api/Post/GetAdData?PostID=910004&ViewerID=1`, {
    headers: { authorization, appsecret },
  });
  const { post } = (await answer.json()) as { post: Ad };

  await openCar(page, url, post.PostSlug);
  await reportButton(page).click();
  await section(page).waitFor();
  // These are the sections in the order in which the next button reaches them, so a change of
  // order fails here.
  for (const name of ['Car history', 'Exterior', 'Chassis condition']) {
    await page.getByTestId('next-section').click();
    await onSection(page, name);
    await shown(page, 'Inspection report needs up to 24 hours to be available').waitFor();
  }
  // The notice alone isn't enough: no result may be in the page beside it.
  assert.equal(await page.getByTestId('sheet-item').count(), 0);
});

test('a showroom follows a private link, signs in and reads the report', async () => {
  // The address is opened as a guest. After the sign-in the showroom must land on this very car,
  // not on the home page.
  const { page, errors } = await openApp({ language: 'en', path: '/sell-post/700038' });
  await signInByPhone(page, '790000002');
  await shown(page, 'YOUR CAR DETAILS').waitFor();
  await page.getByRole('button', { name: /^Suspension/ }).click();
  await onSection(page, 'Suspension');
  await page.getByTestId('sheet-item').first().waitFor();
  assert.deepEqual(errors, []);
});
