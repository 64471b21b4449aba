import { readFileSync } from 'node:fs';

import { create, type Font } from 'fontkit';

const load = (name: string) =>
  create(readFileSync(require.resolve(`@expo-google-fonts/almarai/${name}.ttf`))) as Font;

const fonts = {
  regular: load('400Regular/Almarai_400Regular'),
  bold: load('800ExtraBold/Almarai_800ExtraBold'),
};

type Look = {
  x: number;
  /** Of the baseline. */
  y: number;
  size: number;
  weight?: keyof typeof fonts;
  fill?: string;
  /** `start` is the side where the text's own language starts. */
  anchor?: 'start' | 'middle';
  /** A longer text takes smaller letters. */
  maxWidth?: number;
};

const LATIN = /[A-Za-z0-9][A-Za-z0-9.,%+]*/;

/** Runs of one text direction, in visual order from left to right. */
function stretches(text: string, isArabic: boolean) {
  if (!isArabic) return [text];
  return text
    .split(new RegExp(`(${LATIN.source})`))
    .filter(Boolean)
    .reverse();
}

/** Text as outlines: a web font doesn't load inside a picture, and phones know no fonts there at all. */
export function lettering(text: string, look: Look) {
  const { x, y, weight = 'bold', fill = '#fff', anchor = 'start', maxWidth = Infinity } = look;
  const font = fonts[weight];
  const isArabic = /[\u0600-\u06ff]/.test(text);
  const runs = stretches(text, isArabic).map((part) => font.layout(part));
  const length = runs.reduce((sum, run) => sum + run.advanceWidth, 0) / font.unitsPerEm;
  const size = Math.min(look.size, maxWidth / length);
  const scale = size / font.unitsPerEm;
  let pen = x - length * size * (anchor === 'middle' ? 0.5 : isArabic ? 1 : 0);
  let d = '';
  for (const { glyphs, positions } of runs)
    glyphs.forEach((glyph, index) => {
      const { xOffset, yOffset, xAdvance } = positions[index];
      d += glyph.path
        .scale(scale, -scale)
        .translate(pen + xOffset * scale, y - yOffset * scale)
        .toSVG();
      pen += xAdvance * scale;
    });
  return `<path fill="${fill}" d="${d.replace(/\d+\.\d+/g, (value) => String(Number(Number(value).toFixed(1))))}"/>`;
}
