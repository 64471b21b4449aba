/*
 * Expands the compact make seeds into the rows and lookups for makes and models, all built once at
 * load. Names go into the public Model rows, while price, fuels and years go into a separate facts
 * map under the same ModelID. Lists of models can then be arranged into the groups that a picker
 * shows. The year, budget, range and size filters at the end are fixed lists.
 */
import { makeSeeds, type ModelSeed } from './makes';
import { BODY, FUEL } from './options';

/**
 * A letter used in the seeds needs an entry here, otherwise its fuel ends up undefined in the
 * facts.
 */
const fuelLetters: Record<string, number> = {
  G: FUEL.gasoline,
  D: FUEL.diesel,
  H: FUEL.hybrid,
  P: FUEL.plugIn,
  E: FUEL.electric,
};

export const thisYear = new Date().getFullYear();
const FIRST_YEAR = 2005;

export type Make = {
  MakeID: number;
  MakeName: string;
  MakeArabicName: string;
  ImgURL: string;
  IsTopMake: boolean;
  IsChecked: boolean;
  IsExpanded: boolean;
};

export type Model = {
  ModelID: number;
  MakeID: number;
  ModelCode: string;
  ModelArabicCode: string;
  GroupName: string | null;
  GroupArabicName: string | null;
  MainModelEnglishName: string | null;
  MainModelArabicName: string | null;
  IsChecked: boolean;
};

/** What the market needs to know of a model beyond its names. */
type ModelFacts = {
  bodyTypeID: number;
  fuels: number[];
  price: number;
  from: number;
  to: number;
  cc: number;
  range: number;
  trims: string[];
  share: number;
};

/**
 * The make's own ID names its logo, and a share of 20 or more makes it a top make.
 */
export const makes: Make[] = makeSeeds.map(({ id, names, share }) => ({
  MakeID: id,
  MakeName: names[0],
  MakeArabicName: names[1],
  ImgURL: `makes/${id}.svg`,
  IsTopMake: share >= 20,
  IsChecked: false,
  IsExpanded: false,
}));

function modelOf(makeID: number, index: number, [code, arabic, , , , more = {}]: ModelSeed): Model {
  // The ID packs make and place together: the second model of make 39 is 3902. A make can
  // therefore hold at most 99 models, and new ones belong at the end of its list, or existing IDs
  // shift.
  return {
    ModelID: makeID * 100 + index + 1,
    MakeID: makeID,
    ModelCode: code,
    ModelArabicCode: arabic,
    GroupName: more.group?.[0] ?? null,
    GroupArabicName: more.group?.[1] ?? null,
    MainModelEnglishName: more.main?.[0] ?? null,
    MainModelArabicName: more.main?.[1] ?? null,
    IsChecked: false,
  };
}

export const models: Model[] = makeSeeds.flatMap((make) =>
  make.models.map((seed, index) => modelOf(make.id, index, seed)),
);

/**
 * The key repeats the ModelID formula of modelOf, and the two must change together or factsOf
 * finds the wrong model. Years are clamped: a model from 1998 starts at 2005, and one without an
 * end runs to this year. The make's share is split evenly, so 20 over 4 models gives 5 each.
 */
const facts = new Map<number, ModelFacts>(
  makeSeeds.flatMap((make) =>
    make.models.map(([, , body, fuels, price, more = {}], index) => [
      make.id * 100 + index + 1,
      {
        bodyTypeID: BODY[body],
        fuels: [...fuels].map((letter) => fuelLetters[letter]),
        price,
        from: Math.max(more.from ?? FIRST_YEAR, FIRST_YEAR),
        to: Math.min(more.to ?? thisYear, thisYear),
        cc: more.cc ?? 0,
        range: more.range ?? 0,
        trims: make.trims,
        share: make.share / make.models.length,
      },
    ]),
  ),
);

const makesById = new Map(makes.map((make) => [make.MakeID, make]));
const modelsById = new Map(models.map((model) => [model.ModelID, model]));
/**
 * These lookups give undefined for an unknown ID.
 */
export const makeOf = (id: number) => makesById.get(id);
export const modelOfId = (id: number) => modelsById.get(id);
export const factsOf = (modelID: number) => facts.get(modelID);
export const modelsOf = (makeID: number) => models.filter((model) => model.MakeID === makeID);

/**
 * A repeated key keeps the place of its first row but the content of its last, because that is how
 * Map treats a second set.
 */
const unique = <T>(rows: T[], key: (row: T) => string) => [
  ...new Map(rows.map((row) => [key(row), row])).values(),
];

/**
 * The make is part of the key, so equal group names of two makes stay apart.
 */
const groupsOf = (rows: Model[]) =>
  unique(rows, (row) => `${row.MakeID} ${row.GroupName}`).map((row) => ({
    MakeID: row.MakeID,
    GroupName: row.GroupName,
    GroupArabicName: row.GroupArabicName,
    IsChecked: false,
  }));
/**
 * The key leaves the group out, so a main model name is expected to be unique within its make.
 */
const mainModelsOf = (rows: Model[]) =>
  unique(rows, (row) => `${row.MakeID} ${row.MainModelEnglishName}`).map((row) => ({
    MakeID: row.MakeID,
    GroupName: row.GroupName,
    MainModelEnglishName: row.MainModelEnglishName,
    MainModelArabicName: row.MainModelArabicName,
    IsChecked: false,
  }));

/**
 * The ways in which makes arrange their models: groups of main models (first), groups (second),
 * main models (third), and models that stand alone.
 */
export function modelTree(rows: Model[]) {
  // Whether a row has a group and a main model puts it in exactly one of four sets: both, group
  // alone, main model alone, or neither.
  const first = rows.filter((row) => row.GroupName && row.MainModelEnglishName);
  const second = rows.filter((row) => row.GroupName && !row.MainModelEnglishName);
  const third = rows.filter((row) => !row.GroupName && row.MainModelEnglishName);
  return {
    models: rows,
    VehicleGroups: groupsOf([...first, ...second]),
    FirstGroupNames: groupsOf(first),
    FirstMainModels: mainModelsOf(first),
    FirstModels: first,
    SecondGroupNames: groupsOf(second),
    SecondModels: second,
    ThirdMainModels: mainModelsOf(third),
    ThirdModels: third,
    IndependentModels: rows.filter((row) => !row.GroupName && !row.MainModelEnglishName),
  };
}

/** Some lists name their groups in English alone. */
export const groupNames = (rows: Model[]) =>
  modelTree(rows).VehicleGroups.map(({ MakeID, GroupName }) => ({ MakeID, GroupName }));

/**
 * Runs from this year down to 1996 inclusive; in 2024 that is 29 rows.
 */
export const years = Array.from({ length: thisYear + 1 - 1996 }, (_, index) => ({
  YearID: thisYear - index,
  YearCode: thisYear - index,
  IsChecked: false,
}));

/**
 * A null bound means open-ended. The const assertion keeps each row a tuple, so the destructured
 * values have exact types.
 */
export const electricBudgets = (
  [
    ['Up to 15,000', 'حتى 15,000', null, 15000],
    ['15,000 - 25,000', '15,000 - 25,000', 15000, 25000],
    ['Above 25,000', 'أكثر من 25,000', 25000, null],
  ] as const
).map(([BudgetName, BudgetNameAr, MinPrice, MaxPrice], index) => ({
  id: index + 1,
  BudgetName,
  BudgetNameAr,
  MinPrice,
  MaxPrice,
  IsChecked: false,
}));

export const electricRanges = (
  [
    ['Up to 300 Km', 'حتى 300 كم', null, 300],
    ['300 - 450 Km', '300 - 450 كم', 300, 450],
    ['Above 450 Km', 'أكثر من 450 كم', 450, null],
  ] as const
).map(([RangeName, RangeNameAr, MinRange, MaxRange], index) => ({
  id: index + 1,
  RangeName,
  RangeNameAr,
  MinRange,
  MaxRange,
  IsChecked: false,
}));

/**
 * One size covers several body types: ObjectTypeID carries just the first, BodyTypeIDs the whole
 * list joined by commas.
 */
export const electricSizes = (
  [
    ['Small', 'صغيرة', [BODY.hatchback]],
    ['Medium', 'متوسطة', [BODY.sedan, BODY.coupe]],
    ['Crossover', 'كروس أوفر', [BODY.crossover, BODY.wagon]],
    ['Large', 'كبيرة', [BODY.suv, BODY.van, BODY.pickup]],
  ] as const
).map(([TypeName, TypeArabicName, ids], index) => ({
  id: index + 1,
  ObjectTypeID: ids[0],
  TypeName,
  TypeArabicName,
  BodyTypeIDs: ids.join(','),
  IsChecked: false,
}));
