/*
 * Carries out what a visitor asks for on a car's page: calling the seller, applying for finance or
 * booking an inspection. Calls and finance first look for an access token in the store; without
 * one, the place to return to is stored, the sign-in opens instead and no event is logged. With
 * one, the action runs first and its event is logged after it. Booking makes no such check here.
 */
import { bookingCar, fullName, openBooking } from '@/components/report/booking';
import { LogCustomEvent } from '@/data/analytics';
import { EventNames, ScreenNamesMapping, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { navigate, type RouteName, type RouteParams } from '@/data/navigation';
import { store } from '@/data/store';
import { setCurrentScreen } from '@/data/store/NavReducer';
import type { PublicAd, SellerProfile } from '@/data/types';
import { createLink, handleCallNowPress } from '@/data/utils/share';

export const PAGE_PATH = 'search/view-car-details/';

type Event = 'add_to_favorite' | 'call_for_price' | 'screen_navigation' | 'finance_navigation';

/**
 * The promise is dropped on purpose with void, so a caller neither waits for the logging nor
 * learns how it went.
 */
export const logCarEvent = (event: Event, { PostID, PostSlug }: PublicAd, screen: RouteName) =>
  void LogCustomEvent(EventNames[event], {
    PostID: String(PostID),
    ScreenName: ScreenNamesMapping[screen],
    Url: createLink(PAGE_PATH, PostSlug),
  });

export const isSignedIn = () => Boolean(store.getState().loginReducer.loginUser?.access_token);

/** Where the sign-in leads on to: back to the car, or to what was asked for. */
export function signIn(
  currentScreenName: string,
  currentScreenID: ScreenID,
  routeParams: object | null = null,
  route: 'Login' | 'AuthStack' = 'Login',
) {
  // Stored before navigating, so the place to return to is already known when the sign-in opens.
  store.dispatch(setCurrentScreen({ currentScreenID, currentScreenName, routeParams }));
  navigate(route);
}

function call(ad: PublicAd, phone: string | null | undefined) {
  handleCallNowPress(phone);
  logCarEvent('call_for_price', ad, 'ViewCarDetail');
}

export function callSeller(ad: PublicAd) {
  if (!isSignedIn()) return signIn('ViewCarDetail', STATIC_SCREEN_ID.VIEW_CAR_DETAIL);
  // The contact number comes first, and the seller's number is used when it is null or undefined;
  // callForPrice asks in the opposite order.
  call(ad, ad.ContactPhoneNumber ?? ad.sellerPhoneNumber);
}

/** For an ad that names no price. */
export function callForPrice(ad: PublicAd) {
  if (!isSignedIn()) return signIn('ViewCarDetail', STATIC_SCREEN_ID.BUY_SCREEN, null, 'AuthStack');
  // With || an empty seller number also gives way to the contact number, not just a null one.
  call(ad, ad.sellerPhoneNumber || ad.ContactPhoneNumber);
}

type FinanceTarget =
  | { name: 'SimpleFinance'; params: NonNullable<RouteParams['SimpleFinance']> }
  | {
      name: 'FinanceCustomerInformation';
      params: NonNullable<RouteParams['FinanceCustomerInformation']>;
    };

function openFinance(ad: PublicAd, { name, params }: FinanceTarget, event: Event) {
  // The stored place is the finance screen with its params, not the car's page, so the sign-in can
  // lead on to the request itself.
  if (!isSignedIn()) return signIn(name, STATIC_SCREEN_ID.VIEW_CAR_DETAIL, params);
  // FinanceTarget already ties each name to its params; the cast is needed because the compiler
  // cannot follow that pairing through two separate arguments.
  navigate(name, params as never);
  logCarEvent(event, ad, name);
}

/** A request that goes to no bank in particular. */
export const openSimpleFinance = (ad: PublicAd, adUserProfileObj: SellerProfile) =>
  openFinance(
    ad,
    {
      name: 'SimpleFinance',
      params: { priceData: ad, adUserProfileObj, bankID: null, isFromDetailScreen: true },
    },
    'screen_navigation',
  );

/** The offer of the bank whose banner the page shows. */
export const openBankOffer = (ad: PublicAd, adUserProfileObj: SellerProfile) =>
  openFinance(
    ad,
    Number(ad.IsLeadGeneration) === 1
      ? { name: 'SimpleFinance', params: { priceData: ad, adUserProfileObj } }
      : {
          name: 'FinanceCustomerInformation',
          params: { bankID: ad.FinanceData?.BankID, carPriceData: ad, isFromDetailsScreen: true },
        },
    'finance_navigation',
  );

export const bookInspection = (ad: PublicAd, seller: SellerProfile, carOptions?: string | null) =>
  openBooking({
    ...bookingCar(ad, seller, fullName(seller)),
    carOptions,
    modelCode: ad.ModelName,
    modelArabicCode: ad.ModelName,
  });
