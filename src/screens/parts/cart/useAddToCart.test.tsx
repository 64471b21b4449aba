/*
 * Presses a Buy button wired to useAddToCart and checks the cart rows, the requests and the
 * messages that follow. The Redux store is the real one, the server is a fake that gives the
 * answer a test chooses, and buy prepares both before it renders and presses.
 */
import { requests, serve } from '@/testing/fakeServer';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { AppButton } from '@/components/buttons/AppButton';
import { store } from '@/data/store';
import { setCartData } from '@/data/store/cart';
import { english } from '@/data/store/localization';
import { logout, setLoginUser } from '@/data/store/login';
import { showToast } from '@/data/toast';

import { useAddToCart } from './useAddToCart';

// Replaces showToast alone and keeps the module's other exports.
jest.mock('@/data/toast', () => ({ ...jest.requireActual('@/data/toast'), showToast: jest.fn() }));

const pads = { Code: 'pads', Name: 'Pads', Price5: 8.2, MainCategoryID: 109 };

function Shop({ CartItemID }: { CartItemID?: number }) {
  const { add, overlay } = useAddToCart({
    MainCategoryID: 109,
    CategoryID: 1,
    CategoryName: '',
    CategoryNameAr: '',
  });
  return (
    <>
      <AppButton label="Buy" onPress={() => add({ ...pads, CartItemID })} />
      {overlay}
    </>
  );
}

/**
 * The async act lets the request's promises settle, so state can be checked right after.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)));
const cart = () => store.getState().cart.cartItems.map(({ PartID, CartItemID }) => `${PartID} ${CartItemID}`);

async function buy(answer: object | null, CartItemID?: number) {
  store.dispatch(english());
  store.dispatch(setLoginUser({ UserID: 1, access_token: 'token' }));
  // The store is shared by the tests, so buy starts again from one disc row, which shows whether a
  // part was added beside it or replaced it.
  store.dispatch(setCartData([{ PartID: 'disc', CartItemID: 1, PurchasedQuantity: 1 }]));
  serve(() => ({ body: answer ?? undefined }));
  render(
    <Provider store={store}>
      <Shop CartItemID={CartItemID} />
    </Provider>,
  );
  await press('Buy');
}

test.each([
  ['is added', { CartItemID: 5 }, ['disc 1', 'pads 5'], 'Added to cart successfully', undefined],
  ['is sold out meanwhile', { MessageEn: 'Sold out' }, ['disc 1'], undefined, 'Sold out'],
  [
    'meets an inactive account',
    { MessageEn: 'Account is inactive!' },
    ['disc 1'],
    'Account is inactive!',
    undefined,
  ],
  ['gets no answer', null, ['disc 1'], undefined, 'something went wrong'],
])('a part %s', async (_, answer, rows, shown, toast) => {
  jest.mocked(showToast).mockClear();
  await buy(answer);
  expect(cart()).toEqual(rows);
  if (shown) expect(screen.getByText(shown)).toBeTruthy();
  // Undefined here means that no toast was shown, so one check covers both outcomes.
  expect(jest.mocked(showToast).mock.calls[0]?.[0]).toBe(toast);
});

test('a part that is in the cart is not sent again', async () => {
  await buy({}, 4);
  expect(requests).toEqual([]);
});

test('a guest is asked to sign in, and nothing is sent', async () => {
  await buy({ CartItemID: 5 });
  await act(async () => void store.dispatch(logout()));
  // Drops the request of the first press, which was made while signed in.
  requests.length = 0;
  await press('Buy');
  expect(requests).toEqual([]);
  expect(store.getState().navigation.currentScreenName).toBe('PartsMainCategories');
});

test('a part that clashes with the cart can take its place', async () => {
  await buy({ CartItemID: 6, MessageEn: 'Parts of another car' });
  expect(cart()).toEqual(['disc 1']);
  // From now on the server agrees to the removal; the new row then takes id 6, which came with the
  // clash, and disc is gone.
  serve(() => ({ body: true }));
  await press('Clear cart');
  expect(requests[0].url).toMatch(/CartItemID=6&IsClearCart=true$/);
  expect(cart()).toEqual(['pads 6']);
  expect(store.getState().cart.cartItems[0]).toMatchObject({ UnitPrice: 8.2, PurchasedQuantity: 1 });
});
