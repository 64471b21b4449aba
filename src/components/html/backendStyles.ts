import type { TextStyle } from 'react-native';

const base: TextStyle = { margin: 0, flexDirection: 'row', flexWrap: 'wrap', textAlign: 'left' };

/** Looks of the tags in descriptions written on the web site. */
export const backendStyles: Record<string, TextStyle> = {
  p: base,
  blockquote: base,
  em: base,
  link: base,
  a: base,
  ol: base,
  li: base,
  h1: { ...base, fontSize: 20, fontWeight: '500', color: 'black' },
  h2: { ...base, fontSize: 18, fontWeight: '400' },
  h3: { ...base, fontSize: 16, fontWeight: '300', color: 'black' },
  span: { ...base, color: 'black' },
};
