/*
 * Checks the wording of a bid's result and which ads get a trim line. The viewer is user 7
 * throughout, so winner 8 reads as a plain end.
 */
import { tables } from '@/data/strings';
import type { OwnAd } from '@/data/types';

import { bidResult, hasTrimLine } from './adTexts';

test.each<[Partial<OwnAd>, string | undefined]>([
  [{ IsBidStopped: false, BidWinnerUserID: 7 }, undefined],
  [{ IsBidStopped: true, BiddingStatusID: 64 }, '★ Bid time has expired'],
  [{ IsBidStopped: true, BiddingStatusID: 64, BidWinnerUserID: 7 }, 'You are the winner'],
  [{ IsBidStopped: 1, BidWinnerUserID: 8 }, 'Bid has ended'],
])('a bid %j: %s', (ad, text) => expect(bidResult(ad as OwnAd, 7, tables.english)).toBe(text));

// Role 1 gets no line, 2 and 4 do; a flag that is undefined rather than off also rules it out.
test('the trim line', () => {
  const plain = { IsPreOwn: 0, IsGradixed: 0, IsGradixedNew: false, IsBidPost: false } as OwnAd;
  expect([1, 2, 4].map((role) => hasTrimLine(plain, role))).toEqual([false, true, true]);
  expect(hasTrimLine({ ...plain, IsGradixed: 1 }, 4)).toBe(false);
  expect(hasTrimLine({ ...plain, IsPreOwn: undefined }, 4)).toBe(false);
});
