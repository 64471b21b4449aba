/*
 * Picks the one tag that a car ad shows and holds the text, icon and colours of each tag. An
 * inspected ad is judged by its score, an ad without inspection by the roles of seller and viewer
 * and then by its other flags. The function returns a key of the table, which the caller looks up
 * for the drawing.
 */
import type { IconName } from '@/components/icons';
import { COLORS, GRADE_COLORS, ROLE_IDS } from '@/data/constants';
import type { StringKey } from '@/data/strings';
import type { CarAd } from '@/data/types';
import { scoreBand } from '@/data/utils/scoreBand';
import { isFlagOff, isFlagSet } from '@/data/utils/values';

type Tag = { text: StringKey; icon: IconName; color: string; ground: string };

const teal = { color: COLORS.PRIMARY_DARK, ground: COLORS.PRIMARY_LIGHT };
/**
 * Renames the fields of a grade's colours to those of a tag.
 */
const grade = ({ text, background }: { text: string; background: string }) => ({
  color: text,
  ground: background,
});

/**
 * The entries are checked against Tag but keep their exact keys, from which ConditionTag is
 * derived. A new tag needs an entry here first.
 */
export const CONDITION_TAGS = {
  excellent: { text: 'EXCELLENT', icon: 'star', ...grade(GRADE_COLORS.excellent) },
  veryGood: { text: 'VERY_GOOD_CAR', icon: 'check', ...grade(GRADE_COLORS.good) },
  average: { text: 'AVERAGE', icon: 'gauge', ...grade(GRADE_COLORS.average) },
  newCar: { text: 'NEW_CAR', icon: 'key', ...teal },
  dealership: { text: 'DEALERSHIP', icon: 'building', ...teal },
  preOwned: { text: 'PRE_OWNED', icon: 'shieldCheck', ...teal },
  ai: {
    text: 'AI_INSPECTION',
    icon: 'sparkle',
    color: COLORS.AI_COLOR_DARK,
    ground: COLORS.AI_COLOR_LIGHT,
  },
} as const satisfies Record<string, Tag>;
type ConditionTag = keyof typeof CONDITION_TAGS;

type Viewer = { RoleID?: number } | null | undefined;

/** The tag of an ad, by its inspection or else by the kind of car; one without any report data has none. */
export function conditionTag(ad: CarAd, viewer?: Viewer): ConditionTag | undefined {
  const { INDIVIDUAL, SHOWROOM, DEALERSHIP } = ROLE_IDS;
  const { RoleID, IsGradixedNew } = ad;
  // The score counts only if IsGradixedNew is explicitly off; a missing flag gives no tag.
  if (isFlagSet(ad.IsGradixed))
    return isFlagOff(IsGradixedNew) ? scoreBand(ad.CarInspectionScore) : undefined;
  // Neither on nor off means that the flag is missing, so nothing is known about an inspection.
  if (!isFlagOff(ad.IsGradixed)) return undefined;

  // One of the two is enough: an individual who looks at a dealership's ad gets the AI tag, a
  // viewer without a role does not.
  const isPrivateOrShowroom = [viewer?.RoleID, RoleID].some(
    (role) => role === INDIVIDUAL || role === SHOWROOM,
  );
  if (isPrivateOrShowroom && isFlagSet(ad.IsAIPost)) return 'ai';
  if (RoleID === INDIVIDUAL) return undefined;
  // Showrooms end here, and so does an ad with an unknown or missing role.
  if (RoleID !== DEALERSHIP) return 'newCar';
  if (!isFlagSet(ad.IsPreOwn)) return 'dealership';
  return isFlagOff(IsGradixedNew) ? 'preOwned' : undefined;
}
