import type { ComponentType } from 'react';

import { TAB_NAMES, type RouteName, type ScreenProps } from '@/data/navigation';
import { store } from '@/data/store';
import { isListingBegun } from '@/data/store/GradixPackageReducer';

import { tabs } from './BottomTabsNavigator';
import { innerStack } from './innerStack';
import { lazyScreen, type LazyScreen } from './lazyScreen';
import { needing } from './needing';
import { SplashScreen } from '../splash/SplashScreen';

type Screens = { [Name in RouteName]: ComponentType<ScreenProps<Name>> };

const some = (...names: RouteName[]) =>
  Object.fromEntries(names.map((name) => [name, screens[name] as ComponentType<object>]));

/** Its details are known: the later steps go by them. */
const hasListedCar = () => store.getState().GradixPackageReducer.GradixCarDetail;

/**
 * Every route with the screen that it shows, in any order. A screen loads when it is first opened:
 * `Insurance: lazyScreen(async () => (await import('@/Screens/…/InsuranceScreen')).InsuranceScreen),`
 * One that shows nothing without its parameters says by `needing` which screen opens then.
 */
export const screens: Screens = {
  Splash: SplashScreen,
  TutorialStack: innerStack(() => some('LanguageSelection', 'TutorialSlider')),
  LanguageSelection: lazyScreen(
    async () =>
      (await import('@/Screens/OnboardingScreens/LanguageSelection/LanguageSelectionScreen'))
        .LanguageSelectionScreen,
  ),
  TutorialSlider: lazyScreen(
    async () =>
      (await import('@/Screens/OnboardingScreens/TutorialSlider/TutorialSliderScreen')).TutorialSliderScreen,
  ),
  BottomTabs: tabs(() => some(...TAB_NAMES)),
  Home: lazyScreen(async () => (await import('@/Screens/home/HomeScreen')).HomeScreen),
  Buy: lazyScreen(async () => (await import('@/Screens/listings/buy/BuyScreen')).BuyScreen),
  Sell: lazyScreen(async () => (await import('@/Screens/sell/tab/SellTabScreen')).SellTabScreen),
  Offers: lazyScreen(async () => (await import('@/Screens/content/lists/OffersScreen')).OffersScreen),
  More: lazyScreen(async () => (await import('../more/MoreScreen')).MoreScreen),
  AuthStack: innerStack(() => some('Login', 'Register', 'OtpAuthentication', 'UpdatePassword')),
  CarComparison: lazyScreen(
    async () => (await import('@/Screens/comparison/CarComparison/CarComparisonScreen')).CarComparisonScreen,
  ),
  ComparisonList: needing(
    ({ params }) => params?.featuresArray ?? params?.comparisonID,
    'CarComparison',
    lazyScreen(
      async () =>
        (await import('@/Screens/comparison/ComparisonList/ComparisonListScreen')).ComparisonListScreen,
    ),
  ),
  Filters: lazyScreen(async () => (await import('@/Screens/filters/Filters/FiltersScreen')).FiltersScreen),
  IndividualProfile: lazyScreen(
    async () =>
      (await import('@/Screens/profiles/individual/IndividualProfileScreen')).IndividualProfileScreen,
  ),
  ViewCarDetail: needing(
    ({ params }) => params?.item?.PostSlug,
    'Buy',
    lazyScreen(async () => (await import('@/Screens/car-detail/ViewCarDetailScreen')).ViewCarDetailScreen),
  ),
  SuccessMessageScreen: lazyScreen(
    async () =>
      (await import('@/Screens/common/SuccessMessageScreen/SuccessMessageScreen')).SuccessMessageScreen,
  ),
  Insurance: lazyScreen(
    async () => (await import('@/Screens/finance/insurance/InsuranceScreen')).InsuranceScreen,
  ),
  Articles: lazyScreen(async () => (await import('@/Screens/content/lists/ArticlesScreen')).ArticlesScreen),
  Finance: lazyScreen(async () => (await import('@/Screens/finance/landing/FinanceScreen')).FinanceScreen),
  SimpleFinance: needing(
    ({ params }) => params?.priceData?.PostID,
    'Buy',
    lazyScreen(
      async () => (await import('@/Screens/finance/simple/SimpleFinanceScreen')).SimpleFinanceScreen,
    ),
  ),
  RoadAssistanceDetail: needing(
    ({ params }) => params?.detailItem,
    'RoadAssistance',
    lazyScreen(
      async () =>
        (await import('@/Screens/DrawerScreens/Workshops/detail/RoadAssistanceDetailScreen'))
          .RoadAssistanceDetailScreen,
    ),
  ),
  ArticleDetail: needing(
    ({ params }) => params?.item?.ArticleHashCode,
    'Articles',
    lazyScreen(
      async () => (await import('@/Screens/content/detail/ArticleDetailScreen')).ArticleDetailScreen,
    ),
  ),
  FreeZone: lazyScreen(
    async () => (await import('@/Screens/listings/free-zone/FreeZoneScreen')).FreeZoneScreen,
  ),
  Dealership: lazyScreen(
    async () => (await import('@/Screens/listings/dealerships/DealershipListScreen')).DealershipListScreen,
  ),
  ServiceCenter: lazyScreen(
    async () =>
      (await import('@/Screens/DrawerScreens/ServiceCenter/ServiceCenterScreen')).ServiceCenterScreen,
  ),
  WebViewScreen: lazyScreen(
    async () => (await import('@/Screens/common/WebViewScreen/WebViewScreen')).WebViewScreen,
  ),
  FinanceCalculator: lazyScreen(
    async () =>
      (await import('@/Screens/finance/calculator/FinanceCalculatorScreen')).FinanceCalculatorScreen,
  ),
  FinanceCustomerInformation: needing(
    ({ params }) => Number(params?.bankID),
    'Finance',
    lazyScreen(
      async () =>
        (await import('@/Screens/finance/application/FinanceCustomerInformationScreen'))
          .FinanceCustomerInformationScreen,
    ),
  ),
  AboutUs: lazyScreen(async () => (await import('@/Screens/content/web/WebPageScreen')).WebPageScreen),
  Notifications: lazyScreen(
    async () => (await import('../notifications/NotificationsScreen')).NotificationsScreen,
  ),
  GradixReport: lazyScreen(
    async () => (await import('@/Screens/gradix-listing/entry/GradixReportScreen')).GradixReportScreen,
  ),
  EcoDescription: lazyScreen(
    async () => (await import('@/Screens/sell/eco/EcoDescriptionScreen')).EcoDescriptionScreen,
  ),
  EcoGalleryForm: lazyScreen(
    async () => (await import('@/Screens/sell/eco/gallery/EcoGalleryFormScreen')).EcoGalleryFormScreen,
  ),
  EcoOptionsForm: lazyScreen(
    async () => (await import('@/Screens/sell/eco/publish/EcoOptionsFormScreen')).EcoOptionsFormScreen,
  ),
  RoadAssistance: lazyScreen(
    async () =>
      (await import('@/Screens/DrawerScreens/Workshops/road/RoadAssistanceScreen')).RoadAssistanceScreen,
  ),
  ProDescription: lazyScreen(
    async () => (await import('@/Screens/sell/pro/ProDescriptionScreen')).ProDescriptionScreen,
  ),
  ProCarForm: lazyScreen(async () => (await import('@/Screens/sell/pro/ProCarFormScreen')).ProCarFormScreen),
  EcoDetailForm: lazyScreen(
    async () => (await import('@/Screens/sell/eco/details/EcoDetailFormScreen')).EcoDetailFormScreen,
  ),
  BookAnAppointment: lazyScreen(
    async () =>
      (await import('@/Screens/DrawerScreens/Workshops/BookAnAppointment/BookAnAppointmentScreen'))
        .BookAnAppointmentScreen,
  ),
  GradixCarDetail: needing(
    () => isListingBegun(store.getState().GradixPackageReducer),
    'Sell',
    lazyScreen(
      async () =>
        (await import('@/Screens/gradix-listing/details/GradixCarDetailsScreen')).GradixCarDetailsScreen,
    ),
  ),
  DealershipScreen: needing(
    ({ params }) => params?.obj?.item?.ProfileSlug,
    'Dealership',
    lazyScreen(
      async () => (await import('@/Screens/listings/dealerships/DealershipScreen')).DealershipScreen,
    ),
  ),
  DealershipPrivateProfile: lazyScreen(
    async () =>
      (await import('@/Screens/profiles/dealership/DealershipPrivateProfileScreen'))
        .DealershipPrivateProfileScreen,
  ),
  ShowroomPrivateProfile: lazyScreen(
    async () =>
      (await import('@/Screens/profiles/showroom/ShowroomPrivateProfileScreen')).ShowroomPrivateProfileScreen,
  ),
  ViewReport: lazyScreen(
    async () =>
      (await import('@/Screens/DrawerScreens/Workshops/ViewReport/ViewReportScreen')).ViewReportScreen,
  ),
  WhatsAppVerification: needing(
    ({ params }) => params?.phoneNumber,
    'Login',
    lazyScreen(
      async () =>
        (await import('@/Screens/auth/WhatsAppVerification/WhatsAppVerificationScreen'))
          .WhatsAppVerificationScreen,
    ),
  ),
  Login: lazyScreen(async () => (await import('@/Screens/auth/Login/LoginScreen')).LoginScreen),
  ShowroomScreen: needing(
    ({ params }) => params?.obj?.item?.ProfileSlug,
    'ShowRoom',
    lazyScreen(async () => (await import('@/Screens/listings/showrooms/ShowroomScreen')).ShowroomScreen),
  ),
  ShowRoom: lazyScreen(
    async () => (await import('@/Screens/listings/showrooms/ShowroomListScreen')).ShowroomListScreen,
  ),
  GradixPhotos: needing(
    hasListedCar,
    'Sell',
    lazyScreen(
      async () => (await import('@/Screens/gradix-listing/photos/GradixPhotosScreen')).GradixPhotosScreen,
    ),
  ),
  GradixCarNotes: needing(
    hasListedCar,
    'Sell',
    lazyScreen(
      async () =>
        (await import('@/Screens/gradix-listing/publish/GradixCarNotesScreen')).GradixCarNotesScreen,
    ),
  ),
  OfferDetailPage: needing(
    ({ params }) => params?.item?.ArticleHashCode,
    'Offers',
    lazyScreen(async () => (await import('@/Screens/content/detail/OfferDetailScreen')).OfferDetailScreen),
  ),
  TarvInspectionReport: lazyScreen(
    async () =>
      (await import('@/Screens/inspection-report/TarvInspectionReport/TarvInspectionReportScreen'))
        .TarvInspectionReportScreen,
  ),
  ContactUs: lazyScreen(
    async () => (await import('@/Screens/content/contact/ContactUsScreen')).ContactUsScreen,
  ),
  RegisterWhatsAppAuthentication: needing(
    ({ params }) => params?.phoneVerificationObj,
    'Register',
    lazyScreen(
      async () =>
        (await import('@/Screens/auth/Register/RegisterWhatsAppAuthenticationScreen'))
          .RegisterWhatsAppAuthenticationScreen,
    ),
  ),
  AnimatedImageView: needing(
    ({ params }) => params?.imageViewObj?.Images,
    'Home',
    lazyScreen(
      async () => (await import('@/Screens/common/AnimatedImageView/AnimatedImageView')).AnimatedImageView,
    ),
  ),
  Workshops: lazyScreen(
    async () => (await import('@/Screens/DrawerScreens/Workshops/workshops/WorkshopsScreen')).WorkshopsScreen,
  ),
  WorkshopDetail: needing(
    ({ params }) => params?.detailItem,
    'Workshops',
    lazyScreen(
      async () =>
        (await import('@/Screens/DrawerScreens/Workshops/detail/WorkshopDetailScreen')).WorkshopDetailScreen,
    ),
  ),
  BrevaneDetail: lazyScreen(
    async () =>
      (await import('@/Screens/DrawerScreens/ServiceCenter/BrevaneDetailScreen')).BrevaneDetailScreen,
  ),
  GradixWorkshop: lazyScreen(
    async () =>
      (await import('@/Screens/DrawerScreens/Workshops/GradixWorkshop/GradixWorkshopScreen'))
        .GradixWorkshopScreen,
  ),
  ChargingStations: lazyScreen(
    async () =>
      (await import('@/Screens/DrawerScreens/Workshops/charging/ChargingStationsScreen'))
        .ChargingStationsScreen,
  ),
  ChargingStationDetail: needing(
    ({ params }) => params?.detailItem,
    'ChargingStations',
    lazyScreen(
      async () =>
        (await import('@/Screens/DrawerScreens/Workshops/detail/ChargingStationDetailScreen'))
          .ChargingStationDetailScreen,
    ),
  ),
  Register: lazyScreen(async () => (await import('@/Screens/auth/Register/RegisterScreen')).RegisterScreen),
  OtpAuthentication: needing(
    ({ params }) => params?.typedValue,
    'Login',
    lazyScreen(
      async () =>
        (await import('@/Screens/auth/PasswordRecovery/OtpAuthenticationScreen')).OtpAuthenticationScreen,
    ),
  ),
  UpdatePassword: needing(
    ({ params }) => params?.Reset_token,
    'Login',
    lazyScreen(
      async () => (await import('@/Screens/auth/PasswordRecovery/UpdatePasswordScreen')).UpdatePasswordScreen,
    ),
  ),
  PartsCarSearch: lazyScreen(
    async () => (await import('@/Screens/garage/PartsCarSearchScreen')).PartsCarSearchScreen,
  ),
  PartsMainCategories: lazyScreen(
    async () => (await import('@/Screens/parts/home/PartsMainCategoriesScreen')).PartsMainCategoriesScreen,
  ),
  PartsSubCategories: needing(
    ({ params }) => params?.SubCategories,
    'PartsMainCategories',
    lazyScreen(
      async () => (await import('@/Screens/parts/home/PartsSubCategoriesScreen')).PartsSubCategoriesScreen,
    ),
  ),
  PartsListing: lazyScreen(
    async () => (await import('@/Screens/parts/list/PartsListingScreen')).PartsListingScreen,
  ),
  TyresDetail: lazyScreen(
    async () => (await import('@/Screens/parts/tyres/TyresDetailScreen')).TyresDetailScreen,
  ),
  BodyParts: lazyScreen(async () => (await import('@/Screens/parts/body/BodyPartsScreen')).BodyPartsScreen),
  BodyPartsListing: lazyScreen(
    async () => (await import('@/Screens/parts/body/BodyPartsListingScreen')).BodyPartsListingScreen,
  ),
  CartListing: lazyScreen(
    async () => (await import('@/Screens/parts/cart/CartListingScreen')).CartListingScreen,
  ),
  TyresListing: lazyScreen(
    async () => (await import('@/Screens/parts/tyres/TyresListingScreen')).TyresListingScreen,
  ),
  PaymentTabScreen: lazyScreen(
    async () => (await import('@/Screens/parts/payment/PaymentTabScreen')).PaymentTabScreen,
  ),
  PaymentDetails: needing(
    ({ params }) => params?.vendor,
    'PaymentTabScreen',
    lazyScreen(
      async () => (await import('@/Screens/parts/payment/PaymentDetailsScreen')).PaymentDetailsScreen,
    ),
  ),
};

/** These open inside their tabs or their stack alone. */
const INNER: RouteName[] = [...TAB_NAMES, 'LanguageSelection', 'TutorialSlider'];
export const mainScreens = some(
  ...(Object.keys(screens) as RouteName[]).filter((name) => !INNER.includes(name)),
);

/** Fetches the code of a screen ahead, so that it opens at once. */
export const preloadScreen = (name: RouteName) => (screens[name] as Partial<LazyScreen<object>>).preload?.();
