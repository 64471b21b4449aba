/*
 * Clears the selected car; null is what readers take as none.
 */
import { store } from '@/data/store';
import { setPartsData } from '@/data/store/parts';

export function forgetSelectedCar() {
  store.dispatch(setPartsData({ selectedCar: null }));
}
