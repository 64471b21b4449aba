import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { changePayload, chooseSortBy, currentSortBy, FilterState, type BudgetStep } from '@/data/filters';

/** Sort choices that a complete range brings with it. */
const YEAR_OLD_FIRST = 7;
const PRICE_ASCENDING = 3;

function sortRange(screenID: ScreenID | undefined, id: number) {
  if (screenID !== STATIC_SCREEN_ID.SH_PUBLIC_PROFILE) chooseSortBy(id, currentSortBy(screenID), true);
}

/** Whether the picked bound would leave no room between the two. */
const crosses = (isFrom: boolean, picked: number | null, low: number | null, high: number | null) => {
  if (!picked) return false;
  return isFrom ? Boolean(high) && high! <= picked : Boolean(low) && low! >= picked;
};

/** Gives false, and changes nothing, for a year that doesn't fit the other bound. */
export function setYearBound(screenID: ScreenID | undefined, isFrom: boolean, year: number) {
  const { MinYear, MaxYear } = FilterState.apiObject;
  if (crosses(isFrom, year, MinYear, MaxYear)) return false;
  if (MinYear || MaxYear) sortRange(screenID, YEAR_OLD_FIRST);
  changePayload(isFrom ? { MinYear: year } : { MaxYear: year });
  return true;
}

/** Gives false, and changes nothing, for a price that doesn't fit the other bound. */
export function setPriceBound(screenID: ScreenID | undefined, isFrom: boolean, step: BudgetStep) {
  const { MinPrice, MaxPrice } = FilterState.apiObject;
  if (crosses(isFrom, isFrom ? step.MinPrice : step.MaxPrice, MinPrice, Number(MaxPrice))) return false;
  if ((MinPrice && step.MaxPrice) || (MaxPrice && step.MinPrice)) sortRange(screenID, PRICE_ASCENDING);
  changePayload(isFrom ? { MinPrice: step.MinPrice } : { MaxPrice: step.MaxPrice });
  return true;
}
