/*
 * Runs the cart service with the real store against a fake server, mostly with answers that get
 * lost. Each test fills the cart or names a part, sets the server's behaviour with `serve`, and
 * replaces it midway where the network is to come back. The checks then show that the cart is read
 * to settle what happened, instead of the request being repeated.
 */
import { paths, requests, serve } from '@/testing/fakeServer';

import { store } from '@/data/store';
import { setCartData } from '@/data/store/cart';

import { addToCart, changeQuantity, placeOrder, quantitiesSaved } from './cart';

jest.mock('@/data/toast', () => ({ showToast: jest.fn() }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

/**
 * Each test takes new numbers: the key given to `sendOnce` is made of the row ids, so an unsettled
 * order of one test can't match that of another.
 */
const row = (CartItemID: number) => ({ PartID: `p${CartItemID}`, CartItemID, PurchasedQuantity: 2 });
const isOrder = (path: string) => path.includes('saveConfirmOrder');
const ordersSent = () => paths().filter(isOrder).length;

test('an order names its rows; a password stands encoded in the address', async () => {
  store.dispatch(setCartData([row(5)]));
  serve(() => ({ body: { Message: 'Thanks' } }));
  await placeOrder();
  await placeOrder('a&b#1');
  expect(requests[0].body).toEqual([{ CartItemID: 5, PurchasedQuantity: 2 }]);
  // No password is sent as the word null. Unencoded, the `&` would start another parameter and the
  // `#` would end the query.
  expect(paths().map((path) => path.split('?')[1])).toEqual([
    'ZorvikPassword=null',
    'ZorvikPassword=a%26b%231',
  ]);
});

test('an order whose answer is lost counts as placed once its rows left the cart', async () => {
  store.dispatch(setCartData([row(6)]));
  // Row 6 was ordered and the cart now holds only row 7, so the order must have arrived.
  serve((path) => (isOrder(path) ? { status: 504 } : { body: [row(7)] }));
  expect(await placeOrder()).toBeTruthy();
});

test('an order that may have arrived is looked for before it is sent again', async () => {
  store.dispatch(setCartData([row(8)]));
  // The cart can't be read either, so whether the order arrived stays open and the call throws.
  serve(() => 'offline');
  await expect(placeOrder()).rejects.toThrow();
  serve(() => ({ body: [] }));
  expect(await placeOrder()).toBeTruthy();
  expect(ordersSent()).toBe(0);
});

test('a part whose answer is lost is looked for in the cart, and never added twice', async () => {
  const part = { Code: 'pads', Name: 'Pads' };
  const added = () => paths().filter((path) => path.includes('AddItemCart')).length;
  const isAdding = (path: string) => path.includes('AddItemCart');
  serve((path) => (isAdding(path) ? 'offline' : { body: [{ ...row(9), PartID: 'pads' }] }));
  expect(await addToCart(part)).toEqual({ CartItemID: 9 });

  // Offline as a whole, it is looked for once the network is back.
  serve(() => 'offline');
  // Another code gives another key, so the part found above plays no role here.
  await expect(addToCart({ ...part, Code: 'disc' })).rejects.toThrow();
  serve(() => ({ body: [{ ...row(10), PartID: 'disc' }] }));
  expect(await addToCart({ ...part, Code: 'disc' })).toEqual({ CartItemID: 10 });
  expect(added()).toBe(0);
});

test('a quantity that may have changed unseen stops the order until the cart shows it', async () => {
  store.dispatch(setCartData([row(11)]));
  serve(() => 'offline');
  await expect(changeQuantity(row(11), 1)).rejects.toThrow();
  // The change asked for 2 + 1 = 3, but the screen still shows 2. The first check takes over the
  // server's 3 and throws because the two differed; that reading settles the doubt, so the second
  // check passes.
  serve(() => ({ body: [{ ...row(11), PurchasedQuantity: 3 }] }));
  await expect(quantitiesSaved()).rejects.toThrow();
  expect(store.getState().cart.cartItems[0].PurchasedQuantity).toBe(3);
  await quantitiesSaved();
});
