/*
 * Builds two pill-shaped icons that differ only in the glyph drawn on the pill.
 */
import { glyphs } from '@/components/icons/glyphs';
import { COLORS, grw } from '@/data/constants';
import { Path, Rect, Svg, type SvgProps } from '@/platform/svg';

const TEAL = '#004D66';

/**
 * The caller's props are spread last, so they can replace the default size. The half-unit inset
 * keeps the outline inside the view box.
 */
const pillIcon = (name: 'search' | 'funnel') =>
  function PillIcon(props: SvgProps) {
    return (
      <Svg width={grw(34)} height={grw(26)} viewBox="0 0 34 26" fill="none" {...props}>
        <Rect x={0.5} y={0.5} width={33} height={25} rx={12.5} fill={COLORS.WHITE} stroke={COLORS.LINE} />
        <Path
          d={glyphs[name]}
          transform="translate(9 5) scale(.667)"
          stroke={TEAL}
          strokeWidth={2.2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    );
  };

export const SearchPillIcon = pillIcon('search');
export const FilterPillIcon = pillIcon('funnel');
