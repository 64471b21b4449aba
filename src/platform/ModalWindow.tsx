import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export type ModalWindowProps = {
  /** The system's way to close what is on top. */
  onBack: () => void;
  label?: string;
  children: ReactNode;
};

/** A window of its own above everything, for as long as it is drawn. */
export function ModalWindow({ onBack, label, children }: ModalWindowProps) {
  return (
    <Modal
      visible
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      accessibilityLabel={label}
      onRequestClose={onBack}
    >
      {children}
    </Modal>
  );
}
