/*
 * Keeps the choices of the car finder: makes and fuels as `IsChecked` flags on the lists in the
 * store, the budget as finder state. Choosing a make, fuel or price writes the new state first and
 * then starts a count, so that the request covers the whole choice; a typed payment is counted
 * after a pause. `browse` hands the choice over to the filters of the Buy list, and `followList`
 * takes back what was removed there. `quiet` is the one pending typing timer, shared by the
 * functions that restart or cancel it.
 */
import {
  changeCarFinder,
  countCarFinder,
  finderLists,
  getCarFinder,
  resetCarFinder,
  showCarFinder,
} from '@/data/carFinder';
import {
  askForBrands,
  changeSearch,
  checkedIds,
  checkedOnly,
  getFilters,
  isChecked,
  resetFilters,
  type BudgetStep,
  type FilterOption,
} from '@/data/filters';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setHasPreset } from '@/data/store/links';
import { updateFinder } from '@/data/store/home';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';

/** Debounce after typing, before the cars are counted. */
const QUIET = 1500;

export const isFuel = (entry: FilterOption) => entry.ObjectName === 'Fuel Type';

/**
 * Tells `followList` whether a count is worth requesting, and `clearFinder` whether the finder is
 * still empty after its wait.
 */
const hasChoice = () => {
  const { Makes, ObjectTypes } = finderLists();
  const { minPrice, maxPrice, payment } = getCarFinder();
  return [...Makes, ...ObjectTypes].some(isChecked) || !!(minPrice ?? maxPrice ?? payment);
};

// Makes and fuels

function changeList(name: 'Makes' | 'ObjectTypes', change: (entry: FilterOption) => boolean) {
  // An entry whose flag stays the same keeps its object, so just the changed entries get a new
  // reference.
  const value = finderLists()[name].map((entry) => {
    const IsChecked = change(entry);
    return IsChecked === isChecked(entry) ? entry : { ...entry, IsChecked };
  });
  store.dispatch(updateFinder({ [name]: value }));
}

export function toggleMake(makeID: number | undefined) {
  // On two booleans `!==` is an exclusive or: the make with this ID flips and the others keep
  // their state. With 1 checked, toggling 2 gives true !== false for 1 and false !== true for 2,
  // so both end up checked.
  changeList('Makes', (make) => isChecked(make) !== (make.MakeID === makeID));
  void countCarFinder();
}

export function toggleFuel(fuel: FilterOption) {
  changeList('ObjectTypes', (type) => isChecked(type) !== (type.ObjectTypeID === fuel.ObjectTypeID));
  void countCarFinder();
}

/**
 * `every` is true for an empty list, so types without a single fuel count as all chosen.
 */
export const areAllFuels = (types: FilterOption[]) => types.filter(isFuel).every(isChecked);

export function toggleAllFuels() {
  // Read before the list changes: a partial choice turns all fuels on, and just a full one turns
  // them off.
  const isOn = !areAllFuels(finderLists().ObjectTypes);
  changeList('ObjectTypes', (type) => (isFuel(type) ? isOn : isChecked(type)));
  void countCarFinder();
}

// The budget: a range of prices, or a monthly payment

/** False: the price does not fit the other bound, and nothing has changed. */
export function chooseMinPrice({ MinPrice }: BudgetStep) {
  const { maxPrice } = getCarFinder();
  // Equal prices are refused too: 20000 does not fit below a maximum of 20000. Without a maximum
  // there is nothing to compare with.
  if (maxPrice && Number(MinPrice) >= maxPrice) {
    showToast(Strings.MIN_PRICE_LESS_THAN_MAX_PRICE);
    return false;
  }
  // A chosen price also switches `canType` off; `forgetPayment` switches it on again.
  changeCarFinder({ minPrice: MinPrice, canType: false });
  void countCarFinder();
  return true;
}

/** As `chooseMinPrice`. */
export function chooseMaxPrice({ MaxPrice }: BudgetStep) {
  // A minimum of null becomes 0 through `Number`, so a maximum of 5000 alone passes.
  if (Number(getCarFinder().minPrice) >= Number(MaxPrice)) {
    showToast(Strings.MAX_PRICE_GREATER_THAN_MIN_PRICE);
    return false;
  }
  changeCarFinder({ maxPrice: MaxPrice, canType: false });
  void countCarFinder();
  return true;
}

let quiet: ReturnType<typeof setTimeout> | undefined;

export function typeMonthlyPayment(amount: string) {
  // Emptying the field drops the maximum price along with the payment; typing an amount leaves
  // both prices as they are.
  changeCarFinder(amount ? { payment: amount } : { payment: null, maxPrice: null });
  showCarFinder();
  clearTimeout(quiet);
  quiet = setTimeout(() => void countCarFinder(), QUIET);
}

// The finder as a whole

export const shownCount = (found: number | null | undefined, total: number | undefined) =>
  found ?? total ?? 0;

/** Opens the Buy list on the cars that were found. */
export function browse() {
  const { found, minPrice, maxPrice, payment } = getCarFinder();
  // Before a count is known the total decides: null with a total of 90 goes on, while a count of 0
  // stops here.
  if (shownCount(found, store.getState().home.carFinderTotalCount) <= 0) {
    showToast(Strings.PLEASE_APPLY_SOME_MORE_FILTERS);
    return;
  }
  clearTimeout(quiet);
  const { Makes, ObjectTypes } = finderLists();
  store.dispatch(setHasPreset(true));
  // The old filters are reset before `changeSearch` writes the finder's choice; the other way
  // round that choice would be lost.
  resetFilters();
  askForBrands(false);
  navigate('Buy');
  changeCarFinder({ found: null });
  // Makes go over as the whole flagged list, object types as the checked entries alone.
  changeSearch({
    MaxPrice: maxPrice,
    MinPrice: minPrice,
    objectTypes: checkedOnly(ObjectTypes),
    makes: Makes,
    MonthlyPayment: payment,
  });
}

export async function clearFinder() {
  clearTimeout(quiet);
  resetCarFinder();
  const found = await countCarFinder();
  // If the count brings no number, 0 is stored, unless the user chose something during the wait:
  // that choice has started its own count.
  if (found === undefined && !hasChoice()) changeCarFinder({ found: 0 });
}

/** Back from a list that the finder opened: filters removed there are cleared here too. */
export function followList() {
  const { search } = getFilters();
  const makes = checkedIds(search.makes, 'MakeID');
  const types = checkedIds(search.objectTypes, 'ObjectTypeID');
  // This can only uncheck: a make must be checked here and in the list to stay, so one added in
  // the list is not taken over.
  changeList('Makes', (make) => isChecked(make) && makes.has(String(make.MakeID)));
  changeList('ObjectTypes', (type) => isChecked(type) && types.has(String(type.ObjectTypeID)));
  const { minPrice, maxPrice } = getCarFinder();
  // A price stays just if the list has the same one: 9000 here against null or 12000 there becomes
  // null.
  changeCarFinder({
    minPrice: search.MinPrice === minPrice ? minPrice : null,
    maxPrice: search.MaxPrice === maxPrice ? maxPrice : null,
  });
  if (hasChoice()) void countCarFinder();
  else changeCarFinder({ found: null });
}

/** The typed payment is cleared when the user visits another screen. */
export function forgetPayment() {
  // A count still waiting would otherwise run for a payment that is no longer there.
  clearTimeout(quiet);
  changeCarFinder({ payment: null, canType: true });
}
