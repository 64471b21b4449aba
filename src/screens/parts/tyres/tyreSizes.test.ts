/*
 * Checks how the sizes narrow from width to height to diameter, and how a new choice affects the
 * later ones. Sizes are written as width/height/diameter texts to keep the cases readable.
 */
import type { TyreSize } from '@/data/types';

import { chooseHeight, chooseWidth, diameters, heights, noTyre, widths, type TyreChoice } from './tyreSizes';

/**
 * A width that isn't a plain number stays text: '205' becomes 205, but '31x10.5' is kept as it is.
 * The height is always left as text.
 */
const size = (text: string): TyreSize => {
  const [TireWidth, TireHeight, TireDiameter] = text.split('/');
  return { TireWidth: Number(TireWidth) || TireWidth, TireHeight, TireDiameter: Number(TireDiameter) };
};
const text = ({ TireWidth, TireHeight, TireDiameter }: TyreSize) =>
  `${TireWidth}/${TireHeight}/${TireDiameter}`;
const shown = ({ width, height, diameter }: TyreChoice) =>
  [width?.TireWidth, height?.TireHeight, diameter?.TireDiameter].map((part) => part ?? '-').join(' ');

/**
 * 205/65 comes with two diameters, 205/55 with one, and 175 occurs once, which gives both the
 * cases that clear and those that fill in.
 */
const sizes = [
  '205/65/15',
  '205/55/16',
  '205/65/16',
  '31x10.5/0/15',
  '175/70/13',
  '195/60/14',
  '195/50/14',
].map(size);

test('widths ascend, unusual ones come last; heights keep their order', () => {
  expect(widths(sizes).map(({ TireWidth }) => TireWidth)).toEqual([175, 195, 205, '31x10.5']);
  // Only the width of this row matters; the zeros show that the other fields are ignored.
  const choice = chooseWidth(sizes, noTyre, size('205/0/0'));
  expect(heights(sizes, choice).map(({ TireHeight }) => TireHeight)).toEqual(['65', '55']);
  const high = chooseHeight(sizes, choice, size('0/65/0'));
  expect(diameters(sizes, high).map(text)).toEqual(['205/65/15', '205/65/16']);
});

test('a choice clears those after it, the same one nothing, and the last size left fills the form', () => {
  const chosen: TyreChoice = { width: sizes[0], height: sizes[0], diameter: sizes[0] };
  expect(shown(chooseWidth(sizes, chosen, size('205/1/1')))).toBe('205 65 15');
  expect(shown(chooseWidth(sizes, chosen, size('195/1/1')))).toBe('195 - -');
  // One row has width 175, so its height and diameter are filled in, while 195 above has two and
  // clears both.
  expect(shown(chooseWidth(sizes, chosen, size('175/1/1')))).toBe('175 70 13');
  expect(shown(chooseHeight(sizes, chosen, size('1/65/1')))).toBe('205 65 15');
  expect(shown(chooseHeight(sizes, chosen, size('1/55/1')))).toBe('205 55 16');
});
