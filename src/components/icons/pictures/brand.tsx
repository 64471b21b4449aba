import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { COLORS } from '@/data/constants';

import { Car } from '../cars';
import { lettering } from './lettering';

const line = { strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' } as const;

/** A "T" under a car's roof: the roof is its bar, a road its stem. */
export const Sign = () => (
  <>
    <Rect width={64} height={64} rx={18} fill={COLORS.PRIMARY} />
    <Path d="M13 31c4.5-9.5 10-13.5 19-13.5S46.5 21.5 51 31" stroke="#fff" strokeWidth={6.5} {...line} />
    <Path d="M32 19v29" stroke="#fff" strokeWidth={6.5} {...line} />
    <Circle cx={18.5} cy={43} r={4.2} fill="#fff" />
    <Circle cx={45.5} cy={43} r={4.2} fill={COLORS.RED} />
  </>
);

export const Logo = () => (
  <>
    <G transform="scale(.75) translate(2 1.3)">
      <Sign />
    </G>
    <Path d={lettering.tarv} fill={COLORS.PRIMARY_DARK} />
    <Path d="M139.5 13v25" stroke="#C9DDE0" strokeWidth={1.5} strokeLinecap="round" />
    <Path d={lettering.tarvArabic} fill={COLORS.PRIMARY_DARK} />
  </>
);

/** Behind the head of the sign-in screens: a road over hills, fading into the page. */
export const Background = () => (
  <>
    <Path d="M0 0h375v220H0z" fill="#E3F1F2" />
    <Circle cx={300} cy={64} r={30} fill="#fff" opacity={0.7} />
    <Path d="M0 118c60-44 118-42 172-10s128 30 203-22v134H0z" fill="#D0E6E8" />
    <Path d="M0 156c88-34 160-22 224-4s112 10 151-10v78H0z" fill="#BBDADD" />
    <Path
      d="M150 220c18-32 30-44 60-58 18-9 14-16-6-21l10-2c34 7 40 18 20 31-24 16-28 28-30 50z"
      fill="#fff"
      opacity={0.85}
    />
    <Path d="M0 204c120-18 250-18 375 0v17H0z" fill="#fff" />
  </>
);

/** In place of a picture that is missing or still loading. */
export const Placeholder = () => (
  <>
    <Path d="M0 0h320v200H0z" fill={COLORS.DISABLE_BACKGROUND} />
    <Path d="M0 146h320v54H0z" fill="#EAEEF1" />
    <Ellipse cx={160} cy={150} rx={92} ry={5} fill="#DCE2E7" />
    <Car
      name="sedan"
      paint={COLORS.DISABLE_BACKGROUND}
      ink="#C3CCD4"
      width={8}
      transform="translate(32 34) scale(.4)"
    />
  </>
);
