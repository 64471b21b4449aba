/*
 * Asks what to do about a phone number that has no account: go back or go on. It is a plain view;
 * visibility, texts and both actions come from the caller.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalLayer } from '@/components/dialogs/ModalLayer';
import { COLORS, grw } from '@/data/constants';

type Props = {
  isVisible: boolean;
  /**
   * The headline, which also serves as the label of the layer.
   */
  data1: string;
  /** A phone number. */
  data2: string;
  /**
   * Label of the quiet button, which runs cancel.
   */
  text1: string;
  /**
   * Label of the highlighted button, which runs next.
   */
  text2: string;
  /**
   * Also called when the layer itself asks to close, so it must hide the modal.
   */
  cancel: () => void;
  next: () => void;
};

export function NotRegisteredModal({ isVisible, data1, data2, text1, text2, cancel, next }: Props) {
  const s = useStyles();
  return (
    <ModalLayer isVisible={isVisible} onClose={cancel} label={data1} style={s.around}>
      <View style={s.card}>
        <AppText size={16} weight="bold" align="center">
          {data1}
        </AppText>
        <AppText size={18} weight="bold" align="center" color={COLORS.PRIMARY_DARK} style={s.number}>
          {data2}
        </AppText>
        <Row gap={12}>
          <AppButton kind="quiet" placeHolder={text1} onPress={cancel} style={s.button} />
          <AppButton
            kind="secondary"
            backgroundColor={COLORS.SECONDARY}
            placeHolder={text2}
            onPress={next}
            style={s.button}
          />
        </Row>
      </View>
    </ModalLayer>
  );
}

/**
 * The number is forced to run left to right, otherwise a leading plus sign could move to the other
 * end in an Arabic layout.
 */
const useStyles = createStyles(() => ({
  around: { paddingHorizontal: grw(24) },
  card: {
    width: '100%',
    maxWidth: 400,
    alignSelf: 'center',
    padding: grw(20),
    borderRadius: 16,
    backgroundColor: COLORS.WHITE,
  },
  number: { writingDirection: 'ltr', marginTop: 8, marginBottom: 20 },
  button: { flex: 1 },
}));
