import type { AiReport, PagePicture, PublicAd, ReportScore, SellerProfile } from '@/data/types';

export type AiInspectionSectionProps = {
  /** The findings; empty when no damage was found, and until the report is there. */
  scoresArray: ReportScore[];
  /** An empty record until the report is there. */
  CaseDamageReport: AiReport['CaseDamageReport'];
  responseObj: PublicAd;
  vehicleTypeId?: number;
  adUserProfileObj: SellerProfile;
  /** The ad's first picture. */
  adImage: PagePicture | null;
};

export function AiInspectionSection(_: AiInspectionSectionProps) {
  return null;
}
