import { Platform } from 'react-native';

/**
 * For whatever scrolls with a text field in or above it, or renders a dialog that has one: a tap on
 * a button works while the keyboard is up, and on iOS, whose number pads have no key for it, a drag closes it.
 */
export const keyboardScroll = {
  keyboardShouldPersistTaps: 'handled',
  // Browsers would close it at any scroll, also at the one that brings the field into view.
  keyboardDismissMode: Platform.OS === 'ios' ? 'on-drag' : 'none',
} as const;
