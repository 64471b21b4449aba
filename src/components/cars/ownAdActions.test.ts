/*
 * Checks which buttons an own ad offers for each status, role and list, and the text shown for
 * each boost status.
 */
import { tables } from '@/data/strings';

import { boostStep, ownAdActions, type OwnAdList } from './ownAdActions';

const [PRIVATE, SHOWROOM, DEALERSHIP] = [1, 2, 4];

// The last three texts are the actions for a private seller, a showroom and a dealership. They are
// joined by blanks, so the order of the buttons is checked too.
test.each<[string, number, boolean | undefined, string, string, string]>([
  ['offered', 16, true, 'edit deactivate', 'boost edit deactivate', 'edit deactivate'],
  ['sold', 16, false, 'activate', 'activate', 'activate'],
  ['approved without a flag', 16, undefined, 'activate', 'activate', 'activate'],
  ['pending', 15, false, 'edit delete', 'edit', 'edit delete'],
  ['declined', 17, true, 'edit delete', 'edit', 'edit delete'],
  ['draft', 38, false, 'edit delete', 'edit', 'edit delete'],
  ['deleted', 19, true, 'activate delete', 'activate', 'activate delete'],
])('an ad that is %s', (_, StatusID, IsActive, ...expected) => {
  const actions = (role: number, list?: OwnAdList) =>
    ownAdActions({ StatusID, IsActive }, role, list).join(' ');
  // Without a list the function falls back to the own ads.
  expect([PRIVATE, SHOWROOM, DEALERSHIP].map((role) => actions(role))).toEqual(expected);
  // Bids and favourites may be other sellers' ads.
  expect(actions(DEALERSHIP, 'bids')).toBe(expected[0].startsWith('activate') ? '' : 'view');
  expect(actions(DEALERSHIP, 'favourites')).toBe('');
});

// The undefined status stands for an ad without any boost, passed as null. Status 12 is one that
// boostStep does not know.
test.each([
  [undefined, 'Boost Ad'],
  [9, 'Pending'],
  [10, 'Boosted'],
  [11, 'Boost again'],
  [12, undefined],
])('a boost in status %s: %s', (StatusID, text) =>
  expect(boostStep(StatusID ? { BoostRequestID: 3, StatusID } : null, tables.english)?.text).toBe(text),
);
