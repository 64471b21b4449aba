import { useState } from 'react';
import { PanResponder, Platform } from 'react-native';

import { goBack } from '@/data/navigation';
import { store } from '@/data/store';

const TRAVEL = 50;

const isBackwards = (dx: number, dy: number) => dx > TRAVEL && dx > 2 * Math.abs(dy);

/** iPhones have no back button: a swipe to the right anywhere on the page leads to the car before. */
export function useSwipeBack() {
  const [pan] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        isBackwards(dx, dy) && store.getState().navigation.adChain.length > 0,
      onPanResponderGrant: goBack,
    }),
  );
  return Platform.OS === 'ios' ? pan.panHandlers : undefined;
}
