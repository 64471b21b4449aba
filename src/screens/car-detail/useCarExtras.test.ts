/*
 * Drives useCarExtras against a fake server with the ad and the answer number as props, so that a
 * rerender stands for a step to another car or for a reload. The cases check which requests the
 * first scroll sends, what becomes of responses that arrive late or out of order, and how a report
 * moves between its stages. Where order matters, requests are held and answered one by one.
 */
import { act, renderHook } from '@testing-library/react-native';

import { paths, serve } from '@/testing/fakeServer';
import type { PublicAd } from '@/data/types';
import { settled } from '@/testing/settled';

import { useCarExtras } from './useCarExtras';

const car = (PostID: number, more?: Partial<PublicAd>): PublicAd => ({
  PostID,
  Price: 9000,
  ModelYearCode: new Date().getFullYear(),
  ...more,
});

type Props = { ad: PublicAd; answer: number };
const show = (ad: PublicAd) =>
  renderHook((props: Props) => useCarExtras(props.ad, props.answer), { initialProps: { ad, answer: 1 } });

/** Holds responses until they are released by a word of their path. */
function hold() {
  // Pending requests in the order they were sent. Answering one removes it, so that the same word
  // can reach the next match.
  const held: { path: string; answer: (body: unknown) => void }[] = [];
  serve((path) => new Promise((resolve) => held.push({ path, answer: (body) => resolve({ body }) })));
  return async (word: string, body: unknown) =>
    act(async () => {
      const place = held.findIndex(({ path }) => path.includes(word));
      held.splice(place, 1)[0].answer(body);
      await settled();
    });
}

const report = (VehicleTransferFee: number) => ({ GradixReport: { VehicleTransferFee } });

test('the first scroll after each answer asks once for what belongs to the ad', async () => {
  serve();
  const { result, rerender } = show(car(1, { IsAIPost: true, AIPostCaseID: 'c', MakeID: 5 }));
  const names = () => paths().map((path) => path.split('?')[0].split('/').pop());
  await act(async () => result.current.onScroll(0));
  expect(names()).toEqual([]);
  // Three scrolls send one set of requests, as the hook notes the answer number before it asks.
  await act(async () => [10, 20, 30].forEach((y) => result.current.onScroll(y)));
  expect(names()).toEqual(['GetAIPostReport', 'getGradixPostReport', 'getBanks']);
  expect(paths()[2]).toMatch(
    /\?BankID=undefined&CarPrice=9000&FirstPayment=9500&CarProductionYear=0&PayBackDuration=8&PostID=1&ScreenID=1$/,
  );

  // A new answer number lets the next scroll ask again, but this ad has no AI case and a price of
  // 0, so only the inspection is requested.
  rerender({ ad: car(1, { Price: 0 }), answer: 2 });
  await act(async () => result.current.onScroll(40));
  expect(names().slice(3)).toEqual(['getGradixPostReport']);
});

test('a late report stays away from the next car, and keeps its place while the same car is reloaded', async () => {
  const answer = hold();
  const { result, rerender } = show(car(1));
  await act(async () => result.current.onScroll(10));
  rerender({ ad: car(2), answer: 2 });
  // Car 2 is shown by now, so both responses for car 1 belong to a PostID that no longer matches
  // and are dropped.
  await answer('getGradixPostReport?PostID=1', report(70));
  await answer('PostID=1&ScreenID', [{ BankID: 1 }]);
  expect(result.current).toMatchObject({ gradixReport: {}, banks: [] });

  await act(async () => result.current.onScroll(10));
  await answer('getGradixPostReport?PostID=2', report(80));
  // Only the answer number changes, so nothing is reset and the 80 stays without a new request.
  rerender({ ad: car(2), answer: 3 });
  expect(result.current.gradixReport).toMatchObject({ VehicleTransferFee: 80 });
});

test.each([
  ['damage', 'GetAIPostReport', 'reloadDamage'],
  ['inspection', 'getGradixPostReport', 'reloadInspection'],
] as const)('a failed report on the %s counts as no report until it is there', async (name, path, reload) => {
  let status = 500;
  serve((asked) => (asked.includes(path) ? { status, body: {} } : undefined));
  const { result } = show(car(1, { IsAIPost: true, AIPostCaseID: 'c' }));
  expect(result.current[name]).toBe('loading');
  await act(async () => {
    result.current.onScroll(10);
    await settled();
  });
  expect(result.current[name]).toBe('failed');

  status = 200;
  // Needs no scroll: the reload asks by itself and returns to loading at once.
  act(() => result.current[reload]());
  expect(result.current[name]).toBe('loading');
  await act(settled);
  expect(result.current[name]).toBe('there');
});

test('the banks answer the last chosen number of years', async () => {
  const answer = hold();
  const { result } = show(car(1));
  await act(async () => result.current.onScroll(10));
  // Eight years is already the choice, so this sends nothing; 5 and 3 then take the second and
  // third turns.
  await act(async () => result.current.changeYears(8));
  await act(async () => result.current.changeYears(5));
  await act(async () => result.current.changeYears(3));
  await answer('PayBackDuration=3', [{ BankID: 2 }, { BankID: 4 }]);
  // Later arrivals from older turns must not replace the banks for 3 years.
  await answer('PayBackDuration=5', [{ BankID: 1 }]);
  await answer('PayBackDuration=8', [{ BankID: 1 }]);
  expect(result.current).toMatchObject({
    banks: [{ BankID: 2 }],
    paybackDuration: 3,
    isFinanceDataLoading: false,
  });
});
