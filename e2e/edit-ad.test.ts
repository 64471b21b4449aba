/*
 * Checks that a seller can change an own ad, that nobody else can, and that leaving while the ad
 * loads is respected. Each test signs in through the page, then uses `asUser` to talk to the
 * server directly under a session of its own, which supplies the ad and shows what the server
 * really holds. `openOwnAd` and `edit` lead the browser from that ad to its form.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys, late, openApp, signInByPhone } from './app';

journeys({ APPROVAL_SECONDS: '1' });

/**
 * Takes the last match, since a dialog or a newer page may show a button of the same name after an
 * earlier one.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true });
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

type OwnAd = { PostID: number; PostSlug: string; [field: string]: unknown };

/** What the server gives to a demo user, asked without the app. */
async function asUser(url: string, user: number) {
  // Signs in by phone code and sends the token received with each later request. `user` completes
  // the phone number and is also the profile's ID, so it has to be a single digit.
  const common = { appsecret: 'demo-app-secret', 'content-type': 'application/json' };
  const signIn = await fetch(`${url}/api/Account/WhatsappVerifyPhoneCodeOnSignin`, {
    method: 'POST',
    headers: common,
    body: JSON.stringify({ PhoneNumber: `+96279000000${user}`, PhoneVerifyToken: '123456' }),
  });
  const headers = { ...common, authorization: `Bearer ${(await signIn.json()).access_token}` };
  return {
    // Asks the server anew on each call, so the result is as fresh as the call.
    ads: async (): Promise<OwnAd[]> => {
      const path = `/api/Account/GetUserProfile?ProfileID=${user}&CustomerID=${user}`;
      return (await (await fetch(url + path, { headers })).json()).UserAds;
    },
    get: (path: string) => fetch(url + path, { headers }),
    post: (path: string, body: object) =>
      fetch(url + path, { method: 'POST', headers, body: JSON.stringify(body) }),
  };
}

/**
 * Both conditions are strict: an `IsActive` of 1 wouldn't count, whereas the flags by which ads
 * are chosen further down are compared with 1.
 */
const isOffered = ({ StatusID, IsActive }: OwnAd) => StatusID === 16 && IsActive === true;

async function openOwnAd(page: Page, ad: OwnAd) {
  // The address is resolved against the current page, so the browser must already be on the app.
  // `goto` loads it afresh, which makes the ad come from the server and not from the app's memory.
  await page.goto(new URL(`/view-car-details/${ad.PostSlug}`, page.url()).href);
}

async function edit(page: Page) {
  await button(page, /^Edit/).click();
  const choice = page.getByRole('dialog', { name: 'Edit/Deactivate' });
  await choice.getByRole('button', { name: 'Edit' }).click();
  // It keeps the focus until it has faded.
  await choice.waitFor({ state: 'detached' });
}

test('an own ad is edited and shows its changes; going back and forth loses nothing', async () => {
  const { page, url, sent, errors } = await openApp({ language: 'en', path: '/sell-post/x' });
  await signInByPhone(page);
  await field(page, 'VIN').waitFor();
  const seller = await asUser(url, 1);
  const ads = (await seller.ads()).filter(isOffered);
  // Keeps only the lists in the ad's report: `{ a: [1], b: 'x' }` gives `[['a', [1]]]`, and an ad
  // without a report gives an empty list.
  const findingsOf = async ({ PostID }: OwnAd) => {
    const { post } = await (await seller.get(`/api/Post/GetAdData?PostID=${PostID}&ViewerID=1`)).json();
    return Object.entries(post.GradixReport ?? {}).filter(([, value]) => Array.isArray(value));
  };

  for (const [index, kind] of ['IsGradixed', 'IsAIPost'].entries()) {
    const ad = ads.find((one) => one[kind] === 1)!;
    // Each ad gets its own price, 17,010 and 17,011, so the second check can't be met by the
    // change made to the first.
    const price = 17_010 + index;
    // Read before the edit, to be compared with what the server returns after it: saving a new
    // price must leave the report's lists as they were.
    const findings = await findingsOf(ad);
    await openOwnAd(page, ad);
    await edit(page);
    // Its report has become old.
    if (kind === 'IsGradixed') {
      await button(page, 'Skip').click();
      await page.getByRole('dialog').waitFor({ state: 'detached' });
    }
    await field(page, 'Price').fill(String(price));
    await button(page, 'Next').click();
    await button(page, 'Continue').click();
    await button(page, 'Previous').click();
    // The new price isn't saved yet at this point, so it can only come from what the form itself
    // has kept.
    assert.equal(await field(page, 'Price').inputValue(), String(price));
    await button(page, 'Next').click();
    await button(page, 'Remove Front').waitFor();
    await button(page, 'Next').click();
    await button(page, 'Update car').click();
    await button(page, 'Save').click();
    await shown(page, 'Updated successfully').waitFor();
    // `sent` still holds the update of the first ad in the second round, so the search runs from
    // the end.
    const { body } = sent.findLast(({ path }) => path.endsWith('UpdateAd'))!;
    assert.equal(body.PostID, ad.PostID);
    assert.deepEqual(await findingsOf(ad), findings);

    await openOwnAd(page, ad);
    // The page shows the price with a separator, so 17010 is looked for as "17,010", also within a
    // longer text.
    await shown(page, new RegExp(price.toLocaleString('en'))).waitFor();
  }
  assert.deepEqual(errors, []);
});

test('nobody edits the ad of somebody else', async () => {
  const { page, url, errors } = await openApp({ language: 'en', path: '/sell-post/x' });
  await signInByPhone(page);
  await field(page, 'VIN').waitFor();
  const [seller, other] = [await asUser(url, 1), await asUser(url, 2)];
  const own = (await seller.ads()).find(isOffered)!;
  // The request names user 1 as the viewer even when user 2 sends it, so only the token can give
  // the sender away.
  const read = `/api/Post/GetAdData?PostID=${own.PostID}&ViewerID=1`;
  const { post } = await (await seller.get(read)).json();

  // The server goes by who is signed in, whatever the request says.
  assert.equal((await other.get(read)).status, 403);
  assert.equal((await other.post('/api/Post/UpdateAd', { ...post, CustomerID: 1, UserID: 1 })).status, 403);

  // Nor does the app open what isn't the user's own.
  await page.route('**/GetAdData*', (route) => route.fulfill({ json: { post: { ...post, CustomerID: 2 } } }));
  await openOwnAd(page, own);
  await edit(page);
  await shown(page, 'something went wrong').waitFor();
  // `count()` doesn't wait, so a zero means something only after the error message has appeared.
  assert.equal(await field(page, 'Price').count(), 0);
  assert.deepEqual(errors, []);
});

test('who goes elsewhere while the own ad loads is not called back', async () => {
  const { page, url } = await openApp({ language: 'en', path: '/sell-post/x' });
  await signInByPhone(page);
  await field(page, 'VIN').waitFor();
  const ad = (await (await asUser(url, 1)).ads()).find(isOffered)!;
  await openOwnAd(page, ad);
  // Holds the answer back so that there is time to leave the page before the ad arrives.
  await page.route('**/GetAdData*', late(1500));
  const answer = page.waitForResponse('**/GetAdData*');
  await edit(page);
  await page.goBack();
  await page.getByTestId('tab-Buy').click();
  await answer;
  // Once the answer is in, the app gets half a second in which it could wrongly open the form. The
  // tab must still be there afterwards.
  await page.waitForTimeout(500);
  await page.getByTestId('tab-Buy').waitFor();
});
