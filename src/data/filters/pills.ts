import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { Strings } from '@/data/strings';

import { FilterState } from './filterState';
import { checkedOnly } from './lists';
import type { SearchPayload } from './payload';
import type { FilterOption, FilterPill, PillKind } from './types';

type Extras = Pick<FilterPill, 'length' | 'Id' | 'typeName' | 'typeArabicName'>;

const ids = (list: FilterOption[], key: keyof FilterOption) => list.map((entry) => entry[key]).join(',');

const ofKind = (list: FilterOption[] | undefined, objectName: string) =>
  checkedOnly(list).filter((entry) => entry.ObjectName === objectName);

const onlyNames = (list: FilterOption[]) => ({
  typeName: list.length === 1 ? list[0].TypeName : null,
  typeArabicName: list.length === 1 ? list[0].TypeArabicName : null,
});

type Add = (
  searchType: PillKind,
  tagID: number | null,
  english: string | number | null,
  arabic?: string | number | null,
  extras?: Extras,
) => void;

function addSelections(add: Add, payload: SearchPayload, isWorkshop: boolean) {
  const count = (
    searchType: PillKind,
    tagID: number,
    name: string,
    checked: FilterOption[],
    arabic = name,
  ) => {
    if (checked.length) add(searchType, tagID, name, arabic, { length: checked.length });
  };

  const makes = checkedOnly(payload.makes);
  if (makes.length) {
    const extras = { length: makes.length, Id: ids(makes, 'MakeID') };
    add('makes', 1, Strings.MAKES, Strings.MAKES, extras);
  }

  const { models, FirstGroupNames, FirstMainModels, SecondGroupNames } = payload;
  const tree = [models, FirstGroupNames, FirstMainModels, SecondGroupNames].flatMap(checkedOnly);
  count('models', 7, 'Models', tree, 'الموديل');

  const services = checkedOnly(payload.Services);
  if (services.length) {
    const extras = {
      length: services.length,
      Id: ids(payload.Services, 'ObjectTypeID'),
      ...onlyNames(payload.Services),
    };
    add('Service Type', 1, 'Service Type', 'نوع الخدمة', extras);
  }

  const types = checkedOnly(payload.ChargingTypes);
  if (types.length) {
    const extras = { length: types.length, Id: ids(types, 'ObjectTypeID'), ...onlyNames(types) };
    add('cargingTypes', 1, 'Types', 'نوع', extras);
  }

  const subTypes = checkedOnly(payload.ChargingSubTypes);
  if (subTypes.length) {
    const extras = { length: subTypes.length, Id: ids(subTypes, 'TypeID') };
    add('cargingSubTypes', 1, 'SubType', 'النوع الفرعي', extras);
  }

  const fuels = isWorkshop ? payload.FuelTypes : payload.objectTypes;
  count('Gradix', 2, Strings.GRADIX, checkedOnly(payload.Gradix));
  count('exteriorColors', 3, Strings.EXTERIOR_COLOR, checkedOnly(payload.exteriorColors));
  count('interiorColors', 4, Strings.INTERIOR_COLOR, checkedOnly(payload.interiorColors));
  count('Body', 20, Strings.BODY_TYPE, ofKind(payload.objectTypes, 'Body'));
  count('Fuel Type', 21, isWorkshop ? Strings.ENGINE : Strings.FUEL, ofKind(fuels, 'Fuel Type'));
  count('Car Condition', 16, Strings.CAR_CONDITION, ofKind(payload.objectTypes, 'Car Condition'));

  const cities = checkedOnly(payload.cities);
  if (cities.length) {
    add('cities', 6, 'Location', 'الموقع', { length: cities.length, Id: ids(cities, 'CityID') });
  }
  const areas = checkedOnly(payload.Areas);
  if (areas.length) {
    add('Areas', 1, 'Area', 'المنطقة', { length: areas.length, Id: ids(areas, 'AreaID') });
  }
}

function addTags(add: Add, isShowroomList: boolean) {
  const warranty = isShowroomList
    ? [Strings.VERIFIED, Strings.NOT_VERIFIED]
    : [Strings.UNDER_WARRANTY, Strings.WITHOUT_WARRANTY];
  for (const { tagID } of checkedOnly(FilterState.verifiedCarArray)) {
    add(isShowroomList ? 'IsAccountLabelVerified' : 'VerifiedCars', tagID, warranty[tagID === 14 ? 0 : 1]);
  }
  for (const { tagID } of checkedOnly(FilterState.carCustomArray)) {
    add('IsCustomPaid', tagID, tagID === 12 ? Strings.DUTY_PAID : Strings.DUTY_FREE);
  }
}

function addBounds(add: Add, { MinYear, MaxYear, MinPrice, MaxPrice }: SearchPayload) {
  const isYearRange = MinYear != null && MaxYear != null && MinYear !== MaxYear;
  if (isYearRange) add('Year', MinYear, `${MinYear}-${MaxYear}`);
  else if (MinYear != null) add('MinYear', MinYear, MinYear);
  else add('MaxYear', MaxYear, MaxYear);

  if (MinPrice != null && MaxPrice != null) {
    FilterState.isEditableTextInput = true;
    FilterState.monthlyPayment = null;
  }
  const isPriceRange = MinPrice != null && MaxPrice != null && MinPrice !== MaxPrice;
  if (isPriceRange) add('Budget', 5, `${MinPrice}-${MaxPrice}`);
  else if (MinPrice != null) add('MinPrice', MinPrice, MinPrice);
  else add('MaxPrice', Number(MaxPrice), MaxPrice);
}

/** Builds the pills anew from the search; the screen decides some names. */
export function filterTags(screenID?: ScreenID) {
  const payload = FilterState.apiObject;
  const pills: FilterPill[] = [];
  const add: Add = (searchType, tagID, displayName, displayNameAr = displayName, extras) => {
    if (displayName && displayNameAr && tagID) {
      pills.push({ displayName, displayNameAr, tagID, searchType, ...extras });
    }
  };

  const { MonthlyPayment, SortBy } = payload;
  if (MonthlyPayment) {
    const arabic = `${Strings.MONTHLY_PAYMENT} ${MonthlyPayment}`;
    add('MonthlyPayment', 1, `monthlyPayment ${MonthlyPayment}`, arabic);
  }
  addSelections(add, payload, screenID === STATIC_SCREEN_ID.WORKSHOP);
  if (payload.IsAIPost) add('IsAIPost', 8, 'AI Inspection', 'مفحوصة بالذكاء الاصطناعي');
  if (SortBy) add('SortBy', 88, SortBy, FilterState.sortByPillValue.displayName_Ar ?? '');
  addTags(add, screenID === STATIC_SCREEN_ID.SHOWROOM_SCREEN);
  addBounds(add, payload);
  FilterState.pillsArray = pills;
}
