/*
 * Shows the car's photo slots under a title and, where allowed, a button that opens a dialog to
 * change their order. Grid and dialog receive the same photos object, so both work on one set of
 * slots. isAi adds the red notice and the AI colour but checks nothing itself: missing sides
 * arrive as hasError.
 */
import { useState, type Ref } from 'react';
import { Pressable, type View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { PhotoSlotGrid } from '@/components/photos/PhotoSlotGrid';
import { RearrangePhotosModal } from '@/components/photos/RearrangePhotosModal';
import { COLORS, grw } from '@/data/constants';
import type { PhotoSlots } from '@/data/media/usePhotoSlots';

import { SectionTitle } from '../SectionTitle';

type Props = {
  photos: PhotoSlots;
  /** For an AI-assisted ad: photos of the car's sides are required. */
  isAi?: boolean;
  /** Validation found sides missing; `usePhotoStep` gives this and `ref`. */
  hasError?: boolean;
  /**
   * Handed on to the grid, so that a failed check can scroll to the slots.
   */
  ref?: Ref<View>;
  /**
   * Governs the button alone; the dialog's visibility follows isArranging.
   */
  canArrange: boolean;
};

/** The photos of the car for sale, and their order. */
export function CarPhotos({ photos, isAi = false, hasError, ref, canArrange }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // The dialog is always rendered and shown by this flag, which only its onClose resets.
  const [isArranging, setArranging] = useState(false);
  return (
    <>
      <SectionTitle icon="camera" text={strings.PHOTOS} hint={strings.IMAGES_30_ALLOWED.trim()} isAi={isAi} />
      {isAi && (
        <AppText size={12} color={COLORS.RED} style={styles.notice}>
          {strings.AD_WONT_BE_PUBLISH}
        </AppText>
      )}
      <PhotoSlotGrid photos={photos} color={isAi ? COLORS.AI_COLOR : undefined} error={hasError} ref={ref} />
      {canArrange && (
        <Pressable
          accessibilityRole="button"
          onPress={() => setArranging(true)}
          style={({ pressed }) => [styles.arrange, pressed && styles.pressed]}
        >
          <Icon name="sort" size={20} color={COLORS.PRIMARY} />
          <AppText size={14} weight="bold" color={COLORS.PRIMARY}>
            {strings.REARRANGE_PHOTOS}
          </AppText>
        </Pressable>
      )}
      <RearrangePhotosModal photos={photos} isVisible={isArranging} onClose={() => setArranging(false)} />
    </>
  );
}

/**
 * The button's minHeight is a plain 48 and not passed through grw, so its touch height does not
 * depend on that function.
 */
const useStyles = createStyles((d) => ({
  notice: { marginBottom: grw(12) },
  arrange: {
    flexDirection: d.row,
    alignItems: 'center',
    alignSelf: d.alignStart,
    gap: grw(8),
    minHeight: 48,
  },
  pressed: { opacity: 0.7 },
}));
