/*
 * Checks how the hook treats failed and late answers, with the search service mocked so that a
 * test decides what comes back and in which order. Each test queues its answers, asks inside `act`
 * so that state updates settle, then reads the hook's state.
 */
import { act, renderHook } from '@testing-library/react-native';

import { getSuggestions } from '@/data/api/services/search';

import { useSuggestions } from './useSuggestions';

jest.mock('@/data/api/services/search');

const load = jest.mocked(getSuggestions);
const kia = [{ MakeID: 3 }];

test('a failed question leaves no earlier suggestions behind and can be asked again', async () => {
  const { result } = renderHook(useSuggestions);
  load.mockResolvedValueOnce(kia).mockResolvedValueOnce(undefined).mockResolvedValueOnce(kia);
  await act(() => result.current.ask('kia'));
  expect(result.current.suggestions).toEqual(kia);
  await act(() => result.current.ask('kia s'));
  expect(result.current).toMatchObject({ suggestions: [], hasFailed: true });
  // The same text as before reaches the service again only because the failure made the hook
  // forget that question.
  await act(() => result.current.ask('kia s'));
  expect(result.current).toMatchObject({ suggestions: kia, hasFailed: false });
});

test('an answer to what is no longer typed is dropped', async () => {
  const { result } = renderHook(useSuggestions);
  let answer!: (found: typeof kia) => void;
  load.mockReturnValueOnce(new Promise((resolve) => (answer = resolve))).mockResolvedValueOnce([]);
  // Starts as something other than undefined, so the check below also proves that the late
  // callback ran.
  let late: unknown = 'nothing yet';
  await act(async () => {
    const first = result.current.ask('kia').then((found) => (late = found));
    await result.current.ask('fiat');
    answer(kia);
    await first;
  });
  expect(late).toBeUndefined();
  expect(result.current.suggestions).toEqual([]);
});
