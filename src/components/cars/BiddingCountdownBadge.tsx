import type { CarAd } from '@/data/types';

export type BiddingCountdownBadgeProps = { item: CarAd };

export function BiddingCountdownBadge(_: BiddingCountdownBadgeProps) {
  return null;
}
