/*
 * Lays out an ad's mileage and duty label on one side and its price, a line about a hidden price
 * and the monthly price on the other. One test, hasLink, decides both whether the call link
 * appears and how the two sides share the width. The link dials for a signed-in user and otherwise
 * hands over to the caller's onSignIn. Mileage also serves cards that arrange their prices
 * themselves.
 */
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grw } from '@/data/constants';
import { useIsSignedIn } from '@/data/navigation/signInGate';
import type { CarAd } from '@/data/types';
import { callNumber } from '@/data/utils/share';
import { isFlagSet, showsCallForPrice } from '@/data/utils/values';

import { carMileage, carPrice, dutyLabel, monthlyPrice } from './carTexts';

type Props = {
  ad: CarAd;
  /** A guest asked for the price. */
  onSignIn: () => void;
  /** The seller reads that the price is hidden. */
  isOwn?: boolean;
  /** The price's font size. */
  size: number;
  style?: StyleProp<ViewStyle>;
};

/** A card's mileage and prices. */
export function CardPrices({ ad, onSignIn, isOwn, size, style }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // It takes two lines where a price takes one.
  const hasLink = !isOwn && showsCallForPrice(ad, 2);
  // With a link the row may not wrap: the mileage side keeps its width and the prices shrink,
  // which breaks the link's text. Without one the prices keep their width and the row wraps if
  // they don't fit. isOwn rules out the link, so an owner sees the HiddenPrice line or nothing
  // there.
  return (
    <Row justify="space-between" align="flex-end" gap={4} wrap={!hasLink} style={style}>
      <View style={[styles.column, !hasLink && styles.narrow]}>
        <AppText size={12} color={COLORS.GRAY}>
          {dutyLabel(ad, strings)}
        </AppText>
        <Mileage ad={ad} />
      </View>
      <View style={[styles.prices, { flexShrink: hasLink ? 1 : 0 }]}>
        <AppText size={size} weight="extraBold" color={COLORS.PRIMARY_DARK} align="end">
          {carPrice(ad, strings)}
        </AppText>
        {isOwn ? <HiddenPrice ad={ad} /> : hasLink && <CallForPrice ad={ad} onSignIn={onSignIn} />}
        <AppText size={12} color={COLORS.GRAY} align="end">
          {monthlyPrice(ad, strings)}
        </AppText>
      </View>
    </Row>
  );
}

export function Mileage({ ad }: { ad: CarAd }) {
  const styles = useStyles();
  const text = carMileage(ad, useStrings());
  // No text means no gauge icon either, so the icon never stands alone.
  if (!text) return null;
  return (
    <Row gap={4}>
      <Icon name="gauge" size={14} color={COLORS.GRAY} />
      <AppText size={12} color={COLORS.GRAY} style={styles.distance}>
        {text}
      </AppText>
    </Row>
  );
}

/**
 * Decides by IsPriceHidden itself, apart from the showsCallForPrice test that governs the link.
 */
function HiddenPrice({ ad }: { ad: CarAd }) {
  const strings = useStrings();
  if (!isFlagSet(ad.IsPriceHidden)) return null;
  return (
    <AppText size={12} color={COLORS.RED} align="end">
      {strings.HIDDEN_PRICE}
    </AppText>
  );
}

/** Dials the seller; a guest signs in first. */
function CallForPrice({ ad, onSignIn }: { ad: CarAd; onSignIn: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  // Read through a hook, so that a link already on screen dials after a sign-in without a new ad.
  const isSignedIn = useIsSignedIn();
  return (
    <Pressable
      onPress={() => (isSignedIn ? callNumber(ad.sellerPhoneNumber) : onSignIn())}
      accessibilityRole="link"
      style={styles.call}
    >
      <AppText size={12} weight="bold" color={COLORS.PRIMARY} align="end" style={styles.callText}>
        {strings.CALL_FOR_PRICE}
      </AppText>
    </Pressable>
  );
}

/**
 * narrow starts at 35%: in a row 200 wide it claims 70, so prices wider than the remaining 130
 * less the gap go to the next line. The call link's margin of -14 cancels its padding of 14, which
 * adds 28 to the touch height and nothing to the layout.
 */
const useStyles = createStyles((d) => ({
  column: { flexShrink: 0, gap: grw(2) },
  // With larger text the price takes a line of its own.
  narrow: { flexGrow: 1, flexShrink: 1, flexBasis: '35%' },
  distance: { flexShrink: 1 },
  prices: { alignItems: d.alignEnd },
  // Taller than its text, to be hit with a thumb.
  call: { paddingVertical: 14, marginVertical: -14 },
  callText: { textDecorationLine: 'underline' },
}));
