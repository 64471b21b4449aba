import {
  makeTree,
  toggleFirstGroup,
  toggleFirstMainModel,
  toggleFirstModel,
  toggleIndependentModel,
  toggleSecondGroup,
  toggleSecondModel,
  toggleThirdMainModel,
  toggleThirdModel,
  type FilterOption,
  type ModelTree,
} from '@/data/filters';

/** A family or a model under its make. */
export type TreeRow = {
  key: string;
  entry: FilterOption;
  name: { english?: string | null; arabic?: string | null };
  level: number;
  isFamily?: boolean;
  toggle: (tree: ModelTree) => Partial<ModelTree> | undefined;
};

const group = (entry: FilterOption, layer: number, toggle: TreeRow['toggle']): TreeRow => ({
  key: `group ${layer} ${entry.MakeID} ${entry.GroupName}`,
  entry,
  name: { english: entry.GroupName, arabic: entry.GroupArabicName },
  level: 1,
  isFamily: true,
  toggle,
});

const mainModel = (entry: FilterOption, level: number, toggle: TreeRow['toggle']): TreeRow => ({
  key: `main ${level} ${entry.MakeID} ${entry.GroupName} ${entry.MainModelEnglishName}`,
  entry,
  name: { english: entry.MainModelEnglishName, arabic: entry.MainModelArabicName },
  level,
  isFamily: true,
  toggle,
});

const model = (entry: FilterOption, level: number, toggle: TreeRow['toggle']): TreeRow => ({
  key: `model ${level} ${entry.ModelID}`,
  entry,
  name: { english: entry.ModelCode, arabic: entry.ModelArabicCode },
  level,
  toggle,
});

/** The rows of an open make: its families with their members, then the models without a family. */
export function modelRows(lists: ModelTree, makeID?: number): TreeRow[] {
  const tree = makeTree(lists, makeID);
  return [
    ...tree.firstGroups.flatMap(({ entry: { GroupName }, entry, mainModels }) => [
      group(entry, 1, (now) => toggleFirstGroup(now, GroupName)),
      ...mainModels.flatMap(({ entry: main, models }) => [
        mainModel(main, 2, (now) => toggleFirstMainModel(now, main.MainModelEnglishName, GroupName)),
        ...models.map((member) =>
          model(member, 3, (now) =>
            toggleFirstModel(now, member.ModelID, GroupName, main.MainModelEnglishName),
          ),
        ),
      ]),
    ]),
    ...tree.secondGroups.flatMap(({ entry, models }) => [
      group(entry, 2, (now) => toggleSecondGroup(now, entry.GroupName)),
      ...models.map((member) =>
        model(member, 2, (now) => toggleSecondModel(now, member.ModelID, entry.GroupName)),
      ),
    ]),
    ...tree.thirdMainModels.flatMap(({ entry, models }) => [
      mainModel(entry, 1, (now) => toggleThirdMainModel(now, entry.MainModelEnglishName)),
      ...models.map((member) => model(member, 2, (now) => toggleThirdModel(now, member))),
    ]),
    ...tree.independentModels.map((member) =>
      model(member, 1, (now) => toggleIndependentModel(now, member.ModelID)),
    ),
  ];
}
