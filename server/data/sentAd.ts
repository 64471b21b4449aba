import { badRequest } from '../http/failure';
import type { World } from '../world';
import { type Ad, instalment, slugify } from './ads';
import { factsOf, makeOf, modelOfId, thisYear } from './catalogue';
import { bodyTypes, CONDITION, exteriorColors, FUEL, fuelTypes, transmissionTypes } from './options';
import { cities } from './places';
import type { User } from './users';

type Body = Record<string, unknown>;
type SentImage = { EncryptedName?: string; AIImageTypeID?: number; IsPrimaryImage?: boolean };

const isKnown = <Row>(rows: Row[], field: keyof Row, id: unknown) => rows.some((row) => row[field] === id);

function amount(body: Body, field: string, highest = 10_000_000) {
  const value = Number(body[field] ?? 0);
  if (!Number.isFinite(value) || value < 0 || value > highest) throw badRequest(`${field} is not valid`);
  return value;
}

/** The car's photos; those of its licence (100 and 101) are for the office alone. */
function photosOf(world: World, body: Body) {
  const images = Array.isArray(body.AdImages) ? (body.AdImages as SentImage[]) : [];
  if (images.some(({ EncryptedName }) => !world.uploads.has(String(EncryptedName)))) {
    throw badRequest('A photo was not uploaded');
  }
  const photos = images.filter(({ AIImageTypeID }) => AIImageTypeID !== 100 && AIImageTypeID !== 101);
  const types = new Set(photos.map(({ AIImageTypeID }) => AIImageTypeID));
  if (![98, 99, 102, 103, 104].every((type) => types.has(type))) throw badRequest('A photo is missing');
  return photos;
}

/** An ad as its seller sent it from the app, under a new or its earlier number. */
export function sentAd(world: World, seller: User, body: Body, PostID: number): Ad {
  const model = modelOfId(Number(body.ModelID));
  const make = makeOf(Number(body.MakeID));
  const year = Number(body.ModelYearCode);
  if (!make || model?.MakeID !== make.MakeID) throw badRequest('MakeID and ModelID do not match');
  if (!Number.isInteger(year) || year < 1950 || year > thisYear + 1)
    throw badRequest('ModelYearCode is not valid');
  const lists: [string, boolean][] = [
    ['CityID', isKnown(cities, 'CityID', body.CityID)],
    ['FuelTypeID', isKnown(fuelTypes, 'ObjectTypeID', body.FuelTypeID)],
    ['VehicleTypeID', isKnown(bodyTypes, 'ObjectTypeID', body.VehicleTypeID)],
    ['TransmissionTypeID', isKnown(transmissionTypes, 'ObjectTypeID', body.TransmissionTypeID)],
    ['ExteriorColorID', isKnown(exteriorColors, 'ColorID', body.ExteriorColorID)],
    ['InteriorColorID', isKnown(exteriorColors, 'ColorID', body.InteriorColorID)],
  ];
  const unknown = lists.find(([, known]) => !known);
  if (unknown) throw badRequest(`${unknown[0]} is not valid`);
  const photos = photosOf(world, body);
  const isPaid = body.IsCustomPaid === true;
  const isHidden = body.IsPriceHidden === true;
  const price = isHidden ? 0 : amount(body, 'Price');
  const FuelTypeID = Number(body.FuelTypeID);
  const features = Array.isArray(body.Features) ? (body.Features as { FeatureID?: number }[]) : [];
  return {
    PostID,
    PostSlug: `${slugify(`${make.MakeName} ${model.ModelCode} ${year}`)}-${PostID}`,
    CustomerID: seller.UserID,
    RoleID: seller.RoleID,
    StatusID: 0,
    IsActive: true,
    CreatedOn: Date.now(),
    MakeID: make.MakeID,
    ModelID: model.ModelID,
    ModelYearCode: year,
    PriceTitleEN: '',
    PriceTitleAR: '',
    Mileage: amount(body, 'Mileage'),
    MileageUnitTypeID: body.MileageUnitTypeID === 1 ? 1 : 2,
    VehicleTypeID: Number(body.VehicleTypeID),
    FuelTypeID,
    TransmissionTypeID: Number(body.TransmissionTypeID),
    ConditionTypeID: CONDITION.used,
    EnginePowerCC: amount(body, 'EnginePowerCC'),
    range: FuelTypeID === FUEL.electric ? (factsOf(model.ModelID)?.range ?? 0) : 0,
    ExteriorColorID: Number(body.ExteriorColorID),
    InteriorColorID: Number(body.InteriorColorID),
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
    IsAIPost: 1,
    IsPreOwn: 0,
    IsTarvVerified: false,
    IsBuyBack: false,
    IsBidPost: false,
    IsVideo360: false,
    BoostAdRequest: null,
    AdImages: photos.map((photo, index) => ({
      GalleryID: PostID * 100 + index,
      EncryptedName: String(photo.EncryptedName),
      IsPrimaryImage: photo.IsPrimaryImage ? 1 : 0,
    })),
    featureIDs: features.map(({ FeatureID }) => Number(FeatureID)),
    Description: String(body.Description ?? ''),
    ContactPhoneNumber: String(body.ContactPhoneNumber || seller.PhoneNumber),
    WhatsAppNumber: String(body.WhatsAppNumber || seller.WhatsAppNumber),
    ReportVin: String(body.ReportVin ?? ''),
    GradixSerialNumber: '',
    form: { AIPostCaseID: String(body.AIPostCaseID), AIPostURL: body.AIPostURL },
  };
}
