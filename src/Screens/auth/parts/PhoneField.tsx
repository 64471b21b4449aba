/*
 * Joins a phone number input to the country list that it opens. The number, its country and their
 * validity live in the phone object of the caller; only whether the list is open is kept here.
 */
import { useState } from 'react';

import { CountryPickerModal } from '@/components/inputs/CountryPickerModal';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';

import type { PhoneNumber } from './phoneNumber';

type Props = {
  phone: PhoneNumber;
  /** A try to go on has shown what is missing. */
  isChecked: boolean;
  /** Under a number that is not one of its country. */
  wrongText?: string;
  onSubmit: () => void;
};

export function PhoneField({ phone, isChecked, wrongText, onSubmit }: Props) {
  const [isChoosing, setChoosing] = useState(false);
  return (
    <>
      <PhoneNumberInput
        country={phone.country}
        showCountryPicker={() => setChoosing(true)}
        value={phone.number}
        onChangeText={phone.type}
        onSubmitEditing={onSubmit}
        returnKeyType="done"
        inputError={phone.isWrong || (isChecked && !phone.isValid)}
        inputErrorText={phone.number ? wrongText : undefined}
      />
      <CountryPickerModal
        isVisible={isChoosing}
        onCrossPress={() => setChoosing(false)}
        selectCountry={(country) => {
          // Choosing also empties the number and its touched mark, so right afterwards the field
          // shows an error only if isChecked is set.
          phone.choose(country);
          setChoosing(false);
        }}
      />
    </>
  );
}
