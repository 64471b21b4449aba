/*
 * Checks the request body that saveAdRequest builds from a draft. `bodyOf` lays a test's changes
 * over the store's draft and a shared car, then passes the result through JSON, which drops
 * undefined fields but keeps null ones. The tests therefore tell a field that is left out from one
 * that is sent as null. `inspected` stands for a new listing with a report and `edited` for a
 * change to an existing ad, and many tests start from one of the two.
 */
import { store } from '@/data/store';
import type { GradixDraft } from '@/data/store/gradixListing';
import type { PhotoSlot, UserLocation } from '@/data/types';
import { emptyCar, type ListingForm } from '@/data/vehicle/carForm';

import { saveAdRequest } from './saveAdRequest';

/**
 * Amounts are strings here, as the form holds them, so the tests also cover their conversion:
 * '1600' becomes 1600 and an empty mileage becomes 0.
 */
const car = {
  ...emptyCar({}),
  offeredColors: [{ ColorID: 3 }],
  price: '20000',
  mileage: '',
  engineCapacity: '1600',
  fuelType: { ObjectTypeID: 1, TypeName: 'Gasoline' },
} as ListingForm;

/**
 * `form` replaces `carDetails` so that a test names just the car fields it changes; they are
 * merged over the shared car instead of replacing it.
 */
type Change = Omit<Partial<GradixDraft>, 'carDetails'> & { form?: Partial<ListingForm> };

/**
 * The defaults give a sender without the dealership role who posts for real; the dealership test
 * passes RoleID 4.
 */
function bodyOf({ form, ...change }: Change, { RoleID = 1, isDraftPost = false } = {}) {
  const draft: GradixDraft = {
    ...store.getState().gradixListing,
    vin: 'VIN',
    carDetails: { ...car, ...form },
    ...change,
  };
  const last = { notes: '<p>new</p>', phoneNumber: '+962791', isDraftPost };
  const body = saveAdRequest(draft, last, { user: { UserID: 5, RoleID }, isArabic: true });
  // As it is sent: without the fields that have no value.
  return JSON.parse(JSON.stringify(body));
}

/**
 * The lists lie beside the report under the inspection service's names. They are spread in because
 * TypeScript checks an object literal for unknown properties, but not what is spread into it.
 */
const inspected: Change = {
  isUsed: true,
  listedCar: {
    GradixReportObj: {
      SerialNumber: 'S1',
      FinalScore: 88,
      InspectionDate: 'today',
      PackageEnglishName: 'Premium',
    },
    ...{ Records: [1], ReportScore: [2], ImageMarkers: [3] },
  },
};
/**
 * Several values differ on purpose from what a new ad would get, such as CountryID 2 instead of 1
 * and '+1' instead of the number from the last step. A kept value can thus be told from a fresh
 * one.
 */
const edited: Change = {
  isEdit: true,
  isUsed: true,
  listedCar: {
    PostID: 70,
    ConditionTypeID: 9,
    CountryID: 2,
    GradixSerialNumber: 'S0',
    CarInspectionScore: 77,
    StreetAddress: 'old street',
    WhatsAppNumber: '+1',
    GradixReport: { VIN: 'inner', ...{ ReportNotes: [4] } },
  },
};

test('a used car with its report', () => {
  const body = bodyOf(inspected);
  // The report lists arrive under the ad's names, so `Records` is expected as `ReportRecords`. A
  // list that the car lacks, such as `ReportNotes`, becomes an empty array.
  expect(body).toMatchObject({
    ConditionTypeID: 9,
    InspectionTypeID: 6,
    IsGradixed: true,
    GradixSerialNumber: 'S1',
    CarInspectionScore: 88,
    InspectionDate: 'today',
    ReportPackageEnglishName: 'Premium',
    GradixReport: {
      SerialNumber: 'S1',
      ReportRecords: [1],
      ReportScores: [2],
      ReportImageMarkers: [3],
      ReportNotes: [],
    },
    Mileage: 0,
    EnginePowerCC: 1600,
    Language: 'ar',
    StatusID: 15,
    WhatsAppNumber: '+962791',
  });
  for (const field of ['PostID', 'ModifiedBy', 'PriceOnRoad']) expect(body).not.toHaveProperty(field);
  // The draft flag of the last step alone moves the status from 15 to 38.
  expect(bodyOf(inspected, { isDraftPost: true }).StatusID).toBe(38);
});

test('a new car has no report', () => {
  const body = bodyOf({ isUsed: false, isGradixedNewCar: true });
  expect(body).toMatchObject({ ConditionTypeID: 8, InspectionTypeID: 7, InspectionDate: null, CountryID: 1 });
  expect(body.IsGradixedNew).toBe(true);
  // Nine is the number of entries in REPORT_LISTS, so adding a list there changes this
  // expectation. With no report to spread, the object holds nothing but those empty lists.
  expect(Object.values(body.GradixReport)).toEqual(Array(9).fill([]));
  expect(body).not.toHaveProperty('GradixSerialNumber');
});

test('an edited ad keeps what the steps do not ask', () => {
  // The listed car has no lists of its own, so `ReportNotes` is taken from inside its report. The
  // contact number follows the last step, while the WhatsApp number stays that of the ad.
  expect(bodyOf(edited)).toMatchObject({
    PostID: 70,
    ModifiedBy: 5,
    IsLatestFetched: false,
    ConditionTypeID: 9,
    CountryID: 2,
    GradixSerialNumber: 'S0',
    CarInspectionScore: 77,
    StreetAddress: 'old street',
    WhatsAppNumber: '+1',
    ContactPhoneNumber: '+962791',
    GradixReport: { VIN: 'inner', ReportNotes: [4] },
  });
});

/**
 * Has the link and street of the edited ad below but another name, which shows whose name ends up
 * in the body.
 */
const renamed = { EncryptedLink: 'map 1', LocationName: 'Renamed', StreetAddress: 'First St' };
const branch = { EncryptedLink: 'map 2', LocationName: 'Branch', StreetAddress: 'Second St' };

// In the first case the chosen place equals the one worked out from the ad, so the ad's own name
// 'Main' wins over 'Renamed'. In the second the link, name and street differ, so the fields of the
// chosen place stand.
test.each([
  ['left as it is', renamed, ['map 1', 'Main', 'First St']],
  ['changed', branch, ['map 2', 'Branch', 'Second St']],
])("an edited ad's location, %s", (_, place, expected) => {
  const body = bodyOf({
    isEdit: true,
    listedCar: { AddressEmbededLink: 'map 1', LocationName: 'Main', StreetAddress: 'First St' },
    adMeta: { UserLocation: [renamed, branch] as UserLocation[] },
    form: { place },
  });
  expect([body.AddressEmbededLink, body.LocationName, body.StreetAddress]).toEqual(expected);
});

// The draft is not an edit, so the ID can come from `formerAd` alone, and that also sets
// `IsLatestFetched`.
test('a new listing renews the earlier ad of its car', () =>
  expect(bodyOf({ ...inspected, formerAd: { PostID: 60 } })).toMatchObject({
    PostID: 60,
    ModifiedBy: 5,
    IsLatestFetched: true,
  }));

// saveAdRequest sets none of these fields itself; they come in with the spread result of
// adOfListing. Two cases set conflicting flags to fix which one wins: duty free beats bidding, and
// bidding beats a hidden price.
test.each<[string, Partial<ListingForm>, object]>([
  [
    'duty free: never sold by bids',
    { isDutyPaid: false, isBidding: true, dutyFreePrice: '9000' },
    { PriceOnRoad: 9000, IsBidPost: false },
  ],
  ['a hidden price', { isPriceHidden: true }, { IsPriceHidden: true }],
  ['bids: the price is shown', { isBidding: true, isPriceHidden: true }, { IsPriceHidden: false }],
  ['dollars', { priceUnit: 1 }, { DutyFreePriceCurrency: 'USD' }],
])('%s', (_, form, expected) => expect(bodyOf({ ...inspected, form })).toMatchObject(expected));

// The shared car still has '1600' here. The field must be absent and not merely undefined before
// conversion, since Number(undefined) is NaN, which JSON would send as null.
test('an electric car has no capacity', () =>
  expect(bodyOf({ ...inspected, form: { fuelType: { ObjectTypeID: 3 } } })).not.toHaveProperty(
    'EnginePowerCC',
  ));

/**
 * Makes one slot per character, with '-' as an empty place: '-bc-e' gives five slots, three of
 * them with a picture.
 */
const slots = (names: string): PhotoSlot[] =>
  [...names].map((name) => ({ imageURI: name === '-' ? null : name, IsGradixImage: true }));

test('photos are numbered without the empty places; an AI ad adds its licence', () => {
  const photos = { carPhotos: slots('-bc-e'), licensePhotos: slots('x-') };
  const entries = (change: Change) =>
    bodyOf({ ...change, ...photos }).AdImages.map((image: any) =>
      [image.EncryptedName, image.OrderBy, image.IsPrimaryImage, image.IsGradixImage].join(' '),
    );
  // Empty places are filtered out before numbering, so 'b' gets 0 and becomes the primary image
  // although it sits in the second slot.
  expect(entries(inspected)).toEqual(['b 0 true true', 'c 1 false true', 'e 2 false true']);
  const ai = { ...edited, isAi: true, isUsed: false };
  // The licence has a null `OrderBy`, which join writes as nothing, hence the two spaces after
  // 'x'. The slots are flagged as Gradix images, but the car is not used, so the flag is sent as
  // false.
  expect(entries(ai)).toEqual(['b 0 true false', 'c 1 false false', 'e 2 false false', 'x  false false']);
  // An AI ad takes its report VIN from the form, not from the draft, whose VIN is 'VIN' here.
  expect(bodyOf({ ...ai, ...photos, form: { vin: 'typed' } })).toMatchObject({
    AllowedImages: 37,
    ReportVin: 'typed',
  });
});

test("a dealership's new car comes with covers and colours", () => {
  const isNew = { isUsed: false };
  const dealership = { RoleID: 4 };
  // The position decides the use: web first, then mobile. The mobile cover's null survives JSON,
  // whereas a draft without covers yields undefined and so no cover field.
  const coverImages = [{ imageURI: 'web', originalName: 'w' }, { imageURI: null }];
  expect(bodyOf({ ...isNew, coverImages }, dealership)).toMatchObject({
    ModelColors: [{ ColorID: 3, IsChecked: true }],
    WebCoverImageEncryptedName: 'web',
    WebCoverImageOriginalName: 'w',
    MobileCoverImageEncryptedName: null,
  });
  expect(bodyOf(isNew, dealership)).not.toHaveProperty('WebCoverImageEncryptedName');
  // With the default role the covers are ignored and the colours stay as the form has them,
  // without `IsChecked`.
  expect(bodyOf({ ...isNew, coverImages }).ModelColors).toEqual([{ ColorID: 3 }]);
});
