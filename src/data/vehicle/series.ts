import type { FilterOption, ObjectKind } from '@/data/filters/types';
import type { AdMeta, CarFeature } from '@/data/types';
import { textOf } from '@/data/utils/values';

/** The engine and body variants in which a model was built in one year. */
export type VehicleSeries = {
  /** Names joined by "/". */
  VehicleSeries?: {
    SerialNumber: number | string;
    EnglishMakeName?: string | null;
    /** The name of a group or of a model. */
    ModelVariant?: string | null;
    FuelType1?: string | null;
    BodyType?: string | null;
    EngineCapacity?: number | string | null;
  }[];
  EngineTypes?: { TypeName: string }[];
  BodyTypes?: { BodyTypeName: string; SerialNumber: number | string }[];
  EngineCapacity?: Capacity[];
  EngineCodes?: EngineCode[];
  Feature?: { FeatureID: number; CarSeriesID: number | string }[];
  InspectionPricings?: InspectionPrice[];
};

/** What an inspection costs for the cars of a series built in these years. */
export type InspectionPrice = {
  SerialNumber: number | string;
  StartYear: number;
  EndYear: number;
  PremiumPrice?: number | null;
  CorePrice?: number | null;
  BasicPrice?: number | null;
};

export type Capacity = {
  EngineCapacityName: number | string;
  FuelTypeName?: string | null;
  SerialNumber: number | string;
};

/** The maker's name of an engine. */
export type EngineCode = {
  EngineCodeName: string;
  FuelTypeName?: string | null;
  EngineCapacity?: number | string | null;
  SerialNumber: number | string;
};

/** Fuel, body and engine of a car, with what its series leaves to choose from. */
export type VehicleSpecs = {
  fuelType: FilterOption | null;
  bodyType: FilterOption | null;
  engineCapacity: string;
  fuelTypes: FilterOption[];
  bodyTypes: FilterOption[];
  /** Without any the capacity is typed. */
  capacities: Capacity[];
  series: VehicleSeries | null;
  /** All body types of the series. */
  seriesBodies: FilterOption[];
};

export type VehicleLists = Pick<AdMeta, 'objectTypes' | 'features'>;

const ELECTRIC = 3;
export const isElectric = (fuelType: FilterOption | null) => Number(fuelType?.ObjectTypeID) === ELECTRIC;

/** Checks the engine capacity. A typed one must be in whole cc: "1.6" and "2" are litres. */
export function capacityError({ fuelType, engineCapacity, capacities }: VehicleSpecs) {
  if (isElectric(fuelType)) return undefined;
  if (!engineCapacity) return 'FIELD_REQUIRED';
  return capacities.length || /^\d{3,}$/.test(engineCapacity) ? undefined : 'ENGINE_CAPACITY_IN_CC';
}

export const kindsOf = ({ objectTypes = [] }: VehicleLists, name: ObjectKind) =>
  objectTypes.filter(({ ObjectName }) => ObjectName === name);

/** Names from different lists differ in capitals and spaces. */
export const plain = (name?: string | null) => textOf(name).trim().toLowerCase();
export const isNamed = (a?: string | null, b?: string | null) => plain(a) === plain(b);
const orAll = <Row>(rows: Row[], all: Row[]) => (rows.length ? rows : all);
/** Electric cars have none; the catalogue writes that in several ways. */
const isSameCapacity = (a: unknown, b: unknown) => (Number(a) || 0) === (Number(b) || 0);
const only = <Row>(rows: Row[]) => (rows.length === 1 ? rows[0] : undefined);

/** For an unknown model: every option is available. */
export function openSpecs(lists: VehicleLists): VehicleSpecs {
  const bodyTypes = kindsOf(lists, 'Body');
  return {
    fuelType: null,
    bodyType: null,
    engineCapacity: '',
    fuelTypes: kindsOf(lists, 'Fuel Type'),
    bodyTypes,
    capacities: [],
    series: null,
    seriesBodies: bodyTypes,
  };
}

/** The options that the model's series allows; a single option is preselected. */
export function specsOfSeries(series: VehicleSeries, lists: VehicleLists): VehicleSpecs {
  const { EngineTypes = [], BodyTypes = [], EngineCapacity = [] } = series;
  const all = openSpecs(lists);
  const fuels = all.fuelTypes.filter(({ TypeName }) =>
    EngineTypes.some((type) => type.TypeName === TypeName),
  );
  const bodies = all.bodyTypes.filter(({ TypeName }) =>
    BodyTypes.some(({ BodyTypeName }) => isNamed(BodyTypeName, TypeName)),
  );
  const bodyTypes = orAll(bodies, all.bodyTypes);
  return {
    series,
    fuelTypes: orAll(fuels, all.fuelTypes),
    bodyTypes,
    seriesBodies: bodyTypes,
    capacities: EngineCapacity,
    fuelType: (only(EngineTypes) && fuels[0]) ?? null,
    bodyType: (only(BodyTypes) && bodies[0]) ?? null,
    engineCapacity: String(only(EngineCapacity)?.EngineCapacityName ?? ''),
  };
}

/**
 * A car whose fuel, body and engine are known keeps them; its series fills in what is missing and narrows the
 * rest.
 */
export function specsOfKnownCar(
  series: VehicleSeries,
  car: Pick<VehicleSpecs, 'fuelType' | 'bodyType' | 'engineCapacity'>,
  lists: VehicleLists,
): VehicleSpecs {
  const open = specsOfSeries(series, lists);
  const fuelType = open.fuelType ?? car.fuelType;
  const engineCapacity = isElectric(fuelType) ? '' : open.engineCapacity || car.engineCapacity;
  const serials = (series.VehicleSeries ?? [])
    .filter(
      ({ FuelType1, EngineCapacity }) =>
        plain(FuelType1).includes(plain(fuelType?.TypeName)) &&
        isSameCapacity(EngineCapacity, engineCapacity),
    )
    .map(({ SerialNumber }) => SerialNumber);
  return {
    ...open,
    fuelType,
    engineCapacity,
    bodyType: open.bodyType ?? car.bodyType,
    bodyTypes: bodiesOf(open, serials),
    capacities: fuelType
      ? open.capacities.filter(({ FuelTypeName }) => isNamed(FuelTypeName, fuelType.TypeName))
      : open.capacities,
  };
}

export type SpecChoice = { fuelType: FilterOption } | { bodyType: FilterOption } | { capacity: Capacity };

function bodiesOf({ series, seriesBodies }: VehicleSpecs, serials: (number | string)[]) {
  const bodies = seriesBodies.filter(({ TypeName }) =>
    series?.BodyTypes?.some(
      ({ BodyTypeName, SerialNumber }) => serials.includes(SerialNumber) && isNamed(BodyTypeName, TypeName),
    ),
  );
  return orAll(bodies, seriesBodies);
}

/**
 * Narrows the other two to the same series; a single option is preselected. The same choice again changes
 * nothing.
 */
export function chooseSpec(specs: VehicleSpecs, choice: SpecChoice): VehicleSpecs {
  const { series } = specs;
  if ('fuelType' in choice) {
    const { fuelType } = choice;
    if (fuelType.TypeName === specs.fuelType?.TypeName) return specs;
    if (!series) return { ...specs, fuelType };
    const capacities = (series.EngineCapacity ?? []).filter(({ FuelTypeName }) =>
      isNamed(FuelTypeName, fuelType.TypeName),
    );
    const serials = (series.VehicleSeries ?? [])
      .filter(({ FuelType1 }) => plain(FuelType1).includes(plain(fuelType.TypeName)))
      .map(({ SerialNumber }) => SerialNumber);
    return settled({
      ...specs,
      fuelType,
      bodyType: null,
      engineCapacity: '',
      capacities,
      bodyTypes: bodiesOf(specs, serials),
    });
  }
  if ('bodyType' in choice) {
    const { bodyType } = choice;
    if (bodyType.TypeName === specs.bodyType?.TypeName) return specs;
    return series ? settled({ ...specs, bodyType }) : { ...specs, bodyType };
  }
  const { EngineCapacityName, FuelTypeName, SerialNumber } = choice.capacity;
  const fuels = specs.fuelTypes.filter(({ TypeName }) => isNamed(FuelTypeName, TypeName));
  return settled({
    ...specs,
    engineCapacity: String(EngineCapacityName),
    fuelType: only(fuels) ?? null,
    bodyType: null,
    bodyTypes: bodiesOf(specs, [SerialNumber]),
  });
}

function settled(specs: VehicleSpecs): VehicleSpecs {
  const { capacities, bodyTypes, fuelTypes } = specs;
  return {
    ...specs,
    engineCapacity: String(only(capacities)?.EngineCapacityName ?? specs.engineCapacity),
    bodyType: only(bodyTypes) ?? specs.bodyType,
    fuelType: only(fuelTypes) ?? specs.fuelType,
  };
}

/** Distinguishes capacities with the same label, by the bodies that each was built with. */
export function bodiesOfCapacity(specs: VehicleSpecs, capacity: Capacity) {
  const bodies = bodiesOf(specs, [capacity.SerialNumber]);
  const namesOf = (types: FilterOption[]) => types.map(({ TypeName }) => TypeName).join();
  const isTwin = (other: Capacity) =>
    isSameCapacity(other.EngineCapacityName, capacity.EngineCapacityName) &&
    isNamed(other.FuelTypeName, capacity.FuelTypeName) &&
    namesOf(bodiesOf(specs, [other.SerialNumber])) !== namesOf(bodies);
  return specs.capacities.some(isTwin) ? bodies : [];
}

/** The engines of the chosen fuel, capacity and body. */
export const engineCodesOf = ({ series, fuelType, engineCapacity, bodyType }: VehicleSpecs) =>
  (series?.EngineCodes ?? []).filter((code) => {
    const bodies = (series?.BodyTypes ?? []).filter(({ SerialNumber }) => SerialNumber === code.SerialNumber);
    return (
      (!fuelType || isNamed(code.FuelTypeName, fuelType.TypeName)) &&
      (!engineCapacity || isSameCapacity(code.EngineCapacity, engineCapacity)) &&
      (!bodyType ||
        !bodies.length ||
        bodies.some(({ BodyTypeName }) => isNamed(BodyTypeName, bodyType.TypeName)))
    );
  });

/** An engine's code names its series, and so the fuel, the capacity and the body. */
export function specsOfEngine(specs: VehicleSpecs, { SerialNumber }: EngineCode): VehicleSpecs {
  const capacity = specs.series?.EngineCapacity?.find((row) => row.SerialNumber === SerialNumber);
  return capacity ? chooseSpec(specs, { capacity }) : specs;
}

export type Options = { features: CarFeature[] };

/** The features that match a predicate, unticked. */
const optionsWhere = ({ features = [] }: VehicleLists, test: (id: number) => boolean): Options => ({
  features: features.filter(({ FeatureID }) => test(FeatureID)),
});

export const allOptions = (lists: VehicleLists) => optionsWhere(lists, () => true);

/** The options of all series of a model. */
export function optionsOfModel({ Feature = [] }: VehicleSeries, lists: VehicleLists) {
  return Feature.length
    ? optionsWhere(lists, (id) => Feature.some(({ FeatureID }) => FeatureID === id))
    : allOptions(lists);
}

/** The options of the one series that fuel, body and capacity name; nothing while they name none. */
export function optionsOfSpecs(specs: VehicleSpecs, lists: VehicleLists): Options | undefined {
  const { series, fuelType, bodyType, engineCapacity } = specs;
  if (!series || !fuelType || !bodyType) return undefined;
  const isPart = (names: string | null | undefined, name: string | null | undefined) =>
    textOf(names)
      .split('/')
      .some((part) => isNamed(part, name));
  const match = series.VehicleSeries?.find(
    (entry) =>
      isPart(entry.FuelType1, fuelType.TypeName) &&
      isPart(entry.BodyType, bodyType.TypeName) &&
      isSameCapacity(entry.EngineCapacity, engineCapacity),
  );
  if (!match) return undefined;
  const ids = (series.Feature ?? []).filter(({ CarSeriesID }) => CarSeriesID === match.SerialNumber);
  const options = optionsWhere(lists, (id) => ids.some(({ FeatureID }) => FeatureID === id));
  return options.features.length ? options : allOptions(lists);
}
