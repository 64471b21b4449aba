/*
 * Binds each route name to the component that shows it, and derives from that table the screens of
 * the main stack and a way to load code ahead. Nearly all entries go through `lazyScreen`;
 * `needing` is put around it where a screen depends on parameters or on the store, and names the
 * route that opens otherwise. `tabOf` adds the label, icon and press action of a tab. The nested
 * navigators show parts of the same table, and get them through callbacks because the table isn't
 * filled yet while it is being built.
 */
import type { ComponentType } from 'react';

import { STATIC_SCREEN_ID } from '@/data/constants';
import { resetFilters } from '@/data/filters';
import type { RouteName, ScreenProps, TabName } from '@/data/navigation';
import { routesWhere } from '@/data/navigation/routes';
import { store } from '@/data/store';
import { isListingBegun } from '@/data/store/gradixListing';

import { tabs } from './BottomTabsNavigator';
import { innerStack } from './innerStack';
import { lazyScreen, type LazyScreen } from './lazyScreen';
import { needing } from './needing';
import { SplashScreen } from '../splash/SplashScreen';
import { tabOf, type Tab, type TabScreen } from '../tabs/tab';
import { reloadBuyList, resetHome, resetOffers } from '../tabs/tabResets';

/**
 * Mapping over `RouteName` makes the table complete: a route without a screen, or a key that is no
 * route, doesn't compile. Each component is also checked against the props of its own route, so a
 * screen that expects other parameters than its route declares is rejected here rather than
 * failing when it opens. This holds only for access by name on `screens` itself; `some` and
 * `preloadScreen` cast the precise types away.
 */
type Screens = {
  /**
   * The second half applies to tabs alone. `Buy` must be a component that also carries a `tab`, so
   * an entry that forgets `tabOf` is a type error. For a route such as `Login` the condition gives
   * `unknown`, and an intersection with `unknown` leaves the component type as it was.
   */
  [Name in RouteName]: ComponentType<ScreenProps<Name>> & (Name extends TabName ? { tab: Tab } : unknown);
};

/**
 * Picks a part of the table, with its keys in the order of the names given. That order matters for
 * a nested stack, which opens on its first screen: `AuthStack` opens on `Login` because it is
 * named first. `screens` is read at the time of the call, so calls inside the table have to stay
 * within callbacks; a direct one would read the constant before it is set and throw a
 * ReferenceError. The result has plain string keys and loosely typed components, which is why
 * `BottomTabs` casts it back to its tab names.
 */
const some = (...names: RouteName[]) =>
  Object.fromEntries(names.map((name) => [name, screens[name] as ComponentType<object>]));

/** Whether the car's details are filled in: the later steps depend on them. */
const hasListedCar = () => store.getState().gradixListing.carDetails;
/**
 * Guards `ProCarForm`, which gives way to `ProDescription` without a user. `needing` looks only at
 * whether the result is truthy, so a missing `loginUser` and a `UserID` of 0 both count as no
 * user, while 7 lets the form open. The value is read with `getState` while the wrapper renders.
 * That doesn't subscribe to the store, so a change of user by itself causes no new check; the next
 * render makes it.
 */
const hasUser = () => store.getState().login.loginUser?.UserID;
/**
 * Guards `EcoGalleryForm` and `EcoOptionsForm`, which lead to `Sell` while the draft has no car.
 * `EcoDetailForm` isn't guarded, so it opens with an empty draft as well. Like the two checks
 * above, this one ignores the route it is called with: the parameters of a link or message can't
 * make up for missing data in the store. Only the presence of `car` is tested, not its contents,
 * so an object with no fields filled in passes too.
 */
const hasFreeCar = () => store.getState().ecoListing.draft.car;

/**
 * Every route with the screen that it shows, in any order. A screen loads when it is first opened:
 * `Insurance: lazyScreen(async () => (await import('@/screens/…/InsuranceScreen')).InsuranceScreen),`
 * One that shows nothing without its parameters says by `needing` which screen opens then.
 */
export const screens: Screens = {
  Splash: SplashScreen,
  TutorialStack: innerStack(() => some(...routesWhere(({ group }) => group === 'tutorial'))),
  LanguageSelection: lazyScreen(
    async () =>
      (await import('@/screens/onboarding/language/LanguageSelectionScreen')).LanguageSelectionScreen,
  ),
  TutorialSlider: lazyScreen(
    async () => (await import('@/screens/onboarding/tutorial/TutorialSliderScreen')).TutorialSliderScreen,
  ),
  BottomTabs: tabs(() => some(...routesWhere(({ group }) => group === 'tabs')) as Record<TabName, TabScreen>),
  Home: tabOf(
    { label: 'MAIN', icon: 'home', onPress: resetHome },
    lazyScreen(async () => (await import('@/screens/home/HomeScreen')).HomeScreen),
  ),
  Buy: tabOf(
    { label: 'BUY', icon: 'car', onPress: () => resetFilters(STATIC_SCREEN_ID.BUY_SCREEN) },
    lazyScreen(async () => (await import('@/screens/listings/buy/BuyScreen')).BuyScreen),
  ),
  Sell: tabOf(
    { label: 'SELL', icon: 'tag', onPress: reloadBuyList },
    lazyScreen(async () => (await import('@/screens/sell/tab/SellTabScreen')).SellTabScreen),
  ),
  Offers: tabOf(
    { label: 'OFFERS', icon: 'percent', onPress: resetOffers },
    lazyScreen(async () => (await import('@/screens/content/lists/OffersScreen')).OffersScreen),
  ),
  More: tabOf(
    { label: 'MORE', icon: 'menu', onPress: reloadBuyList },
    lazyScreen(async () => (await import('../more/MoreScreen')).MoreScreen),
  ),
  AuthStack: innerStack(() => some('Login', 'Register', 'OtpAuthentication', 'UpdatePassword')),
  CarComparison: lazyScreen(
    async () => (await import('@/screens/comparison/car-comparison/CarComparisonScreen')).CarComparisonScreen,
  ),
  ComparisonList: needing(
    ({ params }) => params?.featuresArray ?? params?.comparisonID,
    'CarComparison',
    lazyScreen(
      async () =>
        (await import('@/screens/comparison/comparison-list/ComparisonListScreen')).ComparisonListScreen,
    ),
  ),
  Filters: lazyScreen(async () => (await import('@/screens/filters/FiltersScreen')).FiltersScreen),
  IndividualProfile: lazyScreen(
    async () =>
      (await import('@/screens/profiles/individual/IndividualProfileScreen')).IndividualProfileScreen,
  ),
  ViewCarDetail: needing(
    ({ params }) => params?.item?.PostSlug,
    'Buy',
    lazyScreen(async () => (await import('@/screens/car-detail/ViewCarDetailScreen')).ViewCarDetailScreen),
  ),
  SuccessMessageScreen: lazyScreen(
    async () => (await import('@/screens/common/SuccessMessageScreen')).SuccessMessageScreen,
  ),
  Insurance: lazyScreen(
    async () => (await import('@/screens/finance/insurance/InsuranceScreen')).InsuranceScreen,
  ),
  Articles: lazyScreen(async () => (await import('@/screens/content/lists/ArticlesScreen')).ArticlesScreen),
  Finance: lazyScreen(async () => (await import('@/screens/finance/landing/FinanceScreen')).FinanceScreen),
  SimpleFinance: needing(
    ({ params }) => params?.priceData?.PostID,
    'Buy',
    lazyScreen(
      async () => (await import('@/screens/finance/simple/SimpleFinanceScreen')).SimpleFinanceScreen,
    ),
  ),
  RoadAssistanceDetail: needing(
    ({ params }) => params?.detailItem,
    'RoadAssistance',
    lazyScreen(
      async () =>
        (await import('@/screens/workshops/detail/RoadAssistanceDetailScreen')).RoadAssistanceDetailScreen,
    ),
  ),
  ArticleDetail: needing(
    ({ params }) => params?.item?.ArticleHashCode,
    'Articles',
    lazyScreen(
      async () => (await import('@/screens/content/detail/ArticleDetailScreen')).ArticleDetailScreen,
    ),
  ),
  FreeZone: lazyScreen(
    async () => (await import('@/screens/listings/free-zone/FreeZoneScreen')).FreeZoneScreen,
  ),
  Dealership: lazyScreen(
    async () => (await import('@/screens/listings/dealerships/DealershipListScreen')).DealershipListScreen,
  ),
  ServiceCenter: lazyScreen(
    async () => (await import('@/screens/service-centre/ServiceCenterScreen')).ServiceCenterScreen,
  ),
  WebViewScreen: lazyScreen(async () => (await import('@/screens/common/WebViewScreen')).WebViewScreen),
  FinanceCalculator: lazyScreen(
    async () =>
      (await import('@/screens/finance/calculator/FinanceCalculatorScreen')).FinanceCalculatorScreen,
  ),
  FinanceCustomerInformation: needing(
    ({ params }) => Number(params?.bankID),
    'Finance',
    lazyScreen(
      async () =>
        (await import('@/screens/finance/application/FinanceCustomerInformationScreen'))
          .FinanceCustomerInformationScreen,
    ),
  ),
  AboutUs: lazyScreen(async () => (await import('@/screens/content/web/WebPageScreen')).WebPageScreen),
  Notifications: lazyScreen(
    async () => (await import('../notifications/NotificationsScreen')).NotificationsScreen,
  ),
  GradixReport: lazyScreen(
    async () => (await import('@/screens/sell/gradix/entry/GradixReportScreen')).GradixReportScreen,
  ),
  EcoDescription: lazyScreen(
    async () => (await import('@/screens/sell/eco/EcoDescriptionScreen')).EcoDescriptionScreen,
  ),
  EcoGalleryForm: needing(
    hasFreeCar,
    'Sell',
    lazyScreen(
      async () => (await import('@/screens/sell/eco/gallery/EcoGalleryFormScreen')).EcoGalleryFormScreen,
    ),
  ),
  EcoOptionsForm: needing(
    hasFreeCar,
    'Sell',
    lazyScreen(
      async () => (await import('@/screens/sell/eco/publish/EcoOptionsFormScreen')).EcoOptionsFormScreen,
    ),
  ),
  RoadAssistance: lazyScreen(
    async () => (await import('@/screens/workshops/road/RoadAssistanceScreen')).RoadAssistanceScreen,
  ),
  ProDescription: lazyScreen(
    async () => (await import('@/screens/sell/pro/ProDescriptionScreen')).ProDescriptionScreen,
  ),
  ProCarForm: needing(
    hasUser,
    'ProDescription',
    lazyScreen(async () => (await import('@/screens/sell/pro/ProCarFormScreen')).ProCarFormScreen),
  ),
  EcoDetailForm: lazyScreen(
    async () => (await import('@/screens/sell/eco/details/EcoDetailFormScreen')).EcoDetailFormScreen,
  ),
  BookAnAppointment: lazyScreen(
    async () =>
      (await import('@/screens/workshops/book-an-appointment/BookAnAppointmentScreen'))
        .BookAnAppointmentScreen,
  ),
  GradixCarDetail: needing(
    () => isListingBegun(store.getState().gradixListing),
    'Sell',
    lazyScreen(
      async () =>
        (await import('@/screens/sell/gradix/details/GradixCarDetailsScreen')).GradixCarDetailsScreen,
    ),
  ),
  DealershipScreen: needing(
    ({ params }) => params?.obj?.item?.ProfileSlug,
    'Dealership',
    lazyScreen(
      async () => (await import('@/screens/listings/dealerships/DealershipScreen')).DealershipScreen,
    ),
  ),
  DealershipPrivateProfile: lazyScreen(
    async () =>
      (await import('@/screens/profiles/dealership/DealershipPrivateProfileScreen'))
        .DealershipPrivateProfileScreen,
  ),
  ShowroomPrivateProfile: lazyScreen(
    async () =>
      (await import('@/screens/profiles/showroom/ShowroomPrivateProfileScreen')).ShowroomPrivateProfileScreen,
  ),
  ViewReport: lazyScreen(
    async () => (await import('@/screens/workshops/view-report/ViewReportScreen')).ViewReportScreen,
  ),
  WhatsAppVerification: needing(
    ({ params }) => params?.phoneNumber,
    'Login',
    lazyScreen(
      async () =>
        (await import('@/screens/auth/whatsapp-verification/WhatsAppVerificationScreen'))
          .WhatsAppVerificationScreen,
    ),
  ),
  Login: lazyScreen(async () => (await import('@/screens/auth/login/LoginScreen')).LoginScreen),
  ShowroomScreen: needing(
    ({ params }) => params?.obj?.item?.ProfileSlug,
    'ShowRoom',
    lazyScreen(async () => (await import('@/screens/listings/showrooms/ShowroomScreen')).ShowroomScreen),
  ),
  ShowRoom: lazyScreen(
    async () => (await import('@/screens/listings/showrooms/ShowroomListScreen')).ShowroomListScreen,
  ),
  GradixPhotos: needing(
    hasListedCar,
    'Sell',
    lazyScreen(
      async () => (await import('@/screens/sell/gradix/photos/GradixPhotosScreen')).GradixPhotosScreen,
    ),
  ),
  GradixCarNotes: needing(
    hasListedCar,
    'Sell',
    lazyScreen(
      async () => (await import('@/screens/sell/gradix/publish/GradixCarNotesScreen')).GradixCarNotesScreen,
    ),
  ),
  OfferDetailPage: needing(
    ({ params }) => params?.item?.ArticleHashCode,
    'Offers',
    lazyScreen(async () => (await import('@/screens/content/detail/OfferDetailScreen')).OfferDetailScreen),
  ),
  TarvInspectionReport: lazyScreen(
    async () =>
      (await import('@/screens/inspection-report/TarvInspectionReportScreen')).TarvInspectionReportScreen,
  ),
  ContactUs: lazyScreen(
    async () => (await import('@/screens/content/contact/ContactUsScreen')).ContactUsScreen,
  ),
  RegisterWhatsAppAuthentication: needing(
    ({ params }) => params?.phoneVerificationObj,
    'Register',
    lazyScreen(
      async () =>
        (await import('@/screens/auth/register/RegisterWhatsAppAuthenticationScreen'))
          .RegisterWhatsAppAuthenticationScreen,
    ),
  ),
  AnimatedImageView: needing(
    ({ params }) => params?.imageViewObj?.Images,
    'Home',
    lazyScreen(async () => (await import('@/screens/common/AnimatedImageView')).AnimatedImageView),
  ),
  Workshops: lazyScreen(
    async () => (await import('@/screens/workshops/workshops/WorkshopsScreen')).WorkshopsScreen,
  ),
  WorkshopDetail: needing(
    ({ params }) => params?.detailItem,
    'Workshops',
    lazyScreen(
      async () => (await import('@/screens/workshops/detail/WorkshopDetailScreen')).WorkshopDetailScreen,
    ),
  ),
  BrevaneDetail: lazyScreen(
    async () => (await import('@/screens/service-centre/BrevaneDetailScreen')).BrevaneDetailScreen,
  ),
  GradixWorkshop: lazyScreen(
    async () =>
      (await import('@/screens/workshops/gradix-workshop/GradixWorkshopScreen')).GradixWorkshopScreen,
  ),
  ChargingStations: lazyScreen(
    async () => (await import('@/screens/workshops/charging/ChargingStationsScreen')).ChargingStationsScreen,
  ),
  ChargingStationDetail: needing(
    ({ params }) => params?.detailItem,
    'ChargingStations',
    lazyScreen(
      async () =>
        (await import('@/screens/workshops/detail/ChargingStationDetailScreen')).ChargingStationDetailScreen,
    ),
  ),
  Register: lazyScreen(async () => (await import('@/screens/auth/register/RegisterScreen')).RegisterScreen),
  OtpAuthentication: needing(
    ({ params }) => params?.typedValue,
    'Login',
    lazyScreen(
      async () =>
        (await import('@/screens/auth/password-recovery/OtpAuthenticationScreen')).OtpAuthenticationScreen,
    ),
  ),
  UpdatePassword: needing(
    ({ params }) => params?.Reset_token,
    'Login',
    lazyScreen(
      async () =>
        (await import('@/screens/auth/password-recovery/UpdatePasswordScreen')).UpdatePasswordScreen,
    ),
  ),
  PartsCarSearch: lazyScreen(
    async () => (await import('@/screens/garage/PartsCarSearchScreen')).PartsCarSearchScreen,
  ),
  PartsMainCategories: lazyScreen(
    async () => (await import('@/screens/parts/home/PartsMainCategoriesScreen')).PartsMainCategoriesScreen,
  ),
  PartsSubCategories: needing(
    ({ params }) => params?.SubCategories,
    'PartsMainCategories',
    lazyScreen(
      async () => (await import('@/screens/parts/home/PartsSubCategoriesScreen')).PartsSubCategoriesScreen,
    ),
  ),
  PartsListing: lazyScreen(
    async () => (await import('@/screens/parts/list/PartsListingScreen')).PartsListingScreen,
  ),
  TyresDetail: lazyScreen(
    async () => (await import('@/screens/parts/tyres/TyresDetailScreen')).TyresDetailScreen,
  ),
  BodyParts: lazyScreen(async () => (await import('@/screens/parts/body/BodyPartsScreen')).BodyPartsScreen),
  BodyPartsListing: lazyScreen(
    async () => (await import('@/screens/parts/body/BodyPartsListingScreen')).BodyPartsListingScreen,
  ),
  CartListing: lazyScreen(
    async () => (await import('@/screens/parts/cart/CartListingScreen')).CartListingScreen,
  ),
  TyresListing: lazyScreen(
    async () => (await import('@/screens/parts/tyres/TyresListingScreen')).TyresListingScreen,
  ),
  PaymentTabScreen: lazyScreen(
    async () => (await import('@/screens/parts/payment/PaymentTabScreen')).PaymentTabScreen,
  ),
  PaymentDetails: needing(
    ({ params }) => params?.vendor,
    'PaymentTabScreen',
    lazyScreen(
      async () => (await import('@/screens/parts/payment/PaymentDetailsScreen')).PaymentDetailsScreen,
    ),
  ),
};

/**
 * The routes of the main stack. Those in the groups `tabs` and `tutorial` are left out because
 * `BottomTabs` and `TutorialStack` hold them: `Home`, for one, is shown inside `BottomTabs`. A
 * route with another group, or none, ends up here. `AuthStack` picks its screens by name and not
 * by group, so being listed there doesn't take a route out of this set. Unlike the calls inside
 * the table, this one runs as soon as the module loads, so it has to stay below `screens`.
 */
export const mainScreens = some(...routesWhere(({ group }) => group !== 'tabs' && group !== 'tutorial'));

/** Fetches the code of a screen ahead, so that it opens at once. */
export const preloadScreen = (name: RouteName) => (screens[name] as Partial<LazyScreen<object>>).preload?.();
