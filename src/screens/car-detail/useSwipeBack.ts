import { useState } from 'react';
import { PanResponder, Platform } from 'react-native';

import { goBack } from '@/data/navigation';
import { store } from '@/data/store';

const TRAVEL = 50;
/** A finger that lifts may roll back a little. */
const SLACK = 10;

const isBackwards = (dx: number, dy: number) => dx > TRAVEL && dx > 2 * Math.abs(dy);

/** iPhones have no back button: a swipe to the right anywhere on the page leads to the car before. */
export function useSwipeBack() {
  const [pan] = useState(() => {
    let farthest = 0;
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        isBackwards(dx, dy) && store.getState().navigation.adChain.length > 0,
      // Called before the control below is asked, which may keep the touch.
      onPanResponderGrant: () => void (farthest = 0),
      onPanResponderMove: (_, { dx }) => void (farthest = Math.max(farthest, dx)),
      onPanResponderRelease: (_, { dx }) => {
        const hasTurnedRound = farthest - dx > SLACK;
        if (!hasTurnedRound) goBack();
      },
    });
  });
  return Platform.OS === 'ios' ? pan.panHandlers : undefined;
}
