import type { RequestFailure } from '@/data/api/clients';

const REFUSALS = [400, 404];

/** The response; null when the company doesn't exist, undefined when the request failed. */
export async function orMissing<Answer>(
  request: (onFailure: (failure: RequestFailure) => void) => Promise<Answer | undefined>,
) {
  let failure: RequestFailure | undefined;
  const answer = await request((reason) => {
    failure = reason;
  });
  if (answer) return answer;
  return !failure || REFUSALS.includes(failure.response?.status ?? 0) ? null : undefined;
}
