import { store } from '@/data/store';
import { setTarvCountries } from '@/data/store/meta';

const countries = () => store.getState().meta.tarvCountries;

function countryOf(number: string, caller: string) {
  const country = countries()?.find((entry) => String(number).startsWith(entry.CountryCode));
  if (!country) console.warn(caller, 'no country has this code');
  return country;
}

/** The country whose dialling code begins the number; the default country without a number. */
export const countryOfNumber = (number?: string | null) =>
  number ? countryOf(number, 'countryOfNumber') : countries()?.find((entry) => entry.CountryID === 1);

/** The number without its dialling code; nothing when no country has that code. */
export function withoutDiallingCode(number?: string | null) {
  if (!number) return '';
  const country = countryOf(number, 'withoutDiallingCode');
  return country && String(number).slice(String(country.CountryCode).length);
}

/** Marks the chosen country in the list of phone countries. */
export function markCountry(countryID: unknown) {
  const marked = countries()?.map((entry) => ({ ...entry, IsChecked: entry.CountryID === countryID }));
  if (marked) store.dispatch(setTarvCountries(marked));
}
