import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { Icon } from '@/components/icons';
import { Screen } from '@/components/layout/Screen';
import { COLORS, grh, grw, pxh, pxw } from '@/data/constants';
import { goBack, replace, type ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import { handleCallNowPress, handleWhatsAppPress } from '@/data/utils/share';

/** Confirms a request that was sent, and offers the way on. */
export function SuccessMessageScreen({ route }: ScreenProps<'SuccessMessageScreen'>) {
  const { title, message, hideHomeButton, isOrderSuccess } = route.params ?? {};
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Screen title={title ?? strings.SUCCESS} isArrow style={styles.content}>
      <View style={styles.card} accessibilityLiveRegion="polite">
        <View style={styles.mark}>
          <Icon name="check" size={28} color={COLORS.WHITE} strokeWidth={2.25} />
        </View>
        <AppText size={18} weight="bold" align="center">
          {strings.THANK_YOU}
          {isOrderSuccess && '!'}
        </AppText>
        <AppText size={14} align="center" style={styles.message}>
          {message ?? strings.REQUEST_SENT_TEXT}
        </AppText>
      </View>
      {isOrderSuccess ? (
        <SupplierContact />
      ) : (
        <AppButton
          kind="quiet"
          label={hideHomeButton ? strings.CONTINUE_SHOPPING : strings.BACK_TO_HOME_PAGE}
          onPress={hideHomeButton ? goBack : () => replace('BottomTabs')}
          style={styles.wayOn}
        />
      )}
    </Screen>
  );
}

/** The parts supplier's numbers come with the parts shop's own data. */
function SupplierContact() {
  const styles = useStyles();
  const strings = useStrings();
  const meta = useAppSelector((state) => state.PartsReducer.PartsMeta);
  const phone = meta?.ZorvikPhoneNumber;
  const chat = meta?.ZorvikWhatsAppNumber;
  return (
    <>
      <AppText size={14} align="center" style={styles.enquiry}>
        {strings.FOR_ENQUIRY_CONTACT_ZORVIK}
      </AppText>
      <Row justify="space-between" style={styles.contacts}>
        <ContactButton
          accessibilityLabel={strings.CALL_NOW}
          vectorIcon={<Icon name="phone" color={COLORS.PRIMARY} />}
          borderColor={COLORS.PRIMARY}
          disabled={!phone}
          onPress={() => handleCallNowPress(phone)}
        />
        <ContactButton
          accessibilityLabel={strings.WHATSAPP}
          vectorIcon={<Icon name="whatsapp" color={COLORS.GREEN_29} />}
          borderColor={COLORS.GREEN_29}
          disabled={!chat}
          onPress={() => handleWhatsAppPress(chat)}
        />
      </Row>
    </>
  );
}

function ContactButton(props: AppButtonProps) {
  return <AppButton {...props} backgroundColor={COLORS.WHITE} style={useStyles().contact} />;
}

const useStyles = createStyles(() => ({
  content: { alignItems: 'center', paddingTop: pxh(24) },
  card: {
    width: pxw(266),
    alignItems: 'center',
    gap: grh(8),
    paddingHorizontal: grw(20),
    paddingVertical: grh(24),
    borderRadius: pxw(12),
    backgroundColor: COLORS.GREEN_LIGHT,
  },
  mark: {
    width: grw(52),
    height: grw(52),
    marginBottom: grh(4),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: grw(26),
    backgroundColor: COLORS.GREEN,
  },
  message: { lineHeight: grw(22) },
  enquiry: { width: pxw(266), marginTop: grh(24), marginBottom: grh(16), lineHeight: grw(22) },
  contacts: { width: pxw(266) },
  contact: { width: '47%', height: pxh(44) },
  wayOn: { width: '68%', height: pxh(44), marginTop: grh(24) },
}));
