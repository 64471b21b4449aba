/*
 * Lays the categories out as wrapping cards and passes a pressed category to the caller.
 */
import { View } from 'react-native';

import { createStyles, useIsArabic } from '@/components/base';
import { grw } from '@/data/constants';
import type { PartsCategory } from '@/data/types';

import { PartsCategoryCard } from '../PartsCategoryCard';

type Props = { categories: PartsCategory[]; onPress: (category: PartsCategory) => void };

/** Three to a row; Arabic shows the last one first. */
export function CategoryGrid({ categories, onPress }: Props) {
  const styles = useStyles();
  const isArabic = useIsArabic();
  // The copy is needed because reverse works in place and would reorder the caller's array at each
  // render.
  const shown = isArabic ? [...categories].reverse() : categories;
  return (
    <View style={styles.grid}>
      {shown.map((category, index) => (
        <PartsCategoryCard key={index} item={category} onCategoryPress={onPress} />
      ))}
    </View>
  );
}

/**
 * Two gaps of 3.5% leave 93% of the row for three cards, so wider cards would wrap earlier.
 */
const useStyles = createStyles((d) => ({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: d.alignStart,
    rowGap: grw(12),
    columnGap: '3.5%',
    paddingHorizontal: grw(16),
  },
}));
