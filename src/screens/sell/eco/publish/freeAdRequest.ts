/*
 * Builds the body that publishAd posts for a free ad, from the draft and from what is known about
 * its sender. Values of the car come through adOfCar, photo names from the draft's photos, and the
 * rest is fixed or belongs to the sender. Nothing is read from the store here, so the caller must
 * pass a consistent set: a draft with a car, and a token fetched for the same case ID.
 */
import type { FreeAdDraft } from '@/data/store/ecoListing';
import { adOfCar } from '@/data/vehicle/adFields';

/** Whose ad it is, and the case under which the AI looks at its photos. */
type Sender = {
  /**
   * Goes into the body twice, as UserID and as CustomerID.
   */
  UserID: number | undefined;
  /**
   * A missing number becomes null through the default in freeAdRequest, so the body has null and
   * not undefined.
   */
  WhatsAppNumber?: string | null;
  isArabic: boolean;
  contactNumber: string;
  /**
   * Stays the same when an ad is sent again, so that the server updates that ad and does not add
   * another.
   */
  caseID: string;
  /**
   * publishAd fetches it for this case before each post; the link ends with it too.
   */
  token: string;
  /** Address of the AI inspection page. */
  link: string;
};

/**
 * Also an argument of the token request in publishAd, so the token and the ad name the same
 * persona.
 */
export const PERSONA = 2;

/** The body that publishes a free ad, with its fields in the order of the server's API. */
export function freeAdRequest(
  { car, photos, notes }: Pick<FreeAdDraft, 'car' | 'photos' | 'notes'>,
  { UserID, WhatsAppNumber = null, isArabic, contactNumber, caseID, token, link }: Sender,
) {
  // The ! checks nothing at run time: a draft without a car must not get this far.
  const ad = adOfCar(car!);
  // Without photos the photo names are undefined. A key that ad also has keeps its place in this
  // list, but the spread at the end gives it the value from ad.
  const body = {
    AIPostCaseID: caseID,
    AIPostToken: token,
    AIPostURL: link,
    AdImages: photos?.AdImages,
    AdImageslog: [],
    AdUserProfile: {},
    AllowedImages: 37,
    GradixReport: {},
    CardType: 2,
    CityID: ad.CityID,
    ConditionTypeID: 9,
    ContactPhoneNumber: contactNumber,
    CountryID: 1,
    Currency: 'JD',
    CustomerID: UserID,
    DutyFreePriceCurrency: ad.DutyFreePriceCurrency,
    Description: notes,
    Features: ad.Features,
    InspectionTypeID: 7,
    IsAIPost: true,
    IsCustomPaid: ad.IsCustomPaid,
    IsAdmin: 0,
    IsGradixed: false,
    IsGradixedNew: false,
    IsBidPost: false,
    IsDeclinedNoteAvailable: false,
    IsDeletedNoteAvailable: false,
    IsInstallment: true,
    IsLatestFetched: false,
    IsPendingNoteAvailable: false,
    IsPreOwn: false,
    IsPremium: false,
    IsPriceHidden: ad.IsPriceHidden,
    IsTermsAccepted: false,
    IsVideo360: false,
    Language: isArabic ? 'ar' : 'en',
    Mileage: ad.Mileage,
    MileageUnitTypeID: ad.MileageUnitTypeID,
    PersonaID: PERSONA,
    PostView: {},
    Price: ad.Price,
    PriceOnRoad: ad.PriceOnRoad,
    ReArrangedBit: false,
    RelatedAds: [],
    StatusID: 15,
    UserID,
    VehicleFrontEncryptedName: photos?.VehicleFrontEncryptedName,
    VehicleIDBackEncryptedName: photos?.VehicleIDBackEncryptedName,
    VehicleIDFrontEncryptedName: photos?.VehicleIDFrontEncryptedName,
    VehicleIMileageEncryptedName: photos?.VehicleIMileageEncryptedName,
    VehicleLeftEncryptedName: photos?.VehicleLeftEncryptedName,
    VehicleReareEncryptedName: photos?.VehicleReareEncryptedName,
    VehicleReportScores: [],
    VehicleRightEncryptedName: photos?.VehicleRightEncryptedName,
    WhatsAppNumber,
    biddingPost: {},
    biddingPosts: [],
    oldIsBidPost: false,
    phoneNumberObject: {},
    selected_location_index: 0,
    whatsappObject: {},
    EnginePowerCC: ad.EnginePowerCC,
    FuelTypeID: ad.FuelTypeID,
    FuelTypeName: ad.FuelTypeName,
    GroupName: ad.GroupName,
    InteriorColorID: ad.InteriorColorID,
    ExteriorColorID: ad.ExteriorColorID,
    MakeID: ad.MakeID,
    ModelID: ad.ModelID,
    ModelYearCode: ad.ModelYearCode,
    ReportVin: ad.ReportVin,
    TransmissionTypeID: ad.TransmissionTypeID,
    VehicleTypeID: ad.VehicleTypeID,
  };
  // Fields of the car that are not listed above follow at the end.
  return { ...body, ...ad };
}
