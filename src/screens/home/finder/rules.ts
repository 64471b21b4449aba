import { STATIC_SCREEN_ID } from '@/data/constants/ids';
import {
  checkedOnly,
  clearBuyFilters,
  countCarFinder,
  FilterState,
  filterTags,
  isChecked,
  resetCarFinderData,
  resetFilters,
  setCarFinderFilters,
  tell,
  type BudgetStep,
  type FilterOption,
} from '@/data/filters';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setCheckDeepLinking } from '@/data/store/links';
import { updateFinder } from '@/data/store/home';
import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';

/** With so many fuels marked, "All" is. */
const FUELS = 5;
/** Typing rests this long before the cars are counted. */
const QUIET = 1500;

export const isFuel = (entry: FilterOption) => entry.ObjectName === 'Fuel Type';

/** The lists that the finder shows; what else uses the filters works on copies. */
function lists() {
  const { Makes = [], ObjectTypes = [] } = store.getState().homeReducer;
  return { Makes, ObjectTypes };
}

function count() {
  const { Makes, ObjectTypes } = lists();
  // Lists that came late have taken the place of those with the marks.
  FilterState.makesData = Makes;
  FilterState.CarFinderMakesData = Makes;
  FilterState.CarFinderBodyTypesData = ObjectTypes;
  return countCarFinder();
}

const hasChoice = () => {
  const { Makes, ObjectTypes } = lists();
  const { CarFinderMinPrice, CarFinderMaxPrice, monthlyPayment } = FilterState;
  return (
    [...Makes, ...ObjectTypes].some(isChecked) || !!(CarFinderMinPrice ?? CarFinderMaxPrice ?? monthlyPayment)
  );
};

// Makes and fuels

export function toggleMake(makeID: number | undefined) {
  const value = lists().Makes.map((make) =>
    make.MakeID === makeID ? { ...make, IsChecked: !isChecked(make) } : make,
  );
  store.dispatch(updateFinder({ Makes: value }));
  void count();
}

function changeFuels(value: FilterOption[], isAll: boolean) {
  store.dispatch(updateFinder({ ObjectTypes: value }));
  FilterState.isAllFuelType = isAll;
  // The Filters screen of the Buy list shows the same fuels.
  FilterState.buyAdMetaData = { ...FilterState.buyAdMetaData, objectTypes: value };
  void count();
}

export function toggleFuel(fuel: FilterOption) {
  const value = lists().ObjectTypes.map((entry) =>
    entry.ObjectTypeID === fuel.ObjectTypeID ? { ...entry, IsChecked: !isChecked(entry) } : entry,
  );
  changeFuels(value, checkedOnly(value).filter(isFuel).length === FUELS);
}

export function toggleAllFuels() {
  const isAll = !FilterState.isAllFuelType;
  changeFuels(
    lists().ObjectTypes.map((entry) => (isFuel(entry) ? { ...entry, IsChecked: isAll } : entry)),
    isAll,
  );
}

// The budget: a range of prices, or a monthly payment

/** False: the price does not fit the other bound, and nothing has changed. */
export function chooseMinPrice({ MinPrice }: BudgetStep) {
  const { CarFinderMaxPrice } = FilterState;
  if (CarFinderMaxPrice && Number(MinPrice) >= CarFinderMaxPrice) {
    CustomToast(Strings.MIN_PRICE_LESS_THAN_MAX_PRICE);
    return false;
  }
  FilterState.CarFinderMinPrice = MinPrice;
  FilterState.isEditableTextInput = false;
  void count();
  return true;
}

/** As `chooseMinPrice`. */
export function chooseMaxPrice({ MaxPrice }: BudgetStep) {
  if (Number(FilterState.CarFinderMinPrice) >= Number(MaxPrice)) {
    CustomToast(Strings.MAX_PRICE_GREATER_THAN_MIN_PRICE);
    return false;
  }
  FilterState.CarFinderMaxPrice = MaxPrice;
  FilterState.isEditableTextInput = false;
  void count();
  return true;
}

let quiet: ReturnType<typeof setTimeout> | undefined;

export function typeMonthlyPayment(amount: string) {
  FilterState.monthlyPayment = amount || null;
  if (!amount) FilterState.CarFinderMaxPrice = null;
  tell();
  clearTimeout(quiet);
  quiet = setTimeout(() => void count(), QUIET);
}

// The whole

export const shownCount = (found: number | null | undefined, total: number | undefined) =>
  found ?? total ?? 0;

/** Opens the Buy list on the cars that were found. */
export function browse() {
  if (shownCount(FilterState.carFinderCount, store.getState().homeReducer.carFinderTotalCount) <= 0) {
    CustomToast(Strings.PLEASE_APPLY_SOME_MORE_FILTERS);
    return;
  }
  clearTimeout(quiet);
  const { Makes, ObjectTypes } = lists();
  store.dispatch(setCheckDeepLinking(true));
  resetFilters();
  FilterState.isShowBrandFilter = false;
  navigate('Buy');
  FilterState.carFinderCount = null;
  FilterState.makesData = Makes;
  FilterState.CarFinderBodyTypesData = ObjectTypes;
  setCarFinderFilters({
    PageNO: 1,
    MinPrice: FilterState.CarFinderMinPrice,
    MaxPrice: FilterState.CarFinderMaxPrice,
    objectTypes: checkedOnly(ObjectTypes),
    makes: Makes,
    MonthlyPayment: FilterState.monthlyPayment,
    newFuelTypeArray: ObjectTypes,
  });
  filterTags();
}

export async function clearFinder() {
  clearTimeout(quiet);
  void resetCarFinderData(true);
  clearBuyFilters(STATIC_SCREEN_ID.CAR_FINDER);
  const found = await countCarFinder();
  if (found === undefined && !hasChoice()) FilterState.carFinderCount = 0;
}

/** Back from a list that the finder opened: what was dropped there is no longer chosen here. */
export function followList() {
  const { Makes, ObjectTypes } = lists();
  const makes = new Set(checkedOnly(FilterState.makesData).map((make) => make.MakeID));
  const types = new Set(checkedOnly(FilterState.CarFinderBodyTypesData).map((type) => type.ObjectTypeID));
  const keep = (list: FilterOption[], isKept: (entry: FilterOption) => boolean) =>
    list.map((entry) => (isChecked(entry) && !isKept(entry) ? { ...entry, IsChecked: false } : entry));
  store.dispatch(
    updateFinder({
      Makes: keep(Makes, (make) => makes.has(make.MakeID)),
      ObjectTypes: keep(ObjectTypes, (type) => types.has(type.ObjectTypeID)),
    }),
  );
  if (hasChoice()) void count();
}

/** A typed payment does not outlive a visit to another screen. */
export function forgetPayment() {
  clearTimeout(quiet);
  FilterState.monthlyPayment = null;
  FilterState.isEditableTextInput = true;
}

/** Lists that come late take the place of those with the choice: it goes over to them. */
export function keepChoice() {
  const { Makes } = lists();
  if (Makes.some(isChecked)) FilterState.makesData = Makes;
}
