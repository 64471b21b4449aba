import { Component, useEffect, useState, type ReactNode } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useFrame } from '@/components/base';
import { ToastHost } from '@/components/feedback/ToastHost';
import { BarRefresh } from '@/components/layout/RefreshButton';
import { COLORS } from '@/data/constants';
import { useIsScreenInFront, useIsScreenLeft } from '@/data/navigation/screenFocus';
import { KeyboardSpace } from '@/platform/KeyboardSpace';
import { ModalWindow } from '@/platform/ModalWindow';

import { onceOpened } from './onceOpened';
import { useOpenLayer } from './openLayers';

export type ModalLayerProps = {
  isVisible?: boolean;
  /** The system's back, the escape key and a tap beside the content (see `closeOnBackdrop`). */
  onClose?: () => void;
  /** While true, the user can't close the layer. */
  isLoading?: boolean;
  /** The system's back goes to the screen below instead of closing the layer. */
  isBackPassing?: boolean;
  /** `full` covers the app's frame, `bottom` rises from its lower edge. */
  position?: 'center' | 'bottom' | 'full';
  /** Default: true for `bottom`, else false. */
  closeOnBackdrop?: boolean;
  backdropColor?: string;
  /** Styles the area around the content. */
  style?: StyleProp<ViewStyle>;
  /** What a screen reader says when the layer opens. */
  label: string;
  testID?: string;
  children?: ReactNode;
};

const OPENING = 200;
const CLOSING = 150;

/** Freezes the content while the layer fades out: callers often clear its data as they close it. */
class Held extends Component<{ isHeld: boolean; children: ReactNode }> {
  shouldComponentUpdate(next: { isHeld: boolean }) {
    return !next.isHeld;
  }
  render() {
    return this.props.children;
  }
}

/** Keeps the layer mounted while it fades out. A timer unmounts it, even if the animation is interrupted. */
function usePresence(isVisible: boolean) {
  const [isDrawn, setDrawn] = useState(isVisible);
  const [progress] = useState(() => new Animated.Value(0));
  if (isVisible && !isDrawn) setDrawn(true);
  useEffect(() => {
    const movement = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: isVisible ? OPENING : CLOSING,
      useNativeDriver: Platform.OS !== 'web',
    });
    movement.start();
    if (isVisible) return;
    const timer = setTimeout(() => setDrawn(false), CLOSING);
    return () => clearTimeout(timer);
  }, [isVisible, progress]);
  return { isDrawn, progress };
}

/**
 * The base of all dialogs, sheets and menus: a backdrop and content over the app. It only shows while its
 * screen is in front. Until that is left (see `useIsScreenLeft`) it stays mounted but hidden, so a form in it
 * keeps its values.
 */
export const ModalLayer = onceOpened(function ModalLayer({
  isVisible: isOpen = false,
  onClose,
  isLoading = false,
  isBackPassing = false,
  position = 'center',
  closeOnBackdrop,
  backdropColor = COLORS.BACKDROP,
  style,
  label,
  testID,
  children,
}: ModalLayerProps) {
  const isInFront = useIsScreenInFront();
  const isVisible = isInFront && isOpen;
  const { isDrawn, progress } = usePresence(isVisible);
  const frame = useFrame();
  useOpenLayer(isDrawn);
  const isLeft = useIsScreenLeft();
  const isKept = isOpen && !isInFront && !isLeft;
  if (!isDrawn && !isKept) return null;

  const close = () => {
    if (isVisible && !isLoading) onClose?.();
  };
  const shift = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [position === 'center' ? 12 : frame.height / 3, 0],
  });
  // The backdrop also covers the side insets; the content stays between them.
  const sides = { width: frame.width + 2 * frame.side, paddingHorizontal: frame.side };
  return (
    <ModalWindow onBack={close} isBackPassing={isBackPassing} isHidden={!isDrawn} label={label}>
      <View style={[styles.frame, sides, { pointerEvents: isVisible ? 'auto' : 'none' }]}>
        <Animated.View
          style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor, opacity: progress }]}
        />
        {(closeOnBackdrop ?? position === 'bottom') && (
          // The cross does the same for screen readers and keyboards.
          <Pressable
            style={StyleSheet.absoluteFill}
            onPress={close}
            accessible={false}
            focusable={false}
            tabIndex={-1}
            aria-hidden
          />
        )}
        <KeyboardSpace style={styles.fill}>
          <Animated.View
            testID={testID}
            style={[
              styles.fill,
              styles[position],
              { opacity: progress, transform: [{ translateY: shift }] },
              style,
            ]}
          >
            <BarRefresh value={undefined}>
              <Held isHeld={!isVisible}>{children}</Held>
            </BarRefresh>
          </Animated.View>
        </KeyboardSpace>
        {/* A hidden dialog leaves the toasts to the screen that covers it. */}
        {isDrawn && <ToastHost />}
      </View>
    </ModalWindow>
  );
});

const styles = StyleSheet.create({
  frame: { flex: 1, alignSelf: 'center', overflow: 'hidden' },
  fill: { flex: 1, pointerEvents: 'box-none' },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  full: {},
});
