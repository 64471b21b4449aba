/*
 * Builds the answers for a single ad: `adPage` for whoever views it and `ownRecord` for the owner
 * who edits it. Both rest on `adRecord`, which itself extends the card from `carAd`, so a field
 * changed in the card reaches both unless a later spread replaces it. `adPage` adds the seller,
 * related cars, the neighbours for stepping and the offers; `ownRecord` adds what was entered in
 * the form and, for ads with `IsGradixed` 1, the report. In each object the order of the spreads
 * decides which value wins.
 */
import { type Ad, AD_STATUS, askedPrice } from '../data/ads';
import { banners, SLIDER_SPEED } from '../data/banners';
import { boostDurations, boostTexts } from '../data/boosts';
import { makeOf, modelOfId } from '../data/catalogue';
import { features } from '../data/features';
import { insuranceFee } from '../data/insurance';
import { bodyTypes, exteriorColors, fuelTypes, interiorColors, transmissionTypes } from '../data/options';
import { cityOf } from '../data/places';
import { reportOfAd } from '../data/inspections';
import { licenceFees } from '../data/reports';
import { licenceOf } from '../data/sentAd';
import { ROLE, type User } from '../data/users';
import { isPublic } from '../search/ads';
import type { World } from '../world';
import { carAd } from './carAd';

const typeNames = (rows: { ObjectTypeID: number; TypeName: string; TypeArabicName: string }[], id: number) =>
  rows.find((row) => row.ObjectTypeID === id);

/** Related cars: the dealership's own, else those similar in make, body and price. */
function relatedAds(world: World, ad: Ad): Ad[] {
  // The lower, the closer. Another make costs 2, another body 1, and the price adds the logarithm
  // of its ratio, so double and half are equally far. The same make with another body at twice the
  // price gets 0 + 1 + 0.69 = 1.69 and comes before another make with the same body and price, at
  // 2. A price of 0 counts as 1, which keeps the logarithm finite.
  const near = (other: Ad) =>
    (other.MakeID === ad.MakeID ? 0 : 2) +
    (other.VehicleTypeID === ad.VehicleTypeID ? 0 : 1) +
    Math.abs(Math.log((askedPrice(other) || 1) / (askedPrice(ad) || 1)));
  // Ads of a dealership draw on its own stock alone, even if that leaves the list empty; the
  // distance then merely orders them. At most 15 remain.
  return [...world.ads.values()]
    .filter((other) => other !== ad && isPublic(other) && other.IsActive)
    .filter((other) =>
      ad.RoleID === ROLE.dealership
        ? other.CustomerID === ad.CustomerID
        : other.MakeID === ad.MakeID || other.VehicleTypeID === ad.VehicleTypeID,
    )
    .map((other) => ({ other, distance: near(other) }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, 15)
    .map(({ other }) => other);
}

/** The next older ad, so that stepping through ads never loops. */
function nextAd(world: World, ad: Ad): Ad | undefined {
  // Finds the latest ad among those strictly older: with ads created at 10, 20 and 30, the one at
  // 30 leads to 20, then 10, then undefined. Ads with the very same time are passed over, because
  // accepting them could lead back and forth between two.
  let next: Ad | undefined;
  for (const other of world.ads.values()) {
    if (!isPublic(other) || !other.IsActive || other.CreatedOn >= ad.CreatedOn) continue;
    if (!next || other.CreatedOn > next.CreatedOn) next = other;
  }
  return next;
}

/**
 * An ad whose seller isn't found still gets a complete profile, with ID 0, the individual role and
 * empty texts, so the shape of the answer stays the same.
 */
function sellerProfile(user: User | undefined) {
  return {
    UserID: user?.UserID ?? 0,
    RoleID: user?.RoleID ?? ROLE.individual,
    EncryptedName: user?.profile.EncryptedName ?? null,
    CompanyName: user?.CompanyName ?? '',
    FirstName: user?.FirstName ?? '',
    LastName: user?.LastName ?? '',
    PhoneNumber: user?.PhoneNumber ?? '',
    IsAccountLabelVerified: user?.IsAccountLabelVerified ?? false,
    ProfileSlug: user?.ProfileSlug ?? '',
  };
}

/** The sides that the first photos of an ad show: front, right, rear, left, mileage. */
const SIDES = [98, 103, 99, 104, 102];

/** The photos as their owner edits them, with those of the licence. */
export const ownImages = (ad: Ad) =>
  [...ad.AdImages, ...licenceOf(ad)].map((image, place) => ({
    ...image,
    AdImageId: image.GalleryID,
    PostID: ad.PostID,
    AIImageTypeID: image.AIImageTypeID ?? (ad.IsAIPost === 1 ? (SIDES[place] ?? 0) : null),
    IsGradixImage: image.IsGradixImage ?? ad.IsGradixed === 1,
  }));

/** An ad with all that its owner can change. */
export function ownRecord(world: World, ad: Ad, owner: User) {
  // What the form holds comes first, so that the fields of `adRecord` replace those of the same
  // name. `licence` and `hiddenPrice` are blanked in between, which keeps their raw form values
  // out of the record.
  const record = {
    ...ad.form,
    licence: undefined,
    hiddenPrice: undefined,
    ...adRecord(world, ad, owner),
    AdImages: ownImages(ad),
  };
  // `adRecord` has just overwritten both with what the page shows: a computed choice of colours
  // and the ad's public price. The owner has to get back what was entered, so a `hiddenPrice` of
  // 60000 becomes `Price` here. Without an entered value the one of `adRecord` stays.
  const { ModelColors, hiddenPrice } = ad.form;
  if (ModelColors) Object.assign(record, { ModelColors });
  if (hiddenPrice) Object.assign(record, { Price: hiddenPrice });
  // The report is looked up only past this point, since the other ads return here.
  if (ad.IsGradixed !== 1) return record;
  const report = reportOfAd(world, ad);
  const { InspectionDate, ProductionYear, BranchID, PlateNo, AppointmentID } = report;
  return {
    ...record,
    InspectionDate,
    ProductionYear,
    BranchID,
    PlateNo,
    AppointmentID,
    GradixReport: report,
  };
}

/** The fields of an ad that its page and its edit form share. */
function adRecord(world: World, ad: Ad, viewer: User | null) {
  // Make, model, types and colours may be missing, and then give empty names or null below. The
  // city is read without such a fallback, so `cityOf` has to return one for whatever ID an ad has.
  const make = makeOf(ad.MakeID);
  const model = modelOfId(ad.ModelID);
  const city = cityOf(ad.CityID);
  const body = typeNames(bodyTypes, ad.VehicleTypeID);
  const fuel = typeNames(fuelTypes, ad.FuelTypeID);
  const transmission = typeNames(transmissionTypes, ad.TransmissionTypeID);
  const outside = exteriorColors.find((color) => color.ColorID === ad.ExteriorColorID);
  // Interior colours are searched first, so an ID found in both lists takes its interior name.
  const inside = [...interiorColors, ...exteriorColors].find((color) => color.ColorID === ad.InteriorColorID);
  // The card has to be spread first: the fields after it turn its numeric flags into booleans and
  // replace the asked price by the ad's own `Price`. `ModelColors` holds the ad's colour and those
  // whose ID plus the model's ID divides by four: for model 10, colour 6 is in (16) and colour 7
  // is out (17), unless the ad has it.
  return {
    ...carAd(world, ad, viewer),
    Price: ad.Price,
    PriceOnRoad: ad.PriceOnRoad,
    DutyFreePriceCurrency: ad.DutyFreePriceCurrency,
    IsPriceHidden: ad.IsPriceHidden === 1,
    IsGradixed: ad.IsGradixed === 1,
    IsGradixedNew: ad.IsGradixedNew === 1,
    IsAIPost: ad.IsAIPost === 1,
    IsPreOwn: ad.IsPreOwn === 1,
    AIPostCaseID: ad.IsAIPost === 1 ? (ad.form.AIPostCaseID ?? `case-${ad.PostID}`) : null,
    MakeName: make?.MakeName ?? '',
    MakeArabicName: make?.MakeArabicName ?? '',
    MakeImageURL: make?.ImgURL ?? '',
    ModelName: model?.ModelCode ?? '',
    ModelCode: model?.ModelCode ?? '',
    ModelArabicCode: model?.ModelArabicCode ?? '',
    GroupName: model?.GroupName ?? null,
    GroupArabicName: model?.GroupArabicName ?? null,
    VehicleTypeID: ad.VehicleTypeID,
    VehicleTypeName: body?.TypeName ?? '',
    VehicleTypeArabicName: body?.TypeArabicName ?? '',
    FuelTypeID: ad.FuelTypeID,
    FuelTypeName: fuel?.TypeName ?? '',
    FuelTypeArabicName: fuel?.TypeArabicName ?? '',
    TransmissionTypeID: ad.TransmissionTypeID,
    TransmissionTypeName: transmission?.TypeName ?? '',
    TransmissionTypeArabicName: transmission?.TypeArabicName ?? '',
    ConditionTypeID: ad.ConditionTypeID,
    EnginePowerCC: ad.EnginePowerCC || null,
    ExteriorColorID: ad.ExteriorColorID,
    ExteriorColorName: outside?.ColorName ?? '',
    ExteriorColorArabicName: outside?.ColorArabicName ?? '',
    ExteriorColorCode: outside?.ColorCode ?? '',
    InteriorColorID: ad.InteriorColorID,
    InteriorColorName: inside?.ColorName ?? '',
    InteriorColorArabicName: inside?.ColorArabicName ?? '',
    ModelColors: exteriorColors
      .filter((color) => color.ColorID === ad.ExteriorColorID || (color.ColorID + ad.ModelID) % 4 === 0)
      .map(({ ColorID, ColorCode }) => ({ ColorID, ColorCode })),
    CityID: ad.CityID,
    CityName: city.CityName,
    CityArabicName: city.CityArabicName,
    CountryID: 1,
    Description: ad.Description,
    ContactPhoneNumber: ad.ContactPhoneNumber,
    WhatsAppNumber: ad.WhatsAppNumber,
    ReportVin: ad.ReportVin,
    GradixSerialNumber: ad.GradixSerialNumber,
    SellRequestID: 0,
    Features: features.filter((feature) => ad.featureIDs.includes(feature.FeatureID)),
    AdImages: ad.AdImages,
    ...licenceFees(ad),
    BoostAdRequest: ad.BoostAdRequest,
    CreatedOn: new Date(ad.CreatedOn).toISOString(),
  };
}

/** `previous` is the ad from which the viewer stepped here. */
export function adPage(world: World, ad: Ad, viewer: User | null, previous?: string) {
  const seller = world.users.get(ad.CustomerID);
  const isCompany = ad.RoleID !== ROLE.individual;
  // Such ads alone get a cover image, taken from the first photo; the optional access covers an ad
  // without photos.
  const isNewFromDealership = ad.RoleID === ROLE.dealership && ad.IsGradixed === 0 && ad.IsPreOwn === 0;
  // Spreading false or undefined adds nothing, so `NextPostSlug` is absent unless the ad is
  // approved, and `PreviousPostSlug` unless the viewer came from another ad. The flags tested
  // below come from `ad`, where they are numbers, and not from the record, where they are
  // booleans. `IsLeadGeneration` is 1 for companies' ads whose ID divides by three: 9 gives 1, 10
  // gives 0.
  return {
    ...adRecord(world, ad, viewer),
    ...(ad.StatusID === AD_STATUS.approved && { NextPostSlug: nextAd(world, ad)?.PostSlug }),
    ...(previous && { PreviousPostSlug: previous }),
    AdUserProfile: sellerProfile(seller),
    RelatedAds: relatedAds(world, ad).map((other) => carAd(world, other, viewer)),
    MobileCoverImageEncryptedName: isNewFromDealership ? ad.AdImages[0]?.EncryptedName : null,
    SlidersData: banners('insurance', 'inspection'),
    SliderSpeed: SLIDER_SPEED,
    IsLeadGeneration: isCompany && ad.PostID % 3 === 0 ? 1 : 0,
    InstallmentFee: insuranceFee(ad.Price, ad.FuelTypeID, ad.ModelYearCode),
    FinanceData:
      ad.FinancePrice > 0
        ? {
            BankID: 1,
            BankImageUrlMobileApp: 'logo/offers/finance-en.svg',
            BankImageUrlMobileAppAr: 'logo/offers/finance-ar.svg',
          }
        : null,
    AppointmentDiscountObj:
      ad.IsGradixed === 0 && ad.IsCustomPaid
        ? {
            GradixDiscountImgMobileApp: 'logo/offers/inspection-en.svg',
            GradixDiscountImgMobileAppAr: 'logo/offers/inspection-ar.svg',
          }
        : null,
    FinancePopUp:
      isCompany && viewer?.UserID !== ad.CustomerID
        ? {
            PopupDuration: 25_000,
            MobileSliderImageEn: ad.AdImages[0]?.EncryptedName,
            TitleEn: 'Interested in this car?',
            TitleAr: 'هل أعجبتك هذه السيارة؟',
            DescriptionEn: 'Tell the seller and get a call back.',
            DescriptionAr: 'أخبر البائع وسيتصل بك.',
          }
        : null,
    BoostAdDuration: boostDurations,
    BoostAdPopUp: boostTexts,
    GradixReport: ad.IsGradixed === 1 ? { LicenseExpiryDate: licenceFees(ad).LicenseExpiryDate } : null,
  };
}
