import type { TextStyle } from 'react-native';

import { COLORS, FONTS, grw } from '@/data/constants';

const plain: TextStyle = { marginTop: 0, marginBottom: 0 };
const list: TextStyle = { ...plain, paddingLeft: 20, paddingRight: 20 };

const cell: TextStyle = {
  flexGrow: 1,
  flexBasis: 0,
  padding: 6,
  borderWidth: 1,
  borderStyle: 'solid',
  borderColor: COLORS.LINE,
};

/** Looks of the tags in descriptions written on the web site. */
export const backendStyles: Record<string, TextStyle> = {
  p: plain,
  blockquote: { ...plain, marginLeft: 0, marginRight: 0 },
  em: { fontStyle: 'italic' },
  a: { color: COLORS.PRIMARY, textDecorationLine: 'underline' },
  ol: list,
  ul: list,
  li: plain,
  tr: { flexDirection: 'row' },
  td: cell,
  th: { ...cell, fontFamily: FONTS.AlmaraiBold_700, fontWeight: 'normal' },
  // The typeface has a family for each weight.
  h1: { ...plain, fontSize: 20, fontFamily: FONTS.AlmaraiBold_700, fontWeight: 'normal', color: 'black' },
  h2: { ...plain, fontSize: 18, fontFamily: FONTS.AlmaraiRegular_400, fontWeight: 'normal' },
  h3: { ...plain, fontSize: 16, fontFamily: FONTS.AlmaraiLight_300, fontWeight: 'normal', color: 'black' },
  b: { fontFamily: FONTS.AlmaraiBold_700, fontWeight: 'normal' },
  strong: { fontFamily: FONTS.AlmaraiBold_700, fontWeight: 'normal' },
};

/** Looks of the classes that the web site's text editor writes. */
export const editorClasses = (isRightToLeft: boolean): Record<string, TextStyle> => ({
  'ql-direction-rtl': { writingDirection: 'rtl', textAlign: isRightToLeft ? 'right' : 'left' },
  'ql-align-left': { textAlign: 'left' },
  'ql-align-center': { textAlign: 'center' },
  'ql-align-right': { textAlign: 'right' },
  'ql-align-justify': { textAlign: 'left', paddingLeft: grw(10), paddingRight: grw(10) },
  'ql-size-small': { fontSize: 11 },
  'ql-size-large': { fontSize: 20 },
  'ql-size-huge': { fontSize: 32 },
  ...Object.fromEntries(
    Array.from({ length: 8 }, (_, step) => [
      `ql-indent-${step + 1}`,
      isRightToLeft ? { paddingRight: (step + 1) * 24 } : { paddingLeft: (step + 1) * 24 },
    ]),
  ),
});
