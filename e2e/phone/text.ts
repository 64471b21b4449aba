// The room that a text takes, by the widths in the app's font files.
import { create, type Font } from 'fontkit';
import { readFileSync } from 'node:fs';
import type { TextStyle } from 'react-native';

/** A piece of a text in one style. */
export type Span = { text: string; style: TextStyle };

/** The font's line height, as a multiple of the font size. */
const LINE_HEIGHT = 1.116;
/** Line breaks, spaces, and words up to where a line may break. */
const PIECES = /\n| +|[^ \n-]*-|[^ \n-]+/g;

const fonts: Record<string, Font> = {};
const widths: Record<string, number> = {};

function widthOf(piece: string, { fontFamily = 'Almarai_400Regular', fontSize = 14 }: TextStyle) {
  const file = `@expo-google-fonts/almarai/${fontFamily.split('_')[1]}/${fontFamily}.ttf`;
  const font = (fonts[fontFamily] ??= create(readFileSync(`node_modules/${file}`)) as Font);
  const units = (widths[fontFamily + piece] ??= font.layout(piece.replace(/\p{Cf}/gu, '')).advanceWidth);
  return (units / font.unitsPerEm) * fontSize;
}

const lineHeightOf = ({ lineHeight, fontSize = 14 }: TextStyle) => lineHeight ?? fontSize * LINE_HEIGHT;

export function measureText(spans: Span[], maxWidth: number, maxLines = Infinity) {
  const lines = [0];
  for (const { text, style } of spans)
    for (const piece of text.match(PIECES) ?? []) {
      const width = piece === '\n' ? 0 : widthOf(piece, style);
      const filled = lines[lines.length - 1];
      const wraps = filled > 0 && piece[0] !== ' ' && filled + width > maxWidth + 0.5;
      if (piece === '\n' || wraps) lines.push(width);
      else lines[lines.length - 1] += width;
    }
  const lineHeight = Math.max(0, ...spans.map(({ style }) => lineHeightOf(style)));
  return {
    width: Math.min(maxWidth, Math.ceil(Math.max(...lines))),
    height: Math.min(lines.length, maxLines) * lineHeight,
  };
}
