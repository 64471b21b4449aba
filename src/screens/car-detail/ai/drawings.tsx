/*
 * Draws two tab icons and a large illustration as inline vector graphics. The icons share one car
 * outline, and each adds its own sign above it; the stroke settings are shared across all three
 * drawings. Within a drawing, later shapes cover earlier ones, so the order of the elements
 * matters.
 */
import { grw } from '@/data/constants';
import { Circle, Path, Rect, Svg, type SvgProps } from '@/platform/svg';

/**
 * The outline and the fill colour that the drawings have in common.
 */
const DEEP = '#2B5FC1';
const LIGHT = '#8DB4F2';
/**
 * Spread onto shapes that are strokes alone. Without fill 'none' SVG would fill them with black,
 * open paths included.
 */
const line = { strokeWidth: 2.2, strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' } as const;

/**
 * Made for a 39 by 39 view box. The car lies between about y 17 and 36, which leaves the top free
 * for the sign that each icon adds.
 */
const CAR =
  'M5 33v-5.5l3-2 3.6-6.5a3 3 0 012.6-1.5h10.6a3 3 0 012.6 1.5l3.6 6.5 3 2V33M8 25.5h23M8.5 33v3h-3v-3zM33.5 33v3h-3v-3zM5 33h29M10 29h2.5M26.5 29H29';

/** A car below an information sign. */
export function AboutAiTabIcon(props: SvgProps) {
  // The caller's props come last, so they can override the size and the rest. The dot of the "i"
  // is a line only 0.1 long, which the round line caps make visible.
  return (
    <Svg width={grw(39)} height={grw(39)} viewBox="0 0 39 39" aria-hidden {...props}>
      <Path d={CAR} stroke={DEEP} {...line} />
      <Circle cx={19.5} cy={8} r={6.3} fill={LIGHT} />
      <Path d="M19.5 7.6v3.4M19.5 4.9v.1" stroke="#fff" {...line} />
    </Svg>
  );
}

/** A car below a camera. */
export function AiDetailsTabIcon(props: SvgProps) {
  // The width is one unit less than the view box, so the drawing is scaled evenly to fit and not
  // stretched.
  return (
    <Svg width={grw(38)} height={grw(39)} viewBox="0 0 39 39" aria-hidden {...props}>
      <Path d={CAR} stroke={DEEP} {...line} />
      <Path
        d="M11.5 4.6h4l1.6-2.2h4.8l1.6 2.2h4a1 1 0 011 1v7.2a1 1 0 01-1 1h-16a1 1 0 01-1-1V5.6a1 1 0 011-1z"
        fill={LIGHT}
      />
      <Circle cx={19.5} cy={9} r={2.6} stroke="#fff" {...line} />
    </Svg>
  );
}

/** A phone that finds the damage of a car. */
export function AboutAiIllustration() {
  // Painted from back to front: backdrop, ground, car, then the phone over the car's right side.
  // The wheels stand on the ground line, as their centre at 178 plus the radius of 18 gives 196;
  // move them together.
  return (
    <Svg width={grw(287)} height={grw(222)} viewBox="0 0 287 222" aria-hidden>
      <Path d="M40 196c-26-34-22-92 14-122S150 20 198 38s70 66 58 112-34 46-34 46z" fill="#EEF4FE" />
      <Path d="M18 196h250" stroke={LIGHT} strokeWidth={3} strokeLinecap="round" />
      <Path
        d="M34 178v-24c0-6 4-10 10-11l30-6 24-24c5-5 11-7 18-7h44c7 0 13 3 18 8l22 23 26 6c7 2 11 7 11 14v21z"
        fill="#fff"
        stroke={DEEP}
        strokeWidth={3}
        strokeLinejoin="round"
      />
      <Path
        d="M86 137l18-17c3-3 7-4 11-4h18v21zM142 116h17c5 0 9 2 12 5l15 16h-44z"
        fill="#DCE8FC"
        stroke={DEEP}
        strokeWidth={2.4}
        strokeLinejoin="round"
      />
      <Path
        d="M138 137v41M120 147h10M176 147h10M34 158h12M225 156h12"
        stroke={DEEP}
        strokeWidth={2.4}
        strokeLinecap="round"
      />
      {[78, 194].map((x) => (
        <Circle key={x} cx={x} cy={178} r={18} fill="#fff" stroke={DEEP} strokeWidth={3} />
      ))}
      {[78, 194].map((x) => (
        <Circle key={x} cx={x} cy={178} r={7} fill={LIGHT} />
      ))}
      <Rect x={196} y={30} width={62} height={112} rx={10} fill={DEEP} />
      <Rect x={201} y={40} width={52} height={88} rx={4} fill="#fff" />
      <Path d="M208 56v-8h8M246 56v-8h-8M208 112v8h8M246 112v8h-8" stroke="#6D4AE8" {...line} />
      <Path d="M212 96v-8l5-3 5-9h12l5 9 4 3v8zM212 96v4M243 96v4" stroke={DEEP} {...line} />
      <Circle cx={236} cy={90} r={6} fill="#FF5F5B" />
      <Path d="M206 104h42" stroke="#6D4AE8" strokeWidth={2} strokeLinecap="round" opacity={0.6} />
      <Path
        d="M196 86C160 70 128 74 104 104"
        stroke="#6D4AE8"
        strokeWidth={2.4}
        strokeDasharray="2 7"
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx={100} cy={156} r={11} fill="#FF5F5B" opacity={0.25} />
      <Circle cx={100} cy={156} r={5} fill="#FF5F5B" />
    </Svg>
  );
}
