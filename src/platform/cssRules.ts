/*
 * Turns text styles into CSS text: with the scope "body", `{ p: { fontSize: 16 } }` becomes "body
 * p{font-size:16px}".
 */
import type { TextStyle } from 'react-native';

function declarations(style: TextStyle) {
  return Object.entries(style)
    .map(([name, value]) => {
      const property =
        name === 'writingDirection'
          ? 'direction'
          : name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
      // Every plain number gets "px", so a unitless value has to come as a string.
      return `${property}:${typeof value === 'number' ? `${value}px` : value}`;
    })
    .join(';');
}

/** Text styles as a page's rules, one for each selector within `scope`. */
export const cssRules = (scope: string, styles: Record<string, TextStyle>) =>
  Object.entries(styles)
    .map(([selector, style]) => `${scope} ${selector}{${declarations(style)}}`)
    .join('\n');
