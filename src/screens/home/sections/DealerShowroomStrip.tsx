/*
 * Lays companies out in a sideways strip, two to a column. A column takes its key from its first
 * company and a card from its own, so `ProfileSlug` has to be unique within the list. A missing
 * list is treated as an empty one.
 */
import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { DealerCard, stripCardWidth } from '@/components/dealers/DealerCard';
import { columnsOf } from '@/components/layout/columns';
import { SideStrip } from '@/components/layout/SideStrip';
import { grw, type ScreenID } from '@/data/constants';
import type { DirectoryProfile } from '@/data/types';

type Props = {
  companies?: DirectoryProfile[];
  /** `DEALERSHIP_SCREEN` or `SHOWROOM_SCREEN`. */
  screenID: ScreenID;
};

/** Companies in two rows. */
export function DealerShowroomStrip({ companies = [], screenID }: Props) {
  const styles = useStyles();
  return (
    <SideStrip itemWidth={stripCardWidth()} contentContainerStyle={styles.strip}>
      {columnsOf(companies, 2).map((column) => (
        <View key={column[0].ProfileSlug} style={styles.column}>
          {column.map((item) => (
            <DealerCard key={item.ProfileSlug} company={item} screenID={screenID} isInStrip />
          ))}
        </View>
      ))}
    </SideStrip>
  );
}

/**
 * Cards are 12 units apart in both directions: between the columns and within one.
 */
const useStyles = createStyles(() => ({
  strip: { gap: grw(12), paddingHorizontal: grw(16) },
  column: { gap: grw(12) },
}));
