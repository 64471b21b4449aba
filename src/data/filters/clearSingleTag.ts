/*
 * Undoes one filter pill: takes it out of the shared FilterState, empties its part of the search
 * payload, and resets the lists, flags and car finder fields that mirror it. clearSingleTag picks
 * the case by the pill's kind and leans on small helpers for pills, payload and change signal.
 * Choices that depend on the removed one go with it, such as the models of a make or the areas of
 * a city. Apart from the monthly payment, which waits for a new count, a case has run to its end
 * when the call returns.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';

import { countCarFinder } from './carFinder';
import { clearMetaLocation } from './clearing';
import { FilterState } from './filterState';
import { checkedOnly, updateArray } from './lists';
import {
  changePayload,
  clearModelsFilter,
  dutyChoice,
  metaSource,
  setIsCheckedClear,
  setMobileMetaDefaultArrays,
  setMobileModelsDefaultArrays,
} from './operations';
import type { SearchPayload } from './payload';
import type { FilterPill, PillKind, WarrantyTag } from './types';

const { SHOWROOM_SCREEN, DEALERSHIP_SCREEN, WORKSHOP, CHARGING_STATIONS } = STATIC_SCREEN_ID;

/**
 * Four screens page their results with PageNumber; the others, and a call without a screenID, use
 * PageNO. A removed filter changes the results, so paging restarts at 1.
 */
const firstPage = (screenID?: ScreenID): Partial<SearchPayload> =>
  ([SHOWROOM_SCREEN, DEALERSHIP_SCREEN, WORKSHOP, CHARGING_STATIONS] as unknown[]).includes(screenID)
    ? { PageNumber: 1 }
    : { PageNO: 1 };

const drop = (...kinds: PillKind[]) => {
  // The array is replaced, not spliced: FilterState notices only assignments to its own fields, so
  // a change inside the array would reach no subscriber.
  FilterState.pillsArray = FilterState.pillsArray.filter((pill) => !kinds.includes(pill.searchType));
};

const dropTag = (tagID: number) => {
  // Goes by tagID and not by kind, so the other tag of a pair keeps its pill.
  FilterState.pillsArray = FilterState.pillsArray.filter((pill) => pill.tagID !== tagID);
};

const signalChange = () => {
  // The flag's value means nothing. Flipping it makes filterRevision grow, even when it is flipped
  // twice in one turn.
  FilterState.isFilterAppLied = !FilterState.isFilterAppLied;
};

function clearKind(kind: PillKind, screenID: ScreenID | undefined, changes: Partial<SearchPayload>) {
  drop(kind);
  changePayload({ ...firstPage(screenID), ...changes });
}

/** Every model choice that the search holds, emptied. */
function noModels() {
  const changes: Partial<SearchPayload> = {};
  for (const key of [
    'models',
    'FirstGroupNames',
    'FirstMainModels',
    'SecondGroupNames',
    'SecondModels',
    'ThirdMainModels',
    'VehicleGroups',
  ] as const) {
    // A key that the search lacks stays out of it: with models set and no VehicleGroups, the
    // result is { models: [] }.
    if (FilterState.apiObject[key]) changes[key] = [];
  }
  return changes;
}

function clearObjectTypes(kind: 'Body' | 'Fuel Type' | 'Car Condition', screenID?: ScreenID) {
  // Body, fuel and condition entries share objectTypes and differ by ObjectName; only on the
  // workshop screen does fuel have a payload field of its own.
  const field = kind === 'Fuel Type' && screenID === WORKSHOP ? 'FuelTypes' : 'objectTypes';
  // The whole field gets replaced, so the checked entries of the other kinds must be written back.
  // With one 'Body' and two 'Fuel Type' entries checked, clearing 'Body' leaves those two.
  const others = checkedOnly(FilterState.apiObject[field]).filter((entry) => entry.ObjectName !== kind);
  setIsCheckedClear('objectTypes', screenID, kind, true);
  clearKind(kind, screenID, { [field]: others });
  signalChange();
  if (kind === 'Car Condition') return;
  FilterState.CarFinderBodyTypesData = FilterState.CarFinderBodyTypesData.map((entry) =>
    entry.ObjectName === kind ? { ...entry, IsChecked: false } : entry,
  );
}

/** True: the first tag only; null: the second only; false: either. */
export function warrantyChoice(tags: WarrantyTag[]) {
  const checked = tags.filter((tag) => tag.IsChecked);
  // None checked and both checked give false alike. With tags 14 and 15 checked, removing 14
  // leaves 15 alone, and the result is null.
  return checked.length === 1 ? checked[0].IsVerifiedCars : false;
}

const uncheckTag = <Tag extends { tagID: number; IsChecked: boolean }>(tags: Tag[], tagID: number) =>
  tags.map((tag) => (tag.tagID === tagID ? { ...tag, IsChecked: false } : tag));

/** Removes a pill and its part of the search; the caller then searches again. */
export async function clearSingleTag(pill: FilterPill, screenID?: ScreenID) {
  const kind = pill.searchType;
  switch (kind) {
    case 'makes':
      drop('models', 'makes');
      changePayload({ ...firstPage(screenID), ...noModels(), makes: [] });
      signalChange();
      if (metaSource(screenID) === 'buyAdMetaData') setMobileMetaDefaultArrays();
      else setIsCheckedClear('makes', screenID);
      FilterState.makesData = updateArray(FilterState.makesData);
      return;
    case 'models':
      // Comes before noModels, which reads the search as this call leaves it.
      clearModelsFilter(screenID);
      clearKind(kind, screenID, noModels());
      setMobileModelsDefaultArrays();
      return;
    case 'MonthlyPayment':
      clearKind(kind, screenID, { MonthlyPayment: null });
      FilterState.monthlyPayment = null;
      await countCarFinder();
      return;

    case 'cargingTypes':
      drop('cargingTypes', 'cargingSubTypes');
      changePayload({ ChargingTypes: [], ChargingSubTypes: [], CarOrigins: [], PageNumber: 1 });
      FilterState.IsClearTag += 1;
      return;
    case 'cargingSubTypes':
      drop(kind);
      changePayload({ ChargingSubTypes: [], PageNumber: 1 });
      FilterState.ChargingSubTypes = [];
      return;
    case 'Service Type':
      drop(kind);
      changePayload({ Services: [], PageNumber: 1 });
      FilterState.isAllServiceType = false;
      setIsCheckedClear('Services', screenID);
      return;

    case 'IsCustomPaid':
      dropTag(pill.tagID);
      FilterState.carCustomArray = uncheckTag(FilterState.carCustomArray, pill.tagID);
      // The tag is already unchecked here, so dutyChoice sees only the choice that remains.
      changePayload({ PageNO: 1, IsCustomPaid: dutyChoice(FilterState.carCustomArray) });
      FilterState.isAllCarCustom = false;
      signalChange();
      return;
    case 'VerifiedCars':
    case 'IsAccountLabelVerified':
      // On other screens than the showroom list this kind changes nothing, and its pill stays.
      if (kind === 'IsAccountLabelVerified' && screenID !== SHOWROOM_SCREEN) return;
      dropTag(pill.tagID);
      FilterState.verifiedCarArray = uncheckTag(FilterState.verifiedCarArray, pill.tagID);
      // The pill's kind is also the name of the payload field, so one line serves both kinds.
      changePayload({ ...firstPage(screenID), [kind]: warrantyChoice(FilterState.verifiedCarArray) });
      FilterState.isAllCarVerified = false;
      signalChange();
      return;

    case 'exteriorColors':
      setIsCheckedClear(kind, screenID);
      clearKind(kind, screenID, { exteriorColors: [] });
      FilterState.isAllExteriorColor = false;
      return;
    case 'interiorColors':
      setIsCheckedClear(kind, screenID);
      clearKind(kind, screenID, { interiorColors: [] });
      FilterState.isAllInteriorColor = false;
      return;
    case 'Gradix':
      setIsCheckedClear(kind, screenID);
      clearKind(kind, screenID, { Gradix: [] });
      FilterState.isAllAutoGrades = false;
      return;
    case 'Body':
      clearObjectTypes(kind, screenID);
      FilterState.isAllBodyTypes = false;
      return;
    case 'Fuel Type':
      clearObjectTypes(kind, screenID);
      FilterState.isAllFuelType = false;
      return;
    case 'Car Condition':
      clearObjectTypes(kind, screenID);
      FilterState.isAllCarCondition = false;
      return;

    case 'cities':
      drop('Areas', 'cities');
      changePayload({ cities: [], Areas: [] });
      FilterState.isAllLocation = false;
      if (metaSource(screenID) === 'buyAdMetaData') clearMetaLocation();
      else setIsCheckedClear('cities', screenID);
      signalChange();
      return;
    case 'Areas':
      clearKind(kind, screenID, { Areas: [] });
      return;
    case 'IsAIPost':
      clearKind(kind, screenID, { IsAIPost: false });
      return;
    case 'SortBy':
      FilterState.sortByArray = updateArray(FilterState.sortByArray);
      FilterState.sortByPillValue = {};
      signalChange();
      clearKind(kind, screenID, { SortBy: null });
      return;

    case 'MinYear':
      // One year chosen as both bounds has this one pill.
      clearKind(kind, screenID, { MinYear: null, ...sameBound('MinYear', 'MaxYear') });
      return;
    case 'MaxYear':
      clearKind(kind, screenID, { MaxYear: null });
      return;
    case 'Year':
      clearKind(kind, screenID, { MinYear: null, MaxYear: null });
      return;
    case 'MinPrice': {
      // Must be read before clearKind empties MinPrice. With 5000 as both bounds it is { MaxPrice:
      // null } and both go; with 5000 and 9000 it is {} and the upper bound stays.
      const both = sameBound('MinPrice', 'MaxPrice');
      clearKind(kind, screenID, { MinPrice: null, ...both });
      FilterState.CarFinderMinPrice = null;
      // Tests for the key, because its value is null in either case of interest.
      if ('MaxPrice' in both) FilterState.CarFinderMaxPrice = null;
      return;
    }
    case 'MaxPrice':
      clearKind(kind, screenID, { MaxPrice: null });
      FilterState.CarFinderMaxPrice = null;
      return;
    case 'Budget':
      clearKind(kind, screenID, { MinPrice: null, MaxPrice: null });
      FilterState.CarFinderMinPrice = null;
      FilterState.CarFinderMaxPrice = null;
      return;
  }
}

type Bound = 'MinYear' | 'MaxYear' | 'MinPrice' | 'MaxPrice';
/**
 * Two null bounds also count as the same, which only writes null over null.
 */
const sameBound = (low: Bound, high: Bound): Partial<SearchPayload> =>
  FilterState.apiObject[low] === FilterState.apiObject[high] ? { [high]: null } : {};
