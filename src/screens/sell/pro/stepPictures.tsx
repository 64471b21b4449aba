/*
 * Draws the pictures for the five steps as SVG, in the colors of the app. All share one drawing
 * area and one of two backgrounds: an oval field for phones and people, or a road scene with a
 * car. Steps places them beside its texts through Drawn. Within a picture, later shapes cover
 * earlier ones, so the order of the elements is part of the drawing.
 */
import type { ReactNode } from 'react';

import { Car } from '@/components/icons/cars';
import type { Picture } from '@/components/icons/Drawn';
import { glyphs } from '@/components/icons/glyphs';
import { Scene, Sign } from '@/components/icons/pictures/guides';
import { COLORS } from '@/data/constants';
import { Circle, Ellipse, G, Path, Rect } from '@/platform/svg';

const INK = COLORS.PRIMARY_DARK;
/**
 * The same paint is used for the car on the road and for the small one on the phone, so that both
 * look like one car.
 */
const PAINT = '#F2B8BB';
/**
 * Spread into shapes for rounded outlines. A strokeWidth written after the spread wins, as with
 * the tick in INSPECT, which is 4 wide instead of 2; written before it, it would be lost. The
 * const assertion keeps 'round' a literal, which the SVG props ask for.
 */
const line = { strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * Every picture gets the same area of 160 by 110, and all coordinates below are counted in it.
 * Sharing it keeps the pictures the same size and shape beside the texts.
 */
const picture = (Drawing: Picture['Drawing']): Picture => ({ box: [160, 110], Drawing });

/**
 * The oval is centred on x 80, half the width, and reaches from 14 to 146 across and from 6 to 106
 * down, so it stays inside the area. It comes before the children and lies behind them. In CONSULT
 * the order counts again: the white bubble is drawn second and covers the corner of the first,
 * where both span x 68 to 100 and y 50 to 56.
 */
const Field = ({ children }: { children: ReactNode }) => (
  <>
    <Ellipse cx={80} cy={56} rx={66} ry={50} fill={COLORS.PRIMARY_LIGHT} />
    {children}
  </>
);

/**
 * Shared by INSPECT and SELL, so the car looks the same in both, and the children add what sets
 * them apart. The magnifier of INSPECT has a lens of radius 22 around 98, 50, and its handle
 * begins at 114, 66, right at the rim. The lens is filled at 0.8, which lets what lies behind it
 * show through faintly.
 */
const OnTheRoad = ({ children }: { children: ReactNode }) => (
  <Scene tint={COLORS.PRIMARY_LIGHT} ink={INK} paint={PAINT} car="sedan">
    {children}
  </Scene>
);

/** The car's details on a phone. */
export const TELL = picture(() => (
  <Field>
    <Rect x={54} y={6} width={52} height={98} rx={9} fill="#fff" stroke={INK} {...line} />
    <Car name="sedan" paint={PAINT} ink={INK} transform="translate(52.5 10) scale(.086)" />
    <Path d="M62 46h36M62 56h36M62 66h24" stroke="#C9D3DC" strokeWidth={5} strokeLinecap="round" />
    <Rect x={62} y={80} width={36} height={12} rx={4} fill={COLORS.RED} />
    <Sign d={glyphs.edit} x={118} y={42} color={COLORS.PRIMARY} />
  </Field>
));

/** A magnifier over the car. */
export const INSPECT = picture(() => (
  <OnTheRoad>
    <Path d="M114 66l17 17" stroke={INK} strokeWidth={7} strokeLinecap="round" />
    <Circle cx={98} cy={50} r={22} fill="#fff" fillOpacity={0.8} stroke={INK} strokeWidth={4} />
    <Path d="M88 50.5l7 7L109 43" stroke={COLORS.GREEN} fill="none" {...line} strokeWidth={4} />
  </OnTheRoad>
));

/** Two people talk about the price. */
export const CONSULT = picture(() => (
  <Field>
    <Path
      d="M34 14h56a10 10 0 0110 10v22a10 10 0 01-10 10H54L40 68V56h-6a10 10 0 01-10-10V24a10 10 0 0110-10z"
      fill={COLORS.PRIMARY}
    />
    <G transform="translate(47 20) scale(1.25)">
      <Path d={glyphs.tag} stroke="#fff" fill="none" {...line} />
    </G>
    <Path
      d="M78 50h48a10 10 0 0110 10v18a10 10 0 01-10 10h-4v11l-13-11H78a10 10 0 01-10-10V60a10 10 0 0110-10z"
      fill="#fff"
      stroke={INK}
      {...line}
    />
    <Path d="M82 64h40M82 75h26" stroke="#C9D3DC" strokeWidth={5} strokeLinecap="round" />
  </Field>
));

/** Somebody with a headset. */
export const ANSWER = picture(() => (
  <Field>
    <Path d="M42 104c0-22 15-32 38-32s38 10 38 32z" fill={COLORS.PRIMARY} stroke={INK} {...line} />
    <Path d="M71 62h18v14a9 9 0 01-18 0z" fill="#EFC7A4" />
    <Circle cx={80} cy={46} r={20} fill="#F7D9BD" stroke={INK} {...line} />
    <Path d="M60.5 44c0-14 8-21 19.5-21s19.5 7 19.5 21c-7-1-12-4-15-10-5 6-13 10-24 10z" fill={INK} />
    <Path
      d="M57 46c0-17 9-28 23-28s23 11 23 28"
      stroke={COLORS.RED}
      fill="none"
      {...line}
      strokeWidth={3.5}
    />
    <Path d="M102 54c0 8-6 11-14 11" stroke={COLORS.RED} fill="none" {...line} />
    <Rect x={53} y={42} width={9} height={15} rx={4} fill={COLORS.RED} />
    <Rect x={98} y={42} width={9} height={15} rx={4} fill={COLORS.RED} />
    <Sign d={glyphs.phone} x={128} y={32} color={COLORS.PRIMARY} />
  </Field>
));

/** The key changes hands. */
export const SELL = picture(() => (
  <OnTheRoad>
    <Sign d={glyphs.key} x={56} y={24} color={COLORS.PRIMARY} />
    <Sign d={glyphs.cash} x={104} y={24} color={COLORS.GREEN} />
  </OnTheRoad>
));
