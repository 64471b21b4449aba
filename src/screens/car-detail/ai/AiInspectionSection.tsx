/*
 * Shows the AI inspection in two tabs, an explanation and the result, with an invitation to book
 * an inspection above them. The selected tab is local state and starts on the result, which
 * AiResult draws from the props handed through. The report itself is loaded elsewhere and arrives
 * with its loading state and a reload function. The invitation opens the booking and logs the
 * visit.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { bookingCar, openBooking } from '@/components/report/booking';
import { InspectionInvitation } from '@/components/report/InspectionInvitation';
import { logCustomEvent } from '@/data/analytics';
import { COLORS, EVENT_NAMES, grw } from '@/data/constants';
import { ROUTES } from '@/data/navigation/routes';
import { useAppSelector } from '@/data/store/hooks';
import type { AiReport, PagePicture, PublicAd, ReportScore, SellerProfile } from '@/data/types';

import type { CarExtras } from '../useCarExtras';
import { AiResult, TabTitle } from './AiResult';
import { AboutAiIllustration, AboutAiTabIcon, AiDetailsTabIcon } from './drawings';

export type AiInspectionSectionProps = {
  /** The findings; empty when no damage was found, and until the report has loaded. */
  aiScores: ReportScore[];
  /** Empty until the report has loaded. */
  damageReport: AiReport['CaseDamageReport'];
  /**
   * Loading state of the report. It is needed beside aiScores, because an empty list alone can't
   * tell "no damage" from "not loaded".
   */
  damage: CarExtras['damage'];
  /**
   * Handed to the retry button that AiResult shows after a failed load.
   */
  reload: () => void;
  ad: PublicAd;
  vehicleTypeID?: number;
  seller: SellerProfile;
  /** The ad's first picture. */
  adImage: PagePicture | null;
};

/**
 * Local tab ids, used for the state and as React keys; they have to differ from each other.
 */
const ABOUT = 1;
const RESULT = 2;

/** The result of the AI's photo inspection. */
export function AiInspectionSection(props: AiInspectionSectionProps) {
  const { ad, seller, damageReport } = props;
  const styles = useStyles();
  const strings = useStrings();
  // Compared with the seller's UserID to hide the invitation from the car's own seller. A viewer
  // who isn't logged in has undefined here and sees it for seller 7, but not for a seller without
  // a UserID, since the two undefined values are equal.
  const viewerID = useAppSelector((state) => state.login.loginUser?.UserID);
  const [tab, setTab] = useState(RESULT);

  // Icon is capitalised because JSX takes a lower-case tag for a built-in element, not for a
  // variable.
  const tabs = [
    { id: ABOUT, title: strings.ABOUT_AI, Icon: AboutAiTabIcon },
    { id: RESULT, title: strings.AI_INSPECTION_DETAILS, Icon: AiDetailsTabIcon },
  ];
  // damageReport is passed again after the spread because the check before it narrows the type to
  // the non-empty one that AiResult requires; the spread alone would still carry the optional
  // type.
  return (
    <View style={styles.section}>
      {viewerID !== seller.UserID && <Invitation ad={ad} />}
      <View style={styles.tabs} accessibilityRole="tablist">
        {tabs.map(({ id, title, Icon }) => (
          <Pressable
            key={id}
            onPress={() => setTab(id)}
            accessibilityRole="tab"
            aria-selected={id === tab}
            style={[styles.tab, id === tab && styles.selected]}
          >
            <Icon width={grw(28)} height={grw(28)} />
            <AppText size={12} weight="bold" numberOfLines={2} style={styles.tabText}>
              {title}
            </AppText>
          </Pressable>
        ))}
      </View>
      {tab === ABOUT && (
        <View style={styles.about}>
          <TabTitle icon={<AboutAiTabIcon />} title={strings.ABOUT_AI} />
          <AppText size={14} align="center" color={COLORS.GRAY} style={styles.aboutText}>
            {strings.ABOUT_AI_DESCRIPTION}
          </AppText>
          <AboutAiIllustration />
        </View>
      )}
      {tab === RESULT && damageReport && <AiResult {...props} damageReport={damageReport} />}
    </View>
  );
}

/**
 * Reads the seller from the ad itself, so it works without the section's seller prop, and copes
 * with a missing profile.
 */
function Invitation({ ad }: { ad: PublicAd }) {
  const strings = useStrings();
  const seller = ad.AdUserProfile;
  function book() {
    // The model codes come after the spread, so they replace any values of the same name from
    // bookingCar.
    const hasOpened = openBooking({
      ...bookingCar(ad, seller, seller?.FirstName),
      modelCode: ad.ModelCode,
      modelArabicCode: ad.ModelArabicCode,
    });
    // A booking that didn't open must not be counted as a visit to the booking screen.
    if (!hasOpened) return;
    void logCustomEvent(EVENT_NAMES.screen_navigation, {
      PostID: String(ad.PostID),
      ScreenName: ROUTES.BookAnAppointment.reportedAs,
    });
  }
  return (
    <InspectionInvitation color={COLORS.AI_COLOR_DARK} onBook={book}>
      <AppText size={13} weight="bold" align="center">
        {strings.AI_TARV_AI_DESCRIPTION}
      </AppText>
    </InspectionInvitation>
  );
}

/**
 * Unselected tabs have a transparent border of the same width, so selecting one changes colours
 * without moving the icon and text.
 */
const useStyles = createStyles((d) => ({
  section: { gap: grw(16), marginHorizontal: grw(16) },
  tabs: { flexDirection: d.row, borderRadius: grw(12), overflow: 'hidden' },
  tab: {
    flex: 1,
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(8),
    minHeight: grw(56),
    padding: grw(8),
    borderBottomWidth: 2.5,
    borderColor: 'transparent',
    backgroundColor: COLORS.GRAY_F5,
  },
  selected: { borderColor: COLORS.AI_COLOR, backgroundColor: COLORS.AI_COLOR_LIGHT },
  tabText: { flex: 1 },
  about: { alignItems: 'center', gap: grw(12) },
  aboutText: { marginHorizontal: grw(34) },
}));
