import { apiCall, hadNoEffect } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { sendOnce, type OnceResult } from '@/data/api/sendOnce';
import { requestOwnProfile } from '@/data/api/services/profileRequests';

type BoostRequest = { PostID: number; UserID: number; DurationID: number | undefined };
type Boost = { BoostRequestID?: number; CreditAmount?: number | null };

/** Waiting for approval, or running. */
const PAID_STATUSES = [9, 10];

/** Buys a boost. After a lost answer the ad and the credit are read again, so that it is never paid twice. */
export async function boostAd(request: BoostRequest): Promise<OnceResult<Boost | undefined>> {
  const find = () =>
    apiCall<Boost | undefined>(async () => {
      const { UserAds, CreditAmount } = (await requestOwnProfile()).data;
      const boost = UserAds?.find(({ PostID }) => PostID === request.PostID)?.BoostAdRequest;
      const isPaid = PAID_STATUSES.includes(Number(boost?.StatusID));
      return { data: isPaid ? { BoostRequestID: Number(boost?.BoostRequestID), CreditAmount } : undefined };
    });

  const result = await sendOnce<BoostRequest, Boost | undefined>({
    key: `boost of ${request.PostID}`,
    body: request,
    send: () => apiClient.post('api/Post/BoostUserPost', request),
    find,
  });
  if (!result.error || hadNoEffect(result.error)) return result;
  const found = await find();
  return found.data ? found : result;
}
