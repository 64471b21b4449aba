import { canHidePrice, withCleanTexts } from '@/components/selling/car/carRules';
import type { GradixDraft } from '@/data/store/gradixListing';
import type { AdMeta, CarFeature, ListingSource } from '@/data/types';
import { isEmptyValue, isFlagSet, textOf } from '@/data/utils/values';
import { adOfReport, carOfAd } from '@/data/vehicle/adFields';
import { emptyCar, type ListingForm } from '@/data/vehicle/carForm';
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
import { reportedFields, shownFields } from './listingForm';

const AMMAN = { CityID: 1, CityName: 'Amman', CityArabicName: 'عمان' };
const FREE_ZONE = 17;

/** A dealership's car is duty paid; otherwise the plate number decides. */
export function isReportedPaid({ BranchID, PlateNo }: ListingSource = {}) {
  if (BranchID === 1) return true;
  return (BranchID === 2 || BranchID === 3) && !!PlateNo && !String(PlateNo).toLowerCase().includes('free');
}

/** The car's data from a report, or from the inspection service for a new car. */
function reportedCar(report: ListingSource, meta: AdMeta, isUsed: boolean): Partial<ListingForm> {
  const { BodyTypeID } = report;
  const name = textOf(report.BodyTypeName);
  const { objectTypes = [] } = meta;
  const car: Partial<ListingForm> = {
    ...carOfAd(adOfReport(report), meta),
    soughtModelID: report.ModelID,
    bodyType: objectTypes.find(({ TypeName }) => TypeName === name) ?? null,
  };
  if (!isUsed || !name) return car;
  const alike = objectTypes.find(({ TypeName }) => textOf(TypeName).toLowerCase() === name.toLowerCase());
  const unlisted = { ObjectTypeID: BodyTypeID ?? undefined, TypeName: name, TypeArabicName: name };
  return { ...car, bodyType: alike ?? unlisted };
}

const isInFreeZone = ({ BranchID, IsCustomPaid }: ListingSource) => BranchID === 2 || isFlagSet(IsCustomPaid);

/** What the car is known to be fitted with. */
function knownFeatures({ isEdit, listedCar, newCar }: GradixDraft): number[] {
  const features: CarFeature[] =
    (isEdit ? listedCar?.Features : (newCar?.ReportFeatures ?? listedCar?.ReportFeatures)) ?? [];
  return features.map(({ FeatureID }) => FeatureID);
}

/** "Nothing beyond the standard" leaves one other option free. */
const STANDARD = 1;
const BESIDE_STANDARD = 56;

/**
 * Ticks what the car has, also where its series doesn't offer it, and what the seller has ticked. A report's
 * options stay ticked.
 */
function tickKnown(
  { features: offered }: Options,
  known: number[],
  meta: AdMeta,
  isEdit: boolean,
  own: number[] = [],
): Options {
  const isOffered = new Set([...offered.map(({ FeatureID }) => FeatureID), ...known, ...own]);
  const features = (meta.features ?? []).filter(({ FeatureID }) => isOffered.has(FeatureID));
  return {
    features: features.map((feature) => {
      const { FeatureID } = feature;
      const isKnown = known.includes(FeatureID);
      const isFree = FeatureID === STANDARD || FeatureID === BESIDE_STANDARD;
      return {
        ...feature,
        IsSelected: isKnown || own.includes(FeatureID),
        IsFeatureDisabled: known.includes(STANDARD) ? !isFree : isKnown && !isEdit,
      };
    }),
  };
}

const ownTicks = ({ features, knownFeatures: known }: ListingForm) =>
  features.flatMap(({ IsSelected, FeatureID }) =>
    IsSelected && !known.includes(FeatureID) ? FeatureID : [],
  );

/**
 * The car's data from the ad, the report or the maker. Its model is set once the make's models have loaded.
 */
function knownCar(draft: GradixDraft, { source, isEdit, isUsed }: Listing, meta: AdMeta) {
  const report: ListingSource | undefined = isUsed ? source : draft.newCar?.vehicleInfo;
  const known: Partial<ListingForm> = {};
  if (isEdit && source) {
    Object.assign(known, carOfAd(source, meta), {
      soughtModelID: source.ModelID,
      isVinKnown: !isEmptyValue(source.ReportVin),
    });
  } else {
    const { DutyFreePriceCurrency } = draft.listedCar ?? {};
    Object.assign(
      known,
      carOfAd({ DutyFreePriceCurrency }, meta),
      report && reportedCar(report, meta, isUsed),
    );
  }
  if (isReportedPaid(source)) known.isDutyPaid = true;
  if (isElectric(known.fuelType ?? null)) known.engineCapacity = '';
  // Saving an edited ad must not alter the values that nobody touched.
  const car = isEdit ? known : withCleanTexts(known);
  return { ...car, leastMileage: car.mileage ?? '' };
}

export function startListing(draft: GradixDraft, listing: Listing, meta: AdMeta): ListingForm {
  const { source, isEdit, isUsed } = listing;
  const features = knownFeatures(draft);
  const cityID = isUsed && source && isInFreeZone(source) ? FREE_ZONE : AMMAN.CityID;
  const car: ListingForm = {
    ...emptyCar(meta),
    isDutyPaid: !String(draft.reportNo ?? '').startsWith('11'),
    city: isEdit ? null : (meta.cities?.find(({ CityID }) => CityID === cityID) ?? AMMAN),
    locked: [],
    hasDutyChoice: source?.BranchID !== 1 && source?.BranchID !== 3,
    isBidding: false,
    isPreOwned: false,
    isBuyBack: false,
    offeredColors: [],
    place: (shownFields(listing, {}).place && !isEdit && meta.UserLocation?.[0]) || null,
    isVinKnown: false,
    ...knownCar(draft, listing, meta),
    knownFeatures: features,
    ...tickKnown(allOptions(meta), features, meta, isEdit),
  };
  return {
    ...car,
    isPriceHidden: car.isPriceHidden && canHidePrice(car.price, meta.HiddenPrice),
    locked: reportedFields(car, isUsed),
  };
}

/** Applies a newer report to the form; fields that it lacks stay as the seller left them. */
export function renewedCar(
  car: ListingForm,
  draft: GradixDraft,
  { source, isEdit }: Listing,
  meta: AdMeta,
): Partial<ListingForm> {
  const report: ListingSource = (isEdit ? source?.GradixReport : source) ?? {};
  const told = Object.entries(reportedCar(report, meta, true)).filter(([, value]) => !isEmptyValue(value));
  const known: Partial<ListingForm> = withCleanTexts(Object.fromEntries(told));
  const features = knownFeatures(draft);
  return {
    ...known,
    ...(known.mileage && { leastMileage: known.mileage }),
    ...(isReportedPaid(report) && { isDutyPaid: true }),
    knownFeatures: features,
    ...tickKnown(allOptions(meta), features, meta, isEdit, ownTicks(car)),
  };
}

/** Fills in a known car from its series; without a series nothing changes. */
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
    ...tickKnown(offered, car.knownFeatures, meta, isEdit, ownTicks(car)),
    locked: reportedFields({ ...car, ...specs }, isUsed),
  };
}
