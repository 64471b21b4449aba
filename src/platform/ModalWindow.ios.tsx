import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import type { ModalWindowProps } from './ModalWindow';

/**
 * The system's modal windows cannot stand beside each other, nor open while another one closes;
 * an overlay can.
 */
export function ModalWindow({ onBack, label, children }: ModalWindowProps) {
  return (
    <FullWindowOverlay>
      <View
        style={StyleSheet.absoluteFill}
        accessibilityViewIsModal
        accessibilityLabel={label}
        onAccessibilityEscape={onBack}
      >
        {children}
      </View>
    </FullWindowOverlay>
  );
}
