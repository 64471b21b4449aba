/*
 * Shows a category as a pressable card with picture and name, in a small size for grids or a large
 * one. It holds no state: whether it is checked is read from the category itself, and a press
 * hands that category back to the caller.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { AppText, createStyles, useLocalName } from '@/components/base';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grw, wp } from '@/data/constants';
import type { PartsCategory } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';
import { toggleState } from '@/platform/toggleState';

type Props = {
  category: PartsCategory;
  /**
   * Without it the card still reacts visibly to a press but does nothing.
   */
  onPress?: (category: PartsCategory) => void;
  /**
   * Applied after the card's own styles, the checked colours included, so it can override them;
   * only the pressed opacity comes later.
   */
  style?: StyleProp<ViewStyle>;
  /** One of a few that fill a page. */
  isLarge?: boolean;
};

/** A category of the shop, or a family of parts to choose. */
export function PartsCategoryCard({ category, onPress, style, isLarge }: Props) {
  const styles = useStyles();
  const localName = useLocalName();
  // An unchecked card passes undefined instead of false to toggleState, so a plain category isn't
  // given as a toggle that is off.
  const isChecked = isFlagSet(category.IsChecked);
  return (
    <Pressable
      onPress={() => onPress?.(category)}
      accessibilityRole="button"
      {...toggleState(isChecked || undefined)}
      style={({ pressed }) => [
        styles.card,
        isLarge && styles.largeCard,
        isChecked && styles.checked,
        style,
        pressed && { opacity: 0.6 },
      ]}
    >
      {!!category.EncryptedName && (
        <CachedImage
          uri={category.EncryptedName}
          baseURL={API.API_URL}
          style={isLarge ? styles.largePicture : styles.picture}
        />
      )}
      <AppText
        size={isLarge ? 14 : category.CategoryID === 0 ? 16 : 12}
        weight="bold"
        align="center"
        numberOfLines={2}
      >
        {localName(category.CategoryNameAr, category.CategoryName)}
      </AppText>
    </Pressable>
  );
}

/**
 * Three cards of 31% take 93% of a row and leave 7% for the gaps.
 */
const useStyles = createStyles(() => ({
  card: {
    width: '31%',
    minHeight: wp(25),
    alignItems: 'center',
    justifyContent: 'center',
    gap: grw(8),
    padding: grw(8),
    borderWidth: 1,
    borderRadius: grw(12),
    borderColor: COLORS.LINE,
    backgroundColor: COLORS.WHITE,
  },
  checked: { borderColor: COLORS.PRIMARY, backgroundColor: COLORS.PRIMARY_LIGHT },
  largeCard: { minHeight: grw(152), gap: grw(12) },
  picture: { width: grw(45), height: grw(45) },
  largePicture: { width: '88%', height: 'auto', aspectRatio: 1 },
}));
