/*
 * Draws the outline of a provider's card, a picture above three lines of text, for the time a
 * directory is loading.
 */
import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { OutlinePicture, Outlines, OutlineText } from '@/components/lists/Outlines';
import { grw } from '@/data/constants';

/**
 * The picture is as high as the cover in ServiceProviderCard, so the two heights should change
 * together.
 */
export function LoadingProviders() {
  const styles = useStyles();
  return (
    <Outlines>
      <OutlinePicture height={grw(150)} />
      <View style={styles.texts}>
        <OutlineText />
        <OutlineText width="35%" />
        <OutlineText width="80%" />
      </View>
    </Outlines>
  );
}

const useStyles = createStyles(() => ({
  texts: { height: grw(176), padding: grw(14), gap: grw(16) },
}));
