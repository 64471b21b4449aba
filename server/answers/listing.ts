import { makes, years } from '../data/catalogue';
import { featureCategories, features } from '../data/features';
import { bodyTypes, exteriorColors, fuelTypes, transmissionTypes } from '../data/options';
import { cities } from '../data/places';
import { inspectionReport } from '../data/reports';
import type { User } from '../data/users';
import type { World } from '../world';

/** The report behind a private link, which ends in its number. */
function linkedReport(world: World, number: string) {
  const ad = [...world.ads.values()].find((other) => other.GradixSerialNumber === number);
  if (!ad) return null;
  const { ReportSheetColumns, ReportScores, ...report } = inspectionReport(ad);
  const { ReportGallery, ReportNotes, ReportImageMarkers, ReportRecords, ...GradixReportObj } = report;
  return {
    GradixReportObj,
    ReportSheetColumn: ReportSheetColumns,
    ReportScore: ReportScores,
    ReportGallery,
    ReportNotes,
    ReportImageMarkers,
    ReportRecords,
  };
}

/** The lists of the forms that make an ad, with what they need of the user's account. */
export function listingLists(world: World, user: User | null, privateUrl?: string | null) {
  return {
    StatusID: user?.StatusID ?? null,
    WhatsAppNumber: user?.WhatsAppNumber ?? '',
    /** From this price on companies may hide it. */
    HiddenPrice: 50_000,
    makes,
    years,
    cities,
    colors: exteriorColors,
    objectTypes: [...bodyTypes, ...fuelTypes, ...transmissionTypes],
    features,
    featureCategories,
    CarSources: [
      { ObjectTypeID: 301, TypeName: 'Agency', TypeArabicName: 'وكالة' },
      { ObjectTypeID: 302, TypeName: 'Import', TypeArabicName: 'استيراد' },
      { ObjectTypeID: 303, TypeName: 'Free zone', TypeArabicName: 'منطقة حرة' },
    ],
    UserLocation: user?.Locations ?? [],
    GradixReportData: user && privateUrl ? linkedReport(world, privateUrl) : null,
  };
}
