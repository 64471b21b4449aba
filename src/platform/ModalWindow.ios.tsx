import { useEffect, type Context } from 'react';
import { Keyboard, ScrollView, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { pressBack } from './hardwareBack';
import type { ModalWindowProps } from './ModalWindow';
import { useIsSystemScreenOpen } from './systemScreen';

// React Native's types lack it.
const { Context: ScrollContext } = ScrollView as unknown as { Context: Context<null> };

/** The page's own gestures, such as a swipe back, are not asked about a finger that moves in the dialog. */
function keepFromPage(event: GestureResponderEvent) {
  event.stopPropagation();
  return false;
}

/**
 * An overlay, not a `Modal`: iOS can't show two modals beside each other or open one while another
 * closes, and a modal would cover the sign-in.
 */
export function ModalWindow({ onBack, isBackPassing, isHidden, label, children }: ModalWindowProps) {
  const isShown = !useIsSystemScreenOpen() && !isHidden;
  // A hidden field would keep the keyboard and take what is typed.
  useEffect(() => {
    if (isHidden) Keyboard.dismiss();
  }, [isHidden]);
  return (
    // As in a `Modal`: neither touches nor lists inside belong to the page that renders the dialog. iOS
    // scrolls nothing inside the view that takes a touch, so that view is outside: the overlay's content
    // hangs in the system's window.
    <View
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={keepFromPage}
      onResponderTerminationRequest={() => false}
      style={styles.outside}
    >
      <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isShown}>
        <View
          // The native views inside stay as they are: a playing video, the editor's text, a scroll position.
          // `display: 'none'` would destroy them.
          collapsable={false}
          style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}
          accessibilityElementsHidden={!isShown}
          accessibilityViewIsModal={isShown}
          accessibilityLabel={label}
          onAccessibilityEscape={isBackPassing ? pressBack : onBack}
        >
          <ScrollContext value={null}>{children}</ScrollContext>
        </View>
      </FullWindowOverlay>
    </View>
  );
}

const styles = StyleSheet.create({
  outside: { position: 'absolute' },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
