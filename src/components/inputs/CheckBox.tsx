import type { StyleProp, ViewStyle } from 'react-native';

export type CheckBoxProps = {
  isChecked?: boolean | number | null;
  onPress?: () => void;
  size?: number;
  fillColor?: string;
  unfillColor?: string;
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
  /** What a screen reader says for the box. */
  accessibilityLabel?: string;
  testID?: string;
};

export function CheckBox(_: CheckBoxProps) {
  return null;
}
