import type { Errors } from '@/components/forms/useForm';
import { seriesMakeName, type MakeModels } from '@/data/api/services/workshops';
import type { FilterOption } from '@/data/filters/types';
import type { GarageCar, GarageCarRequest } from '@/data/types';
import { textOf } from '@/data/utils/values';
import { KILOMETRES } from '@/data/vehicle/carForm';
import { noVehicle, type VehicleIdentity } from '@/data/vehicle/identity';
import {
  capacityError,
  chooseSpec,
  engineCodesOf,
  isNamed,
  openSpecs,
  plain,
  specsOfEngine,
  specsOfKnownCar,
  specsOfSeries,
  type EngineCode,
  type SpecChoice,
  type VehicleLists,
  type VehicleSeries,
  type VehicleSpecs,
} from '@/data/vehicle/series';

export type GarageForm = VehicleIdentity &
  VehicleSpecs & {
    engineCode: EngineCode | null;
    engineCodes: EngineCode[];
    mileage: string;
    mileageUnit: number;
    vin: string;
    registrationNumber: string;
    plateCode: string;
    plateNumber: string;
    /** The car stays in the garage; else it is only looked up. */
    isKept: boolean;
  };

const VIN_LENGTH = 17;
const REGISTRATION_LENGTH = 10;

/** The start lists name the kinds of their entries by themselves. */
export const listsOf = (fuelTypes: FilterOption[] = [], bodyTypes: FilterOption[] = []): VehicleLists => ({
  objectTypes: [
    ...fuelTypes.map((type) => ({ ...type, ObjectName: 'Fuel Type' })),
    ...bodyTypes.map((type) => ({ ...type, ObjectName: 'Body' })),
  ],
});

export const emptyForm = (lists: VehicleLists, isKept: boolean): GarageForm => ({
  ...noVehicle,
  ...openSpecs(lists),
  engineCode: null,
  engineCodes: [],
  mileage: '',
  mileageUnit: KILOMETRES,
  vin: '',
  registrationNumber: '',
  plateCode: '',
  plateNumber: '',
  isKept,
});

/** A car of the garage as the form shows it until its series are known. */
export function formOfCar(car: GarageCar, lists: VehicleLists): GarageForm {
  const { MakeID, MakeName, MakeArabicName, GroupName, ModelID, ModelCode, ModelArabicCode } = car;
  const open = openSpecs(lists);
  return {
    ...emptyForm(lists, true),
    make: MakeID ? { MakeID, MakeName, MakeArabicName } : null,
    year: Number(car.Year) || null,
    group: GroupName ? { GroupName } : null,
    model: ModelID || ModelCode ? { ModelID, ModelCode, ModelArabicCode } : null,
    fuelType: open.fuelTypes.find((type) => Number(type.ObjectTypeID) === Number(car.FuelTypeID)) ?? null,
    mileage: textOf(car.Mileage),
    mileageUnit: car.MileageUnitTypeID || KILOMETRES,
    vin: textOf(car.ReportVin),
    registrationNumber: textOf(car.RegistrationNumber),
    plateCode: textOf(car.PlateNumberCode),
    plateNumber: textOf(car.PlateNumber),
  };
}

/**
 * The group and the model of a kept car as its make's lists have them; nothing if they are the same. Only their
 * names are sure, and a group's capitals may differ.
 */
export function listedVehicle(
  { group, model }: VehicleIdentity,
  { models = [], VehicleGroups = [] }: MakeModels = {},
): Partial<VehicleIdentity> | undefined {
  const isOfGroup = ({ GroupName }: FilterOption) =>
    textOf(GroupName).toLowerCase() === textOf(group?.GroupName).toLowerCase();
  const name = model?.ModelCode;
  const named = models.filter((row) => name && row.ModelCode === name && (!group || isOfGroup(row)));
  const listed = {
    group: group && (VehicleGroups.find(isOfGroup) ?? group),
    model: named.find(({ ModelID }) => ModelID === model?.ModelID) ?? named[0] ?? model,
  };
  const isSame = listed.group?.GroupName === group?.GroupName && listed.model?.ModelID === model?.ModelID;
  return isSame ? undefined : listed;
}

type OfSeries = { SerialNumber: number | string };
const isOf =
  (serial: unknown) =>
  ({ SerialNumber }: OfSeries) =>
    Number(SerialNumber) === Number(serial);

/** An engine that fits alone is chosen, one that no longer fits is not. Any body can still be chosen. */
function withEngines(specs: VehicleSpecs, engineCodes: EngineCode[], before: EngineCode | null) {
  const isKept = (code: EngineCode) => code.EngineCodeName === before?.EngineCodeName;
  return {
    ...specs,
    bodyTypes: specs.seriesBodies,
    engineCodes,
    engineCode: (engineCodes.length === 1 ? engineCodes[0] : engineCodes.find(isKept)) ?? null,
  };
}

/** Series may name a body in short: "Pickup" is the list's "Single cab pickup" and "Double cab pickup". */
function bodiesNamed(name: string, lists: VehicleLists) {
  const all = openSpecs(lists).bodyTypes.filter(({ TypeName }) => plain(TypeName).includes(plain(name)));
  return { all, exact: all.find(({ TypeName }) => isNamed(TypeName, name)) };
}

function withFullBodyNames(series: VehicleSeries, lists: VehicleLists): VehicleSeries {
  const rows = series.BodyTypes?.flatMap((row) => {
    const { all } = bodiesNamed(row.BodyTypeName, lists);
    return all.length ? all.map(({ TypeName }) => ({ ...row, BodyTypeName: textOf(TypeName) })) : row;
  });
  return { ...series, BodyTypes: rows };
}

/** The fields that the chosen model's series determines; without a series all stay open. */
export function formOfSeries(series: VehicleSeries | undefined, lists: VehicleLists) {
  const specs = series ? specsOfSeries(withFullBodyNames(series, lists), lists) : openSpecs(lists);
  if (series?.BodyTypes?.length === 1) {
    const { all, exact } = bodiesNamed(series.BodyTypes[0].BodyTypeName, lists);
    specs.bodyType = exact ?? all[0] ?? null;
  }
  return withEngines(specs, engineCodesOf(specs), null);
}

/** Fuel, engine and body of a kept car, found by the number of its series. */
export function formOfKnownSeries(
  series: VehicleSeries | undefined,
  { SeriesID }: GarageCar,
  { fuelType }: GarageForm,
  lists: VehicleLists,
): Partial<GarageForm> {
  if (!series) return {};
  const isOwn = isOf(SeriesID);
  const body = series.BodyTypes?.find(isOwn);
  const { all = [], exact } = body ? bodiesNamed(body.BodyTypeName, lists) : {};
  const known = {
    fuelType,
    // Where several fit, the car's record doesn't say which it is.
    bodyType: exact ?? (all.length === 1 ? all[0] : null),
    engineCapacity: textOf(series.EngineCapacity?.find(isOwn)?.EngineCapacityName),
  };
  const engineCodes = series.EngineCodes?.filter(isOwn) ?? [];
  const specs = specsOfKnownCar(withFullBodyNames(series, lists), known, lists);
  return withEngines(specs, engineCodes, engineCodes[0]);
}

/** An engine may come with several bodies: the chosen one stays if it is among them. */
function keepBody<Specs extends VehicleSpecs>(
  specs: Specs,
  { SerialNumber }: OfSeries,
  before: VehicleSpecs,
) {
  const bodies = specs.series?.BodyTypes?.filter(isOf(SerialNumber)) ?? [];
  const isOffered = bodies.some(({ BodyTypeName }) => isNamed(BodyTypeName, before.bodyType?.TypeName));
  return isOffered ? { ...specs, bodyType: before.bodyType } : specs;
}

export function chooseGarageSpec(car: GarageForm, choice: SpecChoice): Partial<GarageForm> {
  const chosen = chooseSpec(car, choice);
  if (chosen === car) return {};
  const specs = 'capacity' in choice ? keepBody(chosen, choice.capacity, car) : chosen;
  // Capacities with the same label each have engines of their own.
  const engineCodes =
    'capacity' in choice
      ? (specs.series?.EngineCodes ?? []).filter(isOf(choice.capacity.SerialNumber))
      : engineCodesOf(specs);
  return withEngines(specs, engineCodes, car.engineCode);
}

/** The engines belong to the series. */
export const followGarage = ({ series }: Partial<GarageForm>): Partial<GarageForm> =>
  series === null ? { engineCode: null, engineCodes: [] } : {};

export const chooseEngine = (car: GarageForm, engineCode: EngineCode): Partial<GarageForm> =>
  engineCode.EngineCodeName === car.engineCode?.EngineCodeName
    ? {}
    : {
        ...keepBody(specsOfEngine(car, engineCode), engineCode, car),
        bodyTypes: car.seriesBodies,
        engineCode,
      };

/** Validation errors, in the order of the form. The plate must be complete or empty. */
export function checkGarage(car: GarageForm): Errors<GarageForm> {
  const missing = (value: unknown) => (value ? undefined : 'FIELD_REQUIRED');
  return {
    make: missing(car.make),
    year: missing(car.year),
    // Where a make has groups, one leads to the models.
    group: missing(car.model ?? car.group),
    model: missing(car.model),
    fuelType: missing(car.fuelType),
    engineCapacity: capacityError(car),
    bodyType: missing(car.bodyType),
    mileage: missing(car.mileage),
    vin: missing(car.vin) ?? (car.vin.length < VIN_LENGTH ? 'MINIMUM_17_CHARACTERS_REQUIRED' : undefined),
    registrationNumber:
      missing(car.registrationNumber) ??
      (car.registrationNumber.length < REGISTRATION_LENGTH ? 'MINIMUM_10_DIGITS_REQUIRED' : undefined),
    plateCode: missing(car.plateCode || !car.plateNumber),
    plateNumber: missing(car.plateNumber || !car.plateCode),
  };
}

export function garageRequest(car: GarageForm, GarageID: number | null): GarageCarRequest {
  const { make, model, fuelType } = car;
  return {
    Make: make ? seriesMakeName(make) : undefined,
    MakeID: make?.MakeID,
    Model: model?.ModelCode ?? undefined,
    ModelID: model?.ModelID,
    Year: car.year,
    GroupName: car.group?.GroupName ?? null,
    FuelType1: fuelType?.TypeName,
    FuelTypeID: fuelType?.ObjectTypeID,
    EngineCapacity: car.engineCapacity || null,
    EngineCode: car.engineCode?.EngineCodeName ?? null,
    IsShowGarage: car.isKept,
    BodyTypeID: car.bodyType?.ObjectTypeID,
    Mileage: car.mileage,
    MileageUnitTypeID: car.mileageUnit,
    ReportVin: car.vin,
    RegistrationNumber: car.registrationNumber,
    PlateNumberCode: car.plateCode,
    PlateNumber: car.plateNumber,
    GarageID,
  };
}
