/*
 * Draws one of two small flags as vector shapes and clips it to a rounded rectangle. Both drawings
 * fill the same 24 by 18 box, so they are interchangeable inside the `Svg`.
 */
import { grw } from '@/data/constants';
import { ClipPath, Defs, G, Path, Rect, Svg } from '@/platform/svg';

/**
 * Three bands, each 6 of the 18 units high. The triangle comes after them and the star last, since
 * later shapes cover earlier ones.
 */
const Jordan = () => (
  <>
    <Path d="M0 0h24v6H0z" fill="#1B2430" />
    <Path d="M0 6h24v6H0z" fill="#fff" />
    <Path d="M0 12h24v6H0z" fill="#17803D" />
    <Path d="M0 0l12 9-12 9z" fill="#D92D35" />
    <Path d="M4 7l.6 1.3 1.4-.2-.8 1.1.8 1.1-1.4-.2L4 11.4l-.6-1.3-1.4.2.8-1.1-.8-1.1 1.4.2z" fill="#fff" />
  </>
);

/**
 * Each red line lies on a wider white one: 5.6 under 3.2 leaves a white edge of 1.2 on both sides
 * of the cross.
 */
const Britain = () => (
  <>
    <Path d="M0 0h24v18H0z" fill="#1F3C88" />
    <Path d="M0 0l24 18M24 0L0 18" stroke="#fff" strokeWidth={3.6} />
    <Path d="M0 0l24 18M24 0L0 18" stroke="#D92D35" strokeWidth={1.3} />
    <Path d="M12 0v18M0 9h24" stroke="#fff" strokeWidth={5.6} />
    <Path d="M12 0v18M0 9h24" stroke="#D92D35" strokeWidth={3.2} />
  </>
);

/** A flag that represents a language. */
export const Flag = ({ language }: { language: 'arabic' | 'english' }) => (
  <Svg width={grw(24)} height={grw(18)} viewBox="0 0 24 18" aria-hidden>
    <Defs>
      <ClipPath id="flag">
        <Rect width={24} height={18} rx={3} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#flag)">{language === 'arabic' ? <Jordan /> : <Britain />}</G>
  </Svg>
);
