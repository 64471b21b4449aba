import { Pressable, View } from 'react-native';

import { AppText, createStyles, useDirection, useStrings } from '@/components/base';
import { ChevronLeftIcon, ChevronRightIcon, CloseIcon } from '@/components/icons';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grh, grw } from '@/data/constants';

type FiltersHeaderProps = {
  title?: string;
  /** Shows the leading button. */
  isArrow?: boolean;
  /** A cross in place of the back chevron. */
  isCross?: boolean;
  onPress?: () => void;
};

/** A plain top bar whose button does what its caller says. */
export function FiltersHeader({ title, isArrow, isCross, onPress }: FiltersHeaderProps) {
  const s = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const { top } = useSafeArea();
  const Chevron = isArabic ? ChevronRightIcon : ChevronLeftIcon;
  return (
    <View style={[s.bar, { marginTop: top }]}>
      <View style={s.side}>
        {isArrow && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={isCross ? strings.CLOSE : strings.BACK}
            onPress={onPress}
            style={({ pressed }) => [s.button, pressed && { opacity: 0.5 }]}
          >
            {isCross ? <CloseIcon color={COLORS.BLACK} style={s.icon} /> : <Chevron style={s.icon} />}
          </Pressable>
        )}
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

const useStyles = createStyles((d) => ({
  bar: { flexDirection: d.row, alignItems: 'center', minHeight: grh(66), paddingHorizontal: grw(6) },
  side: { width: 48 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  icon: { width: grw(15), height: grw(15) },
  title: { flex: 1 },
}));
