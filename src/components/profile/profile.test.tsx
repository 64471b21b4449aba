/*
 * Renders the profile header and the tab bar and checks which buttons a role gets, what text is
 * handed over for sharing, and how tabs show counts and report taps. The header tests run against
 * the real store, which sets both the language and the signed-in user; only the share module is
 * mocked.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { LookProvider } from '@/components/base';
import { API } from '@/data/constants';
import { store } from '@/data/store';
import { arabic, english } from '@/data/store/localization';
import { logout, setLoginUser } from '@/data/store/login';
import type { LoginUser } from '@/data/types';
import { shareText } from '@/platform/share';

import { ProfileHeader } from '@/components/profile/ProfileHeader';
import { ProfileTabBar } from '@/components/profile/ProfileTabBar';

// The mock records its calls, so the shared texts can be compared afterwards.
jest.mock('@/platform/share', () => ({ shareText: jest.fn(async () => 'offered') }));

// The store is one object for the whole file, so a login or a switch to Arabic in one test would
// otherwise carry over into the next.
beforeEach(() => {
  store.dispatch(english());
  store.dispatch(logout());
});

const header = (isOwn: boolean) =>
  render(
    <Provider store={store}>
      <LookProvider>
        <ProfileHeader isOwn={isOwn} firstName="Petra" baseURL="public/dealer-profile/" slug="petra-1" />
      </LookProvider>
    </Provider>,
  );

// The first two rows have the same `RoleID` and differ only in whose page it is: on the own page
// the picture button appears and the share button goes. Roles 2 and 4 have all three on their own
// page.
test.each([
  ['a public page', false, 1, { picture: false, cover: false, share: true }],
  ['an individual’s own', true, 1, { picture: true, cover: false, share: false }],
  ['a showroom’s own', true, 2, { picture: true, cover: true, share: true }],
  ['a dealership’s own', true, 4, { picture: true, cover: true, share: true }],
])('buttons of %s profile', (_, isPrivate, RoleID, expected) => {
  store.dispatch(setLoginUser({ UserID: 1, RoleID, access_token: 't' } as LoginUser));
  const screen = header(isPrivate);
  // `queryBy…` returns null for an absent button where `getBy…` would throw, so absence becomes
  // false. The label is the English one set in `beforeEach`.
  const has = {
    picture: !!screen.queryByTestId('edit-picture'),
    cover: !!screen.queryByTestId('edit-cover'),
    share: !!screen.queryByLabelText('Share'),
  };
  expect(has).toEqual(expected);
});

// One rendered screen serves both languages: after the switch the button has to be found by its
// Arabic label, and the recorded calls hold both texts in order.
test('a profile is shared with its address, in the app’s language', async () => {
  const address = `${API.UI_URL}public/dealer-profile/petra-1`;
  const screen = header(false);
  await act(async () => fireEvent.press(screen.getByLabelText('Share')));
  act(() => void store.dispatch(arabic()));
  await act(async () => fireEvent.press(screen.getByLabelText('مشاركة')));
  expect(jest.mocked(shareText).mock.calls).toEqual([
    [`Check out Petra cars on TARV ${address}`],
    [`تصفح سيارات معرض Petra على تارف ${address}`],
  ]);
});

// The third tab has the ID 4, so the last check shows that a tap reports the ID and not the
// position.
test('tabs show their counts and report a tap', () => {
  const onChangeTab = jest.fn();
  const tabs = [
    { name: 'Cars', tabID: 1, count: 12 },
    { name: 'New', tabID: 2, count: 0 },
    { name: 'About', tabID: 4 },
  ];
  const screen = render(
    <Provider store={store}>
      <ProfileTabBar tabs={tabs} tabID={1} onChangeTab={onChangeTab} />
    </Provider>,
  );
  screen.getByText('Cars (12)');
  screen.getByText('New');
  fireEvent.press(screen.getByText('About'));
  expect(onChangeTab).toHaveBeenCalledWith(4);
});
