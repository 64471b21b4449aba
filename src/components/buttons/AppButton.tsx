import { useState, type ReactNode } from 'react';
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { AppText, useDirection } from '@/components/base';
import { COLORS, grw, wp } from '@/data/constants';

/**
 * `main`: the one main action of a screen. `secondary`: other actions that lead on.
 * `quiet`: ways out and choices beside them. `danger`: takes something away.
 */
const KINDS = {
  main: { text: COLORS.WHITE, background: COLORS.RED, border: COLORS.RED },
  secondary: { text: COLORS.WHITE, background: COLORS.PRIMARY, border: COLORS.PRIMARY },
  quiet: { text: COLORS.BLACK, background: COLORS.WHITE, border: COLORS.DISABLE_CFCF },
  danger: { text: COLORS.RED, background: COLORS.WHITE, border: COLORS.RED },
} as const;

export type AppButtonProps = Pick<PressableProps, 'testID' | 'accessibilityLabel' | 'hitSlop'> & {
  /** If it returns a promise, the button is busy until that settles. */
  onPress?: (event: GestureResponderEvent) => unknown;
  /** Sets its colours and size; explicit colour props override it. */
  kind?: keyof typeof KINDS;
  /** The caption. */
  label?: string;
  disabled?: boolean;
  /** Shows a spinner in place of the caption and ignores presses. */
  isBusy?: boolean;
  /** A drawing before the caption. */
  icon?: ReactNode;
  iconStyle?: StyleProp<ViewStyle>;
  borderColor?: string;
  backgroundColor?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function AppButton({
  kind,
  label,
  onPress,
  disabled = false,
  isBusy: isWaiting = false,
  icon,
  iconStyle,
  backgroundColor,
  borderColor,
  textColor,
  style,
  textStyle,
  accessibilityLabel = label,
  ...rest
}: AppButtonProps) {
  const { row } = useDirection();
  const [isRunning, setRunning] = useState(false);
  const look = kind && KINDS[kind];
  const color = textColor ?? look?.text;
  const isBusy = isWaiting || isRunning;
  const isOff = disabled || isBusy;
  const height = StyleSheet.flatten(style)?.height;

  function press(event: GestureResponderEvent) {
    const action = onPress?.(event);
    if (!(action instanceof Promise)) return;
    setRunning(true);
    void action.finally(() => setRunning(false));
  }

  return (
    <Pressable
      {...rest}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={isBusy}
      disabled={isOff}
      onPress={press}
      style={({ pressed }) => [
        {
          alignItems: 'center',
          justifyContent: 'center',
          borderWidth: wp(0.2),
          borderRadius: 12,
        },
        look && { minHeight: height === undefined ? Math.max(44, grw(48)) : 44, paddingHorizontal: grw(8) },
        style,
        // Enlarged text needs more.
        typeof height === 'number' && { height: 'auto', minHeight: look ? Math.max(44, height) : height },
        {
          borderColor: borderColor ?? (look && (backgroundColor ?? look.border)),
          backgroundColor: backgroundColor ?? look?.background,
          flexDirection: row,
          opacity: isOff ? 0.5 : pressed ? 0.7 : 1,
        },
      ]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={color} />
      ) : (
        <>
          {icon && <View style={[{ marginHorizontal: grw(16) }, iconStyle]}>{icon}</View>}
          {!!label && (
            <AppText size={look ? 14 : 12} weight="bold" align="center" style={[textStyle, { color }]}>
              {label}
            </AppText>
          )}
        </>
      )}
    </Pressable>
  );
}
