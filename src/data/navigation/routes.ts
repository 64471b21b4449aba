import type { PickerID, ScreenID } from '@/data/constants';
import type { CarPageItem, PublicAd, ReportScore, SellerProfile } from '@/data/types/carPage';
import type { ComparisonRow } from '@/data/types/comparison';
import type { ArticleItem } from '@/data/types/content';
import type { Bank } from '@/data/types/finance';
import type { ImageViewObj } from '@/data/types/media';
import type { Country } from '@/data/types/meta';
import type { GarageCar, PartItem, PartPopup, PartsCategory, PaymentMethod } from '@/data/types/parts';
import type { DirectoryProfile } from '@/data/types/profiles';
import type { ServiceProvider } from '@/data/types/providers';
import type { BookedCar } from '@/data/types/inspections';
import type { InspectionReport } from '@/data/types/report';

/** A company as its opener knows it; links know no more than the slug. */
type CompanyTarget = {
  item: Partial<Omit<DirectoryProfile, 'TotalAds' | 'ProfileSlug'>> & {
    ProfileSlug?: string | null;
    TotalAds?: number | null;
    deepLink?: boolean;
  };
  screenID?: ScreenID;
};

/** The page of the inspection workshop or of the service centre, and its tab; or a directory's entry. */
type WorkshopTarget = { ProfileSlug?: string | null; TabID?: number | null; item?: WorkshopTarget };

/**
 * Parameters of every route. The owner of a screen keeps its line exact;
 * `src/app/navigation/screens.ts` maps the same names to lazily loaded screens.
 */
export type RouteParams = {
  Splash: undefined;
  TutorialStack: undefined;
  LanguageSelection: undefined;
  TutorialSlider: undefined;
  BottomTabs: undefined;
  Buy: { screenID?: ScreenID; filterLink?: boolean; deepLink?: boolean } | undefined;
  More: undefined;
  Notifications: undefined;
  SuccessMessageScreen:
    { title?: string; message?: string; hideHomeButton?: boolean; isOrderSuccess?: boolean } | undefined;
  WebViewScreen: { url?: string } | undefined;
  AnimatedImageView: { imageViewObj: ImageViewObj };
  Filters:
    | {
        /** The list that asks: what can be filtered, and what is called when the choices are applied. */
        filterObj?: { screenID?: ScreenID; onRefresh?: () => void };
        /** The section to open, with `filterPress`. */
        filterId?: PickerID;
        filterPress?: boolean;
      }
    | undefined;
  FreeZone: { deepLink?: boolean } | undefined;
  Dealership: { deepLink?: boolean; obj?: CompanyTarget } | undefined;
  ShowRoom: { deepLink?: boolean; obj?: CompanyTarget } | undefined;
  DealershipScreen: { obj: CompanyTarget };
  ShowroomScreen: { obj: CompanyTarget };
  ViewCarDetail:
    | {
        item?: CarPageItem;
        /** Where the car was opened. */
        screenID?: ScreenID;
        /** Back to an earlier car of the chain. */
        backHandler?: boolean;
        /** Reloads the own profile that opened the page. */
        onRefresh?: () => void;
        nextData?: PublicAd[];
        /** A step to the next or previous car. */
        isNext?: boolean;
      }
    | undefined;
  Login: { bankID?: number; isFromFinance?: boolean; fromScreenID?: ScreenID } | undefined;
  AuthStack: { bankID?: number; isFromFinance?: boolean; fromScreenID?: ScreenID } | undefined;
  WhatsAppVerification: {
    /** The number, or the user name of a password account, to show. */
    phoneNumber: string;
    /** The account whose phone is to be confirmed; without it a code signs the number in. */
    phoneVerificationObj?: { PhoneNumber: string; Id: string | number; Language: 'en' };
    isFromFinance?: boolean;
    fromScreenID?: ScreenID;
  };
  Register: { phoneNumber?: string; country?: Country | null; fromScreenID?: ScreenID } | undefined;
  RegisterWhatsAppAuthentication: {
    phoneVerificationObj: { Id: string | number; Language: 'ar' | 'en'; PhoneNumber: string; isEmail: false };
    isFromLoginSignup: true;
    fromScreenID?: ScreenID;
  };
  OtpAuthentication: {
    /** A national number or an e-mail address, and the recovery's id. */
    typedValue: { phoneNumber?: string | null; email?: string | null; Id: string | number };
  };
  /** The accepted code and the account that it belongs to. */
  UpdatePassword: { Reset_token: string; UserIDToken: string | number };
  Home: undefined;
  Articles: undefined;
  Offers: undefined;
  ArticleDetail: { item?: ArticleItem } | undefined;
  OfferDetailPage: { item?: ArticleItem } | undefined;
  /** Without an address the web site's own page. */
  AboutUs: { url?: string; title?: string } | undefined;
  ContactUs: undefined;
  CarComparison: undefined;
  /** The rows of a comparison, or the id of one that is still to be loaded. */
  ComparisonList:
    | { featuresArray?: ComparisonRow[]; deepLink?: boolean; comparisonID?: string; fromSlider?: number }
    | undefined;
  Sell: undefined;
  EcoDescription: undefined;
  ProDescription: undefined;
  EcoDetailForm: undefined;
  EcoGalleryForm: undefined;
  EcoOptionsForm: undefined;
  ProCarForm: undefined;
  TarvInspectionReport:
    | {
        /** The ad. */
        responseObj?: PublicAd;
        /** Empty while it is on its way. */
        gradixReport?: InspectionReport | null;
        adUserProfileObj?: SellerProfile;
        isLessThan24Hrs?: boolean;
        /** What colours the drawing of the car. */
        svgReportScoreArray?: ReportScore[];
        /** The section to open on, when `onNewReport` is false. */
        selectedItem?: { id?: number };
        onNewReport?: boolean;
      }
    | undefined;
  GradixReport:
    | {
        privateUrl?: string;
        reportSummary?: boolean;
        IsUsed?: boolean;
        VINNumber?: string;
        reportNo?: string;
      }
    | undefined;
  GradixCarDetail: { isForUpdateReport?: boolean } | undefined;
  GradixPhotos: undefined;
  GradixCarNotes: undefined;
  BookAnAppointment: { isFromPrivateProfile?: boolean; miniCarObj?: BookedCar } | undefined;
  ViewReport: { VINNumber?: string; reportNo?: string; userAccountID?: string | number } | undefined;
  /** `booked`: the answer to a booking that was just made elsewhere. */
  GradixWorkshop: { obj?: WorkshopTarget; deepLink?: boolean; booked?: string } | undefined;
  /** `isFromPackages`: 1 after publishing an ad, 2 after saving a draft. */
  DealershipPrivateProfile: { isFromPackages?: 1 | 2 | boolean } | undefined;
  IndividualProfile: { isFromPackages?: 1 | 2 | boolean } | undefined;
  ShowroomPrivateProfile: { TabID?: number; isFromPackages?: 1 | 2 | boolean } | undefined;
  Finance: undefined;
  FinanceCalculator: undefined;
  Insurance: { isFromDetailScreen?: boolean } | undefined;
  FinanceCustomerInformation:
    | {
        /** Text when a link or a banner gives it. */
        bankID?: number | string | null;
        /** The bank as the finance page, or the car's page, has it. */
        bankData?: Bank;
        data?: Bank;
        carPriceData?: PublicAd;
        /** The car's price stays as it is. */
        isFromDetailsScreen?: boolean;
        /** Years. */
        paybackDuration?: number;
      }
    | undefined;
  SimpleFinance:
    | {
        priceData?: PublicAd;
        adUserProfileObj?: SellerProfile;
        bankID?: number | null;
        /** The request goes to no bank in particular. */
        isFromDetailScreen?: boolean;
      }
    | undefined;
  /** `carData`: the car whose make is a filter already. */
  Workshops: { carData?: GarageCar; deepLink?: boolean; workshopID?: string; filters?: boolean } | undefined;
  WorkshopDetail: { detailItem: ServiceProvider };
  ChargingStations:
    | {
        deepLink?: boolean;
        stationID?: string;
        filters?: boolean;
        openStation?: boolean;
        IsNearMe?: boolean;
      }
    | undefined;
  ChargingStationDetail: { detailItem: ServiceProvider };
  RoadAssistance:
    | {
        deepLink?: boolean;
        RoadAssistanceID?: string;
        filters?: boolean;
        openStation?: boolean;
        sliderNav?: boolean;
      }
    | undefined;
  RoadAssistanceDetail: { detailItem: ServiceProvider };
  ServiceCenter: undefined;
  BrevaneDetail: { obj?: WorkshopTarget; deepLink?: boolean } | undefined;
  PartsCarSearch: { TabID?: number } | undefined;
  PartsMainCategories: undefined;
  PartsSubCategories:
    | {
        SubCategories?: PartsCategory[];
        MainCategory?: PartsCategory;
        headerName?: string;
        SSNNumber?: string | number;
      }
    | undefined;
  PartsListing:
    | {
        headerName?: string;
        category?: PartsCategory;
        /** Absent shows the buttons that put a part in the cart; null and false hide them. */
        IsShowCart?: boolean | null;
        isFromServices?: boolean;
        familyName?: string;
        SSNNumber?: string | number;
      }
    | undefined;
  CartListing: undefined;
  PaymentTabScreen: { yourBalance?: number } | undefined;
  PaymentDetails: { vendor?: PaymentMethod } | undefined;
  BodyParts: { category?: PartsCategory; headerName?: string } | undefined;
  BodyPartsListing:
    | {
        parts?: PartItem[];
        MainCategory?: PartsCategory;
        IsShowCart?: boolean | null;
        PartPopup?: PartPopup | null;
      }
    | undefined;
  TyresDetail: { headerName?: string; category?: PartsCategory } | undefined;
  TyresListing:
    { category?: PartsCategory; IsShowCart?: boolean | null; PartPopup?: PartPopup | null } | undefined;
};

export type RouteName = keyof RouteParams;

/** What a screen is given: `function InsuranceScreen({ route }: ScreenProps<'Insurance'>)`. */
export type ScreenProps<Name extends RouteName> = {
  route: { key: string; name: string; params: RouteParams[Name] };
};

export const TAB_NAMES = ['Home', 'Buy', 'Sell', 'Offers', 'More'] as const;
export type TabName = (typeof TAB_NAMES)[number];
