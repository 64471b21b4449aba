import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { AppText, createStyles, useLocalName } from '@/components/base';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grw, wp } from '@/data/constants';
import type { PartsCategory } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

type Props = {
  item: PartsCategory;
  onCategoryPress?: (item: PartsCategory) => void;
  gridStyle?: StyleProp<ViewStyle>;
};

/** A category of the shop, or a family of parts to choose. */
export function PartsCategoryCard({ item, onCategoryPress, gridStyle }: Props) {
  const styles = useStyles();
  const localName = useLocalName();
  const isChecked = isFlagSet(item.IsChecked);
  return (
    <Pressable
      onPress={() => onCategoryPress?.(item)}
      accessibilityRole="button"
      aria-selected={isChecked}
      style={({ pressed }) => [
        styles.card,
        isChecked && styles.checked,
        gridStyle,
        pressed && { opacity: 0.6 },
      ]}
    >
      {!!item.EncryptedName && (
        <CachedImage uri={item.EncryptedName} baseURL={API.API_URL} fastImageStyle={styles.picture} />
      )}
      <AppText size={item.CategoryID === 0 ? 16 : 12} weight="bold" align="center" numberOfLines={2}>
        {localName(item.CategoryNameAr, item.CategoryName)}
      </AppText>
    </Pressable>
  );
}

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
  picture: { width: grw(45), height: grw(45) },
}));
