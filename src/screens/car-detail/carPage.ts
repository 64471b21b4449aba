/*
 * Holds the rules that decide what the car page shows, as plain functions of the ad. adOfItem
 * first gives a list item the shape of an ad, with its single price sorted by pricesOfItem, so
 * that the other rules can run on it before the full ad is there.
 */
import type { CarPageItem, InspectionReport, LoginUser, PublicAd } from '@/data/types';
import { ageInYears, isFlagOff, isFlagSet, showsPrice } from '@/data/utils/values';

/** Lists have one price, with or without duty, and the currency of that one alone; the page has both prices. */
function pricesOfItem(item: CarPageItem): Partial<PublicAd> {
  const { Price, PriceOnRoad, Currency, DutyPaidLabel } = item;
  // An item that names this currency already has its prices apart, so nothing is overwritten.
  if (item.DutyFreePriceCurrency) return {};
  // True for 15000 beside 12600; false if the second price is missing, zero or the same.
  const hasOther = !!Number(PriceOnRoad) && Number(Price) !== Number(PriceOnRoad);
  const isDutyFree = DutyPaidLabel === 2 && (Currency === 'USD' || !hasOther);
  if (Number(Price) && !isDutyFree) return { PriceOnRoad: null };
  return {
    Price: 0,
    PriceOnRoad: showsPrice(item) ? Price : PriceOnRoad,
    DutyFreePriceCurrency: Currency === 'USD' ? 'USD' : 'JD',
  };
}

/** Maps the list item to a partial ad, shown until the full ad has loaded. */
export function adOfItem(item: CarPageItem): PublicAd | undefined {
  // Without an ID there is no ad to show, as with an entry that is just a link.
  if (!item.PostID) return undefined;
  const { CarMake, CarMakeArabic, CarModel, CarModelArabic, VehicleFullName, AdImageEncryptedName } = item;
  // The item is spread first so that the fields below win. pricesOfItem returns just the keys that
  // it changes.
  return {
    ...item,
    PostID: item.PostID,
    // A related car comes with both in one.
    MakeName: item.MakeName ?? CarMake ?? VehicleFullName,
    MakeArabicName: item.MakeArabicName ?? CarMakeArabic,
    ModelCode: item.ModelCode ?? CarModel,
    ModelArabicCode: item.ModelArabicCode ?? CarModelArabic,
    ...pricesOfItem(item),
    AdUserProfile: item.AdUserProfile ?? { RoleID: item.RoleID },
    AdImages:
      item.AdImages ??
      (AdImageEncryptedName ? [{ EncryptedName: AdImageEncryptedName, IsPrimaryImage: 1 }] : []),
  };
}

/** The first picture to show. */
export function primaryPicture(pictures: PublicAd['AdImages']) {
  // Gives null and not -1 when no picture is marked, so a caller can fall back with ??.
  const index = (pictures ?? []).findIndex(({ IsPrimaryImage }) => isFlagSet(IsPrimaryImage));
  return index < 0 ? null : index;
}

export const isSold = ({ IsActive, StatusID }: Pick<PublicAd, 'IsActive' | 'StatusID'>) =>
  isFlagOff(IsActive) && StatusID === 16;

/**
 * Compared as text, since an ID may be a number on one side and a string on the other. The null
 * check keeps two missing IDs from matching as "undefined".
 */
export const isOwner = (ad: PublicAd, viewer: LoginUser | null | undefined) =>
  viewer?.UserID != null && String(viewer.UserID) === String(ad.AdUserProfile?.UserID ?? ad.CustomerID);

/** Whether the page shows an inspection report. */
export const hasInspection = (ad: PublicAd) => isFlagSet(ad.IsGradixed) && !isFlagSet(ad.IsGradixedNew);
export const hasAiInspection = (ad: PublicAd) =>
  Boolean(ad.PostID && isFlagSet(ad.IsAIPost) && Number(ad.AIPostCaseID) !== 0 && ad.AIPostCaseID);

/**
 * Both limits are inclusive: a car of 7 years can still be financed.
 */
const FINANCED_UP_TO = 7;
const INSURED_UP_TO = 10;
/** In years. */
export const carAge = (ad: PublicAd) => ageInYears({ ModelYearCode: ad.ModelYearCode ?? 0 });
const hasFixedPrice = (ad: PublicAd) => showsPrice(ad) && !isFlagSet(ad.IsBidPost);
export const isFinanced = (ad: PublicAd) => hasFixedPrice(ad) && carAge(ad) <= FINANCED_UP_TO;
export const isInsured = (ad: PublicAd) => hasFixedPrice(ad) && carAge(ad) <= INSURED_UP_TO;

const FREE_ZONE_CITY = 'Zarqa-freezone';
/**
 * A null report or fees of 0 count as no fees.
 */
export const hasLicenceFees = (ad: PublicAd, report: InspectionReport | null) =>
  isFlagSet(ad.IsGradixed) &&
  isFlagSet(ad.IsCustomPaid) &&
  ad.CityName !== FREE_ZONE_CITY &&
  Boolean(report?.LicenseAnnualFee || report?.VehicleTransferFee);
