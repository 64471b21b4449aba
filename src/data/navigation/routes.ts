import type { ScreenID } from '@/data/constants';
import { SHARE_ICON_URL } from '@/data/constants/settings';
import type { FilterName } from '@/data/filters/table';
import type { CarPageItem, PublicAd, ReportScore, SellerProfile } from '@/data/types/carPage';
import type { ComparisonRow } from '@/data/types/comparison';
import type { ArticleItem } from '@/data/types/content';
import type { Bank } from '@/data/types/finance';
import type { Gallery } from '@/data/types/media';
import type { Country } from '@/data/types/meta';
import type { GarageCar, PartItem, PartPopup, PartsCategory, PaymentMethod } from '@/data/types/parts';
import type { DirectoryProfile } from '@/data/types/profiles';
import type { ServiceProvider } from '@/data/types/providers';
import type { BookedCar } from '@/data/types/inspections';
import type { InspectionReport } from '@/data/types/report';

import { screen, screenWith, tab, type Route } from './route';

/** What the opening screen already knows of the company; a link gives only the slug. */
type CompanyTarget = {
  item: Partial<Omit<DirectoryProfile, 'TotalAds' | 'ProfileSlug'>> & {
    ProfileSlug?: string | null;
    TotalAds?: number | null;
    deepLink?: boolean;
  };
};

/** The page of the inspection workshop or of the service centre, and its tab; or a directory's entry. */
type WorkshopTarget = { ProfileSlug?: string | null; TabID?: number | null; item?: WorkshopTarget };

/**
 * Every screen with its parameters and settings. Their components are added in
 * `src/app/navigation/screens.ts`.
 */
export const ROUTES = {
  Splash: screen('Splash'),
  TutorialStack: screen('Tutorial Stack'),
  LanguageSelection: screen('Language Selection', { group: 'tutorial' }),
  TutorialSlider: screen('Tutorial Slider', { group: 'tutorial' }),
  BottomTabs: screen('Tabs'),
  Home: tab('Main'),
  Buy: tab<{ screenID?: ScreenID; filterLink?: boolean; deepLink?: boolean }>('Buy List', {
    afterSignIn: 'back',
  }),
  Sell: tab('Sell'),
  Offers: tab('Offers'),
  More: tab('More'),
  Notifications: screen('Notifications'),
  SuccessMessageScreen: screen<{
    title?: string;
    message?: string;
    hideHomeButton?: boolean;
    isOrderSuccess?: boolean;
  }>('Success'),
  WebViewScreen: screen<{ url?: string }>('Web Page'),
  AnimatedImageView: screenWith<{ imageViewObj: Gallery }>('Photo Gallery'),
  Filters: screen<{
    /** The list that asks: what can be filtered, and what is called when the choices are applied. */
    filterObj?: { screenID?: ScreenID; onRefresh?: () => void };
    /** The section to open. */
    section?: FilterName;
  }>('Filters'),
  FreeZone: screen<{ deepLink?: boolean }>('Free Zone', { afterSignIn: 'back', isList: true }),
  Dealership: screen<{ deepLink?: boolean; obj?: CompanyTarget }>('Dealerships', {
    afterSignIn: 'back',
    isList: true,
  }),
  ShowRoom: screen<{ deepLink?: boolean; obj?: CompanyTarget }>('Showrooms', {
    afterSignIn: 'back',
    isList: true,
  }),
  DealershipScreen: screenWith<{ obj: CompanyTarget }>('Dealership', {
    page: { path: SHARE_ICON_URL.DEALERSHIP, slug: (params) => params?.obj?.item?.ProfileSlug },
  }),
  ShowroomScreen: screenWith<{ obj: CompanyTarget }>('Showroom', {
    page: { path: SHARE_ICON_URL.SHOWROOM, slug: (params) => params?.obj?.item?.ProfileSlug },
  }),
  ViewCarDetail: screen<{
    item?: CarPageItem;
    /** Back to an earlier car of the chain. */
    backHandler?: boolean;
    /** Reloads the own profile that opened the page. */
    onRefresh?: () => void;
    /** A step to the next or previous car. */
    isNext?: boolean;
  }>('Car Detail', {
    page: { path: SHARE_ICON_URL.CAR, slug: (params) => params?.item?.PostSlug },
    isFetchedAhead: true,
    afterSignIn: 'back',
  }),
  Login: screen('Login', { group: 'signIn' }),
  AuthStack: screen('Auth Stack', { group: 'signIn' }),
  WhatsAppVerification: screenWith<{
    /** The number, or the user name of a password account, to show. */
    phoneNumber: string;
    /** The account whose phone is to be confirmed; without it a code signs the number in. */
    phoneVerificationObj?: { PhoneNumber: string; Id: string | number; Language: 'en' };
  }>('Whats App Verification', { group: 'signIn' }),
  Register: screen<{ phoneNumber?: string; country?: Country | null }>('Register', {
    group: 'signIn',
  }),
  RegisterWhatsAppAuthentication: screenWith<{
    phoneVerificationObj: { Id: string | number; Language: 'ar' | 'en'; PhoneNumber: string; isEmail: false };
  }>('Register Whats App Authentication', { group: 'signIn' }),
  OtpAuthentication: screenWith<{
    /** A national number or an e-mail address, and the recovery's id. */
    typedValue: { phoneNumber?: string | null; email?: string | null; Id: string | number };
  }>('Otp Authentication', { group: 'signIn' }),
  /** The accepted code and the account that it belongs to. */
  UpdatePassword: screenWith<{ Reset_token: string; UserIDToken: string | number }>('Update Password', {
    group: 'signIn',
  }),
  Articles: screen('Articles'),
  ArticleDetail: screen<{ item?: ArticleItem }>('Article Detail'),
  OfferDetailPage: screen<{ item?: ArticleItem }>('Offer Detail'),
  /** Without an address the web site's own page. */
  AboutUs: screen<{ url?: string; title?: string }>('About Us'),
  ContactUs: screen('Contact Us', { afterSignIn: 'back' }),
  CarComparison: screen('Car Comparison'),
  /** The rows of a comparison, or the id of one that is still to be loaded. */
  ComparisonList: screen<{
    featuresArray?: ComparisonRow[];
    deepLink?: boolean;
    comparisonID?: string;
  }>('Comparison List'),
  EcoDescription: screen('Eco Description'),
  ProDescription: screen('Pro Description'),
  EcoDetailForm: screen('Eco Detail Form'),
  EcoGalleryForm: screen('Eco Gallery Form'),
  EcoOptionsForm: screen('Eco Options Form', { afterSignIn: 'back' }),
  ProCarForm: screen('Pro Car Form'),
  TarvInspectionReport: screen<{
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
  }>('Tarv Inspection Report'),
  GradixReport: screen<{
    privateUrl?: string;
    reportSummary?: boolean;
    IsUsed?: boolean;
    VINNumber?: string;
    reportNo?: string;
  }>('Gradix Report'),
  GradixCarDetail: screen<{ isForUpdateReport?: boolean }>('Gradix Car Detail'),
  GradixPhotos: screen('Gradix Photos'),
  GradixCarNotes: screen('Gradix Car Notes', { afterSignIn: 'back' }),
  BookAnAppointment: screen<{ isFromPrivateProfile?: boolean; miniCarObj?: BookedCar }>(
    'Book An Appointment',
  ),
  ViewReport: screen<{ VINNumber?: string; reportNo?: string; userAccountID?: string | number }>(
    'View Report',
  ),
  GradixWorkshop: screen<{ obj?: WorkshopTarget; deepLink?: boolean }>('Gradix Workshop'),
  /** `isFromPackages`: 1 after publishing an ad, 2 after saving a draft. */
  DealershipPrivateProfile: screen<{ isFromPackages?: 1 | 2 | boolean }>('Dealership Private Profile'),
  IndividualProfile: screen<{ isFromPackages?: 1 | 2 | boolean }>('Individual Profile'),
  ShowroomPrivateProfile: screen<{ TabID?: number; isFromPackages?: 1 | 2 | boolean }>(
    'Showroom Private Profile',
  ),
  Finance: screen('Finance'),
  FinanceCalculator: screen('Finance Calculator'),
  Insurance: screen<{ isFromDetailScreen?: boolean }>('Insurance', { afterSignIn: 'back' }),
  FinanceCustomerInformation: screen<{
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
  }>('Finance Customer Information', { afterSignIn: 'open' }),
  SimpleFinance: screen<{
    priceData?: PublicAd;
    adUserProfileObj?: SellerProfile;
    bankID?: number | null;
    /** The request goes to no bank in particular. */
    isFromDetailScreen?: boolean;
  }>('Simple Finance', { afterSignIn: 'open' }),
  /** `carData`: the car whose make is a filter already. */
  Workshops: screen<{ carData?: GarageCar; deepLink?: boolean; workshopID?: string; filters?: boolean }>(
    'Workshops',
    { isList: true },
  ),
  WorkshopDetail: screenWith<{ detailItem: ServiceProvider }>('Workshop Detail'),
  ChargingStations: screen<{
    deepLink?: boolean;
    stationID?: string;
    filters?: boolean;
    openStation?: boolean;
    IsNearMe?: boolean;
  }>('Charging Stations', { isList: true }),
  ChargingStationDetail: screenWith<{ detailItem: ServiceProvider }>('Charging Station Detail'),
  RoadAssistance: screen<{
    deepLink?: boolean;
    RoadAssistanceID?: string;
    filters?: boolean;
    openStation?: boolean;
    /** Set by banners. The page's key holds all parameters, so their list starts anew over a link's. */
    sliderNav?: boolean;
  }>('Road Assistance', { isList: true }),
  RoadAssistanceDetail: screenWith<{ detailItem: ServiceProvider }>('Road Assistance Detail'),
  ServiceCenter: screen('Service Center'),
  BrevaneDetail: screen<{ obj?: WorkshopTarget; deepLink?: boolean }>('Brevane Detail', {
    afterSignIn: 'open',
  }),
  PartsCarSearch: screen<{ TabID?: number }>('Parts Car Search', { afterSignIn: 'open' }),
  PartsMainCategories: screen('Parts Main Categories'),
  PartsSubCategories: screen<{
    SubCategories?: PartsCategory[];
    headerName?: string;
  }>('Parts Sub Categories'),
  PartsListing: screen<{
    headerName?: string;
    category?: PartsCategory;
    /** Absent shows the buttons that put a part in the cart; null and false hide them. */
    IsShowCart?: boolean | null;
  }>('Parts Listing'),
  CartListing: screen('Cart Listing'),
  PaymentTabScreen: screen<{ yourBalance?: number }>('Payment Tab Screen'),
  PaymentDetails: screen<{ vendor?: PaymentMethod }>('Payment Details'),
  BodyParts: screen<{ category?: PartsCategory }>('Body Parts'),
  BodyPartsListing: screen<{
    parts?: PartItem[];
    MainCategory?: PartsCategory;
    IsShowCart?: boolean | null;
    PartPopup?: PartPopup | null;
  }>('Body Parts Listing'),
  TyresDetail: screen<{ headerName?: string; category?: PartsCategory }>('Tyres Detail'),
  TyresListing: screen<{
    category?: PartsCategory;
    IsShowCart?: boolean | null;
    PartPopup?: PartPopup | null;
  }>('Tyres Listing'),
};

type Routes = typeof ROUTES;
export type RouteName = keyof Routes;
export type RouteParams = { [Name in RouteName]: Routes[Name]['params'] };
export type TabName = {
  [Name in RouteName]: Routes[Name] extends { group: 'tabs' } ? Name : never;
}[RouteName];

/** What a screen is given: `function InsuranceScreen({ route }: ScreenProps<'Insurance'>)`. */
export type ScreenProps<Name extends RouteName> = {
  route: { key: string; name: string; params: RouteParams[Name] };
};

/** Takes any text, since push messages may name unknown routes. */
export const routeOf = (name: string): Route | undefined => (ROUTES as Record<string, Route>)[name];
export const isTab = (name: string): name is TabName => routeOf(name)?.group === 'tabs';
export const isSignIn = (name: string) => routeOf(name)?.group === 'signIn';

/** The names of the routes that pass the test. */
export const routesWhere = (holds: (route: Route) => unknown) =>
  (Object.keys(ROUTES) as RouteName[]).filter((name) => holds(ROUTES[name]));
