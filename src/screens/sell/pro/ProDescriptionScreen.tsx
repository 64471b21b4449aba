/*
 * Presents the "pro" package: a button that starts it, the reasons for choosing it, the steps it
 * takes and, in the footer, three ways to reach support. The banner and the reasons come from
 * usePackageSliders; the banner goes on to PackageIntro and, through an effect, into the store,
 * where the form finds its picture. The start button and the steps do not wait for that data, so
 * the page can be read and used before it arrives.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { Icon, type IconName } from '@/components/icons';
import { DividerLine } from '@/components/layout/DividerLine';
import { PackageIntro, usePackageSliders } from '@/components/selling/PackageIntro';
import { startPackage } from '@/components/selling/packages';
import { COLORS, CONTACT_TARV, grw } from '@/data/constants';
import { useAppDispatch } from '@/data/store/hooks';
import { setProDescription } from '@/data/store/proPackage';
import { callNumber, openWhatsApp, writeEmail } from '@/data/utils/share';

import { ReasonCards } from './ReasonCards';
import { Steps } from './Steps';

/** Explains how the marketplace sells a car for its owner. */
export function ProDescriptionScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const dispatch = useAppDispatch();
  // The empty default lets the length be read below while the reasons are still undefined. The
  // banner has no default, because undefined is what tells the page that it has yet to arrive.
  const { SlidersData: banner, TarvProSliders: reasons = [] } = usePackageSliders('pro');

  // The form shows another picture of it.
  useEffect(() => {
    // Dispatched from an effect because the store must not be changed while React renders. It runs
    // again when the banner is a different object, and an undefined banner leaves the store as it
    // is.
    if (banner) dispatch(setProDescription(banner));
  }, [banner, dispatch]);

  // One element placed twice, above the reasons and below the steps, so that both buttons keep the
  // same label and action.
  const start = <AppButton kind="main" label={strings.SELL_IT_FOR_ME} onPress={() => startPackage('pro')} />;
  // The empty box depends on the banner and the cards on the list of reasons. The box holds their
  // height until the banner is there, which keeps the steps below from jumping when the cards take
  // its place. With a banner but no reasons, the divider and heading of that part are left out
  // too.
  return (
    <PackageIntro title={strings.PRO_TEXT} banner={banner} footer={<Contacts />}>
      {start}
      {banner === undefined && <View style={styles.reasonsToCome} />}
      {reasons.length > 0 && (
        <>
          <DividerLine style={styles.line} />
          <Heading>{strings.WHY_TARV_PRO}</Heading>
          <ReasonCards reasons={reasons} />
        </>
      )}
      <DividerLine style={styles.line} />
      <Heading>{strings.HOW_DOES_TARV_PRO_WORK}</Heading>
      <Steps />
      {start}
    </PackageIntro>
  );
}

/**
 * The header role lets a screen reader announce the text as a heading and jump from one to the
 * next.
 */
const Heading = ({ children }: { children: string }) => (
  <AppText size={18} weight="extraBold" accessibilityRole="header">
    {children}
  </AppText>
);

function Contacts() {
  const styles = useStyles();
  const strings = useStrings();
  // The button shows an icon without text, so the label is given as its accessibility label;
  // without it a screen reader would have no words for the button. One color serves both the icon
  // and the border.
  const contact = (icon: IconName, color: string, label: string, onPress: AppButtonProps['onPress']) => (
    <AppButton
      kind="quiet"
      accessibilityLabel={label}
      icon={<Icon name={icon} color={color} />}
      borderColor={color}
      onPress={onPress}
      style={styles.contact}
    />
  );
  const { CUSTOMER_SUPPORT, WHATSAPP_CUSTOMER_SUPPORT, EMAIL_CUSTOMER_SUPPORT } = CONTACT_TARV;
  // Each handler is wrapped in an arrow function, so the press event is not handed on and the
  // helper gets just the number or the address.
  return (
    <>
      <AppText size={14} weight="bold" align="center" style={styles.contactTitle}>
        {strings.GET_IN_TOUCH_WITH_US}
      </AppText>
      <Row gap={12}>
        {contact('phone', COLORS.PRIMARY, strings.CALL_NOW, () => callNumber(CUSTOMER_SUPPORT))}
        {contact('whatsapp', COLORS.GREEN_29, strings.WHATSAPP, () =>
          openWhatsApp(WHATSAPP_CUSTOMER_SUPPORT),
        )}
        {contact('mail', COLORS.GREEN_29, strings.EMAIL, () => writeEmail(EMAIL_CUSTOMER_SUPPORT))}
      </Row>
    </>
  );
}

/**
 * With flex 1 the three contact buttons share the width of the row equally, whatever their icons.
 */
const useStyles = createStyles(() => ({
  /** As high as the reasons with their heading. */
  reasonsToCome: { height: grw(228) },
  line: { borderColor: COLORS.LINE },
  contactTitle: { marginBottom: grw(8) },
  contact: { flex: 1, minHeight: grw(44) },
}));
