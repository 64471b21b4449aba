/*
 * Shows a workshop's banners in one of three states: a pulsing placeholder while loading, nothing
 * when there are none, otherwise the carousel.
 */
import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { Pulse } from '@/components/layout/Pulse';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { BannerRoom } from '@/components/media/BannerRoom';
import { grw, IMAGE_SLIDER_ID } from '@/data/constants';
import { openBanner } from '@/data/links';
import type { WorkshopProfile } from '@/data/types';

/**
 * Placeholder and carousel share this ID, so both refer to the same banner place.
 */
const PLACE = IMAGE_SLIDER_ID.BREVANE_DETAIL_BANNER;

type Props = { isLoading: boolean; profile: WorkshopProfile | undefined };

/** What the workshop advertises; nothing without a banner. */
export function WorkshopBanners({ isLoading, profile }: Props) {
  const styles = useStyles();
  // A missing profile counts as one without banners. Loading has to be tested before the length,
  // or the placeholder would never show while the profile is still undefined.
  const banners = profile?.WorkshopSliders ?? [];
  if (isLoading)
    return (
      <View style={styles.banners}>
        <Pulse>
          <BannerRoom imageSliderID={PLACE} />
        </Pulse>
      </View>
    );
  if (!banners.length) return null;
  // A single banner is handed over as the object itself, two or more as an array.
  return (
    <View style={styles.banners}>
      <BannerCarousel
        data={banners.length > 1 ? banners : banners[0]}
        timer={profile?.SliderSpeed}
        imageSliderID={PLACE}
        onPress={openBanner}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({
  banners: { paddingTop: grw(12), paddingBottom: grw(20) },
}));
