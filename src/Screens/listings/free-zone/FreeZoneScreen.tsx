/*
 * Shows the free zone's cars below a header and, at mount, fetches the lists that the filters
 * choose from. These go into the shared FilterState and not into props, so CarSearchList gets
 * nothing but its screen ID.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { useStrings } from '@/components/base';
import { ScreenHeader } from '@/components/header/ScreenHeader';
import { getMobileScreenMeta } from '@/data/api/services/home';
import { PICKER_ID, STATIC_SCREEN_ID } from '@/data/constants';
import { FilterState, handleClearFilters, reSetPillsArray, resetFilters } from '@/data/filters';
import type { ScreenProps } from '@/data/navigation';
import { store } from '@/data/store';
import { setCheckDeepLinking } from '@/data/store/deepLinkingReducer';
import { Strings } from '@/data/strings';

import { CarSearchList } from '../results/CarSearchList';

async function loadFilterLists() {
  const meta = await getMobileScreenMeta(store.getState().loginReducer.loginUser?.UserID ?? 0, 'FreeZone');
  // Without an answer the lists of an earlier visit stay as they are.
  if (!meta) return;
  FilterState.adMetaData = meta;
  FilterState.budgetRange = meta.BudgetRange ?? [];
}

/** The next list starts without these filters. */
function clearFilters() {
  resetFilters();
  reSetPillsArray();
  handleClearFilters();
  // The picker's type and its label belong together and change together.
  FilterState.pickerTypeId = PICKER_ID.SORT_BY;
  FilterState.label = Strings.SORT_BY;
}

export function FreeZoneScreen({ route }: ScreenProps<'FreeZone'>) {
  const strings = useStrings();
  const isFromLink = Boolean(route.params?.deepLink);
  useEffect(() => {
    // A link has loaded them already, to set the filters by.
    if (!isFromLink) void loadFilterLists();
    // With no dependencies this runs once, when the screen is removed, so a later visit does not
    // pass for one that came from a link.
    return () => void store.dispatch(setCheckDeepLinking(false));
  }, []);
  return (
    <View style={{ flex: 1 }}>
      <ScreenHeader
        title={strings.FREE_ZONE}
        isArrow
        screenID={STATIC_SCREEN_ID.FREEZONE}
        clearFilters={clearFilters}
      />
      <CarSearchList screenID={STATIC_SCREEN_ID.FREEZONE} />
    </View>
  );
}
