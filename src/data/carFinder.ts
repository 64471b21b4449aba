import { countCars } from '@/data/api/services/search';
import { STATIC_SCREEN_ID } from '@/data/constants/ids';
import { checkedOnly, resetFilters, uncheckAll } from '@/data/filters';
import { store } from '@/data/store';
import { updateFinder } from '@/data/store/home';
import { onUserLeft } from '@/data/userLeft';
import { createRecord } from '@/data/utils/record';

// The Home tab's car finder. Its makes and fuels are ticked in the home page's own lists.

const NOTHING = {
  minPrice: null as number | null,
  maxPrice: null as number | null,
  payment: null as string | null,
  /** A payment can be typed while no price is chosen. */
  canType: true,
};
const finder = createRecord({
  ...NOTHING,
  /** How many cars match; nothing until the count for this choice has arrived. */
  found: null as number | null | undefined,
});
export const getCarFinder = finder.get;
export const changeCarFinder = finder.change;
export const useCarFinder = finder.use;
export const showCarFinder = finder.tell;

/** The lists that the finder shows, with what is ticked. */
export function finderLists() {
  const { Makes = [], ObjectTypes = [] } = store.getState().home;
  return { Makes, ObjectTypes };
}

function question() {
  const { minPrice, maxPrice, payment } = finder.get();
  const { Makes, ObjectTypes } = finderLists();
  const userID = store.getState().login.loginUser?.UserID;
  const makes = checkedOnly(Makes);
  const objectTypes = checkedOnly(ObjectTypes);
  const ids = [makes.map((make) => make.MakeID), objectTypes.map((type) => type.ObjectTypeID)];
  return {
    choice: JSON.stringify([minPrice, maxPrice, payment, userID, ids]),
    count: () =>
      countCars({
        MaxPrice: maxPrice,
        MinPrice: minPrice,
        makes,
        objectTypes,
        MonthlyPayment: payment,
        CustomerID: userID,
      }),
  };
}

let counting: { choice: string; count: ReturnType<typeof countCars> } | undefined;
onUserLeft(() => (counting = undefined));

/** Counts the cars that match the finder's choice; a stale response is dropped. */
export async function countCarFinder() {
  const { choice, count } = question();
  // Several resets in a row share one request.
  if (counting?.choice !== choice) counting = { choice, count: count() };
  const { count: answer } = counting;
  const found = await answer;
  if (counting?.count === answer) counting = undefined;
  if (question().choice === choice) finder.change({ found });
  return found;
}

/** Counts all cars; on failure the previous count stays. */
export async function countFinderTotal() {
  const value = await countCarFinder();
  if (value !== undefined) store.dispatch(updateFinder({ carFinderTotalCount: value }));
}

/** Empties the finder, and the filters with it. */
export function resetCarFinder() {
  const { Makes, ObjectTypes } = finderLists();
  store.dispatch(updateFinder({ Makes: uncheckAll(Makes), ObjectTypes: uncheckAll(ObjectTypes) }));
  finder.change(NOTHING);
  resetFilters(STATIC_SCREEN_ID.BUY_SCREEN);
}
