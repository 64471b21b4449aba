import {
  changePayload,
  checkedOnly,
  FilterState,
  isChecked,
  setClearFilters,
  updateArray,
} from '@/data/filters';
import type { WorkshopsAnswer } from '@/data/types';

import { nameChoices, queryOf, withChecks, type Directory } from '../directory/providers';

function keepLists({ makes, Services, Areas, FuelTypes, cities }: WorkshopsAnswer) {
  const payload = FilterState.apiObject;
  FilterState.makes = withChecks(makes, payload.makes, 'MakeID');
  FilterState.Services = withChecks(Services, payload.Services, 'ObjectTypeID');
  FilterState.WorkShopAreas = withChecks(Areas, payload.Areas, 'AreaID');
  FilterState.objectTypes = withChecks(FuelTypes, payload.FuelTypes, 'ObjectTypeID');
  FilterState.defaultCitis = cities ?? [];
  FilterState.defaultAreaArray = Areas ?? [];
  FilterState.cities = withChecks(cities, payload.cities, 'CityID').map((city) => ({
    ...city,
    IsExpanded: isChecked(city),
  }));
  setClearFilters();

  nameChoices({
    makes: FilterState.makes,
    Services: FilterState.Services,
    cities: FilterState.cities,
    Areas: FilterState.WorkShopAreas,
  });
  // Without a choice the searches name a make that is not checked.
  if (!checkedOnly(payload.makes).length) changePayload({ makes: FilterState.makes.slice(0, 1) });
}

export const workshopDirectory: Directory<WorkshopsAnswer> = {
  path: 'api/Account/SearchWorkShop',
  fields: (own, PageNumber) => ({
    PageNumber,
    models: [],
    CompanyName: queryOf(FilterState.apiObject.CompanyName, own) as string,
  }),
  read: ({ workshops, UserCount }) => ({ items: workshops, total: UserCount }),
  keepLists,
};

/** Services, cities and areas as they came. */
export function dropChoices() {
  FilterState.cities = FilterState.defaultCitis;
  FilterState.WorkShopAreas = FilterState.defaultAreaArray;
  FilterState.isAllServiceType = false;
  FilterState.Services = updateArray(FilterState.Services);
  FilterState.apiObject = FilterState.defaultObject;
}
