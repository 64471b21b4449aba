import { useEffect, useState, type Ref } from 'react';
import { View } from 'react-native';

import { createStyles, Row } from '@/components/base';
import { FieldMessage, type FieldError } from '@/components/inputs/FieldParts';
import { grw } from '@/data/constants';
import type { PhotoSlot } from '@/data/media/photoSlots';
import type { PhotoSlots } from '@/data/media/usePhotoSlots';
import { navigate } from '@/data/navigation';
import { Strings } from '@/data/strings';
import { hideToast, showToast } from '@/data/toast';
import { preparePickers } from '@/platform/filePicker';

import { CaptureGuideModal } from './CaptureGuideModal';
import { ImageUploadSheet } from './ImageUploadSheet';
import { PhotoTile } from './PhotoTile';

type PhotoSlotGridProps = {
  photos: PhotoSlots;
  /** Tiles beside each other. */
  columns?: 2 | 3;
  /** Marks the tiles that still need a photo; with `ref` what `form.mark('photos')` gives. */
  error?: FieldError;
  /** Attached to the first tile that needs a photo. */
  ref?: Ref<View>;
  /** A tap on a photo replaces it, in place of showing it. */
  isReplacing?: boolean;
  /** The colour of the empty tiles. */
  color?: string;
};

/** The photos of a form, a tile each, with all that fills them: the capture guide and the choice. */
export function PhotoSlotGrid({ photos, columns = 3, error, ref, isReplacing, color }: PhotoSlotGridProps) {
  const styles = useStyles();
  const [asked, setAsked] = useState<{ slot: PhotoSlot; step: 'guide' | 'choice' | 'done' }>();
  const { slot, step } = asked ?? {};
  useEffect(preparePickers, []);

  function ask(next: PhotoSlot) {
    if (photos.room(next) < 1) return showToast(Strings.IMAGES_30_ALLOWED);
    // A toast would cover what opens.
    hideToast();
    setAsked({ slot: next, step: next.guide === undefined || next.photo ? 'choice' : 'guide' });
  }

  function press(pressed: PhotoSlot) {
    const { photo } = pressed;
    if (photo?.problem === 'UPLOAD_FAILED') return photo.retry();
    if (!photo || photo.problem || isReplacing) return ask(pressed);
    const shown = photos.rows.filter(({ problem }) => !problem);
    navigate('AnimatedImageView', {
      imageViewObj: {
        Images: shown.map(({ uri }) => ({ uri })),
        currentIndexImage: shown.indexOf(photo),
      },
    });
  }

  const needy = photos.slots.find(({ photo, key }) => (photo ? photo.problem : key !== 'next'));
  const close = () => slot && setAsked({ slot, step: 'done' });
  return (
    <View>
      <Row wrap align="stretch" style={styles.grid}>
        {photos.slots.map((one) => (
          <View
            key={one.key}
            ref={one === needy ? ref : undefined}
            style={[styles.place, { width: `${100 / columns}%` }]}
          >
            <PhotoTile slot={one} color={color} hasError={!!error} onPress={() => press(one)} />
          </View>
        ))}
      </Row>
      {typeof error === 'string' && <FieldMessage>{error}</FieldMessage>}
      <CaptureGuideModal
        side={slot?.guide ?? 0}
        isVisible={step === 'guide'}
        onClose={close}
        onContinue={() => slot && setAsked({ slot, step: 'choice' })}
      />
      <ImageUploadSheet
        isVisible={step === 'choice'}
        onClose={close}
        room={slot && photos.room(slot)}
        onChoose={(files) => slot && photos.fill(slot, files)}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({ grid: { margin: -grw(4) }, place: { padding: grw(4) } }));
