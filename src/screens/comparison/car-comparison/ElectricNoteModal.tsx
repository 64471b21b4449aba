/*
 * Shows one centred paragraph in a titled frame; it keeps no state, so the caller opens it through
 * `isVisible` and has to clear that flag in `onClose` to close it.
 */
import { AppText, useStrings } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { grw } from '@/data/constants';

type Props = { isVisible: boolean; onClose: () => void };

/** Explains that only electric cars can be compared. */
export function ElectricNoteModal({ isVisible, onClose }: Props) {
  const strings = useStrings();
  return (
    <ModalFrame isVisible={isVisible} onClose={onClose} title={strings.ELECTRIC_NOTE}>
      <AppText size={14} align="center" style={{ padding: grw(16), paddingBottom: grw(32) }}>
        {strings.COMPARISON_SERVICE}
      </AppText>
    </ModalFrame>
  );
}
