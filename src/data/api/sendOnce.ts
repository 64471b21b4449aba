import { apiCall, type ApiCallResult } from './answers';

/** Keys of what was sent without an answer: it may have arrived all the same. */
const unsure = new Set<string>();

/**
 * Sends what must not arrive twice, such as a booking. After a try without an answer the next one first
 * looks with `find` for the earlier one, and gives that if it did arrive.
 */
export async function sendOnce<Sent>(
  key: string,
  send: () => Promise<{ data: Sent }>,
  find: () => Promise<ApiCallResult<Sent | undefined>>,
): Promise<ApiCallResult<Sent>> {
  if (unsure.has(key)) {
    const { data, error } = await find();
    if (error) return { data: null, error };
    unsure.delete(key);
    if (data) return { data, error: null };
  }
  const result = await apiCall(send);
  if (result.error && !result.error.response) unsure.add(key);
  return result;
}
