/*
 * Draws one named glyph on a grid of 24 and mirrors it in Arabic when its name is in
 * `directional`.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useDirection } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import { Path, Svg } from '@/platform/svg';

import { directional, filled, glyphs, type IconName } from './glyphs';

type IconProps = {
  name: IconName;
  /** In design pixels. */
  size?: number;
  color?: string;
  /**
   * In units of the grid of 24, so it grows with `size`: 1.75 at size 48 comes out 3.5 design
   * pixels wide.
   */
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
};

/** One icon of the family. It is decoration: the control around it carries the label. */
export function Icon({ name, size = 24, color = COLORS.BLACK, strokeWidth = 1.75, style }: IconProps) {
  const { isArabic } = useDirection();
  const side = grw(size);
  // A `transform` in the caller's `style` comes later in the list and replaces this mirroring.
  const mirrored = isArabic && directional.includes(name);
  return (
    <Svg
      width={side}
      height={side}
      viewBox="0 0 24 24"
      fill="none"
      style={[{ flexShrink: 0 }, mirrored && { transform: [{ scaleX: -1 }] }, style]}
      accessible={false}
      aria-hidden
    >
      <Path
        d={glyphs[name]}
        stroke={color}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill={filled.includes(name) ? color : 'none'}
      />
    </Svg>
  );
}
