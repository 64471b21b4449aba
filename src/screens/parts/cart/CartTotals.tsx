/*
 * Shows the sums of the cart and a banner with the amount still missing for free delivery. The
 * sums arrive ready from `cartTotals`; the components here turn them into text and choose which
 * lines to show. Neither keeps state.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, MarkedText, Row, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import { goBack } from '@/data/navigation';
import { unitsText } from '@/data/utils/dinars';

import type { cartTotals } from './totals';

/**
 * Taken from the function itself, so a field renamed there no longer compiles here.
 */
type Totals = ReturnType<typeof cartTotals>;

/**
 * A fee of 0 hides the delivery line, but a waived fee keeps it: with a fee of 3.00 and `isFree`,
 * the word for free stands beside a struck-through 3.00. `net` is shown as given, so the waiver
 * must already be counted in it.
 */
export function CartTotals({ totals: { parts, fee, isFree, net } }: { totals: Totals }) {
  const styles = useStyles();
  const strings = useStrings();
  const amount = (units: number) => `${unitsText(units)} ${strings.JOD}`;
  return (
    <View style={styles.box} testID="cart-totals">
      <Row justify="space-between" gap={8}>
        <AppText>{strings.TOTAL_AMOUNT}</AppText>
        <AppText weight="bold">{amount(parts)}</AppText>
      </Row>
      {fee !== 0 && (
        <Row justify="space-between" gap={8}>
          <AppText>{strings.DELIVERY_FEE_ACROSS}</AppText>
          <Row gap={6}>
            {isFree && (
              <AppText weight="bold" color={COLORS.RED}>
                {strings.FREE}
              </AppText>
            )}
            <AppText
              weight={isFree ? 'regular' : 'bold'}
              color={isFree ? COLORS.GRAY : COLORS.BLACK}
              style={isFree && styles.struck}
            >
              {amount(fee)}
            </AppText>
          </Row>
        </Row>
      )}
      <Row justify="space-between" gap={8}>
        <AppText size={14} weight="bold">
          {strings.NET_TOTAL_AMOUNT}
        </AppText>
        <AppText size={16} weight="extraBold" color={COLORS.RED}>
          {amount(net)}
        </AppText>
      </Row>
    </View>
  );
}

/** What is still missing until the delivery is free; leads back to the shop. */
export function FreeDeliveryBanner({ missing }: { missing: number }) {
  // Does not check for 0 itself; the cart screen renders it while something is missing. The sum
  // goes into the translated sentence through the `amount` slot.
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Pressable onPress={goBack} accessibilityRole="button" style={styles.banner}>
      <MarkedText
        size={13}
        align="center"
        mark={{ size: 13, weight: 'bold', color: COLORS.RED }}
        slots={{ amount: <AppText size={13} weight="bold">{`" ${unitsText(missing)} `}</AppText> }}
      >
        {strings.FREE_DELIVERY_FROM}
      </MarkedText>
    </Pressable>
  );
}

/**
 * `struck` applies just to a waived fee. The minimum height keeps the banner easy to press when
 * its text fits on one line.
 */
const useStyles = createStyles(() => ({
  box: { gap: grw(6), paddingBottom: grw(10) },
  struck: { textDecorationLine: 'line-through' },
  banner: {
    minHeight: 44,
    justifyContent: 'center',
    marginBottom: grw(10),
    paddingHorizontal: grw(8),
    borderRadius: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
  },
}));
