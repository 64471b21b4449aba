/*
 * Carries out what a visitor can ask for on the car page: call the seller, request finance or book
 * an inspection. Calls and finance first check for a sign-in; a guest is sent to sign in, and
 * nothing is dialled, opened or logged by these functions. For a signed-in user the action runs
 * first and the event is logged after it.
 */
import { bookingCar, fullName, openBooking } from '@/components/report/booking';
import { logCustomEvent } from '@/data/analytics';
import { EVENT_NAMES, SHARE_ICON_URL, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate, type RouteName, type RouteParams } from '@/data/navigation';
import { ROUTES } from '@/data/navigation/routes';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import type { PublicAd, SellerProfile } from '@/data/types';
import { callNumber, createLink } from '@/data/utils/share';

type Event = 'add_to_favorite' | 'call_for_price' | 'screen_navigation' | 'finance_navigation';

/**
 * Not awaited, so a slow log doesn't hold up the call or the navigation.
 */
export const logCarEvent = (event: Event, { PostID, PostSlug }: PublicAd, screen: RouteName) =>
  void logCustomEvent(EVENT_NAMES[event], {
    PostID: String(PostID),
    ScreenName: ROUTES[screen].reportedAs,
    Url: createLink(SHARE_ICON_URL.CAR, PostSlug),
  });

function call(ad: PublicAd, phone: string | null | undefined) {
  callNumber(phone);
  logCarEvent('call_for_price', ad, 'ViewCarDetail');
}

/**
 * Prefers the ad's contact number. callForPrice tries the same two numbers in the opposite order,
 * so the two can dial different phones.
 */
export function callSeller(ad: PublicAd) {
  if (!isSignedIn())
    return askToSignIn({ name: 'ViewCarDetail', screenID: STATIC_SCREEN_ID.VIEW_CAR_DETAIL });
  call(ad, ad.ContactPhoneNumber || ad.sellerPhoneNumber);
}

/** For an ad that names no price. */
export function callForPrice(ad: PublicAd) {
  if (!isSignedIn()) return askToSignIn({ name: 'ViewCarDetail', screenID: STATIC_SCREEN_ID.BUY_SCREEN });
  call(ad, ad.sellerPhoneNumber || ad.ContactPhoneNumber);
}

/**
 * Ties each form to its own parameters, so a target can't mix the name of one with the params of
 * the other.
 */
type FinanceTarget =
  | { name: 'SimpleFinance'; params: NonNullable<RouteParams['SimpleFinance']> }
  | {
      name: 'FinanceCustomerInformation';
      params: NonNullable<RouteParams['FinanceCustomerInformation']>;
    };

/**
 * A guest's target goes along to the sign-in prompt with its name and params.
 */
function openFinance(ad: PublicAd, { name, params }: FinanceTarget, event: Event) {
  if (!isSignedIn()) return askToSignIn({ name, params, screenID: STATIC_SCREEN_ID.VIEW_CAR_DETAIL });
  // The cast is needed because TypeScript loses the link between name and params once they are
  // taken apart.
  navigate(name, params as never);
  logCarEvent(event, ad, name);
}

/** A request that goes to no bank in particular. */
export const openSimpleFinance = (ad: PublicAd, seller: SellerProfile) =>
  openFinance(
    ad,
    {
      name: 'SimpleFinance',
      params: { priceData: ad, adUserProfileObj: seller, bankID: null, isFromDetailScreen: true },
    },
    'screen_navigation',
  );

/** The offer of the bank whose banner the page shows. */
export const openBankOffer = (ad: PublicAd, seller: SellerProfile) =>
  openFinance(
    ad,
    Number(ad.IsLeadGeneration) === 1
      ? { name: 'SimpleFinance', params: { priceData: ad, adUserProfileObj: seller } }
      : {
          name: 'FinanceCustomerInformation',
          params: { bankID: ad.FinanceData?.BankID, carPriceData: ad, isFromDetailsScreen: true },
        },
    'finance_navigation',
  );

/**
 * carOptions and the model fields follow the spread, so they replace what bookingCar returns under
 * the same keys.
 */
export const bookInspection = (ad: PublicAd, seller: SellerProfile, carOptions?: string | null) =>
  openBooking({
    ...bookingCar(ad, seller, fullName(seller)),
    carOptions,
    modelCode: ad.ModelName,
    modelArabicCode: ad.ModelName,
  });
