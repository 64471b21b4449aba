/*
 * Shows the current picture and connects touches, wheel and arrow keys to a PictureMotion, which
 * holds the animated values. A turn is reported through onTurn; the parent then changes place, and
 * goTo moves the row there. The stage's layout must be known first, so nothing is mounted while
 * the width is zero.
 */
import { useLayoutEffect, useRef, useState, type ReactElement } from 'react';
import { Animated, View } from 'react-native';

import { createStyles } from '@/components/base';
import { usePictureControls } from '@/platform/pictureControls';

import { PictureMotion } from './pictureMotion';

type Props = {
  /** The current position; it can go beyond both ends, where the pictures wrap around. */
  place: number;
  count: number;
  /** Size of the box that a picture is fitted into. */
  picture: { width: number; height: number };
  renderPicture: (index: number) => ReactElement;
  onTurn: (step: 1 | -1) => void;
  onTap?: () => void;
};

/**
 * The remainder keeps the sign of place, hence the second step: for -1 of 3 it is -1, then 2, and
 * 2 remains; for 3 it is 0. The count must not be zero.
 */
export const indexOf = (place: number, count: number) => ((place % count) + count) % count;

/** One picture at a time with its neighbours waiting at the sides; no others are mounted. */
export function PictureStage({ place, count, picture, renderPicture, onTurn, onTap }: Props) {
  const styles = useStyles();
  // One instance lives as long as the component, so a gesture survives new renders.
  const [motion] = useState(() => new PictureMotion());
  const [width, setWidth] = useState(0);
  const stage = useRef<View>(null);
  // A single picture has no neighbours; without this it would appear as its own.
  const canTurn = count > 1;

  // Without dependencies this runs after every render, so the motion calls the latest handlers. It
  // stands before goTo, which therefore finds the motion configured.
  useLayoutEffect(() => motion.configure({ picture, onTurn: canTurn ? onTurn : undefined, onTap }));
  useLayoutEffect(() => motion.goTo(place), [motion, place, width]);

  usePictureControls(stage, {
    onWheel: (factor, x, y) => motion.wheel(factor, x, y),
    onArrow: (step) => canTurn && onTurn(step),
  });

  return (
    <View
      ref={stage}
      style={styles.stage}
      onLayout={({ nativeEvent: { layout } }) => {
        motion.resize(layout);
        // The new width renders the slots at slot * width and runs goTo again, since the row's
        // offset depends on it.
        setWidth(layout.width);
        stage.current?.measureInWindow((x, y) => motion.placeAt(x, y));
      }}
      testID="stage"
      {...motion.handlers}
    >
      {width > 0 && (
        <Animated.View style={[styles.row, { transform: [{ translateX: motion.scroll }] }]}>
          {(canTurn ? [place - 1, place, place + 1] : [place]).map((slot) => (
            <Animated.View
              key={slot}
              aria-hidden={slot !== place}
              style={[
                styles.slot,
                { width, left: slot * width },
                slot === place && {
                  transform: [{ translateX: motion.x }, { translateY: motion.y }, { scale: motion.scale }],
                },
              ]}
            >
              {renderPicture(indexOf(slot, count))}
            </Animated.View>
          ))}
        </Animated.View>
      )}
    </View>
  );
}

const useStyles = createStyles(() => ({
  stage: {
    flex: 1,
    overflow: 'hidden',
    userSelect: 'none',
    // Keeps browsers from handling the touches themselves.
    ...({ touchAction: 'none' } as object),
  },
  row: { position: 'absolute', inset: 0 },
  slot: { position: 'absolute', top: 0, bottom: 0, alignItems: 'center', justifyContent: 'center' },
}));
