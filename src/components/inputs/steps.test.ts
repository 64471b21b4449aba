/*
 * Checks the circle and arrow colours of a three-step bar for several positions and choices.
 */
import { COLORS } from '@/data/constants';

import { stepColors } from './steps';

const { GREEN, RED: RED, GRAY_LIGHT: GREY, AI_COLOR: AI, PRIMARY: PETROL } = COLORS;
/**
 * Gives a [circle, arrow] pair for each step, in the property order of the object that
 * `stepColors` returns.
 */
const bar = (currentID: number, rest = {}) =>
  [1, 2, 3].map((id) => Object.values(stepColors({ id, currentID, ...rest })));

// With `currentID` 3 and `choices[1]` false, step 1 is passed but unchosen, so both its colours
// are red.
test.each([
  [
    'passed, current and later steps',
    bar(2),
    [
      [GREEN, GREEN],
      [PETROL, GREY],
      [GREY, GREY],
    ],
  ],
  [
    'a step with AI help',
    bar(2, { isAi: true }),
    [
      [GREEN, GREEN],
      [AI, GREY],
      [GREY, GREY],
    ],
  ],
  [
    'a car finder step without a make',
    bar(3, { choices: { 1: false, 2: true } }),
    [
      [RED, RED],
      [GREEN, GREEN],
      [PETROL, GREY],
    ],
  ],
  [
    'a car finder step that can go on',
    bar(1, { choices: { 1: true, 2: false } }),
    [
      [PETROL, RED],
      [GREY, GREY],
      [GREY, GREY],
    ],
  ],
])('colours of %s', (_, colors, expected) => expect(colors).toEqual(expected));
