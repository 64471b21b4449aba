import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';

import type { ScreenID } from '@/data/constants';

import type { Country } from './country';

export type PhoneNumberInputProps = Pick<
  TextInputProps,
  | 'value'
  | 'defaultValue'
  | 'onChangeText'
  | 'maxLength'
  | 'keyboardType'
  | 'editable'
  | 'placeholderTextColor'
  | 'secureTextEntry'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'onFocus'
  | 'onBlur'
  | 'testID'
> & {
  country?: Country | null;
  /** False hides flag and dialling code; a function runs when the dialling code is pressed. */
  showCountryPicker?: boolean | (() => void);
  /** Accepted from callers, never shown: the field is always named "Phone number". */
  placeholder?: string;
  /** The form's focus flag for this field. */
  inputTextFocused?: boolean;
  placeholderLabel?: boolean;
  isShowAsterisk?: boolean;
  inputError?: boolean;
  inputErrorText?: string | null;
  customHelperText?: string;
  /** For read-only fields that open a dialog. */
  onPress?: () => void;
  screenID?: ScreenID;
  style?: StyleProp<ViewStyle>;
  heightStyle?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

export function PhoneNumberInput(_: PhoneNumberInputProps) {
  return null;
}
