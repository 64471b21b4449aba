import { NavigationContext, usePreventRemove } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { Platform } from 'react-native';

import { backPress } from '@/components/header/backPress';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { navigationRef } from '@/data/navigation';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { store } from '@/data/store';
import { useAppSelector } from '@/data/store/hooks';
import { setCurrentAdsArray } from '@/data/store/NavReducer';
import { onHardwareBack } from '@/platform/hardwareBack';

const goBackInChain = () => backPress({ screenID: STATIC_SCREEN_ID.BUY_SCREEN });

const isCarOpen = () => navigationRef.getRootState()?.routes.some(({ name }) => name === 'ViewCarDetail');

/** Every way back leads through the cars that were opened one from another. */
export function useCarBack() {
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

  // However the last page is left, the next car starts a chain of its own.
  useEffect(
    () => () => {
      if (navigationRef.isReady() && !isCarOpen()) store.dispatch(setCurrentAdsArray([]));
    },
    [],
  );
}
