/*
 * Shows the tyres held in the store as parts for sale. Only the category, cart flag and popup
 * travel by route, so the list follows the store if it changes while the screen is open.
 */
import { useStrings } from '@/components/base';
import type { ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';

import { PartsForSale } from '../PartsForSale';

/** The tyres that the search for a size found. */
export function TyresListingScreen({ route }: ScreenProps<'TyresListing'>) {
  const { category, IsShowCart, PartPopup } = route.params ?? {};
  const strings = useStrings();
  const tyres = useAppSelector((state) => state.parts.tyreParts);
  return (
    <PartsForSale
      title={strings.TYRES_LIST}
      parts={tyres}
      category={category}
      IsShowCart={IsShowCart}
      PartPopup={PartPopup}
    />
  );
}
