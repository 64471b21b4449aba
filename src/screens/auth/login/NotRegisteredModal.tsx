import { View } from 'react-native';

import { AppText, createStyles, Row } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { COLORS, grw } from '@/data/constants';

type Props = {
  isVisible: boolean;
  data1: string;
  /** A phone number. */
  data2: string;
  text1: string;
  text2: string;
  cancel: () => void;
  next: () => void;
};

export function NotRegisteredModal({ isVisible, data1, data2, text1, text2, cancel, next }: Props) {
  const s = useStyles();
  return (
    <ModalFrame isVisible={isVisible} onClose={cancel} title={data1} hideCross>
      <View style={s.body}>
        <AppText size={18} weight="bold" align="center" color={COLORS.PRIMARY_DARK} style={s.number}>
          {data2}
        </AppText>
        <Row gap={12}>
          <AppButton kind="quiet" label={text1} onPress={cancel} style={s.button} />
          <AppButton
            kind="secondary"
            backgroundColor={COLORS.PRIMARY_DARK}
            label={text2}
            onPress={next}
            style={s.button}
          />
        </Row>
      </View>
    </ModalFrame>
  );
}

const useStyles = createStyles(() => ({
  body: { padding: grw(20), paddingTop: 0 },
  number: { writingDirection: 'ltr', marginBottom: 20 },
  button: { flex: 1 },
}));
