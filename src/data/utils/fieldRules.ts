import { MAX_LENGTH } from '@/data/constants/ids';

import { formatTime } from './values';

type Sanitizer = {
  (text: string): string;
  (text: string | null | undefined): string | undefined;
};

/** A form runs a sanitizer at each change of a field; an absent text gives nothing. */
const sanitizer = (clean: (text: string) => string) =>
  ((text?: string | null) => (text == null ? undefined : clean(String(text)))) as Sanitizer;

/** Arabic and Persian digits as 0 to 9, with their signs: what an Arabic keyboard types into a number field. */
export const toLatinDigits = (text: string) =>
  text
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) & 0xf))
    .replaceAll('٫', '.')
    .replaceAll('٬', ',');

export const validateOnlyNumeric = sanitizer((text) => toLatinDigits(text).replace(/[^0-9]/g, ''));
/** Cut here, not by the field: that would cut a pasted one before its blanks are gone. */
export const validateVINNumber = sanitizer((text) =>
  toLatinDigits(text)
    .replace(/[^A-Za-z0-9]/g, '')
    .slice(0, MAX_LENGTH.VIN),
);
export const validatePlateNumber = sanitizer((text) => toLatinDigits(text).replace(/[^0-9-]/g, ''));
export const validateOnlyAlphabets = sanitizer((text) => text.replace(/[^A-Za-z ]/g, '').replace(/ +/g, ' '));

/** Only the first run of spaces changes, here and in `validateSpacing`: it is the one being typed. */
export const validateName = sanitizer((text) => text.replace(/ +/, ' '));
export const validateSpacing = sanitizer((text) => text.replace(/ +/, ''));
export const validateEmailPhone = sanitizer((text) => toLatinDigits(text).replace(/ +/, ''));

export const validateUserName = sanitizer((text) => {
  const name = text.trimStart().replace(/\s+/g, ' ');
  return /^[A-Za-z ]+$/.test(name) ? name : '';
});

const LOCAL_PART = /(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")/.source;
const DOMAIN = /(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[A-Za-z0-9-]+\.)+[A-Za-z]{2,})/.source;
const EMAIL = new RegExp(`^${LOCAL_PART}@${DOMAIN}$`);

export const validateEmail = (text?: string | null) => EMAIL.test((text ?? '').trim());

export const validateNumber = (text?: string | number | null) => /^[0-9]+$/.test(String(text ?? ''));

/** Tests a national number against its country's `RegExp`, a pattern between two slashes. */
export function ValidatePhone(number: string | null | undefined, pattern: string | null | undefined) {
  if (!pattern) return false;
  try {
    return new RegExp(pattern.slice(1, -1)).test(number ?? '');
  } catch (error) {
    console.debug('phone pattern', error);
    return false;
  }
}

export const formatAppointmentTime = (time?: string | null) => formatTime(time);

/** "01:05 PM" as "13:05". */
export function convertTime12to24(text?: string | null) {
  if (!text) return undefined;
  const [time, dayPart] = text.split(' ');
  const [hours, minutes] = time.split(':');
  const hour = hours === '12' ? '00' : hours;
  return `${dayPart === 'PM' ? Number(hour) + 12 : hour}:${minutes}`;
}

/** A copy of the date at that time of a working day. */
export function concatDateTime(date?: Date | null, time?: string | null): Date | '00:00:00' {
  const converted = convertTime12to24(formatAppointmentTime(time));
  if (!date || !converted) return '00:00:00';
  const [hours, minutes] = converted.split(':').map(Number);
  const result = new Date(date);
  result.setHours(hours, minutes);
  return result;
}
