/*
 * Fills the shared ProfilePage with two tabs, the dealership's ads and its favourites. The tabs
 * are keyed by PROFILE_TAB, and adding an ad leads straight to the GradixReport screen without a
 * dialog.
 */
import { STATIC_SCREEN_ID } from '@/data/constants';
import { navigate, type ScreenProps } from '@/data/navigation';

import { AdsTab } from '../shared/ads/AdsTab';
import { FavouritesTab } from '../shared/ads/FavouritesTab';
import { ProfilePage } from '../shared/ProfilePage';
import { PROFILE_TAB } from '../shared/tabs';

export function DealershipPrivateProfileScreen({ route }: ScreenProps<'DealershipPrivateProfile'>) {
  return (
    <ProfilePage
      screenID={STATIC_SCREEN_ID.DEALERSHIP_PRIVATE_SCREEN}
      params={route.params}
      tabs={{
        [PROFILE_TAB.ads]: <AdsTab onAdd={() => navigate('GradixReport')} />,
        [PROFILE_TAB.favourites]: <FavouritesTab />,
      }}
    />
  );
}
