import { useDirection } from '@/components/base';
import { API, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { isChecked, readModelTree, useFilterState, type FilterOption, type ModelTree } from '@/data/filters';
import { localName } from '@/data/utils/localName';
import { isFlagSet } from '@/data/utils/values';

import { CheckList, type CheckListRow, type CheckRow } from './CheckList';
import { toggleTreeRow } from './makeChoice';
import { modelRows } from './modelRows';

type MakesProps = {
  /** Makes, or groups of makes under headings. */
  makes: FilterOption[] | { title: string; makes: FilterOption[] }[];
  /** Where the models of the makes are kept. */
  screenID?: ScreenID;
  selectMake: (make: FilterOption) => void;
  /** Opens or closes a make's models; without it the row shows how many ads the make has. */
  closeList?: (make: FilterOption) => void;
  /** A model was tapped; `count` of the make's models are checked now. */
  selectMakeFromModels?: (makeID: number | undefined, count: number) => void;
  /** The list starts with this make. */
  startAt?: number;
  isInSheet?: boolean;
};

const WITHOUT_MODELS: (ScreenID | undefined)[] = [
  STATIC_SCREEN_ID.SHOWROOM_SCREEN,
  STATIC_SCREEN_ID.DEALERSHIP_SCREEN,
  STATIC_SCREEN_ID.WORKSHOP,
];

const makeKey = (makeID?: number) => `make ${makeID}`;

/** Makes with check boxes, and under an open make its families and models. */
export function Makes(props: MakesProps) {
  const { makes, screenID, startAt } = props;
  const { isArabic } = useDirection();
  const tree = readModelTree(screenID, useFilterState());
  const rows = makes.flatMap((entry): CheckListRow[] =>
    'title' in entry
      ? [
          { key: entry.title, heading: entry.title },
          ...entry.makes.flatMap((make) => rowsOfMake(make, tree, isArabic, props)),
        ]
      : rowsOfMake(entry, tree, isArabic, props),
  );
  return (
    <CheckList
      rows={rows}
      startAt={startAt === undefined ? undefined : makeKey(startAt)}
      isInSheet={props.isInSheet}
    />
  );
}

function rowsOfMake(make: FilterOption, tree: ModelTree, isArabic: boolean, host: MakesProps): CheckRow[] {
  const { screenID, selectMake, closeList, selectMakeFromModels } = host;
  const hasModels = !WITHOUT_MODELS.includes(screenID);
  const isOpen = hasModels && isFlagSet(make.IsExpanded);
  const row: CheckRow = {
    key: makeKey(make.MakeID),
    name: localName(isArabic, make.MakeArabicName, make.MakeName),
    isChecked: isChecked(make),
    onPress: () => selectMake(make),
    picture: make.ImgURL ? API.GRADIX_BASE_URL + make.ImgURL : undefined,
    pictureSize: 25,
    count: closeList ? undefined : make.AdsCount,
    caret: closeList && hasModels ? { isOpen, onPress: () => closeList(make) } : undefined,
  };
  if (!isOpen) return [row];
  return [
    row,
    ...modelRows(tree, make.MakeID).map((member): CheckRow => ({
      key: member.key,
      name: localName(isArabic, member.name.arabic, member.name.english),
      isChecked: isChecked(member.entry),
      level: member.level,
      isBold: member.isFamily,
      onPress: () => {
        const count = toggleTreeRow(screenID, member);
        if (count !== undefined) selectMakeFromModels?.(make.MakeID, count);
      },
    })),
  ];
}
