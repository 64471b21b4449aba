/*
 * Shows a thank-you card with a footer that depends on the route's params. After an order the
 * footer holds the parts supplier's contact buttons, with numbers read from the store; otherwise
 * it is one button that goes home or back. Missing params are allowed, as the title and message
 * fall back to the app's own strings.
 */
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon } from '@/components/icons';
import { Screen } from '@/components/layout/Screen';
import { ContactButtons } from '@/components/profile/ContactButtons';
import { COLORS, grw } from '@/data/constants';
import { goBack, replace, type ScreenProps } from '@/data/navigation';
import { endProfileWait } from '@/data/navigation/drafts';
import { useAppSelector } from '@/data/store/hooks';

/**
 * Ends the profile wait before the route is replaced; the button that goes back leaves that wait
 * alone.
 */
function goHome() {
  endProfileWait();
  replace('BottomTabs');
}

/** Confirms that a request was sent, and offers the next step. */
export function SuccessMessageScreen({ route }: ScreenProps<'SuccessMessageScreen'>) {
  // hideHomeButton doesn't remove the button but turns it into the one for further shopping, which
  // goes back. isOrderSuccess is checked first: with both set, the contact appears and
  // hideHomeButton has no effect.
  const { title, message, hideHomeButton, isOrderSuccess } = route.params ?? {};
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Screen
      title={title ?? strings.SUCCESS}
      isArrow
      isNarrow
      style={styles.content}
      footer={
        isOrderSuccess ? (
          <SupplierContact />
        ) : (
          <AppButton
            kind="secondary"
            label={hideHomeButton ? strings.CONTINUE_SHOPPING : strings.BACK_TO_HOME_PAGE}
            onPress={hideHomeButton ? goBack : goHome}
          />
        )
      }
    >
      <View style={styles.card} accessibilityLiveRegion="polite">
        <View style={styles.mark}>
          <Icon name="check" size={40} color={COLORS.WHITE} strokeWidth={2.25} />
        </View>
        <AppText size={22} weight="extraBold" align="center">
          {strings.THANK_YOU}
          {isOrderSuccess && '!'}
        </AppText>
        <AppText size={16} align="center">
          {message ?? strings.REQUEST_SENT_TEXT}
        </AppText>
      </View>
    </Screen>
  );
}

/** The parts supplier's numbers come with the parts shop's own data. */
function SupplierContact() {
  const styles = useStyles();
  const strings = useStrings();
  // Can be absent, and then both numbers are undefined; the enquiry text is shown all the same.
  const meta = useAppSelector((state) => state.parts.partsMeta);
  return (
    <>
      <AppText size={14} align="center" style={styles.enquiry}>
        {strings.FOR_ENQUIRY_CONTACT_ZORVIK}
      </AppText>
      <ContactButtons
        contact={{ PhoneNumber: meta?.ZorvikPhoneNumber, WhatsAppNumber: meta?.ZorvikWhatsAppNumber }}
        isShort
      />
    </>
  );
}

/**
 * The mark is a circle only while its radius, 40, is half its width and height of 80.
 */
const useStyles = createStyles(() => ({
  content: { justifyContent: 'center', padding: grw(16) },
  card: {
    alignItems: 'center',
    gap: grw(12),
    paddingHorizontal: grw(24),
    paddingVertical: grw(40),
    borderRadius: grw(16),
    backgroundColor: COLORS.GREEN_LIGHT,
  },
  mark: {
    width: grw(80),
    height: grw(80),
    marginBottom: grw(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: grw(40),
    backgroundColor: COLORS.GREEN,
  },
  enquiry: { marginBottom: grw(12) },
}));
