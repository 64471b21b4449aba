import type { StringKey, StringTable } from '@/data/strings';
import type { OwnAd } from '@/data/types';
import { isFlagOff, isFlagSet } from '@/data/utils/values';
import { ROLE_IDS } from '@/data/constants';

/** Only ads without a report, a certificate or bids carry a trim of their own, and only those of companies. */
export const hasTrimLine = (ad: OwnAd, role: unknown) =>
  [ROLE_IDS.SHOWROOM, ROLE_IDS.DEALERSHIP].some((company) => company === Number(role)) &&
  [ad.IsPreOwn, ad.IsGradixed, ad.IsGradixedNew, ad.IsBidPost].every(isFlagOff);

export const noAds = (role: unknown): StringKey =>
  Number(role) === ROLE_IDS.INDIVIDUAL ? 'NO_RECORD_FOUND' : 'RECORD_NOT_FOUND';

const TIME_RAN_OUT = 64;

/** How a bid ended; nothing while it runs. */
export function bidResult(ad: OwnAd, userID: unknown, strings: StringTable) {
  if (!isFlagSet(ad.IsBidStopped)) return undefined;
  if (ad.BidWinnerUserID == null)
    return ad.BiddingStatusID === TIME_RAN_OUT ? `★ ${strings.BID_TIME_ENDED}` : strings.BID_HAS_ENDED;
  return String(ad.BidWinnerUserID) === String(userID) ? strings.YOU_ARE_WINNER : strings.BID_HAS_ENDED;
}
