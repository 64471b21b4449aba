import type { ScreenID } from '@/data/constants/ids';
import { store } from '@/data/store';

import { GetCartItems } from './cart';
import { GetGarageCars } from './garage';
import { GetPartsMeta } from './parts';

/** What the garage and the shop begin with: lists and banners, then the user's cars, then the cart. */
export async function loadGarage(screenID: ScreenID) {
  await GetPartsMeta(screenID);
  if (!store.getState().login.loginUser?.UserID) return;
  await GetGarageCars();
  await GetCartItems();
}
