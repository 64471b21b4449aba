/*
 * Shows one message that fades in, waits, fades out and then stops being drawn. An effect runs the
 * animations and a timer for each message, while the state remembers which message is already
 * over. The parent keeps passing the same message after that, so the state is what keeps it from
 * coming back.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { AppText } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import { TOAST_TYPES, type ToastType } from '@/data/toast';

export { TOAST_TYPES };

export type ToastProps = {
  message?: string | null;
  type?: ToastType | (string & {});
  /** Milliseconds fully shown, between fading in and out. */
  duration?: number;
  /** Called once the toast is gone. */
  onHide?: () => void;
};

const looks: Record<string, { background: string; color: string; bottom: number }> = {
  [TOAST_TYPES.SUCCESS]: { background: COLORS.LIGHT_BLACK, color: COLORS.WHITE, bottom: 20 },
  [TOAST_TYPES.ERROR]: { background: COLORS.RED, color: COLORS.WHITE, bottom: 20 },
  [TOAST_TYPES.INFO]: { background: 'blue', color: COLORS.WHITE, bottom: 20 },
  [TOAST_TYPES.ADDED]: { background: '#DFF2BF', color: '#270', bottom: 76 },
};
const unknown = { background: 'gray', color: COLORS.WHITE, bottom: 20 };

const FADE = 500;

/** A toast over the screen that draws it; for one over everything see `showToast`. */
export function Toast({ message, type = TOAST_TYPES.SUCCESS, duration = 1000, onHide }: ToastProps) {
  // isOver counts only for the message stored with it. A different message replaces both during
  // rendering, before anything is drawn with the old answer.
  const [shown, setShown] = useState({ message, isOver: false });
  const [opacity] = useState(() => new Animated.Value(0));
  // The same text may come again after another one or none.
  if (shown.message !== message) setShown({ message, isOver: false });
  // Calls the newest onHide without making it a dependency, so a parent that passes a new function
  // on each render doesn't restart the toast.
  const hide = useEffectEvent(() => onHide?.());

  useEffect(() => {
    if (!message) return;
    const fade = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: FADE,
        easing: Easing.ease,
        useNativeDriver: false,
      });
    fade(1).start();
    let fadingOut: Animated.CompositeAnimation | undefined;
    // The wait starts together with the fade in. With a duration of 1000 the toast is opaque from
    // 500 to 1000 and gone at about 1500.
    const timer = setTimeout(() => {
      fadingOut = fade(0);
      fadingOut.start(({ finished }) => {
        // Stopping an animation also calls this, with finished false. Without the check, a
        // replaced or removed toast would report that it had hidden.
        if (!finished) return;
        setShown({ message, isOver: true });
        hide();
      });
    }, duration);
    // Runs when the message or duration changes and on removal: it cancels the wait, or the fade
    // out if that has begun.
    return () => {
      clearTimeout(timer);
      fadingOut?.stop();
    };
  }, [message, duration, opacity]);

  if (!message || shown.isOver) return null;
  // A type may be any string; one without a look of its own gets the gray one.
  const look = looks[type] ?? unknown;
  return (
    <Animated.View
      accessibilityLiveRegion="polite"
      style={{
        position: 'absolute',
        zIndex: 999,
        left: grw(20),
        right: grw(20),
        bottom: grw(look.bottom),
        paddingHorizontal: grw(12),
        paddingVertical: grw(8),
        borderRadius: grw(12),
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: look.background,
        opacity,
        pointerEvents: 'none',
      }}
    >
      <AppText size={12} align="center" color={look.color}>
        {message}
      </AppText>
    </Animated.View>
  );
}
