import { paths, requests, serve } from '@/data/api/fakeServer';

import { store } from '@/data/store';
import { setCartData } from '@/data/store/CartReducer';
import { resetPartsData, setPartsData } from '@/data/store/PartsReducer';

import { GetGarageCars } from './garage';
import { GetCarParts, GetCartItems, markCartParts, PlaceOrder } from './parts';

jest.mock('@/data/toast', () => ({ CustomToast: jest.fn() }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

const row = (PartID: string, CartItemID: number) => ({ PartID, CartItemID, PurchasedQuantity: 2 });
const parts = () => store.getState().PartsReducer;
const show = (name: 'CarParts' | 'TyreParts', codes: string[]) =>
  store.dispatch(setPartsData({ name, value: codes.map((Code) => ({ Code })) }));

beforeEach(() => {
  store.dispatch(resetPartsData());
  store.dispatch(setCartData([]));
});

test('only the parts list matches codes with blanks around them', () => {
  const rows = [row(' a ', 5)];
  expect(markCartParts([{ Code: 'a' }], rows, true)[0].CartItemID).toBe(5);
  expect(markCartParts([{ Code: 'a' }], rows)[0].CartItemID).toBeNull();
});

test('the cart marks the parts that are shown when it arrives', async () => {
  show('CarParts', ['old']);
  serve(() => {
    show('CarParts', ['a', 'b']);
    return { body: [row('b', 5)] };
  });
  await GetCartItems();
  expect(parts().CarParts).toEqual([
    { Code: 'a', CartItemID: null },
    { Code: 'b', CartItemID: 5 },
  ]);
});

test('parts of a car that is no longer selected are not shown', async () => {
  store.dispatch(setPartsData({ name: 'SelectedCar', value: { GarageID: 1, ZorvikSeriesID: 1 } }));
  show('CarParts', ['newer']);
  serve(() => {
    store.dispatch(setPartsData({ name: 'SelectedCar', value: { GarageID: 2, ZorvikSeriesID: 2 } }));
    return { body: { Products: [{ Code: 'a' }] } };
  });
  await GetCarParts();
  expect(paths()[0]).toMatch(/SeriesID=1$/);
  expect(parts().CarParts).toMatchObject([{ Code: 'newer' }]);
});

test('a selected car stays, else the first one is selected', async () => {
  serve(() => ({ body: { GarageCars: [] } }));
  await GetGarageCars();
  expect(parts().SelectedCar).toBeNull();
  serve(() => ({ body: { GarageCars: [{ GarageID: 1 }] } }));
  await GetGarageCars();
  serve(() => ({ body: { GarageCars: [{ GarageID: 2 }] } }));
  await GetGarageCars();
  expect(parts().SelectedCar).toEqual({ GarageID: 1 });
});

test.each([
  ['Authentication ERROR', 5],
  ['Thanks', null],
])('after an order answered "%s" the mark is %s', async (Message, CartItemID) => {
  store.dispatch(setCartData([row('a', 5)]));
  store.dispatch(setPartsData({ name: 'TyreParts', value: [{ Code: 'a', CartItemID: 5 }] }));
  serve(() => ({ body: { Message } }));
  await PlaceOrder();
  expect(paths()[0]).toMatch(/ZorvikPassword=null$/);
  expect(requests[0].body).toEqual([{ CartItemID: 5, PurchasedQuantity: 2 }]);
  expect(parts().TyreParts[0].CartItemID).toBe(CartItemID);
});
