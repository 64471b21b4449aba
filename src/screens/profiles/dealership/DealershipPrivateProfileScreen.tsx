/*
 * Shows a dealership's own profile by handing ProfilePage a screen ID, the route's params and one
 * element per PROFILE_TAB key. The entries are candidates: ProfilePage mounts one of them at a
 * time, chosen by the open tab and by what the role and permissions allow. Adding from the ads tab
 * leads to GradixReport.
 */
import { PROFILE_TAB, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate, type ScreenProps } from '@/data/navigation';

import { CompanyAccountTab } from '../shared/account/company/CompanyAccountTab';
import { AdsTab } from '../shared/ads/AdsTab';
import { FavouritesTab } from '../shared/ads/FavouritesTab';
import { BiddingTab } from '../shared/bidding/BiddingTab';
import { OrdersTab } from '../shared/orders/OrdersTab';
import { ProfilePage } from '../shared/ProfilePage';
import { ModelsTab } from './ModelsTab';

export function DealershipPrivateProfileScreen({ route }: ScreenProps<'DealershipPrivateProfile'>) {
  return (
    <ProfilePage
      screenID={STATIC_SCREEN_ID.DEALERSHIP_PRIVATE_SCREEN}
      params={route.params}
      tabs={{
        [PROFILE_TAB.ads]: <AdsTab onAdd={() => navigate('GradixReport')} />,
        [PROFILE_TAB.models]: <ModelsTab />,
        [PROFILE_TAB.favourites]: <FavouritesTab />,
        [PROFILE_TAB.bidding]: <BiddingTab />,
        [PROFILE_TAB.orders]: <OrdersTab />,
        [PROFILE_TAB.account]: <CompanyAccountTab hasPictures />,
      }}
    />
  );
}
