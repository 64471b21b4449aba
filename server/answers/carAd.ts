/*
 * Flattens an ad, its make and its model into one plain record for a given viewer. The ad pages
 * spread this record too and then replace some of its fields, so flags stay numeric here and the
 * price is the asked one.
 */
import { type Ad, askedCurrency, askedPrice } from '../data/ads';
import { makeOf, modelOfId } from '../data/catalogue';
import type { User } from '../data/users';
import { favouritesOf, type World } from '../world';

/** An ad as lists and cards show it, with the viewer's favourite mark. */
export function carAd(world: World, ad: Ad, viewer: User | null) {
  const make = makeOf(ad.MakeID);
  const model = modelOfId(ad.ModelID);
  // A missing make or model gives empty texts, and `VehicleFullName` leaves such parts out, so no
  // double spaces arise. `DutyPaidLabel` is 1 if `IsCustomPaid` is set or `Price` isn't 0, else 2.
  // `FavouritePostID` repeats the ad's own ID as the mark and is null for guests; `BoostRequestID`
  // is given only while the request has status 10.
  return {
    PostID: ad.PostID,
    PostSlug: ad.PostSlug,
    CustomerID: ad.CustomerID,
    RoleID: ad.RoleID,
    StatusID: ad.StatusID,
    IsActive: ad.IsActive,
    MakeID: ad.MakeID,
    ModelID: ad.ModelID,
    GroupName: model?.GroupName ?? null,
    CarMake: make?.MakeName ?? '',
    CarMakeArabic: make?.MakeArabicName ?? '',
    CarModel: model?.ModelCode ?? '',
    CarModelArabic: model?.ModelArabicCode ?? '',
    VehicleFullName: [make?.MakeName, model?.ModelCode, ad.PriceTitleEN].filter(Boolean).join(' '),
    ModelYearCode: ad.ModelYearCode,
    Mileage: ad.Mileage,
    MileageUnitTypeID: ad.MileageUnitTypeID,
    AdImageEncryptedName: ad.AdImages.find((image) => image.IsPrimaryImage === 1)?.EncryptedName ?? '',
    Price: askedPrice(ad),
    PriceOnRoad: ad.PriceOnRoad,
    Currency: askedCurrency(ad),
    FinancePrice: ad.FinancePrice,
    IsPriceHidden: ad.IsPriceHidden,
    PriceTitleEN: ad.PriceTitleEN,
    PriceTitleAR: ad.PriceTitleAR,
    DutyPaidLabel: ad.IsCustomPaid || ad.Price ? 1 : 2,
    IsCustomPaid: ad.IsCustomPaid,
    sellerPhoneNumber: ad.ContactPhoneNumber,
    IsGradixed: ad.IsGradixed,
    IsGradixedNew: ad.IsGradixedNew,
    CarInspectionScore: ad.CarInspectionScore,
    IsAIPost: ad.IsAIPost,
    IsPreOwn: ad.IsPreOwn,
    IsTarvVerified: ad.IsTarvVerified,
    IsBuyBack: ad.IsBuyBack,
    IsBidPost: ad.IsBidPost,
    IsVideo360: ad.IsVideo360,
    FavouritePostID: viewer && favouritesOf(world, viewer.UserID).has(ad.PostID) ? ad.PostID : null,
    BoostRequestID: ad.BoostAdRequest?.StatusID === 10 ? ad.BoostAdRequest.BoostRequestID : null,
  };
}
