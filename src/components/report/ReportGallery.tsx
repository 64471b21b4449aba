/*
 * Lays out a report's media as a wrapping grid of tiles under a heading with the total count. Two
 * lists are derived from the media, photos and videos, and a tapped tile is looked up in its own
 * list. Photos open through `openPhotos` at the tapped place, while videos open in one shared
 * modal at the bottom that `isPlaying` shows and hides. A report that is too new gets a notice
 * instead.
 */
import { Suspense, useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useIsArabic, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { lazyPart } from '@/components/layout/lazyPart';
import { CachedImage } from '@/components/media/CachedImage';
import { VideoGalleryModal } from '@/components/media/VideoGalleryModal';
import { API, COLORS, grw, hp, wp } from '@/data/constants';
import { arabicUnit } from '@/data/strings/arabicUnits';
import type { ReportMedium } from '@/data/types';

import { addresses, openPhotos } from './media';
import { TooNewNotice } from './ReportNotice';

// The tile has no room for a notice, and opens the video without its picture too.
const VideoFrame = lazyPart(
  async () => (await import('@/components/media/VideoPlayerView')).VideoFrame,
  () => null,
);

type ReportGalleryProps = { media?: ReportMedium[] | null; isTooNew?: boolean };

/** All photos and videos of the report, three beside each other. */
export function ReportGallery({ media: given, isTooNew }: ReportGalleryProps) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const [isPlaying, setPlaying] = useState(false);
  // Returns after the hooks, because React needs the same hooks in the same order on every render.
  if (isTooNew) return <TooNewNotice />;
  const media = given ?? [];
  // Both filters compare strictly, so a medium whose `IsVideo` is neither true nor false lands in
  // neither list. It still gets a tile, but a disabled one, as its place below is -1.
  const photos = media.filter(({ IsVideo }) => IsVideo === false);
  const videos = media.filter(({ IsVideo }) => IsVideo === true);

  return (
    <View style={styles.gallery}>
      <View style={styles.heading}>
        <AppText size={14} weight="bold" color={COLORS.GRAY} accessibilityRole="header">
          {strings.CAR_PHOTOS}
        </AppText>
        <AppText size={14} color={COLORS.GRAY}>
          {`${media.length} ${isArabic ? arabicUnit(media.length, 'photo') : strings.PHOTOS}`}
        </AppText>
      </View>
      <View style={styles.tiles}>
        {media.map((medium, index) => {
          // The place among the photos, not among the tiles. With photo, video, photo, the third
          // tile has index 2 but place 1, so it opens the second photo and is labelled with number
          // 2. The lookup is by object identity, which works because `filter` keeps the same
          // objects.
          const place = photos.indexOf(medium);
          // Decides the tap, the label and the picture of the tile together. The `Suspense` around
          // a video has no fallback, so the tile shows just its background until the frame's code
          // has loaded.
          const isVideo = medium.IsVideo === true;
          return (
            <Pressable
              key={index}
              disabled={!isVideo && place < 0}
              onPress={() => (isVideo ? setPlaying(true) : openPhotos(photos, place))}
              accessibilityRole="button"
              accessibilityLabel={
                isVideo
                  ? `${strings.CAR_VIDEOS} ${videos.indexOf(medium) + 1}`
                  : `${strings.PHOTOS} ${place + 1}`
              }
              style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
            >
              {isVideo ? (
                <Suspense>
                  <VideoFrame uri={addresses([medium])[0].uri} style={styles.fill} />
                  <View style={styles.play}>
                    <Icon name="play" size={14} color={COLORS.WHITE} />
                  </View>
                </Suspense>
              ) : (
                <CachedImage
                  uri={medium.EncryptedName}
                  baseURL={API.BASE_STORAGE_URL}
                  isCover
                  priority="normal"
                  style={styles.fill}
                />
              )}
            </Pressable>
          );
        })}
      </View>
      <VideoGalleryModal videos={addresses(videos)} isVisible={isPlaying} onClose={() => setPlaying(false)} />
    </View>
  );
}

/**
 * A tile takes wp(25) plus a margin of wp(1) on both sides, so three of them need 3 * wp(27). The
 * extra 1 in the width of `tiles` leaves room for rounding, which could otherwise push the third
 * tile onto the next line.
 */
const useStyles = createStyles(() => ({
  gallery: { gap: grw(12) },
  // The same way round in both languages, like the tiles.
  heading: { flexDirection: 'row', justifyContent: 'space-between' },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignSelf: 'center',
    width: 3 * wp(27) + 1,
  },
  tile: {
    width: wp(25),
    height: hp(10),
    marginHorizontal: wp(1),
    marginVertical: wp(1),
    borderRadius: grw(8),
    overflow: 'hidden',
    backgroundColor: COLORS.LINE_LIGHT,
  },
  pressed: { opacity: 0.7 },
  fill: { width: '100%', height: '100%' },
  play: {
    position: 'absolute',
    bottom: wp(1),
    left: wp(1.5),
    padding: grw(3),
    borderRadius: grw(12),
    backgroundColor: COLORS.BACKDROP,
  },
}));
