import { memo, type Ref } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { COLORS, grw } from '@/data/constants';
import { Path, Svg } from '@/platform/svg';

import { HitArea } from './HitArea';

type CheckBoxProps = {
  ref?: Ref<View>;
  isChecked?: boolean | number | null;
  onPress?: () => void;
  size?: number;
  fillColor?: string;
  emptyColor?: string;
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
  /** The label for screen readers. */
  accessibilityLabel?: string;
  testID?: string;
  /** Only drawn: the surrounding row handles the press. */
  isDecoration?: boolean;
};

/** A controlled check box: the caller owns the state. */
export const CheckBox = memo(function CheckBox({
  isChecked,
  onPress,
  size = grw(22),
  fillColor,
  emptyColor = COLORS.WHITE,
  borderColor = COLORS.RED,
  style,
  isDecoration,
  ...rest
}: CheckBoxProps) {
  const edge = fillColor ?? borderColor;
  const isTicked = Boolean(isChecked);
  const beyond = Math.max(0, (44 - size) / 2);
  const box = [
    {
      width: size,
      height: size,
      borderRadius: 5,
      borderWidth: 1,
      borderColor: edge,
      backgroundColor: isTicked ? edge : emptyColor,
      alignItems: 'center',
      justifyContent: 'center',
    } as const,
    style,
  ];
  const tick = isTicked && (
    <Svg width="75%" height="75%" viewBox="0 0 24 24" fill="none">
      <Path
        d="M4 12.5l5.5 5.5L20 7"
        stroke={COLORS.WHITE}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
  if (isDecoration) return <View style={box}>{tick}</View>;
  return (
    <Pressable
      {...rest}
      accessibilityRole="checkbox"
      aria-checked={isTicked}
      hitSlop={beyond}
      onPress={onPress}
      style={box}
    >
      <HitArea beyond={beyond} />
      {tick}
    </Pressable>
  );
});
