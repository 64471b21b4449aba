/*
 * Draws one placeholder card, a picture beside three lines of text, inside the shared outline
 * wrapper.
 */
import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { OutlinePicture, Outlines, OutlineText } from '@/components/lists/Outlines';
import { grw } from '@/data/constants';

/** Skeleton cards for both lists. */
export function LoadingCards() {
  const styles = useStyles();
  return (
    <Outlines>
      <View style={styles.card}>
        <OutlinePicture width={grw(70)} height={grw(55)} style={styles.picture} />
        <View style={styles.texts}>
          <OutlineText width="70%" />
          <OutlineText width="90%" />
          <OutlineText width="50%" />
        </View>
      </View>
    </Outlines>
  );
}

/**
 * `d.row` puts the picture on the side where reading starts, as `Row` does in the real card, whose
 * logo has the same 70 by 55 size.
 */
const useStyles = createStyles((d) => ({
  card: { height: grw(200), flexDirection: d.row, gap: grw(12), padding: grw(12) },
  picture: { borderRadius: grw(8) },
  texts: { flex: 1, gap: grw(14) },
}));
