/*
 * Checks that a component reading a record redraws once for several changes made together, and
 * sees only the last.
 */
import { act, renderHook } from '@testing-library/react-native';

import { createRecord } from './record';

test('all changes of one turn are drawn once, and only by those who read them', async () => {
  const record = createRecord({ year: 2010, makes: [1] });
  const draws: number[] = [];
  renderHook(() => draws.push(record.use(({ year }) => year)));
  await act(async () => {
    record.change({ year: 2015 });
    record.change({ year: 2016, makes: [2] });
  });
  // The selected year is still 2016, so this change causes no third draw.
  await act(async () => record.change({ makes: [3] }));
  expect(draws).toEqual([2010, 2016]);
  expect(record.get()).toEqual({ year: 2016, makes: [3] });
});
