/*
 * Sends a part to the server and turns the answer into a new cart row, a dialog or a toast. A
 * press runs through add, which checks sign-in and the cart mark, then run, which holds the busy
 * flag, then send, which reads the answer. A clash is kept in state until the overlay's dialog
 * settles it, so the caller must render the overlay as well as call add.
 */
import { useState } from 'react';

import { useLocalName, useStrings } from '@/components/base';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { LoadingModal } from '@/components/dialogs/Loading';
import { Toast, TOAST_TYPES } from '@/components/feedback/Toast';
import { GradixWarningModal } from '@/components/selling/GradixWarningModal';
import { addToCart, removeFromCart, type AddedPart } from '@/data/api/services/cart';
import { GRADIX_MODAL } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { setCartData, setCartItem } from '@/data/store/cart';
import { showToast } from '@/data/toast';
import type { PartItem, PartsCategory } from '@/data/types';

import { cartRowOf } from './marks';

const INACTIVE = 'Account is inactive!';

/** A part that the cart can't hold beside what is in it. */
type Conflict = { part: PartItem; answer: AddedPart; cartItemID: number };

/**
 * Puts parts into the cart.
 *
 *     const cart = useAddToCart(category);
 *     <Screen overlay={cart.overlay}><PartRow part={part} onAdd={cart.add} /></Screen>
 *
 * `more` is sent along with each part.
 */
export function useAddToCart(category: PartsCategory | undefined, more?: object) {
  const strings = useStrings();
  const localName = useLocalName();
  const [isBusy, setBusy] = useState(false);
  const [isAdded, setAdded] = useState(false);
  const [isInactive, setInactive] = useState(false);
  const [conflict, setConflict] = useState<Conflict>();

  // Catches a failure of the request, so setBusy(false) is still reached and callers can go on
  // after it without a try of their own.
  async function run(request: () => Promise<void>) {
    setBusy(true);
    try {
      await request();
    } catch {
      showToast(strings.SOMETHING_WENT_WRONG);
    }
    setBusy(false);
  }

  async function send(part: PartItem) {
    // Read from the store at the press, not through a hook, so the request carries the car
    // selected at that moment.
    const { selectedCar } = store.getState().parts;
    const answer = await addToCart({
      ...part,
      CategoryID: category?.MainCategoryID,
      GarageID: selectedCar?.GarageID,
      SeriesID: selectedCar?.SeriesID,
      ...more,
    });
    const { MessageEn, MessageAr, CartItemID } = answer ?? {};
    // The order matters: an inactive account may come without a CartItemID and would otherwise end
    // as a plain toast. { CartItemID: 5 } adds the row, an id together with a MessageEn opens the
    // clash dialog, and a message without an id is a rejection.
    if (MessageEn === INACTIVE) setInactive(true);
    // Rejected, say because it sold out meanwhile.
    else if (!answer || !CartItemID)
      showToast(localName(MessageAr, MessageEn) || strings.SOMETHING_WENT_WRONG);
    else if (MessageEn) setConflict({ part, answer, cartItemID: CartItemID });
    else {
      store.dispatch(setCartItem(cartRowOf(part, CartItemID)));
      setAdded(true);
    }
  }

  function add(part: PartItem) {
    if (!isSignedIn()) askToSignIn({ name: 'PartsMainCategories' });
    else if (part.CartItemID) showToast(strings.ITEM_EXIST);
    else void run(() => send(part));
  }

  async function clearFor({ part, cartItemID }: Conflict) {
    await run(async () => {
      // The id came with the clash, and becomes the id of the only row left once the server has
      // cleared the rest. A falsy answer leaves the local cart as it was.
      if (!(await removeFromCart(cartItemID, true))) return;
      store.dispatch(setCartData([cartRowOf(part, cartItemID)]));
      setAdded(true);
    });
    setConflict(undefined);
  }

  function viewCart() {
    setConflict(undefined);
    navigate('CartListing');
  }

  const overlay = (
    <>
      {isAdded && (
        <Toast
          type={TOAST_TYPES.ADDED}
          message={strings.ADDED_CART_SUCCESSFULLY}
          duration={2000}
          onHide={() => setAdded(false)}
        />
      )}
      <GradixWarningModal
        isVisible={isInactive}
        warningID={GRADIX_MODAL.ACCOUNT_INACTIVE}
        onClose={() => setInactive(false)}
      />
      <ConfirmationDialog
        isVisible={!!conflict}
        isBusy={isBusy}
        title={strings.WARNING}
        question={localName(conflict?.answer.MessageAr, conflict?.answer.MessageEn) ?? ''}
        confirmLabel={strings.CLEAR_CART}
        onConfirm={() => conflict && void clearFor(conflict)}
        cancelLabel={strings.VIEW_CART}
        onCancel={viewCart}
        onClose={() => setConflict(undefined)}
      />
      <LoadingModal isVisible={isBusy && !conflict} />
    </>
  );
  return { add, overlay };
}
