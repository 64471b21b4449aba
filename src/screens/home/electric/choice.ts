/*
 * Holds the rules of the electric finder: how options are marked, and how the marks become a
 * search. `freshChoice` copies the options from the store, the pick functions return changed
 * lists, and both counting and browsing translate the result through `boundsOf` and `bodyTypes`,
 * so the number shown and the list opened rest on the same criteria. Nothing here keeps a choice;
 * the caller holds it and passes it in.
 */
import { countCars } from '@/data/api/services/search';
import { STATIC_SCREEN_ID } from '@/data/constants/ids';
import {
  askForBrands,
  changeSearch,
  checkedOnly,
  isChecked,
  listsOf,
  type ElectricBudget,
  type ElectricRange,
  type ElectricSize,
} from '@/data/filters';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setHasPreset } from '@/data/store/links';
import { textOf } from '@/data/utils/values';

/** The fuel that every search of the electric finder asks for, as the server knows it. */
export const ElectricFuelType = {
  ChargingTypeID: null,
  IsChecked: true,
  IsExpanded: null,
  IsOptionDisabled: null,
  ObjectName: 'Fuel Type',
  ObjectTypeID: 3,
  OccupationID: null,
  OriginID: null,
  StationID: null,
  SubTypeID: null,
  TotalAds: 69,
  TotalStations: null,
  TotalWorkshops: null,
  TypeArabicName: 'كهربائي',
  TypeID: null,
  TypeName: 'Electric',
  WorkShopFueltypeID: null,
  WorkShopID: null,
  WorkShopServiceID: null,
};

export type Choice = { budgets: ElectricBudget[]; ranges: ElectricRange[]; sizes: ElectricSize[] };

/**
 * Makes copies, so marking an option does not touch the objects in the store, and a mark found
 * there is not carried over.
 */
const unmarked = <Option extends object>(list: Option[]) =>
  list.map((option) => ({ ...option, IsChecked: false }));

/**
 * Lists that have not loaded become empty ones, so the finder can open without them.
 */
export function freshChoice(): Choice {
  const { electricCarBudget, electricCarDrivingRange, electricCarSize } = store.getState().meta;
  return {
    budgets: unmarked(electricCarBudget ?? []),
    ranges: unmarked(electricCarDrivingRange ?? []),
    sizes: unmarked(electricCarSize ?? []),
  };
}

type Option = { id: number; IsChecked?: ElectricBudget['IsChecked'] };

/** At most one is chosen; a tap on the chosen one drops it. */
export const pickOne = <Entry extends Option>(list: Entry[], id: number) =>
  list.map((entry) => ({ ...entry, IsChecked: entry.id === id && !isChecked(entry) }));
/**
 * Taps on 1 and then 2 leave both marked, where `pickOne` would leave 2 alone. Entries that were
 * not tapped keep their identity.
 */
export const pickMany = <Entry extends Option>(list: Entry[], id: number) =>
  list.map((entry) => (entry.id === id ? { ...entry, IsChecked: !isChecked(entry) } : entry));

/** The body types of the chosen sizes; taken from the home page's list until the Buy list's has loaded. */
function bodyTypes({ sizes }: Choice) {
  // A size names its body types as text with commas. "22,23" and "23, 24" together give the set
  // 22, 23, 24: trimming removes the space and the set removes the repeated 23.
  const ids = new Set(
    checkedOnly(sizes).flatMap((size) =>
      textOf(size.BodyTypeIDs)
        .split(',')
        .map((id) => id.trim()),
    ),
  );
  const { objectTypes } = listsOf(STATIC_SCREEN_ID.BUY_SCREEN);
  const types = objectTypes?.length ? objectTypes : (store.getState().home.ObjectTypes ?? []);
  // The ids from the sizes are text, hence the `String`. The search gets whole entries of the
  // list, so an id the list does not contain is dropped.
  return types
    .filter((type) => ids.has(String(type.ObjectTypeID)))
    .map((type) => ({ ...type, IsChecked: true }));
}

const boundsOf = ({ budgets, ranges }: Choice) => {
  const budget = budgets.find(isChecked);
  const range = ranges.find(isChecked);
  return {
    MinPrice: budget?.MinPrice,
    MaxPrice: budget?.MaxPrice,
    MinRange: range?.MinRange,
    MaxRange: range?.MaxRange,
  };
};

/**
 * The fuel is added whatever is chosen, so a count without marks covers electric cars of any size.
 * Bounds without a chosen option stay undefined, as does the customer for a guest.
 */
export function countElectric(choice: Choice) {
  const { MinPrice, MaxPrice, MinRange, MaxRange } = boundsOf(choice);
  return countCars({
    MaxPrice,
    MinPrice,
    makes: [],
    objectTypes: [...bodyTypes(choice), ElectricFuelType],
    CustomerID: store.getState().login.loginUser?.UserID,
    MinRange,
    MaxRange,
  });
}

/** Opens the Buy list on the electric cars that were found; `close` hides the finder and resets the filters. */
export function browseElectric(choice: Choice, close: () => void) {
  store.dispatch(setHasPreset(true));
  // Has to come before `changeSearch`: closing resets the filters and would wipe the new search.
  // The choice itself is an argument, so it outlives the finder.
  close();
  const bounds = boundsOf(choice);
  const chosen = bodyTypes(choice);
  // Once anything is chosen all four bounds are written, with null for the open ones. A budget of
  // 5 to 9 without a range gives prices 5 and 9 and null for both ends of the range. With nothing
  // chosen, the bounds are left out altogether.
  const isNarrowed = Object.values(bounds).some(Boolean) || chosen.length > 0;
  changeSearch({
    ...(isNarrowed && {
      MinPrice: bounds.MinPrice ?? null,
      MaxPrice: bounds.MaxPrice ?? null,
      MinRange: bounds.MinRange ?? null,
      MaxRange: bounds.MaxRange ?? null,
    }),
    objectTypes: [...chosen, ElectricFuelType],
  });
  askForBrands(false);
  navigate('Buy');
}
