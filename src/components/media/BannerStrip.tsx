/*
 * Shows banners in a horizontal strip that moves by timer, by swipe and by its dots. The shared
 * state is position, the index of the first banner in view. The timer and the dots set it, and a
 * layout effect then scrolls to the matching offset. A swipe goes the other way: scroll events
 * reach follow, which sets position once they have stopped. Both directions convert through page,
 * because Arabic lays the banners out from the right.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { createStyles, useDirection, useFrame, useIsIdle, useStrings } from '@/components/base';
import { COLORS, grw, IMAGE_SLIDER_ID, type ImageSliderID } from '@/data/constants';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { useDragScroll } from '@/platform/dragScroll';

import { bannerSizes, period, type BannerItem } from './banners';
import { StoredPicture } from './StoredPicture';
import type { Banner } from './types';

type Props = {
  /**
   * The state is not reset when other items arrive; the caller remounts the strip with a new key
   * for that.
   */
  items: BannerItem[];
  timer?: number | null;
  imageSliderID?: ImageSliderID;
  onPress: (banner: Banner) => void;
};

/** Milliseconds without a scroll event that count as the end; not every platform reports a fling's end. */
const REST = 100;
/** Minimum touch target. */
const TOUCH = 44;
/** How far the dots' touch area extends to the sides. */
const SIDE = 30;

export function BannerStrip({ items, timer, imageSliderID, onPress }: Props) {
  const styles = useStyles();
  const { isArabic, row } = useDirection();
  const strings = useStrings();
  const inFront = useIsScreenInFront();
  const { strip, shown } = bannerSizes(imageSliderID, useFrame());
  // Distance between the left edges of neighbouring banners; offsets and snapping are multiples of
  // it.
  const step = shown.width + shown.gap;
  const scroller = useRef<ScrollView>(null);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [position, setPosition] = useState(0);

  // Off-screen banners render later, so that they don't delay the screen.
  const hasTime = useIsIdle();

  // The last scroll position: the remaining banners are all in view there.
  const last = Math.max(0, items.length - shown.count);
  // In Arabic the first banner stands at the right end.
  const page = (index: number) => (isArabic ? last - index : index);
  // With five banners and two in view, last is 3. Position 0 then scrolls to 0 from left to right,
  // but to 3 steps in Arabic, where position 3 is at 0.
  const offset = page(position) * step;

  // Held in state so that contentOffset stays the same object; it gives the initial offset only,
  // and later moves go through scrollTo.
  const [start] = useState({ x: offset, y: 0 });

  useDragScroll(scroller, step);

  const isPlaced = useRef(false);
  useLayoutEffect(() => {
    // The first run jumps without animation, and only if the offset isn't zero. Later runs
    // animate, also back to zero, which is why isPlaced is tested too.
    if (offset || isPlaced.current) scroller.current?.scrollTo({ x: offset, animated: isPlaced.current });
    isPlaced.current = true;
  }, [offset]);

  useEffect(() => {
    // No timer runs while all banners fit in view or another screen is in front.
    if (!last || !inFront) return;
    // After the last position it starts again at 0. Since position is a dependency, a swipe or a
    // dot press that changes it also restarts the full wait.
    const next = setTimeout(() => setPosition(position === last ? 0 : position + 1), period(timer));
    return () => clearTimeout(next);
  }, [position, last, timer, inFront]);

  // A pending rest timer must not set state after the strip has gone.
  useEffect(() => () => clearTimeout(resting.current), []);

  function follow(x: number) {
    // Each scroll event restarts the wait, so position changes only when the strip rests and not
    // at every banner passed.
    clearTimeout(resting.current);
    resting.current = setTimeout(() => {
      // The same function converts back, since last - (last - index) is index again.
      const index = page(Math.round(x / step));
      // Overscrolling can give an index outside the range: with a step of 300, x = -200 rounds to
      // -1 and becomes 0 from left to right, or last + 1 and becomes last in Arabic.
      setPosition(Math.min(last, Math.max(0, index)));
    }, REST);
  }

  // These are plain pictures: they fill their box, can't be pressed and aren't announced as links.
  const isPicture = imageSliderID === IMAGE_SLIDER_ID.GRID_AD_IMAGES;
  // Here the dots stand under the strip, in another colour and without the dark ground.
  const isBelow = imageSliderID === IMAGE_SLIDER_ID.BREVANE_DETAIL_BANNER;

  return (
    <View style={{ width: strip.width, alignSelf: 'center', marginBottom: strip.below }}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        // Without it a swipe moves by the strip's whole width, which is two banners on a tablet.
        snapToInterval={shown.count > 1 ? step : undefined}
        disableIntervalMomentum
        contentOffset={start}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        contentContainerStyle={{ flexDirection: row, gap: shown.gap }}
        testID="banners"
      >
        {items.map(({ image, banner }, index) => (
          <Pressable
            key={index}
            disabled={isPicture || !banner.MobileScreenName}
            accessibilityRole={banner.MobileScreenName && !isPicture ? 'link' : 'image'}
            accessibilityLabel={`${strings.BANNER} ${index + 1}/${items.length}`}
            onPress={() => onPress(banner)}
            style={styles.banner}
          >
            <View style={{ width: shown.width, height: strip.height }}>
              {(hasTime || index < shown.count) && (
                <StoredPicture
                  address={image}
                  fit={isPicture ? 'cover' : 'contain'}
                  style={{ flex: 1, borderRadius: 12 }}
                />
              )}
            </View>
          </Pressable>
        ))}
      </ScrollView>
      {last > 0 && (
        <View
          accessibilityRole="radiogroup"
          accessibilityLabel={strings.BANNER}
          style={[styles.dots, isBelow && styles.dotsBelow]}
        >
          {!isBelow && <View style={styles.ground} />}
          {items.slice(0, last + 1).map((_, index) => (
            <Pressable
              key={index}
              accessibilityRole="radio"
              accessibilityLabel={`${strings.BANNER} ${index + 1}`}
              aria-checked={index === position}
              onPress={() => setPosition(index)}
              style={[styles.dotArea, index === 0 && styles.firstDot, index === last && styles.lastDot]}
            >
              <View
                style={[styles.dot, isBelow && styles.dotBelow, index === position && styles.currentDot]}
              />
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The row of dots is TOUCH high, and taking half of that from bottom puts the dots' centres
 * grw(24) above the strip's lower edge, or grw(11) below it. The ground's insets leave a bar twice
 * grw(8) high around the same centre line. A change to TOUCH or SIDE therefore moves the touch
 * areas without moving the dots against the pictures.
 */
const useStyles = createStyles((d) => ({
  banner: { borderRadius: 12 },
  dots: { position: 'absolute', alignSelf: 'center', bottom: grw(24) - TOUCH / 2, flexDirection: d.row },
  dotsBelow: { bottom: -grw(11) - TOUCH / 2 },
  // Keeps the dots apart from pictures of their own colours.
  ground: {
    position: 'absolute',
    top: TOUCH / 2 - grw(8),
    bottom: TOUCH / 2 - grw(8),
    left: SIDE - grw(3),
    right: SIDE - grw(3),
    borderRadius: grw(8),
    backgroundColor: 'rgba(16,24,40,0.45)',
  },
  // Side by side they share the width; the outer ones reach further out.
  dotArea: { height: TOUCH, justifyContent: 'center', paddingHorizontal: grw(3) },
  firstDot: { [d.isArabic ? 'paddingRight' : 'paddingLeft']: SIDE + grw(3) },
  lastDot: { [d.isArabic ? 'paddingLeft' : 'paddingRight']: SIDE + grw(3) },
  dot: { width: grw(8), height: grw(8), borderRadius: grw(4), backgroundColor: COLORS.WHITE },
  dotBelow: { backgroundColor: COLORS.PRIMARY },
  currentDot: { width: grw(16), backgroundColor: COLORS.RED },
}));
