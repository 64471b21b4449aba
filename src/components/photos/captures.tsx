/*
 * Draws small pictures of a car from four sides and of its odometer, all in a box of 160 by 107.
 * `captureView` gives one view alone; `captures` puts each view through each example, so
 * `captures[side][example]` is a finished picture with its background. The index in `VIEWS` is the
 * side number in both. Front and rear add their details to one shared shell, and left is right
 * mirrored.
 */
import type { ReactNode } from 'react';

import { Car } from '@/components/icons/cars';
import type { Picture } from '@/components/icons/Drawn';
import { COLORS } from '@/data/constants';
import type { CaptureSide } from '@/data/media/photoSlots';
import { Circle, G, Path, Rect } from '@/platform/svg';

const INK = COLORS.PRIMARY_DARK;
const PAINT = '#8FC3C7';
const GLASS = '#0A4F55';
/**
 * `as const` keeps 'round' a literal type, which the spread into a `Path` needs; a plain string
 * would be too wide.
 */
const outline = { stroke: INK, strokeWidth: 2, strokeLinejoin: 'round' } as const;

/**
 * Centred in the box: 68 plus half of 24 is 80, half of 160. Only the height differs between front
 * and rear.
 */
const Plate = ({ y }: { y: number }) => <Rect x={68} y={y} width={24} height={7} rx={1.5} fill="#fff" />;

/** What front and rear share: tyres, shell and cabin, 92 wide, standing at y 92. */
const Shell = ({ children }: { children: ReactNode }) => (
  <>
    <Path
      d="M38 78h15v11a3 3 0 01-3 3h-9a3 3 0 01-3-3zM107 78h15v11a3 3 0 01-3 3h-9a3 3 0 01-3-3z"
      fill={INK}
    />
    <Path
      d="M35 52h-4a3.5 3.5 0 01-3.5-3.5v-1a3.5 3.5 0 013.5-3.5h7zM125 52h4a3.5 3.5 0 003.5-3.5v-1a3.5 3.5 0 00-3.5-3.5h-7z"
      fill={PAINT}
      {...outline}
    />
    <Path
      d="M43 51l8-21c1.5-4 4-6 8-6.5 13-1.5 29-1.5 42 0 4 .5 6.5 2.5 8 6.5l8 21c5 3 7 7 7 13v16c0 2.5-1.5 4-4 4H40c-2.5 0-4-1.5-4-4V64c0-6 2-10 7-13z"
      fill={PAINT}
      {...outline}
    />
    <Path
      d="M49 50l6.5-17c.8-2 2-3 4-3.3 12-1.3 29-1.3 41 0 2 .3 3.2 1.3 4 3.3L111 50c-20-2-42-2-62 0z"
      fill={GLASS}
    />
    {children}
  </>
);

/**
 * The details are children of the shell and so are painted over it. Both lamps mirror each other
 * about x 80: 41 on one side, 119 on the other.
 */
const Front = () => (
  <Shell>
    <Path
      d="M41 59l17 3.5c1 3-1 5.5-4 5.5H43c-2 0-3-3.5-2-9zM119 59l-17 3.5c-1 3 1 5.5 4 5.5h11c2 0 3-3.5 2-9z"
      fill="#FFF4DB"
      stroke={INK}
      strokeWidth={1.5}
    />
    <Path d="M64 61h32l-3 8H67z" fill={INK} />
    <Plate y={73} />
  </Shell>
);

/**
 * The plate, from y 63 to 70, fits between the two lines at 56 and 76.
 */
const Rear = () => (
  <Shell>
    <Path d="M40 58h17v8H40zM120 58h-17v8h17z" fill={COLORS.RED} stroke={INK} strokeWidth={1.5} />
    <Path d="M57 56h46M42 76h76" stroke={INK} strokeWidth={1.5} strokeLinecap="round" />
    <Plate y={63} />
  </Shell>
);

const Right = () => <Car name="sedan" paint={PAINT} ink={INK} transform="translate(-1 18) scale(.255)" />;
/**
 * The matrix turns x into 160 - x, so a point at 20 lands at 140. A change to `Right` shows here
 * too.
 */
const Left = () => (
  <G transform="matrix(-1 0 0 1 160 0)">
    <Right />
  </G>
);

/**
 * The origin is moved to the dial's centre, so a needle path starts at 0 0 and negative y points
 * up. The dashed arc runs over the top and stays open below.
 */
const Dial = ({ x, needle }: { x: number; needle: string }) => (
  <G transform={`translate(${x} 50)`}>
    <Circle r={22} fill="#162030" stroke="#fff" strokeWidth={2} />
    <Path d="M-12 12A17 17 0 1112 12" stroke="#8FC3C7" strokeWidth={3} strokeDasharray="2 4" fill="none" />
    <Path d={needle} stroke={COLORS.RED} strokeWidth={2.5} strokeLinecap="round" />
  </G>
);

/** Figures of a display, drawn as strokes on a grid of 4 by 7. */
const FIGURES = {
  0: 'M0 0h4v7H0z',
  4: 'M0 0v3.5h4M4 0v7',
  8: 'M0 0h4v7H0zM0 3.5h4',
  2: 'M0 0h4v3.5H0V7h4',
  6: 'M4 0H0v7h4V3.5H0',
};

/**
 * Six figures, 6.8 apart, start at 61 and end at 99, which leaves 5 on each side of the display
 * from 56 to 104. Keys are indexes because 0 appears twice.
 */
const Odometer = () => (
  <>
    <Path d="M16 92V50c0-22 14-32 36-32h56c22 0 36 10 36 32v42z" fill="#2A3746" {...outline} />
    <Dial x={46} needle="M0 0l-9-9" />
    <Dial x={114} needle="M0 0l10-8" />
    <Rect x={56} y={74} width={48} height={14} rx={3} fill="#E7F6EC" />
    {([0, 4, 8, 2, 6, 0] as const).map((figure, index) => (
      <Path
        key={index}
        d={FIGURES[figure]}
        transform={`translate(${61 + index * 6.8} 77.5)`}
        stroke="#162030"
        strokeWidth={1.4}
        fill="none"
      />
    ))}
  </>
);

/**
 * The order is a contract: `captureView` indexes it by side, and the backgrounds below treat 4 as
 * the odometer and anything lower as a car.
 */
const VIEWS = [Front, Right, Rear, Left, Odometer];

/** How each example shows the view: as it should be, edited, from the wrong distance, cut off. */
const EXAMPLES = [
  (view: ReactNode) => <G transform="translate(12 17) scale(.85)">{view}</G>,
  (view: ReactNode) => (
    <>
      {[-5, 0, 5].map((shift) => (
        <G key={shift} transform={`translate(${shift} ${shift / 2.5})`} opacity={0.4}>
          {view}
        </G>
      ))}
      <Rect width={160} height={107} fill="#101828" opacity={0.6} />
    </>
  ),
  (view: ReactNode) => <G transform="translate(54 46) scale(.32)">{view}</G>,
  (view: ReactNode) => <G transform="translate(62 -6) scale(1.15)">{view}</G>,
];

/** A photo as it may come out: a view in one of the four examples. */
export const captures: Picture[][] = VIEWS.map((View, side) =>
  EXAMPLES.map((example) => ({
    box: [160, 107],
    // A car stands before a light wall with ground from y 72 down to 107; the odometer gets one
    // plain colour. The background lies outside the example, so moving or shrinking the view
    // leaves it in place.
    Drawing: () => (
      <>
        <Rect width={160} height={107} fill={side === 4 ? '#C9D3DC' : '#E9EEF4'} />
        {side < 4 && <Path d="M0 72h160v35H0z" fill="#C9D3DC" />}
        {example(<View />)}
      </>
    ),
  })),
);

/** The same view alone, for the tile that asks for it. */
export const captureView = (side: CaptureSide): Picture => ({ box: [160, 107], Drawing: VIEWS[side] });
