/*
 * Draws a message with a single button on top of MessageFrame. The three props that only matter
 * here are taken out, and the rest go to the frame as they came, onClose among them. The button
 * calls that same onClose, so closing is handled by the caller, who has to set isVisible to false.
 */
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon } from '@/components/icons';
import { COLORS, grh, grw } from '@/data/constants';

import { MessageFrame, MessageText } from './MessageFrame';

type Props = {
  isVisible: boolean;
  /** Shows a warning sign above the title. */
  isWarning?: boolean;
  title: string;
  text: string;
  /** A smaller paragraph under the text. */
  detail?: string;
  /** Default: "Continue". */
  buttonLabel?: string;
  onClose: () => void;
};

/** Tells something; its one button closes it. */
export function NoticeDialog({ isWarning, detail, buttonLabel, ...frame }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // Without a warning this is false or undefined instead of an element, and the frame gets that as
  // its picture.
  const sign = isWarning && (
    <View style={styles.sign}>
      <Icon name="warning" size={32} color={COLORS.RED} />
    </View>
  );
  return (
    <MessageFrame {...frame} picture={sign}>
      {!!detail && <MessageText size={13}>{detail}</MessageText>}
      <AppButton
        kind="secondary"
        label={buttonLabel ?? strings.CONTINUE}
        onPress={frame.onClose}
        style={styles.button}
      />
    </MessageFrame>
  );
}

const useStyles = createStyles(() => ({
  sign: { padding: grw(14), borderRadius: grw(32), backgroundColor: '#FDECEA' },
  button: { height: grh(44), marginTop: grh(16) + grh(5) },
}));
