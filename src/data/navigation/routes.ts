import type { PickerID, ScreenID } from '@/data/constants';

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
  Buy: { screenID?: any; filterLink?: any; deepLink?: any } | undefined;
  More: undefined;
  Notifications: undefined;
  SuccessMessageScreen:
    { title?: string; message?: string; hideHomeButton?: boolean; isOrderSuccess?: boolean } | undefined;
  WebViewScreen: { url?: any } | undefined;
  AnimatedImageView: { imageViewObj?: any } | undefined;
  Filters:
    | {
        /** The list that asks: what can be filtered, and what is called when the choices are applied. */
        filterObj?: { screenID?: ScreenID; onRefresh?: () => void };
        /** The section to open, with `filterPress`. */
        filterId?: PickerID;
        filterPress?: boolean;
      }
    | undefined;
  FreeZone: { deepLink?: any } | undefined;
  Dealership: { deepLink?: any; obj?: any } | undefined;
  ShowRoom: { deepLink?: any; obj?: any } | undefined;
  DealershipScreen: { obj?: any } | undefined;
  ShowroomScreen: { obj?: any } | undefined;
  ViewCarDetail:
    | { item?: any; screenID?: any; backHandler?: any; onRefresh?: any; nextData?: any; isNext?: any }
    | undefined;
  Login: { bankID?: any; isFromFinance?: any; fromScreenID?: any } | undefined;
  AuthStack: { bankID?: any; isFromFinance?: any; fromScreenID?: any } | undefined;
  WhatsAppVerification:
    { phoneNumber?: any; phoneVerificationObj?: any; isFromFinance?: any; fromScreenID?: any } | undefined;
  Register: { phoneNumber?: any; country?: any; fromScreenID?: any } | undefined;
  RegisterWhatsAppAuthentication:
    { phoneVerificationObj?: any; isFromLoginSignup?: any; fromScreenID?: any } | undefined;
  OtpAuthentication: { typedValue?: any } | undefined;
  UpdatePassword: { Reset_token?: any; UserIDToken?: any } | undefined;
  Home: undefined;
  Articles: undefined;
  Offers: undefined;
  ArticleDetail: { item?: any } | undefined;
  OfferDetailPage: { item?: any } | undefined;
  AboutUs: { url?: any; title?: any } | undefined;
  ContactUs: undefined;
  CarComparison: undefined;
  ComparisonList: { featuresArray?: any; deepLink?: any; comparisonID?: any; fromSlider?: any } | undefined;
  Sell: undefined;
  EcoDescription: undefined;
  ProDescription: undefined;
  EcoDetailForm: undefined;
  EcoGalleryForm: undefined;
  EcoOptionsForm: undefined;
  ProCarForm: undefined;
  TarvInspectionReport:
    | {
        responseObj?: any;
        gradixReport?: any;
        adUserProfileObj?: any;
        svgReportScoreArray?: any;
        selectedItem?: any;
        onNewReport?: any;
      }
    | undefined;
  GradixReport:
    { privateUrl?: any; reportSummary?: any; IsUsed?: any; VINNumber?: any; reportNo?: any } | undefined;
  GradixCarDetail: { isForUpdateReport?: any } | undefined;
  GradixPhotos: undefined;
  GradixCarNotes: undefined;
  BookAnAppointment: { isFromPrivateProfile?: any; miniCarObj?: any } | undefined;
  ViewReport: { VINNumber?: any; reportNo?: any; userAccountID?: any } | undefined;
  GradixWorkshop: { obj?: any; deepLink?: any } | undefined;
  DealershipPrivateProfile: { isFromPackages?: any } | undefined;
  IndividualProfile: { isFromPackages?: any } | undefined;
  ShowroomPrivateProfile: { TabID?: any; isFromPackages?: any } | undefined;
  Finance: undefined;
  FinanceCalculator: undefined;
  Insurance: { isFromDetailScreen?: any } | undefined;
  FinanceCustomerInformation:
    | {
        bankID?: any;
        bankData?: any;
        data?: any;
        carPriceData?: any;
        isFromDetailsScreen?: any;
        paybackDuration?: any;
        isFromLoginScreen?: any;
      }
    | undefined;
  SimpleFinance:
    { priceData?: any; adUserProfileObj?: any; bankID?: any; isFromDetailScreen?: any } | undefined;
  Workshops: { carData?: any; deepLink?: any; workshopID?: any; filters?: any } | undefined;
  WorkshopDetail: { detailItem?: any } | undefined;
  ChargingStations:
    { deepLink?: any; stationID?: any; filters?: any; openStation?: any; IsNearMe?: any } | undefined;
  ChargingStationDetail: { detailItem?: any } | undefined;
  RoadAssistance:
    { deepLink?: any; RoadAssistanceID?: any; filters?: any; openStation?: any; sliderNav?: any } | undefined;
  RoadAssistanceDetail: { detailItem?: any } | undefined;
  ServiceCenter: undefined;
  BrevaneDetail: { obj?: any; deepLink?: any } | undefined;
  PartsCarSearch: { TabID?: any } | undefined;
  PartsMainCategories: undefined;
  PartsSubCategories:
    { SubCategories?: any; MainCategory?: any; headerName?: any; SSNNumber?: any } | undefined;
  PartsListing:
    | {
        headerName?: any;
        category?: any;
        IsShowCart?: any;
        isFromServices?: any;
        familyName?: any;
        SSNNumber?: any;
      }
    | undefined;
  CartListing: undefined;
  PaymentTabScreen: { yourBalance?: any } | undefined;
  PaymentDetails: { vendor?: any } | undefined;
  BodyParts: { category?: any; headerName?: any } | undefined;
  BodyPartsListing: { parts?: any; MainCategory?: any; IsShowCart?: any; PartPopup?: any } | undefined;
  TyresDetail: { headerName?: any; category?: any } | undefined;
  TyresListing: { category?: any; IsShowCart?: any; PartPopup?: any } | undefined;
};

export type RouteName = keyof RouteParams;

/** What a screen is given: `function InsuranceScreen({ route }: ScreenProps<'Insurance'>)`. */
export type ScreenProps<Name extends RouteName> = {
  route: { key: string; name: string; params: RouteParams[Name] };
};

export const TAB_NAMES = ['Home', 'Buy', 'Sell', 'Offers', 'More'] as const;
export type TabName = (typeof TAB_NAMES)[number];
