/*
 * Draws the outline of one company, a picture block above two text lines of which the second is
 * 35% wide, with fixed heights for the picture and the texts.
 */
import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { OutlinePicture, Outlines, OutlineText } from '@/components/lists/Outlines';
import { grw } from '@/data/constants';

export function LoadingCompanies() {
  const styles = useStyles();
  return (
    <Outlines>
      <OutlinePicture height={grw(163)} />
      <View style={styles.texts}>
        <OutlineText />
        <OutlineText width="35%" />
      </View>
    </Outlines>
  );
}

const useStyles = createStyles(() => ({
  texts: { height: grw(70), padding: grw(14), gap: grw(12) },
}));
