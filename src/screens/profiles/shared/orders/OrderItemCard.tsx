/*
 * Draws one part of an order as a card: the picture if there is one, name, maker, car and
 * quantity, then a line with the unit price and the total. Names go through `localName`, which
 * gets the Arabic and the other form of each. Both sums go through `amount`, so a missing price is
 * shown as 0.00 with the currency.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { CachedImage } from '@/components/media/CachedImage';
import { COLORS, grw } from '@/data/constants';
import type { PurchaseOrderItem } from '@/data/types';
import { textOf } from '@/data/utils/values';

import { Fact } from '../Fact';
import { amount } from './orders';

export function OrderItemCard({ item }: { item: PurchaseOrderItem }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Each entry may be missing, so empty ones are filtered out before the rest are joined with
  // single spaces: a year of 2015 without a make and with model "A" gives "2015 A", with no double
  // space in the middle. The order of this array is the order on the card.
  const car = [
    item.ModelYearCode,
    localName(item.MakeArabicName, item.MakeName),
    localName(item.ModelArabicCode, item.ModelCode),
  ];
  return (
    <View style={styles.card}>
      <Row gap={12} align="flex-start">
        {!!item.ImgUrl && <CachedImage uri={item.ImgUrl} style={styles.picture} />}
        <View style={styles.texts}>
          <AppText size={14} weight="extraBold">
            {localName(item.PartNameAr, item.PartName)}
          </AppText>
          {!!item.Manufacturer && (
            <Fact label={strings.MANUFACTURER} value={textOf(item.Manufacturer).toUpperCase()} />
          )}
          <Row justify="space-between" gap={8}>
            <AppText color={COLORS.GRAY} style={styles.car}>
              {car.filter(Boolean).join(' ')}
            </AppText>
            <Fact label={strings.QUANTITY} value={item.PurchasedQuantity} />
          </Row>
        </View>
      </Row>
      <Row gap={8} justify="space-between" wrap style={styles.sums}>
        <Fact label={strings.UNIT_PRICE} value={amount(item.UnitPrice, strings.JOD)} />
        <Fact
          label={strings.TOTAL_AMOUNT}
          value={amount(item.NetPriceWithTax, strings.JOD)}
          color={COLORS.PRIMARY_DARK}
        />
      </Row>
    </View>
  );
}

const useStyles = createStyles(() => ({
  card: {
    gap: grw(12),
    padding: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
  picture: { width: grw(70), height: grw(70) },
  texts: { flex: 1, gap: grw(4) },
  car: { flex: 1 },
  sums: { paddingTop: grw(12), borderTopWidth: 1, borderColor: COLORS.LINE },
}));
