/*
 * Holds the pieces that the car cards share: the test for an empty ad, the heart, the picture with
 * its badges and the measures for a picture beside texts. CardPicture lays PictureBadges over the
 * image, and the badges let touches through to whatever holds the picture. The heart is separate
 * and is placed by the card through its style. It keeps the one piece of state here, an optimistic
 * value that runs ahead of the ad's own.
 */
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText, createStyles, Row, useDirection, useOptimisticValue, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grw } from '@/data/constants';
import type { CarAd } from '@/data/types';
import { canTurnHeart } from '@/data/utils/favourites';
import { isFlagOff, isFlagSet } from '@/data/utils/values';

import { carTitle } from './carTexts';

/** Lists hold records without any field where a banner is drawn. */
export const isEmptyAd = (ad: CarAd | null | undefined) => !ad || !Object.keys(ad).length;

type HeartProps = {
  /**
   * The value according to the caller's data; what the button draws may differ for a while after a
   * tap.
   */
  isFavourite: boolean;
  /** On a ground of its own. */
  isOnPicture?: boolean;
  /** If given, the heart toggles on touch, before the lists that hold the ad update. */
  ad?: CarAd;
  /**
   * Called with or without an ad. The button stores nothing itself, so the caller has to make the
   * change.
   */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The rest pattern leaves isFavourite inside heart, which frees the name for the optimistic value
 * below. Icon, aria-checked and the next tap must all use that one, or a second quick tap would
 * ask for the same state again.
 */
export function HeartButton({ ad, isOnPicture, onPress, style, ...heart }: HeartProps) {
  const styles = useStyles();
  const [isFavourite, answer] = useOptimisticValue(heart.isFavourite);
  const strings = useStrings();
  const { isArabic } = useDirection();
  // With an ad that canTurnHeart accepts, answer gets the flipped value together with onPress: an
  // empty heart passes true, a filled one false. Otherwise onPress runs alone and the heart waits
  // for isFavourite to change. The label names the car, so that a screen reader can tell the
  // hearts in a list apart.
  return (
    <Pressable
      onPress={() => (ad && canTurnHeart(ad) ? answer(!isFavourite, onPress) : onPress())}
      accessibilityRole="switch"
      accessibilityLabel={ad ? `${strings.FAVORITE}, ${carTitle(ad, isArabic)}` : strings.FAVORITE}
      aria-checked={isFavourite}
      testID="heart"
      style={[styles.heartArea, style]}
    >
      {({ pressed }) => (
        <View style={[styles.heart, isOnPicture && styles.heartGround, pressed && styles.heartPressed]}>
          <Icon name={isFavourite ? 'heartFilled' : 'heart'} size={18} color={COLORS.RED} />
        </View>
      )}
    </Pressable>
  );
}

type BadgesProps = {
  ad: CarAd;
  /** On the car's own page a sold car keeps its marks. */
  isOnPage?: boolean;
};

/** What the seller offers with the car, over its picture. */
export function PictureBadges({ ad, isOnPage }: BadgesProps) {
  const styles = useStyles();
  const strings = useStrings();
  // The sold flag below asks isFlagOff instead of negating this, so a value that satisfies neither
  // test shows neither the active marks nor the sold flag.
  const isActive = isFlagSet(ad.IsActive);
  // On a card, a car whose IsActive is off loses the verified, boost and video marks, gains the
  // sold flag and keeps the buy-back mark. On its page, verified and video stay, boost still needs
  // an active ad, and buy-back is left out.
  return (
    <View style={styles.badges}>
      {(isActive || isOnPage) && isFlagSet(ad.IsTarvVerified) && (
        <View style={[styles.flag, styles.verified]}>
          <AppText size={12} weight="bold" color={COLORS.WHITE}>
            {strings.VERIFIED}
          </AppText>
        </View>
      )}
      {isFlagOff(ad.IsActive) && (
        <View style={isOnPage ? styles.soldOnPage : [styles.flag, styles.sold]}>
          <AppText size={12} weight="bold" color={COLORS.WHITE}>
            {strings.SOLD}
          </AppText>
        </View>
      )}
      <Row gap={4} wrap align="flex-end" style={styles.marks}>
        {isActive && ad.BoostRequestID != null && (
          <View
            style={[styles.mark, styles.boost]}
            accessibilityRole="image"
            accessibilityLabel={strings.BOOSTED}
          >
            <Icon name="rocket" size={17} strokeWidth={0} color={COLORS.WHITE} style={styles.rocket} />
          </View>
        )}
        {(isActive || isOnPage) && isFlagSet(ad.IsVideo360) && (
          <Row gap={3} style={[styles.mark, styles.video]}>
            <Icon name="rotate" size={13} color={COLORS.WHITE} />
            <AppText size={12} weight="bold" color={COLORS.WHITE}>
              360°
            </AppText>
          </Row>
        )}
        {isFlagSet(ad.IsBuyBack) && !isOnPage && <BuyBackMark />}
      </Row>
    </View>
  );
}

export function BuyBackMark() {
  const styles = useStyles();
  // useStrings is a hook even inside the markup, so it must not move into a condition.
  return (
    <View style={[styles.mark, styles.buyBack]}>
      <AppText size={12} weight="bold" color={COLORS.GOOD_CONDITION_TEXT}>
        {useStrings().BUY_BACK}
      </AppText>
    </View>
  );
}

/**
 * The style must give the picture its size: image and badges are both absolute, so without a
 * height or a stretching parent the View would collapse to nothing.
 */
type CardPictureProps = { ad: CarAd; style: StyleProp<ViewStyle> };

/** The car's picture with what its badges say. */
export const CardPicture = ({ ad, style }: CardPictureProps) => (
  <View style={style}>
    <CachedImage
      uri={ad.AdImageEncryptedName}
      baseURL={API.BASE_STORAGE_URL}
      isCover
      priority="normal"
      // Absolute: in a parent without a height, phones take a percentage from all the room on offer.
      style={{ position: 'absolute', width: '100%', height: '100%' }}
    />
    <PictureBadges ad={ad} />
  </View>
);

/** Picture and texts beside each other in a row of a list: both prices fit on a small phone. Read it inside `createStyles`. */
export const besidePicture = () =>
  ({
    picture: { width: '37%', maxWidth: grw(148), minHeight: grw(96) },
    texts: {
      flex: 1,
      justifyContent: 'space-between',
      paddingHorizontal: grw(8),
      paddingTop: grw(10),
      paddingBottom: grw(6),
    },
  }) as const;

/**
 * The heart's touch area is a fixed 44 while the circle in it scales. Flags touch the start edge,
 * so just the corners away from it are rounded: the right ones, or the left ones in Arabic.
 * verified and sold share one place, which works because a card shows verified for active ads
 * alone; on the page, where both can appear, sold moves to the foot. wrap-reverse makes marks that
 * don't fit go above the first line instead of below the picture.
 */
const useStyles = createStyles((d) => {
  const mark = { minHeight: grw(20), borderRadius: grw(6), justifyContent: 'center' } as const;
  return {
    heartArea: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    heart: {
      width: grw(32),
      height: grw(32),
      borderRadius: grw(16),
      alignItems: 'center',
      justifyContent: 'center',
    },
    heartGround: { backgroundColor: COLORS.WHITE },
    heartPressed: { transform: [{ scale: 0.88 }] },
    badges: { position: 'absolute', inset: 0, pointerEvents: 'none' },
    flag: {
      position: 'absolute',
      [d.start]: 0,
      paddingHorizontal: grw(8),
      paddingVertical: grw(3),
      [d.isArabic ? 'borderTopLeftRadius' : 'borderTopRightRadius']: grw(6),
      [d.isArabic ? 'borderBottomLeftRadius' : 'borderBottomRightRadius']: grw(6),
    },
    verified: { top: grw(10), backgroundColor: COLORS.PRIMARY },
    sold: { top: grw(10), backgroundColor: COLORS.BLACK },
    // At the foot, clear of the verified mark.
    soldOnPage: {
      position: 'absolute',
      bottom: grw(10),
      [d.end]: grw(8),
      paddingHorizontal: grw(8),
      paddingVertical: grw(3),
      borderRadius: grw(6),
      backgroundColor: COLORS.BLACK,
    },
    marks: { position: 'absolute', bottom: grw(8), left: grw(8), right: grw(8), flexWrap: 'wrap-reverse' },
    mark,
    // The rocket points in the reading direction.
    rocket: { transform: [{ rotate: d.isArabic ? '-20deg' : '20deg' }] },
    boost: { width: grw(22), height: grw(22), alignItems: 'center', backgroundColor: COLORS.RED },
    video: { paddingHorizontal: grw(6), backgroundColor: 'rgba(16,24,40,0.65)' },
    buyBack: { paddingHorizontal: grw(6), backgroundColor: COLORS.YELLOW_LIGHT },
  };
});
