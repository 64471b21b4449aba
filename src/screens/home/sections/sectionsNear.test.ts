/*
 * Checks which of five sections, each estimated at 500, lie near a window of 800. At offset 1700
 * the third one, ending at 1500, is already out.
 */
import { sectionsNear } from './sectionsNear';

const sections = ['a', 'b', 'c', 'd', 'e'].map((key) => ({ key, height: 500 }));

test.each([
  ['the first window', {}, 0, 0, [0, 1]],
  ['one window beyond both edges', {}, 1000, 1, [0, 4]],
  ['measured heights come first', { a: 900 }, 0, 0, [0, 0]],
  ['the end of the page', {}, 1700, 0, [3, 4]],
])('%s', (_, measured, offset, reach, [first, last]) =>
  expect(sectionsNear(sections, measured, offset, 800, reach)).toEqual({ first, last }),
);
