import {
  changePayload,
  checkedOnly,
  FilterState,
  filterTags,
  isChecked,
  liveFilterCount,
  setElectricCarArray,
  type ElectricBudget,
  type ElectricRange,
  type ElectricSize,
  type FilterOption,
} from '@/data/filters';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setCheckDeepLinking } from '@/data/store/links';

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

const unmarked = <Option extends object>(list: Option[]) =>
  list.map((option) => ({ ...option, IsChecked: false }));

/** Nothing chosen; where the lists have not come yet, those that the device has stored. */
export function freshChoice(): Choice {
  const stored = store.getState().mobileMetaReducer;
  const list = <Key extends 'electricCarBudget' | 'electricCarDrivingRange' | 'electricCarSize'>(key: Key) =>
    FilterState[key].length ? FilterState[key] : (stored[key] ?? []);
  return {
    budgets: unmarked(list('electricCarBudget')) as ElectricBudget[],
    ranges: unmarked(list('electricCarDrivingRange')) as ElectricRange[],
    sizes: unmarked(list('electricCarSize')) as ElectricSize[],
  };
}

type Option = { id: number; IsChecked?: ElectricBudget['IsChecked'] };

/** At most one is chosen; a tap on the chosen one drops it. */
export const pickOne = <Entry extends Option>(list: Entry[], id: number) =>
  list.map((entry) => ({ ...entry, IsChecked: entry.id === id && !isChecked(entry) }));
export const pickMany = <Entry extends Option>(list: Entry[], id: number) =>
  list.map((entry) => (entry.id === id ? { ...entry, IsChecked: !isChecked(entry) } : entry));

/** The object types with exactly the body types of the chosen sizes marked. */
function markBodyTypes(types: FilterOption[] = [], sizes: ElectricSize[]) {
  const ids = new Set(
    checkedOnly(sizes).flatMap((size) => size.BodyTypeIDs.split(',').map((id) => id.trim())),
  );
  return types.map((type) => ({ ...type, IsChecked: ids.has(String(type.ObjectTypeID)) }));
}

/** The Buy list's types, or before these have come the home page's. */
function objectTypes() {
  const { objectTypes: types } = FilterState.buyAdMetaData;
  return types?.length ? types : store.getState().homeReducer.ObjectTypes;
}

const bodyTypes = ({ sizes }: Choice) => checkedOnly(markBodyTypes(objectTypes(), sizes));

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

export function countElectric(choice: Choice) {
  const { MinPrice, MaxPrice, MinRange, MaxRange } = boundsOf(choice);
  const types = [...bodyTypes(choice), ElectricFuelType];
  const userID = store.getState().loginReducer.loginUser?.UserID;
  return liveFilterCount(MaxPrice, MinPrice, [], types, undefined, userID, MinRange, MaxRange);
}

/** Opens the Buy list on the electric cars that were found; `close` hides the finder and resets the filters. */
export function browseElectric(choice: Choice, close: () => void) {
  store.dispatch(setCheckDeepLinking(true));
  close();
  const bounds = boundsOf(choice);
  const chosen = bodyTypes(choice);
  if (Object.values(bounds).some(Boolean) || chosen.length) {
    setElectricCarArray({
      MinPrice: bounds.MinPrice ?? null,
      MaxPrice: bounds.MaxPrice ?? null,
      MinRange: bounds.MinRange ?? null,
      MaxRange: bounds.MaxRange ?? null,
      objectTypes: [...chosen, ElectricFuelType],
    });
  } else changePayload({ objectTypes: [ElectricFuelType] });

  // The Filters screen shows the same types.
  const types = markBodyTypes(objectTypes(), choice.sizes);
  FilterState.buyAdMetaData = {
    ...FilterState.buyAdMetaData,
    objectTypes: types.map((type) =>
      type.ObjectTypeID === ElectricFuelType.ObjectTypeID ? { ...type, IsChecked: true } : type,
    ),
  };
  FilterState.isShowBrandFilter = false;
  navigate('Buy');
  filterTags();
}
