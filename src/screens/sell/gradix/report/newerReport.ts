/*
 * Builds a new ad record from an ad and a newer inspection of its car. withNewerReport spreads the
 * ad first and lays the report's values over it, so the order of the entries decides which value
 * wins. What the report does not replace, such as the PostID, stays with the ad. The photos are
 * put together in photosOf.
 */
import type { AdImage, PostRecord } from '@/data/types';
import { isFlagOff, textOf } from '@/data/utils/values';
import { adOfReport } from '@/data/vehicle/adFields';

import { isReportedPaid } from '../details/knownCar';
import { REPORT_LISTS } from '../saving/saveAdRequest';

/** The inspection service's response: a report's header beside its lists. */
export type InspectedCar = PostRecord & Record<string, any>;

/**
 * Limits the inspection's photos only; the seller's own are added on top of it.
 */
const MOST_PHOTOS = 30;
const FREE_ZONE = 17;
const AMMAN = 1;
const TRANSMISSIONS: Record<string, number | undefined> = { Automatic: 10, Manual: 11 };
const OTHER_TRANSMISSION = 21;

/** The photos of the new inspection, then the seller's own. */
function photosOf(ad: PostRecord, car: InspectedCar): AdImage[] {
  // A photo without the flag is dropped like one of the old inspection; only a flag that is
  // plainly off marks the seller's own.
  const own = (ad.AdImages ?? []).filter(({ IsGradixImage }) => isFlagOff(IsGradixImage));
  // OrignalName is the response's spelling and is stored as OriginalName. Only the first photo
  // becomes the primary one.
  const inspected = ((car.Gallery ?? []) as (AdImage & { OrignalName?: string })[])
    .slice(0, MOST_PHOTOS)
    .map(({ EncryptedName, OrignalName }, index) => ({
      EncryptedName,
      OriginalName: OrignalName,
      IsGradixImage: true,
      ...(index === 0 && { IsPrimaryImage: true }),
    }));
  return [...inspected, ...own];
}

/** An ad with a newer report of its car in place of the old one. */
export function withNewerReport(ad: PostRecord, car: InspectedCar): PostRecord {
  // Callers must make sure that the response has a report: without one, the reads below throw.
  const report: Record<string, any> = car.GradixReportObj!;
  // For GradixReport, under the ad's names; a list that the response lacks is undefined here but
  // an empty array in saved.
  const lists = Object.entries(REPORT_LISTS).map(([name, serviceName]) => [name, car[serviceName]]);
  // Saving prefers the lists beside the report, so those of the old report must be replaced too.
  const saved = Object.values(REPORT_LISTS).map((serviceName) => [serviceName, car[serviceName] ?? []]);
  const { Inventory } = car;
  const IsCustomPaid = isReportedPaid(report);
  // ' *Sport-* ' becomes 'Sport'. A trim of '0' counts as none and is saved as undefined, which
  // also removes the old ad's trim.
  const trim = textOf(report.ModelTrim).trim().replace(/[*-]/g, '');
  const renewed: PostRecord & Record<string, unknown> = {
    ...ad,
    ...adOfReport(report),
    ...Object.fromEntries(saved),
    GradixReport: { ...report, ...Object.fromEntries(lists) },
    GradixSerialNumber: report.SerialNumber,
    ReportDetailID: report.ReportDetailID,
    GradixReportURL: report.PackageReportURL,
    Features: car.ReportFeatures,
    ...(Inventory && {
      InventoryID: Inventory.InventoryID,
      SpinCode: Inventory.SpinCode,
      SpinUrlImage: Inventory.SpinUrlImage,
      SpinUrlVideo: Inventory.SpinUrlVideo,
      IsVideo360: true,
    }),
    IsCustomPaid,
    CityID: report.BranchID === 2 || !IsCustomPaid ? FREE_ZONE : AMMAN,
    InspectionDate: report.InspectionDate,
    DetailedReportURL: report.DetailedReportURL,
    BriefReportURL: report.BriefReportURL,
    PackageReportURL: report.PackageReportURL,
    ReportStatus: report.ReportStatus,
    ReportPackageArabicName: report.PackageArabicName,
    ReportPackageEnglishName: report.PackageEnglishName,
    ReportPackageID: report.PackageID,
    CarInspectionScore: report.FinalScore,
    IsGradixed: true,
    IsGradixedNew: false,
    AdImages: photosOf(ad, car),
    ModelTrim: trim === '0' ? undefined : trim,
    VehicleTypeName: report.BodyTypeName,
    TransmissionTypeID: TRANSMISSIONS[report.Transmission] ?? OTHER_TRANSMISSION,
    InspectionTypeID: 6,
    ReportVin: report.VIN,
    CarTypeName: report.CategoryName,
    IsLatestFetched: true,
  };
  return renewed;
}
