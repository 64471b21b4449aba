/*
 * Lays a list of videos over the calling screen. The gallery comes through a dynamic import
 * wrapped by `lazyPart`, inside a `GalleryLayer` that carries the visibility and the label. One
 * `onClose` goes to both the layer and the gallery.
 */
import { View } from 'react-native';

import { useStrings } from '@/components/base';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { lazyPart } from '@/components/layout/lazyPart';
import { COLORS } from '@/data/constants';

import { GalleryLayer } from './GalleryLayer';
import { CloseButton } from './GalleryParts';
import type { MediaItem } from './types';

const VideoGallery = lazyPart(
  async () => (await import('./VideoGallery')).VideoGallery,
  ({ onRetry, onClose }) => (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <View style={{ backgroundColor: COLORS.WHITE }}>
        <FailedNotice onRetry={onRetry} />
      </View>
      <CloseButton onPress={onClose} />
    </View>
  ),
);

type VideoGalleryModalProps = {
  videos: MediaItem[];
  isVisible: boolean;
  onClose: () => void;
};

/** Videos over the calling screen. */
export function VideoGalleryModal({ videos, isVisible, onClose }: VideoGalleryModalProps) {
  return (
    <GalleryLayer isVisible={isVisible} onClose={onClose} label={useStrings().VIDEOS} testID="video-gallery">
      <VideoGallery videos={videos} onClose={onClose} />
    </GalleryLayer>
  );
}
