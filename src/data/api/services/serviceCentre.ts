/*
 * Reads a customer's workshop cars, then the visits of one car, then the details of one visit.
 * Each step feeds the next: a car row goes into the history request, and that car with one of its
 * visits into the parts request. The first two are loaded page by page.
 */
import { answerOrThrow } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import type { LoginUser } from '@/data/types';
import type { BrevaneVehicle, VehicleHistoryVisit, VisitDetail } from '@/data/types/serviceCentre';

export const loadCars = ({ PhoneNumber }: LoginUser, PageNumber: number) =>
  answerOrThrow<{ getvehicles?: BrevaneVehicle[]; TotalCount?: number }>('loadCars', () =>
    apiClient.post(
      'api/workshop/GetWorkshopVehicles',
      { ContactMobile: PhoneNumber, PageNumber },
      { shape: { getvehicles: [{}] } },
    ),
  );

/**
 * An empty or absent VIN goes out as null, in the history and the visit request alike.
 */
const carOf = ({ VehicleID, VIN }: BrevaneVehicle) => ({ VehicleID, VIN: VIN || null });

export const loadHistory = (car: BrevaneVehicle, PageNumber: number) =>
  answerOrThrow<{ gethistoryData?: VehicleHistoryVisit[]; TotalCount?: number }>('loadHistory', () => {
    const { VehicleID, VIN } = carOf(car);
    return apiClient.post(
      'api/workshop/GetVehicleHistory',
      { VehicleID, PageNumber, VIN },
      { shape: { gethistoryData: [{}] } },
    );
  });

/**
 * A ServiceDate of '2024-05-01T09:30:00' is sent as '2024-05-01'; an empty or absent one goes out
 * as it came.
 */
export const loadVisit = (
  car: BrevaneVehicle,
  { ServiceDate, IsProfusionData, HistoryDataID }: VehicleHistoryVisit,
) =>
  answerOrThrow<VisitDetail>('loadVisit', () =>
    apiClient.post(
      'api/workshop/GetVehicleHistoryParts',
      {
        ...carOf(car),
        ServiceDate: ServiceDate && String(ServiceDate).slice(0, 10),
        IsProfusionData,
        HistoryDataID,
      },
      { shape: { PartHistory: [{}], RepairsHistory: [{}] } },
    ),
  );
