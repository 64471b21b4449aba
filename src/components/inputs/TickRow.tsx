import type { Ref } from 'react';
import { Pressable, type View } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

import { CheckBox } from './CheckBox';

type Props = {
  ref?: Ref<View>;
  text: string;
  /** The label for screen readers, when `text` is only part of the sentence. */
  label?: string;
  isChecked: boolean;
  onPress: () => void;
};

/** A check box with a pressable label: `<TickRow text={strings.HIDE_PRICE} {...form.tick('isHidden')} />`. */
export function TickRow({ ref, text, label = text, isChecked, onPress }: Props) {
  const styles = useStyles();
  return (
    <Pressable
      ref={ref}
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <CheckBox isChecked={isChecked} fillColor={COLORS.PRIMARY} />
      <AppText size={14} style={styles.text}>
        {text}
      </AppText>
    </Pressable>
  );
}

const useStyles = createStyles((d) => ({
  row: { flexDirection: d.row, alignItems: 'center', gap: grw(8), minHeight: 44 },
  text: { flexShrink: 1 },
  pressed: { opacity: 0.7 },
}));
