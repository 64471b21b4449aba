import { useEffect, useRef } from 'react';
import { Modal } from 'react-native';

import { onHardwareBack } from './hardwareBack';
import type { ModalWindowProps } from './ModalWindow';

/** Keeps the focus inside, closes with the escape key and with the browser's back. */
export function ModalWindow({ onBack, label, children }: ModalWindowProps) {
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useEffect(
    () =>
      onHardwareBack(
        () => {
          latest.current();
          return true;
        },
        { overScreens: true },
      ),
    [],
  );
  return (
    <Modal visible transparent animationType="none" accessibilityLabel={label} onRequestClose={onBack}>
      {children}
    </Modal>
  );
}
