import { store } from '@/data/store';
import { updateFinder } from '@/data/store/home';

import { FilterState } from './filterState';
import { checkedOnly, isChecked, updateArray } from './lists';
import { liveFilterCount } from './liveFilterCount';
import { changePayload } from './operations';
import { defaultPayload, type SearchPayload } from './payload';
import type { FilterOption } from './types';

type Finder = Pick<
  SearchPayload,
  'PageNO' | 'MaxPrice' | 'MinPrice' | 'objectTypes' | 'makes' | 'MonthlyPayment'
> & { newFuelTypeArray?: FilterOption[] };

/** Searches for what the Home tab's car finder holds. */
export function setCarFinderFilters({ newFuelTypeArray, ...finder }: Finder) {
  const { PageNO, MaxPrice, MinPrice, objectTypes, makes, MonthlyPayment } = finder;
  changePayload({ PageNO, MaxPrice, MinPrice, objectTypes, makes, MonthlyPayment });
  const fuels = (newFuelTypeArray ?? []).filter((entry) => entry.ObjectName === 'Fuel Type');
  if (fuels.some(isChecked)) FilterState.isAllFuelType = fuels.every(isChecked);
}

const finderChoice = () => [
  FilterState.CarFinderMaxPrice,
  FilterState.CarFinderMinPrice,
  FilterState.monthlyPayment,
  ...checkedOnly(FilterState.CarFinderMakesData).map((make) => `make ${make.MakeID}`),
  ...checkedOnly(FilterState.CarFinderBodyTypesData).map((type) => `type ${type.ObjectTypeID}`),
];

let counting: { choice: string; count: ReturnType<typeof liveFilterCount> } | undefined;

/** Counts the cars of the car finder's choice; an answer for an older choice is dropped. */
export async function countCarFinder() {
  const userID = store.getState().loginReducer.loginUser?.UserID;
  const choice = finderChoice().join();
  // Several resets in a row ask the same question.
  if (counting?.choice !== `${userID} ${choice}`) {
    const count = liveFilterCount(
      FilterState.CarFinderMaxPrice,
      FilterState.CarFinderMinPrice,
      FilterState.CarFinderMakesData,
      FilterState.CarFinderBodyTypesData,
      FilterState.monthlyPayment,
      userID,
    );
    counting = { choice: `${userID} ${choice}`, count };
  }
  const { count: answer } = counting;
  const count = await answer;
  if (counting?.count === answer) counting = undefined;
  if (finderChoice().join() === choice) FilterState.carFinderCount = count;
  return count;
}

function emptyFinder() {
  FilterState.apiObject = { ...defaultPayload(), MinRange: null, MaxRange: null };
  FilterState.isAllFuelType = false;
  FilterState.CarFinderMaxPrice = null;
  FilterState.CarFinderMinPrice = null;
  FilterState.monthlyPayment = null;
  FilterState.isEditableTextInput = true;
  FilterState.isCarFinderMakeSet = !FilterState.isCarFinderMakeSet;
  FilterState.isFilterAppLied = !FilterState.isFilterAppLied;
}

/** Resets the Home tab's car finder, in the store too, and counts all cars unless told to skip it. */
export async function resetCarFinderData(skipCount = false) {
  const { Makes, ObjectTypes } = store.getState().homeReducer;
  const makes = updateArray(Makes);
  // After a failed start the home page has none, the filters may have theirs.
  FilterState.makesData = makes.length ? makes : updateArray(FilterState.makesData);
  store.dispatch(updateFinder({ Makes: makes, ObjectTypes: updateArray(ObjectTypes) }));
  FilterState.CarFinderMakesData = [];
  FilterState.CarFinderBodyTypesData = [];
  emptyFinder();
  if (!skipCount) await countFinderTotal();
}

/** Without an answer the number of the last one stays. */
export async function countFinderTotal() {
  const count = await countCarFinder();
  if (count !== undefined) store.dispatch(updateFinder({ carFinderTotalCount: count }));
}

/** Unchecks the car finder's own lists and counts all cars unless told to skip it. */
export async function clearCarFinderFilter(skipCount = false) {
  FilterState.CarFinderMakesData = updateArray(FilterState.CarFinderMakesData);
  FilterState.makesData = updateArray(FilterState.makesData);
  FilterState.models = updateArray(FilterState.models);
  FilterState.CarFinderBodyTypesData = updateArray(FilterState.CarFinderBodyTypesData);
  emptyFinder();
  if (!skipCount) await countCarFinder();
}
