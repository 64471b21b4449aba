/*
 * Finds the makes and models that a free text names, using an index built once when the module
 * loads. Typed words and catalogue names both go through `plain`, so differences in spelling
 * vanish on both sides. Results keep the order of the index and are not ranked.
 */
import { makes, models, type Make, type Model } from '../data/catalogue';
import { bodyTypes, exteriorColors, fuelTypes } from '../data/options';

type Suggestion = {
  VehicleTitle: string;
  VehicleTitleAr: string;
  MakeID: number;
  ModelID: number | null;
  ModelCode: string | null;
  ModelArabicCode: string | null;
};

/** One spelling for what people write differently: hamzas, final letters, vowel marks, digits. */
export function plain(text: string): string {
  // Vowel marks must go before the last replacement, which would turn them into spaces and split
  // words. "X-Trail" becomes "x trail", and "٢٠٢٠" becomes "2020".
  return text
    .toLowerCase()
    .replace(/[\u064b-\u0652\u0640]/g, '')
    .replace(/[أإآ]/g, 'ا')
    .replace(/ى/g, 'ي')
    .replace(/ة/g, 'ه')
    .replace(/[٠-٩]/g, (digit) => String('٠١٢٣٤٥٦٧٨٩'.indexOf(digit)))
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();
}

/**
 * Splitting an empty text gives one empty word, which every known word starts with; the filter
 * removes it.
 */
const wordsOf = (...texts: string[]) => plain(texts.join(' ')).split(' ').filter(Boolean);

/** Words that describe a car without naming it. */
const descriptions = new Set([
  ...exteriorColors.flatMap((color) => wordsOf(color.ColorName, color.ColorArabicName)),
  ...fuelTypes.flatMap((type) => wordsOf(type.TypeName, type.TypeArabicName)),
  ...bodyTypes.flatMap((type) => wordsOf(type.TypeName, type.TypeArabicName)),
  ...wordsOf(
    'car cars new used for sale سياره سيارات جديده مستعمله للبيع موديل حمراء بيضاء سوداء زرقاء خضراء',
  ),
]);
const isYear = (word: string) => /^(19|20)\d\d$/.test(word);

/**
 * `compact` holds both titles without their inner spaces, so "xtrail" is found in "nissanxtrail"
 * although the words are "x" and "trail".
 */
type Entry = { words: string[]; compact: string; suggestion: Suggestion };
const entry = (make: Make, model: Model | null): Entry => {
  const VehicleTitle = [make.MakeName, model?.ModelCode].filter(Boolean).join(' ');
  const VehicleTitleAr = [make.MakeArabicName, model?.ModelArabicCode].filter(Boolean).join(' ');
  const words = wordsOf(VehicleTitle, VehicleTitleAr, model?.GroupName ?? '', model?.GroupArabicName ?? '');
  return {
    words,
    compact: `${plain(VehicleTitle).replaceAll(' ', '')} ${plain(VehicleTitleAr).replaceAll(' ', '')}`,
    suggestion: {
      VehicleTitle,
      VehicleTitleAr,
      MakeID: make.MakeID,
      ModelID: model?.ModelID ?? null,
      ModelCode: model?.ModelCode ?? null,
      ModelArabicCode: model?.ModelArabicCode ?? null,
    },
  };
};
/**
 * A make stands before its own models, so "toyota" suggests the make first.
 */
const entries = makes.flatMap((make) => [
  entry(make, null),
  ...models.filter((model) => model.MakeID === make.MakeID).map((model) => entry(make, model)),
]);

/**
 * Makes and models that a free text names. Colours, years and the like are left aside unless a
 * model is called so ("3008", "2008").
 */
export function suggest(query: string, limit = 20): Suggestion[] {
  const typed = wordsOf(query);
  // All typed words must fit the same row, each as the start of a word or, from four letters on,
  // anywhere in `compact`. The check for no words is needed because `every` is true for an empty
  // list and would return the whole catalogue.
  const matches = (words: string[]) =>
    words.length === 0
      ? []
      : entries.filter((row) =>
          words.every(
            (word) =>
              row.words.some((known) => known.startsWith(word)) ||
              (word.length > 3 && row.compact.includes(word)),
          ),
        );
  // All words are tried first, which lets "3008" find its model. "red toyota camry 2020" fits no
  // row that way, so the second try uses only "toyota camry".
  const exact = matches(typed);
  const found = exact.length
    ? exact
    : matches(typed.filter((word) => !descriptions.has(word) && !isYear(word)));
  return found.slice(0, limit).map((row) => row.suggestion);
}
