/*
 * Takes the seller's notes and publishes the ad. Notes and the confirmed contact go into the
 * stored draft, from which this screen reads them again. The Publish button gives `save` to the
 * publishing hook; `save` posts the ad and hands back `finish`, which clears what the ad left
 * behind and ends the flow.
 */
import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { NotesField } from '@/components/selling/publish/NotesField';
import { NotSavedNotice } from '@/components/selling/publish/NotSavedNotice';
import { usePublishing } from '@/components/selling/publish/usePublishing';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { OWN_PROFILES } from '@/data/api/services/signInReturn';
import { finishFlow, navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { clearEcoDraft, updateEcoDraft } from '@/data/store/ecoListing';
import { useAppSelector } from '@/data/store/hooks';
import { showToast } from '@/data/toast';

import { EcoStep } from '../EcoStep';
import { adPhotoRows, forgetPhotos } from '../gallery/adPhotos';
import { publishAd } from './publishAd';

/** Step 3 of a free ad: the seller's own words, and its publishing. */
export function EcoOptionsFormScreen() {
  const strings = useStrings();
  const styles = useStyles();
  const { notes, contact } = useAppSelector((state) => state.ecoListing.draft);
  // The hook gets `adPhotoRows` itself, not its result, so it can look up the uploads' state
  // whenever it needs to.
  const { publish, isBusy, hasFailed, overlay } = usePublishing({
    step: 'EcoOptionsForm',
    contact,
    // Stored in the draft, so a confirmed contact is there again when the user returns to this
    // step.
    onContact: (confirmed) => store.dispatch(updateEcoDraft({ contact: confirmed })),
    photos: adPhotoRows,
    isAi: true,
  });

  async function save(phoneNumber: string) {
    // If this throws, no success toast appears and `finish` isn't handed back, so the draft and
    // photos remain for another try.
    await publishAd(phoneNumber);
    showToast(strings.AD_POSTED_SUCCESSFULLY);
    // Handed back uncalled: the draft and photos outlast `save` and are cleared only when `finish`
    // is run.
    return finish;
  }

  function finish() {
    store.dispatch(clearEcoDraft());
    // The uploads live outside the store, so clearing the draft alone would leave them behind.
    forgetPhotos();
    // Read from the store at this moment, not from an earlier render. A role without an entry, or
    // NaN when nobody is signed in, leads to 'IndividualProfile'.
    const role = Number(store.getState().login.loginUser?.RoleID);
    finishFlow('EcoDescription', OWN_PROFILES[role] ?? 'IndividualProfile', { isFromPackages: 1 });
  }

  return (
    <EcoStep
      step={3}
      onChangeStep={(step) => navigate(step === 1 ? 'EcoDetailForm' : 'EcoGalleryForm')}
      footer={
        <>
          {hasFailed && <NotSavedNotice />}
          <Row gap={12}>
            <AppButton
              kind="quiet"
              label={strings.PREVIOUS}
              onPress={() => navigate('EcoGalleryForm')}
              style={styles.button}
            />
            <AppButton
              kind="main"
              label={strings.PUBLISH}
              disabled={isBusy}
              onPress={() => publish(save)}
              style={styles.button}
            />
          </Row>
        </>
      }
      overlay={overlay}
    >
      <SectionTitle icon="edit" text={strings.TELL_US_ABOUT_YOUR_CAR} />
      <NotesField notes={notes} onSave={(html) => store.dispatch(updateEcoDraft({ notes: html }))} isAi />
    </EcoStep>
  );
}

const useStyles = createStyles(() => ({ button: { flex: 1 } }));
