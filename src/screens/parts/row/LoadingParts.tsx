import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { OutlinePicture, Outlines, OutlineText } from '@/components/lists/Outlines';
import { grw } from '@/data/constants';

/** Skeleton rows while parts load. */
export function LoadingParts() {
  const styles = useStyles();
  return (
    <Outlines count={4}>
      <View style={styles.card}>
        <OutlinePicture width={grw(80)} height={grw(80)} style={styles.picture} />
        <View style={styles.texts}>
          <OutlineText width="70%" />
          <OutlineText width="90%" />
          <OutlineText width="40%" />
        </View>
      </View>
    </Outlines>
  );
}

/**
 * The texts column takes the width left beside the picture, and the line widths are percentages of
 * that.
 */
const useStyles = createStyles((d) => ({
  card: { height: grw(136), flexDirection: d.row, gap: grw(12), padding: grw(12) },
  picture: { borderRadius: grw(8) },
  texts: { flex: 1, gap: grw(12) },
}));
