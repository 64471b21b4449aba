/*
 * Posts a filter choice to the server and returns the number of matching cars, leaving FilterState
 * untouched.
 */
import { apiClient } from '@/data/api/clients';
import { answerOrNothing } from '@/data/api/answers';

import { checkedOnly } from './lists';
import type { FilterOption } from './types';

/** How many cars match; nothing when the server could not tell. */
export async function liveFilterCount(
  MaxPrice?: number | null,
  MinPrice?: number | null,
  makes?: FilterOption[] | null,
  objectTypes?: FilterOption[] | null,
  MonthlyPayment?: number | string | null,
  CustomerID?: number | null,
  MinRange?: number | null,
  MaxRange?: number | null,
): Promise<number | undefined> {
  // Only checked entries are sent; a missing list goes out as [].
  const body = {
    MaxPrice,
    MinPrice,
    makes: checkedOnly(makes),
    objectTypes: checkedOnly(objectTypes),
    MonthlyPayment,
    CustomerID,
    MinRange,
    MaxRange,
  };
  let count: number | undefined;
  await answerOrNothing('liveFilterCount', async () => {
    const answer = await apiClient.post<{ AdsCount?: number } | null>('api/Post/GetPostsFilterCount', body);
    // A null body or a missing AdsCount counts as 0. The result is undefined only when this line
    // was not reached.
    count = answer.data?.AdsCount || 0;
    return answer;
  });
  return count;
}
