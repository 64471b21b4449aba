import type { PublicAd, SellerProfile } from '@/data/types';

export type CarConditionBadgeProps = {
  data: Partial<PublicAd>;
  /** The seller. */
  userData?: SellerProfile | null;
  onPress?: () => void;
  /** Off: a tap does nothing. */
  isActive?: boolean | number;
};

/** How good a car is, or what kind of offer: the large badge. */
export function CarConditionBadge(_: CarConditionBadgeProps) {
  return null;
}
