/*
 * Turns the inspection service's makes, models and groups into the shapes used for vehicles
 * elsewhere, and builds a vehicle identity for a booked car. `inspectedCar` looks the car up
 * through the other two functions and falls back on its own names.
 */
import type { MakeModels } from '@/data/api/services/workshops';
import type { AppointmentMeta, BookedCar } from '@/data/types';
import { noVehicle, type VehicleIdentity } from '@/data/vehicle/identity';

/** The makes that are inspected, named as everywhere else. */
export const inspectedMakes = ({ Make = [] }: AppointmentMeta = {}) =>
  Make.map(({ MakeID, Name, ArabicName, ImageURL }) => ({
    MakeID,
    MakeName: Name,
    MakeArabicName: ArabicName,
    ImgURL: ImageURL,
  }));

/** The models of one make. */
export const modelsOf = (
  { Models = [], VehicleGroups = [] }: AppointmentMeta,
  make: unknown,
): MakeModels => ({
  models: Models.filter(({ MakeID }) => MakeID === make).map(({ ModelName, ModelArabicName, ...model }) => ({
    ...model,
    ModelCode: ModelName,
    ModelArabicCode: ModelArabicName,
  })),
  VehicleGroups: VehicleGroups.filter(({ MakeID }) => MakeID === make),
});

/** A car that is named already; what isn't inspected keeps the names that came with it. */
export function inspectedCar(car: BookedCar, meta: AppointmentMeta): VehicleIdentity {
  const { makeID, modelID } = car;
  // "2019" becomes 2019; an empty, zero or non-numeric year becomes null.
  const year = Number(car.modelYear) || null;
  // Without a make the model is ignored too, and only the year is kept.
  if (!makeID) return { ...noVehicle, year };
  // Searched within this make only, and by strict equality: an id "5" doesn't find 5.
  const model = modelsOf(meta, makeID).models?.find((row) => row.ModelID === modelID);
  // A model that was found decides the group even if it has none.
  const GroupName = model ? model.GroupName : car.groupName;
  return {
    make: inspectedMakes(meta).find((row) => row.MakeID === makeID) ?? {
      MakeID: makeID,
      MakeName: car.makeName ?? undefined,
      MakeArabicName: car.makeArabicName ?? undefined,
      ImgURL: car.makeImageUrl,
    },
    year,
    group: GroupName ? { GroupName } : null,
    model:
      model ??
      (modelID
        ? {
            ModelID: modelID,
            ModelCode: car.modelCode,
            ModelArabicCode: car.modelArabicCode ?? car.modelCode,
          }
        : null),
  };
}
