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
  isAi?: boolean;
};

/** Asks for the number that buyers call, before an ad is saved. */
export function ContactPhoneModal({ isVisible, phoneNumber, onChange, onClose, isAi }: Props) {
  const isArabic = useIsArabic();
  const user = useAppSelector((state) => state.login.loginUser);
  if (!user?.UserID) return null;
  const country = countryOfNumber(phoneNumber);
  return (
    <PhoneVerificationModal
      isVisible={isVisible}
      number={withoutDiallingCode(phoneNumber)}
      country={country}
      userID={user.UserID}
      roleID={Number(user.RoleID)}
      locale={isArabic ? 'ar' : 'en'}
      isAi={isAi}
      setState={(update) => onChange(update({ phoneNumber, country }).phoneNumber ?? '')}
      onClose={({ isVerified, isDismissed, phone }) =>
        onClose(isVerified && !isDismissed ? (phone ?? phoneNumber) : undefined)
      }
    />
  );
}
