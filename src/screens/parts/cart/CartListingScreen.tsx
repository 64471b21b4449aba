/*
 * Shows the cart with its totals, and leads back to the shop or on to the checkout. `load` asks
 * for the rows, and for the delivery terms if they are missing, but reports just whether the rows
 * arrived; the data itself is read from the store. `phase` drives the requests: a reload sets it
 * to 'loading', and the effect answers that change by calling `load`.
 */
import { useEffect, useState } from 'react';
import { RefreshControl, View } from 'react-native';

import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon } from '@/components/icons';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { FailedPage } from '@/components/layout/FailedPage';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { Screen } from '@/components/layout/Screen';
import { ListNotice } from '@/components/lists/ListNotice';
import { getCartItems } from '@/data/api/services/cart';
import { getPartsMeta } from '@/data/api/services/parts';
import { COLORS, grw, STATIC_SCREEN_ID } from '@/data/constants';
import { goBack } from '@/data/navigation';
import { isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { useAppSelector } from '@/data/store/hooks';

import { LoadingParts } from '../row/LoadingParts';
import { CartItemRow } from './CartItemRow';
import { CartTotals, FreeDeliveryBanner } from './CartTotals';
import { cartTotals } from './totals';
import { useCheckout } from './useCheckout';

/**
 * Starts both requests before waiting for either, so they run side by side. A failed request does
 * not make it reject: it resolves to false if the rows failed, which is why the effect needs no
 * catch.
 */
async function load() {
  // Opened by a notification or a reload, the cart may show before the delivery terms have loaded.
  const isShopKnown = !!store.getState().parts.partsMeta;
  // A failure is swallowed here, because the cart can be shown without the terms.
  const terms = isShopKnown ? undefined : getPartsMeta(STATIC_SCREEN_ID.PARTS).catch(() => undefined);
  // Guests have an empty one.
  const rows = isSignedIn() ? getCartItems() : Promise.resolve();
  // Turned into true or false at once, not after the wait below. A rejection that arrived while
  // the terms were still loading would otherwise have no handler.
  const isLoaded = rows.then(
    () => true,
    () => false,
  );
  await terms;
  return isLoaded;
}

export function CartListingScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const rows = useAppSelector((state) => state.cart.cartItems);
  const fee = useAppSelector((state) => state.parts.DeliveryFee);
  const freeFrom = useAppSelector((state) => state.parts.partsMeta?.FreeDeliveryAmount);
  // The first value already sets off the first request. After a failure, rows still in the store
  // stay on view with a notice below them; without rows the failure fills the page.
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const checkout = useCheckout();

  const isLoading = phase === 'loading';
  // Depends on the flag, so it runs when loading begins and cleans up when loading ends or the
  // screen is left. The cleanup makes a late answer count for nothing.
  useEffect(() => {
    if (!isLoading) return;
    let isLeft = false;
    void load().then((isLoaded) => isLeft || setPhase(isLoaded ? 'loaded' : 'failed'));
    return () => void (isLeft = true);
  }, [isLoading]);
  // During a running request this sets the value that is already there, so no second request
  // starts.
  const reload = () => setPhase('loading');

  // With an empty cart, continuing to shop is the main action.
  const isEmpty = !rows.length && !isLoading;
  // Worked out on each render from the store, so a changed row reaches the footer without a
  // reload. With an empty cart and free delivery from 50, 50 is still missing: the banner shows
  // although the totals are hidden.
  const totals = cartTotals(rows, fee, freeFrom);
  return (
    <Screen
      isArrow
      isNarrow
      title={strings.CART_TEXT}
      scroll={{ refreshControl: <RefreshControl refreshing={false} onRefresh={reload} /> }}
      style={styles.content}
      overlay={checkout.overlay}
      footer={
        <>
          {rows.length > 0 && <CartTotals totals={totals} />}
          {totals.missing > 0 && <FreeDeliveryBanner missing={totals.missing} />}
          <Row gap={8}>
            <AppButton
              kind={isEmpty ? 'main' : 'quiet'}
              label={strings.CONTINUE_SHOPPING}
              onPress={goBack}
              style={styles.button}
            />
            <AppButton
              kind={isEmpty ? 'quiet' : 'main'}
              icon={<Icon name="cart" size={18} color={isEmpty ? COLORS.BLACK : COLORS.WHITE} />}
              iconStyle={styles.icon}
              label={`${strings.CHECKOUT} (${rows.length})`}
              disabled={isLoading}
              onPress={checkout.start}
              style={styles.button}
            />
          </Row>
        </>
      }
    >
      <RefreshButton onRefresh={reload} refreshing={isLoading} />
      {isLoading ? (
        <LoadingParts />
      ) : rows.length ? (
        <View style={styles.list}>
          {rows.map((row) => (
            <CartItemRow key={row.CartItemID ?? row.PartID} cartItem={row} />
          ))}
        </View>
      ) : (
        phase === 'loaded' && <ListNotice icon="cart" text={strings.NO_ITEMS_IN_CART} />
      )}
      {phase === 'failed' &&
        (rows.length ? <FailedNotice onRetry={reload} /> : <FailedPage onRetry={reload} />)}
    </Screen>
  );
}

const useStyles = createStyles(() => ({
  content: { paddingTop: grw(8) },
  list: { gap: grw(12), paddingHorizontal: grw(16) },
  button: { flex: 1 },
  icon: { marginHorizontal: grw(4) },
}));
