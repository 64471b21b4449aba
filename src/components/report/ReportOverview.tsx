import type { InspectionReport, PublicAd, ReportScore, SellerProfile } from '@/data/types';

/** A section of the report, as `TarvInspectionReport` opens on it. */
export type ReportSectionItem = { id: number; name: string; icon?: React.ReactNode };

export type ReportOverviewProps = {
  gradixReport?: InspectionReport | null;
  svgReportScoreArray: ReportScore[];
  responseObj?: PublicAd;
  adUserProfileObj?: SellerProfile;
  isLessThan24Hrs?: boolean;
  /** Inside a report that shows the section itself, through `setMenuItem`. */
  onNewReport?: boolean;
  setMenuItem?: (item: ReportSectionItem) => void;
};

/** The report's sections with a verdict on each. */
export function ReportOverview(_: ReportOverviewProps) {
  return null;
}
