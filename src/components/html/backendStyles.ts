/*
 * Holds the looks of descriptions as plain style objects, which serve both the native HTML view
 * and, turned into CSS rules, the editor's page. A change here therefore shows in both places. The
 * class styles depend on the text's direction, which picks the side of an indent: `ql-indent-3`
 * gives 3 × 24 = 72 of padding, on the right for right-to-left text and on the left otherwise.
 */
import type { TextStyle } from 'react-native';

import { COLORS, FONTS, grw } from '@/data/constants';

const plain: TextStyle = { marginTop: 0, marginBottom: 0 };
/**
 * Padded on both sides, so the markers have room whichever way the text runs.
 */
const list: TextStyle = { marginTop: 4, marginBottom: 4, paddingLeft: 20, paddingRight: 20 };

/**
 * A basis of 0 with equal growth shares a row evenly whatever the cells hold. The border style is
 * spelled out because CSS draws no border without one.
 */
const cell: TextStyle = {
  flexGrow: 1,
  flexBasis: 0,
  padding: 6,
  borderWidth: 1,
  borderStyle: 'solid',
  borderColor: COLORS.LINE,
};

// The typeface has a family for each weight.
const bold: TextStyle = { fontFamily: FONTS.AlmaraiBold_700, fontWeight: 'normal' };
const heading = (size: number): TextStyle => ({
  ...bold,
  marginTop: 8,
  marginBottom: 4,
  fontSize: grw(size),
});

/** Styles of the tags in descriptions written on the web site. */
export const backendStyles = (): Record<string, TextStyle> => ({
  p: plain,
  blockquote: { ...plain, marginLeft: 0, marginRight: 0 },
  em: { fontStyle: 'italic' },
  a: { color: COLORS.PRIMARY, textDecorationLine: 'underline' },
  ol: list,
  ul: list,
  li: { marginTop: 0, marginBottom: 4 },
  tr: { flexDirection: 'row' },
  td: cell,
  th: { ...cell, ...bold },
  h1: heading(20),
  h2: heading(18),
  h3: heading(16),
  b: bold,
  strong: bold,
});

/** Styles of the classes that the web site's text editor writes. */
export const editorClasses = (isRightToLeft: boolean): Record<string, TextStyle> => ({
  'ql-direction-rtl': { writingDirection: 'rtl', textAlign: isRightToLeft ? 'right' : 'left' },
  'ql-align-left': { textAlign: 'left' },
  'ql-align-center': { textAlign: 'center' },
  'ql-align-right': { textAlign: 'right' },
  'ql-align-justify': { textAlign: 'left', paddingLeft: grw(10), paddingRight: grw(10) },
  'ql-size-small': { fontSize: 12 },
  'ql-size-large': { fontSize: 20 },
  'ql-size-huge': { fontSize: 32 },
  ...Object.fromEntries(
    Array.from({ length: 8 }, (_, step) => [
      `ql-indent-${step + 1}`,
      isRightToLeft ? { paddingRight: (step + 1) * 24 } : { paddingLeft: (step + 1) * 24 },
    ]),
  ),
});
