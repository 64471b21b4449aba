import type { FreeAdDraft } from '@/data/store/ecoListing';
import { adOfCar } from '@/data/vehicle/adFields';

/** Whose ad it is, and the case under which the AI looks at its photos. */
type Sender = {
  UserID: number | undefined;
  WhatsAppNumber?: string | null;
  isArabic: boolean;
  contactNumber: string;
  caseID: string;
  token: string;
  /** Address of the AI inspection page. */
  link: string;
};

export const PERSONA = 2;

/** The body that publishes a free ad. */
export const freeAdRequest = (
  { car, photos, notes }: Pick<FreeAdDraft, 'car' | 'photos' | 'notes'>,
  { UserID, WhatsAppNumber = null, isArabic, contactNumber, caseID, token, link }: Sender,
) => ({
  ...adOfCar(car!),
  ...photos,
  AIPostCaseID: caseID,
  AIPostToken: token,
  AIPostURL: link,
  AdImageslog: [],
  AdUserProfile: {},
  AllowedImages: 37,
  GradixReport: {},
  CardType: 2,
  ConditionTypeID: 9,
  ContactPhoneNumber: contactNumber,
  CountryID: 1,
  Currency: 'JD',
  CustomerID: UserID,
  Description: notes,
  InspectionTypeID: 7,
  IsAIPost: true,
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
  IsTermsAccepted: false,
  IsVideo360: false,
  Language: isArabic ? 'ar' : 'en',
  PersonaID: PERSONA,
  PostView: {},
  ReArrangedBit: false,
  RelatedAds: [],
  StatusID: 15,
  UserID,
  VehicleReportScores: [],
  WhatsAppNumber,
  biddingPost: {},
  biddingPosts: [],
  oldIsBidPost: false,
  phoneNumberObject: {},
  selected_location_index: 0,
  whatsappObject: {},
});
