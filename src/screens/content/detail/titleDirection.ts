/** Whether most of a title's characters are Arabic letters. */
export function isMostlyArabic(title?: string | null) {
  const letters = title?.match(/[\u0627-\u0649]/g)?.length ?? 0;
  return letters > (title?.length ?? 0) - letters;
}
