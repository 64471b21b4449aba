import { useState, type ReactNode } from 'react';
import { Modal } from 'react-native';

import { pressBack } from './hardwareBack';

export type ModalWindowProps = {
  /** The system's way to close what is on top. */
  onBack: () => void;
  /** The system's back reaches the screen below in place of `onBack`. */
  isBackPassing?: boolean;
  /** Hidden with its content, while another screen covers its own. */
  isHidden?: boolean;
  label: string;
  children: ReactNode;
};

/** How often the window was shown: counts its start and each return from hiding. */
function useTimesShown(isHidden: boolean) {
  const [seen, setSeen] = useState({ isHidden, times: isHidden ? 0 : 1 });
  if (seen.isHidden !== isHidden) setSeen({ isHidden, times: seen.times + (isHidden ? 0 : 1) });
  return seen.times;
}

/**
 * A window of its own above everything. Android closes it when its screen is covered, and shows it
 * when it is mounted or any of its properties changes. So nothing may change while it is hidden:
 * it would lie over the covering screen, invisible, and take all touches.
 */
export function ModalWindow({ onBack, isBackPassing, isHidden = false, children }: ModalWindowProps) {
  const timesShown = useTimesShown(isHidden);
  if (!timesShown) return null;
  return (
    <Modal
      visible
      transparent
      // Changing this prop makes Android show it again.
      testID={`window-${timesShown}`}
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={isBackPassing ? pressBack : onBack}
    >
      {children}
    </Modal>
  );
}
