import { answerOrThrow, withLists } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import type { LoginUser } from '@/data/types';
import type { BrevaneVehicle, VehicleHistoryVisit, VisitDetail } from '@/data/types/serviceCentre';

export const loadCars = ({ PhoneNumber }: LoginUser, PageNumber: number) =>
  answerOrThrow(
    'loadCars',
    withLists<{ getvehicles?: BrevaneVehicle[]; TotalCount?: number }>(
      () => apiClient.post('api/workshop/GetWorkshopVehicles', { ContactMobile: PhoneNumber, PageNumber }),
      'getvehicles',
    ),
  );

const carOf = ({ VehicleID, VIN }: BrevaneVehicle) => ({ VehicleID, VIN: VIN || null });

export const loadHistory = (car: BrevaneVehicle, PageNumber: number) =>
  answerOrThrow(
    'loadHistory',
    withLists<{ gethistoryData?: VehicleHistoryVisit[]; TotalCount?: number }>(() => {
      const { VehicleID, VIN } = carOf(car);
      return apiClient.post('api/workshop/GetVehicleHistory', { VehicleID, PageNumber, VIN });
    }, 'gethistoryData'),
  );

export const loadVisit = (
  car: BrevaneVehicle,
  { ServiceDate, IsProfusionData, HistoryDataID }: VehicleHistoryVisit,
) =>
  answerOrThrow(
    'loadVisit',
    withLists<VisitDetail>(
      () =>
        apiClient.post('api/workshop/GetVehicleHistoryParts', {
          ...carOf(car),
          ServiceDate: ServiceDate?.slice(0, 10),
          IsProfusionData,
          HistoryDataID,
        }),
      'PartHistory',
      'RepairsHistory',
    ),
  );
