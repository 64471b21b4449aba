import { answerOrThrow, apiCall, hadNoEffect } from '@/data/api/answers';
import { apiClient, type RequestFailure } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { sendOnce } from '@/data/api/sendOnce';
import { store } from '@/data/store';
import { decreaseQuantity, increaseQuantity, setCartData } from '@/data/store/cart';
import { setOrders } from '@/data/store/ownProfile';
import type { CartItem, PartItem, PurchaseOrder } from '@/data/types';
import { onUserLeft } from '@/data/userLeft';
import { textOf } from '@/data/utils/values';

type RowID = CartItem['CartItemID'];

const userID = () => store.getState().login.loginUser?.UserID;

const askForCart = () =>
  apiClient.get<CartItem[]>(withQuery('api/parts/GetCartItems', { UserID: userID() }), { shape: [{}] });

/** A change got no answer, and the cart could not be read since. */
let isCartUnsure = false;
onUserLeft(() => (isCartUnsure = false));

/** Fills the cart with what the server keeps for the user. */
export async function getCartItems() {
  const rows = await answerOrThrow('getCartItems', askForCart);
  if (!rows) return undefined;
  store.dispatch(setCartData(rows));
  isCartUnsure = false;
  return rows;
}

/** After a change without a clear answer. */
function readCartAgain() {
  isCartUnsure = true;
  return getCartItems();
}

export type AddedPart = { CartItemID?: number; MessageEn?: string | null; MessageAr?: string | null };

type AddedPartRequest = PartItem & { CategoryID?: number; GarageID?: number; SeriesID?: number };

/** Puts a part into the cart. If the response is lost, the cart is read again to check. */
export async function addToCart(part: AddedPartRequest): Promise<AddedPart | undefined> {
  const isPart = ({ PartID }: CartItem) => String(PartID).trim() === String(part.Code).trim();
  const find = () =>
    apiCall(async () => {
      const row = (await readCartAgain())?.find(isPart);
      return { data: row && ({ CartItemID: row.CartItemID } as AddedPart) };
    });

  const { data, error } = await sendOnce<AddedPartRequest, AddedPart>({
    key: `part ${part.Code} for ${part.GarageID}`,
    body: part,
    send: (body) => apiClient.post('api/parts/AddItemCart', body),
    find,
  });
  const arrived = error && !hadNoEffect(error) ? (await find()).data : data;
  if (error && !arrived) throw new Error(error.message);
  return arrived ?? undefined;
}

/** Quantity changes whose requests are still running. */
const changes = new Set<Promise<void>>();
onUserLeft(() => changes.clear());

const cartRows = () => store.getState().cart.cartItems;

const quantityOf = (id: RowID) =>
  cartRows().find(({ CartItemID }) => String(CartItemID) === String(id))?.PurchasedQuantity;

/** Resolves once the server's cart is the one on screen; throws if a change failed or the two differed. */
export async function quantitiesSaved() {
  await Promise.all(changes);
  if (!isCartUnsure) return;
  const shown = cartRows();
  const rows = await getCartItems();
  const isAsShown =
    rows?.length === shown.length &&
    shown.every((row) => quantityOf(row.CartItemID) === row.PurchasedQuantity);
  if (!isAsShown) throw new Error('the cart has changed');
}

async function saveQuantity({ CartItemID, PurchasedQuantity }: CartItem, step: 1 | -1) {
  const wanted = PurchasedQuantity + step;
  try {
    const isChanged = await answerOrThrow('AddRemoveCartItemQuantity', () =>
      apiClient.post('api/parts/AddRemoveCartItemQuantity', { PurchasedQuantity: wanted, CartItemID }),
    );
    // The cart may have been read meanwhile.
    if (isChanged && quantityOf(CartItemID) !== wanted)
      store.dispatch((step > 0 ? increaseQuantity : decreaseQuantity)({ CartItemID }));
  } catch (failure) {
    if (!hadNoEffect(failure)) await readCartAgain();
    if (quantityOf(CartItemID) !== wanted) throw failure;
  }
}

export function changeQuantity(row: CartItem, step: 1 | -1) {
  const change = saveQuantity(row, step);
  changes.add(change);
  const forget = () => void changes.delete(change);
  change.then(forget, forget);
  return change;
}

/** `IsClearCart` removes all rows but this one. After a lost response the cart is reloaded. */
export async function removeFromCart(CartItemID: RowID, IsClearCart: boolean) {
  try {
    return await answerOrThrow('removeFromCart', () =>
      apiClient.get(withQuery('api/parts/RemoveItemCart', { CartItemID, IsClearCart })),
    );
  } catch (failure) {
    const rows = await readCartAgain();
    const isOpen = rows?.some((row) => (String(row.CartItemID) === String(CartItemID)) !== IsClearCart);
    if (!rows || isOpen) throw failure;
    return true;
  }
}

type OrderAnswer = { Message?: string | null };

/** The supplier doesn't know the password: nothing is ordered. */
export const isPasswordWrong = (answer?: OrderAnswer | null) =>
  textOf(answer?.Message).toLowerCase() === 'authentication error';

/**
 * Orders the cart. If the response is lost, the cart is read again: its rows are gone if the order arrived.
 * A wrong supplier password is returned, not thrown.
 */
export async function placeOrder(password?: string | null): Promise<OrderAnswer | undefined> {
  const order = cartRows().map(({ CartItemID, PurchasedQuantity }) => ({ CartItemID, PurchasedQuantity }));
  const ordered = new Set(order.map(({ CartItemID }) => String(CartItemID)));

  const find = () =>
    apiCall(async () => {
      const { data } = await askForCart();
      const isOpen = data.some(({ CartItemID }) => ordered.has(String(CartItemID)));
      return { data: isOpen ? undefined : ({} as OrderAnswer) };
    });

  const { data, error } = await sendOnce<typeof order, OrderAnswer>({
    key: `order ${[...ordered].join()}`,
    body: order,
    async send(rows) {
      const path = withQuery('api/parts/saveConfirmOrder', { ZorvikPassword: password || null });
      const answer = await apiClient.post<OrderAnswer>(path, rows);
      // A refusal, so that the next password is tried as well.
      if (isPasswordWrong(answer.data))
        throw { message: 'Wrong password', response: answer } satisfies RequestFailure;
      return answer;
    },
    find,
  });
  if (data) return data;
  if (isPasswordWrong(error?.response?.data)) return error?.response?.data;
  const arrived = hadNoEffect(error) ? null : (await find()).data;
  if (error && !arrived) throw new Error(error.message);
  return arrived ?? undefined;
}

export async function getUserOrders() {
  const hasOrders = () => !!store.getState().ownProfile.orders;
  if (!hasOrders()) store.dispatch(setOrders(undefined));
  try {
    const data = await answerOrThrow<{ PurchaseOrders?: PurchaseOrder[] }>('getUserOrders', () =>
      apiClient.get('api/parts/GetUserOrders', { shape: { PurchaseOrders: [{ POItems: [{}] }] } }),
    );
    store.dispatch(setOrders(data?.PurchaseOrders ?? []));
    return data;
  } catch (failure) {
    if (!hasOrders()) store.dispatch(setOrders(null));
    throw failure;
  }
}
