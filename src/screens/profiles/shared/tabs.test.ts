/*
 * Checks which tabs a role and its permissions open, which ad status a selling flow leads to, and
 * what the header shows before the profile has loaded.
 */
import { ownHeader, ownTabs, statusAfterFlow } from './tabs';

const bidding = [{ PermissionID: 1, IsChecked: true }];

// The numbers are tab ids in display order, so a changed order fails too. Tab 4 needs a checked
// permission, and an unknown role gets no tabs.
test.each([
  [1, bidding, [1, 3, 8, 5]],
  [2, bidding, [1, 2, 3, 4, 6, 7, 8, 5]],
  [4, bidding, [1, 2, 3, 4, 8, 5]],
  [4, [{ PermissionID: 1, IsChecked: false }], [1, 2, 3, 8, 5]],
  [4, undefined, [1, 2, 3, 8, 5]],
  [9, bidding, []],
])('role %d sees its tabs', (role, permissions, expected) =>
  expect(ownTabs(role, permissions).map(({ tabID }) => tabID)).toEqual(expected),
);

test('a showroom has packages where a dealership has models', () =>
  expect([2, 4].map((role) => ownTabs(role, bidding)[1].text)).toEqual(['PACKAGES', 'MODELS']));

// `true` counts as 1, because `Number(true)` is 1.
test('a selling flow leads to its ad', () =>
  expect([1, true, 2, undefined].map(statusAfterFlow)).toEqual([15, 15, 38, undefined]));

test('the head of a profile that has not come or lacks parts', () => {
  const user = { RoleID: 4, CompanyName: 'Petra', EncryptedName: 'p.svg' };
  expect(ownHeader({}, user, true)).toMatchObject({
    firstName: 'Petra',
    picture: 'p.svg',
    totalAds: 0,
  });
  const profile = { CityName: 'Amman', CityArabicName: 'عمان' };
  expect([true, false].map((isArabic) => ownHeader(profile, user, isArabic).cityName)).toEqual([
    'عمان',
    'Amman',
  ]);
});
