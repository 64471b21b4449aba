/*
 * Lays out a white card inside `ModalLayer`: a head with picture, title and cross, then the
 * content, scrolling unless told otherwise. The layer handles visibility, the backdrop and the
 * system's back, while this code adds the card and keeps it clear of the safe area. `onClose` goes
 * to the layer, and the cross calls it too unless it has an action of its own.
 */
import type { ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { CrossIcon } from '@/components/icons';
import { PageScroll } from '@/components/layout/PageScroll';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grh, grw } from '@/data/constants';

import { ModalLayer, type ModalLayerProps } from './ModalLayer';
import { onceOpened } from './onceOpened';

/**
 * The union asks for exactly one of `title` and `label`, so a card without a visible title still
 * has something to be read out.
 */
type ModalFrameProps = Omit<ModalLayerProps, 'label'> & {
  hidesCross?: boolean;
  /** Default: `onClose`. */
  onCross?: () => void;
  /** Above the title. */
  picture?: ReactNode;
  /** False for content that scrolls itself, such as a list. */
  isScrollable?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
} & (
    | { title: string; label?: undefined }
    // What a screen reader says in place of a title.
    | { title?: undefined; label: string }
  );

/** A card with a title and a cross over the dimmed screen: a dialog, or with `position="bottom"` a sheet. */
export const ModalFrame = onceOpened(function ModalFrame({
  onClose,
  isLoading = false,
  position = 'center',
  title,
  label,
  hidesCross = false,
  onCross = onClose,
  picture,
  isScrollable = true,
  cardStyle,
  style,
  children,
  ...layer
}: ModalFrameProps) {
  const styles = useStyles();
  const { top, bottom } = useSafeArea();
  // The insets that the card itself takes in as padding, so its white reaches the screen's edge:
  // both for `full`, only the lower one for `bottom`, none for a centred card.
  const room = {
    paddingTop: position === 'full' ? top : 0,
    paddingBottom: position === 'center' ? 0 : bottom,
  };
  // However tall the card is, it ends short of the system's bars.
  const clearOfBars = {
    center: { paddingTop: Math.max(grh(24), top + 8), paddingBottom: Math.max(grh(24), bottom + 8) },
    bottom: { paddingTop: top },
    full: undefined,
  }[position];
  // `clearOfBars` comes last so that a caller's `style` can't undo the distance to the bars. If
  // `grh(24)` is 24, a top inset of 50 gives 58 and an inset of 0 gives 24. The head disappears
  // only when there is no title, no picture and no cross. `cardStyle` is the last style of the
  // card and may replace its width, colours and padding.
  return (
    <ModalLayer
      {...layer}
      onClose={onClose}
      isLoading={isLoading}
      position={position}
      label={title ?? label ?? ''}
      style={[position === 'center' && styles.around, style, clearOfBars]}
    >
      <View style={[styles.card, styles[position], room, cardStyle]}>
        {(!hidesCross || !!title || !!picture) && (
          <View style={styles.head}>
            {picture}
            {!!title && (
              <AppText size={16} weight="extraBold" align="center" accessibilityRole="header">
                {title}
              </AppText>
            )}
            {!hidesCross && <CrossButton onPress={onCross} disabled={isLoading} style={styles.cross} />}
          </View>
        )}
        {isScrollable ? (
          <PageScroll nestedScrollEnabled bounces={false} style={position !== 'full' && styles.scroll}>
            {children}
          </PageScroll>
        ) : (
          children
        )}
      </View>
    </ModalLayer>
  );
});

type CrossButtonProps = { onPress?: () => void; disabled?: boolean; style?: StyleProp<ViewStyle> };

/**
 * Calls its action directly, past the layer's own check for loading, so `disabled` is what stops
 * it while the dialog is busy.
 */
function CrossButton({ onPress, disabled, style }: CrossButtonProps) {
  const strings = useStrings();
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={strings.CLOSE}
      style={({ pressed }) => [
        { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
        { opacity: disabled ? 0.4 : pressed ? 0.6 : 1 },
        style,
      ]}
    >
      <CrossIcon />
    </Pressable>
  );
}

/**
 * `flexShrink` on the card and `flexGrow: 0` on the scroll make a card as tall as its content
 * until room runs out, after which the content scrolls. The head's side padding of 52 is the
 * cross's 44, its distance of 4 and 4 to spare; it applies on both sides so that the title stays
 * centred.
 */
const useStyles = createStyles((d) => ({
  around: { paddingHorizontal: grw(16) },
  card: { width: '100%', flexShrink: 1, backgroundColor: COLORS.WHITE, overflow: 'hidden' },
  center: { borderRadius: 16, maxWidth: 480, alignSelf: 'center' },
  bottom: { borderTopLeftRadius: 16, borderTopRightRadius: 16, maxHeight: '88%' },
  full: { flex: 1 },
  scroll: { flexGrow: 0 },
  // The title stands in the middle, clear of the cross on either side.
  head: {
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 14,
    paddingHorizontal: 52,
  },
  cross: { position: 'absolute', top: 4, [d.end]: 4 },
}));
