import { useState } from 'react';

import { useStrings } from '@/components/base';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { GetCartItems, PlaceOrder } from '@/data/api/services/cart';
import { replace } from '@/data/navigation';
import { store } from '@/data/store';
import { setCartData } from '@/data/store/cart';
import { CustomToast } from '@/data/toast';

import { successPage } from './successPage';

/** Asks whether to order the cart, and for the supplier's password when the server wants it. */
export function useCheckout() {
  const strings = useStrings();
  const [dialog, setDialog] = useState<'confirm' | 'password'>();
  const [password, setPassword] = useState('');
  const [isPlacingOrder, setPlacingOrder] = useState(false);

  function start() {
    if (store.getState().CartReducer.cartItems.length) setDialog('confirm');
    else CustomToast(strings.ADD_ITEMS_FIRST);
  }

  async function order() {
    const ordered = store.getState().CartReducer.cartItems;
    const answer = await PlaceOrder(password);
    if (!answer) return;
    if (answer.Message?.toLowerCase() === 'authentication error') {
      setDialog('password');
      CustomToast(answer.Message);
      return 'refused';
    }
    // It is placed: whatever fails from here on must not look like a failed order.
    store.dispatch(setCartData([]));
    await GetCartItems().catch(() => undefined);
    CustomToast(strings.ORDER_PLACED_SUCCESSFULLY);
    replace('SuccessMessageScreen', successPage(ordered, strings));
  }

  async function place() {
    setPlacingOrder(true);
    let outcome;
    try {
      outcome = await order();
    } catch {
      CustomToast(strings.SOME_THING_WENT_WRONG);
    }
    setPlacingOrder(false);
    if (outcome !== 'refused') setDialog((open) => (open === 'confirm' ? undefined : open));
  }

  function close() {
    setDialog(undefined);
    setPassword('');
  }

  const isPassword = dialog === 'password';
  const overlay = (
    <>
      <ConfirmationDialog
        isVisible={dialog === 'confirm'}
        isLoading={isPlacingOrder}
        titleText={strings.CONFIRM_ORDER}
        warningText={strings.PLACE_ORDER_WARNING}
        firstButtonPress={close}
        secondButtonPlaceholder={strings.YES}
        secondButtonPress={() => void place()}
        onClose={close}
      />
      <ConfirmationDialog
        ReorderPopup
        isVisible={isPassword}
        isLoading={isPlacingOrder}
        titleText={strings.CHECKOUT}
        warningText={strings.ADD_ZORVIK_PASWORD}
        password={password}
        setPassword={setPassword}
        firstButtonPress={close}
        secondButtonPlaceholder={strings.CONFIRM}
        secondButtonPress={() => void place()}
        onClose={close}
      />
    </>
  );
  return { start, overlay };
}
