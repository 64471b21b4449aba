import { useStrings } from '@/components/base';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';

type Props = { visible?: boolean; closeModal?: (isSure: boolean) => void };

/** Going back to the report begins the listing anew. */
export function DiscardChangesConfirm({ visible = false, closeModal }: Props) {
  const strings = useStrings();
  const stay = () => closeModal?.(false);
  return (
    <ConfirmationDialog
      isVisible={visible}
      title={`${strings.WARNING}!`}
      question={strings.ARE_YOU_SURE_TO_GO_REPORT}
      onConfirm={() => closeModal?.(true)}
      onClose={stay}
    />
  );
}
