/*
 * Draws a funnel and a bell that can both show an alert. What the caller passes comes after the
 * default size and view, so it replaces them.
 */
import { COLORS, grw } from '@/data/constants';
import { Circle, Path, Svg, type SvgProps } from '@/platform/svg';

const line = { strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' } as const;

/** Filters; a dot tells that some are set. */
export function FilterIcon({ isAlerted, ...rest }: SvgProps & { isAlerted?: boolean }) {
  return (
    <Svg width={grw(24)} height={grw(21)} viewBox="0 0 18 20" {...rest}>
      <Path
        d="M2 4.5h13l-4.8 6.2v5.8l-3.4 1.8v-7.6z"
        fill={COLORS.RED}
        stroke={COLORS.RED}
        strokeWidth={1.5}
        strokeLinejoin="round"
      />
      {isAlerted && <Circle cx={14.3} cy={3.7} r={3} fill="#FF0000" stroke={COLORS.WHITE} />}
    </Svg>
  );
}

/** `isAlerted` leaves room for a count above the bell. */
export function BellIcon({ isAlerted, color = '#667085', ...rest }: SvgProps & { isAlerted?: boolean }) {
  // With an alert the view grows from 21 to 24 units and the bell moves down by 3, which leaves
  // that strip free on top. The outer size stays, so the bell is drawn smaller.
  return (
    <Svg width={grw(24.4)} height={grw(20.13)} viewBox={isAlerted ? '0 0 19 24' : '0 0 19 21'} {...rest}>
      <Path
        d="M3.8 8a5.7 5.7 0 0111.4 0c0 4.8 2 6.5 2 6.5H1.8s2-1.7 2-6.5zM7.5 17.5a2.2 2.2 0 004 0"
        y={isAlerted ? 3 : 0}
        stroke={color}
        strokeWidth={1.6}
        {...line}
      />
    </Svg>
  );
}
