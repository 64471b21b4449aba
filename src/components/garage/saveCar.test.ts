/*
 * Runs `saveCar` against a fake server and the real store, checking both the problem it returns
 * and the garage it leaves behind. Each test sets the server's answers, calls `saveCar` and then
 * reads the `parts` slice. The user's slices are cleared and two cars put in before every test, so
 * the expected lengths and IDs build on cars 1 and 2.
 */
import { paths, serve } from '@/testing/fakeServer';

import { store } from '@/data/store';
import { setPartsData } from '@/data/store/parts';
import { forgetUserSlices } from '@/data/store/persistence';

import { emptyForm, garageRequest } from './garageForm';
import { saveCar } from './saveCar';

jest.spyOn(console, 'warn').mockImplementation(() => {});

const request = { ...garageRequest(emptyForm({}, true), null), MakeID: 39, FuelTypeID: 1, Year: 2020 };
const car = { GarageID: 5, CarTitle: 'Corolla', SeriesID: 9 };
const garage = () => store.getState().parts;
/**
 * Of the two starting cars only this one has the flag, so a looked-up car 5 turns [1, 2] into [1,
 * 5].
 */
const old = { GarageID: 1, IsShowGarage: true };

beforeEach(() => {
  store.dispatch(forgetUserSlices());
  store.dispatch(setPartsData({ garageCars: [old, { GarageID: 2 }] }));
});

/** Answers the save; the garage can't be loaded unless it is given. */
const answer = (saved: object, cars?: object[]) =>
  serve((path) =>
    path.includes('saveGarageInfo')
      ? saved
      : cars
        ? { body: { GarageCars: cars } }
        : { status: 500, body: { Message: 'down' } },
  );

test.each([
  ['it is there already', { body: { IsExist: true } }, 'CAR_ALREADY_EXIST'],
  ['no series fits', { body: { IsExist: false } }, 'NO_RECORD_FOUND'],
  ['no answer at all', { body: null }, 'NO_RECORD_FOUND'],
  ['the server fails', { status: 500, body: { Message: 'down' } }, 'NO_RECORD_FOUND'],
  ['the session is over', { status: 401, body: {} }, 'signed out'],
])('%s: nothing changes', async (name, saved, problem) => {
  answer(saved);
  // The case name goes in as the VIN, so no two cases send the same request.
  await expect(saveCar({ ...request, ReportVin: name })).resolves.toBe(problem);
  expect(garage().garageCars).toHaveLength(2);
  expect(garage().selectedCar).toBeNull();
});

test.each([
  ['the garage is loaded anew', [old, { ...car, IsShowGarage: true }]],
  ['a garage that fails to load gets the saved car all the same', undefined],
])('%s', async (_, cars) => {
  // With `cars` undefined the list request gets status 500, and car 5 can reach the garage only
  // through the fallback in `keep`.
  answer({ body: { CarSeries: { ...car, IsShowGarage: true } } }, cars);
  await expect(saveCar(request)).resolves.toBeUndefined();
  expect(garage().garageCars.map(({ GarageID }) => GarageID)).toContain(5);
  // `car` has no make or fuel type of its own; both must be taken over from the request.
  expect(garage().selectedCar).toMatchObject({ GarageID: 5, MakeID: 39, FuelTypeID: 1 });
});

test('a car that is only looked up takes the place of the last one, and knows how to stay', async () => {
  answer({ body: { CarSeries: { ...car, IsShowGarage: false } } });
  await saveCar({ ...request, IsShowGarage: false });
  expect(garage().garageCars.map(({ GarageID }) => GarageID)).toEqual([1, 5]);
  expect(garage().selectedCar).toMatchObject({ GarageID: 5, Year: 2020, payload: { IsShowGarage: true } });
  expect(paths()).not.toContain('GetGarageCars');
});

test('after a lost answer the car is found whatever the capitals of its VIN', async () => {
  const added = { ...car, IsShowGarage: true, ModelID: 3, ReportVin: 'JTDKB20U893512409' };
  const typed = { ...request, ModelID: 3, ReportVin: 'jtdkb20u893512409' };
  // Every save is answered with 'offline', so the second call can succeed only by finding the car
  // in the garage list.
  serve((path) => (path.includes('saveGarageInfo') ? 'offline' : { body: { GarageCars: [added] } }));
  await expect(saveCar(typed)).resolves.toBe('CHECK_YOUR_INTERNET');
  await expect(saveCar(typed)).resolves.toBeUndefined();
  expect(garage().selectedCar).toMatchObject({ GarageID: 5 });
});
