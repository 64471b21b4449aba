/*
 * Lists the tyres held in the store and lets the user add them to the cart. The route carries no
 * tyres, just the category for useAddToCart, the cart flag and an optional popup.
 */
import { useStrings } from '@/components/base';
import { Screen } from '@/components/layout/Screen';
import type { ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';

import { CartButton } from '../cart/CartButton';
import { useMarkedParts } from '../cart/marks';
import { useAddToCart } from '../cart/useAddToCart';
import { PartList } from '../row/PartList';
import { PartPopupDialog } from '../row/PartPopupDialog';

/** The tyres that the search for a size found. */
export function TyresListingScreen({ route }: ScreenProps<'TyresListing'>) {
  const { category, IsShowCart, PartPopup } = route.params ?? {};
  const strings = useStrings();
  // The selector reads TyreParts live, so a new search result in the store redraws this list;
  // useMarkedParts then prepares it for PartList.
  const tyres = useMarkedParts(useAppSelector((state) => state.PartsReducer.TyreParts));
  const cart = useAddToCart(category);
  return (
    <Screen
      isArrow
      title={strings.TYRES_LIST}
      isScrolling={false}
      footer={IsShowCart && <CartButton />}
      overlay={
        <>
          {PartPopup && <PartPopupDialog data={PartPopup} />}
          {cart.overlay}
        </>
      }
    >
      <PartList parts={tyres} handleAddToCart={cart.add} IsShowCart={IsShowCart} />
    </Screen>
  );
}
