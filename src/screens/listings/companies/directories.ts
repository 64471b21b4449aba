/*
 * Builds the paged searches of dealerships and showrooms from one factory; they differ in role, in
 * the chosen ids they send and in the store slice they fill. Each reads the shared filters at the
 * moment of the call, requests a page and dispatches the answer to its slice. The rows and the
 * total are read back from there to decide what to keep and whether more can be loaded.
 */
import { createPagedSearch, renewFirstPage } from '@/components/lists/pagedSearch';
import { searchCompanies } from '@/data/api/services/search';
import { ROLE_IDS } from '@/data/constants';
import { getFilters, joinIds, type SearchPayload } from '@/data/filters';
import { store } from '@/data/store';
import { dealerships, showrooms } from '@/data/store/companies';
import { signedInUser } from '@/data/store/signedInUser';
import type { DirectoryAnswer, DirectoryProfile } from '@/data/types';

/** The server's page size. */
export const COMPANIES_A_PAGE = 10;

type Directory = {
  RoleID: number;
  /** The chosen ids that this directory filters by. */
  ids: (payload: SearchPayload) => Partial<SearchPayload>;
  slice: typeof dealerships | typeof showrooms;
  list: () => { companies: DirectoryProfile[]; count: number };
};

const createDirectory = ({ RoleID, ids, slice, list }: Directory) =>
  createPagedSearch<DirectoryAnswer>({
    // An empty string and a missing choice both become null, so a choice that was made and undone
    // gives the same key as none at all.
    key() {
      const { search } = getFilters();
      const { SortBy, IsAccountLabelVerified, CompanyName } = search;
      const chosen = Object.values(ids(search)).map((value) => value || null);
      return JSON.stringify([...chosen, SortBy || null, IsAccountLabelVerified, CompanyName]);
    },
    // The joined ids follow the spread of the filters, so they win over fields of the same name. A
    // guest is sent as customer 0. Only a new search passes the callback that empties the slice.
    load(PageNumber, isNew) {
      const { search } = getFilters();
      const CustomerID = signedInUser()?.UserID || 0;
      return searchCompanies(
        { ...search, PageNumber, ...ids(search), RoleID, CustomerID },
        isNew ? () => store.dispatch(slice.actions.empty()) : undefined,
      );
    },
    // Returns how many pages the list holds. A first page can leave more than ten rows in place:
    // 23 dealers make ceil(2.3) = 3 pages, and an empty answer still counts as 1.
    show(answer, page, pages) {
      if (page > 1) {
        store.dispatch(slice.actions.showNext(answer));
        return page;
      }
      // Read before showFirst is dispatched, because the new total is compared with the old one.
      // When pages is 0, no old rows are handed on.
      const { companies, count } = list();
      const dealers = renewFirstPage(
        pages ? companies : [],
        answer.dealers ?? [],
        count === answer.UserCount,
        ({ ProfileSlug }) => ProfileSlug,
      );
      store.dispatch(slice.actions.showFirst({ ...answer, dealers }));
      return Math.max(1, Math.ceil(dealers.length / COMPANIES_A_PAGE));
    },
    // With a total of 30, two pages leave more to load (30 > 20), three don't (30 > 30 is false).
    hasMore: (pages) => list().count > COMPANIES_A_PAGE * pages,
  });

const chosenMakes = ({ makes }: SearchPayload) => ({
  FilterMakes: joinIds(makes, 'MakeID'),
});

export const dealershipSearch = createDirectory({
  RoleID: ROLE_IDS.DEALERSHIP,
  ids: chosenMakes,
  slice: dealerships,
  list: () => store.getState().dealerships,
});

export const showroomSearch = createDirectory({
  RoleID: ROLE_IDS.SHOWROOM,
  ids: (payload) => ({
    ...chosenMakes(payload),
    FilterCities: joinIds(payload.cities, 'CityID'),
  }),
  slice: showrooms,
  list: () => store.getState().showrooms,
});
