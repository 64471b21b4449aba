import type { Country } from '@/components/inputs';

export type PhoneVerificationResult = {
  /** The number to use is confirmed: the caller's own, or its code was checked. */
  isNewPhoneNumberVerified?: true;
  isPhoneModalClosedFromCross: boolean;
  /** The full number, when the main button finished. */
  phone?: string;
};

export type PhoneVerificationModalProps = {
  visible: boolean;
  closeModal: (result: PhoneVerificationResult) => void;
  /** The caller's number without its dialling code. */
  phoneValue?: string | null;
  country?: Country | null;
  UserID: number;
  RoleID: number;
  locale: 'ar' | 'en';
  isArabic: boolean;
  /** Changes the signed-in user's own number, not that of one listing. */
  isUpdatingOwnPhone?: boolean;
  IsAIPost?: boolean | null;
  /** Receives the new number after a successful check. */
  setState?: (fields: { phoneNumber: string; country: Country }) => void;
};

export function PhoneVerificationModal(_: PhoneVerificationModalProps) {
  return null;
}
