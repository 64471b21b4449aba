import { serve } from '@/testing/fakeServer';

import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';

import { apiClient } from './clients';
import { answerOrNothing, answerOrThrow, codeAnswer, isBodyEmpty, isMessageZero } from './answers';
import { apiCall, apiCallOrThrow, handlePagination, isAllChecked, toggleItemCheck } from './services/common';

jest.mock('@/data/toast', () => ({ CustomToast: jest.fn() }));

const log = jest.spyOn(console, 'warn').mockImplementation(() => {});
beforeEach(() => jest.clearAllMocks());

const request = () => apiClient.post('api/x?password=private', { code: 'private' });
const ways = {
  answerOrNothing: () => answerOrNothing('x', request),
  answerOrThrow: () => answerOrThrow('x', request),
  apiCall: () => apiCall(request),
  apiCallOrThrow: () => apiCallOrThrow(request),
  codeAnswer: () => codeAnswer('x', request, isMessageZero),
  codeAnswerEmpty: () => codeAnswer('x', request, isBodyEmpty),
};

const refused = { status: 500, data: { Message: 'No' } };
const NO_ANSWER = 'An error occurred while making an API call';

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
  ['apiCallOrThrow', { a: 1 }, Object.assign(new Error('No'), { response: refused }), new Error(NO_ANSWER)],
  ['codeAnswer', expect.objectContaining({ status: 200, data: { a: 1 } }), undefined, undefined],
])('%s', async (way, success, refusal, noAnswer) => {
  const outcome = () => ways[way]().catch((error: Error) => error);
  serve(() => ({ body: { a: 1 } }));
  expect(await outcome()).toEqual(success);
  serve(() => ({ status: 500, body: { Message: 'No' } }));
  expect(await outcome()).toEqual(refusal);
  serve(() => 'offline');
  expect(await outcome()).toEqual(noAnswer);

  expect(log).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(log.mock.calls)).not.toContain('private');
  const toasts = way === 'codeAnswer' ? 2 : 0;
  expect(jest.mocked(CustomToast).mock.calls).toEqual(Array(toasts).fill([Strings.SOME_THING_WENT_WRONG]));
});

test.each([
  ['codeAnswer', { Message: '0' }, 0],
  ['codeAnswer', '', undefined],
  ['codeAnswerEmpty', '', 0],
  ['codeAnswerEmpty', { Message: '0' }, undefined],
] as const)('%s with the refusal %j gives %s', async (way, body, result) => {
  serve(() => ({ status: 404, body }));
  expect(await ways[way]()).toBe(result);
  expect(CustomToast).toHaveBeenCalledTimes(result === 0 ? 0 : 1);
});

test('list helpers', async () => {
  expect(await Promise.all([handlePagination(1), handlePagination(3, true), handlePagination(3)])).toEqual([
    1, 1, 2,
  ]);
  expect(isAllChecked([])).toBe(true);
  expect(isAllChecked([{ IsChecked: 1 }, { IsChecked: false }])).toBe(false);
  const list = [{ id: 1, on: false }, { id: 2 }];
  const toggled = toggleItemCheck(list, 'id', 1, 'on');
  expect(toggled).toEqual([{ id: 1, on: true }, { id: 2 }]);
  expect(toggled[1]).toBe(list[1]);
});
