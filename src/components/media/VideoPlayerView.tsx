/*
 * Draws a video in two ways over the same kind of player: one that plays muted with controls and
 * can be retried, and one that stands still as a thumbnail. Each component makes its own player
 * from `uri` and follows its `statusChange` events. That status decides what lies over the playing
 * video, and when the thumbnail may seek.
 */
import { useEvent } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { FailedNotice } from '@/components/layout/FailedNotice';
import { COLORS } from '@/data/constants';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { reportSystemScreen } from '@/platform/systemScreen';

type Props = { uri: string; style?: StyleProp<ViewStyle> };

/** The time, in seconds, of the frame used as a video's thumbnail. */
const FRAME = 2;

/** Plays at once and without sound, under the platform's own controls. */
export function VideoPlayerView({ uri, style }: Props) {
  const player = useVideoPlayer(uri, (created) => {
    created.muted = true;
    created.volume = 0;
  });
  // Browsers only play what is on the page.
  useEffect(() => player.play(), [player]);
  // Starts from the player's present status, so the first render is right before an event arrives.
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const [isFullScreen, setFullScreen] = useState(false);
  // A function returned by `reportSystemScreen` becomes the effect's cleanup, which runs on
  // leaving full screen and also on unmounting while still in it.
  useEffect(() => (isFullScreen ? reportSystemScreen() : undefined), [isFullScreen]);
  return (
    <View style={[{ overflow: 'hidden', backgroundColor: 'black' }, style]}>
      <VideoView
        player={player}
        nativeControls
        onFullscreenEnter={() => setFullScreen(true)}
        onFullscreenExit={() => setFullScreen(false)}
        contentFit="contain"
        style={{ width: '100%', height: '100%' }}
      />
      {status === 'loading' && <LoadingIndicator color={COLORS.WHITE} style={layer} />}
      {status === 'error' && (
        <View style={[layer, { backgroundColor: 'black' }]}>
          <FailedNotice
            color={COLORS.WHITE}
            onRetry={() => void player.replaceAsync(uri).then(() => player.play())}
          />
        </View>
      )}
    </View>
  );
}

/** A still frame of the video. */
export function VideoFrame({ uri, style }: Props) {
  const player = useVideoPlayer(uri, (created) => {
    created.muted = true;
  });
  // Rendering again on each status is what lets the effect below wait for a loaded video.
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  useEffect(() => {
    // `seekBy` takes a distance: from 0.5 s it moves 1.5 s on. At 2 s or later nothing happens, so
    // becoming ready again after the seek starts no second one.
    if (status === 'readyToPlay' && player.currentTime < FRAME) player.seekBy(FRAME - player.currentTime);
  }, [status, player]);
  return (
    <View style={[{ overflow: 'hidden', backgroundColor: COLORS.GRAY_33, pointerEvents: 'none' }, style]}>
      <VideoView
        player={player}
        nativeControls={false}
        contentFit="cover"
        style={{ width: '100%', height: '100%' }}
      />
    </View>
  );
}

const layer = {
  position: 'absolute',
  inset: 0,
  justifyContent: 'center',
  pointerEvents: 'box-none',
} as const;
