/*
 * Checks what leaves the app: shared texts, addresses handed to an opener, and the parameters of
 * logged events. The share sheet is a mock and openers are passed in as arguments, so nothing
 * really opens, while the store is real and supplies the language and the user.
 */
import { analytics, logCustomEvent } from '@/data/analytics';
import { API } from '@/data/constants/settings';
import { store } from '@/data/store';
import { english } from '@/data/store/localization';
import { logout, setLoginUser } from '@/data/store/login';
import { shareText } from '@/platform/share';

import { callNumber, createLink, getMapLink, sharePage, shareLink, writeEmail } from './share';

jest.mock('@/platform/share', () => ({ shareText: jest.fn() }));
jest.spyOn(console, 'warn').mockImplementation(() => {});
const logEvent = jest.spyOn(analytics, 'logEvent');
// Forgets the recorded calls but keeps the implementations, so the warnings stay silent and the
// spy stays in place.
beforeEach(() => jest.clearAllMocks());

test('a share is logged even when the sheet fails', async () => {
  // Rejects a single call; the failure is caught inside the sharing, so the await below doesn't
  // throw and the event still follows.
  jest.mocked(shareText).mockRejectedValueOnce(new Error('dismissed'));
  await sharePage(API.UI_URL, 'public/car-news/', 'abc');
  const Url = createLink('public/car-news/', 'abc');
  expect(shareText).toHaveBeenCalledWith(Url);
  expect(logEvent).toHaveBeenCalledWith('share_url', expect.objectContaining({ Url }));
});

// The language joins with "?" or, if the link has a query already, with "&".
test.each([
  ['site/workshop', true, 'Name\nsite/workshop?lan=en'],
  ['site/workshop?City=1', true, 'Name\nsite/workshop?City=1&lan=en'],
  ['site/workshop', false, 'Name\nsite/workshop'],
])('sharing %s, language %s', async (link, isLanguageAdded, text) => {
  store.dispatch(english());
  await shareLink('Name\n', link, isLanguageAdded);
  expect(shareText).toHaveBeenCalledWith(text);
});

// The embed names the longitude first, the search address the latitude. The pattern takes digits
// and dots only, so a position with a minus sign doesn't match and its link comes back as it was.
test.each([
  ['https://maps/embed?pb=!1m3!2d35.91!3d31.95!x', expect.stringMatching(/\?api=1&query=31\.95,35\.91$/)],
  ['https://maps/embed?pb=!2d-35.9!3d31.9', 'https://maps/embed?pb=!2d-35.9!3d31.9'],
  ['https://maps/place', 'https://maps/place'],
])('map link of %s', (link, expected) => expect(getMapLink(link)).toEqual(expected));

// The function returns nothing to wait for. The opener is called at once, and its rejection has to
// be swallowed inside, or it would surface as an unhandled one.
test('an address that nothing opens is no error', async () => {
  const opener = jest.fn().mockRejectedValue(new Error('no app'));
  writeEmail('a@b.c', opener);
  await Promise.resolve();
  expect(opener).toHaveBeenCalledWith('mailto:a@b.c?subject=Query');
});

test('a missing number is not dialled', () => {
  const opener = jest.fn();
  for (const number of [undefined, null, '', '0790000001']) callNumber(number, opener);
  expect(opener.mock.calls).toEqual([['tel:0790000001']]);
});

// Without a user both fields read "Public User". A parameter given by the caller wins over the one
// filled in, and the numeric UserID 7 is logged as text.
test('events say who the user is', async () => {
  store.dispatch(logout());
  await logCustomEvent('view_car', { PostID: '3' });
  store.dispatch(setLoginUser({ access_token: 't', UserID: 7 }));
  await logCustomEvent('view_car', { PhoneNumber: 'given' });
  expect(logEvent.mock.calls.map(([, params]) => params)).toEqual([
    { UserID: 'Public User', PhoneNumber: 'Public User', PostID: '3' },
    { UserID: '7', PhoneNumber: 'given' },
  ]);
});
