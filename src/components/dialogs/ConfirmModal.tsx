import { useState } from 'react';

import { useStrings } from '@/components/base';

import { ConfirmationDialog, type ConfirmationDialogProps } from './ConfirmationDialog';

/** Something that may take its time; false when it was refused. */
type Action = () => unknown | Promise<unknown>;

type ConfirmModalProps = {
  /** The question. */
  title?: string;
  /** Shown with "!". */
  heading?: string;
  /** In place of the heading, as it is. */
  titleText?: string;
  /** Run by the confirm button. */
  onDelete?: Action;
  confirmLabel?: string;
  /** What the way out beside the cross is called; "Cancel" unless given. */
  cancelLabel?: string;
  danger?: ConfirmationDialogProps['danger'];
  closeModal?: () => void;
  isLoading?: boolean;
};

async function run(action: Action | undefined, setRunning: (isRunning: boolean) => void) {
  setRunning(true);
  try {
    await action?.();
  } finally {
    setRunning(false);
  }
}

/** Shown while its caller draws it. It waits for what it runs; closing it is the caller's. */
export function ConfirmModal({
  title = '',
  heading = '',
  onDelete,
  closeModal,
  isLoading,
  ...props
}: ConfirmModalProps) {
  const strings = useStrings();
  const [isRunning, setRunning] = useState(false);
  return (
    <ConfirmationDialog
      isVisible
      isLoading={isLoading || isRunning}
      titleText={props.titleText ?? `${heading}!`}
      warningText={title}
      onClose={closeModal}
      firstButtonLabel={props.cancelLabel}
      firstButtonPress={closeModal}
      secondButtonLabel={props.confirmLabel ?? strings.CONFIRM}
      secondButtonPress={() => run(onDelete, setRunning)}
      danger={props.danger}
    />
  );
}
