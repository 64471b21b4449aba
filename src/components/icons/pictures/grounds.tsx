import { Ellipse, Path } from 'react-native-svg';

import { COLORS } from '@/data/constants';

import { Car } from '../cars';

// In a file of their own: the first screen shows them, and none of the others.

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

/** Behind the words of a tile. */
export const BigArrow = () => (
  <>
    <Path d="M58 0h44l56 55-56 55H58l56-55z" fill="#fff" opacity={0.12} />
    <Path d="M8 0h34l56 55-56 55H8l56-55z" fill="#fff" opacity={0.07} />
  </>
);
