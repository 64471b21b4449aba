import { makeTree, type FilterLists, type FilterOption, type ModelPick } from '@/data/filters';

/** A family or a model under its make. */
type TreeRow = {
  key: string;
  name: { english?: string | null; arabic?: string | null };
  level: number;
  /** What a tap chooses. */
  pick: ModelPick;
  /** The models it stands for; it is checked while all of them are. */
  models: FilterOption[];
  isFamily?: boolean;
};

const group = (entry: FilterOption, layer: number, models: FilterOption[]): TreeRow => ({
  key: `group ${layer} ${entry.MakeID} ${entry.GroupName}`,
  name: { english: entry.GroupName, arabic: entry.GroupArabicName },
  level: 1,
  pick: { GroupName: entry.GroupName },
  models,
  isFamily: true,
});

const mainModel = (entry: FilterOption, level: number, models: FilterOption[]): TreeRow => ({
  key: `main ${level} ${entry.MakeID} ${entry.GroupName} ${entry.MainModelEnglishName}`,
  name: { english: entry.MainModelEnglishName, arabic: entry.MainModelArabicName },
  level,
  pick: { MainModelEnglishName: entry.MainModelEnglishName },
  models,
  isFamily: true,
});

const model = (entry: FilterOption, level: number): TreeRow => ({
  key: `model ${level} ${entry.ModelID}`,
  name: { english: entry.ModelCode, arabic: entry.ModelArabicCode },
  level,
  pick: { ModelID: entry.ModelID },
  models: [entry],
});

/** The rows of an open make: its families with their members, then the models without a family. */
export function modelRows(lists: FilterLists, makeID?: number): TreeRow[] {
  const tree = makeTree(lists, makeID);
  const rowsOf = (models: FilterOption[], level: number) => models.map((member) => model(member, level));
  return [
    ...tree.firstGroups.flatMap(({ entry, mainModels }) => [
      group(
        entry,
        1,
        mainModels.flatMap(({ models }) => models),
      ),
      ...mainModels.flatMap(({ entry: main, models }) => [mainModel(main, 2, models), ...rowsOf(models, 3)]),
    ]),
    ...tree.secondGroups.flatMap(({ entry, models }) => [group(entry, 2, models), ...rowsOf(models, 2)]),
    ...tree.thirdMainModels.flatMap(({ entry, models }) => [
      mainModel(entry, 1, models),
      ...rowsOf(models, 2),
    ]),
    ...rowsOf(tree.independentModels, 1),
  ];
}
