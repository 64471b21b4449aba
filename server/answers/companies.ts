/*
 * Finds a user's ads by going through all ads of the world, and sums a company up as a card with
 * its city, pictures and number of public ads.
 */
import { cityOf } from '../data/places';
import type { User } from '../data/users';
import { isPublic } from '../search/ads';
import type { World } from '../world';

/**
 * Returns ads in whatever state they are; callers that show or count them publicly have to filter,
 * as `companyCard` does.
 */
export function adsOf(world: World, userID: number) {
  return [...world.ads.values()].filter((ad) => ad.CustomerID === userID);
}

/** A showroom or dealership as directories and the home page show it. */
export function companyCard(world: World, user: User) {
  const city = cityOf(user.CityID);
  // A picture missing from the profile becomes an empty text. Role 2 shows its cover as the main
  // picture.
  const picture = (name: string) => (user.profile[name] as string | undefined) ?? '';
  return {
    UserID: user.UserID,
    RoleID: user.RoleID,
    ProfileSlug: user.ProfileSlug,
    CompanyName: user.CompanyName,
    TotalAds: adsOf(world, user.UserID).filter(isPublic).length,
    CityName: city.CityName,
    CityArabicName: city.CityArabicName,
    IsAccountLabelVerified: user.IsAccountLabelVerified,
    EncryptedName: user.RoleID === 2 ? picture('DealerCoverImageEncryptedName') : picture('EncryptedName'),
    DealerCoverImageEncryptedName: picture('DealerCoverImageEncryptedName'),
    ListingMobileCoverImageEncryptedName: picture('ListingMobileCoverImageEncryptedName'),
    ListingMobileProfileImageEncryptedName: picture('ListingMobileProfileImageEncryptedName'),
  };
}
