/*
 * Sends the requests for a profile: the signed-in user's role picks the address of the own one,
 * and one shape serves both, so the caller gets the same type either way.
 */
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import type { Shape } from '@/data/api/shape';
import { CAR_AD } from '@/data/api/sharedShapes';
import { ROLE_IDS } from '@/data/constants/ids';
import { signedInUser } from '@/data/store/signedInUser';
import type { PrivateProfile } from '@/data/types';

const OWN_PROFILE: Shape<PrivateProfile> = {
  UserAds: [CAR_AD],
  FavoriteAds: [CAR_AD],
  BiddingAds: [CAR_AD],
  UserBiddingAds: [CAR_AD],
  InterestedBuyers: [{}],
  DealerModels: [{}],
  BiddingCars: [{}],
  makes: [{}],
  years: [{}],
  cities: [{}],
  UserPackages: [{}],
  BoostAdDuration: [{}],
  BoostAdPopUp: {},
  OfficeHours: [{}],
  DealerAttachments: ['any'],
  DealerAnnouncements: ['any'],
};

export const requestUserProfile = (id: number | undefined) =>
  apiClient.get<PrivateProfile>(withQuery('api/Account/GetUserProfile', { ProfileID: id, CustomerID: id }), {
    shape: OWN_PROFILE,
  });

export function requestOwnProfile() {
  const { RoleID, UserID } = signedInUser() ?? {};
  // When nobody is signed in, `RoleID` becomes NaN, so the dealer's request goes out with
  // `ProfileID` 0. `Number` also lets a role held as text, such as '1', match.
  return Number(RoleID) === ROLE_IDS.INDIVIDUAL
    ? requestUserProfile(UserID)
    : apiClient.get<PrivateProfile>(
        withQuery('api/Account/GetDealerPrivateProfile', { ProfileID: UserID || 0 }),
        { shape: OWN_PROFILE },
      );
}
