import { PROVIDER } from '@/data/api/sharedShapes';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { changeSearch, checkedOnly, getFilters } from '@/data/filters';
import type { WorkshopsAnswer } from '@/data/types';

import { keepLists, queryOf, type Directory } from '../directory/providers';

export const workshopDirectory: Directory<WorkshopsAnswer> = {
  path: 'api/Account/SearchWorkShop',
  shape: {
    workshops: [PROVIDER],
    makes: [{}],
    Services: [{}],
    Areas: [{}],
    FuelTypes: [{}],
    cities: [{}],
    SlidersData: [{}],
    TarvSliders: [{}],
  },
  fields: (own, PageNumber) => ({
    PageNumber,
    models: [],
    CompanyName: queryOf(getFilters().search.CompanyName, own) as string,
  }),
  read: ({ workshops, UserCount }) => ({ items: workshops, total: UserCount }),
  keepLists({ makes = [], Services, Areas, cities }) {
    // A chosen city is expanded to show its areas; the request carries that flag.
    const opening = cities?.map((city) => ({ ...city, IsExpanded: true }));
    keepLists(STATIC_SCREEN_ID.WORKSHOP, { makes, Services, Areas, cities: opening });
    // Without a choice the searches name a make that is not checked.
    if (!checkedOnly(getFilters().search.makes).length) changeSearch({ makes: makes.slice(0, 1) });
  },
};
