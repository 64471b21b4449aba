/*
 * Shows the parts that the previous screen passed in the route, under the bar of the selected car.
 * The parts go through useMarkedParts before PartList draws them, and a press on one goes to
 * cart.add. The cart button appears only with IsShowCart, the popup only with PartPopup.
 */
import { useStrings } from '@/components/base';
import { SelectedCarBar } from '@/components/garage/SelectedCarBar';
import { Screen } from '@/components/layout/Screen';
import type { ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';

import { CartButton } from '../cart/CartButton';
import { useMarkedParts } from '../cart/marks';
import { useAddToCart } from '../cart/useAddToCart';
import { PartList } from '../row/PartList';
import { PartPopupDialog } from '../row/PartPopupDialog';

/** What the chosen body parts cost. */
export function BodyPartsListingScreen({ route }: ScreenProps<'BodyPartsListing'>) {
  const { parts, MainCategory, IsShowCart, PartPopup } = route.params ?? {};
  const strings = useStrings();
  const MVSeriesID = useAppSelector((state) => state.PartsReducer.SelectedCar?.MVSeriesID);
  // The series of the selected car goes along with the category; it is undefined while no car is
  // selected.
  const cart = useAddToCart(MainCategory, { MVSeriesID });
  return (
    <Screen
      isArrow
      title={strings.BODY_PARTS}
      isScrolling={false}
      footer={IsShowCart && <CartButton />}
      overlay={
        <>
          {PartPopup && <PartPopupDialog data={PartPopup} />}
          {cart.overlay}
        </>
      }
    >
      <SelectedCarBar disabled />
      <PartList
        parts={useMarkedParts(parts)}
        keyOf={(part) => part.AutomotivePartID}
        handleAddToCart={cart.add}
        IsShowCart={IsShowCart}
        isShowMore={false}
      />
    </Screen>
  );
}
