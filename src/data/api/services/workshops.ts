import { apiClient, inspectionApiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { answerOrNothing, answerOrThrow, listOf, withLists } from '@/data/api/answers';
import type { FilterOption } from '@/data/filters/types';
import type { Bank } from '@/data/types';
import type { VehicleIdentity } from '@/data/vehicle/identity';
import type { VehicleSeries } from '@/data/vehicle/series';

type Id = number | string | null | undefined;

// Models and series

export type MakeModels = { models?: FilterOption[]; VehicleGroups?: FilterOption[]; [field: string]: any };
export type SeriesModels = {
  GroupNames?: { GroupName: string }[];
  Models?: FilterOption[];
  [field: string]: any;
};

export const GetModelsData = (makeID: Id) =>
  answerOrThrow<MakeModels>('GetModelsData', () =>
    apiClient.get(withQuery('api/Post/GetModelData', { MakeID: makeID })),
  );

export const GetSeriesModelsData = (MakeID: Id) =>
  answerOrThrow<MakeModels>('GetSeriesModelsData', () =>
    apiClient.get(withQuery('api/Post/GetSeriesModelData', { MakeID })),
  );

const requestSeriesModels = (EnglishName: Id, MakeID: Id, Year: Id, AppID: Id) =>
  apiClient.get<SeriesModels>(
    withQuery('api/VehicleSeries/GetVehicleSeriesModels', { EnglishName, Year, MakeID, AppID }),
  );

/** The series catalogue has its own name for make 28. */
export const seriesMakeName = ({ MakeID, MakeName }: FilterOption) =>
  Number(MakeID) === 28 ? 'Mercedes - Benz' : MakeName;

export const GetVehicleSeriesModelsApi = (make: FilterOption, year: Id, appID: Id = 1) =>
  answerOrThrow('GetVehicleSeriesModelsApi', () =>
    requestSeriesModels(seriesMakeName(make), make.MakeID, year, appID),
  );

export const GetVehicleSeriesModels = (englishName: Id, makeID: Id, year: Id) =>
  answerOrNothing('GetVehicleSeriesModels', () => requestSeriesModels(englishName, makeID, year, 1));

/** The engines, bodies and features in which a named car was built. */
export const getSeriesOf = ({ make, year, group, model }: VehicleIdentity) =>
  GetVehicleSeriesApi(make && seriesMakeName(make), year, model?.ModelCode, group?.GroupName);

export const GetVehicleSeriesApi = (MakeName: Id, YearCode: Id, ModelName: Id, GroupName: Id = null) =>
  answerOrThrow(
    'GetVehicleSeriesApi',
    withLists<VehicleSeries>(
      () =>
        inspectionApiClient.get(
          withQuery('api/Report/getVehicleSeries', { MakeName, ModelName, YearCode, GroupName }),
        ),
      'VehicleSeries',
      'EngineTypes',
      'EngineCapacity',
      'EngineCodes',
      'Feature',
    ),
  );

// Workshops and road assistance

export const getServiceCities = (service: object) =>
  answerOrThrow<FilterOption[]>(
    'getServiceCities',
    listOf(() => apiClient.post('api/Account/GetServiceCities', service)),
  );

export const roadAssistanceMeta = () =>
  answerOrNothing<{ Services?: FilterOption[]; Cities?: FilterOption[] }>('roadAssistanceMeta', () =>
    apiClient.get('api/workshop/getRoadAssistanceMeta'),
  );

export const GetWorkshopProfile = (ProfileSlug: Id, CustomerID: Id) =>
  answerOrThrow('GetWorkshopProfile', () =>
    apiClient.get(withQuery('api/Account/getWorkshopProfile', { ProfileSlug, CustomerID })),
  );

// Appointments at the service centre

export const GetMyAppointments = (query: object) =>
  answerOrThrow('GetMyAppointments', () => apiClient.post('api/workshop/getAppointmentForCustomer', query));

/** The request's own failure reaches the caller, unlogged. */
export const UpdateAppointment = async (appointment: object) =>
  (await apiClient.post('api/workshop/UpdateAppointment', appointment)).data;

export const DeleteAppointment = (appointment: object) =>
  answerOrThrow('DeleteAppointment', () => apiClient.post('api/workshop/DeleteAppointment', appointment));

// Finance

/** `ScreenID`: 1 the car's page, 2 the finance landing, 3 the application. */
export const getFinanceBanksDetail = ({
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
  ScreenID: 1 | 2 | 3;
}) =>
  answerOrNothing<Bank[]>(
    'getFinanceBanksDetail',
    listOf(() =>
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
      ),
    ),
  );
