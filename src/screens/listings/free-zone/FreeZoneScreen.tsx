/*
 * Shows the free-zone cars in the shared search list. Unless it was opened from a link, it loads
 * the filter lists itself, and it resets the preset flag in the store when it goes.
 */
import { useEffect } from 'react';

import { useStrings } from '@/components/base';
import { Screen } from '@/components/layout/Screen';
import { loadFreeZoneMeta } from '@/data/api/services/filterLists';
import { STATIC_SCREEN_ID } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { store } from '@/data/store';
import { setHasPreset } from '@/data/store/links';

import { CarSearchList } from '../results/CarSearchList';

export function FreeZoneScreen({ route }: ScreenProps<'FreeZone'>) {
  const strings = useStrings();
  const isFromLink = Boolean(route.params?.deepLink);
  useEffect(() => {
    // A link has loaded them already, to set the filters by.
    if (!isFromLink) void loadFreeZoneMeta();
    // Runs at unmount, and also before the effect repeats if isFromLink changes.
    return () => void store.dispatch(setHasPreset(false));
  }, [isFromLink]);
  return (
    <Screen title={strings.FREE_ZONE} isArrow screenID={STATIC_SCREEN_ID.FREEZONE} isScrolling={false}>
      <CarSearchList screenID={STATIC_SCREEN_ID.FREEZONE} />
    </Screen>
  );
}
