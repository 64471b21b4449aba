/*
 * Translates between a car's form and the fields of an ad as the server names them, in both
 * directions. Each form field has one entry in a table, with a function that writes its part of
 * the request and one that reads it back from an ad. Publishing merges the written parts of all
 * entries into one object; editing collects the read values and drops the undefined ones. A report
 * takes the same road, since it is first rewritten as an ad.
 */
import type { FilterOption } from '@/data/filters/types';
import type { AdMeta, ListingSource, PostRecord } from '@/data/types';
import { isFlagSet, textOf } from '@/data/utils/values';

import { DINARS, DOLLARS, KILOMETRES, MILES, type CarForm, type ListingForm } from './carForm';
import { isElectric } from './series';

/**
 * Partial, because an ad may lack fields and a report fills only some; a missing field is what
 * undefined stands for throughout.
 */
type Ad = Partial<PostRecord>;
type Field<Form, Value> = {
  /** The field's part of the request body. */
  sent: (value: Value, form: Form) => { [Name in keyof Ad]: unknown };
  /** Reads the value from an ad; undefined if the ad lacks it. */
  known: (ad: Ad, meta: AdMeta) => Value | undefined;
};

/** Option lists and the form's own bookkeeping: they are not part of the ad. */
type Aids = 'fuelTypes' | 'bodyTypes' | 'capacities' | 'series' | 'seriesBodies';
/**
 * Values that a listing's form keeps for itself; naming them here exempts them from needing an
 * entry in the table.
 */
type ListingAids =
  'soughtModelID' | 'knownFeatures' | 'leastMileage' | 'locked' | 'hasDutyChoice' | 'isVinKnown';

/**
 * Mapped over the form's keys, so a field added to the form fails to compile until it gets an
 * entry or is named among the aids.
 */
type CarFields = { [Name in Exclude<keyof CarForm, Aids>]: Field<CarForm, CarForm[Name]> };
type ListingFields = {
  [Name in Exclude<keyof ListingForm, keyof CarForm | ListingAids>]: Field<ListingForm, ListingForm[Name]>;
};

/**
 * Only undefined counts as not said. A null is passed on to the reader, so a field that the server
 * sent as empty can clear the form's value, whereas a missing one leaves it alone.
 */
const ifSaid = <Said, Value>(said: Said | undefined, read: (said: Said) => Value) =>
  said === undefined ? undefined : read(said);
/**
 * Zero, negative and unreadable amounts become an empty input: 0 gives "", 5000 gives "5000".
 */
const amount = (said: unknown) => (Number(said) > 0 ? String(said) : '');
const flag = (said: unknown) => ifSaid(said, isFlagSet);
/**
 * An ID that the list doesn't have gives null, which is a known but empty choice, unlike the
 * undefined of an ad without the ID.
 */
const typeOf = (id: unknown, { objectTypes = [] }: AdMeta) =>
  ifSaid(id, () => objectTypes.find(({ ObjectTypeID }) => ObjectTypeID === id) ?? null);
const colorOf = (id: unknown, { colors = [] }: AdMeta) =>
  ifSaid(id, () => colors.find(({ ColorID }) => ColorID === id) ?? null);
/** It follows from the model's series. */
const later = () => undefined;

/** Maps each field of a car to its names in an ad. A field listed here is published, edited and kept. */
const CAR_FIELDS: CarFields = {
  make: {
    sent: (make) => ({ MakeID: make?.MakeID }),
    known: ({ MakeID }, { makes = [] }) =>
      ifSaid(MakeID, () => makes.find((make) => make.MakeID === MakeID) ?? null),
  },
  year: {
    sent: (year) => ({ ModelYearCode: year }),
    known: ({ ModelYearCode }) => ifSaid(ModelYearCode, (year) => Number(year) || null),
  },
  group: { sent: (group) => ({ GroupName: group?.GroupName }), known: later },
  model: { sent: (model) => ({ ModelID: model?.ModelID }), known: later },
  fuelType: {
    sent: (type) => ({ FuelTypeID: type?.ObjectTypeID, FuelTypeName: type?.TypeName }),
    known: ({ FuelTypeID }, meta) => typeOf(FuelTypeID, meta),
  },
  engineCapacity: {
    // An electric car has no engine capacity, so one still held by the form from an earlier fuel
    // type is not sent.
    sent: (capacity, { fuelType }) => ({ EnginePowerCC: isElectric(fuelType) ? undefined : capacity }),
    known: ({ EnginePowerCC }) => ifSaid(EnginePowerCC, amount),
  },
  bodyType: {
    sent: (type) => ({ VehicleTypeID: type?.ObjectTypeID }),
    known: ({ VehicleTypeID }, meta) => typeOf(VehicleTypeID, meta),
  },
  features: {
    // The form holds the features on offer with a mark on each; only the marked ones are sent.
    sent: (features) => ({ Features: features.filter(({ IsSelected }) => IsSelected) }),
    known: later,
  },
  isDutyPaid: {
    sent: (isPaid) => ({ IsCustomPaid: isPaid }),
    known: ({ IsCustomPaid }) => flag(IsCustomPaid),
  },
  price: {
    // An empty input is sent as 0, since Number("") is 0, and reading turns that 0 back into an
    // empty input.
    sent: (price) => ({ Price: Number(price) }),
    known: ({ Price }) => ifSaid(Price, amount),
  },
  isPriceHidden: {
    sent: (isHidden) => ({ IsPriceHidden: isHidden }),
    known: ({ IsPriceHidden }) => flag(IsPriceHidden),
  },
  dutyFreePrice: {
    // Applies only while the duty is unpaid; a price left in the form from before is not sent for
    // a duty-paid car.
    sent: (price, { isDutyPaid }) => ({ PriceOnRoad: isDutyPaid ? undefined : Number(price) }),
    known: ({ PriceOnRoad }) => ifSaid(PriceOnRoad, amount),
  },
  priceUnit: {
    sent: (unit) => ({ DutyFreePriceCurrency: unit === DINARS ? 'JD' : 'USD' }),
    known: ({ DutyFreePriceCurrency }) =>
      ifSaid(DutyFreePriceCurrency, (currency) => (currency === 'JD' ? DINARS : DOLLARS)),
  },
  city: {
    sent: (city) => ({ CityID: city?.CityID }),
    known: ({ CityID, CityName, CityArabicName }, { cities = [] }) =>
      ifSaid(CityID, (id): FilterOption | null => {
        // An ID of 0 or null means that no city was chosen.
        if (!id) return null;
        // Stands in for a city that the list lacks, for instance while no list is given, so that
        // the ad's city survives an edit.
        const named = { CityID: id, CityName: CityName ?? '', CityArabicName: CityArabicName ?? '' };
        return cities.find((city) => city.CityID === id) ?? named;
      }),
  },
  mileage: {
    sent: (mileage) => ({ Mileage: mileage }),
    // Unlike a price, a mileage of 0 is a real value and is kept as "0".
    known: ({ Mileage }) => ifSaid(Mileage, textOf),
  },
  mileageUnit: {
    sent: (unit) => ({ MileageUnitTypeID: unit }),
    // Whatever isn't the code for kilometres, null included, is read as miles.
    known: ({ MileageUnitTypeID }) =>
      ifSaid(MileageUnitTypeID, (unit) => (unit === KILOMETRES ? KILOMETRES : MILES)),
  },
  transmission: {
    sent: (type) => ({ TransmissionTypeID: type?.ObjectTypeID }),
    // Sent by ID but found again by name, which is also how a report gives its transmission.
    known: ({ TransmissionTypeName }, { objectTypes = [] }) =>
      ifSaid(TransmissionTypeName, (name) => objectTypes.find(({ TypeName }) => TypeName === name) ?? null),
  },
  exteriorColor: {
    sent: (color) => ({ ExteriorColorID: color?.ColorID }),
    known: ({ ExteriorColorID }, meta) => colorOf(ExteriorColorID, meta),
  },
  interiorColor: {
    sent: (color) => ({ InteriorColorID: color?.ColorID }),
    known: ({ InteriorColorID }, meta) => colorOf(InteriorColorID, meta),
  },
  vin: {
    // An empty VIN is sent as null, and null is read back as an empty text.
    sent: (vin) => ({ ReportVin: vin || null }),
    known: ({ ReportVin }) => ifSaid(ReportVin, (vin) => vin ?? ''),
  },
};

/** Those that only a listing has: the free ad doesn't ask for them. */
const LISTING_FIELDS: ListingFields = {
  isBidding: {
    // A duty-free car isn't sold by bids, and bids need a price.
    sent: (isBidding, { isDutyPaid, isPriceHidden }) => ({
      IsBidPost: isDutyPaid && isBidding,
      IsPriceHidden: !isBidding && isPriceHidden,
    }),
    known: ({ IsBidPost }) => flag(IsBidPost),
  },
  isPreOwned: {
    sent: (isPreOwned) => ({ IsPreOwn: isPreOwned }),
    known: ({ IsPreOwn }) => flag(IsPreOwn),
  },
  // Not prefilled: the seller promises it again with each edit.
  isBuyBack: { sent: (isBuyBack) => ({ IsBuyBack: isBuyBack }), known: () => undefined },
  offeredColors: {
    sent: (colors) => ({ ModelColors: colors }),
    known: ({ ModelColors }) => ifSaid(ModelColors, (colors) => colors ?? []),
  },
  place: {
    // Without a place all three fields are sent as null rather than left out.
    sent: (place) => ({
      AddressEmbededLink: place?.EncryptedLink ?? null,
      LocationName: place?.LocationName ?? null,
      StreetAddress: place?.StreetAddress ?? null,
    }),
    known: ({ LocationName, StreetAddress, AddressEmbededLink: EncryptedLink }, { UserLocation = [] }) => {
      // The check for a link comes first so that an ad without one can't match a saved place that
      // has none either.
      const saved = UserLocation.find((place) => EncryptedLink && place.EncryptedLink === EncryptedLink);
      // With neither a saved place nor a name the result is undefined, and the field is left out
      // of the form values. A name alone is enough to rebuild the place from the ad.
      if (saved || !LocationName) return saved;
      return { LocationName, StreetAddress: StreetAddress ?? '', EncryptedLink };
    },
  },
};

/**
 * The value's type is given up here because a loop over the entries can't tie each name to its own
 * type; the tables themselves are checked where they are declared.
 */
type AnyFields<Form> = Record<string, Field<Form, any>>;

/**
 * Every writer gets the whole form besides its own value, since some depend on other fields. Where
 * two write the same name, the later entry wins.
 */
const adOf = <Form extends object>(fields: AnyFields<Form>, form: Form): { [Name in keyof Ad]: unknown } =>
  Object.assign(
    {},
    ...Object.entries(fields).map(([name, { sent }]) => sent(form[name as keyof Form], form)),
  );

/** A car form as the ad's fields, by the server's names. */
export const adOfCar = (car: CarForm) => adOf<CarForm>(CAR_FIELDS, car);
/**
 * The listing's part has to come last: its bidding entry also writes IsPriceHidden and must
 * override the car's own, so that a car open to bids with a hidden price in the form is sent with
 * false.
 */
export const adOfListing = (car: ListingForm) => ({ ...adOfCar(car), ...adOf(LISTING_FIELDS, car) });

/** Form values from an ad, or from a report in an ad's fields; missing fields are left out. */
export function carOfAd(ad: Ad, meta: AdMeta): Partial<ListingForm> {
  // Reading needs no form, so both tables can be joined although their writers expect different
  // ones.
  const fields: AnyFields<never> = { ...CAR_FIELDS, ...LISTING_FIELDS };
  const known = Object.entries(fields).map(([name, field]) => [name, field.known(ad, meta)]);
  // Keeps null, false and empty texts, which are values said by the ad. Dropping undefined matters
  // when the result is spread over a form, where it would overwrite the value already there.
  return Object.fromEntries(known.filter(([, value]) => value !== undefined));
}

/** A report's car in the fields of an ad. */
export const adOfReport = (report: ListingSource): Ad => ({
  MakeID: report.MakeID,
  ModelYearCode: Number(report.ProductionYear) || undefined,
  TransmissionTypeName: report.Transmission,
  FuelTypeID: report.FuelTypeID,
  EnginePowerCC: report.EngineCapacity,
  Mileage: report.Mileage,
  MileageUnitTypeID: report.MileageStandard === 'KM' ? KILOMETRES : MILES,
  ExteriorColorID: report.ExteriorColorID,
  InteriorColorID: report.InteriorColorID,
});
