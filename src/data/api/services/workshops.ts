/*
 * Requests for car models and series, workshops, road assistance and finance banks. Lookups built
 * on `answerOrThrow` leave a failure to the caller, while those on `answerOrNothing` give no
 * answer instead. The series requests build on each other: a make's name is first translated to
 * the catalogue's spelling, and a car's identity is then spread over the query fields.
 */
import { apiClient, inspectionApiClient } from '@/data/api/clients';
import type { AnyShape, Shape } from '@/data/api/shape';
import { withQuery } from '@/data/api/query';
import { answerOrNothing, answerOrThrow } from '@/data/api/answers';
import type { FilterOption } from '@/data/filters/types';
import type { Bank } from '@/data/types';
import type { VehicleIdentity } from '@/data/vehicle/identity';
import type { VehicleSeries } from '@/data/vehicle/series';

/**
 * Names and years pass as this type too, so the compiler won't notice when two such arguments are
 * swapped.
 */
type Id = number | string | null | undefined;

// Models and series

export type MakeModels = { models?: FilterOption[]; VehicleGroups?: FilterOption[] };
export type SeriesModels = {
  GroupNames?: { GroupName: string; GroupArabicName?: string | null }[];
  Models?: (FilterOption & { EnglishModelName?: string; ArabicModelName?: string })[];
};

/**
 * `as const` keeps each list a tuple of one entry, as `AnyShape` demands; without it `[{}]` would
 * widen to an array of unknown length and no longer fit.
 */
const MAKE_MODELS = { models: [{}], VehicleGroups: [{}] } as const;

export const getModels = (makeID: Id) =>
  answerOrThrow<MakeModels>('getModels', () =>
    apiClient.get(withQuery('api/Post/GetModelData', { MakeID: makeID }), { shape: MAKE_MODELS }),
  );

export const getSeriesModels = (MakeID: Id) =>
  answerOrThrow<MakeModels>('getSeriesModels', () =>
    apiClient.get(withQuery('api/Post/GetSeriesModelData', { MakeID }), { shape: MAKE_MODELS }),
  );

/**
 * Has no failure handling of its own: `getVehicleSeriesModels` wraps it in `answerOrThrow`.
 * EnglishName must already be in the catalogue's spelling.
 */
const requestSeriesModels = (EnglishName: Id, MakeID: Id, Year: Id, AppID: Id) =>
  apiClient.get<SeriesModels>(
    withQuery('api/VehicleSeries/GetVehicleSeriesModels', { EnglishName, Year, MakeID, AppID }),
    { shape: { GroupNames: [{}], Models: [{}] } },
  );

/** The series catalogue has its own name for make 28. */
export const seriesMakeName = ({ MakeID, MakeName }: FilterOption) =>
  Number(MakeID) === 28 ? 'Mercedes - Benz' : MakeName;

/**
 * For make 28 the query carries EnglishName 'Mercedes - Benz' together with MakeID 28; for other
 * makes it carries their own MakeName. The default `appID` of 1 replaces only undefined, so a null
 * is passed on.
 */
export const getVehicleSeriesModels = (make: FilterOption, year: Id, appID: Id = 1) =>
  answerOrThrow('getVehicleSeriesModels', () =>
    requestSeriesModels(seriesMakeName(make), make.MakeID, year, appID),
  );

/** The engines, bodies and features in which a named car was built. */
export const getSeriesOf = ({ make, year, group, model }: VehicleIdentity) =>
  getVehicleSeries(make && seriesMakeName(make), year, model?.ModelCode, group?.GroupName);

/**
 * The year comes before the model here, unlike in the query. When `getSeriesOf` has no group it
 * passes undefined, which the default turns into null. This request goes through
 * `inspectionApiClient`, not the client used by the others.
 */
export const getVehicleSeries = (MakeName: Id, YearCode: Id, ModelName: Id, GroupName: Id = null) =>
  answerOrThrow<VehicleSeries>('getVehicleSeries', () =>
    inspectionApiClient.get(
      withQuery('api/Report/getVehicleSeries', { MakeName, ModelName, YearCode, GroupName }),
      {
        shape: {
          VehicleSeries: [{}],
          EngineTypes: [{}],
          BodyTypes: [{}],
          EngineCapacity: [{}],
          EngineCodes: [{}],
          Feature: [{}],
          InspectionPricings: [{}],
        },
      },
    ),
  );

// Workshops and road assistance

export const getServiceCities = (service: object) =>
  answerOrThrow<FilterOption[]>('getServiceCities', () =>
    apiClient.post('api/Account/GetServiceCities', service, { shape: [{}] }),
  );

/**
 * Callers must cope with a missing answer as well as with either list being absent.
 */
export const getRoadAssistanceMeta = () =>
  answerOrNothing<{ Services?: FilterOption[]; Cities?: FilterOption[] }>('getRoadAssistanceMeta', () =>
    apiClient.get('api/workshop/getRoadAssistanceMeta', { shape: { Services: [{}], Cities: [{}] } }),
  );

/** The page of a workshop of our own; each has fields that others lack. */
export const getWorkshopProfile = <Profile extends object>(
  ProfileSlug: Id,
  CustomerID: Id,
  shape: Shape<Profile> & AnyShape,
) =>
  answerOrThrow<Profile>('getWorkshopProfile', () =>
    apiClient.get<any>(withQuery('api/Account/getWorkshopProfile', { ProfileSlug, CustomerID }), { shape }),
  );

// Finance

/** `ScreenID`: 1 the car's page, 2 the finance landing, 3 the application. */
export const getFinanceBanks = ({
  BankID,
  CarPrice,
  FirstPayment,
  CarProductionYear,
  PayBackDuration,
  PostID,
  ScreenID,
}: {
  BankID?: Id;
  CarPrice?: Id;
  FirstPayment?: Id;
  CarProductionYear?: Id;
  PayBackDuration?: Id;
  PostID?: Id;
  /**
   * The only field that must be given; the union makes the compiler reject a screen number other
   * than these three.
   */
  ScreenID: 1 | 2 | 3;
}) =>
  answerOrNothing<Bank[]>('getFinanceBanks', () =>
    apiClient.get(
      withQuery('api/Finance/getBanks', {
        BankID,
        CarPrice,
        FirstPayment,
        CarProductionYear,
        PayBackDuration,
        PostID,
        ScreenID,
      }),
      { shape: [{ FinanceBanksData: [{}] }] },
    ),
  );
