/*
 * Lets the user choose a whole number of years by dragging, tapping, arrow keys or a screen
 * reader's actions. Each of these ends in choose, which keeps the year in range, stores it and
 * tells the parent. The stored year then drives the animated thumb, the marks and the bold figure.
 * useDrag only turns touches into a place in pixels, and the helpers from years turn places into
 * years and back.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Platform, View, type NativeTouchEvent, type ViewProps } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import type { Flag } from '@/data/types';

import { marksOf, shareOf, startOf, yearAt } from './years';

export type PaybackDurationSliderProps = {
  /** Where it starts; from then on the slider keeps the value itself. */
  initialYears?: number | null;
  /** The largest number of years. */
  length: number;
  /** Called with the first value, and with each one that the finger passes. */
  onChange: (years: number) => void;
  isAi?: Flag;
};

/**
 * Unscaled; each use goes through grw. Half of it pads the track on both sides, so the thumb fits
 * at either end.
 */
const THUMB = 19;

/** Whole years, from 1 at the left in both languages. */
export function PaybackDurationSlider(props: PaybackDurationSliderProps) {
  const { length, isAi, onChange } = props;
  const styles = useStyles();
  const strings = useStrings();
  // Read once on mounting; a later change of initialYears doesn't move the slider.
  const [year, setYear] = useState(() => startOf(props));
  const [width, setWidth] = useState(0);
  // Made once from the first year, so the thumb starts in its place without an animation.
  const [place] = useState(() => new Animated.Value(shareOf(year, length)));
  const color = Number(isAi) === 1 ? COLORS.AI_COLOR : COLORS.RED;

  function choose(next: number) {
    // A step below 1 or above length stays at the end: at year 1, the left arrow asks for 0 and
    // gets 1.
    const value = Math.min(length, Math.max(1, next));
    // A finger sends many moves within one year; only a new year reaches the parent.
    if (value === year) return;
    setYear(value);
    onChange(value);
  }

  // An effect event sees the current onChange without making the effect below depend on it, so the
  // first value is sent on mounting and not again whenever the parent passes a new function.
  const sendFirst = useEffectEvent(() => onChange(year));
  useEffect(() => sendFirst(), []);
  useEffect(() => {
    // The value drives width and left, which the native driver can't animate.
    const movement = Animated.timing(place, {
      toValue: shareOf(year, length),
      duration: 120,
      useNativeDriver: false,
    });
    movement.start();
    // A new year stops the running movement, and the next one goes on from where the thumb stands.
    return () => movement.stop();
  }, [year, length, place]);

  // The touch counts from the outer edge, so the padding of half a thumb comes off first. With 300
  // left on a track of 700 and a length of 8, that is 1 + round(300 / 700 × 7), year 4. Before the
  // layout is known the width is 0, which yearAt takes as year 1.
  const { drag, tap } = useDrag((x) => choose(yearAt(x - grw(THUMB / 2), width, length)));
  const marks = marksOf(length);
  const left = place.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View {...drag}>
      <View
        {...tap}
        {...onKeys((step) => choose(year + step))}
        testID="payback-slider"
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={strings.PAYBACK_DURATION}
        aria-valuemin={1}
        aria-valuemax={length}
        aria-valuenow={Math.min(year, length)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          choose(year + (nativeEvent.actionName === 'increment' ? 1 : -1))
        }
        style={styles.touch}
      >
        <View style={styles.track} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          <View style={styles.line} />
          <Animated.View style={[styles.line, styles.passed, { width: left }]} />
          {marks.map((mark) => (
            <View
              key={mark}
              style={[styles.mark, { left: `${shareOf(mark, length) * 100}%`, borderColor: color }]}
            />
          ))}
          <Animated.View style={[styles.thumb, { left, backgroundColor: color }]} />
        </View>
        <View style={styles.years} aria-hidden>
          {marks.map((mark) => (
            <AppText
              key={mark}
              size={13}
              weight={mark === year ? 'extraBold' : 'regular'}
              color={mark === year ? COLORS.BLACK : COLORS.GRAY}
              align="center"
              style={[styles.year, { left: `${shareOf(mark, length) * 100}%` }]}
            >
              {mark}
            </AppText>
          ))}
        </View>
      </View>
    </View>
  );
}

/** A browser's arrow keys; upwards and to the right is more. */
const onKeys = (change: (step: 1 | -1) => void) => ({
  tabIndex: 0 as const,
  onKeyDown(event: { key: string; preventDefault: () => void }) {
    const isMore = ['ArrowRight', 'ArrowUp'].includes(event.key);
    if (!isMore && !['ArrowLeft', 'ArrowDown'].includes(event.key)) return;
    // Keeps the browser from scrolling the page with the same key; other keys have already
    // returned above and keep their effect.
    event.preventDefault();
    change(isMore ? 1 : -1);
  },
});

/**
 * Follows a finger that moves sideways, and jumps to a tap; up and down still scrolls. Android's lists stop
 * scrolling only when a view takes the touch: so `drag`, for a view around that with `tap`, takes it over.
 */
function useDrag(onPlace: (x: number) => void): Record<'drag' | 'tap', ViewProps> {
  // A ref, since the drag has to outlast the renders that each new year causes, and nothing drawn
  // depends on it.
  const touch = useRef({ from: 0, pageX: 0, pageY: 0, isHeld: false });
  const moved = ({ pageX, pageY }: NativeTouchEvent) => [
    pageX - touch.current.pageX,
    pageY - touch.current.pageY,
  ];
  return {
    drag: {
      onMoveShouldSetResponder(event) {
        // Keeps the page's swipe back off.
        event.stopPropagation();
        const [dx, dy] = moved(event.nativeEvent);
        // Asked while the inner view still holds the touch. A move of 20 across and 3 down is
        // taken over; 3 across and 20 down is left to the page.
        return touch.current.isHeld && Math.abs(dx) > 4 && Math.abs(dx) > Math.abs(dy);
      },
      // `true` keeps the lists around it from scrolling.
      onResponderGrant: () => true,
      // Measured from the first touch, in page coordinates: a finger that landed at 50 and has
      // moved 30 to the right is at 80. locationX isn't read again, as it depends on the view
      // under the finger.
      onResponderMove: ({ nativeEvent }) => onPlace(touch.current.from + moved(nativeEvent)[0]),
      onResponderTerminationRequest: () => false,
    },
    tap: {
      onStartShouldSetResponder: () => true,
      // Runs before any takeover and notes the start that both views measure from.
      onResponderGrant({ nativeEvent: { locationX, pageX, pageY } }) {
        touch.current = { from: locationX, pageX, pageY, isHeld: true };
      },
      onResponderRelease({ nativeEvent }) {
        touch.current.isHeld = false;
        // Only a finger that strayed less than 10 in all counts as a tap. After a takeover the
        // release goes to the outer view, so a drag doesn't end in a jump back to its start.
        if (Math.hypot(...moved(nativeEvent)) < 10) onPlace(touch.current.from);
      },
      // Also runs when the outer view takes over; the start position stays, as onResponderMove
      // still needs it.
      onResponderTerminate: () => void (touch.current.isHeld = false),
    },
  };
}

/**
 * The track and the figures ignore touches, so locationX counts from the edge of the touch box.
 * Marks, figures and thumb are shifted left by half their width, which centres them on their
 * percentages.
 */
const useStyles = createStyles(() => ({
  touch: {
    paddingTop: 12,
    paddingHorizontal: grw(THUMB / 2),
    // A browser leaves the sideways movement to the slider.
    ...(Platform.OS === 'web' && ({ touchAction: 'pan-y', cursor: 'pointer' } as object)),
  },
  track: { height: grw(THUMB), justifyContent: 'center', pointerEvents: 'none' },
  line: {
    position: 'absolute',
    width: '100%',
    height: grw(4),
    borderRadius: grw(2),
    backgroundColor: COLORS.LINE,
  },
  passed: { backgroundColor: COLORS.PRIMARY },
  mark: {
    position: 'absolute',
    width: grw(THUMB),
    height: grw(THUMB),
    marginLeft: -grw(THUMB / 2),
    borderRadius: grw(THUMB / 2),
    borderWidth: 3,
    backgroundColor: COLORS.WHITE,
  },
  years: { height: grw(24), marginTop: grw(4), pointerEvents: 'none' },
  year: { position: 'absolute', width: grw(24), marginLeft: -grw(12) },
  thumb: {
    position: 'absolute',
    width: grw(THUMB),
    height: grw(THUMB),
    marginLeft: -grw(THUMB / 2),
    borderRadius: grw(THUMB / 2),
  },
}));
