import type { ScreenID } from '@/data/constants';
import { Strings, type StringKey } from '@/data/strings';
import { groupThousands, textOf } from '@/data/utils/values';

import type { SearchPayload } from './payload';
import {
  areAllChosen,
  choicesOf,
  chooseAllIn,
  chosenIn,
  chosenNames,
  entriesOf,
  othersIn,
  toggleIn,
  type Choice,
  type ServerList,
} from './serverList';
import { changeSearch, chooseBoth, getFilters, type Filters, type PairField } from './state';
import type { FilterLists } from './types';

/** A removable chip above the results that shows one active filter. */
export type Pill = {
  key: string;
  /** Sort order; lower numbers first. */
  place: number;
  name: string;
  count?: number;
  /** The change to the search that removes it. */
  without: Partial<SearchPayload>;
  /** Its query parameters in a shared link. */
  link?: [name: string, value: string][];
};

/** One query parameter of a link or banner. */
export type LinkValues = {
  values: string[];
  /** When the parameter is repeated: the values of all occurrences. `values` has only the last one's. */
  allValues: string[];
  /** How often the parameter occurs. */
  times: number;
  /** The filter options of the list that the link opens. */
  lists: FilterLists;
  /** The value of another parameter of the same link. */
  textOf: (name: string) => string | undefined;
  isBanner: boolean;
};

type OnScreen<Value> = Value | ((screenID?: ScreenID) => Value);
export const on = <Value extends string>(value: OnScreen<Value>, screenID?: ScreenID) =>
  typeof value === 'function' ? value(screenID) : value;

type Common = {
  /** The lists whose Filters screen has a section for it; sections appear in the order of the table. */
  screens: readonly ScreenID[];
  /** The label in the column of sections. */
  name: OnScreen<StringKey>;
  /** The heading above the options. */
  heading: OnScreen<StringKey>;
  /** A summary of the selection, under the label; empty when nothing is chosen. */
  caption: (filters: Filters, screenID?: ScreenID) => string;
  pills: (filters: Filters, screenID?: ScreenID) => Pill[];
  /** By query parameter: how a link sets this filter. */
  links: Readonly<Record<string, (link: LinkValues) => void>>;
  /** The query parameter of a filter on `objectTypes`; links merge all of these into `ObjectTypes`. */
  typeLink?: string;
};

type Choosing = {
  choices: (filters: Filters, screenID?: ScreenID) => Choice[];
  choose: (screenID: ScreenID | undefined, id: string) => void;
  /** Chooses all; none when all are chosen. */
  chooseAll?: (screenID?: ScreenID) => void;
};

/** Which component draws the section; "list" is a plain list of check boxes. */
type Look = 'list' | 'scores' | 'places' | 'plugs' | 'services' | 'bodies' | 'colors' | 'makes';

export type Filter = Common & (({ look: Look } & Choosing) | { look: 'years' | 'prices' });

/** The name of a single choice, otherwise their count. */
export function shortCaption(names: (string | null | undefined)[], isAll = false) {
  if (isAll) return Strings.ALL;
  return names.length > 1 ? `${Strings.SELECTED_FILTERS} (${names.length})` : (names[0] ?? '');
}

type ListPill = {
  pill: StringKey;
  place: number;
  /** The query parameters for the chosen IDs and, in shared links, for the name of a single choice. */
  link?: string;
  linkName?: string;
  /** Other fields that removing the pill clears. */
  without?: Partial<SearchPayload>;
};

export function listPill(source: ServerList, search: SearchPayload, config: ListPill): Pill[] {
  const { pill, place, link, linkName, without } = config;
  const chosen = chosenIn(source, search);
  if (!chosen.length) return [];
  const [only] = chosen.length === 1 ? chosenNames(source, search) : [];
  return [
    {
      key: source.kind ?? source.field,
      place,
      name: Strings[pill],
      count: chosen.length,
      without: { [source.field]: othersIn(source, search), ...without },
      link: [
        ...(link ? [[link, chosen.map((option) => option[source.id]).join()] as [string, string]] : []),
        ...(linkName && only
          ? [[linkName, encodeURIComponent(textOf(only).replace(/\s+/g, ' '))] as [string, string]]
          : []),
      ],
    },
  ];
}

type Titles = Pick<Common, 'screens' | 'name' | 'heading'>;
type FromServer = ServerList & Titles & ListPill & { look?: Look; link: string };

/** A multiple-choice filter whose options come from the server. */
export function fromServer(source: FromServer): Filter {
  const linkName = source.kind ? 'ObjectTypes' : source.link;
  const take = ({ lists, values }: LinkValues) =>
    changeSearch({ [source.field]: entriesOf(source, lists, values) });
  const choices = (filters: Filters, screenID?: ScreenID) => choicesOf(source, filters, screenID);
  return {
    look: 'list',
    ...source,
    choices,
    choose: (screenID, id) => toggleIn(source, screenID, id),
    chooseAll: (screenID) => chooseAllIn(source, screenID, !areAllChosen(choices(getFilters(), screenID))),
    caption: (filters, screenID) =>
      shortCaption(chosenNames(source, filters.search), areAllChosen(choices(filters, screenID))),
    pills: ({ search }) => listPill(source, search, source),
    typeLink: source.kind && source.link,
    links: { [linkName]: take },
  };
}

type PairChoice = {
  id: string;
  name: StringKey;
  /** The label in the list of options, if it differs from the pill's. */
  rowName?: StringKey;
  value: boolean | null;
  link?: string;
};
type Pair = Titles & {
  field: PairField;
  /** `value` is sent when only that option is checked. For both or neither, the unused one of false and null is. */
  pair: readonly [PairChoice, PairChoice];
  place: number;
};

/** A filter with two opposite options; checking both is the same as checking neither. */
export function fromPair({ field, pair, place, ...titles }: Pair): Filter {
  const either = pair.some(({ value }) => value === null) ? false : null;
  const chosenOf = ({ search, both }: Filters) =>
    pair.filter(({ value }) => both.includes(field) || search[field] === value);

  function choose(isOn: (choice: PairChoice, wasOn: boolean) => boolean) {
    const before = chosenOf(getFilters());
    const chosen = pair.filter((choice) => isOn(choice, before.includes(choice)));
    if (chosen.length > 1) chooseBoth(field);
    else changeSearch({ [field]: chosen.length ? chosen[0].value : either });
  }
  const toggle = (id: string) => choose((choice, wasOn) => (choice.id === id) !== wasOn);

  return {
    ...titles,
    look: 'list',
    choices: (filters) =>
      pair.map((choice) => ({
        id: choice.id,
        name: Strings[choice.rowName ?? choice.name],
        isChosen: chosenOf(filters).includes(choice),
      })),
    choose: (_, id) => toggle(id),
    chooseAll() {
      const isOn = chosenOf(getFilters()).length < pair.length;
      choose(() => isOn);
    },
    caption(filters) {
      const names = chosenOf(filters).map(({ name }) => Strings[name]);
      return shortCaption(names, names.length === pair.length);
    },
    pills(filters) {
      const chosen = chosenOf(filters);
      return chosen.map(({ id, name }, index) => ({
        key: `${field} ${id}`,
        place,
        name: Strings[name],
        without: { [field]: chosen.length > 1 ? chosen[1 - index].value : either },
      }));
    },
    links: Object.fromEntries(
      pair.flatMap(({ id, link }) =>
        link ? [[link, ({ times }: LinkValues) => void (times % 2 && toggle(id))]] : [],
      ),
    ),
  };
}

type Bound = 'MinYear' | 'MaxYear' | 'MinPrice' | 'MaxPrice';

/** A link's value as a bound; anything but a number leaves it open. */
export const takeBound =
  (field: Bound, at = 0) =>
  ({ values }: LinkValues) => {
    const number = parseInt(values[at], 10);
    if (values.length > at) changeSearch({ [field]: Number.isNaN(number) ? null : number });
  };

type Range = Titles & {
  look: 'years' | 'prices';
  bounds: readonly [low: Bound, high: Bound];
  place: number;
  links: Common['links'];
};

/** A filter with a lower and an upper bound. */
export function fromRange({ bounds: [low, high], place, links, ...config }: Range): Filter {
  return {
    ...config,
    caption({ search }) {
      const format = config.look === 'prices' ? groupThousands : String;
      return [search[low], search[high]]
        .filter((bound) => bound != null && bound !== '')
        .map((bound) => format(bound))
        .join('-');
    },
    pills({ search }) {
      const [from, to] = [search[low], search[high]];
      const isRange = from != null && to != null && from !== to;
      const name = isRange ? `${from}-${to}` : (from ?? to);
      return name ? [{ key: low, place, name: String(name), without: { [low]: null, [high]: null } }] : [];
    },
    links: { [low]: takeBound(low), [high]: takeBound(high), ...links },
  };
}
