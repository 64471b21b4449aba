/*
 * Takes a browser page through phone, registration and password sign-ins, a refused token, a
 * silent server and a storage that opens late. Each test gets its page from `openApp` and waits
 * for what the user would see before it takes the next step. The helpers build locators, which
 * Playwright looks up anew at each use, so one expression can wait for the form to come and later
 * for it to go. Where a test takes `sent` or `errors` from `openApp`, it checks them last, after
 * the screen has settled.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { journeys, openApp, signInByPhone } from './app';

journeys();

/**
 * `exact` keeps a short name from matching inside a longer one. `last` settles the case of several
 * buttons with one name, which Playwright would otherwise refuse to click, in favour of the one
 * latest in the document.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/**
 * The whole code goes into the first field in one step, as a paste would put it there, and the
 * form has to take it from that field.
 */
async function enterCode(page: Page, label: string, submit: string) {
  await page.getByLabel(`${label} 1`).fill('123456');
  await press(page, submit);
}

const loginForm = (page: Page) => page.getByText('Welcome back!');
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

test('a guest follows a link to the own car, signs in with Arabic digits and is there', async () => {
  const { page, sent, errors } = await openApp({ path: '/my-cars' });
  // Typed in Arabic digits and with the leading zero of a local number. The request checked at the
  // end has neither.
  await page.getByLabel('رقم الهاتف').fill('٠٧٩٠٠٠٠٠٠١');
  await press(page, 'دخول');
  // A wrong code first: the fields wait for the next one.
  await page.getByLabel('رمز التحقق 1').fill('٦٥٤٣٢١');
  await press(page, 'إرسال');
  await page.getByText('الكود غير موجود').waitFor();
  // The second code is typed at the keyboard and not into a named field, so the focus must be back
  // on the first field before the text is sent.
  await page.locator(':focus[aria-label="رمز التحقق 1"]').waitFor();
  await page.keyboard.insertText('١٢٣٤٥٦');
  await page.keyboard.press('Enter');
  // The home page has a tile of this name.
  await page.getByRole('heading', { name: 'سيارتي' }).filter({ visible: true }).waitFor();

  // The wrong code went to the same path, so the last request is the one that counts. There
  // ٠٧٩٠٠٠٠٠٠١ has become +962790000001 and ١٢٣٤٥٦ has become 123456.
  const codes = sent.filter(({ path }) => path.includes('WhatsappVerifyPhoneCode'));
  assert.deepEqual(codes.at(-1)?.body, { PhoneNumber: '+962790000001', PhoneVerifyToken: '123456' });
  assert.deepEqual(errors, []);
});

test('an unknown number that wanted to sell registers and starts at home', async () => {
  const { page, errors } = await openApp({ language: 'en' });
  await tab(page, 'Sell');
  await press(page, 'Continue');
  await page.getByLabel('Phone number').fill('791112223');
  await press(page, 'Sign in');
  // The number appears in its international form once the server does not know it. Waiting for it
  // makes sure that the next press meets the offer to register.
  await page.getByText('+962791112223').waitFor();
  // This press opens the registration form. The second one of the same name, after the name is
  // filled in, sends it.
  await press(page, 'Sign up');
  await page.getByLabel('Name').fill('Lina Odeh');
  await press(page, 'Sign up');
  await enterCode(page, 'Verification code', 'Submit');
  // The visit began at Sell, yet a new user lands on Main. The first test differs: there a known
  // user reaches the page that was asked for.
  await page.getByRole('tab', { name: 'Main', selected: true }).waitFor();
  await tab(page, 'More');
  await page.getByText('Lina Odeh').waitFor();
  assert.deepEqual(errors, []);
});

test('a dealership recovers its password, signs in with it, stays after a reload and signs out', async () => {
  const { page, url, errors } = await openApp({ language: 'en' });
  await tab(page, 'More');
  await press(page, 'Sign in');
  await page.getByRole('radio', { name: 'Dealership' }).click();
  const name = page.getByLabel('E-mail or Mobile number');
  // Looked up at each use, this finds the password field of the sign-in form and later that of the
  // form for the new password. `exact` keeps 'Confirm password' out.
  const password = page.getByRole('textbox', { name: 'Password', exact: true }).last();
  await name.fill('dealer@tarv.example');
  await password.fill('wrong');
  await press(page, 'Sign in');
  await page.getByText('The user name or password is incorrect.').waitFor();

  await press(page, 'Forgot password?');
  await enterCode(page, 'Verification code', 'Continue');
  await page.getByText('Enter the new password').waitFor();
  // In form-encoded text `&` and `=` separate fields, `+` means a space and `%20` is decoded to
  // one. The sign-in below succeeds only if both requests carry these characters unchanged.
  await password.fill('a&b+c%20=');
  await page.getByRole('textbox', { name: 'Confirm password' }).fill('a&b+c%20=');
  await press(page, 'Change password');

  // What was typed before is still there.
  await loginForm(page).waitFor();
  assert.equal(await name.inputValue(), 'dealer@tarv.example');
  await password.fill('a&b+c%20=');
  await press(page, 'Sign in');
  await loginForm(page).waitFor({ state: 'detached' });

  // A full load drops what the page held in memory, so the 'Sign out' button can appear only if
  // the session was stored.
  await page.goto(url);
  await tab(page, 'More');
  await press(page, 'Sign out');
  await press(page, 'Confirm');
  await page.getByRole('tab', { name: 'Main', selected: true }).waitFor();
  // The second load shows that signing out cleared the stored session too, and not just the state
  // of the open page.
  await page.goto(url);
  await tab(page, 'More');
  await page.getByRole('button', { name: 'Sign in', exact: true }).last().waitFor();
  assert.deepEqual(errors, []);
});

test('a refused token leads to the sign-in once, and back from there to the tabs', async () => {
  const { page, url, sent, errors } = await openApp({ language: 'en', path: '/my-cars' });
  await signInByPhone(page);
  await page.getByText('Log in successfully').waitFor();
  // The requests of this page are over before the refusals begin.
  await page.goto(`${url}/icon.svg`);
  // Only requests that carry a token are refused. Those without one still reach the server, so the
  // app can go on as a guest.
  await page.route('**/api/**', (route) =>
    route.request().headers().authorization
      ? route.fulfill({ status: 401, json: { Message: 'Your session has ended' } })
      : route.continue(),
  );
  await page.goto(url);
  await page.getByText('Your session has ended').waitFor();
  await loginForm(page).waitFor();
  await press(page, 'Back');
  await loginForm(page).waitFor({ state: 'detached' });
  await page.getByRole('tab', { name: 'Main', selected: true }).waitFor();
  // However many requests the 401 hits, the app may log out only once.
  assert.equal(sent.filter(({ path }) => path.includes('AppUserLogout')).length, 1);
  assert.deepEqual(errors, []);
});

test('a sign-in can be left while the server is silent, and its late answer changes nothing', async () => {
  const { page, errors } = await openApp({ language: 'en', path: '/my-cars' });
  // Does nothing until the request arrives. The route handler then puts the function here that
  // lets the request go on.
  let answer = () => {};
  await page.route('**/SendWhatsappVerificationCodeOnSignin', async (route) => {
    await new Promise<void>((resolve) => (answer = resolve));
    // The page may have dropped the request by the time it is released, and `continue` then
    // rejects. That must not fail the test.
    await route.continue().catch(() => {});
  });
  await page.getByLabel('Phone number').fill('790000001');
  await press(page, 'Sign in');
  await press(page, 'Back');
  await loginForm(page).waitFor({ state: 'detached' });
  answer();
  // That nothing happens cannot be waited for, so the late answer gets half a second to do its
  // work before the checks.
  await page.waitForTimeout(500);
  await page.getByRole('tab', { name: 'Main', selected: true }).waitFor();
  assert.equal(await page.getByLabel('Verification code 1').count(), 0);
  assert.deepEqual(errors, []);
});

/** From its next load on, the page's secure storage opens only after five seconds. */
const delayStorage = (page: Page) =>
  page.addInitScript(() => {
    // The real method is kept, because the replacement below still needs it to open the database.
    const open = IDBFactory.prototype.open;
    IDBFactory.prototype.open = function (...names) {
      // Handed back at once in place of the real request, so the caller can set `onsuccess` on it.
      // Only `result` and `onsuccess` are passed on.
      const late = {} as { result: IDBDatabase; onsuccess?: () => void };
      setTimeout(() => {
        const request = open.apply(this, names);
        request.onsuccess = () => {
          // The result must be in place before the handler runs, since the handler reads it from
          // this object.
          late.result = request.result;
          late.onsuccess?.();
        };
      }, 5000);
      return late as unknown as IDBOpenDBRequest;
    };
  });

test('a browser whose storage opens late leaves the sign-in that it first showed', async () => {
  const { page, url, errors } = await openApp({ language: 'en', path: '/my-cars' });
  await signInByPhone(page);
  await page.getByText('Log in successfully').waitFor();
  // Comes after the sign-in, so that the session is stored at normal speed and only the next load
  // has to wait for it.
  await delayStorage(page);
  await page.goto(`${url}/my-cars`);
  // Until the storage opens the app knows of no session and shows the form. Seeing it first proves
  // that the delay took effect.
  await loginForm(page).waitFor();
  await page.getByRole('heading', { name: 'My Car' }).filter({ visible: true }).waitFor();
  await loginForm(page).waitFor({ state: 'detached' });
  assert.deepEqual(errors, []);
});

test('an ad that only its owner may see is there once a late storage names the owner', async () => {
  const { page, url } = await openApp({ language: 'en', path: '/my-cars' });
  await signInByPhone(page);
  await page.getByText('Log in successfully').waitFor();
  await delayStorage(page);
  await page.goto(`${url}/search/view-car-details/tesla-model-3-2020-910004`);
  // The first answer is the one a guest gets. The seller's part can follow only if the ad is
  // requested again once the session is read.
  await page.getByText('Record not found').waitFor();
  await page.getByTestId('seller').waitFor();
});
