/*
 * Shows one video at a time with arrows, a counter and a row of thumbnails. The index in current
 * is the only state: arrows and thumbnails set it, and the player, the counter and the marked
 * thumbnail follow from it. With a single video the controls are left out, and with none only the
 * title and the close button remain.
 */
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { COLORS, grw, hp, wp } from '@/data/constants';

import { CloseButton, TurnControls } from './GalleryParts';
import type { MediaItem } from './types';
import { VideoFrame, VideoPlayerView } from './VideoPlayerView';

/**
 * The list may be empty, and the same address may occur twice since the keys contain the position.
 */
type Props = { videos: MediaItem[]; onClose: () => void };

export function VideoGallery({ videos, onClose }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // Starts at the first video on each mount. Unlike pictures, videos don't wrap around: of three,
  // position 2 gets no onNext and position 0 no onPrevious, which disables those arrows.
  const [current, setCurrent] = useState(0);
  // Undefined for an empty list or when the list has become shorter than current; the player is
  // then left out.
  const video = videos[current];

  return (
    <View style={styles.page}>
      <AppText size={20} weight="bold" color={COLORS.WHITE} style={styles.title}>
        {strings.VIDEO_GALLERY}
      </AppText>
      {/* A player of its own for each video: the old one leaves full screen and stops. */}
      {video && <VideoPlayerView key={`${current} ${video.uri}`} uri={video.uri} style={styles.player} />}
      {videos.length > 1 && (
        <>
          <TurnControls
            position={current}
            count={videos.length}
            onPrevious={current > 0 ? () => setCurrent(current - 1) : undefined}
            onNext={current < videos.length - 1 ? () => setCurrent(current + 1) : undefined}
          />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.strip}
            contentContainerStyle={styles.thumbnails}
          >
            {videos.map(({ uri }, position) => (
              <Pressable
                key={`${position} ${uri}`}
                accessibilityRole="radio"
                accessibilityLabel={`${strings.VIDEO} ${position + 1}`}
                aria-checked={position === current}
                onPress={() => setCurrent(position)}
                style={[styles.frame, position === current && styles.current]}
              >
                <VideoFrame uri={uri} style={styles.thumbnail} />
                <View style={styles.mark}>
                  <Icon name="play" size={16} color={COLORS.WHITE} />
                </View>
              </Pressable>
            ))}
          </ScrollView>
        </>
      )}
      <CloseButton onPress={onClose} />
    </View>
  );
}

/**
 * The player may shrink below its height of hp(45), which leaves room for the controls on a low
 * screen. The play mark is inset by wp(1.5), of which wp(0.5) is the frame's padding, so it lies
 * inside the thumbnail.
 */
const useStyles = createStyles((d) => ({
  page: { flex: 1, justifyContent: 'center' },
  title: { marginTop: hp(4), marginBottom: hp(3), marginHorizontal: wp(5) },
  player: { flexShrink: 1, width: wp(90), height: hp(45), borderRadius: 12, alignSelf: 'center' },
  strip: { flexGrow: 0 },
  thumbnails: { flexGrow: 1, justifyContent: 'center', gap: 10, paddingHorizontal: wp(5) },
  frame: { padding: wp(0.5), borderRadius: wp(1.5) },
  current: { backgroundColor: COLORS.WHITE },
  thumbnail: { width: wp(25), height: hp(10), borderRadius: wp(1) },
  mark: {
    position: 'absolute',
    bottom: wp(1.5),
    [d.start]: wp(1.5),
    padding: grw(2),
    borderRadius: grw(10),
    backgroundColor: 'rgba(16,24,40,0.5)',
  },
}));
