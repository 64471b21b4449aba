/*
 * Shows an individual's own profile by giving ProfilePage the candidate tabs, of which it opens
 * one. The same screenID goes to ProfilePage and, when the user starts selling, to the store, so
 * both refer to this page.
 */
import { PROFILE_TAB, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate, type ScreenProps } from '@/data/navigation';
import { store } from '@/data/store';
import { setCurrentScreen } from '@/data/store/navigation';

import { AdsTab } from '../shared/ads/AdsTab';
import { FavouritesTab } from '../shared/ads/FavouritesTab';
import { OrdersTab } from '../shared/orders/OrdersTab';
import { ProfilePage } from '../shared/ProfilePage';
import { AccountTab } from './AccountTab';

const screenID = STATIC_SCREEN_ID.INDIVIDUAL_PRIVATE_PROFILE;

/** Leaving the selling flow returns here. */
function sell() {
  // Dispatched before navigating, so the store already names this profile when the Sell screen
  // opens.
  store.dispatch(setCurrentScreen({ currentScreenID: screenID, currentScreenName: 'IndividualProfile' }));
  navigate('Sell');
}

export function IndividualProfileScreen({ route }: ScreenProps<'IndividualProfile'>) {
  return (
    <ProfilePage
      screenID={screenID}
      params={route.params}
      tabs={{
        [PROFILE_TAB.ads]: <AdsTab onAdd={sell} />,
        [PROFILE_TAB.favourites]: <FavouritesTab />,
        [PROFILE_TAB.orders]: <OrdersTab />,
        [PROFILE_TAB.account]: <AccountTab />,
      }}
    />
  );
}
