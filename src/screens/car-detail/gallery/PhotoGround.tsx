import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { StoredPicture } from '@/components/media/StoredPicture';
import { grw } from '@/data/constants';

/** A picture's own colours, behind a picture that doesn't fill its frame. */
export function PhotoGround({ address }: { address: string }) {
  const styles = useStyles();
  return (
    <View style={styles.ground}>
      <StoredPicture address={address} fit="cover" blur={24} style={styles.picture} />
    </View>
  );
}

const useStyles = createStyles(() => ({
  // Goes on beyond the frame, since blurring fades the edges.
  ground: { position: 'absolute', inset: -grw(32), opacity: 0.7 },
  picture: { width: '100%', height: '100%' },
}));
