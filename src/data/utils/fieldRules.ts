/** Arabic and Persian digits as 0 to 9, with their signs: what an Arabic keyboard types into a number field. */
export const toLatinDigits = (text: string) =>
  String(text)
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) & 0xf))
    .replaceAll('٫', '.')
    .replaceAll('٬', ',');

/**
 * For searches: without what people leave out or mix up as they type. That is case, vowel marks, hamza, the
 * endings ة and ى, and the kind of digits.
 */
export const asTyped = (written: string) =>
  toLatinDigits(written)
    .toUpperCase()
    .replace(/[\u064B-\u0652\u0640]/g, '')
    .replace(/[أإآ]/g, 'ا')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي');

/** Drops what comes unseen with copied text: direction marks, zero-width spaces and soft hyphens. */
export const withoutInvisibleMarks = (text: string) =>
  text.replace(/[\u00ad\u061c\u200b\u200e\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g, '');

const LOCAL_PART = /(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")/.source;
const DOMAIN = /(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[A-Za-z0-9-]+\.)+[A-Za-z]{2,})/.source;
const EMAIL = new RegExp(`^${LOCAL_PART}@${DOMAIN}$`);

export const validateEmail = (text?: string | null) => EMAIL.test(String(text ?? '').trim());

/** Tests a national number against its country's `RegExp`, a pattern between two slashes. */
export function validatePhone(number: string | null | undefined, pattern: string | null | undefined) {
  if (!pattern) return false;
  try {
    return new RegExp(pattern.slice(1, -1)).test(number ?? '');
  } catch (error) {
    console.debug('phone pattern', error);
    return false;
  }
}
