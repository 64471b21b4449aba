/*
 * Checks that dealerMakes matches whole IDs, so '2' doesn't pick 28, and that null picks none.
 */
import { dealerMakes } from './dealerModel';

test.each([
  ['4, 28', [4, 28]],
  ['2', []],
  [null, []],
])('the makes of a dealership with %j', (DealerMakes, expected) => {
  const makes = [4, 28, 40].map((MakeID) => ({ MakeID }));
  expect(dealerMakes({ makes, DealerMakes }).map(({ MakeID }) => MakeID)).toEqual(expected);
});
