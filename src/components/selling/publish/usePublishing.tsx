import { useState } from 'react';

import { useStrings } from '@/components/base';
import { LoadingModal } from '@/components/dialogs/Loading';
import { useForm } from '@/components/forms/useForm';
import { photoHoldUp } from '@/components/selling/photos/holdUp';
import { isUnauthorized } from '@/data/api/answers';
import type { RequestFailure } from '@/data/api/clients';
import type { UploadRow } from '@/data/media/uploads';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';
import { showToast } from '@/data/toast';
import { isEmptyValue } from '@/data/utils/values';

import { ContactPhoneModal } from './ContactPhoneModal';

type Options = {
  /** The last step: a sign-in leads back to it. */
  step: 'EcoOptionsForm' | 'GradixCarNotes';
  /** A number that was confirmed for the ad. */
  contact: string | null;
  onContact: (phoneNumber: string) => void;
  /** The number that the ad has already, in place of the user's own. */
  adNumber?: string | null;
  /** All must be uploaded. */
  photos: () => readonly UploadRow[];
  isAi?: boolean;
};

/** Sends the ad, shows a success toast and returns what to do next; throws on failure. */
type Save = (phoneNumber: string, signal: AbortSignal) => Promise<(() => void) | void>;

/**
 * The last step of an ad: `publish` asks for the contact number, then saves. A user who navigates away
 * meanwhile gets a toast there and is not redirected.
 */
export function usePublishing({ step, contact, onContact, adNumber, photos, isAi }: Options) {
  const strings = useStrings();
  const user = useAppSelector((state) => state.login.loginUser);
  const [save, setSave] = useState<{ run: Save }>();
  const [hasFailed, setFailed] = useState(false);
  const sending = useForm({ initial: {}, send() {} });
  const phoneNumber = [contact ?? adNumber, user?.PhoneNumber].find((number) => !isEmptyValue(number)) ?? '';

  function publish(run: Save) {
    if (!isSignedIn()) return askToSignIn({ name: step });
    const reason = photoHoldUp(photos());
    if (reason) return showToast(strings[reason]);
    setSave({ run });
  }

  function send({ run }: { run: Save }, confirmed: string) {
    setFailed(false);
    sending.run(async (_, signal) => {
      try {
        return await run(confirmed, signal);
      } catch (failure) {
        setFailed(true);
        const { response } = failure as RequestFailure;
        // An expired session shows its own message.
        if (isUnauthorized(failure)) return;
        const why = response?.data?.Message ?? (signal.aborted && strings.AD_NOT_SENT_YET);
        if (why) showToast(why);
      }
    });
  }

  return {
    publish,
    isBusy: sending.isBusy,
    hasFailed,
    overlay: (
      <>
        <ContactPhoneModal
          isVisible={!!save}
          phoneNumber={phoneNumber}
          onChange={onContact}
          onClose={(confirmed) => {
            setSave(undefined);
            if (save && confirmed !== undefined) send(save, confirmed);
          }}
          isAi={isAi}
        />
        <LoadingModal isVisible={sending.isBusy} />
      </>
    ),
  };
}
