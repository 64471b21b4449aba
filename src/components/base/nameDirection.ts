const ARABIC = /[\u0600-\u06ff]/;
const LATIN = /[A-Za-z]/;

/**
 * A text in one script alone runs in that script's direction, so that a Latin name keeps its order in
 * Arabic and is cut at its end. All others follow the app's language.
 */
export function nameDirection(content: unknown): 'ltr' | 'rtl' | undefined {
  const text = Array.isArray(content) ? content.filter((part) => typeof part !== 'object').join('') : content;
  if (typeof text !== 'string') return undefined;
  const isArabic = ARABIC.test(text);
  if (isArabic === LATIN.test(text)) return undefined;
  return isArabic ? 'rtl' : 'ltr';
}
