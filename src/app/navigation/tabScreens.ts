import type { ComponentType } from 'react';

import type { ScreenProps, TabName } from '@/data/navigation';
import { storage } from '@/platform/storage';

import { lazyScreen } from './lazyScreen';
import { unavailable } from './unavailable';

const BuyScreen = lazyScreen(async () => (await import('@/Screens/listings/buy/BuyScreen')).BuyScreen);

/** Most users go on to the cars: their list is ready when they do. */
export const fetchNextTab = BuyScreen.preload;

const Home = lazyScreen(async () => (await import('@/Screens/home/HomeScreen')).HomeScreen);
// All but the first start end there: its code comes while the stored data are read.
void storage.getItem('tutorialBit').then(
  (seen) => seen && Home.preload(),
  () => {},
);

/** The tabs in their order from the reading side. */
export const tabScreens: { [Key in TabName]: ComponentType<ScreenProps<Key>> } = {
  Home,
  Buy: BuyScreen,
  Sell: unavailable('SELL'),
  Offers: lazyScreen(async () => (await import('@/Screens/content/lists/OffersScreen')).OffersScreen),
  More: lazyScreen(async () => (await import('../more/MoreScreen')).MoreScreen),
};
