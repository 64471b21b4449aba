import type { ComponentType } from 'react';

import type { ScreenProps, TabName } from '@/data/navigation';

import { lazyScreen } from './lazyScreen';
import { unavailable } from './unavailable';

/** The tabs in their order from the reading side. */
export const tabScreens: { [Key in TabName]: ComponentType<ScreenProps<Key>> } = {
  Home: unavailable('MAIN'),
  Buy: lazyScreen(async () => (await import('@/Screens/listings/buy/BuyScreen')).BuyScreen),
  Sell: unavailable('SELL'),
  Offers: unavailable('OFFERS'),
  More: lazyScreen(async () => (await import('../more/MoreScreen')).MoreScreen),
};
