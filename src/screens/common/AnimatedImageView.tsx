import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { edgeToEdge, useSafeArea } from '@/components/layout/useSafeArea';
import type { ImageViewObj } from '@/data/types/media';
import { GalleryView } from '@/components/media/GalleryView';
import { COLORS } from '@/data/constants';
import { onSliderPress } from '@/data/links';
import { goBack } from '@/data/navigation';

type AnimatedImageViewProps = {
  route?: { params: { imageViewObj: ImageViewObj } };
  /** Closes a gallery that is rendered inside another screen. */
  closeSlider?: () => void;
};

/** Pictures over the whole screen, with zoom. */
export function AnimatedImageView({ route, closeSlider }: AnimatedImageViewProps) {
  const { top, bottom } = useSafeArea();
  const styles = useStyles();
  const { Images = [], currentIndexImage, isAnimationApplied } = route?.params.imageViewObj ?? {};
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <GalleryView
        images={Images}
        index={currentIndexImage ?? 0}
        titleSize={20}
        isZoomable
        isFollowed
        onClose={isAnimationApplied || !closeSlider ? goBack : closeSlider}
        onBannerPress={onSliderPress}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({
  page: { flex: 1, backgroundColor: COLORS.BLACK_1C1C, ...edgeToEdge() },
}));
