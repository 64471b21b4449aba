/*
 * Draws the header on the real store, with only navigation mocked, to check the cart button for an
 * empty and a filled cart.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setCartData } from '@/data/store/cart';

import { ScreenHeader, type ScreenHeaderProps } from './ScreenHeader';

jest.mock('@/data/navigation', () => ({ goBack: jest.fn(), navigate: jest.fn() }));

const draw = (props: ScreenHeaderProps) =>
  render(
    <Provider store={store}>
      <ScreenHeader {...props} />
    </Provider>,
  );

test('the cart shows its rows, not their quantities, and hides when empty', () => {
  store.dispatch(setCartData([]));
  const screen = draw({ hasCart: true });
  expect(screen.queryByRole('button')).toBeNull();
  // Removes the first header before the store changes, so that only the second one reacts to the
  // new rows.
  screen.unmount();

  // Two rows of quantity 3 must read '2'; adding up quantities would give '6'.
  const row = { PurchasedQuantity: 3 } as ReturnType<typeof store.getState>['cart']['cartItems'][number];
  store.dispatch(setCartData([row, row]));
  const full = draw({ hasCart: true });
  full.getByText('2');
  fireEvent.press(full.getByRole('button'));
  expect(navigate).toHaveBeenCalledWith('CartListing');
});
