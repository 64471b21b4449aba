import { useState, type ReactNode } from 'react';

import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { grh } from '@/data/constants';

import { MessageFrame } from './MessageFrame';

export type ConfirmationDialogProps = {
  isVisible: boolean;
  title: string;
  question: string;
  /** Default: "Confirm". */
  confirmLabel?: string;
  /** If it returns a promise, the dialog is busy until that settles. The caller closes the dialog. */
  onConfirm: () => unknown;
  /** Default: "Cancel". */
  cancelLabel?: string;
  /** Default: `onClose`. */
  onCancel?: () => void;
  /** The cross and the system's back. */
  onClose: () => void;
  /** For callers that track the action themselves. A busy dialog can't be closed. */
  isBusy?: boolean;
  /** Between the question and the buttons. */
  children?: ReactNode;
  /** Under the buttons. */
  renderFooter?: (isBusy: boolean) => ReactNode;
};

/** Asks before an action that deletes or costs something. */
export function ConfirmationDialog({
  isVisible,
  title,
  question,
  onClose,
  ...props
}: ConfirmationDialogProps) {
  const styles = useStyles();
  const strings = useStrings();
  const [isRunning, setRunning] = useState(false);
  const isBusy = !!props.isBusy || isRunning;

  function confirm() {
    const action = props.onConfirm();
    if (!(action instanceof Promise)) return;
    setRunning(true);
    void action.finally(() => setRunning(false));
  }

  return (
    <MessageFrame isVisible={isVisible} isLoading={isBusy} onClose={onClose} title={title} text={question}>
      {props.children}
      <Row justify="space-between" wrap style={styles.buttons}>
        <AppButton
          kind="quiet"
          label={props.cancelLabel ?? strings.CANCEL}
          onPress={props.onCancel ?? onClose}
          disabled={isBusy}
          style={styles.button}
        />
        <AppButton
          kind="main"
          label={props.confirmLabel ?? strings.CONFIRM}
          onPress={confirm}
          isBusy={isBusy}
          style={styles.button}
        />
      </Row>
      {props.renderFooter?.(isBusy)}
    </MessageFrame>
  );
}

const useStyles = createStyles(() => ({
  buttons: { marginTop: grh(16) },
  button: { height: grh(44), width: '48.5%' },
}));
