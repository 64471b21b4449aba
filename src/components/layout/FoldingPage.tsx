import { useEffect, useState, type ReactNode } from 'react';
import {
  Animated,
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewProps,
} from 'react-native';

import { useFrame } from '@/components/base';
import { COLORS } from '@/data/constants';
import { beforePaint } from '@/platform/beforePaint';

import { FOLD_SPEED, roomAtEnd } from './folding';

/** The props that a folding page passes to its list. */
export type FoldingList = {
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  onContentSizeChange: (width: number, height: number) => void;
  /** Space to leave under the last row. */
  endRoom: number;
};

type Props = {
  /** The header that collapses while the list scrolls, at half its speed. */
  fold: ReactNode;
  /** Stays above the list. */
  bar: ReactNode;
  /** When it changes, the header expands again. */
  listKey: string;
  /** Whether there is something to scroll; else `children` fill what is left of the page. */
  isScrolling: boolean;
  children: (list: FoldingList) => ReactNode;
};

/** Minimum heights in landscape. */
const LEAST = { fold: 60, list: 170 };

const heightOf = (set: (height: number) => void): ViewProps['onLayout'] =>
  function measure({ nativeEvent }) {
    set(nativeEvent.layout.height);
  };

/** A page with a collapsing header. It only moves its parts, so scrolling causes no new layout. */
export function FoldingPage({ fold, bar, listKey, isScrolling, children }: Props) {
  const [scrolled] = useState(() => new Animated.Value(0));
  const { isLow } = useFrame();
  const [page, setPage] = useState(0);
  const [foldHeight, setFoldHeight] = useState(0);
  const [barHeight, setBarHeight] = useState(0);
  const [content, setContent] = useState(0);
  useEffect(() => scrolled.setValue(0), [scrolled, listKey]);

  const range = [0, Math.max(1, foldHeight / FOLD_SPEED)];
  const move = (to: number) =>
    scrolled.interpolate({ inputRange: range, outputRange: [0, to], extrapolate: 'clamp' });

  const endRoom = roomAtEnd(content, page - barHeight, foldHeight);
  const bottom = isScrolling ? -foldHeight : 0;
  return (
    <View style={styles.page} onLayout={heightOf(setPage)}>
      <Animated.View style={[styles.moving, { bottom, transform: [{ translateY: move(-foldHeight) }] }]}>
        <Animated.View
          style={{ transform: [{ translateY: move(foldHeight) }] }}
          onLayout={heightOf(setFoldHeight)}
        >
          {isLow ? (
            // Only the list folds the page, so some of it must stay within reach.
            <ScrollView
              keyboardShouldPersistTaps="handled"
              style={{ maxHeight: Math.max(LEAST.fold, page - barHeight - LEAST.list) }}
            >
              {fold}
            </ScrollView>
          ) : (
            fold
          )}
        </Animated.View>
        <View style={styles.rest}>
          <View onLayout={heightOf(setBarHeight)}>{bar}</View>
          {children({
            // Updated before the paint: a header that lags a frame would slip from under a finger.
            onScroll: ({ nativeEvent }) => beforePaint(() => scrolled.setValue(nativeEvent.contentOffset.y)),
            // Phones round the height, which contains the room: a point more or less is no change.
            onContentSizeChange: (_, height) =>
              setContent((known) => (Math.abs(height - endRoom - known) > 1 ? height - endRoom : known)),
            endRoom,
          })}
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // In browsers a hidden overflow still scrolls, to a field that takes the focus.
  page: { flex: 1, overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden' },
  moving: { position: 'absolute', top: 0, left: 0, right: 0 },
  // Covers the fold from below.
  rest: { flex: 1, backgroundColor: COLORS.WHITE },
});
