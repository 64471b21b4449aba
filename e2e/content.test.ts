/*
 * Follows the app's editorial and support pages: news, offers, the car comparison and the contact
 * form. Pages left behind stay in the document, so the helpers pick visible elements or the last
 * match. Failures are staged by routing a request to `failure`, checking what the page shows,
 * removing the route and trying again. What was sent is compared with the bodies and addresses in
 * `sent`. Tests that set no language read Arabic texts.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys, openApp } from './app';

journeys();

/**
 * The name must match exactly, so 'Year' finds the field only while it has no value; once filled
 * it is called 'Year, 2022'. The last match belongs to what was opened last.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const shown = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const back = (page: Page) => shown(page, 'header-back').click();
const failure = { status: 500, json: { Message: 'An error has occurred.' } };

test('an article leads to the news of its tag, to another article and to a comparison', async () => {
  const { page, sent, errors } = await openApp({ path: '/car-news-list' });
  const slug = 'choose-your-first-electric-car';
  await page.getByText('كيف تختار سيارتك الكهربائية الأولى').filter({ visible: true }).click();
  await page.getByText('قبل أن توقّع').waitFor();

  await page.getByRole('link', { name: 'نصائح', exact: true }).filter({ visible: true }).click();
  await page.getByText('5 أخبار').waitFor();
  await shown(page, 'tag-pill').getByText('نصائح').waitFor();
  await shown(page, 'tag-pill').click();
  await page.getByText('8 أخبار').waitFor();
  // Pressing the pill takes the filter away: the count goes from 5 back to 8 and the pill is gone.
  assert.equal(await shown(page, 'tag-pill').count(), 0);

  // Keeps the part after the route's name; other requests give an empty list, which `flatMap`
  // drops.
  const queries = sent.flatMap(({ path }) => path.split('GetArticleListing?')[1] ?? []);
  // First pages only; the ampersand keeps page 10 out. The tag goes from none to 2 and back to
  // none, and an absent value is sent as the word 'undefined'.
  assert.deepEqual(
    queries.filter((query) => query.startsWith('PageNO=1&')),
    ['undefined', '2', 'undefined'].map((tag) => `PageNO=1&UserID=undefined&SEOTag=${tag}&IsHotOffer=false`),
  );

  // A related article takes the place of the shown one: one step back leaves both.
  await shown(page, 'article').first().click();
  await page.getByText('أخبار سيارات أخرى').scrollIntoViewIfNeeded();
  await shown(page, 'article').first().click();
  await page.getByText('العلامة تلخص مئات النقاط').waitFor();
  await back(page);
  await page.getByText('8 أخبار').waitFor();

  await shown(page, 'article').first().click();
  await page.getByRole('link', { name: 'قارن بين سيارتين مطلوبتين' }).click();
  await page.getByText('تسلا موديل 3').waitFor();
  await back(page);
  await page.getByText('قبل أن توقّع').waitFor();
  assert.ok(sent.some(({ path }) => path === `/api/Article/GetArticle?slug=${slug}`));
  assert.deepEqual(errors, []);
});

test('news and an article that could not be loaded come when asked for again', async () => {
  const { page, errors } = await openApp({ language: 'en', path: '/car-news/hybrid-or-electric' });
  await page.getByText('Hybrid or electric: the numbers for Jordan').waitFor();
  // Set only after the article has loaded, so the failure meets the news list and not the page it
  // is opened from.
  await page.route('**/api/Article/**', (route) => route.fulfill(failure));
  await page
    .getByRole('link', { name: /See all/ })
    .filter({ visible: true })
    .click();
  await button(page, 'Try again').waitFor();
  await page.unroute('**/api/Article/**');
  await button(page, 'Try again').click();
  await page.getByText('8 News').waitFor();

  await page.route('**/api/Article/GetArticle?*', (route) => route.fulfill(failure));
  await shown(page, 'article').first().click();
  await button(page, 'Try again').waitFor();
  // The headline is shown although the article itself failed, next to the button for another try.
  await page.getByText('How to choose your first electric car').filter({ visible: true }).waitFor();
  await page.unroute('**/api/Article/GetArticle?*');
  await button(page, 'Try again').click();
  await page.getByText('Before you sign').waitFor();
  assert.deepEqual(errors, []);
});

test('an offer leads to where it is used', async () => {
  const { page, errors } = await openApp({ language: 'en' });
  await page.getByTestId('tab-Offers').click();
  await shown(page, 'article').first().click();
  await page.getByText('Conditions').waitFor();
  await button(page, 'Compare the banks').click();
  await page.getByRole('heading', { name: 'Finance', exact: true }).waitFor();
  // Back from the banks ends at the offer, not at the list of offers.
  await back(page);
  await button(page, 'Compare the banks').waitFor();
  assert.deepEqual(errors, []);
});

async function choose(page: Page, side: 'First' | 'Second', choices: [field: string, option: string][]) {
  await shown(page, `${side}-car`).click();
  for (const [field, option] of choices) {
    await button(page, field).click();
    await button(page, option).click();
    // The field's name changes to 'Make, Audi' when the choice is taken. Waiting for that keeps
    // the next field from being pressed too early.
    await button(page, `${field}, ${option}`).waitFor();
  }
  await button(page, 'Add').click();
}

test('two cars are chosen step by step, compared, and one is changed in place', async () => {
  const { page, sent, errors } = await openApp({ language: 'en', path: '/car-comparison' });
  // A function rather than a list, because further comparisons are sent while the test runs.
  const compared = () =>
    sent.filter(({ path }) => path.endsWith('GetCarCompareData')).map(({ body }) => body);
  await button(page, 'Close').click();
  // Without two cars, Compare only asks for them.
  await button(page, 'Compare').click();
  await page.getByText('Please select two cars').waitFor();

  await choose(page, 'First', [
    ['Make', 'Audi'],
    ['Year', '2022'],
    ['Model', 'e-tron'],
    ['Trim', 'Design'],
  ]);
  await choose(page, 'Second', [
    ['Make', 'Kia'],
    ['Year', '2022'],
    ['Model', 'EV6'],
    ['Trim', 'GT-Line'],
  ]);
  await button(page, 'Compare').click();
  await page.getByText('418 Km').waitFor();

  // The new car is not shown over the old one's values.
  await page.route('**/GetCarCompareData', (route) => route.fulfill(failure));
  await shown(page, 'First-car').click();
  // A new year empties the model and the trim: their buttons are found by the bare names below,
  // which would not match if they still held a value.
  await button(page, 'Year, 2022').click();
  await button(page, '2021').click();
  await button(page, 'Model').click();
  await button(page, 'e-tron').click();
  await button(page, 'Trim').click();
  await button(page, 'Design').click();
  await button(page, 'Add').click();
  await button(page, 'Try again').waitFor();
  // 418 Km belonged to the car of 2022. While the new values are missing, it must not stand under
  // the car of 2021.
  assert.equal(await page.getByText('418 Km').count(), 0);
  await page.unroute('**/GetCarCompareData');
  await button(page, 'Try again').click();
  await page.getByText('410 Km').waitFor();

  // The two ids are taken out and checked by themselves, because the first request doesn't have
  // them and the strict comparison below would fail on the extra fields.
  const { UserID, CarCompareID, ...last } = compared().at(-1);
  assert.deepEqual([UserID, CarCompareID], [null, null]);
  // Apart from the year, the later request equals the first, so changing one car left the other as
  // it was.
  assert.deepEqual(last, { ...compared()[0], FirstYear: 2021 });
  await back(page);
  // The page before the comparison shows the changed car too, not the one chosen at first.
  await button(page, 'Audi e-tron, 2021 (Design)').waitFor();
  assert.deepEqual(errors, []);
});

test('a link opens a saved comparison, whose cars can be changed; another leads to none', async () => {
  const saved = await openApp({ path: '/car-compare/1' });
  await saved.page.getByText('458 كم').waitFor();
  await shown(saved.page, 'Second-car').click();
  // The saved car is opened with its model already filled in, so it can be changed from there.
  await button(saved.page, 'الموديل, موديل Y').waitFor();
  assert.deepEqual(saved.errors, []);
  await saved.context.close();

  const { page, errors } = await openApp({ language: 'en', path: '/car-compare/999' });
  await page.getByText('Record not found').waitFor();
  assert.deepEqual(errors, []);
});

test('a message to support is kept when it is refused, and sent when it is right', async () => {
  const { page, sent, errors } = await openApp({ language: 'en' });
  await page.getByTestId('tab-More').click();
  await page.getByText('Contact us', { exact: true }).click();
  await button(page, 'SEND').click();
  await page.getByText('please enter missing fields').waitFor();
  // Four marks for an empty form: name, email, phone number and message.
  assert.equal(await page.getByText('*Required').count(), 4);

  // The phone number is typed in Arabic digits and without a country code; it has to arrive as
  // +962790000001.
  const fields = { Name: 'Lina Odeh', Email: 'lina@mail.example', 'Phone number': '٧٩٠٠٠٠٠٠١' };
  for (const [name, text] of Object.entries(fields)) await page.getByRole('textbox', { name }).fill(text);
  await page.getByRole('textbox', { name: 'Please describe' }).fill('Where is my ad?');
  await page.route('**/ContactUs', (route) => route.fulfill(failure));
  await button(page, 'SEND').click();
  await page.getByText('something went wrong').waitFor();
  // After a refusal the text is still in its field, so the second SEND needs no typing.
  assert.equal(await page.getByRole('textbox', { name: 'Please describe' }).inputValue(), 'Where is my ad?');

  await page.unroute('**/ContactUs');
  await button(page, 'SEND').click();
  await page.getByText('Your message has been sent successfully').waitFor();
  await page.getByRole('tab', { name: 'Main', selected: true }).waitFor();
  // Looks from the end, so that the accepted message is checked and not the refused one before it.
  assert.deepEqual(sent.findLast(({ path }) => path.endsWith('ContactUs'))?.body, {
    Name: 'Lina Odeh',
    UserEmail: 'lina@mail.example',
    Message: 'Where is my ad?',
    UserPhoneNumber: '+962790000001',
  });
  assert.deepEqual(errors, []);
});
