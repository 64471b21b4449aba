/*
 * Shows the notes step of a listing and saves the ad from it, either published or as a draft.
 * Edits to the notes and the contact go into the draft in the store, from which the screen reads
 * them back. Both buttons give publish a function made by save, which sends the ad through saveAd.
 * After a normal save it returns a call of finish, so clearing the draft and leaving the flow are
 * left to publish.
 */
import { createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { NotesField } from '@/components/selling/publish/NotesField';
import { NotSavedNotice } from '@/components/selling/publish/NotSavedNotice';
import { usePublishing } from '@/components/selling/publish/usePublishing';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { OWN_PROFILES } from '@/data/api/services/signInReturn';
import { grw } from '@/data/constants';
import { finishFlow, navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { clearFormerAd, clearGradixDraft, refreshPost, updateGradixDraft } from '@/data/store/gradixListing';
import { showToast } from '@/data/toast';

import { useDraft, useListing } from '../listing';
import { ListingStep } from '../ListingStep';
import { listingPhotoRows } from '../photos/listingPhotos';
import { noteSavedAd, saveAd } from '../saving/saveAd';

/** The last step of a listing: the seller's own words, the number to call, and its saving. */
export function GradixCarNotesScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const { isAi, isEdit, source } = useListing();
  const { carNotes, contact, formerAd } = useDraft();
  /** The server has the car's ad already; saving changes it. */
  const isRenewal = formerAd?.PostID != null;
  // Notes the seller has emptied stay empty, because ?? passes over null and undefined only. An
  // empty description of the source does fall through to the former ad's.
  const notes = carNotes ?? (source?.Description || formerAd?.Description || '');
  const { publish, isBusy, hasFailed, overlay } = usePublishing({
    step: 'GradixCarNotes',
    contact,
    onContact: (value) => store.dispatch(updateGradixDraft({ contact: value })),
    adNumber: isEdit ? source?.ContactPhoneNumber : undefined,
    photos: listingPhotoRows,
    isAi,
  });

  // The button fixes isDraftPost; the number and the signal come later, when the returned function
  // is called.
  const save = (isDraftPost: boolean) => async (phoneNumber: string, signal: AbortSignal) => {
    const { isUpdate, isEarlier } = await saveAd({ notes, phoneNumber, isDraftPost });
    // This branch returns before finish is handed on, so the draft is not cleared through it.
    if (isEarlier) {
      await noteSavedAd();
      store.dispatch(refreshPost());
      return showToast(strings.EARLIER_AD_STANDS);
    }
    const done = isUpdate ? strings.AD_UPDATED_SUCCESSFULLY : strings.AD_POSTED_SUCCESSFULLY;
    showToast(isDraftPost ? strings.SAVED_AS_DRAFT_SUCCESSFULLY : done);
    store.dispatch(refreshPost());
    // saveAd does not get the signal, so the ad is saved even if the signal was aborted meanwhile;
    // that is noted before finish is handed on.
    if (signal.aborted) await noteSavedAd();
    return () => finish(isDraftPost);
  };

  function finish(isDraftPost: boolean) {
    // isEdit below comes from the render, so it still describes the listing once the draft is
    // cleared.
    store.dispatch(clearGradixDraft());
    store.dispatch(clearFormerAd());
    // Without a user this is NaN, which finds no profile and leads to IndividualProfile.
    const role = Number(store.getState().login.loginUser?.RoleID);
    finishFlow(isEdit ? 'GradixCarDetail' : 'GradixReport', OWN_PROFILES[role] ?? 'IndividualProfile', {
      isFromPackages: isDraftPost ? 2 : 1,
    });
  }

  return (
    <ListingStep
      step="notes"
      onChangeStep={(step) => navigate(step === 'details' ? 'GradixCarDetail' : 'GradixPhotos')}
      next={{
        text: isRenewal || isEdit ? strings.UPDATE_CAR : strings.PUBLISH,
        onPress: () => publish(save(false)),
        isBusy,
      }}
      footer={
        (isRenewal || !isEdit) && (
          <AppButton
            kind="quiet"
            label={strings.SAVE_AS_DRAFT}
            onPress={() => publish(save(true))}
            style={styles.draft}
          />
        )
      }
      overlay={overlay}
    >
      <SectionTitle icon="edit" text={strings.TELL_US_ABOUT_YOUR_CAR} isAi={isAi} />
      {hasFailed && <NotSavedNotice />}
      <NotesField
        notes={notes}
        onSave={(value) => store.dispatch(updateGradixDraft({ carNotes: value }))}
        isAi={isAi}
      />
    </ListingStep>
  );
}

const useStyles = createStyles(() => ({ draft: { marginTop: grw(10) } }));
