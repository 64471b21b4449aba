import { useEffect, useState } from 'react';
import { PanResponder, Platform, Pressable, View } from 'react-native';

import { AppText, createStyles, useFrame, useIsIdle, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { StoredPicture } from '@/components/media/StoredPicture';
import { COLORS, grw } from '@/data/constants';
import { navigate } from '@/data/navigation';
import type { PagePicture, PublicAd } from '@/data/types';
import { isFlagOff } from '@/data/utils/values';

import { isSold } from '../carPage';
import { photoHeight } from './photoHeight';
import { galleryImages, photoCount, turned } from './pictures';

type CarImageGalleryProps = {
  photos: PagePicture[];
  /** The picture shown first. */
  index?: number | null;
  /** The ad; a sold one hides its pictures. */
  ad?: Pick<PublicAd, 'IsActive' | 'StatusID'>;
  /** On top of the car's page, where a swipe is not a turn. */
  isOnPage?: boolean;
};

/** An ad's pictures one at a time; a tap opens them full screen. */
export function CarImageGallery({ photos, index, ad, isOnPage }: CarImageGalleryProps) {
  const styles = useStyles();
  const strings = useStrings();
  const start = index ?? 0;
  const images = galleryImages(photos);
  const count = photoCount(photos);
  // Reset when the pictures change, but not when the same ones are reloaded.
  const list = images.map(({ uri }) => uri).join();
  const [shown, setShown] = useState({ list, start, position: start });
  if (shown.list !== list || shown.start !== start) setShown({ list, start, position: start });
  const { position } = shown;
  const turn = (step: 1 | -1) => setShown((now) => ({ ...now, position: turned(now.position, step, count) }));
  const swipe = useSwipe(turn);

  const hidden = !!ad && isSold(ad);
  const isOff = isFlagOff(ad?.IsActive);
  const open = () =>
    navigate('AnimatedImageView', {
      imageViewObj: { Images: images, currentIndexImage: position },
    });
  // The neighbouring pictures are preloaded after the visible one, so that a swipe shows them at once.
  const hasTime = useIsIdle();
  const neighbours = hasTime ? [turned(position, 1, count), turned(position, -1, count)] : [];
  const near = [...new Set([position, ...neighbours])];

  return (
    <View style={styles.gallery} testID="car-photos" {...(isOnPage ? undefined : swipe)}>
      <Pressable
        onPress={open}
        disabled={isOff}
        accessibilityRole="button"
        accessibilityLabel={strings.GALLERY}
        style={styles.stage}
      >
        {near.map(
          (place) =>
            images[place] && (
              <View key={images[place].uri} style={[styles.layer, place !== position && styles.waiting]}>
                <StoredPicture
                  address={images[place].uri}
                  preview={photos[place].ThumbnailName}
                  fit="contain"
                  priority={place === position ? 'high' : 'low'}
                  blur={hidden ? 4 : undefined}
                  style={styles.picture}
                />
              </View>
            ),
        )}
      </Pressable>
      {count > 1 && (
        <>
          <IconButton
            icon="chevronLeft"
            label={strings.PREVIOUS}
            size={20}
            onPress={() => turn(-1)}
            style={[styles.arrow, styles.left]}
          />
          <IconButton
            icon="chevronRight"
            label={strings.NEXT}
            size={20}
            onPress={() => turn(1)}
            style={[styles.arrow, styles.right]}
          />
        </>
      )}
      {count > 0 && (
        <View style={styles.counter}>
          <AppText size={12} weight="bold" color={COLORS.WHITE} align="center" style={styles.number}>
            {`${position + 1}/${count}`}
          </AppText>
        </View>
      )}
    </View>
  );
}

/** Travel that makes a movement a swipe, and from where on it turns. */
const SWIPE = 100;
const SIDEWAYS = 30;
/** One swipe moves by one picture only. */
const LOCK = 500;
const TABLET = 600;

/** The swipe gesture that changes the picture. */
class Swipe {
  private turn?: (step: 1 | -1) => void;
  private lockedUntil = 0;

  readonly handlers = PanResponder.create({
    onMoveShouldSetPanResponder(event, { dx, dy }) {
      // The page's swipe back needs less travel.
      event.stopPropagation();
      return Math.hypot(dx, dy) > SWIPE;
    },
    // Browsers ask it when the page scrolls.
    onPanResponderTerminationRequest: () => Platform.OS !== 'ios',
    onPanResponderMove: (_, { dx }) => {
      if (Math.abs(dx) <= SIDEWAYS || Date.now() < this.lockedUntil) return;
      this.lockedUntil = Date.now() + LOCK;
      this.turn?.(dx > 0 ? -1 : 1);
    },
  }).panHandlers;

  configure(turn: (step: 1 | -1) => void) {
    this.turn = turn;
  }
}

function useSwipe(turn: (step: 1 | -1) => void) {
  const { width, height } = useFrame();
  const [swipe] = useState(() => new Swipe());
  useEffect(() => swipe.configure(turn));
  return Math.min(width, height) < TABLET ? swipe.handlers : undefined;
}

const useStyles = createStyles(() => ({
  gallery: { height: photoHeight(), overflow: 'hidden', backgroundColor: COLORS.FIELD },
  stage: { flex: 1 },
  layer: { position: 'absolute', inset: 0 },
  waiting: { opacity: 0 },
  picture: { width: '100%', height: '100%' },
  arrow: {
    position: 'absolute',
    top: photoHeight() / 2 - 22,
    margin: 0,
    width: 44,
    height: 44,
    padding: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: 'rgba(255,255,255,0.85)',
  },
  left: { left: grw(8) },
  right: { right: grw(8) },
  counter: {
    position: 'absolute',
    bottom: grw(12),
    alignSelf: 'center',
    paddingHorizontal: grw(10),
    paddingVertical: grw(3),
    borderRadius: grw(12),
    backgroundColor: 'rgba(16,24,40,0.65)',
    pointerEvents: 'none',
  },
  number: { writingDirection: 'ltr' },
}));
