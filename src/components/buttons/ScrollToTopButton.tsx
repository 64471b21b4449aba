/*
 * Places an arrow button in a corner above other content and hands its press to the caller. The
 * positioned container is always rendered, while the button inside it comes and goes with the
 * caller's flag.
 */
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grh, grw } from '@/data/constants';

type ScrollToTopButtonProps = {
  /**
   * Only an explicit `true` shows the button; left out, it stays hidden.
   */
  isVisible?: boolean;
  onPress?: () => void;
  /**
   * Goes to the container, so it can move the button but not restyle it.
   */
  style?: StyleProp<ViewStyle>;
};

/** Floats over a long list; the list decides when it shows and how it scrolls. */
export function ScrollToTopButton({ isVisible, onPress, style }: ScrollToTopButtonProps) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={[styles.container, style]}>
      {isVisible === true && (
        <Pressable
          onPress={onPress}
          accessibilityRole="button"
          accessibilityLabel={strings.BACK_TO_TOP}
          style={({ pressed }) => [styles.button, pressed && { opacity: 0.7 }]}
        >
          <Icon name="arrowUp" size={25} color={COLORS.WHITE} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * `box-none` lets touches on the container itself pass to what lies beneath.
 */
const useStyles = createStyles((d) => ({
  container: {
    position: 'absolute',
    bottom: grh(65),
    [d.end]: grw(20),
    zIndex: 1,
    pointerEvents: 'box-none',
  },
  button: {
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: grw(1),
    borderColor: COLORS.WHITE,
    backgroundColor: COLORS.PRIMARY,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
