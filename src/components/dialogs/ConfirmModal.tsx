import { useState } from 'react';

import { useStrings } from '@/components/base';

import { ConfirmationDialog } from './ConfirmationDialog';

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
  confirmTitle?: string;
  /** Another way out beside the cross; "Cancel" unless given. */
  secondButtonTitle?: string;
  secondSubmit?: Action;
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
  const waitFor = (action?: Action) => () => run(action, setRunning);
  return (
    <ConfirmationDialog
      isVisible
      isLoading={isLoading || isRunning}
      titleText={props.titleText ?? `${heading}!`}
      warningText={title}
      onClose={closeModal}
      firstButtonPlaceholder={props.secondButtonTitle}
      firstButtonPress={props.secondSubmit ? waitFor(props.secondSubmit) : closeModal}
      secondButtonPlaceholder={props.confirmTitle ?? strings.CONFIRM}
      secondButtonPress={waitFor(onDelete)}
    />
  );
}
