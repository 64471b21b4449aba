/*
 * Shows a price as one row, with the label at one end and what is left to pay at the other. When
 * there is a discount, the full amount stands struck through before it. A price without a full
 * amount becomes a short notice instead of a row.
 */
import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { COLORS } from '@/data/constants';

import type { PackagePrice } from './price';

/** What the inspection costs, and what it would without the discount. */
export function PriceRow({ price: { full, discount, rest } }: { price: PackagePrice }) {
  const styles = useStyles();
  const strings = useStrings();
  const amount = (dinars: number) => `${dinars.toFixed(2)} ${strings.JOD}`;
  // packagePrice gives a full of 0 when it finds no price, so 0 means unknown here and must not be
  // shown as an amount.
  if (!full)
    return (
      <AppText size={13} color={COLORS.GRAY}>
        {strings.INSPECTION_PRICE_NOT_FOUND}
      </AppText>
    );
  return (
    <Row justify="space-between">
      <AppText size={13}>{strings.INSPECTION_PRICE}</AppText>
      <Row gap={12}>
        {discount > 0 && (
          <AppText size={13} color={COLORS.GRAY} style={styles.struck}>
            {amount(full)}
          </AppText>
        )}
        <AppText size={15} weight="bold" color={COLORS.RED}>
          {amount(rest)}
        </AppText>
      </Row>
    </Row>
  );
}

const useStyles = createStyles(() => ({ struck: { textDecorationLine: 'line-through' } }));
