/*
 * Takes an ad and renders nothing for it.
 */
import type { PublicAd } from '@/data/types';

export type InsuranceOfferCardProps = { data: PublicAd };

export function InsuranceOfferCard(_: InsuranceOfferCardProps) {
  return null;
}
