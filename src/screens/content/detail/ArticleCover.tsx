/*
 * Shows the cover and, where there is a video, opens it in a gallery over the page. A tap sets the
 * playing state, which makes the gallery visible, and closing the gallery clears it. Without a
 * video the cover can't be pressed and is announced as an image with the article's title. Offers
 * use the tall ratio and carry only the corner badge, not the large play sign.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { TALL, WIDE } from '@/components/articles/ArticleCard';
import { VideoBadgeIcon } from '@/components/articles/VideoBadgeIcon';
import { createStyles, useLocalName, useStrings } from '@/components/base';
import { Artwork, IMAGES } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { VideoGalleryModal } from '@/components/media/VideoGalleryModal';
import { API, grw, hp } from '@/data/constants';
import type { ArticleItem } from '@/data/types';

/** The picture of an article or, higher, of an offer; a tap plays its video. */
export function ArticleCover({ article, isOffer }: { article: ArticleItem; isOffer?: boolean }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const [isPlaying, setPlaying] = useState(false);
  const { CoverImage, CoverVideo } = article;
  // The loose comparison treats null and undefined alike as no video.
  const hasVideo = CoverVideo != null;
  // Must stay below the hooks, which have to run in the same order on each render. A video without
  // an image still gets a cover, as the tap needs a place.
  if (!CoverImage && !hasVideo) return null;
  return (
    <>
      <Pressable
        disabled={!hasVideo}
        onPress={() => setPlaying(true)}
        accessibilityRole={hasVideo ? 'button' : 'image'}
        accessibilityLabel={hasVideo ? strings.PLAY_VIDEO : localName(article.TitleAr, article.TitleEn)}
        testID="cover"
      >
        <CachedImage
          uri={CoverImage}
          baseURL={API.BASE_STORAGE_URL}
          isCover
          style={[styles.picture, isOffer && styles.tall]}
        />
        {hasVideo && (
          <View style={styles.badge}>
            <VideoBadgeIcon />
          </View>
        )}
        {hasVideo && !isOffer && (
          <View style={styles.play}>
            <Artwork name={IMAGES.VIDEO_PLAY_ICON} width={grw(48)} height={grw(48)} />
          </View>
        )}
      </Pressable>
      {hasVideo && (
        <VideoGalleryModal
          isVisible={isPlaying}
          onClose={() => setPlaying(false)}
          videos={[{ uri: API.API_URL + CoverVideo }]}
        />
      )}
    </>
  );
}

/**
 * `tall` replaces only the ratio and therefore has to follow `picture` in the style list. `play`
 * covers the whole picture just to centre its sign; it lies inside the pressable, so a tap on it
 * starts the video as well.
 */
const useStyles = createStyles(() => ({
  // What follows shows below it in low windows too.
  // Without `minWidth`, phones would narrow it to keep the ratio.
  picture: {
    width: '100%',
    minWidth: '100%',
    height: 'auto',
    aspectRatio: WIDE,
    maxHeight: hp(45),
    borderRadius: grw(12),
  },
  tall: { aspectRatio: TALL },
  // In the same corner in both languages, as the picture is not mirrored.
  badge: { position: 'absolute', top: grw(10), left: grw(10) },
  play: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
}));
