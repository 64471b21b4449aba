import { useEffect, useEffectEvent } from 'react';
import { Modal } from 'react-native';

import { onHardwareBack, pressBack } from './hardwareBack';
import type { ModalWindowProps } from './ModalWindow';

/** Keeps the focus inside, closes with the escape key and with the browser's back. */
export function ModalWindow({ onBack, isBackPassing, label, children }: ModalWindowProps) {
  const answer = useEffectEvent(() => {
    if (!isBackPassing) onBack();
    return !isBackPassing;
  });
  useEffect(() => onHardwareBack(() => answer(), { overScreens: true }), []);
  return (
    <Modal
      visible
      transparent
      animationType="none"
      accessibilityLabel={label}
      onRequestClose={isBackPassing ? pressBack : onBack}
    >
      {children}
    </Modal>
  );
}
