import type { ReactNode } from 'react';
import { Pressable, ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { CrossIcon } from '@/components/icons';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grh, grw } from '@/data/constants';

import { ModalLayer, type ModalLayerProps } from './ModalLayer';

export type ModalFrameProps = ModalLayerProps & {
  /** Beside the cross. */
  title?: string;
  hideCross?: boolean;
  /** False for content that scrolls itself, such as a list. */
  isScrollable?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
};

/** A card with a cross over the dimmed screen; with `position="bottom"` a sheet. */
export function ModalFrame({
  onClose,
  isLoading = false,
  position = 'center',
  title,
  hideCross = false,
  isScrollable = true,
  cardStyle,
  label = title,
  style,
  children,
  ...layer
}: ModalFrameProps) {
  const styles = useStyles();
  const { top, bottom } = useSafeArea();
  const room = {
    paddingTop: position === 'full' ? top : 0,
    paddingBottom: position === 'center' ? 0 : bottom,
  };
  const card = (
    <>
      {(!hideCross || !!title) && (
        <View style={styles.head}>
          {title ? (
            <AppText size={16} weight="extraBold" style={styles.title} accessibilityRole="header">
              {title}
            </AppText>
          ) : (
            <View />
          )}
          {!hideCross && <CrossButton onPress={onClose} disabled={isLoading} />}
        </View>
      )}
      {children}
    </>
  );
  return (
    <ModalLayer
      {...layer}
      onClose={onClose}
      isLoading={isLoading}
      position={position}
      label={label}
      style={[position === 'center' && styles.around, style]}
    >
      {isScrollable ? (
        <Scrolling cardStyle={[styles.card, styles[position], room, cardStyle]} isFull={position === 'full'}>
          {card}
        </Scrolling>
      ) : (
        <View style={[styles.card, styles[position], styles.list, room, cardStyle]}>{card}</View>
      )}
    </ModalLayer>
  );
}

function Scrolling(props: { cardStyle: StyleProp<ViewStyle>; isFull: boolean; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={[props.cardStyle, styles.list]}>
      <ScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        bounces={false}
        style={props.isFull ? undefined : styles.scroll}
      >
        {props.children}
      </ScrollView>
    </View>
  );
}

type CrossButtonProps = { onPress?: () => void; disabled?: boolean; style?: StyleProp<ViewStyle> };

/** The cross at a dialog's top end. */
export function CrossButton({ onPress, disabled, style }: CrossButtonProps) {
  const strings = useStrings();
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={strings.CLOSE}
      style={({ pressed }) => [{ padding: grw(13), opacity: disabled ? 0.4 : pressed ? 0.6 : 1 }, style]}
    >
      <CrossIcon />
    </Pressable>
  );
}

const useStyles = createStyles((d) => ({
  around: { paddingHorizontal: grw(16), paddingVertical: grh(24) },
  card: { width: '100%', backgroundColor: COLORS.WHITE, overflow: 'hidden' },
  center: { borderRadius: grw(8), maxWidth: 480, alignSelf: 'center' },
  bottom: { borderTopLeftRadius: grw(16), borderTopRightRadius: grw(16), maxHeight: '88%' },
  full: { flex: 1 },
  list: { flexShrink: 1 },
  scroll: { flexGrow: 0 },
  head: {
    flexDirection: d.row,
    alignItems: 'center',
    justifyContent: 'space-between',
    [d.isArabic ? 'paddingRight' : 'paddingLeft']: grw(16),
    [d.isArabic ? 'paddingLeft' : 'paddingRight']: grw(4),
  },
  title: { flex: 1, paddingVertical: grh(12) },
}));
