import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';
import { useIsSignedIn } from '@/data/navigation/signInGate';
import type { CarAd } from '@/data/types';
import { handleCallNowPress } from '@/data/utils/share';
import { isFlagOff, isFlagSet, isShowCallForPrice } from '@/data/utils/values';

import { carMileage } from './carTexts';

/** Lists hold records without any field where a banner is drawn. */
export const isEmptyAd = (ad: CarAd | null | undefined) => !ad || !Object.keys(ad).length;

type HeartProps = {
  isFavourite: boolean;
  /** On a ground of its own. */
  isOnPicture?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export function HeartButton({ isFavourite, isOnPicture, onPress, style }: HeartProps) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={strings.FAVORITE}
      accessibilityState={{ selected: isFavourite }}
      aria-pressed={isFavourite}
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

/** What the seller offers with the car, over its picture. */
export function PictureBadges({ ad }: { ad: CarAd }) {
  const styles = useStyles();
  const strings = useStrings();
  const isActive = isFlagSet(ad.IsActive);
  return (
    <View style={styles.badges}>
      {isActive && isFlagSet(ad.IsTarvVerified) && (
        <View style={[styles.flag, styles.verified]}>
          <AppText size={10} weight="bold" color={COLORS.WHITE}>
            {strings.VERIFIED}
          </AppText>
        </View>
      )}
      {isFlagOff(ad.IsActive) && (
        <View style={[styles.flag, styles.sold]}>
          <AppText size={10} weight="bold" color={COLORS.WHITE}>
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
            <Icon name="bolt" size={13} color={COLORS.WHITE} />
          </View>
        )}
        {isActive && isFlagSet(ad.IsVideo360) && (
          <Row gap={3} style={[styles.mark, styles.video]}>
            <Icon name="rotate" size={13} color={COLORS.WHITE} />
            <AppText size={10} weight="bold" color={COLORS.WHITE}>
              360°
            </AppText>
          </Row>
        )}
        {isFlagSet(ad.IsBuyBack) && (
          <View style={[styles.mark, styles.buyBack]}>
            <AppText size={10} weight="bold" color={COLORS.GOOD_CONDITION_TEXT}>
              {strings.BUY_BACK}
            </AppText>
          </View>
        )}
      </Row>
    </View>
  );
}

export function Mileage({ ad }: { ad: CarAd }) {
  const text = carMileage(ad, useStrings());
  if (!text) return null;
  return (
    <Row gap={4}>
      <Icon name="gauge" size={14} color={COLORS.GRAY} />
      <AppText size={12} color={COLORS.GRAY} numberOfLines={1}>
        {text}
      </AppText>
    </Row>
  );
}

/** Dials the seller; a guest signs in first. */
export function CallForPrice({ ad, onSignIn }: { ad: CarAd; onSignIn: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  const isSignedIn = useIsSignedIn();
  if (!isShowCallForPrice(ad, 2)) return null;
  return (
    <Pressable
      onPress={() => (isSignedIn ? handleCallNowPress(ad.sellerPhoneNumber) : onSignIn())}
      accessibilityRole="link"
      style={styles.call}
    >
      <AppText size={12} weight="bold" color={COLORS.PRIMARY} align="end" style={styles.callText}>
        {strings.CALL_FOR_PRICE}
      </AppText>
    </Pressable>
  );
}

const useStyles = createStyles((d) => {
  const mark = { height: grw(20), borderRadius: grw(6), justifyContent: 'center' } as const;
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
    verified: { top: grw(10), backgroundColor: COLORS.VERIFIED_LABEL_BACKGROUND },
    sold: { top: grw(10), backgroundColor: COLORS.BLACK },
    marks: { position: 'absolute', bottom: grw(8), left: grw(8), right: grw(8), flexWrap: 'wrap-reverse' },
    mark,
    boost: { width: grw(20), alignItems: 'center', backgroundColor: COLORS.RED },
    video: { paddingHorizontal: grw(6), backgroundColor: 'rgba(16,24,40,0.65)' },
    buyBack: { paddingHorizontal: grw(6), backgroundColor: COLORS.BUYBACK_LABEL_BACKGROUND },
    // Taller than its text, to be hit with a thumb.
    call: { paddingVertical: grw(8), marginVertical: -grw(8) },
    callText: { textDecorationLine: 'underline' },
  };
});
