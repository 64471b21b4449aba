import type { MakeModels, SeriesModels } from '@/data/api/services/workshops';
import type { FilterOption } from '@/data/filters/types';

/** What names a car, in the order of the choices. */
export type VehicleIdentity = {
  make: FilterOption | null;
  year: number | null;
  group: FilterOption | null;
  model: FilterOption | null;
};

export const noVehicle: VehicleIdentity = { make: null, year: null, group: null, model: null };

const EMPTIED = {
  make: { year: null, group: null, model: null },
  year: { group: null, model: null },
  group: { model: null },
  model: {},
};

const idOf = ({ make, year, group, model }: Partial<VehicleIdentity>) => ({
  make: make?.MakeID,
  year,
  group: group?.GroupName,
  model: model?.ModelID,
});

/** The fields that a choice changes: the later ones are cleared. None if it is chosen already. */
export function chooseVehicle<Field extends keyof VehicleIdentity>(
  before: VehicleIdentity,
  field: Field,
  value: NonNullable<VehicleIdentity[Field]>,
): Partial<VehicleIdentity> | undefined {
  if (idOf(before)[field] === idOf({ [field]: value })[field]) return undefined;
  return { [field]: value, ...EMPTIED[field] };
}

/** A model of a make with the group that it belongs to; nothing for one that the make doesn't have. */
export function vehicleOfModel(modelID: number | undefined, { models, VehicleGroups }: MakeModels) {
  const model = models?.find(({ ModelID }) => Number(ModelID) === Number(modelID));
  if (!model) return undefined;
  const { GroupName, GroupArabicName } = model;
  const group = VehicleGroups?.find((one) => one.GroupName === GroupName) ?? { GroupName, GroupArabicName };
  return { model, group: GroupName ? group : null };
}

/** A year's own models and groups, named as those of a make; nothing until it answers. */
export function modelsOfYear(ofYear?: SeriesModels, otherwise?: MakeModels): MakeModels | undefined {
  if (!ofYear?.Models?.length) return ofYear && otherwise;
  const models = ofYear.Models.map(({ EnglishModelName, ArabicModelName, ...model }) => ({
    ...model,
    ModelCode: EnglishModelName,
    ModelArabicCode: ArabicModelName,
  }));
  return { models, VehicleGroups: ofYear.GroupNames };
}

function known<Row extends FilterOption>(
  rows: Row[],
  field: keyof Row,
  list: Partial<Row>[] = [],
  isStrict?: boolean,
) {
  const found = rows.filter((row) => list.some((entry) => entry[field] === row[field]));
  return found.length || isStrict ? found : rows;
}

/** The groups and models to choose from; a year that names none of the make's leaves them all, unless `isStrict`. */
export function offeredVehicles(
  group: FilterOption | null,
  ofMake?: MakeModels,
  ofYear?: SeriesModels,
  isStrict?: boolean,
) {
  if (isStrict && ofYear && !ofYear.Models?.length) return { groups: [], models: [] };
  const models = known(ofMake?.models ?? [], 'ModelID', ofYear?.Models);
  return {
    groups: known(ofMake?.VehicleGroups ?? [], 'GroupName', ofYear?.GroupNames, isStrict && !!ofYear),
    models: group ? models.filter(({ GroupName }) => GroupName === group.GroupName) : models,
  };
}
