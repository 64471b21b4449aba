import type { Bank, Flag, PublicAd, SellerProfile } from '@/data/types';

export type FinanceBanksSectionProps = {
  bankData: Bank[];
  priceData: PublicAd;
  /** Years. */
  paybackDuration: number;
  newYear: number;
  /** Called with every number of years that the slider reports. */
  receiveYear: (years: number) => void;
  /** New figures are on their way. */
  isLoading: boolean;
  isAIVehicle?: Flag;
  adUserProfileObj: SellerProfile;
};

export function FinanceBanksSection(_: FinanceBanksSectionProps) {
  return null;
}
