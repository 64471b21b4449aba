/*
 * Draws two line icons in the app's colours from a shared stroke style. Props are spread after the
 * defaults, so a caller can replace the size while the viewBox keeps the proportions.
 */
import { COLORS } from '@/data/constants';
import { Path, Svg, type SvgProps } from '@/platform/svg';

const line = { fill: 'none', strokeWidth: 1.75, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A calculator that leads to a car. */
export function CalculatorCardIcon(props: SvgProps) {
  // Later paths cover earlier ones: the arrow lies at the back and the calculator in front. Its
  // white fill must follow the spread of line, whose fill is none.
  return (
    <Svg width={61} height={44} viewBox="0 0 61 44" fill="none" aria-hidden {...props}>
      <Path d="M17 2h13l15 20-15 20H17l15-20z" fill={COLORS.PRIMARY_LIGHT} />
      <Path
        d="M35 30v-7l2.5-2 2.3-6a3 3 0 012.8-2h9.8a3 3 0 012.8 2l2.3 6 2.5 2v7zM37.5 21h20M38 30v3M57 30v3M39.5 25.5h2M53.5 25.5h2"
        stroke={COLORS.PRIMARY_DARK}
        {...line}
      />
      <Path
        d="M4 7h17a3 3 0 013 3v24a3 3 0 01-3 3H4a3 3 0 01-3-3V10a3 3 0 013-3zM6 12h13v6H6zM6.5 24.5h1M12 24.5h1M17.5 24.5h1M6.5 31h1M12 31h1M17.5 31h1"
        stroke={COLORS.RED}
        {...line}
        fill={COLORS.WHITE}
      />
    </Svg>
  );
}

/** A car below its figures. */
export function FinancingInfoIcon(props: SvgProps) {
  // The viewBox is narrower than the default square, so the drawing is centred with 1.5 units free
  // on either side.
  return (
    <Svg width={30} height={30} viewBox="0 0 27 30" fill="none" aria-hidden {...props}>
      <Path d="M9.5 10V7M13.5 10V4.5M17.5 10V2" stroke={COLORS.RED} {...line} />
      <Path
        d="M2.5 26.5V22l2-2 1.7-4.4a2.4 2.4 0 012.2-1.6h10.2a2.4 2.4 0 012.2 1.6l1.7 4.4 2 2v4.5zM4.5 20h18M5 26.5V29M22 26.5V29M6.5 23.3h1M19.5 23.3h1"
        stroke={COLORS.PRIMARY_DARK}
        {...line}
      />
    </Svg>
  );
}
