import type { Country } from './country';

export type CountryPickerModalProps = {
  isVisible: boolean;
  selectCountry: (country: Country) => void;
  onCrossPress: () => void;
  /** The choice is not recorded in the shared country list. */
  isFunctionTrigger?: boolean;
};

export function CountryPickerModal(_: CountryPickerModalProps) {
  return null;
}
