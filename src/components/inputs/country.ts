/** A phone country of the start-up lists. */
export type Country = {
  /** 1 is the default country. */
  CountryID: number | null;
  CountryName: string;
  CountryArabicName: string;
  /** The dialling code as it stands before the number: "+962". */
  CountryCode: string;
  /** Path under `API.API_URL`. */
  FlagUrl?: string | null;
  /** What a national number must match, between two slashes. */
  RegExp?: string | null;
  IsChecked?: boolean;
};
