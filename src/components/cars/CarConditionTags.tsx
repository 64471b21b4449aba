import type { CarAd } from '@/data/types';

export type CarConditionTagsProps = {
  data: CarAd;
  /** The viewer. */
  userData?: { RoleID?: number } | null;
  /** Without the tinted ground. */
  ListViewCard?: boolean | number;
};

/** What kind of car and report an ad carries. */
export function CarConditionTags(_: CarConditionTagsProps) {
  return null;
}
