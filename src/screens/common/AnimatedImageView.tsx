/*
 * Fills the screen with GalleryView on a dark page, fed from the route's params; closing goes back
 * and a banner press is passed to openBanner.
 */
import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { edgeToEdge, useSafeArea } from '@/components/layout/useSafeArea';
import { GalleryView } from '@/components/media/GalleryView';
import { COLORS } from '@/data/constants';
import { openBanner } from '@/data/links';
import { goBack, type ScreenProps } from '@/data/navigation';

/** Pictures over the whole screen, with zoom. */
export function AnimatedImageView({ route }: ScreenProps<'AnimatedImageView'>) {
  // The insets become padding on the page, so its background also covers them while the gallery
  // stays inside.
  const { top, bottom } = useSafeArea();
  const styles = useStyles();
  // Without an index the gallery opens at 0.
  const { Images, currentIndexImage } = route.params.imageViewObj;
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <GalleryView
        images={Images}
        index={currentIndexImage ?? 0}
        onClose={goBack}
        onBannerPress={openBanner}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({
  page: { flex: 1, backgroundColor: COLORS.BLACK_1C1C, ...edgeToEdge() },
}));
