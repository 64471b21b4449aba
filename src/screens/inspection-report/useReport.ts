/*
 * Supplies the inspection report, its scores and whether it is too new to show. A report with at
 * least one field in the params is used as given; otherwise it is requested by the ad's `PostID`.
 */
import { useEffect, useState } from 'react';

import { loadGradixReport } from '@/data/api/services/reports';
import type { RouteParams } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import type { InspectionReport } from '@/data/types';
import { isReportTooNew, outsideScores } from '@/data/utils/inspectionReport';

type Params = NonNullable<RouteParams['TarvInspectionReport']>;

/**
 * Stands in for the report while none has arrived, also after a failure.
 */
const JUST_CREATED: InspectionReport = { AppointmentID: 1, ReportCreationMinutes: 0 };

/** The report from the route's params; requested here if the opener was still loading it. */
export function useReport({ responseObj: ad, gradixReport, ...given }: Params) {
  const viewer = useAppSelector((state) => state.login.loginUser);
  const isGiven = Object.keys(gradixReport ?? {}).length > 0;
  const PostID = isGiven ? undefined : ad?.PostID;
  // Undefined means no answer yet, null an answer without a report.
  const [found, setFound] = useState<InspectionReport | null>();
  const [isFailed, setFailed] = useState(false);

  useEffect(() => {
    if (!PostID || isFailed) return;
    // Set by the cleanup, so an answer arriving after unmounting or for an earlier `PostID` is
    // dropped.
    let isOver = false;
    void loadGradixReport(PostID).then((report) => {
      if (isOver) return;
      if (report === undefined) setFailed(true);
      else setFound(report);
    });
    return () => {
      isOver = true;
    };
  }, [PostID, isFailed]);

  // Covers a given report and an ad without a `PostID`. Nothing is requested, so `isLoading` and
  // `retry` are absent.
  if (!PostID) {
    return {
      gradixReport: gradixReport ?? {},
      reportScores: given.svgReportScoreArray ?? [],
      isTooNew: Boolean(given.isLessThan24Hrs),
    };
  }
  // `retry` only clears the failure; the effect depends on `isFailed` and then requests again.
  return {
    gradixReport: found ?? {},
    reportScores: outsideScores(found?.ReportScores),
    // Until the report's age is known, it is treated as possibly too new to show.
    isTooNew: isReportTooNew(ad ?? {}, found === undefined ? JUST_CREATED : found, viewer),
    isLoading: found === undefined && !isFailed,
    retry: isFailed ? () => setFailed(false) : undefined,
  };
}
