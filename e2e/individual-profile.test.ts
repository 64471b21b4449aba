/*
 * Takes one individual's profile through a change of name and number, the sale and deletion of an
 * ad, a profile with hardly any data and the end of the account. The tests depend on their order:
 * the first gives the account the number 790555222, with which the later ones sign in, and the
 * last deletes that account. The lookups and the usual start come from ownProfile; the failures
 * are staged here with page.route.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { carName, journeys, openApp, signInByPhone, withName } from './app';
import { button, openProfile, shown, start, tab, toast } from './ownProfile';

journeys();

test('a changed name and a new number stay after a restart, and the number moves to all ads', async () => {
  const { page, sent, errors } = await start();
  await tab(page, 'Account').click();
  await button(page, 'Edit: General information').click();
  // Locators are looked up again at each use, so this one still works after the tab has been left
  // and opened again.
  const lastName = page.getByRole('textbox', { name: 'Last name' });
  await lastName.fill('');
  await button(page, 'Save: General information').click();
  await page.getByText('Required').waitFor();
  // An empty last name is stopped in the form, before any request.
  assert.equal(sent.filter(({ path }) => path.endsWith('UpdateUserProfile')).length, 0);

  await shown(page, 'own-phone').click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('textbox').fill('790555222');
  await dialog.getByRole('button', { name: 'Verify' }).click();
  // The code is spread over several inputs; the first one takes it whole.
  await page.locator('input[autocomplete="one-time-code"]').first().fill('123456');
  await dialog.getByRole('button', { name: 'Verify OTP' }).click();
  await dialog.getByRole('button', { name: 'Save' }).click();
  // At least four ads still show the old number before Update moves them to the new one.
  await shown(page, 'ad-phone').filter({ hasText: '+962790000001' }).nth(3).waitFor();
  await dialog.getByRole('button', { name: 'Update' }).click();
  await dialog.waitFor({ state: 'detached' });

  // What was typed outlives a refused save and a look at another tab.
  await lastName.fill('Qasim');
  // Only the first save is refused. The second sends what was typed, without another fill.
  await page.route('**/UpdateUserProfile', (route) => route.fulfill({ status: 500 }), { times: 1 });
  await button(page, 'Save: General information').click();
  await toast(page, 'something went wrong');
  await tab(page, 'Favorite').click();
  await tab(page, 'Account').click();
  await button(page, 'Save: General information').click();
  await toast(page, 'Saved successfully');

  // After a reload the page has lost its memory, so the name and number must come from what was
  // saved.
  await page.reload();
  await openProfile(page);
  await page.getByText('Ahmad Qasim').filter({ visible: true }).first().waitFor();
  await tab(page, 'Account').click();

  // The number is the same: no ad shows another one.
  await button(page, 'Edit: General information').click();
  await shown(page, 'own-phone').filter({ hasText: '790555222' }).click();
  await dialog.getByRole('button', { name: 'Save' }).click();
  // With the number unchanged there are no ads left to move, and the dialog says so instead of
  // listing them.
  await dialog.getByText('Record not found').waitFor();
  assert.deepEqual(errors, []);
});

test('an ad is sold, offered again and deleted', async () => {
  const { page, sent, errors } = await start('790555222');
  const ads = shown(page, 'own-ad');
  const offered = ads.filter({ hasText: 'Deactivate' });
  // The ad is held by its name, because its buttons change: a locator that looks for 'Deactivate'
  // would move on to another ad once this one is sold.
  const ad = withName(ads, await carName(offered.first()));
  const dialog = page.getByRole('dialog');

  await ad.getByRole('button', { name: 'Deactivate' }).click();
  await dialog.getByRole('button', { name: 'Yes' }).click();
  await toast(page, 'Ad has been marked as sold');
  // Without exact, 'Activate' would match 'Deactivate' as well.
  await ad.getByRole('button', { name: 'Activate', exact: true }).click();
  await dialog.getByRole('button', { name: 'Re-publish car' }).click();
  await toast(page, 'sent for admin approval');

  // The app itself has moved to the tab where the ad now is, so the next press finds it there.
  assert.equal(await tab(page, /^Pending/).getAttribute('aria-selected'), 'true');
  await ad.getByRole('button', { name: 'Delete' }).click();
  // A second tap asks for nothing more.
  await dialog.getByRole('button', { name: 'Delete Car' }).dblclick();
  await toast(page, 'Ad deleted successfully');
  // Counted before the second deletion below, which sends a request of its own.
  assert.equal(sent.filter(({ path }) => path.endsWith('DeleteAd')).length, 1);
  assert.equal(await tab(page, /^Deleted/).getAttribute('aria-selected'), 'true');
  // The first deletion only moves the ad to the Deleted tab; deleting it there removes it from the
  // list.
  await ad.getByRole('button', { name: 'Delete' }).click();
  await dialog.getByRole('button', { name: 'Delete Car' }).click();
  await ad.waitFor({ state: 'detached' });
  assert.deepEqual(errors, []);
});

test('a profile that lacks most of its parts opens on every tab', async () => {
  const app = await openApp({ language: 'en' });
  const { page } = app;
  // A list with a null in it, an ad with nothing but its number and status, and a null where a
  // list belongs. Fields that are left out reach the app as undefined.
  const bare = {
    UserID: 9,
    PhoneNumber: null,
    UserAds: [null, { PostID: 5, StatusID: 16 }],
    FavoriteAds: null,
  };
  await page.route('**/api/Account/GetUserProfile*', (route) => route.fulfill({ json: bare }));
  // An empty list is not the answer that the orders tab expects, so that tab shows its error while
  // the others still open.
  await page.route('**/api/parts/GetUserOrders', (route) => route.fulfill({ json: [] }));
  await openProfile(page);
  await signInByPhone(page, '790555222');
  await shown(page, 'own-ad').getByText('Post is under review').waitFor();
  for (const [name, text] of [
    ['Favorite', 'No record found'],
    ['My Orders', 'something went wrong'],
  ]) {
    await tab(page, name).click();
    await page.getByText(text).filter({ visible: true }).waitFor();
  }
  await tab(page, 'Account').click();
  await button(page, 'Edit: General information').click();
  await button(page, 'Save: General information').click();
  // The third message is awaited, so at least three empty fields must be marked at once.
  await page.getByText('Required').filter({ visible: true }).nth(2).waitFor();
  assert.deepEqual(app.errors, []);
});

test('an account is kept when the server refuses to delete it, and ends when it agrees', async () => {
  const { page, errors } = await start('790555222');
  await tab(page, 'Account').click();
  // Used twice: the first run meets the staged refusal, the second the real server.
  const remove = async () => {
    await button(page, 'Delete account').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  };
  await page.route('**/api/Admin/DeleteUser*', (route) => route.fulfill({ status: 500 }), { times: 1 });
  await remove();
  await toast(page, 'something went wrong');
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  await remove();
  await toast(page, 'Account deleted successfully');
  await page.getByTestId('tab-More').click();
  // The offer to sign in shows that deleting the account also ended the session.
  await page.getByText('Sign in', { exact: true }).first().waitFor();
  assert.deepEqual(errors, []);
});
