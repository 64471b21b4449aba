/*
 * Turns makes, the shared search and the caller's record of opened makes into flat rows for
 * CheckList. Ticks are read from the search, so a tap shows up only once the filters have changed.
 * Tapping a make is left to the caller through onSelect, while tapping a family or model changes
 * the filters here through toggleModels.
 */
import { useDirection } from '@/components/base';
import { API, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import {
  checkedIds,
  checkedOnly,
  listsOf,
  toggleModels,
  useFilters,
  type FilterLists,
  type FilterOption,
} from '@/data/filters';
import { localName } from '@/data/utils/localName';

import { CheckList, type CheckListRow, type CheckRow } from './CheckList';
import { modelRows } from './modelRows';

type MakesProps = {
  /** Makes, or groups of makes under headings. */
  makes: FilterOption[] | { title: string; makes: FilterOption[] }[];
  screenID?: ScreenID;
  onSelect: (make: FilterOption) => void;
  /** Shows or hides a make's models; without it the row shows how many ads the make has. */
  open?: (makeID: number, isOpen: boolean | undefined) => void;
  /** What was shown or hidden; the other makes are open while they are chosen. */
  opened?: Record<number, boolean | undefined>;
  /** The list starts with this make. */
  startAt?: number;
  isInSheet?: boolean;
};

/**
 * On these screens a make gets neither a caret nor model rows, whatever the caller has opened.
 */
const WITHOUT_MODELS: (ScreenID | undefined)[] = [
  STATIC_SCREEN_ID.SHOWROOM_SCREEN,
  STATIC_SCREEN_ID.DEALERSHIP_SCREEN,
  STATIC_SCREEN_ID.WORKSHOP,
];

/**
 * Used for the row's key and for startAt alike; the two must match for the list to find its
 * starting row.
 */
const makeKey = (makeID?: number) => `make ${makeID}`;

/**
 * The checked makes by ID, and the IDs of the checked models as text, which is why a ModelID goes
 * through String before it is looked up.
 */
type Chosen = { makes: ReadonlyMap<number | undefined, FilterOption>; models: ReadonlySet<string> };

/** Makes with check boxes, and under an open make its families and models. */
export function Makes(props: MakesProps) {
  const { makes, screenID, startAt } = props;
  const { isArabic } = useDirection();
  const lists = useFilters((filters) => listsOf(screenID, filters));
  const search = useFilters((filters) => filters.search);
  const chosen = {
    makes: new Map(checkedOnly(search.makes).map((make) => [make.MakeID, make])),
    models: checkedIds(search.models, 'ModelID'),
  };
  const rowsOf = (make: FilterOption) => rowsOfMake(make, lists, chosen, isArabic, props);
  const rows = makes.flatMap((entry): CheckListRow[] =>
    'title' in entry
      ? [{ key: entry.title, heading: entry.title }, ...entry.makes.flatMap(rowsOf)]
      : rowsOf(entry),
  );
  return (
    <CheckList
      rows={rows}
      startAt={startAt === undefined ? undefined : makeKey(startAt)}
      isInSheet={props.isInSheet}
    />
  );
}

function rowsOfMake(
  make: FilterOption,
  lists: FilterLists,
  chosen: Chosen,
  isArabic: boolean,
  { screenID, onSelect, open, opened = {} }: MakesProps,
): CheckRow[] {
  const makeID = make.MakeID!;
  const hasModels = !WITHOUT_MODELS.includes(screenID);
  const isChosen = chosen.makes.has(makeID);
  // The caller's record wins over the filter: false keeps a make closed even if its IsExpanded is
  // set, and undefined falls back to IsExpanded.
  const isOpen = hasModels && (opened[makeID] ?? Boolean(chosen.makes.get(makeID)?.IsExpanded));
  const row: CheckRow = {
    key: makeKey(makeID),
    name: localName(isArabic, make.MakeArabicName, make.MakeName),
    isChecked: isChosen,
    // Clears the caller's record first, so that after the selection the make's own IsExpanded
    // decides whether it is open.
    onPress() {
      open?.(makeID, undefined);
      onSelect(make);
    },
    picture: make.ImgURL ? API.GRADIX_BASE_URL + make.ImgURL : undefined,
    pictureSize: 25,
    count: open ? undefined : make.AdsCount,
    caret: open && hasModels ? { isOpen, onPress: () => open(makeID, !isOpen) } : undefined,
  };
  if (!isOpen) return [row];
  // A family is ticked only while all its models are: two chosen out of three leave it unticked.
  // The length is tested because every() is true for an empty list.
  return [
    row,
    ...modelRows(lists, makeID).map((member): CheckRow => ({
      key: member.key,
      name: localName(isArabic, member.name.arabic, member.name.english),
      isChecked:
        member.models.length > 0 && member.models.every((model) => chosen.models.has(String(model.ModelID))),
      level: member.level,
      isBold: member.isFamily,
      onPress() {
        // It stays open, also when its last model is dropped.
        open?.(makeID, true);
        toggleModels(screenID, makeID, member.pick, !open);
      },
    })),
  ];
}
