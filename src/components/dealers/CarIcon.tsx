/*
 * Draws a small outlined car whose stroke is gold or black.
 */
import { COLORS, grw } from '@/data/constants';
import { Path, Svg, type SvgProps } from '@/platform/svg';

/** Beside a number of cars; gold when any `color` is set. */
export function CarIcon({ color, ...rest }: Omit<SvgProps, 'color'> & { color?: unknown }) {
  // `color` is taken out of the rest because only its truthiness counts: false gives black. The
  // remaining props come after the defaults and can replace the size.
  return (
    <Svg width={grw(15)} height={grw(16)} viewBox="0 0 15 16" fill="none" accessible={false} {...rest}>
      <Path
        d="M1.6 12.2V8.9l1.2-1.2 1.2-3.3a1 1 0 011-.7h5a1 1 0 011 .7l1.2 3.3 1.2 1.2v3.3zM2.8 7.7h9.4M2.3 12.2v1.6h1.9v-1.6M10.8 12.2v1.6h1.9v-1.6M4 10h1M10 10h1"
        stroke={color ? COLORS.GOLDEN_F9AE17 : COLORS.BLACK_162}
        strokeWidth={1.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
