import { API } from '@/data/constants';
import type { Country } from '@/data/types/meta';
import { asTyped } from '@/data/utils/fieldRules';
import { textOf } from '@/data/utils/values';

export type { Country } from '@/data/types/meta';

/** The flag's URL. The built-in default country has a full URL, the server's countries a path. */
export const flagAddress = ({ FlagUrl }: Country) =>
  /^(data|https?|blob|file):/.test(FlagUrl) ? FlagUrl : API.API_URL + FlagUrl;

/** Countries whose name contains the text, in either language. */
export function searchCountries(countries: readonly Country[], text: string) {
  const query = asTyped(text).trim();
  return countries.filter((country) =>
    [country.CountryArabicName, country.CountryName].some((name) => asTyped(textOf(name)).includes(query)),
  );
}
