import { Children, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, View, type NativeScrollEvent, type ScrollViewProps } from 'react-native';

import { useDirection, useFrame } from '@/components/base';
import { useDragScroll } from '@/platform/dragScroll';

type SideStripProps = Omit<ScrollViewProps, 'horizontal' | 'onContentSizeChange' | 'onScroll'> & {
  /** The width of each child: if given, off-screen children render only when they come near. */
  itemWidth?: number;
  /** Called with the scroll offset from the side where reading starts. */
  onMove?: (passed: number) => void;
  /** The child to scroll into view, as its `onLayout` reports it. */
  inSight?: { x: number; width: number };
};

/** What shows of the neighbours of a child that is scrolled into sight. */
const BESIDE = 24;

/**
 * A horizontal scroll view that starts where reading starts. Adding or removing children at its far end moves
 * nothing that is in view.
 */
export function SideStrip({
  contentContainerStyle,
  itemWidth,
  onMove,
  inSight,
  children,
  ...rest
}: SideStripProps) {
  const { isArabic, row } = useDirection();
  const frame = useFrame();
  const [drawn, setDrawn] = useState(itemWidth ? Math.ceil(frame.width / itemWidth) + 1 : Infinity);
  const strip = useRef<ScrollView>(null);
  // How much has been scrolled past, from the side where reading starts.
  const place = useRef({ frame: 0, content: 0, passed: 0 });
  useDragScroll(strip as Parameters<typeof useDragScroll>[0]);

  // A change of language scrolls back to the start. A new strip is at its left already: a needless scroll
  // would force a layout.
  const isNew = useRef(true);
  useLayoutEffect(() => {
    place.current.passed = 0;
    if (isArabic) strip.current?.scrollToEnd({ animated: false });
    else if (!isNew.current) strip.current?.scrollTo({ x: 0, animated: false });
    isNew.current = false;
  }, [isArabic]);

  function bringInSight() {
    const { frame, content, passed } = place.current;
    if (!inSight || !frame || !content) return;
    const { x, width } = inSight;
    const left = isArabic ? content - frame - passed : passed;
    if (x < left) strip.current?.scrollTo({ x: Math.max(0, x - BESIDE) });
    else if (x + width > left + frame) strip.current?.scrollTo({ x: x + width - frame + BESIDE });
  }

  function keepPlace(content: number) {
    place.current.content = content;
    const { frame, passed } = place.current;
    if (isArabic && frame)
      strip.current?.scrollTo({ x: Math.max(0, content - frame - passed), animated: false });
    else if (isArabic) strip.current?.scrollToEnd({ animated: false });
    bringInSight();
  }

  const showChosen = useEffectEvent(bringInSight);
  useEffect(() => showChosen(), [inSight?.x, inSight?.width]);

  function follow({ contentSize, layoutMeasurement, contentOffset: { x } }: NativeScrollEvent) {
    // A scroll event may come before the strip's width is measured.
    const passed = isArabic ? Math.max(0, contentSize.width - layoutMeasurement.width - x) : x;
    place.current.passed = passed;
    onMove?.(passed);
    if (!itemWidth) return;
    const reached = Math.ceil((passed + 2 * frame.width) / itemWidth);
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
        bringInSight();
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
