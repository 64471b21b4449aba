import { plainOf } from './values';

/** The name in the app's language, or the other one where the server has none. */
export function localName<Name extends ServerText>(isArabic: boolean, arabic: Name, english: Name) {
  const [own, other] = isArabic ? [arabic, english] : [english, arabic];
  return (plainOf(own) || plainOf(other)) as Name;
}

export type ServerText = string | number | null | undefined;
