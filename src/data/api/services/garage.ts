import { answerOrThrow, apiCall } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { sendOnce, type FormID } from '@/data/api/sendOnce';
import { navigationRef } from '@/data/navigation';
import { keepDraft } from '@/data/navigation/drafts';
import { store } from '@/data/store';
import { setPartsData } from '@/data/store/parts';
import type {
  CatalogueSeries,
  GarageCar,
  GarageCarRequest,
  GarageSaveAnswer,
  MarketValueEstimate,
} from '@/data/types';
import { isEmptyValue, isFlagSet, textOf } from '@/data/utils/values';

type CarID = GarageCar['GarageID'] | undefined;

const setGarageCars = (garageCars: GarageCar[]) => store.dispatch(setPartsData({ garageCars }));

/** The server writes the same id as a number or as text. */
export const isSameCar = (a: CarID, b: CarID) => a !== undefined && String(a) === String(b);

// What the app holds

export function setSelectedCar(car: GarageCar | null | undefined) {
  if (!isEmptyValue(car)) store.dispatch(setPartsData({ selectedCar: car }));
}

/**
 * My Car forgets the selected car when it opens. Where parts were being chosen for that car, it is selected again
 * on the way back.
 */
keepDraft(() => {
  const { selectedCar } = store.getState().parts;
  const isBound = navigationRef
    .getRootState()
    ?.routes.some(({ name }) => name === 'BodyParts' || name === 'PartsListing');
  return () => {
    if (!isBound) return;
    const { garageCars } = store.getState().parts;
    setSelectedCar(garageCars.find(({ GarageID }) => isSameCar(GarageID, selectedCar?.GarageID)));
  };
});

/** Replaces a car with the server's version of it, or appends it if it is new. */
export function putGarageCar(car: GarageCar) {
  const { garageCars } = store.getState().parts;
  const isKnown = garageCars.some(({ GarageID }) => isSameCar(GarageID, car.GarageID));
  setGarageCars(
    isKnown
      ? garageCars.map((row) => (isSameCar(row.GarageID, car.GarageID) ? { ...row, ...car } : row))
      : [...garageCars, car],
  );
}

/** A removed car is no longer selected either; no other one takes its place. */
export function dropGarageCar(id: CarID) {
  const { garageCars, selectedCar } = store.getState().parts;
  setGarageCars(garageCars.filter(({ GarageID }) => !isSameCar(GarageID, id)));
  if (isSameCar(selectedCar?.GarageID, id)) {
    store.dispatch(setPartsData({ selectedCar: null }));
  }
}

// Requests

const askForCars = () =>
  apiClient.get<{ GarageCars?: GarageCar[] }>('api/parts/GetGarageCars', {
    shape: { GarageCars: [{ payload: {} }] },
  });

/** Fills the garage; its first car is selected while none is. */
export async function getGarageCars() {
  const data = await answerOrThrow('getGarageCars', askForCars);
  if (!data) return;
  const cars = data.GarageCars ?? [];
  const { garageCars, selectedCar } = store.getState().parts;
  // Cars that were only searched for parts are known here alone.
  const searched = garageCars.filter(
    (car) => !isFlagSet(car.IsShowGarage) && !cars.some((row) => isSameCar(row.GarageID, car.GarageID)),
  );
  setGarageCars([...cars, ...searched]);
  if (!selectedCar) setSelectedCar(cars[0]);
}

const save = (car: GarageCarRequest) =>
  apiClient.post<GarageSaveAnswer>('api/parts/saveGarageInfo', car, {
    shape: { CarSeries: { payload: {} } },
  });

/** Saves a car. Throws the request's own failure, whose status the form reads. */
export async function saveGarageCar(car: GarageCarRequest, formID?: FormID) {
  // The server may write a VIN in capitals.
  const vinOf = ({ ReportVin }: Pick<GarageCar, 'ReportVin'>) => textOf(ReportVin).toUpperCase();
  const identity = car.GarageID || vinOf(car);
  const { garageCars: before } = store.getState().parts;
  const isAdded = (added: GarageCar) =>
    vinOf(added) === vinOf(car) &&
    added.ModelID === car.ModelID &&
    !before.some((known) => isSameCar(known.GarageID, added.GarageID));
  const { data, error, isEarlier } = await sendOnce<GarageCarRequest, GarageSaveAnswer | null>({
    key: identity ? `car ${identity}` : undefined,
    formID,
    body: car,
    send: save,
    ...(!car.GarageID && {
      find: () =>
        apiCall(async () => {
          const CarSeries = (await askForCars()).data?.GarageCars?.find(isAdded);
          return { data: CarSeries && { CarSeries } };
        }),
      change: (saved) => apiCall(() => save({ ...car, GarageID: Number(saved?.CarSeries?.GarageID) })),
    }),
  });
  if (error) throw error;
  if (!isEarlier) return data ?? undefined;
  // Another form has added this VIN: the garage shows that car, as it was saved.
  putGarageCar(data!.CarSeries!);
  return { IsExist: true };
}

export const updateGarageCar = (car: GarageCar) =>
  answerOrThrow<GarageSaveAnswer>('updateGarageCar', () =>
    apiClient.post('api/parts/UpdateGarageInfo', car, { shape: { CarSeries: { payload: {} } } }),
  );

/** If the response is lost, the garage is read again to see whether the car is gone. */
export async function deleteGarageCar(GarageID: CarID) {
  try {
    return await answerOrThrow('deleteGarageCar', () =>
      apiClient.get(withQuery('api/parts/DeletePartCarInfo', { GarageID })),
    );
  } catch (failure) {
    const { GarageCars = [] } = (await askForCars()).data ?? {};
    if (GarageCars.some((car) => isSameCar(car.GarageID, GarageID))) throw failure;
    return true;
  }
}

/** The catalogue series that a garage car may belong to; `MVSeriesID` is the one that is thought right. */
export const getMarketSeries = (
  { SeriesID, MakeName, ModelCode, Year, GroupName, FuelTypeName }: GarageCar,
  MVSeriesID: number | undefined,
) =>
  answerOrThrow<{ Conflict?: CatalogueSeries[] }>('getMarketSeries', () =>
    apiClient.post(
      'api/parts/GetMirvelSeries',
      {
        SeriesID,
        MVSeriesID,
        MakeName,
        ModelCode,
        ModelYearCode: Year,
        GroupName,
        FuelTypeName,
      },
      { shape: { Conflict: [{}] } },
    ),
  );

export const getMarketPrice = (GarageID: CarID) =>
  answerOrThrow<{ market?: MarketValueEstimate | null }>('getMarketPrice', () =>
    apiClient.get(withQuery('api/parts/getCarMarketValue', { GarageID }), { shape: { market: {} } }),
  );
