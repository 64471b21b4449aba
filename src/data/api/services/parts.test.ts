/*
 * Checks how loading the garage or a car's parts treats what the store already shows. Each test
 * sets the fake server's answers; in one the handler itself changes the store, as a user would
 * while the request is under way. The results are read from the parts slice, which is reset before
 * each test because all share one store.
 */
import { paths, serve } from '@/testing/fakeServer';

import { store } from '@/data/store';
import { setPartsData } from '@/data/store/parts';
import { forgetUserSlices } from '@/data/store/persistence';

import { getGarageCars } from './garage';
import { getCarParts } from './parts';

jest.mock('@/data/toast', () => ({ showToast: jest.fn() }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

const parts = () => store.getState().parts;
const show = (name: 'carParts' | 'tyreParts', codes: string[]) =>
  store.dispatch(setPartsData({ [name]: codes.map((Code) => ({ Code })) }));

beforeEach(() => {
  store.dispatch(forgetUserSlices());
});

test('parts of a car that is no longer selected are not shown', async () => {
  store.dispatch(setPartsData({ selectedCar: { GarageID: 1, ZorvikSeriesID: 1 } }));
  show('carParts', ['newer']);
  serve(() => {
    // The request went out for series 1, but series 2 is selected when its answer arrives, so 'a'
    // must not replace 'newer'.
    store.dispatch(setPartsData({ selectedCar: { GarageID: 2, ZorvikSeriesID: 2 } }));
    return { body: { Products: [{ Code: 'a' }] } };
  });
  await getCarParts();
  expect(paths()[0]).toMatch(/SeriesID=1$/);
  expect(parts().carParts).toMatchObject([{ Code: 'newer' }]);
});

test('a selected car stays, else the first one is selected', async () => {
  serve(() => ({ body: { GarageCars: [] } }));
  await getGarageCars();
  expect(parts().selectedCar).toBeNull();
  serve(() => ({ body: { GarageCars: [{ GarageID: 1 }] } }));
  await getGarageCars();
  serve(() => ({ body: { GarageCars: [{ GarageID: 2 }] } }));
  await getGarageCars();
  // Car 1 stays selected although the last answer lists car 2 alone.
  expect(parts().selectedCar).toEqual({ GarageID: 1 });
});

test('a car that was only searched for stays in the list when the garage is loaded anew', async () => {
  // `IsShowGarage` is on for cars 1 and 2 and off for 3; the answer lacks 2 and 3, but only 2
  // goes.
  const [kept, sold, searched] = [1, 2, 3].map((GarageID) => ({ GarageID, IsShowGarage: GarageID < 3 }));
  store.dispatch(setPartsData({ garageCars: [kept, sold, searched] }));
  serve(() => ({ body: { GarageCars: [kept] } }));
  await getGarageCars();
  expect(parts().garageCars).toEqual([kept, searched]);
});
