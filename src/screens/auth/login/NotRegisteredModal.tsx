/*
 * Shows a phone number in a dialog with two buttons, one to cancel and one to confirm. It keeps no
 * state: the parent opens it through `isVisible` and has to close it in both callbacks. Closing
 * the frame itself counts as cancelling.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { COLORS, grw } from '@/data/constants';

type Props = {
  isVisible: boolean;
  title: string;
  /** A phone number. */
  number: string;
  cancelLabel: string;
  confirmLabel: string;
  onCancel: () => void;
  onConfirm: () => void;
};

export function NotRegisteredModal({
  isVisible,
  title,
  number,
  cancelLabel,
  confirmLabel,
  onCancel,
  onConfirm,
}: Props) {
  const s = useStyles();
  return (
    <ModalFrame isVisible={isVisible} onClose={onCancel} title={title} hidesCross>
      <View style={s.body}>
        <AppText size={18} weight="bold" align="center" color={COLORS.PRIMARY_DARK} style={s.number}>
          {number}
        </AppText>
        <Row gap={12}>
          <AppButton kind="quiet" label={cancelLabel} onPress={onCancel} style={s.button} />
          <AppButton
            kind="secondary"
            backgroundColor={COLORS.PRIMARY_DARK}
            label={confirmLabel}
            onPress={onConfirm}
            style={s.button}
          />
        </Row>
      </View>
    </ModalFrame>
  );
}

/**
 * The number is laid out from left to right in Arabic too, where its plus sign could otherwise end
 * up on the wrong side.
 */
const useStyles = createStyles(() => ({
  body: { padding: grw(20), paddingTop: 0 },
  number: { writingDirection: 'ltr', marginBottom: 20 },
  button: { flex: 1 },
}));
