const ARABIC = /[\u0600-\u06ff]/;
const LATIN_ONLY = /^[A-Za-z\s]+$/;

/** Whether a text runs from right to left; the app's language decides where its letters don't. */
export function isRightToLeft(text: string, isArabic: boolean) {
  if (ARABIC.test(text)) return true;
  return LATIN_ONLY.test(text) ? false : isArabic;
}
