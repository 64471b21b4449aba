/*
 * Shows the office's name and address, a link to its map and the contact buttons. The office comes
 * from constants in the reader's language, while the contact details may also come from the store.
 * If the map can't be opened, the rejected promise is swallowed and the page stays as it is.
 */
import { View } from 'react-native';

import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { ContactButtons } from '@/components/profile/ContactButtons';
import { COLORS, CONTACT_TARV, grw, OFFICE } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import { getMapLink } from '@/data/utils/share';
import { openUrl } from '@/platform/openUrl';

/** Where the support team is, and the ways to reach it. */
export function ContactPlace() {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const meta = useAppSelector((state) => state.meta);
  // These constants win over the store's values. They are combined with `||`, so an empty string
  // also falls back to `meta`, which `??` would not do.
  const { CUSTOMER_SUPPORT, WHATSAPP_CUSTOMER_SUPPORT, EMAIL_CUSTOMER_SUPPORT } = CONTACT_TARV;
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
      <ContactButtons
        contact={{
          PhoneNumber: CUSTOMER_SUPPORT || meta.CustomerSupport,
          WhatsAppNumber: WHATSAPP_CUSTOMER_SUPPORT || meta.WhatsAppCustomerSupport,
          Email: EMAIL_CUSTOMER_SUPPORT || meta.EmailCustomerSupport,
        }}
      />
    </View>
  );
}

/**
 * `alignSelf` keeps the map link as wide as its words instead of stretching it across the column,
 * and its vertical padding makes it easier to tap.
 */
const useStyles = createStyles((d) => ({
  place: { gap: grw(4), paddingTop: grw(24), borderTopWidth: 1, borderColor: COLORS.LINE },
  heading: { marginBottom: grw(4) },
  map: { alignSelf: d.alignStart, paddingVertical: 14, textDecorationLine: 'underline' },
}));
