import { GetGarageCars } from '@/data/api/services/garage';
import { GetCartItems } from '@/data/api/services/cart';
import { GetPartsMeta } from '@/data/api/services/parts';
import { STATIC_SCREEN_ID } from '@/data/constants/ids';
import { isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { setPartsData } from '@/data/store/PartsReducer';

/** As links and messages name them. */
export const TAB = { search: 1, cars: 2, services: 3 } as const;

export function forgetSelectedCar() {
  store.dispatch(setPartsData({ name: 'SelectedCar', value: null }));
}

/** One after another: the cars are matched with what the first answer tells. */
export async function loadGarage() {
  await GetPartsMeta(STATIC_SCREEN_ID.MY_CAR);
  if (!isSignedIn()) return;
  await GetGarageCars();
  await GetCartItems();
}
