/*
 * Runs `packageState` over pairs of status and decision; only 12 with 1 is active.
 */
import { packageState } from './packageState';

test.each([
  [12, 1, 'ACTIVE'],
  [12, 0, 'PENDING'],
  [12, 2, 'INACTIVE'],
  [2, 1, 'INACTIVE'],
])('a package of status %i, decided %i, is %s', (PackageStatusID, AdminRequestStatus, text) =>
  expect(packageState({ PackageStatusID, AdminRequestStatus }).text).toBe(text),
);
