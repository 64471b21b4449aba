/*
 * Draws placeholder cars while a list loads: two tall cards for a grid or five low rows, with room
 * for a banner on request.
 */
import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { OutlinePicture, Outlines, OutlineText } from '@/components/lists/Outlines';
import { grw } from '@/data/constants';

type Props = { isGrid?: boolean; hasBanner?: boolean };

export function LoadingCars({ isGrid = false, hasBanner = false }: Props) {
  const styles = useStyles();
  return (
    <Outlines count={isGrid ? 2 : 5} bannerHeight={hasBanner ? grw(122) : undefined}>
      <View style={isGrid ? styles.card : styles.row}>
        {isGrid ? (
          <OutlinePicture height={grw(168)} />
        ) : (
          <OutlinePicture width={grw(148)} height={grw(104)} />
        )}
        <View style={styles.texts}>
          <OutlineText width="70%" />
          <OutlineText width="45%" />
        </View>
      </View>
    </Outlines>
  );
}

/**
 * The texts take what the picture leaves: 296 - 168 = 128 of height in a grid card, the remaining
 * width in a row.
 */
const useStyles = createStyles((d) => ({
  row: { height: grw(140), flexDirection: d.row },
  card: { height: grw(296) },
  texts: { flex: 1, gap: grw(10), padding: grw(12) },
}));
