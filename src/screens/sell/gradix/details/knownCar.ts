import { canHidePrice, DINARS, DOLLARS, emptyCar, KILOMETRES, MILES } from '@/components/selling/car/carForm';
import type { FilterOption } from '@/data/filters/types';
import type { GradixDraft } from '@/data/store/gradixListing';
import type { AdMeta, CarFeature, ListingSource, PostRecord } from '@/data/types';
import { checkIsEmpty, isFlagSet } from '@/data/utils/values';
import {
  allOptions,
  isElectric,
  optionsOfModel,
  optionsOfSpecs,
  specsOfKnownCar,
  type Options,
  type VehicleSeries,
} from '@/data/vehicle/series';

import type { Listing } from '../listing';
import { reportedFields, shownFields, type CarPlace, type ListingForm } from './listingForm';

const AMMAN = { CityID: 1, CityName: 'Amman', CityArabicName: 'عمان' };
const FREE_ZONE = 17;

const textOf = (amount: unknown) => (Number(amount) > 0 ? String(amount) : '');

type Lists = {
  typeWhere: (test: (type: FilterOption) => boolean) => FilterOption | null;
  typeOf: (id: unknown) => FilterOption | null;
  colorOf: (id: unknown) => FilterOption | null;
};

function listsOf({ objectTypes = [], colors = [] }: AdMeta): Lists {
  const typeWhere: Lists['typeWhere'] = (test) => objectTypes.find(test) ?? null;
  return {
    typeWhere,
    typeOf: (id) => typeWhere(({ ObjectTypeID }) => ObjectTypeID === id),
    colorOf: (id) => colors.find(({ ColorID }) => ColorID === id) ?? null,
  };
}

/** A dealership's car is duty paid; elsewhere the plate tells. */
export function isReportedPaid({ BranchID, PlateNo }: ListingSource = {}) {
  if (BranchID === 1) return true;
  return (BranchID === 2 || BranchID === 3) && !!PlateNo && !PlateNo.toLowerCase().includes('free');
}

/** What a report tells, and the data that the inspection service has of a new car. */
function inspectedCar(report: ListingSource, { typeWhere, typeOf, colorOf }: Lists): Partial<ListingForm> {
  const mileage = checkIsEmpty(report.Mileage) ? '' : String(report.Mileage);
  return {
    year: Number(report.ProductionYear) || null,
    soughtModelID: report.ModelID,
    transmission: typeWhere(({ TypeName }) => TypeName === report.Transmission),
    fuelType: typeOf(report.FuelTypeID),
    mileage,
    leastMileage: mileage,
    mileageUnit: report.MileageStandard === 'KM' ? KILOMETRES : MILES,
    engineCapacity: textOf(report.EngineCapacity),
    exteriorColor: colorOf(report.ExteriorColorID),
    interiorColor: colorOf(report.InteriorColorID),
  };
}

function usedCar(report: ListingSource, meta: AdMeta, lists: Lists): Partial<ListingForm> {
  const name = report.BodyTypeName ?? '';
  const { BranchID, IsCustomPaid, BodyTypeID } = report;
  const cityID = BranchID === 2 || isFlagSet(IsCustomPaid) ? FREE_ZONE : AMMAN.CityID;
  return {
    ...inspectedCar(report, lists),
    bodyType:
      lists.typeWhere(({ TypeName }) => TypeName?.toLowerCase() === name.toLowerCase()) ??
      (name ? { ObjectTypeID: BodyTypeID ?? undefined, TypeName: name, TypeArabicName: name } : null),
    city: meta.cities?.find(({ CityID }) => CityID === cityID) ?? AMMAN,
  };
}

function placeOf(ad: PostRecord, { UserLocation = [] }: AdMeta): CarPlace | null {
  const { LocationName, StreetAddress, AddressEmbededLink: EncryptedLink } = ad;
  const saved = UserLocation.find((place) => EncryptedLink && place.EncryptedLink === EncryptedLink);
  if (saved || !LocationName) return saved ?? null;
  return { LocationName, StreetAddress: StreetAddress ?? '', EncryptedLink };
}

function editedCar(
  ad: PostRecord,
  meta: AdMeta,
  { typeWhere, typeOf, colorOf }: Lists,
): Partial<ListingForm> {
  const price = textOf(ad.Price);
  const mileage = checkIsEmpty(ad.Mileage) ? '' : String(ad.Mileage);
  return {
    year: ad.ModelYearCode ?? null,
    soughtModelID: ad.ModelID,
    transmission: typeWhere(({ TypeName }) => TypeName === ad.TransmissionTypeName),
    fuelType: typeOf(ad.FuelTypeID),
    bodyType: typeOf(ad.VehicleTypeID),
    engineCapacity: textOf(ad.EnginePowerCC),
    isDutyPaid: isFlagSet(ad.IsCustomPaid),
    isBidding: isFlagSet(ad.IsBidPost),
    isPreOwned: isFlagSet(ad.IsPreOwn),
    price,
    dutyFreePrice: textOf(ad.PriceOnRoad),
    isPriceHidden: isFlagSet(ad.IsPriceHidden) && canHidePrice(price, meta.HiddenPrice),
    mileage,
    leastMileage: mileage,
    mileageUnit: ad.MileageUnitTypeID === KILOMETRES ? KILOMETRES : MILES,
    city: ad.CityID
      ? {
          CityID: ad.CityID,
          CityName: ad.CityName ?? undefined,
          CityArabicName: ad.CityArabicName ?? undefined,
        }
      : null,
    offeredColors: ad.ModelColors ?? [],
    exteriorColor: colorOf(ad.ExteriorColorID),
    interiorColor: colorOf(ad.InteriorColorID),
    vin: ad.ReportVin ?? '',
    isVinKnown: !checkIsEmpty(ad.ReportVin),
    place: placeOf(ad, meta),
  };
}

/** What the car is known to be fitted with. */
function knownFeatures({ isPostEdit, GradixCarObj, GradixNewCarObj }: GradixDraft): number[] {
  const features: CarFeature[] =
    (isPostEdit
      ? GradixCarObj?.Features
      : (GradixNewCarObj?.ReportFeatures ?? GradixCarObj?.ReportFeatures)) ?? [];
  return features.map(({ FeatureID }) => FeatureID);
}

/** "Nothing beyond the standard" leaves one other option free. */
const STANDARD = 1;
const BESIDE_STANDARD = 56;

/** Ticks what the car has, also where its series doesn't offer it. A report's options stay ticked. */
function tickKnown(offered: Options, known: number[], meta: AdMeta, isEdit: boolean): Options {
  const isOffered = new Set([...offered.features.map(({ FeatureID }) => FeatureID), ...known]);
  const features = (meta.features ?? [])
    .filter(({ FeatureID }) => isOffered.has(FeatureID))
    .map((feature) => {
      const { FeatureID } = feature;
      const isKnown = known.includes(FeatureID);
      const isFree = FeatureID === STANDARD || FeatureID === BESIDE_STANDARD;
      return {
        ...feature,
        IsSelected: isKnown,
        IsFeatureDisabled: known.includes(STANDARD) ? !isFree : isKnown && !isEdit,
      };
    });
  const featureCategories = (meta.featureCategories ?? []).filter(({ CategoryID }) =>
    features.some((feature) => feature.CategoryID === CategoryID),
  );
  return { features, featureCategories };
}

/**
 * What the ad, the report or the inspection service tells of the car, for a form that is new or gets a newer
 * report. Its model follows once the models of the make are there.
 */
export function knownCar(draft: GradixDraft, listing: Listing, meta: AdMeta): Partial<ListingForm> {
  const lists = listsOf(meta);
  const { source, isEdit, isUsed } = listing;
  const info: ListingSource | undefined = draft.GradixNewCarObj?.vehicleInfo;
  const record = source ?? info;
  const known: Partial<ListingForm> = record
    ? { make: meta.makes?.find(({ MakeID }) => MakeID === record.MakeID) ?? null }
    : {};
  if (isEdit && source) Object.assign(known, editedCar(source, meta, lists));
  else if (isUsed && source) Object.assign(known, usedCar(source, meta, lists));
  else if (info) {
    Object.assign(known, inspectedCar(info, lists), {
      bodyType: lists.typeWhere(({ TypeName }) => TypeName === info.BodyTypeName),
    });
  }
  if (isReportedPaid(source)) known.isDutyPaid = true;
  if (source?.BranchID !== 1 && source?.BranchID !== 3) known.hasDutyChoice = true;
  if (isElectric(known.fuelType ?? null)) known.engineCapacity = '';
  const features = knownFeatures(draft);
  return { ...known, knownFeatures: features, ...tickKnown(allOptions(meta), features, meta, isEdit) };
}

export function startListing(draft: GradixDraft, listing: Listing, meta: AdMeta): ListingForm {
  const isInDinars = draft.GradixCarObj?.DutyFreePriceCurrency === 'JD';
  const car: ListingForm = {
    ...emptyCar(meta),
    isDutyPaid: !String(draft.gradixReportNo ?? '').startsWith('11'),
    priceUnit: isInDinars ? DINARS : DOLLARS,
    city: meta.cities?.find(({ CityID }) => CityID === AMMAN.CityID) ?? AMMAN,
    knownFeatures: [],
    leastMileage: '',
    locked: [],
    hasDutyChoice: false,
    isBidding: false,
    isPreOwned: false,
    isBuyBack: false,
    offeredColors: [],
    place: (shownFields(listing, {}).place && !listing.isEdit && meta.UserLocation?.[0]) || null,
    isVinKnown: false,
    ...knownCar(draft, listing, meta),
  };
  return { ...car, locked: reportedFields(car, listing.isUsed) };
}

/** The series of a known car completes it; without one all stays. */
export function completeCar(
  car: ListingForm,
  series: VehicleSeries | undefined,
  { isEdit, isUsed }: Pick<Listing, 'isEdit' | 'isUsed'>,
  meta: AdMeta,
): Partial<ListingForm> {
  if (!series) return { locked: reportedFields(car, isUsed) };
  const specs = specsOfKnownCar(series, car, meta);
  const offered = (isEdit && optionsOfSpecs(specs, meta)) || optionsOfModel(series, meta);
  return {
    ...specs,
    ...tickKnown(offered, car.knownFeatures, meta, isEdit),
    locked: reportedFields({ ...car, ...specs }, isUsed),
  };
}
