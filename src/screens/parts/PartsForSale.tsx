/*
 * Joins a list of parts with the cart: it lays out the screen, marks the parts, and passes presses
 * on a part's add button to the cart hook. The response's terms decide whether the cart button and
 * the popup appear. What the caller puts in as children stands between the title and the list.
 */
import type { ComponentProps, ReactNode } from 'react';

import { Screen } from '@/components/layout/Screen';
import type { SaleTerms } from '@/data/api/services/parts';
import type { PartItem, PartsCategory } from '@/data/types';

import { CartButton } from './cart/CartButton';
import { useMarkedParts } from './cart/marks';
import { useAddToCart } from './cart/useAddToCart';
import { PartList } from './row/PartList';
import { PartPopupDialog } from './row/PartPopupDialog';

type Props = SaleTerms &
  Pick<ComponentProps<typeof PartList>, 'keyOf' | 'hasDetails'> & {
    title: string;
    /**
     * May be undefined; it is passed on as it is to the hook that marks parts.
     */
    parts: PartItem[] | undefined;
    category?: PartsCategory;
    /** Sent along with each part that goes into the cart. */
    more?: object;
    /** Above the list. */
    children?: ReactNode;
  };

/** A list of parts from a response, sold on that response's terms. */
export function PartsForSale(props: Props) {
  // The rest, with keyOf and hasDetails in it, goes to the list. IsShowCart is taken out for the
  // footer, so it has to be handed to the list again.
  const { title, parts, category, more, children, IsShowCart, PartPopup, ...list } = props;
  const cart = useAddToCart(category, more);
  return (
    <Screen
      isArrow
      title={title}
      isScrolling={false}
      footer={IsShowCart && <CartButton />}
      overlay={
        <>
          {PartPopup && <PartPopupDialog popup={PartPopup} />}
          {cart.overlay}
        </>
      }
    >
      {children}
      <PartList {...list} parts={useMarkedParts(parts)} onAdd={cart.add} IsShowCart={IsShowCart} />
    </Screen>
  );
}
