/*
 * Runs the three ways of making a request against a success, a 500 and a lost connection, and
 * compares what each hands back.
 */
import { serve } from '@/testing/fakeServer';

import { apiClient } from './clients';
import { answerOrNothing, answerOrThrow, apiCall } from './answers';

/**
 * Silences the warnings; `clearAllMocks` forgets the calls but keeps this empty implementation.
 */
const log = jest.spyOn(console, 'warn').mockImplementation(() => {});
beforeEach(() => jest.clearAllMocks());

const request = () => apiClient.post('api/x?password=private', { code: 'private' });
const ways = {
  answerOrNothing: () => answerOrNothing('x', request),
  answerOrThrow: () => answerOrThrow('x', request),
  apiCall: () => apiCall(request),
};

const refused = { status: 500, data: { Message: 'No' } };

test.each<[keyof typeof ways, unknown, unknown, unknown]>([
  // way, success, refusal, no answer
  ['answerOrNothing', { a: 1 }, undefined, undefined],
  ['answerOrThrow', { a: 1 }, new Error('Request failed with status code 500'), new Error('Network Error')],
  [
    'apiCall',
    { data: { a: 1 }, error: null },
    { data: null, error: expect.objectContaining({ response: refused }) },
    { data: null, error: { message: 'Network Error' } },
  ],
])('%s', async (way, success, refusal, noAnswer) => {
  // A thrown error becomes the outcome, so `answerOrThrow` can be compared like the two that
  // return.
  const outcome = () => ways[way]().catch((error: Error) => error);
  serve(() => ({ body: { a: 1 } }));
  expect(await outcome()).toEqual(success);
  serve(() => ({ status: 500, body: { Message: 'No' } }));
  expect(await outcome()).toEqual(refusal);
  serve(() => 'offline');
  expect(await outcome()).toEqual(noAnswer);

  // The refusal and the lost connection log once each, the success not at all. Address and body
  // both carry `private`, so a log of either would show.
  expect(log).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(log.mock.calls)).not.toContain('private');
});
