import { textOf } from '@/data/utils/values';

/** Whether most of a title's characters are Arabic letters. */
export function isMostlyArabic(title?: string | null) {
  const text = textOf(title);
  const letters = text.match(/[\u0627-\u0649]/g)?.length ?? 0;
  return letters > text.length - letters;
}
