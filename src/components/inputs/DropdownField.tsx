import type { StyleProp, ViewStyle } from 'react-native';

export type DropdownFieldProps = {
  value?: string | number | null;
  placeholder?: string;
  onPress?: () => void;
  required?: boolean;
  /** False hides the red marks and the message line. */
  isShowSterik?: boolean;
  /** Hides the red mark after the name inside the box. */
  hidePlaceHolderAsterisk?: boolean;
  /** Keeps the title on the border also while nothing is chosen. */
  titleFixed?: boolean;
  error?: boolean;
  errorText?: string;
  /** The form has tried to send: a required empty field shows its error. */
  isRequiredActive?: boolean;
  /** Lets the error state turn the border red. */
  borderError?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export function DropdownField(_: DropdownFieldProps) {
  return null;
}
