/*
 * Shows the last step of a free ad, where the seller writes notes and publishes. Pressing publish
 * asks a visitor to sign in and a signed-in user to confirm a phone number; the modal's result
 * then starts the sending. One stage value decides which of modal, loader and failure text is
 * visible. The notes go straight to the store, so publishAd gets only the phone number from here.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingModal } from '@/components/dialogs/Loading';
import { HtmlContentView } from '@/components/html/HtmlContentView';
import { RichTextEditorModal } from '@/components/html/RichTextEditorModal';
import {
  PhoneVerificationModal,
  type PhoneVerificationResult,
} from '@/components/verification/PhoneVerificationModal';
import { COLORS, grw } from '@/data/constants';
import { selectCountryObject, slicedynamicNumber } from '@/data/filters';
import { OWN_PROFILES } from '@/data/api/services/signInReturn';
import { finishFlow, navigate } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { clearEcoPackageData, updateEcoPackageData } from '@/data/store/EcoPackageReducer';
import { useAppSelector } from '@/data/store/hooks';
import { CustomToast } from '@/data/toast';
import type { Country } from '@/data/types';
import { checkIsEmpty } from '@/data/utils/values';

import { forgetPhotos } from '../gallery/adPhotos';
import { EcoStep } from '../EcoStep';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { publishAd } from './publishAd';

type Phone = { phoneNumber?: string | null; country?: Country | null };
/**
 * A press moves 'idle' to 'confirming'. Both 'idle' and 'failed' leave the publish button enabled,
 * so a failed ad can be sent again through a new confirmation.
 */
type Stage = 'idle' | 'confirming' | 'publishing' | 'failed';

/** Step 3 of a free ad: the seller's own words, and its publishing. */
export function EcoOptionsFormScreen() {
  const strings = useStrings();
  const styles = useStyles();
  const isArabic = useIsArabic();
  const user = useAppSelector((state) => state.loginReducer.loginUser);
  const [stage, setStage] = useState<Stage>('idle');
  // Built on the first render only; later changes come from the phone modal through setPhone.
  const [phone, setPhone] = useState<Phone>(() => ({
    phoneNumber: checkIsEmpty(user?.PhoneNumber) ? '' : user?.PhoneNumber,
    country: selectCountryObject(user?.PhoneNumber),
  }));

  async function publish({
    isNewPhoneNumberVerified,
    isPhoneModalClosedFromCross,
    phone: number,
  }: PhoneVerificationResult) {
    // closeModal is the one report from the modal, so dismissal must be told apart from success.
    // Anything but a verified number returns to 'idle' with the draft untouched.
    if (!isNewPhoneNumberVerified || isPhoneModalClosedFromCross) return setStage('idle');
    setStage('publishing');
    // The number from the modal wins over the one held in state. An empty string is not replaced,
    // since ?? passes over only null and undefined.
    const isPublished = await publishAd(number ?? phone.phoneNumber ?? '');
    if (!isPublished) return setStage('failed');
    CustomToast(strings.AD_POSTED_SUCCESSFULLY);
    // Clearing waits for success, because a new attempt after a failure needs the draft and the
    // photos. forgetPhotos pauses both upload queues and swaps in fresh ones.
    store.dispatch(clearEcoPackageData());
    forgetPhotos();
    // A RoleID without an entry falls back: undefined becomes NaN, the lookup finds nothing, and
    // ?? picks 'IndividualProfile'. The stage stays 'publishing', so the button is still disabled
    // while the flow closes.
    finishFlow('EcoDescription', OWN_PROFILES[Number(user?.RoleID)] ?? 'IndividualProfile', {
      isFromPackages: 1,
    });
  }

  return (
    <EcoStep
      step={3}
      changeStep={(step) => navigate(step === 1 ? 'EcoDetailForm' : 'EcoGalleryForm')}
      footer={
        <>
          {stage === 'failed' && (
            <AppText
              size={13}
              align="center"
              color={COLORS.TARV_RED}
              accessibilityLiveRegion="polite"
              style={styles.failure}
            >
              {strings.AD_NOT_PUBLISHED_YET}
            </AppText>
          )}
          <Row gap={12}>
            <AppButton
              kind="quiet"
              placeHolder={strings.PREVIOUS}
              onPress={() => navigate('EcoGalleryForm')}
              style={styles.button}
            />
            <AppButton
              kind="main"
              placeHolder={strings.PUBLISH}
              disabled={stage === 'confirming' || stage === 'publishing'}
              onPress={() =>
                isSignedIn() ? setStage('confirming') : askToSignIn({ name: 'EcoOptionsForm' })
              }
              style={styles.button}
            />
          </Row>
        </>
      }
      overlay={
        <>
          {user?.UserID && (
            <PhoneVerificationModal<Phone>
              visible={stage === 'confirming'}
              closeModal={(result) => void publish(result)}
              phoneValue={slicedynamicNumber(phone.phoneNumber)}
              country={phone.country}
              UserID={user.UserID}
              RoleID={Number(user.RoleID)}
              locale={isArabic ? 'ar' : 'en'}
              isArabic={isArabic}
              IsAIPost
              setState={setPhone}
            />
          )}
          <LoadingModal showLoadingModal={stage === 'publishing'} />
        </>
      }
    >
      <SectionTitle icon="edit" text={strings.TELL_US_ABOUT_YOUR_CAR} />
      <Notes />
    </EcoStep>
  );
}

/**
 * Shows the notes as a preview that opens the editor when pressed. Saved HTML goes into the store
 * and comes back through the selector, so no copy is kept here. The rendered HTML takes no pointer
 * events, otherwise it could catch the touch meant for the Pressable.
 */
function Notes() {
  const styles = useStyles();
  const strings = useStrings();
  const notes = useAppSelector((state) => state.EcoPackageReducer.ecoObject.notes);
  const [isEditing, setEditing] = useState(false);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={strings.NOTE_S}
        onPress={() => setEditing(true)}
        style={({ pressed }) => [styles.notes, !notes && styles.empty, pressed && styles.pressed]}
      >
        {notes ? (
          <View pointerEvents="none">
            <HtmlContentView source={notes} />
          </View>
        ) : (
          <AppText size={14} color={COLORS.GRAY} style={styles.placeholder}>
            {strings.NOTE_S}
          </AppText>
        )}
      </Pressable>
      <RichTextEditorModal
        isVisible={isEditing}
        htmlContent={notes}
        IsAIPost
        onSave={(html) => void store.dispatch(updateEcoPackageData({ notes: html }))}
        onClose={() => setEditing(false)}
      />
    </>
  );
}

/**
 * minHeight leaves an area to press while there are no notes; the border is for that empty state
 * only.
 */
const useStyles = createStyles(() => ({
  button: { flex: 1 },
  failure: { marginBottom: grw(10) },
  notes: { minHeight: grw(200) },
  empty: { borderWidth: 1, borderColor: COLORS.GRAY_C3C4, borderRadius: 12 },
  placeholder: { padding: grw(12) },
  pressed: { backgroundColor: COLORS.SMOKE_WHITE },
}));
