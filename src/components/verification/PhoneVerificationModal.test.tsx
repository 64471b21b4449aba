/*
 * Drives the phone dialog through its rendered buttons and fields, with the API client's `post`
 * and the toast replaced by mocks. The tests follow a number from the caller's own, which needs no
 * request, through sending a code to checking it, and compare the requests, toasts and results
 * handed to the caller. The table at the end tests `enterDigits` directly. The store is real, so
 * language and countries are set before each test.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Country } from '@/data/types/meta';
import { apiClient } from '@/data/api/clients';
import { store } from '@/data/store';
import { english } from '@/data/store/localization';
import { setTarvCountries } from '@/data/store/meta';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';

import { enterDigits } from './CodeFields';
import { PhoneVerificationModal, type PhoneVerificationModalProps } from './PhoneVerificationModal';

// Only `showToast` is replaced; the module's other exports stay real for the code that uses them.
jest.mock('@/data/toast', () => ({ ...jest.requireActual('@/data/toast'), showToast: jest.fn() }));

/**
 * The countries share one number pattern, so the same digits are valid in both and only the
 * dialling code tells the numbers apart.
 */
const country = (CountryID: number, CountryName: string, CountryCode: string): Country => ({
  CountryID,
  CountryName,
  CountryCode,
  CountryArabicName: CountryName,
  FlagUrl: '',
  RegExp: '/^7[0-9]{8}$/',
});
const jordan = country(1, 'Jordan', '+962');
const emirates = country(3, 'Emirates', '+971');

const post = jest.spyOn(apiClient, 'post');
const onClose = jest.fn();
const toasts = () => jest.mocked(showToast).mock.calls.map(([text]) => text);
/**
 * The async `act` lets the promises started by the press settle before the test goes on.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const typeNumber = (number: string) => fireEvent.changeText(screen.getByLabelText('Phone number'), number);
/**
 * Places count from 1, as the labels do. The button that checks the code is named "Verify OTP"
 * without a place, so tests find it by its role.
 */
const field = (place: number) => screen.getByLabelText(`Verify OTP ${place}`);

function open(props: Partial<PhoneVerificationModalProps> = {}) {
  render(
    <Provider store={store}>
      <PhoneVerificationModal
        isVisible
        onClose={onClose}
        number="791234567"
        country={jordan}
        userID={5}
        roleID={2}
        locale="en"
        {...props}
      />
    </Provider>,
  );
}

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps implementations, so the answer must be set again or a
  // rejection from an earlier test would live on.
  post.mockResolvedValue({ status: 200, data: 1 });
  store.dispatch(english());
  store.dispatch(setTarvCountries([jordan, emirates]));
});

test('the caller’s own number is confirmed without a code', async () => {
  open();
  await press('Save');
  expect(onClose).toHaveBeenCalledWith({
    isVerified: true,
    isDismissed: false,
    phone: '+962791234567',
  });
  expect(post).not.toHaveBeenCalled();
});

// Ownership is judged by the full number: +971791234567 is not +962791234567, so Save must give
// way to the button that asks for a code.
test('the same digits in another country need a code', async () => {
  open();
  await press('Jordan +962');
  fireEvent.press(screen.getByText(/Emirates \(/));
  typeNumber('791234567');
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
  // The list of countries fades out.
  await waitFor(() => screen.getByRole('button', { name: 'Close' }));
  await press('Close');
  expect(onClose).toHaveBeenCalledWith({ isDismissed: true });
});

test('an invalid number is not sent', async () => {
  open();
  typeNumber('79');
  await press('Verify number');
  expect(toasts()).toEqual(['Please enter a valid phone number']);
  expect(post).not.toHaveBeenCalled();
});

// A refusal with status 400 is worded by whose number it is, while a failure without a response is
// reported as a connection problem.
test.each([
  [false, 'api/Account/SendVerificationCodeOnAppointment', { status: 400 }, 'invalid phone number'],
  [true, 'api/Account/SendVerificationCodeOnUpdatePhone', { status: 400 }, 'Phone already exists'],
  [true, 'api/Account/SendVerificationCodeOnUpdatePhone', undefined, Strings.CHECK_YOUR_INTERNET],
])('a number without a code, own phone %p', async (isUpdatingOwnPhone, path, response, message) => {
  post.mockRejectedValue({ response });
  open({ isUpdatingOwnPhone });
  typeNumber('799999999');
  await press('Verify number');
  expect(post).toHaveBeenCalledWith(
    path,
    { PhoneNumber: '+962799999999', Id: 5, Language: 'en' },
    expect.anything(),
  );
  expect(toasts()).toEqual([message]);
});

test('a wrong code empties all fields, the right one confirms the own phone', async () => {
  const setState = jest.fn();
  open({ isUpdatingOwnPhone: true, setState });
  typeNumber('799999999');
  await press('Verify number');

  // A whole code put into the fourth field fills the row from the first, and Arabic digits are
  // turned into Latin ones.
  fireEvent.changeText(field(4), '٦٥٤٣٢١');
  expect(field(1).props.value).toBe('6');
  // Only the next request fails; the second check falls back to the answer from `beforeEach`,
  // whose 1 leads to the toast about the profile.
  post.mockRejectedValueOnce({ response: { status: 400 } });
  await press('Verify OTP');
  expect([1, 2, 3, 4, 5, 6].map((place) => field(place).props.value).join('')).toBe('');
  expect(setState).not.toHaveBeenCalled();

  fireEvent.changeText(field(1), '123456');
  await press('Verify OTP');
  expect(post).toHaveBeenLastCalledWith('api/Account/UpdatePhoneNumber', {
    PhoneNumber: '+962799999999',
    Id: 5,
    PhoneVerifyToken: '123456',
    RoleID: 2,
    updatePostPhoneNumber: false,
    ModifiedBy: '5',
  });
  // The refused code has left a toast of its own before these, so only the last two are compared.
  expect(toasts().slice(-2)).toEqual([
    'Phone number is updated successfully',
    'Phone number is reflected in profile',
  ]);
  // The dialog passes an updater function, so the test runs it on a state with another field to
  // see that this field is kept.
  expect(setState.mock.calls[0][0]({ other: 1 })).toEqual({
    other: 1,
    phoneNumber: '+962799999999',
    country: jordan,
  });
  await press('Save');
  await waitFor(() => expect(onClose.mock.calls[0][0]).toMatchObject({ phone: '+962799999999' }));
});

// The code before each entry is a 1 followed by five empty fields. In the last case seven digits
// arrive and the last six are kept, which drops the 1 that stood there; a whole code leaves the
// focus where it was.
test.each([
  ['one digit moves on', 1, '7', ['1', '7', '', '', '', ''], 2],
  ['a removed digit stays', 0, '', ['', '', '', '', '', ''], 0],
  ['a pasted code fills all', 3, '123456', ['1', '2', '3', '4', '5', '6'], 3],
  ['a code with words around it', 0, 'Code: 123 456', ['1', '2', '3', '4', '5', '6'], 0],
  ['a code after the digit that stood there', 0, '1654321', ['6', '5', '4', '3', '2', '1'], 0],
])('code entry: %s', (_, index, typed, code, next) =>
  expect(enterDigits(['1', '', '', '', '', ''], index, typed)).toEqual({ code, next }),
);
test('code entry: parts of a code change nothing', () =>
  expect(enterDigits(['1', '', '', '', '', ''], 0, '123')).toBeUndefined());
