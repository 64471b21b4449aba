/*
 * Checks a showroom's own profile in a browser: editing it, its inspected cars, its description
 * and how it copes with missing data. The first two tests begin signed in through start; the
 * others open the app themselves, as their routes must be in place before the profile is loaded.
 * Changes are judged by the request that leaves the page or by what stands there after a reload.
 * The first test also repeats a request in the name of another showroom, to see it refused.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { journeys, late, openApp, signInByPhone } from './app';
import { button, openProfile, start, tab, toast } from './ownProfile';

journeys();

const PDF = { name: 'register.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4 register') };

test('hours, company data, a document and a location stay after a restart; other showrooms keep theirs', async () => {
  const { page, url, errors } = await start('790000002');
  await tab(page, 'Account').click();
  // Starts before either save and catches the first one, to be sent again below in another name.
  const saving = page.waitForRequest('**/api/Account/UpdateDealerProfile');

  // Two saves at once: neither takes the other back.
  await button(page, 'Edit: General information').click();
  // The signs in the name have to come back as plain text after the reload, not as bold type.
  await page.getByRole('textbox', { name: 'Company name' }).fill('Star & Sons <b>Cars</b>');
  await button(page, 'Edit: Work hours').click();
  await button(page, /^Saturday/).click();
  await button(page, /^End time/).click();
  const dialog = page.getByRole('dialog');
  // Hour, minute and half of the day make 11:45 pm, which is looked for after the reload. The
  // first match is taken because other rows may contain the same digits.
  await dialog.getByRole('radio', { name: '11' }).first().click();
  await dialog.getByRole('radio', { name: '45' }).click();
  await dialog.getByRole('radio', { name: 'pm' }).click();
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await button(page, 'Done').click();
  await button(page, /^Sunday/).click();
  await page.getByRole('checkbox', { name: 'OFF' }).click();
  // Both sections go to the same profile. The second save starts without waiting for the first, so
  // each must leave the fields of the other alone.
  await button(page, 'Save: General information').click();
  await button(page, 'Save: Work hours').click();
  await button(page, 'Edit: Work hours').waitFor();

  // The same request in the name of another showroom.
  const save = await saving;
  // The changed body has another length, so the old one must not be sent along. The sign-in in the
  // other headers stays that of this showroom.
  const headers = { ...(await save.allHeaders()), 'content-length': undefined! };
  const data = { ...save.postDataJSON(), UserID: '10', ModifiedBy: '10' };
  const forged = await page.request.post(save.url(), { headers, data });
  assert.equal(forged.status(), 403);
  const showrooms = await page.request.post(`${url}/api/Account/SearchDealers`, {
    headers,
    data: { RoleID: 2 },
  });
  const renamed = (await showrooms.json()).dealers.filter((one: any) =>
    one.CompanyName.includes('Star & Sons'),
  );
  // Just the showroom itself bears the new name. Two would mean that the refused request was
  // carried out all the same.
  assert.equal(renamed.length, 1);

  // The first try fails on the way.
  await page.route('**/api/Account/UpdateUserCertificate', (route) => route.abort(), { times: 1 });
  await button(page, 'Edit: Commercial register').click();
  for (const outcome of ['The file was not uploaded', 'Saved successfully']) {
    await button(page, /^Commercial register/).click();
    const [chooser] = await Promise.all([
      page.waitForEvent('filechooser'),
      dialog.getByRole('button', { name: 'Upload file' }).click(),
    ]);
    await chooser.setFiles(PDF);
    await toast(page, outcome);
  }

  // However slow the list is, the success is told only when the next tap counts both.
  await page.route('**/api/Post/GetAdMetaData', late(1000));
  await button(page, 'Add location').click();
  await dialog.getByRole('textbox', { name: 'Location name' }).fill('Airport road');
  await dialog.getByRole('textbox', { name: /street/i }).fill('Exit 3');
  await dialog.getByRole('button', { name: 'Add' }).click();
  await toast(page, 'Added Successfully');
  await button(page, 'Add location').click();
  // The showroom had one location before, so the new one is its second and a third is refused.
  await toast(page, 'Already have two locations');
  // The slowed answers may still be under way; an error from one that is cut off must not fail the
  // test.
  await page.unrouteAll({ behavior: 'ignoreErrors' });

  await page.reload();
  await openProfile(page);
  await page.getByText('Star & Sons <b>Cars</b>').filter({ visible: true }).first().waitFor();
  await tab(page, 'Account').click();
  // The end is the one chosen above. The start was not touched, so just its form is checked.
  await page.getByText(/^\d\d:00 am - 11:45 pm$/).waitFor();
  await page.getByLabel('Sunday: OFF').waitFor();
  await page.getByText('register.pdf').waitFor();
  await page.getByText('Airport road').waitFor();
  assert.deepEqual(errors, []);
});

test('inspected cars open their reports, and an inspection is booked while packages hold one', async () => {
  const { page, url, errors } = await start('790000002');
  // A link to the inspection workshop leads a showroom to its own cars.
  await page.goto(`${url}/workshop-profile/gradix`);
  await button(page, 'Book an appointment').click();
  await page.getByRole('heading', { name: 'Book an appointment' }).filter({ visible: true }).waitFor();
  await page.goBack();

  const cars = page.getByTestId('inspected-car');
  // The car with a newer report is the one that offers both the link to it and the update.
  const renewed = cars.filter({ hasText: 'New report' });
  await renewed.getByRole('link', { name: 'View new report' }).click();
  await page
    .getByRole('heading', { name: /report/i })
    .filter({ visible: true })
    .waitFor();
  await page.goBack();
  await renewed.getByRole('button', { name: 'Update report' }).click();
  await page.getByRole('heading', { name: 'Details', exact: true }).filter({ visible: true }).waitFor();
  assert.deepEqual(errors, []);
});

test('a word typed into the description leaves its video and its looks alone', async () => {
  const { page, errors } = await openApp({ language: 'en' });
  // Builds the description around one word, so the expected result differs from the original in
  // that word alone. The font, the width, the video and the &amp; in its address all have to come
  // through unchanged.
  const about = (word: string) =>
    `<p style="font-family:Georgia, serif;line-height:2;width:900px"><b>${word}</b></p>` +
    '<iframe src="https://video.example/1?a=1&amp;b=2" class="ql-video" allowfullscreen="true"></iframe>';
  await page.route('**/api/Account/GetDealerPrivateProfile*', async (route) => {
    // The rest of the profile stays as the server sends it; just the description is replaced.
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), AboutUs: about('Cars') } });
  });
  await openProfile(page);
  await signInByPhone(page, '790000002');
  await tab(page, 'Account').click();
  await button(page, 'Edit: About').click();
  const editor = page.frameLocator('iframe[title="Start Writing Here"]');
  await editor.getByText('Cars').click();
  // The paragraph is 900 pixels wide, yet the editor must not scroll sideways because of it.
  assert.ok(await editor.locator('html').evaluate((html) => html.scrollWidth <= html.clientWidth));
  // Puts the cursor behind the word wherever the click landed, so the sign ends up inside the bold
  // text.
  await page.keyboard.press('End');
  await page.keyboard.type('!');
  const saving = page.waitForRequest('**/api/Account/UpdateDealerProfile');
  await button(page, 'Update').click();
  // Compares the whole text, so any tag or style that the editor drops or rewrites fails the test.
  assert.equal((await saving).postDataJSON().AboutUs, about('Cars!'));
  assert.deepEqual(errors, []);
});

test('a profile that lacks most of its parts opens on every tab, and its texts run no scripts', async () => {
  const { page, errors } = await openApp({ language: 'en' });
  // Lists that a full profile has. Each becomes null in the profile below, not an empty list,
  // which is harder on code that expects to walk through them.
  const nothing = ['UserAds', 'FavoriteAds', 'BiddingAds', 'UserBiddingAds', 'BiddingCars', 'UserPackages'];
  const profile = {
    UserID: 2,
    UserAccountID: null,
    AboutUs:
      '<p>Since 1990</p><img src=x onerror="window.hasRun = true"><script>window.hasRun = true</script>',
    OfficeHours: null,
    cities: null,
    ...Object.fromEntries(nothing.map((field) => [field, null])),
  };
  await page.route('**/api/Account/GetDealerPrivateProfile*', (route) => route.fulfill({ json: profile }));
  // The orders come from a request of their own, so they can fail while the profile opens.
  await page.route('**/api/parts/GetUserOrders', (route) => route.fulfill({ status: 500 }));
  await openProfile(page);
  await signInByPhone(page, '790000002');
  for (const name of ['Packages', 'Favorite', 'Bidding', 'Inspected cars']) {
    await tab(page, name).click();
    // The text is awaited as visible on each tab, since the tabs opened before may still be in the
    // page.
    await page.getByText('Record not found').filter({ visible: true }).waitFor();
  }
  await tab(page, 'My Orders').click();
  // From here the server answers, so trying again brings the orders without a reload.
  await page.unroute('**/api/parts/GetUserOrders');
  await button(page, 'Try again').click();
  await page.getByTestId('order').first().waitFor();
  await tab(page, 'Account').click();
  await page.getByText('Since 1990').waitFor();
  // Both the broken image and the script would set this mark. It is read after the description has
  // appeared, when they would have had their chance to run.
  assert.equal(await page.evaluate(() => (window as any).hasRun), undefined);
  await button(page, 'Edit: Work hours').click();
  // Without any hours from the server the editor still has to show a week, with Friday off.
  await button(page, 'Friday: OFF').waitFor();
  // Last: the page then glides to the first missing field, and scrolling cancels a tap.
  await button(page, 'Edit: General information').click();
  await button(page, 'Save: General information').click();
  // The second match shows that at least two missing fields are marked, not just the first.
  await page.getByText('Required').filter({ visible: true }).nth(1).waitFor();
  assert.deepEqual(errors, []);
});
