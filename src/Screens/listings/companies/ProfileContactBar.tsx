/*
 * Shows three buttons in a bar, for calling, WhatsApp and mail, all made by one helper. A button
 * without an address is disabled. A press checks the sign-in at that moment and either hands the
 * address to its handler or asks the guest to sign in, naming the screen to return to.
 */
import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon, type IconName } from '@/components/icons';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grw, type ScreenID } from '@/data/constants';
import type { RouteName } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import type { PublicProfile } from '@/data/types';
import { handleCallNowPress, handleEmailPress, handleWhatsAppPress } from '@/data/utils/share';

type Props = {
  profile: Pick<PublicProfile, 'PhoneNumber' | 'WhatsAppNumber' | 'Email'>;
  /** Where a guest comes back to after the sign-in. */
  screenID: ScreenID;
  screenName: RouteName;
};

/** Calls the company or writes to it; a guest signs in first. */
export function ProfileContactBar({ profile, screenID, screenName }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { bottom } = useSafeArea();
  // WhatsApp falls back to the phone number, also when its own is an empty string, as `||` is
  // used. An empty profile disables all three buttons, which is what `CompanyPage` passes until
  // the real one arrives.
  const { PhoneNumber, WhatsAppNumber, Email } = profile;

  const button = (
    icon: IconName,
    label: string,
    address: string | null | undefined,
    open: (to: string) => void,
  ) => (
    <AppButton
      kind="secondary"
      accessibilityLabel={label}
      disabled={!address}
      onPress={() => {
        // The `!` holds because a null, undefined or empty address has disabled the button.
        if (isSignedIn()) open(address!);
        else askToSignIn({ name: screenName, screenID });
      }}
      vectorIcon={<Icon name={icon} size={22} color={COLORS.WHITE} />}
      style={styles.button}
    />
  );
  return (
    <Row gap={10} style={[styles.bar, { paddingBottom: grw(10) + bottom }]}>
      {button('phone', strings.CALL_NOW, PhoneNumber, handleCallNowPress)}
      {button('whatsapp', strings.WHATSAPP, WhatsAppNumber || PhoneNumber, handleWhatsAppPress)}
      {button('mail', strings.EMAIL, Email, handleEmailPress)}
    </Row>
  );
}

/**
 * The buttons share the width equally. The bottom padding is set in the component, since it
 * depends on the safe area.
 */
const useStyles = createStyles(() => ({
  bar: {
    paddingTop: grw(10),
    paddingHorizontal: grw(16),
    borderTopWidth: 1,
    borderColor: COLORS.LIGHT_GRAY,
    backgroundColor: COLORS.WHITE,
  },
  button: { flex: 1, height: 46 },
}));
