/*
 * Puts three code screens, one of them in two modes, through the same tests against a fake server:
 * when another code can be sent, which request that makes, what a refusal says and whether the
 * typed digits stay. A test opens a screen by its name in `screens`, then types, presses and waits
 * through the helpers. `requests` and the mocked `showToast` hold the outcome.
 */
import { requests, serve } from '@/testing/fakeServer';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';

import { COLORS } from '@/data/constants';
import { store } from '@/data/store';
import { showToast } from '@/data/toast';
import { chooseLanguage } from '@/data/utils/chooseLanguage';

import { OtpAuthenticationScreen } from './password-recovery/OtpAuthenticationScreen';
import { RegisterWhatsAppAuthenticationScreen } from './register/RegisterWhatsAppAuthenticationScreen';
import { WhatsAppVerificationScreen } from './whatsapp-verification/WhatsAppVerificationScreen';

jest.mock('@/data/toast', () => ({ showToast: jest.fn(), hideToast: jest.fn() }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

const PhoneNumber = '+962790000001';
/**
 * `PhoneNumber` holds whatever name was typed at sign-in, here an email address, just as
 * `signInByPassword` passes it on.
 */
const account = { PhoneNumber: 'dealer@tarv.example', Id: 9, Language: 'en' as const };
/**
 * The comma in `<Params,>` keeps a .tsx file from reading it as a JSX tag.
 */
const route = <Params,>(params: Params) => ({ key: '', name: '', params });

/**
 * The first two use one component: given a `phoneVerificationObj`, it asks for the next code at
 * another address and with that object as the body.
 */
const screens = {
  'sign-in': <WhatsAppVerificationScreen route={route({ phoneNumber: PhoneNumber })} />,
  confirmation: (
    <WhatsAppVerificationScreen
      route={route({ phoneNumber: account.PhoneNumber, phoneVerificationObj: account })}
    />
  ),
  registration: (
    <RegisterWhatsAppAuthenticationScreen
      route={route({
        phoneVerificationObj: { Id: 7, Language: 'en', PhoneNumber, isEmail: false },
      })}
    />
  ),
  recovery: <OtpAuthenticationScreen route={route({ typedValue: { email: 'a@b.jo', Id: 5 } })} />,
};
type Name = keyof typeof screens;

// The clock must be fake before a screen is rendered, or its countdown would run in real time. The
// tests look up English labels, so the language is set each time too.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  chooseLanguage(false);
  serve(() => ({ body: 1 }));
});
afterEach(() => jest.useRealTimers());

const open = (name: Name) => render(<Provider store={store}>{screens[name]}</Provider>);
/**
 * The async `act` lets the promises that the press started go on before the test checks anything.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
// One second at a time, as the screen counts.
const wait = (seconds: number) => {
  // Each second gets an `act` of its own, so that React renders and runs its effects before the
  // next one.
  for (let second = 0; second < seconds; second += 1) act(() => void jest.advanceTimersByTime(1000));
};
/**
 * The whole code goes into the first box, as when it is pasted; the screen has to spread it over
 * the six that `typed` joins.
 */
const typeCode = (code: string) => fireEvent.changeText(screen.getByLabelText('Verification code 1'), code);
const typed = () =>
  [1, 2, 3, 4, 5, 6].map((place) => screen.getByLabelText(`Verification code ${place}`).props.value).join('');
const toasts = () => jest.mocked(showToast).mock.calls.map(([text]) => text);

// Columns: screen, seconds to wait, end of the request's address, its body, and the digits left
// after the new code was sent. Recovery puts everything in the address and so has no body.
test.each<[Name, number, string, object | undefined, string]>([
  [
    'sign-in',
    30,
    'api/Account/SendWhatsappVerificationCodeOnSignin',
    { Language: 'en', PhoneNumber },
    '123456',
  ],
  ['confirmation', 30, 'api/Account/ResendPhoneCode', account, '123456'],
  [
    'registration',
    30,
    'api/Account/WhatsappResendPhoneCode',
    { Id: 7, Language: 'en', PhoneNumber, isEmail: false },
    '',
  ],
  ['recovery', 120, 'api/Account/ForgotPassword?UserName=a%40b.jo&Type=1&Language=en', undefined, ''],
])('%s: another code after %i seconds', async (name, seconds, path, body, kept) => {
  open(name);
  typeCode('123456');
  // One second short, 29 of 30 for a sign-in: the press must not send anything.
  wait(seconds - 1);
  await press('Send again');
  expect(requests).toEqual([]);

  wait(1);
  // `getByText` throws when it finds nothing, so it is a check in itself: the countdown has
  // reached 00, and after the press it starts again from the full time.
  screen.getByText('00');
  await press('Send again');
  screen.getByText(String(seconds));
  expect(requests).toHaveLength(1);
  // Unescaped, the question mark would make the "d" of `ForgotPassword` optional and the address
  // would not match. No path has a second one, so replacing the first is enough.
  expect(requests[0].url).toMatch(new RegExp(`/${path.replace('?', '\\?')}$`));
  expect(requests[0].body).toEqual(body);
  expect(toasts()).toEqual(['A verification code has been sent']);
  expect(typed()).toBe(kept);
});

test.each<[Name, string]>([
  ['sign-in', 'something went wrong'],
  ['registration', 'something went wrong'],
  ['recovery', 'check your internet connection'],
])('%s: a code that could not be sent is not reported as sent', async (name, message) => {
  serve(() => 'offline');
  open(name);
  // The longest of the waits, so each screen allows another code by then.
  wait(120);
  await press('Send again');
  expect(toasts()).toEqual([message]);
});

test.each<[Name, string, string, string]>([
  ['sign-in', 'Submit', 'code not exist', ''],
  ['confirmation', 'Submit', 'code not exist', ''],
  ['registration', 'Submit', 'Invalid verification code try again', '000000'],
  ['recovery', 'Continue', 'code is expired', '000000'],
])('%s: a refused code', async (name, button, message, kept) => {
  // Recovery is refused by the `Result` in the body, the others by status 400.
  const refusal = { status: 400, body: name === 'confirmation' ? { Message: 'No' } : '' };
  serve(() => (name === 'recovery' ? { body: { Result: 3 } } : refusal));
  open(name);
  // With empty boxes the screen objects by itself, without a request.
  await press(button);
  expect(requests).toEqual([]);
  expect(toasts()).toEqual(['*Required']);

  // Arabic digits: where the refused code stays in its boxes, it reads 000000, so they have been
  // converted.
  typeCode('٠٠٠٠٠٠');
  await press(button);
  expect(toasts()[1]).toBe(message);
  expect(typed()).toBe(kept);
});

test('a recovery code comes too late after two minutes', async () => {
  open('recovery');
  typeCode('123456');
  wait(120);
  await press('Continue');
  expect(toasts()).toEqual(['Time is expired']);
  expect(requests).toEqual([]);
});

test('a sign-in answered without a token says so, and another code can be asked for at once', async () => {
  serve(() => ({ body: {} }));
  open('sign-in');
  typeCode('123456');
  await press('Submit');
  expect(toasts()).toEqual(['something went wrong']);
  // No wait before this press: the failed sign-in has cut the 30 seconds short. The two requests
  // are the sign-in and the new code.
  await press('Send again');
  expect(requests).toHaveLength(2);
});

test('a wrong code marks its boxes until another one is typed', async () => {
  serve(() => ({ status: 400 }));
  open('registration');
  typeCode('000000');
  await press('Submit');
  const borders = () =>
    [1, 2, 3, 4, 5, 6].map(
      (place) =>
        StyleSheet.flatten(screen.getByLabelText(`Verification code ${place}`).props.style).borderColor,
    );
  // The set melts equal colours into one, so this holds only when all six borders are red.
  expect(new Set(borders())).toEqual(new Set([COLORS.RED]));
  typeCode('123456');
  expect(borders()).not.toContain(COLORS.RED);
});
