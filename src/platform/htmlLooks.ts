/*
 * Works out what an HTML element adds to the style around it, and divides that between its text
 * and its box. lookOf merges the sources in order, each overriding those before: tag, `dir`,
 * classes, inline style. The readers translate single CSS declarations and may use the parent's
 * style or the looks to do so. splitLook then separates what children inherit, so that a padding,
 * for example, is not repeated at every level.
 */
import type { TextStyle, ViewStyle } from 'react-native';

import type { HtmlElement } from './htmlNode';

/** Line height as a multiple of the font size: Arabic letters reach far below the baseline. */
export const LINE = 1.6;

export type HtmlLooks = {
  base: TextStyle;
  /** By the names of the tags and of the classes. */
  tags: Record<string, TextStyle>;
  classes: Record<string, TextStyle>;
  isRightToLeft: boolean;
};

/**
 * Shared objects: lookOf copies their properties into a new style and must not change them.
 */
const underline: TextStyle = { textDecorationLine: 'underline' };
const lineThrough: TextStyle = { textDecorationLine: 'line-through' };
const OWN: Record<string, TextStyle> = {
  del: lineThrough,
  i: { fontStyle: 'italic' },
  ins: underline,
  mark: { backgroundColor: '#FFF3A3' },
  s: lineThrough,
  strike: lineThrough,
  u: underline,
};

/** Factors of the parent's font size. */
const SMALLER: Record<string, number> = { small: 0.83, sub: 0.75, sup: 0.75 };

const NAMED_SIZES: Record<string, number> = {
  'xx-small': 9,
  'x-small': 10,
  small: 12,
  medium: 14,
  large: 17,
  'x-large': 21,
  'xx-large': 28,
  'xxx-large': 42,
};

/**
 * Inside a size of 14, "1.5em" and "150%" give 21, and "12pt" gives 16 anywhere. A value that
 * cannot be read, or a size of zero, falls back to the size around it.
 */
function fontSize(value: string, around: number) {
  const [, digits, unit] = /^([\d.]+)(px|pt|em|rem|%)$/.exec(value) ?? [];
  const units: Record<string, number> = { px: 1, pt: 4 / 3, em: around, rem: 16, '%': around / 100 };
  return NAMED_SIZES[value] ?? (Number(digits) * units[unit] || around);
}

/**
 * A reader that returns undefined changes nothing, and neither does a property without a reader,
 * since Object.assign skips undefined.
 */
const readers: Record<string, (value: string, around: TextStyle, looks: HtmlLooks) => TextStyle | undefined> =
  {
    color: (color) => ({ color }),
    'background-color': (backgroundColor) => ({ backgroundColor }),
    direction: (value) => ({ writingDirection: value as 'rtl' }),
    'font-size': (value, around) => ({ fontSize: fontSize(value, around.fontSize ?? 14) }),
    'font-style': (value) => ({ fontStyle: value as 'italic' }),
    // The typeface has a family for each weight.
    'font-weight': (value, _, { tags, base }) =>
      value === 'bold' || Number(value) >= 600 ? tags.b : { fontFamily: base.fontFamily },
    'text-align'(value, _, { isRightToLeft }) {
      if (value !== 'start' && value !== 'end') return { textAlign: value as 'center' };
      // From left to right, `start` gives left and `end` gives right; from right to left they
      // swap.
      return { textAlign: (value === 'start') === isRightToLeft ? 'right' : 'left' };
    },
    'text-decoration'(value) {
      if (value.includes('underline')) return underline;
      return value.includes('line-through') ? lineThrough : undefined;
    },
  };
readers['text-decoration-line'] = readers['text-decoration'];

/** An element's style from its tag, classes and inline style; `around` is the parent's text style. */
export function lookOf({ tag, attributes }: HtmlElement, around: TextStyle, looks: HtmlLooks): TextStyle {
  const look: TextStyle = { ...OWN[tag], ...(/^h[4-6]$/.test(tag) && looks.tags.b), ...looks.tags[tag] };
  // Relative to the parent: `sub` inside 14 becomes 10.5. This replaces a size from the looks, but
  // classes and inline style can still change it.
  if (SMALLER[tag]) look.fontSize = (around.fontSize ?? 14) * SMALLER[tag];
  if (attributes.dir === 'rtl') look.textAlign = 'right';
  if (attributes.dir === 'ltr') look.textAlign = 'left';
  for (const name of attributes.class?.split(' ') ?? []) Object.assign(look, looks.classes[name]);
  for (const entry of attributes.style?.toLowerCase().split(';') ?? []) {
    const [name, value = ''] = entry.split(':').map((part) => part.trim());
    Object.assign(look, readers[name]?.(value, around, looks));
  }
  // A text has one value for its lines, and the element's own would replace the inherited one: an
  // `s` inside a `u` has to ask for both.
  const lines = [around.textDecorationLine, look.textDecorationLine];
  if (lines.includes('underline') && lines.includes('line-through'))
    look.textDecorationLine = 'underline line-through';
  return look;
}

/**
 * Whatever is not named here, such as padding or background, stays with the box.
 */
const TEXTUAL =
  'color fontFamily fontSize fontStyle fontWeight textAlign textDecorationLine writingDirection'.split(' ');

/** Splits a style into what the text inside inherits and what applies to the box alone. */
export function splitLook(look: TextStyle): [text: TextStyle, box: ViewStyle] {
  const entries = Object.entries(look);
  return [
    Object.fromEntries(entries.filter(([name]) => TEXTUAL.includes(name))),
    Object.fromEntries(entries.filter(([name]) => !TEXTUAL.includes(name))),
  ];
}
