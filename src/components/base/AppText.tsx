import { StyleSheet, Text, type TextProps } from 'react-native';

import { COLORS, FONTS, grw } from '@/data/constants';

import { useDirection } from './direction';
import { nameDirection } from './nameDirection';
import { roomForTails } from './roomForTails';

const weights = {
  light: FONTS.AlmaraiLight_300,
  regular: FONTS.AlmaraiRegular_400,
  bold: FONTS.AlmaraiBold_700,
  extraBold: FONTS.AlmaraiExtraBold_800,
};

export type AppTextProps = TextProps & {
  size?: number;
  weight?: keyof typeof weights;
  color?: string;
  /** `start` is the side where reading starts. */
  align?: 'start' | 'center' | 'end';
};

/** Arabic letters reach far below the line that the typeface itself asks for. */
const LINE = 1.45;

/** Narrow phones scale texts down, but never below what can be read. */
const SMALLEST = 12;

/** All text of the app: Almarai, aligned by the language, untouched by the system's font scaling. */
export function AppText({
  size = 13,
  weight = 'regular',
  color = COLORS.BLACK,
  align = 'start',
  style,
  ...rest
}: AppTextProps) {
  const direction = useDirection();
  const textAlign = align === 'center' ? 'center' : direction[align];
  const given = StyleSheet.flatten(style) || {};
  const fontSize = Math.max(SMALLEST, given.fontSize ?? grw(size));
  const lineHeight = given.lineHeight ?? Math.round(fontSize * LINE);
  return (
    <Text
      allowFontScaling={false}
      {...rest}
      style={[
        {
          fontFamily: weights[weight],
          lineHeight,
          color,
          textAlign,
          writingDirection: nameDirection(rest.children) ?? direction.writingDirection,
        },
        style,
        { fontSize },
        roomForTails(rest.children, fontSize, lineHeight, given),
      ]}
    />
  );
}
