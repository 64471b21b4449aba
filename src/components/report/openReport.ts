/*
 * Opens the inspection report page, mapping the callers' shorter names to the parameter names of
 * the route. `place` is spread last, so what it holds wins; when it is left out, the spread adds
 * nothing.
 */
import { navigate, type RouteParams } from '@/data/navigation';

type Params = NonNullable<RouteParams['TarvInspectionReport']>;
type Shown = {
  ad?: Params['responseObj'];
  seller?: Params['adUserProfileObj'];
  gradixReport?: Params['gradixReport'];
  reportScores?: Params['svgReportScoreArray'];
  isTooNew?: boolean;
};

/** Opens the page of an inspection report. */
export const openReport = (
  { ad, gradixReport, seller, reportScores, isTooNew }: Shown,
  place?: Pick<Params, 'onNewReport' | 'selectedItem'>,
) =>
  navigate('TarvInspectionReport', {
    responseObj: ad,
    gradixReport,
    adUserProfileObj: seller,
    svgReportScoreArray: reportScores,
    isLessThan24Hrs: isTooNew,
    ...place,
  });
