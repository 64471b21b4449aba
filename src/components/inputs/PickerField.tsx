import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PickerFieldProps = {
  label: string;
  /** An empty text, no value and "null-null" count as nothing chosen. */
  selectedValue?: string | number | null;
  onPress?: () => void;
  disabledPicker?: boolean;
  /** Makes the value text itself inert; the rest of the box still answers. */
  disabledModel?: boolean;
  /** Shows the label on the border also while nothing is chosen. */
  topLabel?: boolean;
  /** Red border and the message line. */
  inputError?: boolean;
  /** Red border alone. */
  borderError?: boolean;
  /** The message line as a hint. */
  showHelperText?: boolean;
  inputErrorText?: string;
  isColorPicker?: boolean;
  /** Without the "#". */
  ColorCode?: string | null;
  /** Path under `API.GRADIX_BASE_URL`. */
  imageUrl?: string | null;
  icon?: ReactNode;
  /** The field chooses among the user's car locations. */
  loc?: boolean;
  carLocationArray?: readonly unknown[] | null;
  selectedLocation?: string | null;
  style?: StyleProp<ViewStyle>;
  parentStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export function PickerField(_: PickerFieldProps) {
  return null;
}
