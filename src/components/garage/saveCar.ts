import { isUnauthorized } from '@/data/api/answers';
import type { RequestFailure } from '@/data/api/clients';
import type { FormID } from '@/data/api/sendOnce';
import { getGarageCars, putGarageCar, saveGarageCar, setSelectedCar } from '@/data/api/services/garage';
import { store } from '@/data/store';
import { setPartsData } from '@/data/store/parts';
import type { StringKey } from '@/data/strings';
import type { GarageCar, GarageCarRequest, GarageSaveAnswer } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

/** Takes the car into the garage and selects it. */
async function keep(car: GarageCar, { MakeID, FuelTypeID }: GarageCarRequest) {
  const kept = { ...car, MakeID, FuelTypeID: Number(FuelTypeID) };
  // The car is saved: a list that can't be loaded doesn't change that.
  await getGarageCars().catch(() => putGarageCar(kept));
  setSelectedCar(kept);
}

/** Selects a car that was only looked up; it takes the place of the one before. */
function showSearched(car: GarageCar, request: GarageCarRequest) {
  const { MakeID, ModelID, Year, FuelTypeID, EngineCapacity, EngineCode } = request;
  const searched: GarageCar = {
    ...car,
    MakeID,
    ModelID,
    Year: Number(Year),
    FuelTypeID: Number(FuelTypeID),
    EngineSize: EngineCapacity,
    EngineCode,
    payload: { ...request, IsShowGarage: true },
  };
  const kept = store.getState().parts.garageCars.filter((row) => isFlagSet(row.IsShowGarage));
  store.dispatch(setPartsData({ garageCars: [...kept, searched] }));
  setSelectedCar(searched);
}

/** Saves a car and selects it; returns the problem, if there was one. */
export async function saveCar(
  request: GarageCarRequest,
  formID?: FormID,
): Promise<StringKey | 'signed out' | undefined> {
  let answer: GarageSaveAnswer | undefined;
  try {
    answer = await saveGarageCar(request, formID);
  } catch (failure) {
    if (!(failure as RequestFailure).response) return 'CHECK_YOUR_INTERNET';
    return isUnauthorized(failure) ? 'signed out' : 'NO_RECORD_FOUND';
  }
  const car = answer?.CarSeries;
  if (!car) return isFlagSet(answer?.IsExist) ? 'CAR_ALREADY_EXIST' : 'NO_RECORD_FOUND';
  if (isFlagSet(car.IsShowGarage)) await keep(car, request);
  else showSearched(car, request);
}
