/*
 * Builds the request body that publishes an AI listing, and holds the fixed search for a profile's
 * verified cars. The body joins the user's draft with a context of account and case details, and
 * fills the remaining fields with constants. Choices not yet made come out as undefined, which
 * JSON drops, whereas null would be sent. The search is one shared object, so a caller that needs
 * another page or customer should spread it into a new one rather than change it.
 */
import type { EcoDraft } from '@/data/types';

/** What an AI listing carries besides its draft. */
type EcoListingContext = {
  /**
   * Sent twice, as the listing's CustomerID and as its UserID.
   */
  UserID: number | undefined;
  /**
   * Decides only the Language field, 'ar' or 'en'; the draft's texts go out as they are.
   */
  isArabic: boolean;
  contactNumber: string;
  caseID: string;
  /**
   * Without a token, AIPostToken disappears from the JSON body.
   */
  token: string | undefined;
  /** Address of the AI inspection page. */
  link: string;
  personaID?: number;
  conditionTypeID?: number;
};

/** The body that publishes an AI listing; fields without a choice are left out. */
export function getEcoAutoPayload(draft: EcoDraft, context: EcoListingContext) {
  // The defaults apply when the context has no value or undefined for these two; a null would pass
  // through.
  const { UserID, isArabic, personaID = 2, conditionTypeID = 9 } = context;
  // Fuel type 3 has no engine capacity to send, so EnginePowerCC is dropped even if the draft
  // still holds one from an earlier choice.
  const isElectric = draft.fuelType?.ObjectTypeID === 3;
  // Prices are typed as text and sent as numbers: '900' becomes 900. PriceOnRoad goes along only
  // while IsCustomPaid is falsy. For the duty-free currency, price unit 2 means 'JD', and any
  // other value, even none, gives 'USD'.
  return {
    AIPostCaseID: context.caseID,
    AIPostToken: context.token,
    AIPostURL: context.link,
    AdImages: draft.All_Images_Array,
    AdImageslog: [],
    AdUserProfile: {},
    AllowedImages: 37,
    GradixReport: {},
    CardType: 2,
    CityID: draft.cityID,
    ConditionTypeID: conditionTypeID,
    ContactPhoneNumber: context.contactNumber,
    CountryID: 1,
    Currency: 'JD',
    CustomerID: UserID,
    DutyFreePriceCurrency: draft.priceUnit === 2 ? 'JD' : 'USD',
    Description: draft.notes,
    Features: draft.selectedFeatures,
    InspectionTypeID: 7,
    IsAIPost: true,
    IsCustomPaid: draft.IsCustomPaid,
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
    IsPriceHidden: draft.hideCarPrice,
    IsTermsAccepted: false,
    IsVideo360: false,
    Language: isArabic ? 'ar' : 'en',
    Mileage: draft.mileage,
    MileageUnitTypeID: draft.mileageUnitID,
    PersonaID: personaID,
    PostView: {},
    Price: Number(draft.askingPrice),
    PriceOnRoad: draft.IsCustomPaid ? undefined : Number(draft.priceWithoutCustom),
    ReArrangedBit: false,
    RelatedAds: [],
    StatusID: 15,
    UserID,
    // The server's own spellings.
    VehicleFrontEncryptedName: draft.frontImage,
    VehicleIDBackEncryptedName: draft.licenseBackImage,
    VehicleIDFrontEncryptedName: draft.licenseFrontImage,
    VehicleIMileageEncryptedName: draft.mileageImage,
    VehicleLeftEncryptedName: draft.leftImage,
    VehicleReareEncryptedName: draft.backImage,
    VehicleReportScores: [],
    VehicleRightEncryptedName: draft.rightImage,
    WhatsAppNumber: draft.AdMetaData?.WhatsAppNumber ?? null,
    biddingPost: {},
    biddingPosts: [],
    oldIsBidPost: false,
    phoneNumberObject: {},
    selected_location_index: 0,
    whatsappObject: {},
    EnginePowerCC: isElectric ? undefined : draft.engineCapacity,
    FuelTypeID: draft.fuelType?.ObjectTypeID,
    FuelTypeName: draft.fuelType?.TypeName,
    GroupName: draft.group?.GroupName,
    InteriorColorID: draft.interiorColor?.ColorID,
    ExteriorColorID: draft.exteriorColor?.ColorID,
    MakeID: draft.make?.MakeID,
    ModelID: draft.model?.ModelID,
    ModelYearCode: draft.year,
    ReportVin: draft.VIN,
    TransmissionTypeID: draft.transmission?.ObjectTypeID,
    VehicleTypeID: draft.bodyType?.ObjectTypeID,
  };
}

/** The search for the verified cars of a profile page. */
export const VerifiedCarsPayload = {
  Gradix: [],
  OfficeHours: [],
  cities: [],
  colors: [],
  exteriorColors: [],
  interiorColors: [],
  makes: [],
  models: [],
  objectTypes: [],
  searchTags: [],
  Condition_all: false,
  Custom_all: false,
  IsAIPost: false,
  IsAccountLabelVerified: false,
  IsBiddingPage: false,
  IsCustomPaidFilter: false,
  IsNonCustomPaid: false,
  IsNonCustomPaidFilter: false,
  isBodyActive: false,
  isBudgetActive: false,
  isConditionActive: false,
  isCustomActive: false,
  isExteriorColorActive: false,
  isFuelActive: false,
  isInteriorColorActive: false,
  isLocationActive: false,
  isMakeActive: false,
  isMoreFilterActive: false,
  isYearActive: false,
  CustomerID: null,
  IsCustomPaid: null,
  IsVideo360: null,
  RoleID: null,
  IsProfilePage: true,
  isCustomPage: true,
  VerifiedCars: true,
  PageNO: 1,
  StatusID: 38,
  filterCount: 0,
};
