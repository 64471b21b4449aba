/*
 * Lays out category cards in a wrapping grid and, when isLastFirst is set in Arabic, lists them
 * backwards and packs them towards the end of the row.
 */
import { View } from 'react-native';

import { createStyles, useIsArabic } from '@/components/base';
import { grw } from '@/data/constants';
import type { PartsCategory } from '@/data/types';

import { PartsCategoryCard } from '../PartsCategoryCard';

type Props = {
  categories: PartsCategory[];
  onPress: (category: PartsCategory) => void;
  /** Arabic begins with the last one. */
  isLastFirst?: boolean;
};

/** Three to a row. */
export function CategoryGrid({ categories, onPress, isLastFirst }: Props) {
  const styles = useStyles();
  const isArabic = useIsArabic();
  const isTurned = isArabic && isLastFirst;
  // Copied first, since reverse works in place and would reorder the caller's array. Categories A
  // B C D become D C B in the first row, with A alone at the end of the second.
  const shown = isTurned ? [...categories].reverse() : categories;
  return (
    <View style={[styles.grid, isTurned && styles.turned]}>
      {shown.map((category, index) => (
        <PartsCategoryCard isLarge key={index} category={category} onPress={onPress} />
      ))}
    </View>
  );
}

const useStyles = createStyles((d) => ({
  grid: {
    flexDirection: d.row,
    flexWrap: 'wrap',
    rowGap: grw(12),
    columnGap: '3.5%',
    paddingHorizontal: grw(16),
  },
  turned: { flexDirection: 'row', justifyContent: 'flex-end' },
}));
