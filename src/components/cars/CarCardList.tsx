/*
 * Drops empty records, splits the remaining ads into columns and draws each as a CarCard in a
 * sideways strip. The other card props, such as screenID and onHeart, pass through to each card
 * unchanged.
 */
import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { columnsOf } from '@/components/layout/columns';
import { SideStrip } from '@/components/layout/SideStrip';
import { grw } from '@/data/constants';
import type { CarAd } from '@/data/types';

import { CarCard, narrowCard } from './CarCard';
import { isEmptyAd } from './CardParts';
import type { CardProps } from './types';

type CarCardListProps = Omit<CardProps, 'ad'> & {
  ads?: CarAd[] | null;
};

/** More cars than this stand in columns of two. */
const ONE_ROW = 2;

/** Cards in a strip that scrolls sideways, two above each other. */
export function CarCardList({ ads: given, ...card }: CarCardListProps) {
  const styles = useStyles();
  // Filtering comes before counting: three records with one empty leave two ads, which stand in
  // one row, while three real ads are split into columns of two. A null list becomes an empty
  // strip.
  const ads = (given ?? []).filter((ad) => !isEmptyAd(ad));
  // itemWidth holds for cards of narrowCard's width, so screenID should be none that CarCard draws
  // wide or as a result. The key reads column[0], so a column must never be empty.
  return (
    <SideStrip itemWidth={narrowCard()} contentContainerStyle={styles.strip}>
      {columnsOf(ads, ads.length > ONE_ROW ? 2 : 1).map((column) => (
        <View key={column[0].PostID} style={styles.column}>
          {column.map((ad) => (
            <CarCard key={ad.PostID} ad={ad} {...card} />
          ))}
        </View>
      ))}
    </SideStrip>
  );
}

const useStyles = createStyles(() => ({
  strip: { gap: grw(12), paddingHorizontal: grw(16) },
  column: { gap: grw(12) },
}));
