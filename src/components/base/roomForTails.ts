import { isValidElement, type ReactNode } from 'react';
import type { TextStyle } from 'react-native';

/** In font sizes: the line that Almarai declares, its part below the baseline, and its deepest letter. */
const FONT = { line: 1.116, descent: 0.211, deepest: 0.453 };

/** A letter whose form at the end of a word reaches far below the baseline. */
const DEEP_TAIL = /[يجحخعغ](?![\u0621-\u063f\u0641-\u064a])/;

function hasDeepTail(content: ReactNode): boolean {
  if (typeof content === 'string') return DEEP_TAIL.test(content);
  if (Array.isArray(content)) return content.some(hasDeepTail);
  return isValidElement<{ children?: ReactNode }>(content) && hasDeepTail(content.props.children);
}

/**
 * Phones cut a text off at its box, which would take the dots of a final ي. This pads the box below and
 * takes the same off its margin, so that nothing moves.
 */
export function roomForTails(content: ReactNode, fontSize: number, lineHeight: number, style: TextStyle) {
  if (style.height !== undefined || !hasDeepTail(content)) return undefined;
  const padding = style.paddingBottom ?? style.paddingVertical ?? style.padding ?? 0;
  const margin = style.marginBottom ?? style.marginVertical ?? style.margin ?? 0;
  if (typeof padding !== 'number' || typeof margin !== 'number') return undefined;

  const belowBaseline = FONT.descent * fontSize + (lineHeight - FONT.line * fontSize) / 2 + padding;
  const lack = Math.ceil(FONT.deepest * fontSize - belowBaseline);
  if (lack <= 0) return undefined;
  return {
    paddingBottom: padding + lack,
    marginBottom: margin - lack,
    ...(typeof style.minHeight === 'number' && { minHeight: style.minHeight + lack }),
  };
}
