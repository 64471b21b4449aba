import { useState } from 'react';
import { PanResponder, Platform } from 'react-native';

import { goBack } from '@/data/navigation';
import { store } from '@/data/store';

const TRAVEL = 50;
/** A finger that lifts may roll back a little. */
const SLACK = 10;

const isBackwards = (dx: number, dy: number) => dx > TRAVEL && dx > 2 * Math.abs(dy);

function createSwipe() {
  let wasBackwards = false;
  let isSwipe = false;
  let farthest = 0;
  /** Moves that a control below has kept for itself. */
  let kept = 0;
  function follow(dx: number, dy: number) {
    farthest = Math.max(farthest, dx);
    // The finger has turned round, or scrolls. A swipe may go in a bow.
    if (farthest - dx > SLACK || Math.abs(dy) > Math.max(TRAVEL, dx)) isSwipe = false;
  }
  const end = () => void (isSwipe && goBack());

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture() {
      kept = 0;
      return (wasBackwards = isSwipe = false);
    },
    onMoveShouldSetPanResponderCapture() {
      kept += 1;
      return false;
    },
    onMoveShouldSetPanResponder(_, { dx, dy }) {
      kept -= 1;
      // The page's scroller may have taken the touch from that control since.
      if (kept > 0) return false;
      follow(dx, dy);
      // A strip that scrolls takes the touch only after its first move, which may be a long one.
      const isSecond = wasBackwards;
      wasBackwards = isBackwards(dx, dy);
      return isSecond && wasBackwards && store.getState().navigation.adChain.length > 0;
    },
    // Called before the control that has the touch is asked: if that keeps it, `end` is not called.
    onPanResponderGrant() {
      isSwipe = true;
      farthest = 0;
    },
    onPanResponderMove: (_, { dx, dy }) => follow(dx, dy),
    onPanResponderRelease: end,
  });
  return {
    page: panHandlers,
    /** For the page's own scroller: a swipe that is not quite level moves it a little, and it keeps the touch. */
    scroller: { onResponderRelease: end },
  };
}

/** iPhones have no back button: a swipe to the right anywhere on the page leads to the car before. */
export function useSwipeBack(): Partial<ReturnType<typeof createSwipe>> {
  const [swipe] = useState(createSwipe);
  return Platform.OS === 'ios' ? swipe : {};
}
