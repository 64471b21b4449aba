/*
 * Fills the shared ProfilePage with the showroom's ads, favourites and inspected cars. Adding an
 * ad opens CarStatusModal, which sits beside the page and closes on a selection as well as on
 * dismissal.
 */
import { useState } from 'react';

import { CarStatusModal } from '@/components/selling/CarStatusModal';
import { STATIC_SCREEN_ID } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import type { InspectedCar } from '@/data/types';

import { AdsTab } from '../shared/ads/AdsTab';
import { FavouritesTab } from '../shared/ads/FavouritesTab';
import { ProfilePage } from '../shared/ProfilePage';
import { PROFILE_TAB } from '../shared/tabs';
import { InspectedCarsTab } from './inspected/InspectedCarsTab';

export function ShowroomPrivateProfileScreen({ route }: ScreenProps<'ShowroomPrivateProfile'>) {
  const [isAdding, setAdding] = useState(false);
  // Held here and not in the tab, so the loaded cars survive if the tab is unmounted. It stays
  // undefined until onLoad delivers them, which differs from an empty list.
  const [inspected, setInspected] = useState<InspectedCar[]>();
  const stopAdding = () => setAdding(false);
  return (
    <>
      <ProfilePage
        screenID={STATIC_SCREEN_ID.SH_PRIVATE_PROFILE}
        params={route.params}
        tabs={{
          [PROFILE_TAB.ads]: <AdsTab onAdd={() => setAdding(true)} />,
          [PROFILE_TAB.favourites]: <FavouritesTab />,
          [PROFILE_TAB.inspected]: <InspectedCarsTab cars={inspected} onLoad={setInspected} />,
        }}
      />
      <CarStatusModal isVisible={isAdding} closeModal={stopAdding} onSelect={stopAdding} />
    </>
  );
}
