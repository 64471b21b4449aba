/*
 * Offers the user of a car page two ways to the seller: being called, or calling. It stays hidden
 * until no other layer is open and then remains free to show. The first button goes through
 * useForm, which gives it its busy state, and notifies the seller; the second is left to the
 * parent's onCall. Dismissing the dialog calls onClose without a value, so the parent can tell it
 * from a notified seller.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useDirection, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { useIsLayerOpen } from '@/components/dialogs/openLayers';
import { useForm } from '@/components/forms/useForm';
import { CallIcon } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grw, ROLE_IDS } from '@/data/constants';
import { store } from '@/data/store';
import { showToast } from '@/data/toast';
import type { FinancePopUp, PublicAd } from '@/data/types';

import { tellSellerOfInterest } from '../requests';

type InterestedInCarPopupProps = {
  ad: PublicAd;
  popUp: FinancePopUp;
  /** The seller's. */
  roleID?: number;
  /** Called with true once the seller has been notified. */
  onClose: (isSent?: boolean) => void;
  /**
   * Pressing the call button does nothing else here, so the popup stays open unless the parent
   * closes it.
   */
  onCall: () => void;
};

/** Asks a user who lingers on a car whether the seller may call; waits while another dialog is open. */
export function InterestedInCarPopup(props: InterestedInCarPopupProps) {
  const { ad, popUp, roleID, onClose, onCall } = props;
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const localName = useLocalName();
  const isLayerOpen = useIsLayerOpen();
  const [isFree, setFree] = useState(!isLayerOpen);
  // State is set during render, which React allows as long as a condition stops it: once isFree is
  // true this can't run again. It never returns to false either, so a layer that opens later
  // doesn't hide the popup.
  if (!isFree && !isLayerOpen) setFree(true);

  const form = useForm({
    initial: {},
    async send() {
      // Read at the moment of sending, so it's the user logged in by then. Without one, the empty
      // object leaves UserID undefined instead of throwing.
      const { UserID } = store.getState().login.loginUser ?? {};
      const isSent = await tellSellerOfInterest(ad.PostID, UserID);
      // The message appears only on success.
      if (isSent) showToast(strings.INTERESTED_IN_CAR_MESSAGE_SENT);
      // Closing is handed back as a function instead of being done here, and it passes isSent on,
      // so a failed attempt isn't reported to the parent as a notified seller.
      return () => onClose(isSent);
    },
  });

  // Also names the dialog for screen readers. If it's null or undefined, that name falls back to
  // the word for finance, while the visible heading stays empty.
  const title = localName(popUp.TitleAr, popUp.TitleEn);
  return (
    <ModalFrame
      isVisible={isFree}
      onClose={() => onClose()}
      label={title ?? strings.FINANCE}
      testID="interest-popup"
    >
      {/* Takes the focus itself: it opens unasked, and no button should seem chosen. */}
      <View style={styles.card} tabIndex={-1}>
        <CachedImage uri={popUp.MobileSliderImageEn} baseURL={API.BASE_STORAGE_URL} style={styles.picture} />
        <AppText size={18} weight="extraBold" align="center" accessibilityRole="header">
          {title}
        </AppText>
        <AppText size={14} weight="bold" align="center" color={COLORS.GRAY}>
          {localName(popUp.DescriptionAr, popUp.DescriptionEn)}
        </AppText>
        <AppButton
          kind="secondary"
          backgroundColor={COLORS.PRIMARY_DARK}
          label={strings.I_WOULD_LIKE_TO}
          onPress={form.submit}
          isBusy={form.isBusy}
          style={styles.first}
        />
        <AppButton
          kind="quiet"
          label={roleID === ROLE_IDS.DEALERSHIP ? strings.CALL_DEALER : strings.CALL_SHOWROOM}
          onPress={onCall}
          icon={<CallIcon isArabic={isArabic} stroke={COLORS.BLACK} />}
          iconStyle={styles.icon}
        />
      </View>
    </ModalFrame>
  );
}

/**
 * An outline of width 0 keeps a focus ring from being drawn around the card, which can hold the
 * focus because of its tabIndex.
 */
const useStyles = createStyles(() => ({
  card: {
    gap: grw(8),
    padding: grw(16),
    paddingTop: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  picture: { width: '100%', height: grw(180), borderRadius: grw(12) },
  first: { marginTop: grw(8) },
  icon: { marginHorizontal: grw(8) },
}));
