/*
 * Shows a dialog about missing credit with one button, which closes the dialog and dials the
 * contact number held in the store's meta data. The frame is visible for as long as this component
 * is mounted, so the parent decides when it shows and has to stop rendering it in onClose.
 */
import { View } from 'react-native';

import { AppText, createStyles, useDirection, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { CallIcon } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import { callNumber } from '@/data/utils/share';

/**
 * A missing title falls back to the balance text. An empty string does not, since ?? replaces null
 * and undefined alone.
 */
type LowCreditPopupProps = { onClose: () => void; title?: string };

/** Says whom to call about credit for boosts. */
export function LowCreditPopup({ onClose, title }: LowCreditPopupProps) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  // The Arabic drawing has space around the handset.
  const handset = isArabic ? { width: grw(25), height: grw(24) } : { width: grw(18), height: grw(18) };
  const contact = useAppSelector((state) => state.meta.CreditContact);
  // The number is the one read at the last render, so the call still has it after onClose has made
  // the parent remove the popup.
  function call() {
    onClose();
    callNumber(contact);
  }
  return (
    <ModalFrame isVisible onClose={onClose} title={title ?? strings.NO_CREDIT_IN_BALANCE}>
      <View style={styles.texts}>
        <AppText size={13} color={COLORS.GRAY} align="center">
          {strings.BOOST_CONTACT_TARV_TEAM}
        </AppText>
        <AppButton
          kind="secondary"
          label={strings.CALL_NOW}
          onPress={call}
          icon={<CallIcon isArabic={isArabic} {...handset} />}
          iconStyle={styles.icon}
          style={styles.button}
        />
      </View>
    </ModalFrame>
  );
}

const useStyles = createStyles(() => ({
  texts: { alignItems: 'center', gap: grw(8), padding: grw(20), paddingTop: 0 },
  button: { marginTop: grw(12), paddingHorizontal: grw(28) },
  icon: { marginHorizontal: grw(6) },
}));
