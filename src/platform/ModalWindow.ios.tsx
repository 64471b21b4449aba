import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { pressBack } from './hardwareBack';
import type { ModalWindowProps } from './ModalWindow';

/**
 * The system's modal windows cannot stand beside each other, nor open while another one closes;
 * an overlay can.
 */
export function ModalWindow({ onBack, isBackPassing, isHidden, label, children }: ModalWindowProps) {
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={!isHidden}>
      <View
        style={[StyleSheet.absoluteFill, isHidden && { display: 'none' }]}
        accessibilityViewIsModal={!isHidden}
        accessibilityLabel={label}
        onAccessibilityEscape={isBackPassing ? pressBack : onBack}
      >
        {children}
      </View>
    </FullWindowOverlay>
  );
}
