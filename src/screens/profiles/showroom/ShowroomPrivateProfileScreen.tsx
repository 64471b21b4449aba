/*
 * Puts the showroom's tabs into the shared profile page and keeps the state that has to outlive a
 * single tab. The tabs are handed over as elements under their tab ids; most read the profile from
 * the page's context, while the ads and inspected cars also get callbacks from here.
 */
import { useState } from 'react';

import { CarStatusModal } from '@/components/selling/CarStatusModal';
import { PROFILE_TAB, STATIC_SCREEN_ID } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import type { InspectedCar } from '@/data/types';

import { CompanyAccountTab } from '../shared/account/company/CompanyAccountTab';
import { AdsTab } from '../shared/ads/AdsTab';
import { FavouritesTab } from '../shared/ads/FavouritesTab';
import { BiddingTab } from '../shared/bidding/BiddingTab';
import { OrdersTab } from '../shared/orders/OrdersTab';
import { ProfilePage } from '../shared/ProfilePage';
import { CreditTab } from './CreditTab';
import { InspectedCarsTab } from './inspected/InspectedCarsTab';
import { PackagesTab } from './PackagesTab';

export function ShowroomPrivateProfileScreen({ route }: ScreenProps<'ShowroomPrivateProfile'>) {
  const [isAdding, setAdding] = useState(false);
  // Undefined until the first load, which lets the tab tell "not loaded yet" from "no cars". Kept
  // inside the tab, the list would be lost when another tab opens.
  const [inspected, setInspected] = useState<InspectedCar[]>();
  // Closing the modal and choosing in it both just hide it from here.
  const stopAdding = () => setAdding(false);
  return (
    <>
      <ProfilePage
        screenID={STATIC_SCREEN_ID.SH_PRIVATE_PROFILE}
        params={route.params}
        tabs={{
          [PROFILE_TAB.ads]: <AdsTab onAdd={() => setAdding(true)} />,
          [PROFILE_TAB.packages]: <PackagesTab />,
          [PROFILE_TAB.favourites]: <FavouritesTab />,
          [PROFILE_TAB.bidding]: <BiddingTab />,
          [PROFILE_TAB.inspected]: <InspectedCarsTab cars={inspected} onLoad={setInspected} />,
          [PROFILE_TAB.credit]: <CreditTab />,
          [PROFILE_TAB.orders]: <OrdersTab />,
          [PROFILE_TAB.account]: <CompanyAccountTab />,
        }}
      />
      <CarStatusModal isVisible={isAdding} onClose={stopAdding} onSelect={stopAdding} />
    </>
  );
}
