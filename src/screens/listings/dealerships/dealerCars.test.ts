/*
 * Checks how a dealership's cars are divided over the tabs and narrowed to a model. The table runs
 * carsOf over six fixed ads, and the last test leads one view through changeView and counts three
 * tabs after each step.
 */
import type { CarAd, DealerModel } from '@/data/types';

import { carsOf, changeView, DEALER_TAB, firstView } from './dealerCars';

const { ALL, NEW, PRE_OWNED } = DEALER_TAB;
/**
 * Ad 6 has neither flag and is expected under ALL only: a missing flag makes a car neither new nor
 * pre-owned.
 */
const ads: CarAd[] = [
  { PostID: 1, IsGradixed: 0, IsPreOwn: 0, ModelID: 100 },
  { PostID: 2, IsGradixed: 1, IsPreOwn: 0, ModelID: 100 },
  { PostID: 3, IsGradixed: 0, IsPreOwn: 1, ModelID: 200 },
  { PostID: 4, IsGradixed: 0, IsPreOwn: 0, ModelID: 201, GroupName: 'C' },
  { PostID: 5, IsGradixed: 0, IsPreOwn: 0, ModelID: 202, GroupName: 'C' },
  { PostID: 6, ModelID: 300 },
];
const model: DealerModel = { MakeID: 1, ModelID: 100 };
/**
 * Matched by its group, so ads 4 and 5 both fit although their ModelIDs are 201 and 202.
 */
const family: DealerModel = { MakeID: 28, ModelID: 201, GroupName: 'C' };
const withoutFamily: DealerModel = { MakeID: 28, ModelID: 300, GroupName: null };

test.each([
  ['all', ALL, undefined, [1, 2, 3, 4, 5, 6]],
  ['new', NEW, undefined, [1, 4, 5]],
  ['pre-owned', PRE_OWNED, undefined, [3]],
  ['all of a model', ALL, model, [1, 2]],
  ['new of a model', NEW, model, [1]],
  ['pre-owned, whatever the model', PRE_OWNED, model, [3]],
  ['a family', ALL, family, [4, 5]],
  ['a model outside the families', ALL, withoutFamily, [6]],
])('%s', (_, tabID, chosen, expected) =>
  expect(carsOf(ads, tabID, chosen).map((ad) => ad.PostID)).toEqual(expected),
);

test('a model changes the count of a tab only when that tab is shown', () => {
  const counts = ({ narrowed }: typeof firstView) =>
    [ALL, NEW, PRE_OWNED].map((tabID) => carsOf(ads, tabID, narrowed[tabID]).length);
  // Only ALL is narrowed, to ads 1 and 2; NEW still counts 1, 4 and 5.
  let view = changeView(firstView, { model });
  expect(counts(view)).toEqual([2, 3, 1]);
  view = changeView(view, { tabID: PRE_OWNED });
  expect(counts(view)).toEqual([2, 3, 1]);
  // Opening NEW carries the model over to it, which leaves ad 1.
  view = changeView(view, { tabID: NEW });
  expect(counts(view)).toEqual([2, 1, 1]);
  // Clearing the model under NEW restores its 3, while ALL keeps its 2.
  view = changeView(view, { model: undefined });
  expect(counts(view)).toEqual([2, 3, 1]);
});
