import { store } from '@/data/store';
import { setPartsData } from '@/data/store/parts';

/** As links and messages name them. */
export const TAB = { search: 1, cars: 2, services: 3 } as const;

export function forgetSelectedCar() {
  store.dispatch(setPartsData({ SelectedCar: null }));
}
