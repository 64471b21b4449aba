import { useState } from 'react';
import type { TextInputProps } from 'react-native';

import { toLatinDigits } from '@/data/utils/fieldRules';

const NUMBER_KEYBOARDS = ['number-pad', 'numeric', 'decimal-pad', 'phone-pad'];

type Hints = Pick<TextInputProps, 'keyboardType' | 'secureTextEntry' | 'autoComplete' | 'autoCapitalize'>;

/** What the keyboard and the system's autofill may do, told from the kind of the field. */
export function typingHints({ keyboardType, secureTextEntry, autoComplete, autoCapitalize }: Hints) {
  const isAddress = keyboardType === 'email-address';
  const isProse = !isAddress && !secureTextEntry;
  return {
    keyboardType,
    secureTextEntry,
    autoComplete: autoComplete ?? (isAddress ? 'email' : secureTextEntry ? 'current-password' : undefined),
    autoCapitalize: autoCapitalize ?? (isProse ? undefined : 'none'),
    autoCorrect: isProse ? undefined : false,
    allowFontScaling: false,
  } as const;
}

/** In number fields the digits of an Arabic keyboard reach the form as 0 to 9. */
export const typedText = (text: string, keyboardType?: string) =>
  NUMBER_KEYBOARDS.includes(keyboardType ?? '') ? toLatinDigits(text) : text;

type FocusProps = Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/** The form's focus flag, or the field's own while the form gives none. */
export function useFieldFocus(flag: boolean | undefined, { onFocus, onBlur }: FocusProps) {
  const [hasFocus, setHasFocus] = useState(false);
  const handlers: Required<FocusProps> = {
    onFocus: (event) => {
      setHasFocus(true);
      onFocus?.(event);
    },
    onBlur: (event) => {
      setHasFocus(false);
      onBlur?.(event);
    },
  };
  return [flag ?? hasFocus, handlers] as const;
}
