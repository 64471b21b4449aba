/*
 * Covers the recovery helpers against a fake server: how a target is shown and sent, which
 * password fault is reported, and how the answer to a new password is read.
 */
import { requests, serve } from '@/testing/fakeServer';

import { checkRecoveryCode, checkPasswords, setPassword, shownTarget } from './recovery';

// The number is grouped for display but sent without dashes, and only the target in use is part of
// the body.
test.each([
  [{ phoneNumber: '791234567', email: '', Id: 5 }, '+962-79-123-4567', { PhoneNumber: '+962791234567' }],
  [{ phoneNumber: null, email: 'a@b.jo', Id: 5 }, 'a@b.jo', { Email: 'a@b.jo' }],
])('a code for %j', async (recovery, shown, sent) => {
  serve(() => ({ body: { Result: 4, ID: 3 } }));
  expect(shownTarget(recovery)).toBe(shown);
  expect(await checkRecoveryCode(recovery, '012345')).toEqual({ Result: 4, ID: 3 });
  expect(requests[0].body).toEqual({ Id: 5, ...sent, PhoneVerifyToken: '012345' });
});

// Length is checked before equality: the second pair breaks both rules and reports only the
// length.
test.each([
  ['12345', '12345', { password: 'PASSWORD_LIMIT' }],
  ['12345', '123456', { password: 'PASSWORD_LIMIT' }],
  ['123456', '123465', { confirmation: 'PASSWORD_NOT_MATCH' }],
  ['123456', '123456', {}],
])('new password %s, repeated %s', (password, confirmation, faults) =>
  expect(checkPasswords({ password, confirmation })).toEqual(faults),
);

// An empty body means success and becomes true, while a literal null stays null.
test.each([
  ['', true],
  ['null', null],
])('a new password answered with "%s"', async (body, data) => {
  serve(() => ({ body }));
  expect((await setPassword('123456', '012345', 3)).data).toBe(data);
});
