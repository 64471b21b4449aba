import { COLORS } from '@/data/constants';
import { Path } from '@/platform/svg';

import { cars } from '../cars';

// In a file of their own: the first screen shows them, and none of the others.

const ring = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

const { shell, glass, wheels, radius } = cars.sedan;
const wheel = (x: number) => ring(x, 290 - radius, radius) + ring(x, 290 - radius, radius * 0.45);
const dark = glass + wheels.map(wheel).join('');
const place = 'translate(32 34) scale(.4)';

/** In place of a picture that is missing or still loading. Long lists draw it for each card: it has few parts. */
export const Placeholder = () => (
  <>
    <Path d="M0 146h320v54H0z" fill="#EAEEF1" />
    <Path d="M68 150a92 5 0 1 0 184 0a92 5 0 1 0 -184 0z" fill="#DCE2E7" />
    <Path
      d={shell}
      transform={place}
      fill={COLORS.FIELD}
      stroke="#C3CCD4"
      strokeWidth={8}
      strokeLinejoin="round"
    />
    <Path d={dark} transform={place} fill="#C3CCD4" fillRule="evenodd" />
  </>
);

/** Behind the words of a tile. */
export const BigArrow = () => (
  <>
    <Path d="M58 0h44l56 55-56 55H58l56-55z" fill="#fff" opacity={0.12} />
    <Path d="M8 0h34l56 55-56 55H8l56-55z" fill="#fff" opacity={0.07} />
  </>
);
