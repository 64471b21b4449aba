/*
 * Shows one of two drawings in a dialog with a close button. It keeps no state of its own: the
 * frame and the button both call `onClose`, and the opener has to turn `isVisible` off.
 */
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { Drawn } from '@/components/icons/Drawn';
import { grw } from '@/data/constants';

import { REGISTRATION_CARD, VIN_PLACE } from './vinPictures';

type VinInfoModalProps = {
  isVisible: boolean;
  /**
   * A press on the backdrop is no way out, as `closeOnBackdrop` is off.
   */
  onClose: () => void;
  /** Shows the registration card instead of the car. */
  isRegistration?: boolean;
};

/** Shows where the chassis number is found. */
export function VinInfoModal({ isVisible, onClose, isRegistration = false }: VinInfoModalProps) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <ModalFrame isVisible={isVisible} onClose={onClose} closeOnBackdrop={false} title={strings.VIN}>
      <View style={styles.content}>
        <Drawn picture={isRegistration ? REGISTRATION_CARD : VIN_PLACE} width={grw(200)} />
        <AppButton kind="secondary" label={strings.CLOSE} onPress={onClose} style={styles.button} />
      </View>
    </ModalFrame>
  );
}

/**
 * The content is centred, which would shrink the button to its label; `alignSelf` stretches it to
 * the full width.
 */
const useStyles = createStyles(() => ({
  content: { alignItems: 'center', gap: grw(16), paddingHorizontal: grw(16), paddingBottom: grw(16) },
  button: { alignSelf: 'stretch' },
}));
