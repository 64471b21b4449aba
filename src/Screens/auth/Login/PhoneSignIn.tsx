/*
 * Signs in by phone number: it asks the server to send a code and hands over to the verification
 * screen. A number the server does not know opens a dialog that offers registration instead. The
 * number itself is held by the parent, so it outlives this form.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useIsArabic, useStrings } from '@/components/base';
import { LoadingModal } from '@/components/dialogs/Loading';
import { whatsAppVerificationApi } from '@/data/api/services/account';
import { navigate, replace } from '@/data/navigation';

import { MainButton, QuestionLink } from '../parts/Controls';
import { PhoneField } from '../parts/PhoneField';
import type { PhoneNumber } from '../parts/phoneNumber';
import { NotRegisteredModal } from './NotRegisteredModal';

type Props = { phone: PhoneNumber; isChecked: boolean; onMissing: () => void };

export function PhoneSignIn({ phone, isChecked, onMissing }: Props) {
  const strings = useStrings();
  const isArabic = useIsArabic();
  const [isLoading, setLoading] = useState(false);
  const [isUnknown, setUnknown] = useState(false);

  async function signIn() {
    // The parent reacts by setting isChecked, which lets the phone field show its error.
    if (!phone.isValid) return onMissing();
    Keyboard.dismiss();
    setLoading(true);
    const answer = await whatsAppVerificationApi({
      Language: isArabic ? 'ar' : 'en',
      PhoneNumber: phone.full,
    });
    // The loading modal goes before the dialog may come, so the two do not overlap.
    setLoading(false);
    // Zero means an unknown number, hence the strict comparison: undefined is falsy too, but must
    // not open the dialog. Such an answer leaves the form as it is.
    if (answer === 0) setUnknown(true);
    else if (answer) replace('WhatsAppVerification', { phoneNumber: phone.full });
  }

  return (
    <>
      <PhoneField phone={phone} isChecked={isChecked} onSubmit={signIn} />
      <MainButton text={strings.SIGN_IN} onPress={signIn} />
      <QuestionLink
        question={strings.DO_NOT_HAVE_AN_ACCOUNT}
        text={strings.CREATE_AN_ACCOUNT}
        onPress={() => navigate('Register', { phoneNumber: '', country: phone.country })}
      />
      <NotRegisteredModal
        isVisible={isUnknown}
        data1={strings.PHONE_IS_NOT_REGISTERED}
        data2={phone.full}
        text1={strings.TRY_AGAIN}
        text2={strings.POPUP_SIGN_UP}
        cancel={() => setUnknown(false)}
        next={() => {
          // Closed first, so that it is not still open if the user comes back. The number goes
          // along here, while the plain registration link starts with an empty one.
          setUnknown(false);
          navigate('Register', { phoneNumber: phone.number, country: phone.country });
        }}
      />
      <LoadingModal showLoadingModal={isLoading} />
    </>
  );
}
