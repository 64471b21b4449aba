/*
 * Sorts a damage score into green up to and including 20, orange up to 80 and red above, with
 * separate shades for text.
 */
import { COLORS } from '@/data/constants';

export function severityColor(score: number) {
  if (score <= 20) return 'green';
  return score <= 80 ? 'orange' : 'red';
}

/** Dark enough to read on white. */
const TEXT = { green: 'green', orange: COLORS.GOOD_CONDITION_TEXT, red: COLORS.AVERAGE_CONDITION_TEXT };
export const severityTextColor = (score: number) => TEXT[severityColor(score)];
