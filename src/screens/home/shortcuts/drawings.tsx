/*
 * Holds small vector icons as stateless components. Each sets a default size and hides itself from
 * screen readers, then spreads the caller's props last, so a caller can override either. The
 * `viewBox` keeps the coordinates fixed, so another size scales the drawing without changing its
 * paths. The two arrows also take `isArabic` and swap their path to point left instead of right.
 */
import { View } from 'react-native';

import { COLORS, grw } from '@/data/constants';
import { Circle, G, Path, Svg, type SvgProps } from '@/platform/svg';

/**
 * The arrows take `isArabic` out of the props before spreading the rest, so it does not reach
 * `Svg`.
 */
type Pointing = SvgProps & { isArabic?: boolean };

/**
 * Shared by the stroked paths. Without `fill: 'none'` SVG would fill the area enclosed by an open
 * path with black.
 */
const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A car under the lens of a search. */
export const CarSearchIcon = (props: SvgProps) => (
  <Svg width={88} height={56} viewBox="0 0 88 56" aria-hidden {...props}>
    <Path d="M4 47h54" stroke="#7CC4E8" strokeWidth={1.5} {...line} />
    <Path d="M10 39h9v8h-8zM43 39h9l-1 8h-8z" fill="#1F2B37" />
    <Path d="M7 22l4-1.5M55 22l-4-1.5" stroke="#DDE4EA" strokeWidth={3} {...line} />
    <Path
      d="M17 8c8-2 20-2 28 0l6 13c3 2 4 5 4 9v9c0 2-1 3-3 3H10c-2 0-3-1-3-3v-9c0-4 1-7 4-9z"
      fill="#EEF2F5"
    />
    <Path d="M19 11.5c7-1.5 17-1.5 24 0l4 9.5c-9-1.5-23-1.5-32 0zM22 30h18l-2 6H24z" fill="#1F2B37" />
    <Path d="M11 26l7 2-1 3.5-6-.5zM51 26l-7 2 1 3.5 6-.5z" fill="#58B7EA" />
    <Path d="M67.5 39.5l10 10" stroke="#0A3A4A" strokeWidth={6} {...line} />
    <Circle cx={58} cy={29} r={14} fill="#0A3A4A" fillOpacity={0.28} stroke="#E5383B" strokeWidth={3} />
    <Path d="M50 26a9 9 0 016-6" stroke="#FFFFFF" strokeWidth={2} {...line} />
    <Path d="M64 54h20" stroke="#7CC4E8" strokeWidth={1.5} {...line} />
  </Svg>
);

export const AddCircleIcon = (props: SvgProps) => (
  <Svg width={55} height={48} viewBox="0 0 55 48" aria-hidden {...props}>
    <Path d="M8 46.5h39" stroke="#F3D4D4" strokeWidth={1.5} {...line} />
    <Circle cx={27.5} cy={22} r={20.5} fill="#FFFFFF" />
    <Path d="M27.5 12.5v19M18 22h19" stroke={COLORS.RED} strokeWidth={4} {...line} />
  </Svg>
);

/**
 * The shaft runs along y = 3 in both paths; only the head changes ends, at x = 0.5 for Arabic and
 * x = 7.5 otherwise.
 */
export const TileArrowIcon = ({ isArabic, ...props }: Pointing) => (
  <View>
    <Svg
      width={isArabic ? 8 : grw(8)}
      height={isArabic ? 6 : grw(6)}
      viewBox="0 0 8 6"
      aria-hidden
      {...props}
    >
      <Path d={isArabic ? 'M7.5 3h-7M2.5 1l-2 2 2 2' : 'M.5 3h7M5.5 1l2 2-2 2'} stroke="#FFFFFF" {...line} />
    </Svg>
  </View>
);

/**
 * `width` also sets the height, so passing it alone resizes the whole arrow; a `height` among the
 * other props would still win.
 */
export const NextArrowIcon = ({ isArabic, width = grw(17), ...props }: Pointing) => (
  <Svg width={width} height={width} viewBox={isArabic ? '0 0 16 16' : '0 0 17 16'} aria-hidden {...props}>
    <Path
      d={isArabic ? 'M14 8H2m5-5L2 8l5 5' : 'M3 8h12m-5-5l5 5-5 5'}
      stroke="#004D66"
      strokeWidth={1.75}
      {...line}
    />
  </Svg>
);

/**
 * The group carries colour, width and line ends for its three paths, which inherit them.
 */
export const FuelPumpIcon = (props: SvgProps) => (
  <Svg width={33} height={32} viewBox="0 0 33 32" aria-hidden {...props}>
    <G stroke="#004D66" strokeWidth={2} {...line}>
      <Path d="M8 27.5V6.5a2 2 0 012-2h8.5a2 2 0 012 2v21M6 27.5h16.5M11.5 8.5H17v5h-5.5z" />
      <Path d="M20.5 16h2a2 2 0 012 2v4a2.2 2.2 0 004.4 0v-9.5l-4-4" />
      <Path d="M2 12h3M2 17h3" />
    </G>
  </Svg>
);
