import { createPagedItems, type ItemPage } from '@/components/lists/pagedItems';
import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import type { AnyShape, Shape } from '@/data/api/shape';
import type { ScreenID } from '@/data/constants';
import {
  changeSearch,
  checkedOnly,
  getFilters,
  setLists,
  type FilterLists,
  type FilterOption,
  type SearchPayload,
} from '@/data/filters';
import type { ServiceProvider } from '@/data/types';
import type { Position } from '@/platform/location';

/** What a directory searches by besides the filters. */
export type OwnSearch = {
  /** The entry that a link asked for; null once the user looks for something else. */
  slug?: string | null;
  isOpenNow?: boolean;
  isNearMe?: boolean;
  /** The last one found. */
  position?: Position;
};

type ProvidersPage<Answer> = ItemPage<ServiceProvider> & { answer: Answer };

export type Directory<Answer> = {
  path: string;
  shape: Shape<Answer> & AnyShape;
  /** The payload's fields besides the filters. */
  fields: (own: OwnSearch, page: number) => Partial<SearchPayload>;
  read: (answer: Answer) => { items?: ServiceProvider[]; total?: number };
  /** Gives the filters the lists that came with a new search. */
  keepLists?: (answer: Answer) => void;
  /** Awaited before the first entries are shown. */
  prepare?: () => Promise<unknown>;
};

/** The server's page size. */
export const PROVIDERS_A_PAGE = 15;

/** A link's slug is searched like a name; the server distinguishes no query from an empty one. */
export const queryOf = (typed: string | null, { slug }: OwnSearch) =>
  typed || (slug === undefined ? '' : slug);

const idOf = ({ AreaID, TypeID, MakeID, ObjectTypeID, CityID }: FilterOption) =>
  String(AreaID ?? TypeID ?? MakeID ?? ObjectTypeID ?? CityID);

function chosenFilters() {
  const payload = getFilters().search;
  const { makes, Services, FuelTypes, cities, Areas, ChargingTypes, ChargingSubTypes, CarOrigins } = payload;
  const lists = [makes, Services, FuelTypes, cities, Areas, ChargingTypes, ChargingSubTypes, CarOrigins];
  return [...lists.map((list) => checkedOnly(list).map(idOf)), payload.CompanyName, payload.SearchQuery];
}

/** The entries of one directory, page by page, for one opening of it. */
export function createProviders<Answer extends object>(directory: Directory<Answer>, start: OwnSearch) {
  let own = start;
  return {
    ...createPagedItems<ServiceProvider, ProvidersPage<Answer>>({
      pageSize: PROVIDERS_A_PAGE,
      key: () => JSON.stringify([chosenFilters(), own]),
      async load(page) {
        const body = { ...getFilters().search, ...directory.fields(own, page) };
        const [answer] = await Promise.all([
          answerOrNothing<Answer>(directory.path, () =>
            apiClient.post<any>(directory.path, body, { shape: directory.shape }),
          ),
          directory.prepare?.(),
        ]);
        // A failure may come as a normal response, with its text in place of the list.
        const { items, total } = (answer && directory.read(answer)) || {};
        return answer && items && { answer, items, total: total ?? items.length };
      },
      onFirstPage: ({ answer }) => directory.keepLists?.(answer),
    }),
    change: (changes: OwnSearch) => (own = { ...own, ...changes }),
  };
}

const NAMED = ['makes', 'Services', 'cities', 'Areas', 'ChargingTypes', 'ChargingSubTypes'] as const;

/** Stores a directory's filter lists, and fills in the names of choices that a link gave only by id. */
export function keepLists(screenID: ScreenID, lists: FilterLists) {
  setLists(screenID, lists);
  const { search } = getFilters();
  const changes: Partial<SearchPayload> = {};
  for (const name of NAMED) {
    const known = new Map(lists[name]?.map((entry) => [idOf(entry), entry]));
    if (known.size)
      changes[name] = search[name].map((choice) => ({
        ...choice,
        ...known.get(idOf(choice)),
        IsChecked: choice.IsChecked,
      }));
  }
  changeSearch(changes);
}
