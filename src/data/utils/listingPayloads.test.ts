/*
 * Checks which fields of an AI listing depend on customs, fuel and currency unit, starting from
 * the store's initial draft.
 */
import { store } from '@/data/store';

import { getEcoAutoPayload } from './listingPayloads';

const draft = store.getState().EcoPackageReducer.ecoObject;
const context = { UserID: 7, isArabic: true, contactNumber: '+962', caseID: '1', token: 't', link: 'l' };
/**
 * The JSON round trip removes undefined fields, as sending the body would, so a field left out is
 * really absent here.
 */
const body = (changes: object) =>
  JSON.parse(JSON.stringify(getEcoAutoPayload({ ...draft, ...changes }, context)));

test('what an AI listing leaves out', () => {
  const paid = body({ IsCustomPaid: true, fuelType: { ObjectTypeID: 3 }, priceUnit: 1, askingPrice: '900' });
  expect(paid).toMatchObject({ DutyFreePriceCurrency: 'USD', Price: 900, FuelTypeID: 3, Language: 'ar' });
  expect(paid).not.toHaveProperty('PriceOnRoad');
  expect(paid).not.toHaveProperty('EnginePowerCC');
  expect(paid).not.toHaveProperty('MakeID');
  // The price turns into a number, while the engine capacity stays the text it was.
  const free = body({ IsCustomPaid: false, priceWithoutCustom: '700', engineCapacity: '1600', priceUnit: 2 });
  expect(free).toMatchObject({ DutyFreePriceCurrency: 'JD', PriceOnRoad: 700, EnginePowerCC: '1600' });
});
