import type { TextInputProps } from 'react-native';

import { MAX_LENGTH } from '@/data/constants/ids';
import { toLatinDigits, withoutInvisibleMarks } from '@/data/utils/fieldRules';
import { textOf } from '@/data/utils/values';

type Rule = Pick<TextInputProps, 'keyboardType' | 'autoComplete' | 'autoCapitalize' | 'autoCorrect'> & {
  /** Filters the text at each keystroke. It gets the parts before and after the cursor separately. */
  correct?: (typed: string) => string;
  /** Turns the text shown into the form's value. */
  read: (shown: string) => string;
  /** The value's maximum length, measured by `size`. */
  length?: number;
  size?: (value: string) => number;
  /** Number fields only: how many decimal places are kept. */
  decimals?: number;
  /** Written from left to right in Arabic too. */
  isLeftToRight?: boolean;
};

const trimmed = (text: string) => text.trim();
const words = (text: string) => text.trim().replace(/\s+/g, ' ');

/** Words need the zero-width joiners, as in Persian names; identifiers don't. */
const asIdentifier = (text: string) => withoutInvisibleMarks(text).replace(/[\u200c\u200d]/g, '');

/** An identifier of letters and digits, such as a VIN or a passport number. */
const code = (length: number, forbidden = /$^/g): Rule => ({
  correct: (typed) => toLatinDigits(asIdentifier(typed)).replace(forbidden, ''),
  read: trimmed,
  length,
  autoCapitalize: 'characters',
  autoCorrect: false,
});

/** An identifier of digits only. Unlike a number it keeps its leading zeros. */
const digits = (length: number): Rule => ({
  correct: (typed) => toLatinDigits(typed).replace(/\D/g, ''),
  read: trimmed,
  length,
  keyboardType: 'number-pad',
});

/** `length` counts the digits before the decimal point. Surplus decimals are cut off, not rounded. */
const number = (length: number, decimals = 0): Rule => ({
  // A pasted currency may end with a point of its own: "JD. 250".
  correct: (typed) =>
    toLatinDigits(typed)
      .replaceAll('،', ',')
      .replace(/\p{L}+\.|[^\d.,]/gu, ''),
  read: (shown) => readNumber(shown, decimals),
  length,
  size: (value) => value.split('.')[0].length,
  decimals,
  keyboardType: decimals ? 'decimal-pad' : 'number-pad',
});

/** Where the decimal separator stands, or -1. People write both "1,200.5" and "1.200,5". */
function decimalPlace(shown: string, decimals: number) {
  const place = Math.max(shown.lastIndexOf('.'), shown.lastIndexOf(','));
  // A separator that comes twice groups thousands.
  if (place < 0 || shown.indexOf(shown[place]) < place) return -1;
  if (shown.includes('.') && shown.includes(',')) return place;
  const digitsAfter = shown.length - place - 1;
  // "1.200" is 1200, unless the field takes three decimals.
  const groupsThousands = shown[place] === ',' ? digitsAfter >= 3 : digitsAfter === 3 && decimals < 3;
  return groupsThousands ? -1 : place;
}

function readNumber(shown: string, decimals: number, place = decimalPlace(shown, decimals)) {
  const whole = (place < 0 ? shown : shown.slice(0, place)).replace(/\D/g, '').replace(/^0+(?=\d)/, '');
  const fraction = place < 0 ? '' : shown.slice(place + 1, place + 1 + decimals);
  return fraction ? `${whole || 0}.${fraction}` : whole;
}

const address: Rule = {
  correct: asIdentifier,
  read: (shown) => toLatinDigits(shown.trim()),
  length: MAX_LENGTH.EMAIL,
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
};

const KINDS = {
  text: { correct: withoutInvisibleMarks, read: trimmed, length: MAX_LENGTH.NAME },
  place: { correct: withoutInvisibleMarks, read: trimmed, length: MAX_LENGTH.LOCATION },
  link: { correct: asIdentifier, read: trimmed, autoCapitalize: 'none', autoCorrect: false },
  name: { correct: withoutInvisibleMarks, read: words, length: MAX_LENGTH.NAME },
  /** In a request to a bank: letters only, of any script. */
  employer: {
    correct: (typed) => withoutInvisibleMarks(typed).replace(/[^\p{L}\p{M}\s\u200c\u200d]/gu, ''),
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
    // The 0 in "+962 (0)79…" is not dialled.
    read: (shown) => shown.replace(/(\d)[ -]*\(0\)/, '$1').replace(/[^\d+]/g, ''),
    length: MAX_LENGTH.PHONE,
    keyboardType: 'phone-pad',
    autoComplete: 'tel',
    isLeftToRight: true,
  },

  /** Money: a dinar has three decimals. */
  amount: number(MAX_LENGTH.PRICE, 3),
  wholeAmount: number(MAX_LENGTH.PRICE),
  years: number(MAX_LENGTH.EMPLOYMENT_YEARS, 1),
  wholeYears: number(MAX_LENGTH.EMPLOYMENT_YEARS),
  mileage: number(MAX_LENGTH.MILEAGE),
  /** In cc. Litres ("1.6") keep their decimals, so that the form can refuse them. */
  engineCapacity: { ...number(MAX_LENGTH.ENGINE_CAPACITY, 2), keyboardType: 'number-pad' },

  nationalID: digits(MAX_LENGTH.NATIONAL_ID_NO),
  registrationNumber: digits(MAX_LENGTH.REGISTRATION_NUMBER),
  plateNumber: digits(30),
  cardNumber: digits(MAX_LENGTH.NAME),
  cardCode: digits(3),

  vin: code(MAX_LENGTH.VIN, /[^A-Za-z0-9]/g),
  reportNumber: code(MAX_LENGTH.GRADIX_REPORT_NUMBER, /\s/g),
  passport: code(MAX_LENGTH.PASSPORT_NO),
  plateCode: code(2, /\s/g),
  /** Code and number in one field. A request to sell a car takes fewer characters than a booking. */
  plate: code(30),
  shortPlate: code(MAX_LENGTH.VIN),
  promoCode: code(MAX_LENGTH.NAME),
} satisfies Record<string, Rule>;

/** The type of a text field: it decides the keyboard, the allowed characters and the maximum length. */
export type Kind = keyof typeof KINDS;

export const ruleOf = (kind: Kind): Rule => KINDS[kind];

const GROUPED = /^\d{1,3}([,.])\d{3}(\1\d{3})*([,.]\d*)?$/;
const HALF_AN_EMOJI = /[\uD800-\uDBFF]$/;

/** The thousands separator of a number such as "25,000", if it has one. */
function thousandsSeparator({ decimals }: Rule, shown: string) {
  if (decimals === undefined) return undefined;
  const separator = GROUPED.exec(shown)?.[1];
  return separator === shown[decimalPlace(shown, decimals)] ? undefined : separator;
}

/**
 * The text and cursor position of a field after an edit. Input beyond the limit is cut from the end of what
 * was just entered; the text that was already there is kept.
 */
export function retype(kind: Kind, typed: string, cursor = typed.length, previous = '') {
  const rule = ruleOf(kind);
  const { correct = (text) => text, read, length = Infinity, size = (value) => value.length } = rule;
  const [head, tail] = [typed.slice(0, cursor), typed.slice(cursor)];
  // Deleting a digit of "25,000" removes the comma too: "25,00" would be read as 25.
  const isDeletion = typed.length < previous.length && previous.startsWith(head) && previous.endsWith(tail);
  const separator = isDeletion ? thousandsSeparator(rule, previous) : undefined;
  const clean = (part: string) => correct(separator ? part.replaceAll(separator, '') : part);
  // A stored value may be over the limit: it can be edited, but can't grow.
  const limit = Math.max(length, size(read(previous)));
  const after = clean(tail);
  let before = clean(head);
  for (let over; before && (over = size(read(before + after)) - limit) > 0;)
    before = before.slice(0, -over).replace(HALF_AN_EMOJI, '');
  return { text: before + after, cursor: before.length };
}

/**
 * Prefills a field with a value from elsewhere (the account, an ad, a link), filtered like typed text but
 * never shortened. A form that edits a stored record uses `textOf` instead, so that saving doesn't alter the
 * fields that nobody touched.
 */
export function fieldValue(kind: Kind, stored: unknown) {
  const { correct = (text) => text, read, decimals } = ruleOf(kind);
  const text = textOf(stored);
  // In the server's numbers a point is always the decimal point.
  if (decimals !== undefined && /^\d+\.\d+$/.test(text)) return readNumber(text, decimals, text.indexOf('.'));
  return read(correct(text));
}
