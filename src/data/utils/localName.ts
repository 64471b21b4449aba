/** The Arabic or the English one of a pair of names; the other one where the server has only that. */
export const localName = <Name>(isArabic: boolean, arabic: Name, english: Name): Name =>
  isArabic ? arabic || english : english || arabic;
