import type { RequestFailure } from '@/data/api/clients';

const REFUSALS = [400, 404];

/** The answer, null when there is no such company, or nothing when it could not be asked. */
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
