import type { ReactNode } from 'react';
import { Modal } from 'react-native';

import { pressBack } from './hardwareBack';

export type ModalWindowProps = {
  /** The system's way to close what is on top. */
  onBack: () => void;
  /** The system's back reaches the screen below in place of `onBack`. */
  isBackPassing?: boolean;
  /** Out of sight with all that stands in it, while another screen covers its own. */
  isHidden?: boolean;
  label: string;
  children: ReactNode;
};

/** A window of its own above everything, for as long as it is drawn. */
export function ModalWindow({ onBack, isBackPassing, isHidden, label, children }: ModalWindowProps) {
  return (
    <Modal
      visible
      transparent
      // Android closes the window once its screen is covered, and opens it again when a property changes.
      testID={isHidden ? 'hidden-window' : undefined}
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      accessibilityLabel={label}
      onRequestClose={isBackPassing ? pressBack : onBack}
    >
      {children}
    </Modal>
  );
}
