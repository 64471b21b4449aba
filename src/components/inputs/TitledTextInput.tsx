import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';

export type TitledTextInputProps = Pick<
  TextInputProps,
  | 'onChangeText'
  | 'secureTextEntry'
  | 'keyboardType'
  | 'maxLength'
  | 'autoComplete'
  | 'autoCapitalize'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'testID'
> & {
  title?: string;
  value?: string | null;
  required?: boolean;
  /** The form has tried to send: a required empty field shows its error. */
  isRequiredActive?: boolean;
  /** Lets the error state turn the border red. */
  borderError?: boolean;
  error?: string | null;
  disabled?: boolean;
  onBlur?: () => void;
  unit?: string;
  regularFontFamily?: boolean;
  /** Shows the title also while the field is empty and not focused. */
  placeholderLabel?: boolean;
  placeholderLabelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

export function TitledTextInput(_: TitledTextInputProps) {
  return null;
}
