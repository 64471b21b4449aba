/*
 * Draws the slider, moves a finger along each path and compares the years reported, and whether
 * the page is kept from scrolling.
 */
import { drag, draw } from '@/testing/touch';

import { PaybackDurationSlider } from './PaybackDurationSlider';

test.each<[string, [number, number][], number[], boolean]>([
  ['sideways and then down too: the page holds still', [[20, 3], [90, 90]], [4, 5], true], // prettier-ignore
  [
    'down and then sideways too: the page may scroll',
    [
      [3, 20],
      [30, 60],
    ],
    [],
    false,
  ],
  ['a tap', [], [3], false],
])('%s', async (_, path, years, isBlocking) => {
  const onChange = jest.fn();
  await draw(<PaybackDurationSlider length={8} initialYears={1} onChange={onChange} />);
  // The slider reports its first year on mounting; that call is dropped so that only the finger's
  // count.
  onChange.mockClear();
  expect(await drag('payback-slider', ...path)).toMatchObject({ isBlocking });
  expect(onChange.mock.calls.flat()).toEqual(years);
});
