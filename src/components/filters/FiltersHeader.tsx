/*
 * Lays out a close button, a one-line title and an empty spacer in a row, pushed down by the top
 * safe-area inset. It holds no state: a press goes straight to the caller's handler.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { CloseIcon } from '@/components/icons';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grh, grw } from '@/data/constants';

type FiltersHeaderProps = {
  title?: string;
  onPress?: () => void;
};

/** A plain top bar whose button does what its caller says. */
export function FiltersHeader({ title, onPress }: FiltersHeaderProps) {
  const s = useStyles();
  const strings = useStrings();
  const { top } = useSafeArea();
  return (
    <View style={[s.bar, { marginTop: top }]}>
      <View style={s.side}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.CLOSE}
          onPress={onPress}
          style={({ pressed }) => [s.button, pressed && { opacity: 0.5 }]}
        >
          <CloseIcon color={COLORS.BLACK} style={s.icon} />
        </Pressable>
      </View>
      <AppText
        size={16}
        weight="extraBold"
        align="center"
        numberOfLines={1}
        accessibilityRole="header"
        style={s.title}
      >
        {title}
      </AppText>
      <View style={s.side} />
    </View>
  );
}

/**
 * Both sides are 48 wide, the width of the button, and the title takes the rest. That keeps the
 * title centred on the bar, so a change to the button's width has to be made to the side as well.
 */
const useStyles = createStyles((d) => ({
  bar: { flexDirection: d.row, alignItems: 'center', minHeight: grh(66), paddingHorizontal: grw(6) },
  side: { width: 48 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  icon: { width: grw(15), height: grw(15) },
  title: { flex: 1 },
}));
