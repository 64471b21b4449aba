import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

import { COLORS, FONTS, grw } from '@/data/constants';
import { withoutRecords } from '@/platform/jsx/textProps';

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

/** Line height: Arabic letters reach far below the font's own line. */
const LINE = 1.45;

/** Narrow phones scale texts down, but never below what can be read. */
const SMALLEST = 12;

/**
 * A malformed response can hold an object in place of a string. React would throw on it, and a sentence built
 * from it would read "[object Object]": both are left out.
 */
function drawable(content: ReactNode): ReactNode {
  if (typeof content === 'string') return withoutRecords(content);
  if (Array.isArray(content)) return content.map(drawable);
  return typeof content !== 'object' || isValidElement(content) ? content : null;
}

/** All text of the app: Almarai, aligned by the language, untouched by the system's font scaling. */
export function AppText({
  size = 13,
  weight = 'regular',
  color = COLORS.BLACK,
  align = 'start',
  style,
  children,
  ...rest
}: AppTextProps) {
  const content = drawable(children);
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
          writingDirection: nameDirection(content) ?? direction.writingDirection,
        },
        style,
        { fontSize },
        roomForTails(content, fontSize, lineHeight, given),
      ]}
    >
      {content}
    </Text>
  );
}
