/*
 * Holds the controls that the picture and video galleries share: a row with two arrows around a
 * counter, and a button that closes the gallery. Neither keeps state; the gallery owns the
 * position and passes handlers in.
 */
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { COLORS, grh, grw, hp, wp } from '@/data/constants';

type TurnControlsProps = {
  /**
   * Counted from zero; the counter adds one, so position 0 of 3 reads 1/3.
   */
  position: number;
  count: number;
  /** Left out where there is nothing on that side. */
  onPrevious?: () => void;
  /**
   * Without a handler the arrow is disabled but stays in the row, so the counter doesn't shift at
   * the ends.
   */
  onNext?: () => void;
};

/** Pictures run from left to right in both languages, and so do their arrows. */
export function TurnControls({ position, count, onPrevious, onNext }: TurnControlsProps) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.controls}>
      <IconButton
        icon="chevronLeft"
        label={strings.PREVIOUS}
        size={28}
        color={COLORS.WHITE}
        disabled={!onPrevious}
        onPress={onPrevious}
        style={styles.arrow}
      />
      <AppText size={16} weight="bold" color={COLORS.WHITE} align="center" style={styles.counter}>
        {`${position + 1}/${count}`}
      </AppText>
      <IconButton
        icon="chevronRight"
        label={strings.NEXT}
        size={28}
        color={COLORS.WHITE}
        disabled={!onNext}
        onPress={onNext}
        style={styles.arrow}
      />
    </View>
  );
}

export function CloseButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <AppButton
      kind="quiet"
      label={strings.CLOSE}
      onPress={onPress}
      style={styles.close}
      textStyle={styles.closeText}
    />
  );
}

/**
 * The counter's minimum width keeps the arrows still while its digits change, and its fixed
 * writing direction keeps the current number first in Arabic.
 */
const useStyles = createStyles(() => ({
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: grw(10),
  },
  arrow: { padding: grw(8) },
  counter: { minWidth: wp(40), writingDirection: 'ltr' },
  close: { height: grh(48), width: wp(90), alignSelf: 'center', marginVertical: hp(3) },
  closeText: { fontSize: grw(16) },
}));
