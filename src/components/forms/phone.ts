import { JORDAN } from '@/data/constants/jordan';
import { selectCountryObject, slicedynamicNumber } from '@/data/utils/phoneCountry';
import type { StringKey } from '@/data/strings';
import type { Country } from '@/data/types';
import { ValidatePhone } from '@/data/utils/fieldRules';

/** A country and a national number typed for it; the default country until one is chosen. */
export type Phone = { country?: Country | null; number: string };

/** The app's own record stands in until the first answer brings the list. */
export const defaultCountry = () => selectCountryObject() ?? JORDAN;

const countryOf = ({ country }: Phone) => country ?? defaultCountry();

/** A stored full number, for a form to start with. */
export const savedPhone = (full?: string | null): Phone => ({
  country: selectCountryObject(full),
  number: slicedynamicNumber(full) ?? '',
});

/** With the dialling code. */
export const fullNumber = (phone: Phone) => `${countryOf(phone)?.CountryCode ?? ''}${phone.number}`;

export function phoneError(phone: Phone): StringKey | undefined {
  if (!phone.number) return 'FIELD_REQUIRED';
  return ValidatePhone(phone.number, countryOf(phone)?.RegExp) ? undefined : 'INVALID_PHONE_NUMBER';
}

/** A whole number that was pasted or filled in, less its dialling code or leading 0; anything else as typed. */
export function nationalNumber(typed: string, country?: Country | null) {
  if (!country || ValidatePhone(typed, country.RegExp)) return typed;
  const dialled = new RegExp(`^(\\+|00)${String(country.CountryCode).replace(/\D/g, '')}`);
  const national = String(typed).replace(dialled, '').replace(/^0/, '');
  return ValidatePhone(national, country.RegExp) ? national : typed;
}
