import { answerOrNothing, apiCall } from '@/data/api/answers';
import { inspectionApiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import type { CarFeature } from '@/data/types';

/** The report that a short link names. */
export const findReportByCode = (ReportHashCode: string) =>
  answerOrNothing<{ VIN?: string; SerialNumber?: string }>('findReportByCode', () =>
    inspectionApiClient.get(
      withQuery('api/Report/ValidateReportHashCode', { VIN: null, ReportHashCode, SerialNumber: null }),
    ),
  );

/** The maker's data of a brand-new car. */
export const findNewCar = (VIN: string) =>
  apiCall<{ vehicleInfo?: object | null; ReportFeatures?: CarFeature[] }>(() =>
    inspectionApiClient.get(withQuery('api/CarSale/GetVehcileByVIN', { VIN }), {
      shape: { vehicleInfo: {}, ReportFeatures: [{}] },
    }),
  );
