import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export type ConfirmationDialogProps = {
  isVisible?: boolean;
  /** The cross and the system's back. */
  onClose?: () => void;
  titleText?: string;
  warningText?: string;
  /** Under the password field. */
  secondText?: string;
  /** Its title is shown under the question. */
  CarInfoObj?: { CarTitle?: string | null } | null;
  stationWarningLogo?: boolean;
  /** Asks for a password, held by the caller. */
  ReorderPopup?: boolean;
  password?: string;
  setPassword?: (password: string) => void;
  /** The confirmed action runs: the dialog cannot be closed. */
  isLoading?: boolean;
  firstButtonPlaceholder?: string;
  firstButtonPress?: () => void;
  firstButtonStyle?: StyleProp<ViewStyle>;
  firstButtonTextColor?: string;
  firstButtonBgColor?: string;
  firstButtonBorderColor?: string;
  isShowSecondButton?: boolean;
  secondButtonPlaceholder?: string;
  secondButtonPress?: () => void;
  secondButtonStyle?: StyleProp<ViewStyle>;
  secondButtonTextColor?: string;
  secondButtonBgColor?: string;
  secondButtonBorderColor?: string;
  titleStyle?: StyleProp<TextStyle>;
  warningStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  btnContainerStyle?: StyleProp<ViewStyle>;
};

export function ConfirmationDialog(_: ConfirmationDialogProps): React.ReactNode {
  return null;
}
