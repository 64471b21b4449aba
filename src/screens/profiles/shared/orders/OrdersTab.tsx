/*
 * Shows the orders from the store as a list of cards and, once one is pressed, the items of that
 * order in place of the list. Only the number of the open order is kept in state; the order itself
 * is looked up again on each render. A press on a card sets the number and the back button on top
 * of the items clears it, so no navigation takes part.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { PurchaseOrder } from '@/data/types';

import { Fact } from '../Fact';
import { ProfileList } from '../ProfileList';
import { OrderItemCard } from './OrderItemCard';
import { amount, piecesOf } from './orders';

/** The user's orders of the parts shop, and what is in one of them. */
export function OrdersTab() {
  const orders = useAppSelector((state) => state.ownProfile.orders);
  const [openID, setOpenID] = useState<number>();
  // Looking the order up by number keeps the open view in step with the store after a reload, and
  // falls back to the list if the order is gone. The check for undefined keeps an order without a
  // number from matching while nothing is open.
  const open = openID !== undefined && orders?.find(({ PurchaseOrderID }) => PurchaseOrderID === openID);
  // Both returns put a `ProfileList` in the same place, so without the key React would reuse one
  // instance, and its state, for orders and items alike. Items are keyed by their place in the
  // order, which is copied into each of them because `keyOf` gets the item alone.
  if (open)
    return (
      <ProfileList
        key={openID}
        items={open.POItems?.map((item, place) => ({ ...item, place }))}
        keyOf={({ place }) => place}
        renderItem={(item) => <OrderItemCard item={item} />}
        top={<OrderTop order={open} onBack={() => setOpenID(undefined)} />}
      />
    );
  // The store tells the cases apart: undefined is still loading, null has failed, and an array has
  // arrived, even one of length 0.
  return (
    <ProfileList
      items={orders}
      state={orders ? 'empty' : orders === null ? 'failed' : 'loading'}
      keyOf={(order) => order.PurchaseOrderID}
      renderItem={(order) => <OrderCard order={order} onPress={() => setOpenID(order.PurchaseOrderID)} />}
    />
  );
}

/**
 * The characters around the number isolate it as left-to-right text, so that "#" stays in front of
 * the digits within an Arabic line. An order without a number gets "-".
 */
function OrderNumber({ order }: { order: PurchaseOrder }) {
  const strings = useStrings();
  return (
    <AppText size={14} weight="extraBold">
      {`${strings.ORDER_ID}: ${order.PurchaseOrderID ? `\u2066#${order.PurchaseOrderID}\u2069` : '-'}`}
    </AppText>
  );
}

function OrderCard({ order, onPress }: { order: PurchaseOrder; onPress: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      testID="order"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <OrderNumber order={order} />
      <Fact label={strings.NUMBER_OF_ITEMS} value={piecesOf(order)} />
      <Row justify="space-between" gap={8}>
        <Fact
          label={strings.TOTAL_AMOUNT}
          value={amount(order.TotalAmount, strings.JOD)}
          color={COLORS.PRIMARY_DARK}
        />
        <Row gap={4}>
          <AppText size={13} weight="bold" color={COLORS.PRIMARY} style={styles.more}>
            {strings.MORE_DETAILS}
          </AppText>
          <Icon name="forward" size={16} color={COLORS.PRIMARY} />
        </Row>
      </Row>
    </Pressable>
  );
}

function OrderTop({ order, onBack }: { order: PurchaseOrder; onBack: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Row justify="space-between" gap={8} style={styles.top}>
      <Pressable
        onPress={onBack}
        accessibilityRole="button"
        style={({ pressed }) => [styles.back, pressed && styles.pressed]}
      >
        <Icon name="back" size={16} color={COLORS.PRIMARY} />
        <AppText size={13} weight="bold" color={COLORS.PRIMARY}>
          {strings.BACK_TO_ORDERS}
        </AppText>
      </Pressable>
      <OrderNumber order={order} />
    </Row>
  );
}

const useStyles = createStyles((d) => ({
  card: {
    gap: grw(8),
    padding: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    backgroundColor: COLORS.WHITE,
  },
  pressed: { opacity: 0.6 },
  more: { textTransform: 'lowercase' },
  top: { paddingHorizontal: grw(16) },
  back: { flexDirection: d.row, alignItems: 'center', gap: grw(4), minHeight: 44 },
}));
