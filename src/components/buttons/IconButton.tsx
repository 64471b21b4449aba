import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import type { IconName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { grw } from '@/data/constants';

type IconButtonProps = Omit<PressableProps, 'style' | 'children'> & {
  icon: IconName;
  /** What the button does, for screen readers. */
  label: string;
  /** The icon's size in design pixels; the touch area is never under 44. */
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

export function IconButton({ icon, label, size = 24, color, style, disabled, ...rest }: IconButtonProps) {
  const beyond = Math.max(0, (44 - grw(size)) / 2);
  return (
    <Pressable
      {...rest}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={label}
      style={({ pressed }) => [
        // `hitSlop` has no effect in browsers; padding with a negative margin does.
        { padding: beyond, margin: -beyond, opacity: disabled ? 0.4 : pressed ? 0.6 : 1 },
        style,
      ]}
    >
      <Icon name={icon} size={size} color={color} />
    </Pressable>
  );
}
