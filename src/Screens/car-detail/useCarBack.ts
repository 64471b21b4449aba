import { NavigationContext, usePreventRemove } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { Platform } from 'react-native';

import { backPress } from '@/components/header/backPress';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { store } from '@/data/store';
import { useAppSelector } from '@/data/store/hooks';
import { setCurrentAdsArray } from '@/data/store/NavReducer';
import { onHardwareBack } from '@/platform/hardwareBack';

const goBackInChain = () => backPress({ screenID: STATIC_SCREEN_ID.BUY_SCREEN });

/**
 * A car may open over another car's page, say from its seller's: each page has a chain of its own,
 * and finds it again when the page above it is left.
 */
function useOwnChain(slug: string | null | undefined) {
  useEffect(() => {
    const chain = store.getState().NavReducer.currentAdsArray;
    const last = chain.at(-1);
    // Banners and messages open a car without noting it.
    const own = last && last.PostSlug === slug ? [last] : [];
    const below = chain.slice(0, chain.length - own.length);
    if (below.length) store.dispatch(setCurrentAdsArray(own));
    return () => void store.dispatch(setCurrentAdsArray(below));
  }, []);
}

/** Every way back leads through the cars that were opened one from another. */
export function useCarBack(slug: string | null | undefined) {
  useOwnChain(slug);
  const inFront = useIsScreenInFront();
  const navigation = useContext(NavigationContext);
  const hasEarlierCar = useAppSelector((state) => state.NavReducer.currentAdsArray.length > 1);

  useEffect(() => {
    if (!inFront) return;
    return onHardwareBack(() => {
      goBackInChain();
      return true;
    });
  }, [inFront]);

  // The swipe of iOS; other ways out of the page, such as to a tab, are let through.
  usePreventRemove(Platform.OS === 'ios' && inFront && hasEarlierCar, ({ data }) => {
    if (data.action.type === 'GO_BACK' || data.action.type === 'POP') goBackInChain();
    else navigation?.dispatch(data.action);
  });
}
