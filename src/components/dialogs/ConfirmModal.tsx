import { useStrings } from '@/components/base';

import { ConfirmationDialog } from './ConfirmationDialog';

export type ConfirmModalProps = {
  /** The question. */
  title?: string;
  /** Shown with "!". */
  heading?: string;
  /** Run by the confirm button. */
  onDelete?: () => void;
  closeModal?: () => void;
  isLoading?: boolean;
};

/** Shown while its caller draws it. */
export function ConfirmModal({
  title = '',
  heading = '',
  onDelete,
  closeModal,
  isLoading,
}: ConfirmModalProps) {
  const strings = useStrings();
  return (
    <ConfirmationDialog
      isVisible
      isLoading={isLoading}
      titleText={`${heading}!`}
      warningText={title}
      onClose={closeModal}
      firstButtonPress={closeModal}
      secondButtonPlaceholder={strings.CONFIRM}
      secondButtonPress={onDelete}
    />
  );
}
