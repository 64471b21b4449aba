/*
 * Turns the body of an ad request into an Ad, or throws when a field or photo does not hold up.
 * listedAd takes ads that come with an inspection report or a VIN and hands most edits of photo
 * ads to photoAd. Both build on sentAd, which checks the shared fields and fills in neutral values
 * that the two then replace. An earlier ad passed along lends its id, creation time, price titles
 * and boost request. The finished ad is returned, not stored in the world.
 */
import { badRequest, notFound } from '../http/failure';
import type { World } from '../world';
import { type Ad, type AdImage, carPictures, instalment, slugify } from './ads';
import { factsOf, makeOf, modelOfId, thisYear } from './catalogue';
import { inspectionFor } from './inspections';
import { bodyTypes, CONDITION, exteriorColors, FUEL, fuelTypes, transmissionTypes } from './options';
import { cities } from './places';
import { ROLE, type User } from './users';

type Body = Record<string, unknown>;
type SentImage = {
  EncryptedName?: string;
  AIImageTypeID?: number;
  IsPrimaryImage?: boolean;
  IsGradixImage?: boolean;
};

/**
 * Strict equality, with no conversion: a CityID sent as the string '3' does not match a row whose
 * id is the number 3.
 */
const isKnown = <Row>(rows: Row[], field: keyof Row, id: unknown) => rows.some((row) => row[field] === id);

/**
 * A missing or null field counts as 0, and both bounds are allowed: '15000' gives 15000, while -1,
 * 10000001 and 'abc' (NaN) are refused.
 */
function amount(body: Body, field: string, highest = 10_000_000) {
  const value = Number(body[field] ?? 0);
  if (!Number.isFinite(value) || value < 0 || value > highest) throw badRequest(`${field} is not valid`);
  return value;
}

/**
 * Images of these two types are kept apart: sentAd puts them in form.licence and leaves them out
 * of AdImages.
 */
const isLicence = ({ AIImageTypeID }: SentImage) => AIImageTypeID === 100 || AIImageTypeID === 101;
/**
 * photoAd wants at least one image of each of these types. The gap at 100 and 101 belongs to
 * isLicence.
 */
const SIDES = [98, 99, 102, 103, 104];

/** Those that were uploaded, or that the server gave with the report or the earlier ad. */
function imagesOf(world: World, body: Body, given: readonly AdImage[]) {
  // Anything but an array counts as no images, which passes here; it is photoAd that insists on
  // certain ones.
  const images = Array.isArray(body.AdImages) ? (body.AdImages as SentImage[]) : [];
  const names = new Set(given.map(({ EncryptedName }) => EncryptedName));
  // A name passes if it is among the uploads or the given images, so an edit can send its old
  // photos back without uploading them again.
  if (images.some(({ EncryptedName: name }) => !world.uploads.has(String(name)) && !names.has(String(name))))
    throw badRequest('A photo was not uploaded');
  return images;
}

/**
 * Empty for a new ad, so sentAd can spread the result without checking for an earlier one.
 */
export const licenceOf = (ad?: Ad) => (ad?.form.licence ?? []) as AdImage[];

/** An ad that its seller made from photos, new or again. */
export function photoAd(world: World, seller: User, body: Body, earlier?: Ad): Ad {
  const ad = sentAd(world, seller, body, earlier);
  // Duplicates collapse in the set and further types do no harm; what counts is that all of SIDES
  // are present.
  const types = new Set(ad.AdImages.map(({ AIImageTypeID }) => AIImageTypeID));
  if (!SIDES.every((type) => types.has(type))) throw badRequest('A photo is missing');
  // An edit may leave out AIPostCaseID and keep the earlier one, but AIPostURL comes from the body
  // alone.
  const form = {
    ...ad.form,
    AIPostCaseID: String(body.AIPostCaseID ?? earlier?.form.AIPostCaseID),
    AIPostURL: body.AIPostURL,
  };
  // IsAIPost 1 is what makes listedAd send a later edit of this ad back here.
  return { ...ad, IsAIPost: 1, form };
}

const text = (value: unknown) => String(value ?? '');

/** An ad made from an inspection report or a new car's VIN, new or again. */
export function listedAd(world: World, seller: User, body: Body, earlier?: Ad): Ad {
  // A photo ad stays one when edited, unless the edit now brings an inspection report.
  if (earlier?.IsAIPost === 1 && body.IsGradixed !== true) return photoAd(world, seller, body, earlier);
  const isUsed = body.IsGradixed === true;
  const number = text(body.GradixSerialNumber);
  const car = inspectionFor(world, seller, number, body.ReportVin)?.car;
  // A used ad needs an inspection found for this seller, except in an edit that keeps its serial
  // number. This is also why `earlier!` below holds: with no car, an earlier ad must exist.
  if (isUsed && !car && (!earlier || earlier.GradixSerialNumber !== number)) throw notFound();
  const ad = sentAd(world, seller, body, earlier, car && carPictures(car));
  // The spread comes first so that the fields after it win over sentAd's neutral ones.
  return {
    ...ad,
    ConditionTypeID: isUsed ? CONDITION.used : CONDITION.new,
    IsGradixed: isUsed ? 1 : 0,
    IsGradixedNew: !isUsed && body.IsGradixedNew === true ? 1 : 0,
    CarInspectionScore: isUsed ? (car ?? earlier!).CarInspectionScore : 0,
    GradixSerialNumber: isUsed ? number : '',
    ReportVin: car?.ReportVin ?? ad.ReportVin,
    report: isUsed ? (body.GradixReport ?? {}) : undefined,
    IsPreOwn: body.IsPreOwn === true ? 1 : 0,
    IsBuyBack: body.IsBuyBack === true,
    IsBidPost: body.IsBidPost === true,
  };
}

/** Given back when the ad is edited. */
const FORM_FIELDS = [
  'LocationName',
  'StreetAddress',
  'AddressEmbededLink',
  'ModelColors',
  'WebCoverImageEncryptedName',
  'WebCoverImageOriginalName',
  'MobileCoverImageEncryptedName',
  'MobileCoverImageOriginalName',
];

/** The fields that all ads share; an existing ad keeps its id. */
function sentAd(world: World, seller: User, body: Body, earlier?: Ad, given: readonly AdImage[] = []): Ad {
  const PostID = earlier?.PostID ?? world.nextID();
  const model = modelOfId(Number(body.ModelID));
  const make = makeOf(Number(body.MakeID));
  const year = Number(body.ModelYearCode);
  // An unknown model fails here too, since undefined never equals the make's id. After this line
  // both make and model are known to exist.
  if (!make || model?.MakeID !== make.MakeID) throw badRequest('MakeID and ModelID do not match');
  if (!Number.isInteger(year) || year < 1950 || year > thisYear + 1)
    throw badRequest('ModelYearCode is not valid');
  // A dealership's new car comes in several colours.
  const isColor = (id: unknown) =>
    isKnown(exteriorColors, 'ColorID', id) || (!id && seller.RoleID === ROLE.dealership);
  const lists: [string, boolean][] = [
    ['CityID', isKnown(cities, 'CityID', body.CityID)],
    ['FuelTypeID', isKnown(fuelTypes, 'ObjectTypeID', body.FuelTypeID)],
    ['VehicleTypeID', isKnown(bodyTypes, 'ObjectTypeID', body.VehicleTypeID)],
    ['TransmissionTypeID', isKnown(transmissionTypes, 'ObjectTypeID', body.TransmissionTypeID)],
    ['ExteriorColorID', isColor(body.ExteriorColorID)],
    ['InteriorColorID', isColor(body.InteriorColorID)],
  ];
  // The first failing entry names the field in the error, so the order of the list decides which
  // of several faults is reported.
  const unknown = lists.find(([, known]) => !known);
  if (unknown) throw badRequest(`${unknown[0]} is not valid`);
  // Licence images must be added to the earlier photos because the ad stores them separately;
  // without them, saving an unchanged ad would be refused.
  const images = imagesOf(world, body, [...given, ...(earlier?.AdImages ?? []), ...licenceOf(earlier)]);
  const photos = images.filter((image) => !isLicence(image));
  const isPaid = body.IsCustomPaid === true;
  const isHidden = body.IsPriceHidden === true;
  // A hidden price is stored as 0 here, and the real amount goes to form.hiddenPrice, where it
  // passes the same range check.
  const price = isHidden ? 0 : amount(body, 'Price');
  const FuelTypeID = Number(body.FuelTypeID);
  const features = Array.isArray(body.Features) ? (body.Features as { FeatureID?: number }[]) : [];
  // An edit also returns to StatusID 0. Gallery ids come from the post id: the third photo of post
  // 1234 gets 1234 * 100 + 2 = 123402. Of FORM_FIELDS, those absent from the body are left out
  // rather than stored as undefined.
  return {
    PostID,
    PostSlug: `${slugify(`${make.MakeName} ${model.ModelCode} ${year}`)}-${PostID}`,
    CustomerID: seller.UserID,
    RoleID: seller.RoleID,
    StatusID: 0,
    IsActive: true,
    CreatedOn: earlier?.CreatedOn ?? Date.now(),
    MakeID: make.MakeID,
    ModelID: model.ModelID,
    ModelYearCode: year,
    PriceTitleEN: earlier?.PriceTitleEN ?? '',
    PriceTitleAR: earlier?.PriceTitleAR ?? '',
    Mileage: amount(body, 'Mileage'),
    MileageUnitTypeID: body.MileageUnitTypeID === 1 ? 1 : 2,
    VehicleTypeID: Number(body.VehicleTypeID),
    FuelTypeID,
    TransmissionTypeID: Number(body.TransmissionTypeID),
    ConditionTypeID: CONDITION.used,
    EnginePowerCC: amount(body, 'EnginePowerCC'),
    range: FuelTypeID === FUEL.electric ? (factsOf(model.ModelID)?.range ?? 0) : 0,
    ExteriorColorID: Number(body.ExteriorColorID) || 0,
    InteriorColorID: Number(body.InteriorColorID) || 0,
    CityID: Number(body.CityID),
    Price: price,
    PriceOnRoad: isPaid || isHidden ? 0 : amount(body, 'PriceOnRoad'),
    DutyFreePriceCurrency: body.DutyFreePriceCurrency === 'USD' ? 'USD' : 'JD',
    FinancePrice: isPaid ? instalment(price, year) : 0,
    IsPriceHidden: isHidden ? 1 : 0,
    IsCustomPaid: isPaid,
    IsGradixed: 0,
    IsGradixedNew: 0,
    CarInspectionScore: 0,
    IsAIPost: 0,
    IsPreOwn: 0,
    IsTarvVerified: false,
    IsBuyBack: false,
    IsBidPost: false,
    IsVideo360: false,
    BoostAdRequest: earlier?.BoostAdRequest ?? null,
    AdImages: photos.map((photo, index) => ({
      GalleryID: PostID * 100 + index,
      EncryptedName: String(photo.EncryptedName),
      IsPrimaryImage: photo.IsPrimaryImage ? 1 : 0,
      AIImageTypeID: photo.AIImageTypeID ?? null,
      IsGradixImage: photo.IsGradixImage === true,
    })),
    featureIDs: features.map(({ FeatureID }) => Number(FeatureID)),
    Description: String(body.Description ?? ''),
    ContactPhoneNumber: String(body.ContactPhoneNumber || seller.PhoneNumber),
    WhatsAppNumber: String(body.WhatsAppNumber || seller.WhatsAppNumber),
    ReportVin: String(body.ReportVin ?? ''),
    GradixSerialNumber: '',
    form: {
      ...Object.fromEntries(FORM_FIELDS.flatMap((name) => (name in body ? [[name, body[name]]] : []))),
      // For the office and the owner alone.
      ...(isHidden && { hiddenPrice: amount(body, 'Price') }),
      licence: images.filter(isLicence),
    },
  };
}
