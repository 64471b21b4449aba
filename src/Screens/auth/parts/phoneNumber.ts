import { useState } from 'react';

import { MAX_LENGTH } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { Country } from '@/data/types';
import { ValidatePhone } from '@/data/utils/FilterCommonFunction';

/** A whole number that was pasted or filled in, less its dialling code or leading 0; anything else as typed. */
export function nationalNumber(typed: string, country?: Country | null) {
  if (!country || ValidatePhone(typed, country.RegExp)) return typed;
  const dialled = new RegExp(`^(\\+|00)${country.CountryCode.replace(/\D/g, '')}`);
  const national = typed.replace(dialled, '').replace(/^0/, '');
  return ValidatePhone(national, country.RegExp) ? national : typed;
}

/** A country and a national number typed for it. */
export function usePhoneNumber(initial: { phoneNumber?: string; country?: Country | null } = {}) {
  const countries = useAppSelector((state) => state.mobileMetaReducer.tarvCountries);
  const [chosen, setChosen] = useState(initial.country);
  const [number, setNumber] = useState(initial.phoneNumber ?? '');
  const [isTouched, setTouched] = useState(false);

  const country = chosen ?? countries?.find((entry) => entry.CountryID === 1);
  const isValid = ValidatePhone(number, country?.RegExp);
  return {
    country,
    number,
    /** With the dialling code. */
    full: `${country?.CountryCode ?? ''}${number}`,
    isValid,
    isWrong: isTouched && !isValid,
    type(text: string) {
      setNumber(nationalNumber(text, country).slice(0, MAX_LENGTH.PHONE));
      setTouched(true);
    },
    choose(next: Country) {
      setChosen(next);
      setNumber('');
      setTouched(false);
    },
  };
}

export type PhoneNumber = ReturnType<typeof usePhoneNumber>;
