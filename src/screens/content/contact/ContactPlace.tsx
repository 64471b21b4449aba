import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings, useLocalName } from '@/components/base';
import { Icon, type IconName } from '@/components/icons';
import { COLORS, CONTACT_TARV, grw, OFFICE } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import { getMapLink, handleCallNowPress, handleEmailPress, handleWhatsAppPress } from '@/data/utils/share';
import { openUrl } from '@/platform/openUrl';

/** Where the support team is, and the ways to reach it. */
export function ContactPlace() {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const meta = useAppSelector((state) => state.mobileMetaReducer);
  const { CUSTOMER_SUPPORT, WHATSAPP_CUSTOMER_SUPPORT, EMAIL_CUSTOMER_SUPPORT } = CONTACT_TARV;

  const button = (icon: IconName, label: string, open: () => void) => (
    <Pressable
      onPress={open}
      accessibilityRole="button"
      accessibilityLabel={label}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name={icon} size={24} color={COLORS.PRIMARY} />
    </Pressable>
  );
  return (
    <View style={styles.place}>
      <AppText size={18} weight="extraBold" accessibilityRole="header" style={styles.heading}>
        {strings.LOCATION}
      </AppText>
      <AppText size={14} weight="bold">
        {localName(OFFICE.NAME_AR, OFFICE.NAME_EN)}
      </AppText>
      <AppText size={14} color={COLORS.GRAY}>
        {localName(OFFICE.ADDRESS_AR, OFFICE.ADDRESS_EN)}
      </AppText>
      <AppText
        size={14}
        weight="bold"
        color={COLORS.PRIMARY}
        accessibilityRole="link"
        onPress={() => void openUrl(getMapLink(OFFICE.MAP)).catch(() => {})}
        style={styles.map}
      >
        {strings.VIEW_LOCATION}
      </AppText>
      <Row gap={16} justify="center">
        {button('phone', strings.CALL_NOW, () =>
          handleCallNowPress(CUSTOMER_SUPPORT || meta.CustomerSupport),
        )}
        {button('whatsapp', strings.WHATSAPP, () =>
          handleWhatsAppPress(WHATSAPP_CUSTOMER_SUPPORT || meta.WhatsAppCustomerSupport),
        )}
        {button('mail', strings.EMAIL, () =>
          handleEmailPress(EMAIL_CUSTOMER_SUPPORT || meta.EmailCustomerSupport),
        )}
      </Row>
    </View>
  );
}

const useStyles = createStyles((d) => ({
  place: { gap: grw(4), paddingTop: grw(24), borderTopWidth: 1, borderColor: COLORS.LINE },
  heading: { marginBottom: grw(4) },
  map: { alignSelf: d.alignStart, paddingVertical: grw(12), textDecorationLine: 'underline' },
  button: {
    width: grw(56),
    height: grw(56),
    borderRadius: grw(28),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
  pressed: { opacity: 0.6 },
}));
