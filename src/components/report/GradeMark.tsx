/*
 * Maps a grade to a colour, a string key and a sign, and draws them as a filled circle with a
 * white stroke. `gradeName` reads the key from the same map, so a name written beside the mark is
 * the one that the mark itself would announce.
 */
import { useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import { Circle, Path, Svg } from '@/platform/svg';

import type { Grade } from './sheets';

/**
 * The paths are in units of the 24 by 24 `viewBox` and are stroked, not filled: a tick, an
 * exclamation mark and a cross. The tiny `v.1` becomes the dot of the exclamation mark through the
 * round line cap.
 */
const marks = {
  good: { color: COLORS.GREEN_29, name: 'REPORT_LEVEL_GOOD', d: 'M7.5 12.4l3.1 3.1 6-6.6' },
  average: {
    color: COLORS.GRADIX_REPORT_AVERAGE_ICON_COLOR,
    name: 'REPORT_LEVEL_AVERAGE',
    d: 'M12 6.6v6.2M12 16.8v.1',
  },
  bad: { color: COLORS.RED, name: 'REPORT_LEVEL_BAD', d: 'M8.4 8.4l7.2 7.2M15.6 8.4l-7.2 7.2' },
} as const;

export const gradeName = (grade: Grade) => marks[grade].name;

/** An inspected item's grade as a colour and an icon; `isPlain` where its name is shown beside it. */
export function GradeMark({ grade, isPlain }: { grade: Grade; isPlain?: boolean }) {
  // With `isPlain` the mark is hidden from screen readers, which would otherwise read the name
  // twice.
  const strings = useStrings();
  const { color, name, d } = marks[grade];
  return (
    <Svg
      width={grw(24)}
      height={grw(24)}
      viewBox="0 0 24 24"
      accessible={!isPlain}
      accessibilityRole="image"
      accessibilityLabel={strings[name]}
      aria-hidden={isPlain}
    >
      <Circle cx={12} cy={12} r={11} fill={color} />
      <Path
        d={d}
        stroke={COLORS.WHITE}
        strokeWidth={2.4}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Svg>
  );
}
