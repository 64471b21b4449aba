import { Children, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, View, type NativeScrollEvent, type ScrollViewProps } from 'react-native';

import { useDirection, useFrame } from '@/components/base';
import { useDragScroll } from '@/platform/dragScroll';

export type SideStripProps = Omit<ScrollViewProps, 'horizontal' | 'onContentSizeChange' | 'onScroll'> & {
  /** Of every child: with it, those beyond the edge are drawn when they come near. */
  itemWidth?: number;
  /** Tells how far it is scrolled from the side where reading starts. */
  onMove?: (passed: number) => void;
};

/**
 * A row that scrolls sideways and starts where reading starts. What joins or leaves at its far end
 * moves nothing that is in view.
 */
export function SideStrip({ contentContainerStyle, itemWidth, onMove, children, ...rest }: SideStripProps) {
  const { isArabic, row } = useDirection();
  const frame = useFrame();
  const [drawn, setDrawn] = useState(itemWidth ? Math.ceil(frame.width / itemWidth) + 1 : Infinity);
  const strip = useRef<ScrollView>(null);
  // In Arabic: the frame's width, and how much has been scrolled past at the right.
  const place = useRef({ frame: 0, passed: 0 });
  useDragScroll(strip as Parameters<typeof useDragScroll>[0]);

  // Another language starts at its own side again.
  useLayoutEffect(() => {
    place.current.passed = 0;
    if (isArabic) strip.current?.scrollToEnd({ animated: false });
    else strip.current?.scrollTo({ x: 0, animated: false });
  }, [isArabic]);

  function keepPlace(content: number) {
    if (!isArabic) return;
    const { frame, passed } = place.current;
    if (frame) strip.current?.scrollTo({ x: Math.max(0, content - frame - passed), animated: false });
    else strip.current?.scrollToEnd({ animated: false });
  }

  function follow({ contentSize, contentOffset: { x } }: NativeScrollEvent) {
    const passed = Math.max(0, contentSize.width - place.current.frame - x);
    place.current.passed = passed;
    onMove?.(isArabic ? passed : x);
    if (!itemWidth) return;
    const reached = Math.ceil(((isArabic ? passed : x) + 2 * frame.width) / itemWidth);
    if (reached > drawn) setDrawn(reached);
  }

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      {...rest}
      ref={strip}
      horizontal
      contentContainerStyle={[{ flexDirection: row, flexGrow: 1 }, contentContainerStyle]}
      onContentSizeChange={keepPlace}
      onLayout={(event) => {
        place.current.frame = event.nativeEvent.layout.width;
        rest.onLayout?.(event);
      }}
      onScroll={({ nativeEvent }) => follow(nativeEvent)}
      scrollEventThrottle={32}
    >
      {itemWidth
        ? Children.map(children, (child, index) =>
            index < drawn ? child : <View style={{ width: itemWidth }} />,
          )
        : children}
    </ScrollView>
  );
}
