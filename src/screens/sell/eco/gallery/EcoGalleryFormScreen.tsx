import { useState } from 'react';

import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { CarPhotos } from '@/components/selling/photos/CarPhotos';
import { photoHoldUp } from '@/components/selling/photos/holdUp';
import { LicencePhotos } from '@/components/selling/photos/LicencePhotos';
import { PhotoAdvice } from '@/components/selling/photos/PhotoAdvice';
import { CAR_TILES, LICENCE_TILES } from '@/components/selling/photos/tiles';
import { ROLE_IDS } from '@/data/constants';
import { usePhotoSlots } from '@/data/media/usePhotoSlots';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setAdviceNote, updateEcoPackageData } from '@/data/store/ecoListing';
import { useAppSelector } from '@/data/store/hooks';
import { CustomToast } from '@/data/toast';

import { EcoStep } from '../EcoStep';
import { adPhotoRows, adPhotos } from './adPhotos';
import { photosOfAd } from './imageList';

/** Step 2 of a free ad: its photos. */
export function EcoGalleryFormScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const role = useAppSelector((state) => state.loginReducer.loginUser?.RoleID);
  const photos = usePhotoSlots({ tiles: CAR_TILES, hasMore: true, uploads: adPhotos().car });
  const licence = usePhotoSlots({ tiles: LICENCE_TILES, uploads: adPhotos().licence });
  const [isTried, setTried] = useState(false);
  const isAdvised = useAppSelector((state) => state.EcoPackageReducer.showAdviceNote);
  const required = photos.slots.slice(0, CAR_TILES.length);
  const isComplete = required.every(({ photo }) => photo?.stored);

  const save = () =>
    void store.dispatch(updateEcoPackageData({ photos: photosOfAd(photos.stored, licence.stored, strings) }));

  function goOn() {
    if (required.some(({ photo }) => !photo)) {
      setTried(true);
      return CustomToast(strings.UPLOAD_REQUIRED_IMAGE);
    }
    const reason = photoHoldUp(adPhotoRows());
    if (reason) return CustomToast(strings[reason]);
    save();
    navigate('EcoOptionsForm');
  }

  function goBack() {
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
          <AppButton kind="quiet" label={strings.PREVIOUS} onPress={goBack} style={styles.button} />
          <AppButton kind="main" label={strings.NEXT} onPress={goOn} style={styles.button} />
        </Row>
      }
      overlay={
        <PhotoAdvice isVisible={isAdvised} onClose={() => void store.dispatch(setAdviceNote(false))} />
      }
    >
      <CarPhotos photos={photos} isAI hasError={isTried} canArrange={isComplete} />
      {Number(role) === ROLE_IDS.INDIVIDUAL && <LicencePhotos photos={licence} />}
    </EcoStep>
  );
}

const useStyles = createStyles(() => ({ button: { flex: 1 } }));
