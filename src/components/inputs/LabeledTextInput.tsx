import type { ReactNode } from 'react';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';

export type LabeledTextInputProps = Pick<
  TextInputProps,
  | 'placeholderTextColor'
  | 'value'
  | 'defaultValue'
  | 'onChangeText'
  | 'maxLength'
  | 'secureTextEntry'
  | 'keyboardType'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'onFocus'
  | 'onBlur'
  | 'editable'
  | 'autoComplete'
  | 'autoCapitalize'
  | 'testID'
> & {
  placeholder?: string;
  /** The form's focus flag for this field. */
  inputTextFocused?: boolean;
  /** Shows the label also while the field is empty and not focused. */
  placeholderLabel?: boolean;
  isShowAsterisk?: boolean;
  /** For fields of two characters: "_ _" in place of the placeholder. */
  codePlaceholder?: boolean;
  icon?: ReactNode;
  onPressIcon?: () => void;
  /** What a screen reader says for the icon. */
  iconLabel?: string;
  currencyUnit?: string;
  isPromoCode?: boolean;
  verifyPromoCode?: () => void;
  /** Keeps the text left-aligned in Arabic. */
  isPhoneNumber?: boolean;
  /** Red border and the message line. */
  inputError?: boolean;
  /** Red border alone. */
  showBorderError?: boolean;
  /** The message line as a hint. */
  showHelperText?: boolean;
  inputErrorText?: string | null;
  textBarDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  inputViewStyle?: StyleProp<ViewStyle>;
  textInputViewStyle?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

export function LabeledTextInput(_: LabeledTextInputProps) {
  return null;
}
