/*
 * Gathers the photos of step 2 and writes them to the draft as one list. The slots work on uploads
 * that are held outside the component, so these outlive the screen. Going back, going on and
 * leaving all save the list, but only going on first asks whether the step is ready. Individuals
 * also get the fields for the licence.
 */
import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { CarPhotos } from '@/components/selling/photos/CarPhotos';
import { LicencePhotos } from '@/components/selling/photos/LicencePhotos';
import { PhotoAdvice } from '@/components/selling/photos/PhotoAdvice';
import { CAR_TILES, LICENCE_TILES } from '@/components/selling/photos/tiles';
import { usePhotoStep } from '@/components/selling/photos/usePhotoStep';
import { ROLE_IDS } from '@/data/constants';
import { usePhotoSlots } from '@/data/media/usePhotoSlots';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setAdviceNote, updateEcoDraft } from '@/data/store/ecoListing';
import { useAppSelector } from '@/data/store/hooks';

import { EcoStep } from '../EcoStep';
import { adPhotoRows, adPhotos } from './adPhotos';
import { photosOfAd } from './imageList';

/** Step 2 of a free ad: its photos. */
export function EcoGalleryFormScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const role = useAppSelector((state) => state.login.loginUser?.RoleID);
  const photos = usePhotoSlots({ tiles: CAR_TILES, hasMore: true, uploads: adPhotos().car });
  const licence = usePhotoSlots({ tiles: LICENCE_TILES, uploads: adPhotos().licence });
  // Kept in the store, so advice that was closed stays closed when the user returns to this step,
  // until the flag is set again.
  const isAdvised = useAppSelector((state) => state.ecoListing.showAdviceNote);
  // Leaves out the further photos that `hasMore` allows behind the tiles, so they don't count
  // towards the required ones.
  const required = photos.slots.slice(0, CAR_TILES.length);
  // A photo in each required slot is enough here, whether or not it has been stored. Rearranging
  // is stricter: it needs `stored` on each of them.
  const step = usePhotoStep(
    required.every(({ photo }) => photo),
    adPhotoRows,
  );

  // Takes only `stored` photos, so one that is still uploading is not in the draft yet. Step 1
  // therefore compares the list's length with the upload rows before it skips this step.
  const save = () =>
    void store.dispatch(updateEcoDraft({ photos: photosOfAd(photos.stored, licence.stored, strings) }));

  function goOn() {
    if (!step.isReady()) return;
    save();
    navigate('EcoOptionsForm');
  }

  // Saves without the readiness check, so an unfinished set of photos doesn't hold the user here.
  function goBack() {
    save();
    navigate('EcoDetailForm');
  }

  return (
    <EcoStep
      step={2}
      onChangeStep={(step) => (step === 1 ? goBack() : goOn())}
      onLeave={save}
      footer={
        <Row gap={12}>
          <AppButton kind="quiet" label={strings.PREVIOUS} onPress={goBack} style={styles.button} />
          <AppButton kind="main" label={strings.NEXT} onPress={goOn} style={styles.button} />
        </Row>
      }
      overlay={
        <PhotoAdvice isVisible={isAdvised} onClose={() => void store.dispatch(setAdviceNote(false))} />
      }
    >
      <CarPhotos
        photos={photos}
        isAi
        {...step.mark}
        canArrange={required.every(({ photo }) => photo?.stored)}
      />
      {Number(role) === ROLE_IDS.INDIVIDUAL && <LicencePhotos photos={licence} />}
    </EcoStep>
  );
}

const useStyles = createStyles(() => ({ button: { flex: 1 } }));
