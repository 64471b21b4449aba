/*
 * Tests the rules of the sell request and the texts of its terms. One complete request serves as
 * the base, and the cases change single fields of it to see which errors follow. Further tests
 * trace how a choice of year, group or model affects the others, compare the finished body field
 * by field, and hold the two languages of the terms to the same structure.
 */
import { usedCarConditions } from '@/data/api/services/listingOptions';

import { checkRequest, emptyRequest, followVehicle, requestBody, type ProRequest } from './proRequest';
import { terms as arabic } from './terms/arabic';
import { terms as english } from './terms/english';
import { linesOf } from './terms/sections';

/**
 * Passes checkRequest as it stands, so an error in a case comes from that case's own change. The
 * VIN has exactly 17 characters. City and group are not set here and come from emptyRequest.
 */
const full: ProRequest = {
  ...emptyRequest,
  vin: 'JTDBR32E720123456',
  make: { MakeID: 5, MakeName: 'Toyota' },
  year: 2020,
  model: { ModelID: 7 },
  phoneNumber: '+962790000001',
  condition: usedCarConditions[0],
  price: '9500',
  source: { ObjectTypeID: 301 },
  mileage: '48000',
};
/**
 * Four different names, so that the body test can tell which photo ended up in which field.
 */
const stored = ['a', 'b', 'c', 'd'].map((EncryptedName) => ({ EncryptedName }));
const photos = { stored, isBusy: false };

// Each row holds a name, the change to the full request, the photos and the expected errors. The
// short VIN has 16 characters. The photo marked undefined! is really undefined when the test runs;
// the mark only quiets the type check. The last row has both an empty price and a missing photo,
// and expects to hear of the price alone.
test.each<[string, Partial<ProRequest>, typeof photos, object]>([
  ['all is there', {}, photos, {}],
  ['a short VIN', { vin: 'JTDBR32E72012345' }, photos, { vin: 'MINIMUM_17_CHARACTERS_REQUIRED' }],
  [
    'a group leads to the model',
    { model: null },
    photos,
    { group: 'FIELD_REQUIRED', model: 'FIELD_REQUIRED' },
  ],
  [
    'a photo is missing',
    {},
    { stored: stored.slice(1).concat(undefined!), isBusy: false },
    { photos: 'UPLOAD_INTERIOR_EXTERIOR_IMAGES' },
  ],
  ['a photo is on its way', {}, { stored: [undefined!], isBusy: true }, { photos: 'PHOTOS_ON_THEIR_WAY' }],
  [
    'fields speak before photos',
    { price: '' },

    { stored: [undefined!], isBusy: false },
    { price: 'FIELD_REQUIRED' },
  ],
])('%s', (_, change, given, expected) => {
  // The trip through JSON drops the fields whose error is undefined, which leaves the real errors
  // for the comparison.
  const errors = checkRequest({ ...full, ...change }, given);
  expect(JSON.parse(JSON.stringify(errors))).toEqual(expected);
});

test('another year keeps the group, a model brings its own', () => {
  const [small, large] = ['A', 'E'].map((GroupName) => ({ GroupName }));
  const known = { VehicleGroups: [small, large] };
  // Merges the result over the car, as a form would. A key that followVehicle leaves out therefore
  // keeps its old value, and the year case depends on that.
  const choose = (
    car: ProRequest,
    change: Parameters<typeof followVehicle>[0],
    field: Parameters<typeof followVehicle>[1],
  ) => ({ ...car, ...followVehicle(change, field, known) });
  // Choosing a group narrows the offered models to it.
  const grouped = choose(full, { group: small, model: null }, 'group');
  expect(grouped.modelsOf).toBe(small);
  // The change asks for a null group on purpose: the group must survive it, while the model and
  // the narrowing are cleared.
  const later = choose(grouped, { year: 2021, group: null, model: null }, 'year');
  expect(later).toMatchObject({ year: 2021, group: small, model: null, modelsOf: null });
  // The car still has group A. The model names group E, so the matching object from the known
  // groups has to replace it.
  expect(choose(later, { model: { ModelID: 9, GroupName: 'E' } }, 'model').group).toBe(large);
});

// Checks the conversions along with the names: price and mileage turn from text into numbers, the
// condition is sent under its Arabic name, a missing group becomes an empty string, and photos a
// to d land in front, right, back and left.
test('the request in the server’s words', () => {
  const request = { ...full, mileageUnit: 'Miles' as const };
  expect(requestBody(request, { UserID: 3, isArabic: true, photos: stored })).toEqual({
    CarConditionName: 'ممتازة',
    CarSourceID: 301,
    CityID: 1,
    ContactPhoneNumber: '+962790000001',
    Description: '',
    IsAgree: true,
    Language: 'ar',
    MakeID: 5,
    GroupName: '',
    Mileage: 48000,
    MileageUnit: 'Miles',
    ModelID: 7,
    ModelYearCode: 2020,
    PlateNo: null,
    UserID: 3,
    VehicleFrontEncryptedName: 'a',
    VehicleRightEncryptedName: 'b',
    VehicleBackEncryptedName: 'c',
    VehicleLeftEncryptedName: 'd',
    Vin: 'JTDBR32E720123456',
    askingPriceMax: 9500,
  });
});

// The kinds of lines must agree one by one, not just in number, because ProTermsModal finds the
// telephone clause by the same label in both languages. The totals guard against a clause lost
// from both texts at once; a deliberate addition or removal has to change them too.
test('both languages have the same terms', () => {
  const shape = (terms: typeof english) => linesOf(terms).map(({ kind }) => kind);
  expect(shape(arabic)).toEqual(shape(english));
  const count = (kind: string) => shape(english).filter((one) => one === kind).length;
  expect([count('title'), count('clause'), count('part')]).toEqual([13, 39, 12]);
});
