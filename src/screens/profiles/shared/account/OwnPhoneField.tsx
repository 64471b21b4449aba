/*
 * Shows the stored phone number in a field that can't be typed in; pressing it during editing
 * opens a verification dialog instead. Once verified, the number goes into the profile through
 * keepProfileChanges, so the field follows from the profile and holds no copy. Closing that dialog
 * may hand over a phone, which then opens a second dialog about the ads.
 */
import { useState } from 'react';

import { useDirection } from '@/components/base';
import { savedPhone } from '@/components/forms/phone';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { PhoneVerificationModal } from '@/components/verification/PhoneVerificationModal';
import { keepProfileChanges } from '@/data/api/services/ownProfile';

import { useProfilePage } from '../profileContext';
import { MoveAdsPhoneModal } from './MoveAdsPhoneModal';

type Props = { isEditing: boolean; error?: string };

/** The user's own number: a new one is confirmed by a code, then offered to the ads. */
export function OwnPhoneField({ isEditing, error }: Props) {
  const { isArabic } = useDirection();
  const { profile, user } = useProfilePage();
  const [isChanging, setChanging] = useState(false);
  const [confirmed, setConfirmed] = useState<string>();
  const { country, number } = savedPhone(profile.PhoneNumber);
  // Number(undefined) is NaN, so without a user both dialogs get NaN as their ID.
  const UserID = Number(user?.UserID);
  return (
    <>
      <PhoneNumberInput
        country={country}
        value={number}
        disabled
        required
        error={error}
        onPress={isEditing ? () => setChanging(true) : undefined}
        testID="own-phone"
      />
      <PhoneVerificationModal
        isVisible={isChanging}
        isUpdatingOwnPhone
        number={number}
        country={country}
        userID={UserID}
        roleID={Number(user?.RoleID)}
        locale={isArabic ? 'ar' : 'en'}
        // The server holds the new number from here on, whichever way the dialog is left.
        setState={(update: (state: { phoneNumber?: string | null }) => { phoneNumber?: string | null }) =>
          keepProfileChanges({ PhoneNumber: update({}).phoneNumber })
        }
        onClose={({ phone }) => {
          // The first dialog is hidden in the same step that stores the phone. Closing without one
          // leaves confirmed undefined, and the ads dialog isn't drawn.
          setChanging(false);
          setConfirmed(phone);
        }}
      />
      {confirmed && (
        <MoveAdsPhoneModal phoneNumber={confirmed} userID={UserID} onClose={() => setConfirmed(undefined)} />
      )}
    </>
  );
}
