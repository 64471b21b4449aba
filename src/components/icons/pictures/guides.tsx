/*
 * Holds the drawings for guides and packages: small marks, dotted paths, package pictures and a
 * warranty banner. The package pictures share one frame, `Scene`, which paints the field, the
 * ground line and the car, and then its children, so that a `Sign` passed as a child lies on top
 * of the car. Coordinates are absolute, so a drawing fits just the box size that is registered for
 * it in `index.ts`.
 */
import { COLORS } from '@/data/constants';
import { Circle, Ellipse, G, Path, Rect } from '@/platform/svg';

import { Car, type CarName } from '../cars';
import { glyphs } from '../glyphs';

/**
 * Spread last, so these values win over the same props set before it. The round caps also make the
 * dots: dashes or strokes of 0.1 would hardly show without them, but with a width of 4 they become
 * dots 4 across.
 */
const line = { strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' } as const;

export const Cross = () => <Path d={glyphs.close} stroke={COLORS.BLACK} strokeWidth={1.75} {...line} />;

/** Lies behind a shortcut's text on a strong ground. */
export const PlayMark = () => (
  <>
    <Circle cx={28} cy={28} r={27} fill="#101828" opacity={0.6} />
    <Circle cx={28} cy={28} r={26} stroke="#fff" strokeWidth={2} fill="none" />
    <Path d="M23 18.5l15 9.5-15 9.5z" fill="#fff" stroke="#fff" strokeWidth={2.5} strokeLinejoin="round" />
  </>
);

/** Leads from the right above to the left below; `DotsFlipped` the other way. */
export const Dots = () => (
  <Path
    d="M96 8c8 34-2 50-34 52S22 78 26 112"
    stroke="#B7C2CC"
    strokeWidth={4}
    strokeDasharray="0.1 11"
    {...line}
  />
);
/**
 * The matrix turns x into 120 - x, so the start at 96 moves to 24. The 120 is the width of the
 * picture's box and must change with it.
 */
export const DotsFlipped = () => (
  <G transform="matrix(-1 0 0 1 120 0)">
    <Dots />
  </G>
);

/**
 * `tint` fills the round field and `ink` draws the ground line; the car gets `ink` too, besides
 * its own `paint`.
 */
type SceneProps = { tint: string; ink: string; paint: string; car: CarName; children?: React.ReactNode };

/** A car on its ground in a soft round field: the frame of the package pictures. */
export const Scene = ({ tint, ink, paint, car, children }: SceneProps) => (
  <>
    <Ellipse cx={80} cy={56} rx={66} ry={50} fill={tint} />
    <Path d="M6 96.5h148" stroke={ink} strokeWidth={1.75} strokeLinecap="round" />
    <Car name={car} paint={paint} ink={ink} transform="translate(-8 16.8) scale(.275)" />
    {children}
  </>
);

/**
 * `x` and `y` are the middle of the disc in the scene's coordinates. The icon is scaled by 0.9 and
 * moved by -10.8, which brings its point 12, 12 to that middle: 12 × 0.9 - 10.8 = 0.
 */
type SignProps = { d: string; x: number; y: number; color: string };

/** An icon on a white disc. */
export const Sign = ({ d, x, y, color }: SignProps) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle r={16} fill="#fff" stroke={color} strokeWidth={1.75} />
    <Path d={d} transform="translate(-10.8 -10.8) scale(0.9)" stroke={color} strokeWidth={1.9} {...line} />
  </G>
);

/**
 * The two corner lines mirror each other about the scene's middle at x 80: 12 and 148 are both 68
 * away.
 */
export const AiPackage = () => (
  <Scene tint={COLORS.AI_COLOR_LIGHT} ink={COLORS.AI_COLOR_DARK} paint="#D6CCFA" car="hatchback">
    <Path
      d="M12 34V20a6 6 0 016-6h14M148 34V20a6 6 0 00-6-6h-14"
      stroke={COLORS.AI_COLOR}
      strokeWidth={2.5}
      {...line}
    />
    <Sign d={glyphs.sparkle} x={80} y={24} color={COLORS.AI_COLOR} />
  </Scene>
);

export const ReportPackage = () => (
  <Scene tint="#EDF0F3" ink={COLORS.GRAY_33} paint="#D5DBE1" car="sedan">
    <Sign d={glyphs.clipboard} x={80} y={25} color={COLORS.RED} />
  </Scene>
);

/**
 * The signs stand 28 to either side of the middle. With a radius of 16 they leave a gap of 24,
 * enough to keep the discs apart.
 */
export const ProPackage = () => (
  <Scene tint={COLORS.PRIMARY_LIGHT} ink={COLORS.PRIMARY_DARK} paint="#F2B8BB" car="suv">
    <Sign d={glyphs.camera} x={52} y={20} color={COLORS.PRIMARY} />
    <Sign d={glyphs.star} x={108} y={20} color={COLORS.RED} />
  </Scene>
);

/**
 * The plus signs and the two dots, drawn as strokes of 0.1, are one path, so they share colour and
 * width.
 */
export const NewCar = () => (
  <Scene tint="#FAF3EA" ink={COLORS.PRIMARY_DARK} paint="#fff" car="crossover">
    <Sign d={glyphs.key} x={80} y={22} color={COLORS.GRADIX_REPORT_AVERAGE_ICON_COLOR} />
    <Path
      d="M30 22v8M26 26h8M130 18v8M126 22h8M20 50h.1M140 46h.1"
      stroke={COLORS.GOLDEN_F9AE17}
      strokeWidth={2.5}
      {...line}
    />
  </Scene>
);

/** Cars that are sold with a warranty: one under a shield. */
export const Warranty = () => (
  <>
    <Rect width={343} height={184} rx={12} fill={COLORS.PRIMARY_DARK} />
    <Path d="M0 138c90-22 220-22 343 0v34a12 12 0 01-12 12H12a12 12 0 01-12-12z" fill={COLORS.PRIMARY} />
    <Path
      d="M171.5 12l80 25v49c0 41-34 65-80 80-46-15-80-39-80-80V37z"
      fill="#fff"
      opacity={0.12}
      stroke="#fff"
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Car name="suv" paint="#fff" ink="#08363B" transform="translate(11.5 26) scale(.5)" />
    <G transform="translate(171.5 38) scale(1.2)">
      <Circle r={13} fill={COLORS.RED} />
      <Path d="M-5.5.4l3.8 3.8 7.4-8" stroke="#fff" strokeWidth={2.4} {...line} />
    </G>
  </>
);
