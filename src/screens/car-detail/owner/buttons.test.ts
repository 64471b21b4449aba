/*
 * Checks which label the owner's button gets for a given status, active flag and role, and who may
 * boost an ad. Both parts build their ads with one helper, whose defaults are an active ad of user
 * 9.
 */
import { tables } from '@/data/strings';
import type { PublicAd } from '@/data/types';

import { canBoost, ownerButton } from './buttons';

const [PRIVATE, SHOWROOM] = [1, 2];
const ad = (fields: Partial<PublicAd>) =>
  ({ PostID: 1, AdUserProfile: { UserID: 9 }, StatusID: 16, IsActive: true, ...fields }) as PublicAd;

// An active ad with status 19 reads Edit, because the active flag outweighs the deleted status.
test.each([
  [16, false, SHOWROOM, 'Activate'],
  [19, false, PRIVATE, 'Activate'],
  [16, true, SHOWROOM, 'Edit/Deactivate'],
  [15, false, PRIVATE, 'Edit/Deactivate'],
  [15, false, SHOWROOM, 'Edit'],
  [19, true, PRIVATE, 'Edit'],
])('status %d, active %s, role %d: %s', (StatusID, IsActive, RoleID, text) =>
  expect(ownerButton(ad({ StatusID, IsActive }), { RoleID }, tables.english).text).toBe(text),
);

test('only a showroom boosts, its own ads and while they are offered', () => {
  const viewer = { UserID: 9, RoleID: SHOWROOM };
  expect(canBoost(ad({}), viewer)).toBe(true);
  expect(canBoost(ad({}), { ...viewer, RoleID: PRIVATE })).toBe(false);
  expect(canBoost(ad({}), { ...viewer, UserID: 8 })).toBe(false);
  expect(canBoost(ad({ IsActive: false }), viewer)).toBe(false);
});
