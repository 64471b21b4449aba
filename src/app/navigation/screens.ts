import type { ComponentType } from 'react';

import type { RouteName, ScreenProps, TabName } from '@/data/navigation';

import { authScreens } from './authScreens';
import { BottomTabsNavigator } from './BottomTabsNavigator';
import { lazyScreen } from './lazyScreen';
import { SplashScreen } from '../splash/SplashScreen';
import { unavailable } from './unavailable';

type Screens<Name extends RouteName> = { [Key in Name]: ComponentType<ScreenProps<Key>> };

type NestedRoute = TabName | 'LanguageSelection' | 'TutorialSlider';

/**
 * Every route of the main stack with the screen that it shows. A screen loads when it is first opened:
 * `Insurance: lazyScreen(async () => (await import('@/Screens/…/InsuranceScreen')).InsuranceScreen),`
 */
export const mainScreens: Screens<Exclude<RouteName, NestedRoute>> = {
  Splash: SplashScreen,
  TutorialStack: lazyScreen(async () => (await import('./TutorialStackNavigator')).TutorialStackNavigator),
  BottomTabs: BottomTabsNavigator,
  AuthStack: lazyScreen(async () => (await import('./AuthStackNavigator')).AuthStackNavigator),
  CarComparison: lazyScreen(
    async () => (await import('@/Screens/comparison/CarComparison/CarComparisonScreen')).CarComparisonScreen,
  ),
  ComparisonList: lazyScreen(
    async () =>
      (await import('@/Screens/comparison/ComparisonList/ComparisonListScreen')).ComparisonListScreen,
  ),
  Filters: lazyScreen(async () => (await import('@/Screens/filters/Filters/FiltersScreen')).FiltersScreen),
  IndividualProfile: unavailable('AFTER_LOGIN'),
  ViewCarDetail: lazyScreen(
    async () => (await import('@/Screens/car-detail/ViewCarDetailScreen')).ViewCarDetailScreen,
  ),
  SuccessMessageScreen: lazyScreen(
    async () =>
      (await import('@/Screens/common/SuccessMessageScreen/SuccessMessageScreen')).SuccessMessageScreen,
  ),
  Insurance: unavailable('INSURANCE'),
  Articles: lazyScreen(async () => (await import('@/Screens/content/lists/ArticlesScreen')).ArticlesScreen),
  Finance: unavailable('FINANCING'),
  SimpleFinance: unavailable('FINANCING'),
  RoadAssistanceDetail: unavailable('ROAD_ASSISTANCE'),
  ArticleDetail: lazyScreen(
    async () => (await import('@/Screens/content/detail/ArticleDetailScreen')).ArticleDetailScreen,
  ),
  FreeZone: lazyScreen(
    async () => (await import('@/Screens/listings/free-zone/FreeZoneScreen')).FreeZoneScreen,
  ),
  Dealership: lazyScreen(
    async () => (await import('@/Screens/listings/dealerships/DealershipListScreen')).DealershipListScreen,
  ),
  ServiceCenter: unavailable('CHECK_WARRANTY'),
  WebViewScreen: lazyScreen(
    async () => (await import('@/Screens/common/WebViewScreen/WebViewScreen')).WebViewScreen,
  ),
  FinanceCalculator: unavailable('FINANCING'),
  FinanceCustomerInformation: unavailable('FINANCING'),
  AboutUs: lazyScreen(async () => (await import('@/Screens/content/web/WebPageScreen')).WebPageScreen),
  Notifications: lazyScreen(
    async () => (await import('../notifications/NotificationsScreen')).NotificationsScreen,
  ),
  GradixReport: lazyScreen(
    async () =>
      (await import('@/Screens/inspection-report/GradixReport/GradixReportScreen')).GradixReportScreen,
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
  RoadAssistance: unavailable('ROAD_ASSISTANCE'),
  ProDescription: lazyScreen(
    async () => (await import('@/Screens/sell/pro/ProDescriptionScreen')).ProDescriptionScreen,
  ),
  ProCarForm: lazyScreen(async () => (await import('@/Screens/sell/pro/ProCarFormScreen')).ProCarFormScreen),
  EcoDetailForm: lazyScreen(
    async () => (await import('@/Screens/sell/eco/details/EcoDetailFormScreen')).EcoDetailFormScreen,
  ),
  BookAnAppointment: unavailable('BOOK_AN_APPOINTMENT'),
  GradixCarDetail: unavailable('CAR_DETAILS'),
  DealershipScreen: lazyScreen(
    async () => (await import('@/Screens/listings/dealerships/DealershipScreen')).DealershipScreen,
  ),
  DealershipPrivateProfile: lazyScreen(
    async () =>
      (await import('@/Screens/profiles/dealership/DealershipPrivateProfileScreen'))
        .DealershipPrivateProfileScreen,
  ),
  ShowroomPrivateProfile: unavailable('AFTER_LOGIN'),
  ViewReport: unavailable('VIEW_REPORT'),
  WhatsAppVerification: lazyScreen(
    async () =>
      (await import('@/Screens/auth/WhatsAppVerification/WhatsAppVerificationScreen'))
        .WhatsAppVerificationScreen,
  ),
  Login: authScreens.Login,
  ShowroomScreen: lazyScreen(
    async () => (await import('@/Screens/listings/showrooms/ShowroomScreen')).ShowroomScreen,
  ),
  ShowRoom: lazyScreen(
    async () => (await import('@/Screens/listings/showrooms/ShowroomListScreen')).ShowroomListScreen,
  ),
  GradixPhotos: unavailable('GRADIX_PHOTOS'),
  GradixCarNotes: unavailable('SELL'),
  OfferDetailPage: lazyScreen(
    async () => (await import('@/Screens/content/detail/OfferDetailScreen')).OfferDetailScreen,
  ),
  TarvInspectionReport: lazyScreen(
    async () =>
      (await import('@/Screens/inspection-report/TarvInspectionReport/TarvInspectionReportScreen'))
        .TarvInspectionReportScreen,
  ),
  ContactUs: lazyScreen(
    async () => (await import('@/Screens/content/contact/ContactUsScreen')).ContactUsScreen,
  ),
  RegisterWhatsAppAuthentication: lazyScreen(
    async () =>
      (await import('@/Screens/auth/Register/RegisterWhatsAppAuthenticationScreen'))
        .RegisterWhatsAppAuthenticationScreen,
  ),
  AnimatedImageView: lazyScreen(
    async () => (await import('@/Screens/common/AnimatedImageView/AnimatedImageView')).AnimatedImageView,
  ),
  Workshops: unavailable('WORKSHOPS'),
  WorkshopDetail: unavailable('WORKSHOPS'),
  BrevaneDetail: unavailable('CHECK_WARRANTY'),
  GradixWorkshop: unavailable('GRADIX'),
  ChargingStations: unavailable('CHARGING_LOCATIONS'),
  ChargingStationDetail: unavailable('CHARGING_LOCATIONS'),
  Register: authScreens.Register,
  OtpAuthentication: authScreens.OtpAuthentication,
  UpdatePassword: authScreens.UpdatePassword,
  PartsCarSearch: unavailable('MY_CAR'),
  PartsMainCategories: unavailable('PARTS'),
  PartsSubCategories: unavailable('PARTS'),
  PartsListing: unavailable('PARTS'),
  TyresDetail: unavailable('PARTS'),
  BodyParts: unavailable('PARTS'),
  BodyPartsListing: unavailable('PARTS'),
  CartListing: unavailable('CART_TEXT'),
  TyresListing: unavailable('PARTS'),
  PaymentTabScreen: unavailable('PARTS'),
  PaymentDetails: unavailable('PARTS'),
};
