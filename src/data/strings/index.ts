import { arabic } from './arabic';
import { english } from './english';

export type StringKey = keyof typeof english;
export type StringTable = Readonly<Record<StringKey, string>>;
type Language = 'arabic' | 'english';

export const tables: Record<Language, StringTable> = { arabic, english };

let current: StringTable = tables.arabic;

/** Makes one table current for every text read from `Strings` afterwards. */
export function setLanguage(language: Language) {
  current = tables[language];
}

/**
 * The current language's texts, for code outside of components (toasts, services). Components use
 * `useStrings()`, which re-renders them when the language changes.
 */
export const Strings = new Proxy({} as StringTable, {
  get: (_, key) => current[key as StringKey],
});

export const currentLanguage = (): Language => (current === tables.arabic ? 'arabic' : 'english');
