/*
 * Asks before the user leaves for the report and gives the answer through onClose, true for
 * confirmed and false for closed; the caller owns isVisible and has to hide the dialog itself.
 */
import { useStrings } from '@/components/base';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';

type Props = { isVisible?: boolean; onClose?: (isSure: boolean) => void };

/** Going back to the report begins the listing anew. */
export function DiscardChangesConfirm({ isVisible = false, onClose }: Props) {
  const strings = useStrings();
  const stay = () => onClose?.(false);
  return (
    <ConfirmationDialog
      isVisible={isVisible}
      title={`${strings.WARNING}!`}
      question={strings.ARE_YOU_SURE_TO_GO_REPORT}
      onConfirm={() => onClose?.(true)}
      onClose={stay}
    />
  );
}
