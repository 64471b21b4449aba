import { useState } from 'react';

import { createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingModal } from '@/components/dialogs/Loading';
import { ContactPhoneModal } from '@/components/selling/publish/ContactPhoneModal';
import { NotesField } from '@/components/selling/publish/NotesField';
import { NotSavedNotice } from '@/components/selling/publish/NotSavedNotice';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { logFailure } from '@/data/api/answers';
import { OWN_PROFILES } from '@/data/api/services/signInReturn';
import { grw } from '@/data/constants';
import { finishFlow, navigate } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import {
  clearGradixOldPostObj,
  clearGradixReducerStates,
  refreshPost,
  saveGradixCarNotes,
} from '@/data/store/gradixListing';
import { useAppSelector } from '@/data/store/hooks';
import { CustomToast } from '@/data/toast';

import { useListing } from '../listing';
import { ListingStep } from '../ListingStep';
import { arePhotosWaiting } from '../photos/listingPhotos';
import { saveAd } from '../saving/saveAd';
import { isRenewal, startingNotes } from './lastNotes';

type Stage = 'idle' | 'confirming' | 'saving' | 'failed';

/** The last step of a listing: the seller's own words, the number to call, and its saving. */
export function GradixCarNotesScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const listing = useListing();
  const { isAI, isEdit } = listing;
  const user = useAppSelector((state) => state.loginReducer.loginUser);
  const renews = useAppSelector((state) => isRenewal(state.GradixPackageReducer));
  const [text, setText] = useState(() => startingNotes(store.getState().GradixPackageReducer, listing, user));
  const [stage, setStage] = useState<Stage>('idle');
  const [isDraftPost, setDraftPost] = useState(false);

  function write(change: Partial<typeof text>) {
    const next = { ...text, ...change };
    setText(next);
    store.dispatch(saveGradixCarNotes(next));
  }

  function confirm(isDraft: boolean) {
    if (!isSignedIn()) return askToSignIn({ name: 'GradixCarNotes' });
    if (arePhotosWaiting()) return CustomToast(strings.PHOTOS_ON_THEIR_WAY);
    setDraftPost(isDraft);
    setStage('confirming');
  }

  async function save(phoneNumber?: string) {
    if (phoneNumber === undefined) return setStage('idle');
    setStage('saving');
    try {
      const { isUpdate } = await saveAd({ notes: text.notes, phoneNumber, isDraftPost });
      finish(isUpdate);
    } catch (error) {
      logFailure('saveAd', error);
      setStage('failed');
    }
  }

  function finish(isUpdate: boolean) {
    store.dispatch(clearGradixReducerStates());
    store.dispatch(clearGradixOldPostObj());
    store.dispatch(refreshPost());
    const done = isUpdate ? strings.AD_UPDATED_SUCCESSFULLY : strings.AD_POSTED_SUCCESSFULLY;
    CustomToast(isDraftPost ? strings.SAVED_AS_DRAFT_SUCCESSFULLY : done);
    finishFlow(
      isEdit ? 'GradixCarDetail' : 'GradixReport',
      OWN_PROFILES[Number(user?.RoleID)] ?? 'IndividualProfile',
      { isFromPackages: isDraftPost ? 2 : 1 },
    );
  }

  return (
    <ListingStep
      step="notes"
      changeStep={(step) => navigate(step === 'details' ? 'GradixCarDetail' : 'GradixPhotos')}
      next={{
        text: renews || isEdit ? strings.UPDATE_CAR : strings.PUBLISH,
        onPress: () => confirm(false),
        isBusy: stage === 'saving',
      }}
      footer={
        (renews || !isEdit) && (
          <AppButton
            kind="quiet"
            label={strings.SAVE_AS_DRAFT}
            onPress={() => confirm(true)}
            style={styles.draft}
          />
        )
      }
      overlay={
        <>
          <ContactPhoneModal
            isVisible={stage === 'confirming'}
            phoneNumber={text.phoneNumber}
            onChange={(phoneNumber) => write({ phoneNumber })}
            onClose={(phoneNumber) => void save(phoneNumber)}
            isAI={isAI}
          />
          <LoadingModal showLoadingModal={stage === 'saving'} />
        </>
      }
    >
      <SectionTitle icon="edit" text={strings.TELL_US_ABOUT_YOUR_CAR} isAI={isAI} />
      {stage === 'failed' && <NotSavedNotice />}
      <NotesField notes={text.notes} onSave={(notes) => write({ notes })} isAI={isAI} />
    </ListingStep>
  );
}

const useStyles = createStyles(() => ({ draft: { marginTop: grw(10) } }));
