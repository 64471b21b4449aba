/*
 * Frames a form's fields in a modal with Cancel and Save buttons. The caller owns both the form
 * and the dialog's presence: isVisible is fixed to true, so onClose has to lead to unmounting it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { grw } from '@/data/constants';

type Props = {
  title: string;
  /**
   * Just these two members are asked for, so a form with other fields fits too. Nothing here
   * closes the dialog after a save; whoever provides submit has to do that.
   */
  form: { isBusy: boolean; submit: () => void };
  onClose: () => void;
  /** The fields. */
  children: ReactNode;
};

/** Adds a car model to one of the profile's lists. */
export function AddModelDialog({ title, form, onClose, children }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <ModalFrame isVisible isLoading={form.isBusy} onClose={onClose} title={title}>
      <View style={styles.content}>
        {children}
        <Row gap={12} style={styles.buttons}>
          <AppButton kind="quiet" label={strings.CANCEL} onPress={onClose} style={styles.half} />
          <AppButton
            kind="main"
            label={strings.SAVE}
            isBusy={form.isBusy}
            onPress={form.submit}
            style={styles.half}
          />
        </Row>
      </View>
    </ModalFrame>
  );
}

const useStyles = createStyles(() => ({
  content: { padding: grw(16), paddingTop: 0 },
  half: { flex: 1 },
  buttons: { marginTop: grw(12) },
}));
