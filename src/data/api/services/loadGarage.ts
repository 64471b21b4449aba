import type { ScreenID } from '@/data/constants/ids';
import { store } from '@/data/store';

import { getCartItems } from './cart';
import { getGarageCars } from './garage';
import { getPartsMeta } from './parts';

/** What the garage and the shop begin with: lists and banners, then the user's cars, then the cart. */
export async function loadGarage(screenID: ScreenID) {
  await getPartsMeta(screenID);
  if (!store.getState().login.loginUser?.UserID) return;
  await getGarageCars();
  await getCartItems();
}
