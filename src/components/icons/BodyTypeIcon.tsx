/*
 * Maps one numeric id to a small picture: `bodies` names a car for the shared `Car` drawing,
 * `fuels` holds the lines of a sign. The ids of the two tables don't overlap, so at most one
 * picture is drawn, and an id in neither leaves an empty hidden view.
 */
import { View } from 'react-native';

import { COLORS, grw } from '@/data/constants';
import { Path, Rect, Svg } from '@/platform/svg';

import { Car, type CarName } from './cars';

const TEAL = '#004D66';

/**
 * Several ids may share a car: 24 and 28 both draw the coupe.
 */
const bodies: Record<number, CarName> = {
  10: 'crossover',
  22: 'hatchback',
  23: 'sedan',
  24: 'coupe',
  25: 'wagon',
  27: 'convertible',
  28: 'coupe',
  34: 'truck',
  35: 'suv',
  36: 'pickup',
  37: 'van',
  89: 'crossover',
  90: 'van',
  91: 'hatchback',
  92: 'suv',
};

const leaf = 'M21 9.5c-4.5 0-7 2.3-7 5.5 0 1 .3 1.8.8 2.5 3.8.8 6.2-2 6.2-8zM14 20c.8-2.7 2.3-4.7 4.3-6.3';
const bolt = 'M18 8l-6.5 9h4.2l-1.2 7L21 15h-4.2z';

/** White signs on a teal ground. */
const fuels: Record<number, { d: string; isFilled?: boolean }> = {
  1: { d: 'M16.5 10.5c2.7 3.3 4 5.3 4 7.3a4 4 0 11-8 0c0-2 1.3-4 4-7.3z', isFilled: true },
  2: { d: 'M12.5 11v10h2.8a3.8 3.8 0 003.8-3.8v-2.4a3.8 3.8 0 00-3.8-3.8z' },
  3: { d: bolt, isFilled: true },
  4: { d: leaf },
  5: { d: 'M13.5 9v4M19.5 9v4M11 13h11v2.5a5.5 5.5 0 01-11 0zM16.5 21v3' },
};

/**
 * `width` and `height` size only the car; a fuel's sign stays at `grw(30)`.
 */
type BodyTypeIconProps = { bodyTypeID?: number; width?: number; height?: number };

/** A car of the body type, or a fuel's sign; nothing for other ids. */
export function BodyTypeIcon({ bodyTypeID = 0, width = grw(74), height = grw(25) }: BodyTypeIconProps) {
  // Without an id the default 0 finds nothing in either table. For 3 only `fuel` is set: the
  // filled bolt, with a thinner outline than the open signs.
  const body = bodies[bodyTypeID];
  const fuel = fuels[bodyTypeID];
  return (
    <View aria-hidden>
      {body && (
        <Svg width={width} height={height} viewBox="62 86 510 210">
          <Car name={body} paint={COLORS.PRIMARY_LIGHT} ink={COLORS.PRIMARY_DARK} />
        </Svg>
      )}
      {fuel && (
        <Svg width={grw(30)} height={grw(30)} viewBox="0 0 33 32">
          <Rect x={3} y={2.5} width={27} height={27} rx={9} fill={TEAL} />
          <Path
            d={fuel.d}
            fill={fuel.isFilled ? COLORS.WHITE : 'none'}
            stroke={COLORS.WHITE}
            strokeWidth={fuel.isFilled ? 1 : 1.9}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      )}
    </View>
  );
}
