/*
 * Collects the photos of the car and, for individuals, of the licence. Two usePhotoSlots sets
 * handle the uploads, and save copies what they have stored into the ad's draft. Going forward
 * needs the required car photos and no failed or running upload, while going back or leaving saves
 * without these checks. The rearranging dialog and the advice lie over the page.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { Icon } from '@/components/icons';
import { PhotoSlotGrid } from '@/components/photos/PhotoSlotGrid';
import { RearrangePhotosModal } from '@/components/photos/RearrangePhotosModal';
import { COLORS, grw, ROLL_IDS } from '@/data/constants';
import { usePhotoSlots } from '@/data/media/usePhotoSlots';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setAdviceNote, updateEcoPackageData } from '@/data/store/EcoPackageReducer';
import { useAppSelector } from '@/data/store/hooks';
import { CustomToast } from '@/data/toast';

import { EcoStep } from '../EcoStep';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { adPhotos } from './adPhotos';
import { CAR_TILES, LICENCE_TILES, photoDraft } from './imageList';

/** Step 2 of a free ad: its photos. */
export function EcoGalleryFormScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const role = useAppSelector((state) => state.loginReducer.loginUser?.RoleID);
  // Uploads are handed in from adPhotos() and not created here, so they are not tied to this
  // component's state. hasMore is set for the car alone.
  const photos = usePhotoSlots({ tiles: CAR_TILES, hasMore: true, uploads: adPhotos().car });
  // Hooks can't be called conditionally, so the licence slots exist for every role, though only
  // individuals see their grid.
  const licence = usePhotoSlots({ tiles: LICENCE_TILES, uploads: adPhotos().licence });
  const [isTried, setTried] = useState(false);
  const [isArranging, setArranging] = useState(false);
  // The required tiles are taken from the front of the slots, so they must come before the extra
  // ones. With four tiles, for example, slots 0 to 3 would count and a fifth photo would be
  // optional.
  const required = photos.slots.slice(0, CAR_TILES.length);
  // This asks for stored photos, which is stricter than the test in goOn for a photo being there
  // at all. Rearranging is offered once it holds.
  const isComplete = required.every(({ photo }) => photo?.stored);

  const save = () =>
    void store.dispatch(updateEcoPackageData(photoDraft(photos.stored, licence.stored, strings)));

  function goOn() {
    // Licence rows are included: a missing licence photo stops nobody, but one that failed or is
    // still uploading does.
    const rows = [...photos.rows, ...licence.rows];
    const problem = rows.find((row) => row.problem)?.problem;
    // The order decides which message appears. Missing photos come first, then a failed upload,
    // then those still running, so one toast is shown per press.
    if (required.some(({ photo }) => !photo)) {
      // From now on the grid gets inputError, which it doesn't have before the first attempt to go
      // on.
      setTried(true);
      return CustomToast(strings.UPLOAD_REQUIRED_IMAGE);
    }
    if (problem) return CustomToast(strings[problem]);
    if (photos.isBusy || licence.isBusy) return CustomToast(strings.PHOTOS_ON_THEIR_WAY);
    // Saved after the checks, so the draft gets the stored photos before the next step opens.
    save();
    navigate('EcoOptionsForm');
  }

  function goBack() {
    // An unfinished gallery is saved too, so the photos stored so far stay in the draft.
    save();
    navigate('EcoDetailForm');
  }

  return (
    <EcoStep
      step={2}
      changeStep={(step) => (step === 1 ? goBack() : goOn())}
      onLeave={save}
      footer={
        <Row gap={12}>
          <AppButton kind="quiet" placeHolder={strings.PREVIOUS} onPress={goBack} style={styles.button} />
          <AppButton kind="main" placeHolder={strings.NEXT} onPress={goOn} style={styles.button} />
        </Row>
      }
      overlay={
        <>
          <RearrangePhotosModal
            photos={photos}
            isVisible={isArranging}
            closeModal={() => setArranging(false)}
          />
          <Advice />
        </>
      }
    >
      <SectionTitle icon="camera" text={strings.PHOTO_S} hint={strings.IMAGES_30_ALLOWED.trim()} />
      <AppText size={12} color={COLORS.TARV_RED} style={styles.notice}>
        {strings.AD_WONT_BE_PUBLISH}
      </AppText>
      <PhotoSlotGrid photos={photos} color={COLORS.AI_COLOR} inputError={isTried} />
      {isComplete && (
        <Pressable
          accessibilityRole="button"
          onPress={() => setArranging(true)}
          style={({ pressed }) => [styles.arrange, pressed && styles.pressed]}
        >
          <Icon name="sort" size={20} color={COLORS.PRIMARY} />
          <AppText size={14} weight="bold" color={COLORS.PRIMARY}>
            {strings.REARRANGE_PHOTOS}
          </AppText>
        </Pressable>
      )}
      {Number(role) === ROLL_IDS.INDIVIDUAL && (
        <View style={styles.licence}>
          <SectionTitle icon="card" text={strings.UPLOAD_VEHICLE_LICENSE} hint={`(${strings.OPTIONAL})`} />
          <PhotoSlotGrid photos={licence} columns={2} color={COLORS.AI_COLOR} />
        </View>
      )}
    </EcoStep>
  );
}

/** Shown once for each new ad. */
function Advice() {
  const strings = useStrings();
  // The flag lives in the store and not in this component, so the advice stays closed when the
  // screen is mounted again. Both the button and a dismissal clear it.
  const isVisible = useAppSelector((state) => state.EcoPackageReducer.showAdviceNote);
  const close = () => void store.dispatch(setAdviceNote(false));
  return (
    <ConfirmationDialog
      isVisible={isVisible}
      onClose={close}
      titleText={`${strings.SELECT_IMAGES_TITLE}!`}
      warningText={strings.SELECT_IMAGES_DESCRIPTION}
      stationWarningLogo
      isShowSecondButton={false}
      firstButtonPlaceholder={strings.CONTINUE_}
      firstButtonPress={close}
      firstButtonBgColor={COLORS.PRIMARY}
      firstButtonTextColor={COLORS.WHITE}
    />
  );
}

/**
 * Both footer buttons have flex 1 and so share the width equally. The minimum height of 48 keeps
 * the rearrange button easy to press, though its icon is just 20 high.
 */
const useStyles = createStyles((d) => ({
  button: { flex: 1 },
  notice: { marginBottom: grw(12) },
  arrange: {
    flexDirection: d.row,
    alignItems: 'center',
    alignSelf: d.alignStart,
    gap: grw(8),
    minHeight: 48,
  },
  pressed: { opacity: 0.7 },
  licence: { marginTop: grw(8) },
}));
