import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';

export type NotesInputProps = Pick<
  TextInputProps,
  'value' | 'onChangeText' | 'onFocus' | 'onBlur' | 'testID'
> & {
  placeholder?: string;
  /** The form's focus flag for this field. */
  inputTextFocused?: boolean;
  inputError?: boolean;
  style?: StyleProp<ViewStyle>;
  inputViewStyle?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

export function NotesInput(_: NotesInputProps) {
  return null;
}
