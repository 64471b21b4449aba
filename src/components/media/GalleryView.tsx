/*
 * Lays out the picture gallery and owns the place that all its parts share. Arrows, swipes and
 * thumbnails change that place; the stage gets it as it is, while the counter and the thumbnails
 * get the index it wraps to. A new index from the caller overrides it. On a low frame the
 * thumbnails and the lower close button are left out, and the cross remains.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useFrame, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { COLORS, grw, hp, wp } from '@/data/constants';

import { CloseButton, TurnControls } from './GalleryParts';
import { indexOf, PictureStage } from './PictureStage';
import { StoredPicture } from './StoredPicture';
import { ThumbnailStrip } from './ThumbnailStrip';
import type { GalleryImage } from './types';

type Props = {
  images: GalleryImage[];
  /** Each change makes that picture current. */
  index: number;
  onClose: () => void;
  /**
   * Called on a tap only if the current picture has a MobileSliderImageEn; taps on others do
   * nothing.
   */
  onBannerPress?: (banner: GalleryImage) => void;
};

/** Pictures one at a time, with arrows, a counter and thumbnails, for a dark ground. */
export function GalleryView({ images, index, onClose, onBannerPress }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { width, height, isLow } = useFrame();
  // The index last taken over from the caller, kept apart from place so that the user's own turns
  // aren't undone by the next render.
  const [asked, setAsked] = useState(index);
  const [place, setPlace] = useState(index);
  // Setting state during rendering makes React render again before the children, so the old
  // picture isn't drawn first. Passing the same index again changes nothing.
  if (asked !== index) {
    setAsked(index);
    setPlace(index);
  }

  const count = images.length;
  // An empty list is handled apart, since a remainder by zero would give NaN.
  const current = count ? indexOf(place, count) : 0;
  // Place isn't limited: with three pictures, going on from 2 gives 3, which shows picture 0. The
  // stage can so slide onwards instead of running back through all of them.
  const turn = (step: 1 | -1) => setPlace(place + step);
  // Car photos are four by three.
  const box = { width: 0.9 * width, height: Math.min(0.5 * height, 0.675 * width) };

  return (
    <View style={styles.page}>
      <IconButton
        icon="close"
        label={strings.CLOSE}
        color={COLORS.WHITE}
        onPress={onClose}
        style={styles.cross}
      />
      <AppText size={20} weight="bold" color={COLORS.WHITE} accessibilityRole="header" style={styles.title}>
        {strings.PHOTO_GALLERY}
      </AppText>
      {count > 0 && (
        <>
          <PictureStage
            place={place}
            count={count}
            picture={box}
            onTurn={turn}
            onTap={() => images[current].MobileSliderImageEn && onBannerPress?.(images[current])}
            renderPicture={(position) => {
              // A photo is fitted whole into the box; a banner takes the full frame width at the
              // box's height and is cropped. In a frame of 400 by 800 that is 360 by 270 for a
              // photo and 400 by 270 for a banner.
              const { uri, MobileSliderImageEn: isBanner } = images[position];
              return (
                <StoredPicture
                  address={uri}
                  fit={isBanner ? 'cover' : 'contain'}
                  priority="high"
                  label={`${strings.PHOTO} ${position + 1}/${count}`}
                  style={[box, { borderRadius: 12 }, !!isBanner && { width }]}
                />
              );
            }}
          />
          {count > 1 && (
            <>
              <TurnControls
                position={current}
                count={count}
                onPrevious={() => turn(-1)}
                onNext={() => turn(1)}
              />
              {!isLow && (
                <ThumbnailStrip
                  addresses={images.map((image) => image.uri)}
                  current={current}
                  onSelect={setPlace}
                />
              )}
            </>
          )}
        </>
      )}
      {!isLow && <CloseButton onPress={onClose} />}
    </View>
  );
}

const useStyles = createStyles(() => ({
  page: { flex: 1 },
  cross: { position: 'absolute', top: grw(20), right: grw(20), zIndex: 1 },
  title: { marginTop: hp(8), marginHorizontal: wp(5) },
}));
