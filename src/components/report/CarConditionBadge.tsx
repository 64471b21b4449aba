/*
 * Chooses a badge for an ad through `carCondition` and makes it a button only when a tap has
 * something to open. The condition is used twice: as the stem of the artwork's name and, through
 * `names`, as the key of the label.
 */
import { Pressable, View } from 'react-native';

import { useDirection, useStrings } from '@/components/base';
import { Artwork } from '@/components/icons/Artwork';
import { grh, grw } from '@/data/constants';
import type { StringKey } from '@/data/strings';
import type { PublicAd, SellerProfile } from '@/data/types';

import { carCondition, hasReport, type Condition } from './condition';

type CarConditionBadgeProps = {
  ad: Partial<PublicAd>;
  seller?: SellerProfile | null;
  onPress?: () => void;
  /** Off: a tap does nothing. */
  isActive?: boolean | number;
};

/**
 * The full `Record` makes the compiler ask for a name here whenever `Condition` gains a value.
 */
const names: Record<Condition, StringKey> = {
  EXCELLENT: 'EXCELLENT',
  VERY_GOOD: 'VERY_GOOD_CAR',
  AVERAGE: 'AVERAGE',
  AI_BADGE: 'AI_INSPECTION',
  NEW_CAR_BADGE: 'NEW_CAR',
  DEALERSHIP_BADGE: 'DEALERSHIP',
  PRE_OWNED_BADGE: 'PRE_OWNED',
};

/** The large badge for a car's condition or the kind of offer. */
export function CarConditionBadge({ ad, seller, onPress, isActive = true }: CarConditionBadgeProps) {
  const strings = useStrings();
  const { isArabic } = useDirection();
  const condition = carCondition(ad, seller);
  if (!condition) return null;
  const name = strings[names[condition]];
  // The artwork differs by language: 'VERY_GOOD' becomes "VERY_GOOD_AR" in Arabic and
  // "VERY_GOOD_EN" otherwise.
  const badge = (
    <Artwork name={`${condition}_${isArabic ? 'AR' : 'EN'}`} width={grw(93)} height={grh(97)} label={name} />
  );
  // A tap needs a condition with a report, an `isActive` that is neither false nor 0, and a
  // handler. If one is lacking, the badge goes into a plain view, so it isn't announced as a
  // button.
  if (!hasReport(condition) || !isActive || !onPress) return <View>{badge}</View>;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={name}
      style={({ pressed }) => ({ opacity: pressed ? 0.7 : 1 })}
    >
      {badge}
    </Pressable>
  );
}
