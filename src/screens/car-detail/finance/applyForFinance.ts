import { logCustomEvent } from '@/data/analytics';
import { EVENT_NAMES, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { ROUTES } from '@/data/navigation/routes';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import type { Bank, PublicAd, SellerProfile } from '@/data/types';

/** The form that asks a bank for this car's finance; requests of some sellers' cars go to the seller. */
export function bankApplication(ad: PublicAd, seller: SellerProfile, bank: Bank, paybackDuration: number) {
  const bankID = bank.BankID;
  return Number(ad.IsLeadGeneration) === 1
    ? ({ name: 'SimpleFinance', params: { priceData: ad, adUserProfileObj: seller, bankID } } as const)
    : ({
        name: 'FinanceCustomerInformation',
        params: { bankID, data: bank, carPriceData: ad, isFromDetailsScreen: true, paybackDuration },
      } as const);
}

/** Opens the form, for a guest after the sign-in. */
export function applyForFinance({ name, params }: ReturnType<typeof bankApplication>, PostID: number) {
  if (!isSignedIn()) return askToSignIn({ name, params, screenID: STATIC_SCREEN_ID.VIEW_CAR_DETAIL });
  navigate(name, params);
  void logCustomEvent(EVENT_NAMES.finance_navigation, {
    PostID: String(PostID),
    ScreenName: ROUTES[name].reportedAs,
    BankID: String(params.bankID),
  });
}
