import { useIsArabic } from '@/components/base';
import { PhoneVerificationModal } from '@/components/verification/PhoneVerificationModal';
import { countryOfNumber, withoutDiallingCode } from '@/data/utils/phoneCountry';
import { useAppSelector } from '@/data/store/hooks';

type Props = {
  isVisible: boolean;
  /** With its dialling code. */
  phoneNumber: string;
  /** Another number was confirmed by its code. */
  onChange: (phoneNumber: string) => void;
  /** With the number for the ad; without one nothing is to be saved. */
  onClose: (phoneNumber?: string) => void;
  isAI?: boolean;
};

/** Asks for the number that buyers call, before an ad is saved. */
export function ContactPhoneModal({ isVisible, phoneNumber, onChange, onClose, isAI }: Props) {
  const isArabic = useIsArabic();
  const user = useAppSelector((state) => state.login.loginUser);
  if (!user?.UserID) return null;
  const country = countryOfNumber(phoneNumber);
  return (
    <PhoneVerificationModal
      isVisible={isVisible}
      phoneValue={withoutDiallingCode(phoneNumber)}
      country={country}
      userID={user.UserID}
      roleID={Number(user.RoleID)}
      locale={isArabic ? 'ar' : 'en'}
      isAiPost={isAI}
      setState={(update) => onChange(update({ phoneNumber, country }).phoneNumber ?? '')}
      onClose={({ isNewPhoneNumberVerified, isPhoneModalClosedFromCross, phone }) =>
        onClose(isNewPhoneNumberVerified && !isPhoneModalClosedFromCross ? (phone ?? phoneNumber) : undefined)
      }
    />
  );
}
