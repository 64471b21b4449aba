/*
 * Runs an order from the first question to the success page, with one form behind two dialogs. The
 * confirm question submits the form with its initial password; if the server calls the password
 * wrong, the password dialog opens and submits the same form again. The order function hands back
 * the next change of dialog or page as a function instead of making it itself.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { useForm } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { getCartItems, isPasswordWrong, placeOrder, quantitiesSaved } from '@/data/api/services/cart';
import { replace } from '@/data/navigation';
import { store } from '@/data/store';
import { setCartData } from '@/data/store/cart';
import { showToast } from '@/data/toast';

import { successPage } from './successPage';

/** Asks whether to order the cart, and for the supplier's password when the server wants it. */
export function useCheckout() {
  const strings = useStrings();
  const [dialog, setDialog] = useState<'confirm' | 'password'>();
  const form = useForm({ initial: { password: '' }, send: order });

  function start() {
    if (store.getState().cart.cartItems.length) setDialog('confirm');
    else showToast(strings.ADD_ITEMS_FIRST);
  }

  async function order({ password }: { password: string }) {
    // Touches the confirm question alone: after a failure in the password dialog, that one stays
    // open for another try.
    const closeQuestion = () => setDialog((open) => (open === 'confirm' ? undefined : open));
    try {
      // Awaited before the order goes out, so if saving the quantities fails, the catch below
      // takes over and no order is sent.
      await quantitiesSaved();
      // Taken before the cart is emptied, as the success page picks its title and message from
      // these rows.
      const ordered = store.getState().cart.cartItems;
      const answer = await placeOrder(password);
      if (!answer) return closeQuestion;
      if (isPasswordWrong(answer)) {
        showToast(answer.Message);
        return () => setDialog('password');
      }
      // The order is placed: whatever fails from here on must not look like a failed order.
      store.dispatch(setCartData([]));
      await getCartItems().catch(() => undefined);
      showToast(strings.ORDER_PLACED_SUCCESSFULLY);
      return () => replace('SuccessMessageScreen', successPage(ordered, strings));
    } catch {
      showToast(strings.SOMETHING_WENT_WRONG);
      return closeQuestion;
    }
  }

  function close() {
    setDialog(undefined);
    // Closing drops the typed password, so it is gone when the dialog next opens.
    form.reset({ password: '' });
  }

  const isPassword = dialog === 'password';
  const overlay = (
    <>
      <ConfirmationDialog
        isVisible={dialog === 'confirm'}
        isBusy={form.isBusy}
        title={strings.CONFIRM_ORDER}
        question={strings.PLACE_ORDER_WARNING}
        confirmLabel={strings.YES}
        onConfirm={form.submit}
        onClose={close}
      />
      <ConfirmationDialog
        isVisible={isPassword}
        isBusy={form.isBusy}
        title={strings.CHECKOUT}
        question={strings.ADD_ZORVIK_PASSWORD}
        onConfirm={form.submit}
        onClose={close}
      >
        <TextField
          kind="password"
          label={strings.PASSWORD}
          value={form.values.password}
          onChangeText={(password) => form.set({ password })}
        />
      </ConfirmationDialog>
    </>
  );
  return { start, overlay };
}
