import type { InspectionReport, PublicAd, SellerProfile } from '@/data/types';

export type InspectionSummaryProps = {
  /** The ad. */
  carObject: PublicAd;
  gradixReport: InspectionReport;
  adUserProfileObj: SellerProfile;
  isLessThan24Hrs?: boolean;
  /** False lets others than the seller see the invitation to an inspection. */
  hideBookAnAppointment?: boolean;
  /** Inside the report itself. */
  inspectionReport?: boolean;
};

/** What opens an inspection report: photos, condition, kind and number. */
export function InspectionSummary(_: InspectionSummaryProps) {
  return null;
}
