import { COLORS } from '@/data/constants';
import { Circle, G, Path, Rect } from '@/platform/svg';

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

/** Behind the head of the sign-in screens: a car on its way through hills, over the white of the page. */
export const Background = () => (
  <>
    <Path d="M0 0h375v220H0z" fill={COLORS.PRIMARY_LIGHT} />
    <Circle cx={306} cy={84} r={24} fill="#fff" opacity={0.75} />
    <Path d="M0 128c62-40 122-36 176-8s126 26 199-20v120H0z" fill="#D0E6E8" />
    <Path d="M0 164c88-36 160-26 224-8s112 8 151-14v78H0z" fill="#BBDADD" />
    <Path d="M0 198c120-16 255-16 375 0v22H0z" fill={COLORS.PRIMARY_DARK} />
    <Path
      d="M8 205c114-14 245-14 359 0"
      stroke="#fff"
      strokeWidth={1.5}
      strokeDasharray="14 12"
      fill="none"
    />
    <Path d="M0 213c120-15 255-15 375 0v7H0z" fill="#fff" />
    <Car
      name="crossover"
      paint="#fff"
      ink={COLORS.PRIMARY_DARK}
      width={7}
      transform="translate(96 111) scale(.29)"
    />
  </>
);
