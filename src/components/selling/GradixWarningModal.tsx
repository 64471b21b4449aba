/*
 * Explains in a dialog why a listing is held up and offers one of two ways on. An old report leads
 * to booking an inspection or skipping, while the other warnings offer a call to customer support.
 * The dialog doesn't hide itself: it reports through `onClose`, and the opener changes
 * `isVisible`.
 */
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { Icon } from '@/components/icons';
import { COLORS, CONTACT_TARV, GRADIX_MODAL, grw } from '@/data/constants';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';
import type { StringKey } from '@/data/strings';
import { callNumber } from '@/data/utils/share';

/**
 * `onClose` receives true only from the booking button, and only when the user is signed in.
 * Otherwise that button asks for a sign-in and leaves the dialog's state as it is, so booking
 * takes another press afterwards.
 */
type GradixWarningModalProps = {
  isVisible: boolean;
  /** With true the user books an inspection. */
  onClose: (isBooking?: true) => void;
  warningID: (typeof GRADIX_MODAL)[keyof typeof GRADIX_MODAL];
};

/**
 * An entry here is shown with the support call, unless it is the one for the old report.
 */
const TEXTS: Record<number, [title: StringKey, text: StringKey]> = {
  [GRADIX_MODAL.NEED_24HR_REPORT]: ['GRADIX_REPORT_24HOURS', 'FOR_GRADIX_INQUIRIES'],
  [GRADIX_MODAL.ACCOUNT_INACTIVE]: ['ACCOUNT_IS_INACTIVE', 'CONTACT_TARV_TO_ACTIVATE_YOUR_ACCOUNT'],
  [GRADIX_MODAL.OLD_REPORT]: ['REPORT_IS_30_DAYS_OLD', 'PLEASE_BOOK_AN_APPOINTMENT_TO_GET_A_NEW_ONE'],
};

/** Says why a car can't be listed now, and what helps. */
export function GradixWarningModal({ isVisible, onClose, warningID }: GradixWarningModalProps) {
  const styles = useStyles();
  const strings = useStrings();
  const sentNumber = useAppSelector((state) => state.meta.CustomerSupport);
  // The built-in number goes first; the one from the store is used when that is empty. With
  // neither, the button's label is empty.
  const support = CONTACT_TARV.CUSTOMER_SUPPORT || sentNumber;
  // An id without texts is treated as an old report, so the lookup below finds an entry for it
  // too.
  const isOld = !(warningID in TEXTS) || warningID === GRADIX_MODAL.OLD_REPORT;
  const [title, text] = TEXTS[isOld ? GRADIX_MODAL.OLD_REPORT : warningID];
  return (
    <ModalFrame
      isVisible={isVisible}
      onClose={() => onClose()}
      closeOnBackdrop={false}
      title={strings.WARNING}
    >
      <View style={styles.content}>
        <AppText size={16} weight="bold" align="center">
          {strings[title]}
        </AppText>
        <AppText size={14} align="center" color={COLORS.GRAY}>
          {strings[text]}
        </AppText>
        {isOld ? (
          <>
            <AppButton
              kind="main"
              label={strings.BOOK_AN_APPOINTMENT}
              onPress={() => (isSignedIn() ? onClose(true) : askToSignIn({ why: null }))}
            />
            <AppButton kind="quiet" label={strings.SKIP} onPress={() => onClose()} />
          </>
        ) : (
          <AppButton
            kind="secondary"
            label={support ?? ''}
            textStyle={{ writingDirection: 'ltr' }}
            icon={<Icon name="phone" size={18} color={COLORS.WHITE} />}
            onPress={() => callNumber(support)}
          />
        )}
      </View>
    </ModalFrame>
  );
}

const useStyles = createStyles(() => ({
  content: { gap: grw(12), paddingHorizontal: grw(16), paddingBottom: grw(16) },
}));
