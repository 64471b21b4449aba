/*
 * Builds one large answer from the user's own record, the world's ads, biddings, wanted cars and
 * interests, and the fixed catalogue tables. Owned, favourite and bid-on ads all go through carAd
 * with the user as viewer, and each list then adds or filters what it needs. Rows that hold a
 * model ID get their names from namesOf.
 */
import { AD_STATUS } from '../data/ads';
import { biddingFacts, biddingsFor, type Bidding } from '../data/biddings';
import { makes, modelOfId, makeOf, years } from '../data/catalogue';
import { cities, cityOf } from '../data/places';
import type { User } from '../data/users';
import { favouritesOf, type World } from '../world';
import { boostDurations, boostTexts } from '../data/boosts';
import { carAd } from './carAd';
import { adsOf } from './companies';

/** The signed-in user's own profile; only its owner receives it. */
export function privateProfile(world: World, user: User) {
  const city = cityOf(user.CityID);
  // The filter makes a new array, so the sort cannot reorder the list that adsOf returned. Pending
  // and declined ads pass it; the newest come first.
  const own = adsOf(world, user.UserID)
    .filter((ad) => ad.StatusID !== AD_STATUS.gone)
    .sort((a, b) => b.CreatedOn - a.CreatedOn)
    .map((ad) => ({
      ...carAd(world, ad, user),
      DeclinedNote: ad.form.DeclinedNote ?? null,
      BoostAdRequest: ad.BoostAdRequest,
      IsBidStopped: 1,
      ExpiresIn: 0,
    }));
  // The spread copies the IDs before they are reversed, so the stored favourites keep their order.
  // An ad that is not approved is left out but its ID stays stored: of 5, 9 and 7 with 9 pending,
  // the answer has 7, then 5.
  const favourites = [...favouritesOf(world, user.UserID)]
    .reverse()
    .map((id) => world.ads.get(id))
    .filter((ad) => ad !== undefined && ad.StatusID === AD_STATUS.approved)
    .map((ad) => carAd(world, ad!, user));
  const bids = (isWanted: (bidding: Bidding) => boolean) =>
    biddingsFor(world, user)
      .filter(isWanted)
      .flatMap((bidding) => {
        // A bidding whose ad no longer exists gives an empty array, which flatMap drops. Otherwise
        // the bidding's facts come last and win over fields of the same name from the ad.
        const ad = world.ads.get(bidding.PostID);
        return ad ? { ...carAd(world, ad, user), ...biddingFacts(bidding) } : [];
      });
  // The free-form profile is spread first, so that the fields named below win over its keys.
  return {
    ...user.profile,
    UserID: user.UserID,
    RoleID: user.RoleID,
    UserAccountID: user.UserAccountId,
    StatusID: user.StatusID,
    FirstName: user.FirstName,
    LastName: user.LastName,
    CompanyName: user.CompanyName,
    Email: user.Email,
    PhoneNumber: user.PhoneNumber,
    WhatsAppNumber: user.WhatsAppNumber,
    ProfileSlug: user.ProfileSlug,
    CityID: user.CityID,
    CityName: city.CityName,
    CityArabicName: city.CityArabicName,
    CountryID: 1,
    IsAccountLabelVerified: user.IsAccountLabelVerified,
    IsFinanceRequestSubmitted: user.profile.IsFinanceRequestSubmitted ?? false,
    CreditAmount: user.CreditAmount,
    OfficeHours: user.OfficeHours,
    Locations: user.Locations,
    UserAds: own,
    FavoriteAds: favourites,
    BiddingAds: bids(() => true),
    UserBiddingAds: bids(({ bidders }) => bidders.includes(user.UserID)),
    DealerModels: world.dealerModels
      .filter((row) => row.UserID === user.UserID)
      .map((row) => ({ ...row, ...namesOf(row.ModelID) })),
    BiddingCars: world.wantedCars
      .filter((row) => row.UserID === user.UserID)
      .map((row) => ({ ...row, ...namesOf(row.ModelID), ImgURL: makeOf(row.MakeID)?.ImgURL ?? '' })),
    InterestedBuyers: world.interests.filter((row) => world.ads.get(row.PostID)?.CustomerID === user.UserID),
    UserPackages: user.profile.UserPackages ?? [],
    BoostAdDuration: boostDurations,
    BoostAdPopUp: boostTexts,
    DealerMakes: user.makeIDs.join(','),
    makes,
    years,
    cities,
  };
}

/**
 * An unknown model also leaves the make undefined, so the caller still gets all five keys, with
 * empty strings and a null GroupName.
 */
export function namesOf(modelID: number) {
  const model = modelOfId(modelID);
  const make = model && makeOf(model.MakeID);
  return {
    MakeName: make?.MakeName ?? '',
    MakeArabicName: make?.MakeArabicName ?? '',
    ModelCode: model?.ModelCode ?? '',
    ModelArabicCode: model?.ModelArabicCode ?? '',
    GroupName: model?.GroupName ?? null,
  };
}
