import { useEffect } from 'react';

import { useStrings } from '@/components/base';
import { Screen } from '@/components/layout/Screen';
import { getMobileScreenMeta } from '@/data/api/services/home';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { setLists } from '@/data/filters';
import type { ScreenProps } from '@/data/navigation';
import { store } from '@/data/store';
import { setCheckDeepLinking } from '@/data/store/links';

import { CarSearchList } from '../results/CarSearchList';

async function loadFilterLists() {
  const meta = await getMobileScreenMeta(store.getState().login.loginUser?.UserID ?? 0, 'FreeZone');
  if (meta) setLists(STATIC_SCREEN_ID.FREEZONE, meta);
}

export function FreeZoneScreen({ route }: ScreenProps<'FreeZone'>) {
  const strings = useStrings();
  const isFromLink = Boolean(route.params?.deepLink);
  useEffect(() => {
    // A link has loaded them already, to set the filters by.
    if (!isFromLink) void loadFilterLists();
    return () => void store.dispatch(setCheckDeepLinking(false));
  }, [isFromLink]);
  return (
    <Screen title={strings.FREE_ZONE} isArrow screenID={STATIC_SCREEN_ID.FREEZONE} isScrolling={false}>
      <CarSearchList screenID={STATIC_SCREEN_ID.FREEZONE} />
    </Screen>
  );
}
