import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { answerOrThrow, listOf } from '@/data/api/answers';
import { API_ROUTES } from '@/data/api/routes';
import { store } from '@/data/store';
import { setCartData } from '@/data/store/CartReducer';
import { setUserData } from '@/data/store/DealerPrivateReducer';
import { setCarPartsData, setPartsData, setPartsMeta, setTyresMeta } from '@/data/store/PartsReducer';
import type { CartItem, PartItem, PartsMeta, PurchaseOrder, TyreSize, TyresMeta } from '@/data/types';

type Id = number | string | null | undefined;
type Products = { Products?: PartItem[]; [field: string]: any };

const userID = () => store.getState().loginReducer.loginUser?.UserID;
const cartItems = (): CartItem[] => store.getState().CartReducer.cartItems;

/** Gives each part its cart row, or null. The parts list also matches codes with blanks around them. */
export function markCartParts(parts: PartItem[], rows: CartItem[], isTrimmed = false): PartItem[] {
  const code = (text: unknown) => (isTrimmed ? String(text).trim() : String(text));
  const rowByCode = new Map(rows.map((row) => [code(row.PartID), row.CartItemID]));
  return parts.map((part) => ({ ...part, CartItemID: rowByCode.get(code(part.Code)) ?? null }));
}

/** Marks the parts and tyres on show as they are now. */
function markShownParts(mark: (parts: PartItem[]) => PartItem[]) {
  const { CarParts, TyreParts } = store.getState().PartsReducer;
  store.dispatch(setPartsData({ name: 'CarParts', value: mark(CarParts ?? []) }));
  store.dispatch(setPartsData({ name: 'TyreParts', value: mark(TyreParts ?? []) }));
}

// Parts and tyres

export async function GetPartsMeta(ScreenID: number) {
  const meta = await answerOrThrow<PartsMeta>('GetPartsMeta', () =>
    apiClient.get(withQuery(API_ROUTES.GET_PARTS_META, { UserID: userID(), ScreenID })),
  );
  if (meta) store.dispatch(setPartsMeta(meta));
}

const selectedSeries = () => store.getState().PartsReducer.SelectedCar?.ZorvikSeriesID;

/** The parts that fit the selected car; they are shown unless another car was selected meanwhile. */
export async function GetCarParts() {
  const SeriesID = selectedSeries();
  const show = (parts: PartItem[]) => {
    if (selectedSeries() === SeriesID) store.dispatch(setCarPartsData(parts));
  };
  try {
    const data = await answerOrThrow<Products>('GetCarParts', () =>
      apiClient.get(withQuery(API_ROUTES.GET_CAR_PARTS, { SeriesID })),
    );
    const Products = markCartParts(data?.Products ?? [], cartItems(), true);
    show(Products);
    return Products.length ? { ...data, Products } : data;
  } catch (error) {
    show([]);
    throw error;
  }
}

export async function GetTyresMeta() {
  const meta = await answerOrThrow<TyresMeta>('GetTyresMeta', () => apiClient.get('api/parts/getTiresMeta'));
  if (meta) store.dispatch(setTyresMeta(meta));
  return meta;
}

export async function getTyresListingData(size: Partial<TyreSize>) {
  const data = await answerOrThrow<Products>('getTyresListingData', () =>
    apiClient.post(API_ROUTES.GET_TYERS_DATA, size),
  );
  if (data?.Products?.length) {
    store.dispatch(setPartsData({ name: 'TyreParts', value: markCartParts(data.Products, cartItems()) }));
  }
  return data;
}

export const GetBodyParts = (DamagePointID: Id, MVSeriesID: Id) =>
  answerOrThrow('GetBodyParts', () =>
    apiClient.get(withQuery('api/parts/GetBodyPartsData', { DamagePointID, MVSeriesID })),
  );

export const GetBodyPartOptions = (DamagePointID: Id, ItemNumber: Id, Name1: Id, MVSeriesID: Id) =>
  answerOrThrow('GetBodyPartOptions', () =>
    apiClient.get(
      withQuery('api/parts/GetBodyPartOptions', { DamagePointID, ItemNumber, Name1, MVSeriesID }),
    ),
  );

export const CheckPartsPrice = (request: object) =>
  answerOrThrow<{ BodyParts?: PartItem[]; [field: string]: any }>('CheckPartsPrice', () =>
    apiClient.post('api/parts/GetBodyPartsPrice', request),
  );

// Cart and orders

export async function GetCartItems() {
  const rows = await answerOrThrow<CartItem[]>(
    'GetCartItems',
    listOf(() => apiClient.get(withQuery('api/parts/GetCartItems', { UserID: userID() }))),
  );
  if (!rows) return undefined;
  store.dispatch(setCartData(rows));
  markShownParts((parts) => markCartParts(parts, rows));
  return rows;
}

export const AddToCart = (part: object) =>
  answerOrThrow<{ CartItemID?: number; MessageEn?: string | null; MessageAr?: string | null }>(
    'AddToCart',
    () => apiClient.post('api/parts/AddItemCart', part),
  );

export const UpdateItemQuantity = (row: object) =>
  answerOrThrow('UpdateItemQuantity', () => apiClient.post('api/parts/AddRemoveCartItemQuantity', row));

export const RemoveFromCart = (CartItemID: Id, IsClearCart: boolean) =>
  answerOrThrow('RemoveFromCart', () =>
    apiClient.get(withQuery('api/parts/RemoveItemCart', { CartItemID, IsClearCart })),
  );

/** Orders the cart; a wrong supplier password is an answer too, and keeps the cart marks. */
export async function PlaceOrder(password?: string | null) {
  const order = cartItems().map(({ CartItemID, PurchasedQuantity }) => ({ CartItemID, PurchasedQuantity }));
  const answer = await answerOrThrow<{ Message?: string }>('PlaceOrder', () =>
    apiClient.post(withQuery('api/parts/saveConfirmOrder', { ZorvikPassword: password || null }), order),
  );
  if (answer?.Message?.toLowerCase() !== 'authentication error') {
    markShownParts((parts) => markCartParts(parts, []));
  }
  return answer;
}

export async function GetUserOrders() {
  const data = await answerOrThrow<{ PurchaseOrders?: PurchaseOrder[] }>('GetUserOrders', () =>
    apiClient.get('api/parts/GetUserOrders'),
  );
  store.dispatch(setUserData({ name: 'Orders', value: data?.PurchaseOrders ?? [] }));
  return data;
}
