import type { TextInputProps } from 'react-native';

import { MAX_LENGTH } from '@/data/constants/ids';
import { toLatinDigits } from '@/data/utils/fieldRules';
import { textOf } from '@/data/utils/values';

type Rule = Pick<TextInputProps, 'keyboardType' | 'autoComplete' | 'autoCapitalize' | 'autoCorrect'> & {
  /** Corrects each sign where it stands, while one types. */
  correct?: (typed: string, isUngrouped: boolean) => string;
  /** What the form gets of the shown text. */
  read: (shown: string) => string;
  /** The most that the form takes, measured by `size`. */
  length?: number;
  size?: (value: string) => number;
  /** Its signs keep their order also in Arabic. */
  isLeftToRight?: boolean;
};

const trimmed = (text: string) => text.trim();
const words = (text: string) => text.trim().replace(/\s+/g, ' ');

/** Signs that nobody speaks: letters and digits of a paper. */
const code = (length: number, others = /$^/g): Rule => ({
  correct: (typed) => toLatinDigits(typed).replace(others, ''),
  read: trimmed,
  length,
  autoCapitalize: 'characters',
  autoCorrect: false,
});

/** Digits that count nothing: a 0 at the start belongs to them. */
const digits = (length: number): Rule => ({
  correct: (typed) => toLatinDigits(typed).replace(/\D/g, ''),
  read: trimmed,
  length,
  keyboardType: 'number-pad',
});

/** The length is that of the whole number; what stands behind the point and isn't allowed is dropped. */
const number = (length: number, decimals = 0): Rule => ({
  // A currency before or after the number may end with a point of its own.
  correct: (typed, isUngrouped) =>
    toLatinDigits(typed)
      .replaceAll('،', ',')
      .replace(isUngrouped ? /[^\d.]/g : /\p{L}+\.|[^\d.,]/gu, ''),
  read: (shown) => readNumber(shown, decimals),
  length,
  size: (value) => value.split('.')[0].length,
  keyboardType: decimals ? 'decimal-pad' : 'number-pad',
});

function readNumber(shown: string, decimals: number) {
  const place = Math.max(shown.lastIndexOf('.'), shown.lastIndexOf(','));
  const fraction = shown.slice(place + 1);
  // A mark that comes twice parts thousands, and so does a comma before three digits.
  const isPoint =
    place >= 0 && shown.indexOf(shown[place]) === place && (shown[place] === '.' || fraction.length < 3);
  const whole = (isPoint ? shown.slice(0, place) : shown).replace(/\D/g, '').replace(/^0+(?=\d)/, '');
  const kept = isPoint ? fraction.slice(0, decimals) : '';
  return kept ? `${whole || 0}.${kept}` : whole;
}

const address: Rule = {
  read: (shown) => toLatinDigits(shown.trim()),
  length: MAX_LENGTH.EMAIL,
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
};

const KINDS = {
  text: { read: trimmed, length: MAX_LENGTH.NAME },
  place: { read: trimmed, length: MAX_LENGTH.LOCATION },
  link: { read: trimmed, autoCapitalize: 'none', autoCorrect: false },
  name: { read: words, length: MAX_LENGTH.NAME },
  /** Banks take letters alone, of any script. */
  employer: {
    correct: (typed) => typed.replace(/[^\p{L}\p{M}\s\u200c\u200d]/gu, ''),
    read: words,
    length: MAX_LENGTH.NAME,
  },
  email: { ...address, autoComplete: 'email' },
  /** An e-mail address or a phone number. */
  userName: { ...address, autoComplete: 'username', isLeftToRight: true },
  /** Sent exactly as typed. */
  password: {
    read: (shown) => shown,
    length: MAX_LENGTH.PASSWORD,
    autoComplete: 'current-password',
    autoCapitalize: 'none',
    autoCorrect: false,
    isLeftToRight: true,
  },
  phone: {
    correct: (typed) => toLatinDigits(typed).replace(/[^\d+() -]/g, ''),
    read: (shown) => shown.replace(/[^\d+]/g, ''),
    length: MAX_LENGTH.PHONE,
    keyboardType: 'phone-pad',
    autoComplete: 'tel',
    isLeftToRight: true,
  },

  /** Money with its fractions, and in whole dinars. */
  amount: number(MAX_LENGTH.PRICE, 3),
  wholeAmount: number(MAX_LENGTH.PRICE),
  years: number(MAX_LENGTH.EMPLOYMENT_YEARS, 1),
  wholeYears: number(MAX_LENGTH.EMPLOYMENT_YEARS),
  mileage: number(MAX_LENGTH.MILEAGE),
  engineCapacity: number(MAX_LENGTH.ENGINE_CAPACITY),

  nationalID: digits(MAX_LENGTH.NATIONAL_ID_NO),
  registrationNumber: digits(MAX_LENGTH.REGISTERATION_NUMBER),
  plateNumber: digits(30),
  cardNumber: digits(19),
  cardCode: digits(3),

  vin: code(MAX_LENGTH.VIN, /[^A-Za-z0-9]/g),
  reportNumber: code(MAX_LENGTH.GRADIX_REPORT_NUMBER, /\s/g),
  passport: code(MAX_LENGTH.PASSPORT_NO),
  plateCode: code(2, /\s/g),
  /** Code and number as they stand on the plate. */
  plate: code(30),
  promoCode: code(MAX_LENGTH.NAME),
} satisfies Record<string, Rule>;

/** What a text field holds: its keyboard, what may stand in it, and how long that may be. */
export type Kind = keyof typeof KINDS;

export const ruleOf = (kind: Kind): Rule => KINDS[kind];

const GROUPED = /^\d{1,3}(,\d{3})+(\.|$)/;
const HALF_A_SIGN = /[\uD800-\uDBFF]$/;

/**
 * What stands in a field after a change, with the cursor behind what was typed. What is too long loses
 * the end of the new text, never that of the old.
 */
export function retype(kind: Kind, typed: string, cursor = typed.length, previous = '') {
  const { correct = (text) => text, read, length = Infinity, size = (value) => value.length } = ruleOf(kind);
  // The commas of "25,000" mean nothing once a digit is gone.
  const isUngrouped = typed.length < previous.length && GROUPED.test(previous);
  const after = correct(typed.slice(cursor), isUngrouped);
  let before = correct(typed.slice(0, cursor), isUngrouped);
  for (let over; before && (over = size(read(before + after)) - length) > 0;)
    before = before.slice(0, -over).replace(HALF_A_SIGN, '');
  return { text: before + after, cursor: before.length };
}

/** A value from elsewhere, as a field of this kind gives it to its form. */
export const fieldValue = (kind: Kind, stored: unknown) =>
  textOf(stored) && ruleOf(kind).read(retype(kind, textOf(stored)).text);
