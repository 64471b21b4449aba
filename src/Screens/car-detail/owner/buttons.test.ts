/*
 * Checks the texts of the owner's buttons against status, activity and role, and the dates shown
 * for a boost. The cases start from one active ad in status 16 that belongs to user 9 and replace
 * only the fields they name.
 */
import { tables } from '@/data/strings';
import type { PublicAd } from '@/data/types';

import { boostButton, boostInformation, ownerButton } from './buttons';

const strings = tables.english;
/**
 * SHOWROOM has to equal ROLL_IDS.SHOWROOM for the rows to hold; PRIVATE only has to differ from
 * it.
 */
const [PRIVATE, SHOWROOM] = [1, 2];
const ad = (fields: Partial<PublicAd>) =>
  ({ PostID: 1, AdUserProfile: { UserID: 9 }, StatusID: 16, IsActive: true, ...fields }) as PublicAd;

test.each([
  [16, false, SHOWROOM, 'Activate'],
  [19, false, PRIVATE, 'Activate'],
  [16, true, SHOWROOM, 'Edit/Deactivate'],
  [15, false, PRIVATE, 'Edit/Deactivate'],
  [15, false, SHOWROOM, 'Edit'],
  [19, true, PRIVATE, 'Edit'],
])('status %d, active %s, role %d: %s', (StatusID, IsActive, RoleID, text) =>
  expect(ownerButton(ad({ StatusID, IsActive }), { RoleID }, strings).text).toBe(text),
);

test.each([
  [undefined, 'Boost Ad'],
  [9, 'Pending'],
  [10, 'Boosted'],
  [11, 'Boost again'],
  [12, undefined],
])('a boost in status %s: %s', (StatusID, text) => {
  // The undefined row leaves the request out altogether, as for an ad without any boost.
  const BoostAdRequest = StatusID ? { BoostRequestID: 3, StatusID } : undefined;
  const viewer = { UserID: 9, RoleID: SHOWROOM };
  expect(boostButton(ad({ BoostAdRequest }), viewer, strings)?.text).toBe(text);
  // From here on one condition fails at a time: the role, then the owner, then the activity. Each
  // alone removes the button, whatever the boost status.
  expect(boostButton(ad({ BoostAdRequest }), { ...viewer, RoleID: PRIVATE }, strings)).toBeUndefined();
  expect(boostButton(ad({ BoostAdRequest }), { ...viewer, UserID: 8 }, strings)).toBeUndefined();
  expect(boostButton(ad({ BoostAdRequest, IsActive: false }), viewer, strings)).toBeUndefined();
});

test('the dates of a boost', () => {
  // Both times are late in the evening in UTC, so the expected days also show that no time zone
  // shifts the date.
  const BoostAdRequest = { StartDate: '2026-03-09T22:30:00Z', ExpiryDate: '2026-03-16T22:30:00Z' };
  expect(boostInformation(ad({ BoostAdRequest }), strings)).toMatchObject({
    startDate: '09/03/2026',
    endDate: '16/03/2026',
  });
});
