import { ROLL_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setCurrentScreen } from '@/data/store/NavReducer';
import type { PublicAd, SellerProfile } from '@/data/types';

/** The car as the booking of an inspection takes it; `person` names a private seller. */
export const bookingCar = (ad: PublicAd, seller: SellerProfile = {}, person?: string | null) => ({
  postId: ad.PostID,
  postSlug: ad.PostSlug,
  makeName: ad.MakeName,
  makeArabicName: ad.MakeArabicName,
  makeID: ad.MakeID,
  modelYear: ad.ModelYearCode,
  modelID: ad.ModelID,
  groupName: ad.GroupName,
  mileage: ad.Mileage,
  mileageUnitID: ad.MileageUnitTypeID,
  sellerNumber: seller.PhoneNumber,
  sellerName: seller.RoleID === ROLL_IDS.INDIVIDUAL ? person : seller.CompanyName,
  sellerId: seller.UserID,
  reportVIN: ad.ReportVin,
  makeImageUrl: ad.MakeImageURL,
});

export const fullName = ({ FirstName, LastName }: SellerProfile) => `${FirstName ?? ''} ${LastName ?? ''}`;

/** Opens the booking; a guest comes back from the sign-in to where the tap was. Tells whether it opened. */
export function openBooking(miniCarObj: object) {
  const isSignedIn = Boolean(store.getState().loginReducer.loginUser?.access_token);
  if (isSignedIn) navigate('BookAnAppointment', { miniCarObj });
  else {
    store.dispatch(
      setCurrentScreen({
        currentScreenID: STATIC_SCREEN_ID.BOOK_APPOINTMENT,
        currentScreenName: 'Appointment',
        routeParams: null,
      }),
    );
    navigate('Login');
  }
  return isSignedIn;
}
