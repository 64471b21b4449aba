/*
 * Holds the bar at the bottom of the car page. PageFooter is the frame: it wraps its child in
 * Suspense so that a child whose code is still loading leaves the bar at its height. The child is
 * either the lazily loaded OwnerFooter or BuyerFooter, which shows a price and picks its buttons
 * from the handlers it receives.
 */
import { Suspense, type ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon } from '@/components/icons';
import { lazyPart } from '@/components/layout/lazyPart';
import { COLORS, grw } from '@/data/constants';
import type { PublicAd } from '@/data/types';

import { priceLines } from './header/priceLines';

/**
 * Comes through a dynamic import, so it has to be rendered under a Suspense boundary; PageFooter
 * supplies one.
 */
export const OwnerFooter = lazyPart(async () => (await import('./owner/OwnerFooter')).OwnerFooter);

/** Reserves the footer's height while its code loads. */
export function PageFooter({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.footer}>
      <Suspense fallback={<View style={styles.room} />}>{children}</Suspense>
    </View>
  );
}

/**
 * A missing handler is what removes a button. With both, calling shrinks to an icon beside the
 * finance button; with onCall alone, calling becomes the main button; with neither, the price
 * stands alone.
 */
type BuyerProps = {
  ad: PublicAd;
  /** Absent without a number to call. */
  onCall?: () => void;
  /** Requests for finance go to the seller, and banks have offers. */
  onApply?: () => void;
};

/** The price and the buyer's main action. */
export function BuyerFooter({ ad, onCall, onApply }: BuyerProps) {
  const styles = useStyles();
  const strings = useStrings();
  const { asking, dutyFree } = priceLines(ad, strings);
  // The asking price wins over the duty-free one, and the label below follows the same choice.
  // With no asking price and a duty-free one, that amount appears under DUTY_FREE; with neither,
  // the price block is left out and the buttons get its room.
  const price = asking ?? dutyFree;
  return (
    <Row gap={8} style={styles.row}>
      {!!price && (
        <View style={styles.price}>
          <AppText size={12} color={COLORS.GRAY}>
            {asking ? strings.PRICE : strings.DUTY_FREE}
          </AppText>
          <AppText size={17} weight="extraBold" color={COLORS.PRIMARY_DARK} numberOfLines={1}>
            {price}
          </AppText>
        </View>
      )}
      {onApply ? (
        <>
          {onCall && (
            <AppButton
              kind="quiet"
              accessibilityLabel={strings.CALL_NOW}
              onPress={onCall}
              icon={<Icon name="phone" size={22} />}
              iconStyle={styles.icon}
              style={[styles.button, styles.one]}
            />
          )}
          <AppButton
            kind="main"
            label={strings.APPLY_NOW}
            onPress={onApply}
            icon={<Icon name="document" size={18} color={COLORS.WHITE} />}
            iconStyle={styles.icon}
            style={[styles.button, styles.three]}
            textStyle={styles.text}
          />
        </>
      ) : (
        onCall && (
          <AppButton
            kind="main"
            label={strings.CALL_NOW}
            onPress={onCall}
            icon={<Icon name="phone" size={18} color={COLORS.WHITE} />}
            iconStyle={styles.icon}
            style={[styles.button, styles.three]}
            textStyle={styles.text}
          />
        )
      )}
    </Row>
  );
}

/**
 * The fallback's height, room, equals the least height of a button, so change the two together.
 * The flex values share the space beside the price 1 to 3: the call icon gets a quarter and the
 * finance button three quarters.
 */
const useStyles = createStyles(() => ({
  footer: { flexDirection: 'row' },
  room: { height: grw(48) },
  row: { flex: 1 },
  price: { flexShrink: 1, minWidth: grw(112) },
  button: { minHeight: grw(48), borderRadius: grw(12) },
  one: { flex: 1 },
  three: { flex: 3 },
  text: { fontSize: grw(15) },
  icon: { marginHorizontal: grw(6) },
}));
