import type { ScreenProps, TabName } from '@/data/navigation';
import { storage } from '@/platform/storage';

import { lazyScreen, type LazyScreen } from './lazyScreen';

const Home = lazyScreen(async () => (await import('@/Screens/home/HomeScreen')).HomeScreen);
// All but the first start end there: its code comes while the stored data are read.
void storage.getItem('tutorialBit').then(
  (seen) => seen && Home.preload(),
  () => {},
);

/** The tabs in their order from the reading side. */
export const tabScreens: { [Key in TabName]: LazyScreen<ScreenProps<Key>> } = {
  Home,
  Buy: lazyScreen(async () => (await import('@/Screens/listings/buy/BuyScreen')).BuyScreen),
  Sell: lazyScreen(async () => (await import('@/Screens/sell/tab/SellTabScreen')).SellTabScreen),
  Offers: lazyScreen(async () => (await import('@/Screens/content/lists/OffersScreen')).OffersScreen),
  More: lazyScreen(async () => (await import('../more/MoreScreen')).MoreScreen),
};

/** After the start, so that all tabs open at once, also when the network has gone. */
export function fetchTabs() {
  for (const screen of Object.values(tabScreens)) screen.preload();
}
