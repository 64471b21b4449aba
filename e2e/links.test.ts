/*
 * Opens the app by addresses and links and checks which screen comes up, what it asks the server
 * for and where back leads. Filters, misspelt paths and escaped names arrive through the address
 * bar; other links are tapped in an article whose content the test supplies. The last test has two
 * listings open at once, one above the other, and publishes both to show that neither takes over
 * the other's values. Screens below the current one can stay in the page, so the lookups here keep
 * to visible elements.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys, listedCars, openApp, signInByPhone } from './app';

journeys();

/**
 * Goes into the addresses as a number and is expected back from the search as text.
 */
const TOYOTA = 39;
/**
 * One pair for each search, so comparing the whole list checks the filters and the number of
 * searches together.
 */
const searches = (sent: { path: string; body: any }[]) =>
  sent.filter(({ path }) => path.includes('SearchAds')).map(({ body }) => [body.FilterMakes, body.MinYear]);
/**
 * Waits for the tab to be the selected one; being in the page isn't enough.
 */
const onTab = (page: Page, name: string) => page.getByRole('tab', { name, selected: true }).waitFor();
const inFront = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });

/** A car of the demo, by the name in its address. */
async function carSlug(url: string) {
  const headers = { AppSecret: 'demo-app-secret' };
  const answer = await fetch(`${url}/api/Mobile/Post/GetHomePageData?CustomerID=0`, { headers });
  // Takes the first ad of the home page, so the demo has to have at least one there.
  return ((await answer.json()) as { ads: { PostSlug: string }[] }).ads[0].PostSlug;
}

test('an address with filters searches for them once, shows them and leads back to the tabs', async () => {
  const { page, sent, errors } = await openApp({ path: `/search-cars?Make=${TOYOTA}&MinYear=2015` });
  await listedCars(page).first().waitFor();
  // The make stays text, '39', while the year becomes the number 2015.
  assert.deepEqual(searches(sent), [[String(TOYOTA), 2015]]);
  await inFront(page, '2015').waitFor();
  await inFront(page, 'النوع').waitFor();
  // The app was opened right at the search, yet back must reach the main tab rather than leave the
  // app.
  await page.goBack();
  await onTab(page, 'الرئيسية');
  assert.deepEqual(errors, []);
});

test('addresses open the app however they are written', async () => {
  // A percent sign without two hex digits after it can't be decoded: decodeURIComponent throws on
  // '100%'. The app has to start all the same.
  const { page, url, sent } = await openApp({ language: 'en', path: '/nowhere/100%' });
  await onTab(page, 'Main');
  const slug = await carSlug(url);
  // Writes the first letter as its character code: a name starting with 't', code 116, then starts
  // with '%74'. It is the same address to a browser, and the query and the fragment behind it must
  // not become part of the name.
  const escaped = `%${slug.charCodeAt(0).toString(16)}${slug.slice(1)}`;
  await page.goto(`${url}/search/view-car-details/${escaped}?lan=en#photos`);
  await inFront(page, 'Call now').waitFor();
  // The request has the plain name again, ended by the next parameter.
  assert.ok(sent.some(({ path }) => path.includes(`GetPublicAd?PostSlug=${slug}&`)));
  await page.reload();
  await inFront(page, 'Call now').waitFor();
  await page.goBack();
  await onTab(page, 'Main');
});

test('links in an article open their screens over it, and other sites beside the app', async () => {
  const { page, context, url, errors } = await openApp({ language: 'en' });
  // In turn: a web address of the app, the app's own scheme, another site, and a script that would
  // empty the page if it ran.
  const links = {
    Toyotas: `${url}/freezone-cars?Make=${TOYOTA}`,
    'One car': `tarvapp://${new URL(url).host}/search/view-car-details/${await carSlug(url)}`,
    Elsewhere: 'https://other.example/page',
    Trap: 'javascript:document.body.remove()',
  };
  const html = Object.entries(links).map(([text, href]) => `<p><a href="${href}">${text}</a></p>`);
  // Any article that is asked for gets this content, whatever name the address has.
  await page.route('**/GetArticle?*', (route) =>
    route.fulfill({ json: { article: { ArticleID: 1, TitleEn: 'Links', ContentEn: html.join('') } } }),
  );
  await page.goto(`${url}/article/links`);
  const back = async () => {
    // The tap's "please wait" fades first.
    await page.getByText('Please wait').waitFor({ state: 'detached' });
    await page.goBack();
  };

  await page.getByText('Toyotas').click();
  await page.getByRole('heading', { name: 'Free Zone' }).waitFor();
  await inFront(page, 'Makes').waitFor();
  await back();
  await page.getByText('One car').click();
  await inFront(page, 'Call now').waitFor();
  await back();
  await page.getByText('Trap').click();
  // The other site opens as a new page of the context, so the wait for it starts along with the
  // tap. That 'Elsewhere' can still be tapped also shows that the script before it did nothing.
  const [other] = await Promise.all([context.waitForEvent('page'), page.getByText('Elsewhere').click()]);
  // Without an opener the new page has no handle on the app's window.
  assert.equal(await other.evaluate(() => window.opener), null);
  await page.getByRole('heading', { name: 'Links' }).waitFor();
  assert.deepEqual(errors, []);
});

test('a second report link lists its own car, and back finds the first as it was left', async () => {
  const { page, url, sent, errors } = await openApp({ language: 'en', path: '/sell-post/car820001' });
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
  const price = page.getByRole('textbox', { name: 'Price', exact: true }).filter({ visible: true });
  await signInByPhone(page, '790000002');
  await button('Next').click();
  // Typed but not published; the end of the test looks for it again.
  await price.fill('17350');

  // In the running app the second link comes in an article, which a push message opens.
  await page.route('**/GetArticle?*', (route) =>
    route.fulfill({
      json: { article: { ArticleID: 1, ContentEn: `<a href="${url}/sell-post/car820012">Report</a>` } },
    }),
  );
  // The inner object is passed as JSON text, not as an object.
  const data = {
    navAction: 'push',
    screenName: 'ArticleDetail',
    dataObj: '{"item":{"ArticleHashCode":"a"}}',
  };
  // Stands in for a tapped push message by raising the event in the page. With void the callback
  // returns nothing to the test.
  await page.evaluate(
    (message) => void window.dispatchEvent(new CustomEvent('push', { detail: { kind: 'press', message } })),
    { id: 'article', data },
  );
  await inFront(page, 'Report').click();
  await button('Next').click();
  await price.waitFor();
  // A new listing starts without the first one's price.
  assert.equal(await price.inputValue(), '');
  await price.fill('9200');
  const publish = async () => {
    for (const name of ['Next', 'Continue', 'Next', 'Publish', 'Save']) await button(name).click();
    // Waiting until the message is gone keeps the second publishing from taking the first one's
    // message for its own.
    for (const state of ['visible', 'hidden'] as const)
      await page.getByText('Ad posted successfully').waitFor({ state });
    // The last saved ad is the one just published, so the helper serves both listings.
    const { GradixSerialNumber, ReportVin, Price } = sent.findLast(({ path }) =>
      path.endsWith('SaveAd'),
    )!.body;
    return [GradixSerialNumber, ReportVin, Price];
  };
  assert.deepEqual(await publish(), ['820012', 'KMHL14JA8LA000002', 9200]);
  await page.goBack();
  await inFront(page, 'Report').waitFor();
  // The first back leads to the article, this one to the listing beneath it.
  await page.goBack();
  assert.equal(await price.inputValue(), '17350');
  // Number, VIN and price all belong to the first link, though the other listing was published in
  // between.
  assert.deepEqual(await publish(), ['820001', 'JTNB11HK5K3000001', 17350]);
  assert.deepEqual(errors, []);
});
