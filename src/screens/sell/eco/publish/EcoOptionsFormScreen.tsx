import { useState } from 'react';

import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingModal } from '@/components/dialogs/Loading';
import { ContactPhoneModal } from '@/components/selling/publish/ContactPhoneModal';
import { NotesField } from '@/components/selling/publish/NotesField';
import { NotSavedNotice } from '@/components/selling/publish/NotSavedNotice';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { OWN_PROFILES } from '@/data/api/services/signInReturn';
import { finishFlow, navigate } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { clearEcoPackageData, updateEcoPackageData } from '@/data/store/ecoListing';
import { useAppSelector } from '@/data/store/hooks';
import { CustomToast } from '@/data/toast';
import { checkIsEmpty } from '@/data/utils/values';

import { EcoStep } from '../EcoStep';
import { forgetPhotos } from '../gallery/adPhotos';
import { publishAd } from './publishAd';

type Stage = 'idle' | 'confirming' | 'publishing' | 'failed';

/** Step 3 of a free ad: the seller's own words, and its publishing. */
export function EcoOptionsFormScreen() {
  const strings = useStrings();
  const styles = useStyles();
  const user = useAppSelector((state) => state.loginReducer.loginUser);
  const notes = useAppSelector((state) => state.EcoPackageReducer.ecoObject.notes);
  const [stage, setStage] = useState<Stage>('idle');
  const [phone, setPhone] = useState(() =>
    checkIsEmpty(user?.PhoneNumber) ? '' : (user?.PhoneNumber ?? ''),
  );

  async function publish(phoneNumber?: string) {
    if (phoneNumber === undefined) return setStage('idle');
    setStage('publishing');
    const isPublished = await publishAd(phoneNumber);
    if (!isPublished) return setStage('failed');
    CustomToast(strings.AD_POSTED_SUCCESSFULLY);
    store.dispatch(clearEcoPackageData());
    forgetPhotos();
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
          {stage === 'failed' && <NotSavedNotice />}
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
          <ContactPhoneModal
            isVisible={stage === 'confirming'}
            phoneNumber={phone}
            onChange={setPhone}
            onClose={(number) => void publish(number)}
            isAI
          />
          <LoadingModal showLoadingModal={stage === 'publishing'} />
        </>
      }
    >
      <SectionTitle icon="edit" text={strings.TELL_US_ABOUT_YOUR_CAR} />
      <NotesField
        notes={notes}
        onSave={(html) => store.dispatch(updateEcoPackageData({ notes: html }))}
        isAI
      />
    </EcoStep>
  );
}

const useStyles = createStyles(() => ({ button: { flex: 1 } }));
