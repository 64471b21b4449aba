import type { StyleProp, ViewStyle } from 'react-native';

export type StepRoute = {
  /** Counted from 1. */
  routeId: number;
  /** The label, already in the app's language. */
  routeNameEng: string;
  routeNameAr?: string;
};

export type StepIndicatorProps = {
  routeArray: readonly StepRoute[];
  routeTypeId: number;
  changeRoute: (routeId: number) => void;
  disabledIds?: readonly number[];
  /** The current step takes the AI colour. */
  isAI?: boolean;
  /** The home car finder: marks passed steps without a choice. */
  isFromHome?: boolean;
  style?: StyleProp<ViewStyle>;
  parentViewStyle?: StyleProp<ViewStyle>;
};

export function StepIndicator(_: StepIndicatorProps) {
  return null;
}
