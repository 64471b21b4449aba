/*
 * Lists the parts of the selected car, with a strip of families to narrow them. Parts come from
 * the store, get their cart row ids from useMarkedParts, then pass through familiesOf and partsOf
 * before PartList shows them. The same marks let cart.add turn down a part that is already in the
 * cart. Loading, a missing car and a failure each replace the list, tested in that order.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { createStyles, useFrame, useStrings } from '@/components/base';
import { SelectedCarBar } from '@/components/garage/SelectedCarBar';
import { FailedPage } from '@/components/layout/FailedPage';
import { Screen } from '@/components/layout/Screen';
import { SideStrip } from '@/components/layout/SideStrip';
import { ListNotice } from '@/components/lists/ListNotice';
import { loadGarage } from '@/data/api/services/loadGarage';
import { getCarParts } from '@/data/api/services/parts';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { grw, STATIC_SCREEN_ID } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';

import { CartButton } from '../cart/CartButton';
import { useMarkedParts } from '../cart/marks';
import { useAddToCart } from '../cart/useAddToCart';
import { PartsCategoryCard } from '../PartsCategoryCard';
import { LoadingParts } from '../row/LoadingParts';
import { PartList } from '../row/PartList';
import { familiesOf, partsOf } from './families';

/** The parts that fit the selected car. */
export function PartsListingScreen({ route }: ScreenProps<'PartsListing'>) {
  const { headerName, category, IsShowCart } = route.params ?? {};
  const styles = useStyles();
  const strings = useStrings();
  const { isLow } = useFrame();
  const { carParts, PartCategories = [], selectedCar } = useAppSelector((state) => state.parts);
  const parts = useMarkedParts(carParts);
  const cart = useAddToCart(category);
  const [chosen, setChosen] = useState<{ series?: number; family: number }>({ family: 0 });

  // Also the strip's key, so another series mounts a fresh one.
  const series = selectedCar?.ZorvikSeriesID;
  // The key is the car's series, or 'garage' while there is no car. Once a car is selected the key
  // changes, and the request under the new key is getCarParts. Neither result is used here, as the
  // parts are read from the store.
  const { isLoading, hasFailed, retry } = useAnswerFor(
    selectedCar ? `${series}` : 'garage',
    // Opened by a notification, the garage may not be loaded yet: its first car is then selected.
    async () => void (await (selectedCar ? getCarParts() : loadGarage(STATIC_SCREEN_ID.PARTS))),
  );
  // A choice is stored with its series and counts for that series alone, so no effect has to reset
  // it. With family 3 chosen under series 12, a switch to series 15 falls back to 0, and going
  // back to 12 finds 3 again.
  const choose = (family: number) => setChosen({ series, family });
  const families = familiesOf(parts, PartCategories, chosen.series === series ? chosen.family : 0);

  // In landscape it scrolls away with the parts.
  const strip =
    families.length > 0 ? (
      <SideStrip
        key={series}
        style={[styles.strip, isLow && styles.inList]}
        contentContainerStyle={styles.families}
      >
        {families.map((family) => (
          <PartsCategoryCard
            key={family.CategoryID}
            category={family}
            onPress={() => choose(family.CategoryID)}
            style={styles.family}
          />
        ))}
      </SideStrip>
    ) : null;

  return (
    <Screen
      isArrow
      hasCart
      title={headerName ?? strings.PARTS}
      isScrolling={false}
      footer={<CartButton />}
      overlay={cart.overlay}
    >
      <View style={styles.car}>
        <SelectedCarBar />
      </View>
      {isLoading ? (
        <LoadingParts />
      ) : !selectedCar ? (
        <ListNotice icon="car" text={strings.PLEASE_ADD_CAR} />
      ) : hasFailed ? (
        <FailedPage onRetry={retry} />
      ) : (
        <>
          {!isLow && strip}
          <PartList
            header={isLow ? strip : null}
            parts={partsOf(parts, families)}
            onAdd={cart.add}
            IsShowCart={IsShowCart}
            onRefresh={() => choose(0)}
          />
        </>
      )}
    </Screen>
  );
}

/**
 * The margin of -16 in inList and the padding of 16 in families cancel out: in landscape the strip
 * reaches past the list's header on both sides while its first card stays in line.
 */
const useStyles = createStyles(() => ({
  car: { paddingVertical: grw(8) },
  strip: { flexGrow: 0, flexShrink: 0 },
  inList: { marginHorizontal: -grw(16) },
  families: { gap: grw(10), paddingHorizontal: grw(16) },
  family: { width: grw(96), minHeight: grw(84) },
}));
