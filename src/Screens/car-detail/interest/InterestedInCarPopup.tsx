import type { FinancePopUp, PublicAd } from '@/data/types';

export type InterestedInCarPopupProps = {
  priceData: PublicAd;
  popupData: FinancePopUp;
  /** The seller's. */
  roleId?: number;
  /** With true once the seller has been told. */
  closeModal: (isSent?: boolean) => void;
  handleCallNowLoginPress: () => void;
  visible?: boolean;
};

export function InterestedInCarPopup(_: InterestedInCarPopupProps) {
  return null;
}
