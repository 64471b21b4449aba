import { JORDAN } from '@/data/constants/jordan';
import { countryOfNumber, withoutDiallingCode } from '@/data/utils/phoneCountry';
import type { StringKey } from '@/data/strings';
import type { Country } from '@/data/types';
import { validatePhone } from '@/data/utils/fieldRules';

/** A country and a national number typed for it; the default country until one is chosen. */
export type Phone = { country?: Country | null; number: string };

/** Falls back to a built-in record until the server's country list has loaded. */
export const defaultCountry = () => countryOfNumber() ?? JORDAN;

const countryOf = ({ country }: Phone) => country ?? defaultCountry();

/** Splits a stored number into country and national number, to prefill a form. */
export const savedPhone = (full?: string | null): Phone => ({
  country: countryOfNumber(full),
  number: withoutDiallingCode(full) ?? '',
});

/** With the dialling code. */
export const fullNumber = (phone: Phone) => `${countryOf(phone)?.CountryCode ?? ''}${phone.number}`;

export function phoneError(phone: Phone): StringKey | undefined {
  if (!phone.number) return 'FIELD_REQUIRED';
  return validatePhone(phone.number, countryOf(phone)?.RegExp) ? undefined : 'INVALID_PHONE_NUMBER';
}

/** Matches the country's dialling code at the start of a number: "+962", "00962" or "962". */
const diallingCode = ({ CountryCode }: Country) =>
  new RegExp(`^(\\+|00)?${String(CountryCode).replace(/\D/g, '')}`);

/** Strips the dialling code and the leading 0 if that leaves a valid number; anything else stays as typed. */
export function nationalNumber(typed: string, country?: Country | null) {
  if (!country || validatePhone(typed, country.RegExp)) return typed;
  const national = String(typed).replace(diallingCode(country), '').replace(/^0/, '');
  return validatePhone(national, country.RegExp) ? national : typed;
}

/** For a field without a country picker: a number typed with its dialling code becomes "+962790000001". */
export function withStandardCode(typed: string, country = defaultCountry()) {
  const number = nationalNumber(typed, country);
  return number !== typed && diallingCode(country).test(typed) ? fullNumber({ country, number }) : typed;
}
