/*
 * Draws a white tick on a rounded green triangle, scaled from a 34 by 34 grid and hidden from
 * screen readers.
 */
import { grw } from '@/data/constants';
import { Path, Svg } from '@/platform/svg';

export const SectionPassedIcon = () => (
  <Svg width={grw(24)} height={grw(25)} viewBox="0 0 34 34" aria-hidden>
    <Path d="M13.6 4.6a4 4 0 016.8 0l11 19.4a4 4 0 01-3.4 6H6a4 4 0 01-3.4-6z" fill="#00BB36" />
    <Path
      d="M11.6 20.2l4 4 7-8"
      stroke="#fff"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);
