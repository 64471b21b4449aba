/*
 * Joins a number input and a country picker into one field whose value is a country with its
 * national number. The parent holds that value and gets both parts together on each change; only
 * whether the picker is open is kept here.
 */
import { memo, useState } from 'react';

import { CountryPickerModal } from '@/components/inputs/CountryPickerModal';
import { PhoneNumberInput, type PhoneNumberInputProps } from '@/components/inputs/PhoneNumberInput';
import { useAppSelector } from '@/data/store/hooks';

import { defaultCountry, nationalNumber, type Phone } from './phone';

type Props = Omit<PhoneNumberInputProps, 'value' | 'country' | 'onChangeText' | 'showCountryPicker'> & {
  value: Phone;
  onChange: (phone: Phone) => void;
  /** Don't mark the chosen country in the store's country list. */
  isUnmarked?: boolean;
};

/** A phone number and its country: `<PhoneField {...form.control('phone')} />`. */
export const PhoneField = memo(function PhoneField({ value, onChange, isUnmarked, ...input }: Props) {
  // Stands in until the value has a country, and enters the value with the first typing.
  const atFirst = useAppSelector(defaultCountry);
  const [isChoosing, setChoosing] = useState(false);
  const country = value.country ?? atFirst;
  return (
    <>
      <PhoneNumberInput
        {...input}
        country={country}
        showCountryPicker={() => setChoosing(true)}
        value={value.number}
        onChangeText={(typed) => onChange({ country, number: nationalNumber(typed, country) })}
      />
      <CountryPickerModal
        isVisible={isChoosing}
        isUnmarked={isUnmarked}
        onClose={() => setChoosing(false)}
        onSelect={(chosen) => {
          // The old number is dropped, since it was typed for the previous country.
          onChange({ country: chosen, number: '' });
          setChoosing(false);
        }}
      />
    </>
  );
});
