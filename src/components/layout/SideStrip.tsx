import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { useDirection } from '@/components/base';
import { useDragScroll } from '@/platform/dragScroll';

export type SideStripProps = Omit<ScrollViewProps, 'horizontal' | 'onContentSizeChange' | 'onScroll'>;

/**
 * A row that scrolls sideways and starts where reading starts. What joins or leaves at its far end
 * moves nothing that is in view.
 */
export function SideStrip({ contentContainerStyle, children, ...rest }: SideStripProps) {
  const { isArabic, row } = useDirection();
  const strip = useRef<ScrollView>(null);
  const place = useRef({ left: 0, content: 0, frame: 0 });
  useDragScroll(strip as Parameters<typeof useDragScroll>[0]);

  // Another language starts at its own side again.
  useEffect(() => {
    place.current.left = 0;
    if (isArabic) strip.current?.scrollToEnd({ animated: false });
    else strip.current?.scrollTo({ x: 0, animated: false });
  }, [isArabic]);

  function keepPlace(content: number) {
    const { left, content: before, frame } = place.current;
    place.current.content = content;
    if (!isArabic) return;
    const hidden = before ? before - left - frame : 0;
    const x = Math.max(0, content - frame - Math.max(0, hidden));
    place.current.left = x;
    if (before && frame) strip.current?.scrollTo({ x, animated: false });
    else strip.current?.scrollToEnd({ animated: false });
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
      onScroll={(event) => {
        place.current.left = event.nativeEvent.contentOffset.x;
      }}
      scrollEventThrottle={32}
    >
      {children}
    </ScrollView>
  );
}
