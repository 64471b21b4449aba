import type { ReactNode } from 'react';
import { Modal } from 'react-native';

import { pressBack } from './hardwareBack';

export type ModalWindowProps = {
  /** The system's way to close what is on top. */
  onBack: () => void;
  /** The system's back reaches the screen below in place of `onBack`. */
  isBackPassing?: boolean;
  label: string;
  children: ReactNode;
};

/** A window of its own above everything, for as long as it is drawn. */
export function ModalWindow({ onBack, isBackPassing, label, children }: ModalWindowProps) {
  return (
    <Modal
      visible
      transparent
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
