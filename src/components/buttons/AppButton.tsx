import type { ReactNode } from 'react';
import {
  Image,
  Pressable,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { AppText, useDirection } from '@/components/base';
import { hp, pxw, wp } from '@/data/constants';

export type AppButtonProps = Pick<PressableProps, 'onPress' | 'testID' | 'accessibilityLabel' | 'hitSlop'> & {
  /** The caption. */
  placeHolder?: string;
  disabled?: boolean;
  /** The opacity while pressed. */
  activeOpacity?: number;
  /** A picture before the caption. */
  source?: ImageSourcePropType;
  iconImgStyle?: StyleProp<ImageStyle>;
  /** A drawing before the caption. */
  vectorIcon?: ReactNode;
  vectorIconStyle?: StyleProp<ViewStyle>;
  borderColor?: string;
  backgroundColor?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Merged last, over everything that the button decides itself. */
  alignStyle?: StyleProp<ViewStyle>;
};

export function AppButton({
  placeHolder,
  onPress,
  disabled = false,
  activeOpacity = 0.7,
  source,
  iconImgStyle,
  vectorIcon,
  vectorIconStyle,
  borderColor,
  backgroundColor,
  textColor,
  style,
  textStyle,
  alignStyle,
  accessibilityLabel,
  ...rest
}: AppButtonProps) {
  const { row } = useDirection();
  return (
    <Pressable
      {...rest}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? placeHolder}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        {
          alignItems: 'center',
          justifyContent: 'center',
          borderWidth: wp(0.2),
          borderRadius: wp(3),
        },
        style,
        {
          borderColor,
          backgroundColor,
          flexDirection: row,
          opacity: disabled ? 0.5 : pressed ? activeOpacity : 1,
        },
        alignStyle,
      ]}
    >
      {source && (
        <Image
          source={source}
          resizeMode="contain"
          style={[{ width: wp(4), height: hp(3), marginHorizontal: wp(2) }, iconImgStyle]}
        />
      )}
      {vectorIcon && <View style={[{ marginHorizontal: pxw(16) }, vectorIconStyle]}>{vectorIcon}</View>}
      {!!placeHolder && (
        <AppText size={12} weight="bold" align="center" style={[textStyle, { color: textColor }]}>
          {placeHolder}
        </AppText>
      )}
    </Pressable>
  );
}
