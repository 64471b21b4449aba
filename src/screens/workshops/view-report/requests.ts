/*
 * Requests the initial report by VIN and serial number and passes the answer through
 * `answerOrThrow`, so that the screen gets a typed report.
 */
import { answerOrThrow } from '@/data/api/answers';
import { inspectionApiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';

import type { InitialReport } from './initialReport';

/**
 * In the shape, `Notes` allows null beside a list, because `readReport` treats null as a report
 * without a result.
 */
export const loadInitialReport = (VIN: string, SerialNumber: string, LoggedUserID?: number | string | null) =>
  answerOrThrow<InitialReport>('loadInitialReport', () =>
    inspectionApiClient.get(
      withQuery('api/Report/Get50PointGradixPublicReport', { VIN, SerialNumber, LoggedUserID }),
      {
        shape: {
          VehicleReportObj: { VehicleInfoObj: {}, ReportDetailObj: {}, Notes: [{}, null] },
          ObjectTypes: [{}],
        },
      },
    ),
  );
