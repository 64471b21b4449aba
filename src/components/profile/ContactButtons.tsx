/*
 * Draws up to three buttons, for a call, WhatsApp and an email, through one helper. The address
 * and isShort decide whether a button is hidden, disabled or ready. mayOpen is asked at the press
 * and not while drawing, so the caller's answer is a current one.
 */
import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon, type IconName } from '@/components/icons';
import { COLORS } from '@/data/constants';
import { callNumber, openWhatsApp, writeEmail } from '@/data/utils/share';

export type Contact = { PhoneNumber?: string | null; WhatsAppNumber?: string | null; Email?: string | null };

type Props = {
  contact: Contact;
  /** Hides the buttons without a number or address; otherwise they are disabled. */
  isShort?: boolean;
  /** Called on a press: return false to block it. */
  mayOpen?: () => boolean;
};

/** Buttons to call or message somebody. */
export function ContactButtons({ contact, isShort, mayOpen = () => true }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { PhoneNumber, WhatsAppNumber, Email } = contact;

  // Gives false for a hidden button, which React skips. The `!` on the address holds because a
  // button without one is disabled. WhatsApp falls back to the phone number, except in the short
  // form, where the button is left out instead.
  const button = (
    icon: IconName,
    label: string,
    address: string | null | undefined,
    open: (to: string) => void,
  ) =>
    !(isShort && !address) && (
      <AppButton
        kind="secondary"
        accessibilityLabel={label}
        disabled={!address}
        onPress={() => mayOpen() && open(address!)}
        icon={<Icon name={icon} size={22} color={COLORS.WHITE} />}
        style={styles.button}
      />
    );
  return (
    <Row gap={10}>
      {button('phone', strings.CALL_NOW, PhoneNumber, callNumber)}
      {button('whatsapp', strings.WHATSAPP, WhatsAppNumber || (isShort ? null : PhoneNumber), openWhatsApp)}
      {button('mail', strings.EMAIL, Email, writeEmail)}
    </Row>
  );
}

const useStyles = createStyles(() => ({ button: { flex: 1, height: 46 } }));
