/*
 * Shows a large banner below a bar with a close button. It keeps no visibility state: the caller
 * removes it in `onClose`. The height is exported because the page reserves the space while the
 * banner is not mounted.
 */
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { COLORS, grw, IMAGE_SLIDER_ID } from '@/data/constants';
import type { SliderItem } from '@/data/types';

import { bannerRoom, Banners } from './Banners';

const { GRID_AD_IMAGES } = IMAGE_SLIDER_ID;
const HEAD = 48;
/**
 * The foot has no view of its own; it is the space left below the banners in the fixed height.
 */
const FOOT = 8;

/**
 * Must match the layout exactly, since this section rests when it is far from the viewport.
 */
export const gridBannerHeight = () => grw(HEAD + FOOT) + bannerRoom(GRID_AD_IMAGES);

type Props = { banners: SliderItem[]; onClose: () => void };

/** A large banner that can be dismissed. */
export function GridBanner({ banners, onClose }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={[styles.block, { height: gridBannerHeight() }]}>
      <View style={styles.head}>
        <IconButton icon="close" label={strings.CLOSE} size={20} color={COLORS.GRAY} onPress={onClose} />
      </View>
      <Banners banners={banners} imageSliderID={GRID_AD_IMAGES} />
    </View>
  );
}

const useStyles = createStyles(() => ({
  block: { backgroundColor: COLORS.FIELD },
  // At the right in both languages.
  head: { height: grw(HEAD), alignItems: 'flex-end', justifyContent: 'center', paddingRight: grw(20) },
}));
