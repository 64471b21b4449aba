/*
 * Shows the priced body parts that the previous screen passed along in the route, using the shared
 * sale screen. It requests nothing itself.
 */
import { View } from 'react-native';

import { useStrings } from '@/components/base';
import { SelectedCarBar } from '@/components/garage/SelectedCarBar';
import { grw } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';

import { PartsForSale } from '../PartsForSale';

/** What the chosen body parts cost. */
export function BodyPartsListingScreen({ route }: ScreenProps<'BodyPartsListing'>) {
  // Without route params each of these is undefined, and the screen still renders.
  const { parts, MainCategory, IsShowCart, PartPopup } = route.params ?? {};
  const strings = useStrings();
  // Comes from the store, not from the route, and is sent with each part added to the cart, so it
  // follows the car selected at that moment. With no car it is undefined.
  const MVSeriesID = useAppSelector((state) => state.parts.selectedCar?.MVSeriesID);
  return (
    <PartsForSale
      title={strings.BODY_PARTS}
      parts={parts}
      category={MainCategory}
      IsShowCart={IsShowCart}
      PartPopup={PartPopup}
      more={{ MVSeriesID }}
      keyOf={(part) => part.AutomotivePartID}
      hasDetails={false}
    >
      <View style={{ paddingTop: grw(8) }}>
        <SelectedCarBar disabled />
      </View>
    </PartsForSale>
  );
}
