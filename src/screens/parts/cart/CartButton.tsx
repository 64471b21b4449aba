/*
 * Renders a single button whose label and state follow the cart in the store.
 */
import { useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon } from '@/components/icons';
import { COLORS } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';

/** Below a list of parts: shows the cart's count and opens it. */
export function CartButton() {
  const strings = useStrings();
  // Counts rows, not pieces: one row with a quantity of 3 shows as 1. With no rows the button is
  // disabled.
  const rows = useAppSelector((state) => state.cart.cartItems.length);
  return (
    <AppButton
      kind="secondary"
      icon={<Icon name="cart" size={20} color={COLORS.WHITE} />}
      label={`${rows} ${strings.ITEM_TEXT}`}
      disabled={!rows}
      onPress={() => navigate('CartListing')}
    />
  );
}
