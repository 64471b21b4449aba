import { AD_STATUS } from '@/components/cars/ownAdActions';
import type { GradixDraft } from '@/data/store/gradixListing';
import type { LoginUser, PhotoSlot } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';
import { adOfListing, carOfAd } from '@/data/vehicle/adFields';

import { listingOf } from '../listing';

/** What the last step adds to the draft. */
export type AdNotes = {
  /** HTML. */
  notes: string;
  /** With its dialling code. */
  phoneNumber: string;
  isDraftPost: boolean;
};

type Sender = { user: LoginUser | null; isArabic: boolean };

const hasPicture = ({ imageURI }: PhotoSlot) => imageURI != null;

/** One photo as the server keeps it with its ad. */
type AdImageEntry = Omit<PhotoSlot, 'imageURI' | 'icon' | 'text' | 'thumbnailName' | 'originalName'>;

/** The car's photos in their order, then the licence of an AI ad. */
function adImagesOf(draft: GradixDraft): AdImageEntry[] {
  const { isUsed, isAi, source } = listingOf(draft, undefined);
  const common = { AdImagesLog: [], IsIncluded: false };
  const photos = (draft.carPhotos ?? []).filter(hasPicture).map((slot, OrderBy) => ({
    ...common,
    AIImageTypeID: slot.AIImageTypeID,
    AdImageId: slot.AdImageId,
    EncryptedName: slot.imageURI,
    ThumbnailName: slot.thumbnailName,
    IsGradixImage: isUsed && isFlagSet(slot.IsGradixImage),
    IsPrimaryImage: OrderBy === 0,
    OrderBy,
    PostID: slot.PostID,
    OriginalName: null,
  }));
  const licence = (isAi ? (draft.licensePhotos ?? []) : []).filter(hasPicture).map((slot) => ({
    ...common,
    AIImageTypeID: slot.AIImageTypeID,
    AdImageId: slot.AdImageId,
    EncryptedName: slot.imageURI,
    ThumbnailName: slot.ThumbnailName,
    IsGradixImage: false,
    IsPrimaryImage: false,
    OrderBy: null,
    PostID: source?.PostID,
    OriginalName: slot.OriginalName,
  }));
  return [...photos, ...licence];
}

/** The lists of an ad's report, each with the name that the inspection service gives it. */
export const REPORT_LISTS = {
  ReportGallery: 'ReportGallery',
  ReportHistory: 'ReportHistory',
  ReportImageMarkers: 'ImageMarkers',
  ReportNotes: 'ReportNotes',
  ReportRecords: 'Records',
  ReportScores: 'ReportScore',
  ReportSheetColumns: 'ReportSheetColumn',
  ReportSheetSummary: 'ReportSheetSummary',
  ReportAccidentMarkers: 'AccidentMarkers',
};

type Fields = Record<string, any> | null | undefined;

/** An inspected car has the lists beside its report; an ad being edited may have them only inside it. */
function reportOf(car: Fields, report: Fields) {
  const lists = Object.entries(REPORT_LISTS).map(([name, serviceName]) => [
    name,
    car?.[serviceName] ?? car?.[name] ?? report?.[name] ?? [],
  ]);
  return { ...report, ...Object.fromEntries(lists) };
}

/** An edited ad keeps the name and street of its location, unless the seller chose another one. */
function keptLocation({ carDetails, listedCar: ad, adMeta }: GradixDraft) {
  const chosen = carDetails?.place;
  const before = carOfAd(ad ?? {}, adMeta ?? {}).place;
  const fields = ['EncryptedLink', 'LocationName', 'StreetAddress'] as const;
  const isMoved = chosen && fields.some((field) => chosen[field] !== before?.[field]);
  return isMoved ? {} : { StreetAddress: ad?.StreetAddress, LocationName: ad?.LocationName };
}

/** The ad that this save changes; a new one has none. */
export function savedPostID(draft: GradixDraft) {
  const earlier = draft.formerAd?.PostID;
  return draft.isEdit ? (draft.listedCar?.PostID ?? earlier) : earlier;
}

/** The covers and colours that a dealership's new car has besides. */
function dealershipFields({ carDetails, coverImages }: GradixDraft) {
  const [web, mobile] = coverImages ?? [];
  return {
    ModelColors: carDetails?.offeredColors.map((color) => ({ ...color, IsChecked: true })),
    WebCoverImageEncryptedName: web?.imageURI,
    WebCoverImageOriginalName: web?.originalName,
    MobileCoverImageEncryptedName: mobile?.imageURI,
    MobileCoverImageOriginalName: mobile?.originalName,
  };
}

/** The body that saves the draft's ad; fields without a value are left out of it. */
export function saveAdRequest(draft: GradixDraft, last: AdNotes, { user, isArabic }: Sender) {
  const car = draft.carDetails!;
  const ad = adOfListing(car);
  const { isEdit, isAi, isUsed, isDealership, source } = listingOf(draft, user?.RoleID);
  const UserID = user?.UserID;
  const PostID = savedPostID(draft);
  return {
    ...ad,
    AdImages: adImagesOf(draft),
    AllowedImages: isAi ? 37 : 30,
    GradixReport: reportOf(draft.listedCar, isEdit ? draft.listedCar?.GradixReport : source),
    AIPostCaseID: source?.AIPostCaseID,
    AIPostURL: source?.AIPostURL,
    GradixSerialNumber: isEdit ? source?.GradixSerialNumber : source?.SerialNumber,
    CarInspectionScore: isEdit ? source?.CarInspectionScore : source?.FinalScore,
    CarTypeName: null,
    CardType: 2,
    ConditionTypeID: isEdit ? source?.ConditionTypeID : isUsed ? 9 : 8,
    ContactPhoneNumber: last.phoneNumber,
    CountryID: isEdit ? source?.CountryID : 1,
    Currency: 'JD',
    CustomerID: UserID,
    Description: last.notes,
    ...(ad.EnginePowerCC !== undefined && { EnginePowerCC: Number(ad.EnginePowerCC) }),
    ...(isEdit && keptLocation(draft)),
    GroupName: ad.GroupName ?? '',
    InspectionDate: isUsed ? source?.InspectionDate : null,
    InspectionTypeID: isUsed ? 6 : 7,
    IsAIPost: draft.isAi,
    IsAdmin: 0,
    IsActive: source?.IsActive,
    IsGradixed: draft.isUsed,
    IsGradixedNew: !!draft.isGradixedNewCar || (isEdit && isFlagSet(source?.IsGradixedNew)),
    IsDeclinedNoteAvailable: false,
    IsDeletedNoteAvailable: false,
    IsInstallment: true,
    IsLatestFetched: draft.formerAd?.PostID != null,
    IsPendingNoteAvailable: false,
    IsPremium: false,
    IsTermsAccepted: true,
    IsVideo360: false,
    Language: isArabic ? 'ar' : 'en',
    Mileage: Number(ad.Mileage),
    ModelTrim: source?.ModelTrim,
    PackageID: 2,
    PersonaID: 2,
    PostView: {},
    ReArrangedBit: false,
    RelatedAds: [],
    ReportDetailID: source?.ReportDetailID,
    ReportPackageArabicName: source?.PackageArabicName,
    ReportPackageEnglishName: source?.PackageEnglishName,
    ReportPackageID: 1,
    ReportStatus: source?.ReportStatus,
    ReportVin: isAi ? car.vin : draft.vin,
    SellRequestID: 0,
    StatusID: last.isDraftPost ? AD_STATUS.draft : AD_STATUS.pending,
    UserID,
    VehicleReportScores: [],
    WhatsAppNumber: isEdit ? source?.WhatsAppNumber : last.phoneNumber,
    ...(PostID != null && { ModifiedBy: UserID, PostID }),
    ...(isDealership && !isUsed && dealershipFields(draft)),
  };
}
