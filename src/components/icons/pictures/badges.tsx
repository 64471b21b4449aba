/*
 * Builds badge pictures from a table of looks and two languages. `badge` joins a look's colours
 * and sign with the lettering of the language and returns a component; the seal behind the sign is
 * computed once on loading and shared by them all. The components return bare shapes, so they need
 * an `Svg` around them.
 */
import { COLORS, GRADE_COLORS } from '@/data/constants';
import { Path } from '@/platform/svg';

import { glyphs } from '../glyphs';
import { lettering } from './lettering';

type Look = { ink: string; tint: string; sign: string };

/**
 * The keys also form the names in `lettering`: `ai` needs `aiEnglish` and `aiArabic`, so a new
 * look needs both entries there.
 */
const looks = {
  excellent: { ink: GRADE_COLORS.excellent.text, tint: '#D3EFDC', sign: glyphs.star },
  veryGood: { ink: GRADE_COLORS.good.text, tint: '#FFE9B8', sign: glyphs.check },
  average: { ink: GRADE_COLORS.average.text, tint: '#FBD9D5', sign: glyphs.wrench },
  ai: { ink: COLORS.AI_COLOR, tint: '#DDD5FB', sign: glyphs.sparkle },
  newCar: { ink: COLORS.PRIMARY, tint: '#CBE6E8', sign: glyphs.key },
  dealership: { ink: COLORS.PRIMARY_DARK, tint: '#CBE6E8', sign: glyphs.building },
  preOwned: { ink: COLORS.GRAY, tint: COLORS.LINE, sign: glyphs.shieldCheck },
} satisfies Record<string, Look>;

// Twelve soft waves around a disc.
const SEAL = Array.from({ length: 12 }, (_, index) => {
  // A point around the centre 46.5, 34; `turn` is in radians, clockwise from the top. `at(0, 29)`
  // gives `46.5 5.0`.
  const at = (turn: number, radius: number) =>
    [46.5 + radius * Math.sin(turn), 34 - radius * Math.cos(turn)].map((n) => n.toFixed(1)).join(' ');
  const step = Math.PI / 6;
  // Only the first wave sets the starting point; the others go on from the last end. Wave 0 runs
  // from `46.5 5.0` to `61.0 8.9` with its control point at `55.8 -0.8`. The curve doesn't reach
  // that point but peaks near radius 32, so it stays inside the picture.
  return `${index ? '' : `M${at(0, 29)}`}Q${at((index + 0.5) * step, 36)} ${at((index + 1) * step, 29)}`;
}).join('');

const badge = (look: keyof typeof looks, language: 'English' | 'Arabic') =>
  function Badge() {
    // Later shapes cover earlier ones: the plate hides the inner ends of the ribbon, and the
    // lettering lies on the plate. The sign's middle, 12 on its grid, lands on 30.9 + 1.3 × 12 =
    // 46.5, the seal's axis.
    const { ink, tint, sign } = looks[look];
    return (
      <>
        <Path d={`${SEAL}z`} fill={tint} />
        <Path d="M46.5 11a23 23 0 100 46 23 23 0 000-46z" fill="#fff" />
        <Path
          d={sign}
          transform="translate(30.9 17) scale(1.3)"
          stroke={ink}
          strokeWidth={1.9}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
        <Path d="M2 74l9-9v24l-9-2 3-6.5zM91 74l-9-9v24l9-2-3-6.5z" fill={ink} opacity={0.6} />
        <Path d="M11 64h71a4 4 0 014 4v18a4 4 0 01-4 4H11a4 4 0 01-4-4V68a4 4 0 014-4z" fill={ink} />
        <Path d={lettering[`${look}${language}`]} fill="#fff" />
      </>
    );
  };

export const ExcellentEnglish = badge('excellent', 'English');
export const ExcellentArabic = badge('excellent', 'Arabic');
export const VeryGoodEnglish = badge('veryGood', 'English');
export const VeryGoodArabic = badge('veryGood', 'Arabic');
export const AverageEnglish = badge('average', 'English');
export const AverageArabic = badge('average', 'Arabic');
export const AiEnglish = badge('ai', 'English');
export const AiArabic = badge('ai', 'Arabic');
export const NewCarEnglish = badge('newCar', 'English');
export const NewCarArabic = badge('newCar', 'Arabic');
export const DealershipEnglish = badge('dealership', 'English');
export const DealershipArabic = badge('dealership', 'Arabic');
export const PreOwnedEnglish = badge('preOwned', 'English');
export const PreOwnedArabic = badge('preOwned', 'Arabic');
