import { useState } from 'react';
import { PanResponder } from 'react-native';

type Strip = {
  /** From one item to the next. */
  step: number;
  count: number;
  move: (from: number, to: number) => void;
};

type Lifted = { key: string; from: number; place: number };

function createDrag(show: (lifted: { key: string; offset: number } | undefined) => void) {
  let strip: Strip;
  let lifted: Lifted | undefined;
  const drop = () => {
    lifted = undefined;
    show(undefined);
  };
  return {
    configure: (next: Strip) => void (strip = next),
    lift(key: string, place: number) {
      lifted = { key, from: place, place };
      show({ key, offset: 0 });
    },
    drop,
    handlers: PanResponder.create({
      onMoveShouldSetPanResponderCapture: () => !!lifted,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => {
        if (!lifted) return;
        const { key, from, place } = lifted;
        const target = Math.min(strip.count - 1, Math.max(0, from + Math.round(dx / strip.step)));
        if (target !== place) strip.move(place, target);
        lifted.place = target;
        show({ key, offset: dx - (target - from) * strip.step });
      },
      onPanResponderRelease: drop,
      onPanResponderTerminate: drop,
    }).panHandlers,
  };
}

/** Lets an item of a horizontal strip be lifted and dragged; the others make way at once. */
export function useStripDrag(strip: Strip) {
  const [shown, setShown] = useState<{ key: string; offset: number }>();
  const [drag] = useState(() => createDrag(setShown));
  drag.configure(strip);
  return {
    lifted: shown?.key,
    offset: shown?.offset ?? 0,
    lift: drag.lift,
    drop: drag.drop,
    handlers: drag.handlers,
  };
}
