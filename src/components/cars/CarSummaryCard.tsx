import type { CarAd } from '@/data/types';

/** The car page's record names make and model in fields of its own. */
export type CarPageAd = CarAd & {
  MakeName?: string | null;
  MakeArabicName?: string | null;
  ModelCode?: string | null;
  ModelArabicCode?: string | null;
};

export type CarSummaryCardProps = { item: CarPageAd };

export function CarSummaryCard(_: CarSummaryCardProps) {
  return null;
}
