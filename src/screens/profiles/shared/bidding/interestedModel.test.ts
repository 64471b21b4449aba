/*
 * Checks the order in which fields are asked for and what a change of make clears.
 */
import { missingField, followMake, noModel } from './interestedModel';

const [make, model] = [{ MakeID: 4 }, { ModelID: 401 }];

test.each([
  [{}, 'make'],
  [{ make }, 'from'],
  [{ make, from: 2018 }, 'model'],
  [{ make, from: 2018, model }, undefined],
])('%j: %s is asked for next', (values, missing) =>
  expect(missingField({ ...noModel, ...values })).toBe(missing),
);

// Makes are compared by MakeID, so a new object with ID 4 still counts as the same make.
test('another make empties what hung on it, the same one nothing', () => {
  const before = { ...noModel, make, from: 2018, model };
  expect(followMake({ make: { MakeID: 5 } }, before)).toEqual({ from: null, to: null, model: null });
  expect(followMake({ make: { MakeID: 4 } }, before)).toEqual({});
});
