/*
 * Shows a car's photos as a row of thumbnails that scrolls sideways, leaving out those flagged as
 * slider images. A tap opens the full-screen viewer with the list that galleryImages makes from
 * the photos, starting at the tapped one.
 */
import { Pressable } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { SideStrip } from '@/components/layout/SideStrip';
import { CachedImage } from '@/components/media/CachedImage';
import { API, grw, hp, wp } from '@/data/constants';
import { navigate } from '@/data/navigation';
import type { PagePicture } from '@/data/types';

import { galleryImages } from '../gallery/pictures';

type CarPhotoThumbnailStripProps = { photos: PagePicture[] };

/** Small photos side by side; a tap opens all of them full screen. */
export function CarPhotoThumbnailStrip({ photos }: CarPhotoThumbnailStripProps) {
  const styles = useStyles();
  const strings = useStrings();
  // The index counts in the full photos list, not among the visible thumbnails, and relies on
  // galleryImages keeping order and length.
  const open = (currentIndexImage: number) =>
    navigate('AnimatedImageView', {
      imageViewObj: { Images: galleryImages(photos), currentIndexImage },
    });
  // Skipped photos still use up their index. With the second of three flagged, the visible
  // thumbnails have indexes 0 and 2, and the last one is labelled 3 and opens at 2. The key
  // includes the index because a name may occur twice.
  return (
    <SideStrip showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {photos.map(
        (photo, index) =>
          Number(photo.IsSliderImage) !== 1 && (
            <Pressable
              key={`${photo.EncryptedName}-${index}`}
              onPress={() => open(index)}
              accessibilityRole="button"
              accessibilityLabel={`${strings.PHOTOS} ${index + 1}`}
              style={({ pressed }) => ({ opacity: pressed ? 0.7 : 1 })}
            >
              <CachedImage
                uri={photo.EncryptedName}
                baseURL={API.BASE_STORAGE_URL}
                isCover
                priority="normal"
                style={styles.photo}
              />
            </Pressable>
          ),
      )}
    </SideStrip>
  );
}

const useStyles = createStyles(() => ({
  strip: { gap: grw(6), paddingHorizontal: grw(16) },
  photo: { width: wp(25), height: hp(10), borderRadius: grw(8) },
}));
