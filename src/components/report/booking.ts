import { ROLE_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import type { BookedCar, PublicAd, SellerProfile } from '@/data/types';

/** The car as the booking of an inspection takes it; `person` names a private seller. */
export const bookingCar = (ad: PublicAd, seller: SellerProfile = {}, person?: string | null): BookedCar => ({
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
  sellerName: seller.RoleID === ROLE_IDS.INDIVIDUAL ? person : seller.CompanyName,
  sellerId: seller.UserID,
  reportVIN: ad.ReportVin,
  makeImageUrl: ad.MakeImageURL,
});

export const fullName = ({ FirstName, LastName }: SellerProfile) => `${FirstName ?? ''} ${LastName ?? ''}`;

/** Opens the booking; a guest signs in first and returns here. Returns whether it opened. */
export function openBooking(car: BookedCar) {
  if (isSignedIn()) {
    navigate('BookAnAppointment', { miniCarObj: car });
    return true;
  }
  askToSignIn({ name: 'Here', screenID: STATIC_SCREEN_ID.BOOK_APPOINTMENT });
  return false;
}
