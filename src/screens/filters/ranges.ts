import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { changeSearch, getFilters, sortBy, type BudgetStep } from '@/data/filters';

/** A complete range brings its sort choice with it. */
function sortRange(screenID: ScreenID | undefined, choice: string) {
  if (screenID !== STATIC_SCREEN_ID.SH_PUBLIC_PROFILE) sortBy(choice);
}

/** Whether the picked bound would leave no room between the two. */
const crosses = (isFrom: boolean, picked: number | null, low: number | null, high: number | null) => {
  if (!picked) return false;
  return isFrom ? Boolean(high) && high! <= picked : Boolean(low) && low! >= picked;
};

/** Returns false, and changes nothing, for a year that conflicts with the other bound. */
export function setYearBound(screenID: ScreenID | undefined, isFrom: boolean, year: number) {
  const { MinYear, MaxYear } = getFilters().search;
  if (crosses(isFrom, year, MinYear, MaxYear)) return false;
  if (MinYear || MaxYear) sortRange(screenID, 'Year: Old first');
  changeSearch(isFrom ? { MinYear: year } : { MaxYear: year });
  return true;
}

/** Returns false, and changes nothing, for a price that conflicts with the other bound. */
export function setPriceBound(screenID: ScreenID | undefined, isFrom: boolean, step: BudgetStep) {
  const { MinPrice, MaxPrice } = getFilters().search;
  if (crosses(isFrom, isFrom ? step.MinPrice : step.MaxPrice, MinPrice, Number(MaxPrice))) return false;
  if ((MinPrice && step.MaxPrice) || (MaxPrice && step.MinPrice)) sortRange(screenID, 'Price: Ascending');
  changeSearch(isFrom ? { MinPrice: step.MinPrice } : { MaxPrice: step.MaxPrice });
  return true;
}
