/*
 * Draws two square pictures that show where a car's VIN is found, one on the car and one on its
 * registration card. Both are layered from back to front on the same rounded ground, so the order
 * of the shapes decides what covers what. Red marks the place to look at, and the same strip of
 * bars stands for the number in both, moved and stretched by a `G` around it.
 */
import type { ReactNode } from 'react';

import type { Picture } from '@/components/icons/Drawn';
import { COLORS } from '@/data/constants';
import { Circle, Ellipse, G, Path, Rect } from '@/platform/svg';

const INK = COLORS.PRIMARY_DARK;
const PAINT = '#8FC3C7';
/**
 * Spread into the larger shapes so that they share one line; `as const` keeps 'round' a literal,
 * as the join's type asks.
 */
const outline = { stroke: INK, strokeWidth: 2.5, strokeLinejoin: 'round' } as const;

/** Seventeen characters, as bars of a plate. */
const Bars = () => (
  <Path
    d="M0 0v13M4 0v13M10 0v13M13 0v13M19 0v13M25 0v13M28 0v13M34 0v13M40 0v13M43 0v13M49 0v13M55 0v13M58 0v13M64 0v13M70 0v13M73 0v13M79 0v13"
    stroke={INK}
    strokeWidth={2.5}
  />
);

/**
 * Children are drawn after the square and so lie on top of it. Their coordinates run from 0 to 200
 * both ways.
 */
const Ground = ({ children }: { children: ReactNode }) => (
  <>
    <Rect width={200} height={200} rx={16} fill={COLORS.PRIMARY_LIGHT} />
    {children}
  </>
);

/** The plate behind the windscreen's lower corner, and the one in the frame of the driver's door. */
const Vin = () => (
  <Ground>
    <Path d="M18 104L46 42c3-6 7-9 14-10 26-3 54-3 80 0 7 1 11 4 14 10l28 62z" fill={PAINT} {...outline} />
    <Path
      d="M34 98l24-52c1.5-3 3.5-4 7-4.5 23-2 47-2 70 0 3.5.5 5.5 1.5 7 4.5l24 52c-44-5-88-5-132 0z"
      fill="#fff"
      {...outline}
    />
    <Path d="M84 93l26-40M102 93l20-31" stroke="#E3F1F2" strokeWidth={6} strokeLinecap="round" />
    <Path d="M14 104c57-7 115-7 172 0l6 24H8z" fill={PAINT} {...outline} />
    <Rect x={132} y={82} width={22} height={9} rx={2} fill={COLORS.RED} />
    <Path d="M143 91v36" stroke={COLORS.RED} strokeWidth={2.5} strokeDasharray="1 5" strokeLinecap="round" />
    <Rect x={34} y={130} width={132} height={46} rx={10} fill="#fff" stroke={COLORS.RED} strokeWidth={2.5} />
    <G transform="translate(52 146) scale(1.22 1.1)">
      <Bars />
    </G>
  </Ground>
);

/** A registration card whose chassis number is marked. */
const Registration = () => (
  <Ground>
    <Rect x={16} y={42} width={168} height={116} rx={12} fill="#fff" {...outline} />
    <Path d="M16 66h168V54a12 12 0 00-12-12H28a12 12 0 00-12 12z" fill={INK} />
    <Path d="M30 54h58" stroke="#fff" strokeWidth={5} strokeLinecap="round" />
    <Circle cx={166} cy={54} r={6} fill={PAINT} />
    <Rect x={30} y={78} width={36} height={40} rx={5} fill={COLORS.PRIMARY_LIGHT} />
    <Ellipse cx={48} cy={93} rx={7} ry={8} fill={PAINT} />
    <Path d="M35 118c0-9 5-14 13-14s13 5 13 14z" fill={PAINT} />
    <Path d="M80 84h44M80 97h82M80 110h62" stroke="#C9D3DC" strokeWidth={5} strokeLinecap="round" />
    <Rect
      x={26}
      y={125}
      width={148}
      height={24}
      rx={7}
      fill="#FDECEA"
      stroke={COLORS.RED}
      strokeWidth={2.5}
    />
    <G transform="translate(50 131) scale(1.27 .9)">
      <Bars />
    </G>
  </Ground>
);

/**
 * `box` repeats the size of the ground and has to change with it. The bars are 79 wide, so a scale
 * of 1.22 from x = 52 takes them to about 148, centred in the red frame that runs from 34 to 166.
 * The dotted line at x = 143 leads from the small red mark down to that frame.
 */
export const VIN_PLACE: Picture = { box: [200, 200], Drawing: Vin };
/**
 * Here the bars are scaled by 1.27 from x = 50 and end near 150, centred in the red band from 26
 * to 174. A change to the band needs a new translation and scale.
 */
export const REGISTRATION_CARD: Picture = { box: [200, 200], Drawing: Registration };
