import type { RequestFailure } from '@/data/api/clients';
import type { CarAd } from '@/data/types';
import { countTurnedHearts, withHeartSince } from '@/data/utils/favourites';

const REFUSALS = [400, 404];

/**
 * The response with the hearts turned meanwhile; null when the company doesn't exist, undefined when the request
 * failed.
 */
export async function orMissing<Answer extends { UserAds?: CarAd[] }>(
  request: (onFailure: (failure: RequestFailure) => void) => Promise<Answer | undefined>,
) {
  let failure: RequestFailure | undefined;
  const hearts = countTurnedHearts();
  const answer = await request((reason) => {
    failure = reason;
  });
  const UserAds = answer?.UserAds?.map((ad) => withHeartSince(hearts, ad));
  if (answer) return UserAds ? { ...answer, UserAds } : answer;
  return !failure || REFUSALS.includes(failure.response?.status ?? 0) ? null : undefined;
}
