/*
 * Lists the user's garage cars and lets them be added, searched with, edited or deleted. The rows
 * are drawn from the store, while the loading and failure state of the first load comes in through
 * the garage prop. Local state holds only what the user is busy with: a pull to refresh, the car
 * in the edit dialog and the car awaiting a confirmed deletion. A deletion goes to the server
 * first and touches the store only after a truthy answer. Choosing to search with a car selects it
 * and then moves to the services tab.
 */
import { useState } from 'react';
import { FlatList, View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { DashedAddButton } from '@/components/buttons/DashedAddButton';
import { AddCarModal } from '@/components/garage/AddCarModal';
import { CarConfirmationDialog } from '@/components/garage/CarConfirmationDialog';
import { FailedPage } from '@/components/layout/FailedPage';
import type { FoldingList } from '@/components/layout/FoldingPage';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { ListNotice } from '@/components/lists/ListNotice';
import { OutlinePicture, Outlines } from '@/components/lists/Outlines';
import { deleteGarageCar, dropGarageCar, getGarageCars, setSelectedCar } from '@/data/api/services/garage';
import { GARAGE_TAB, grw } from '@/data/constants';
import { isSignedIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';
import { showToast } from '@/data/toast';
import type { GarageCar } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import { GarageCarCard } from './GarageCarCard';

type Props = {
  list: FoldingList;
  garage: { isLoading: boolean; hasFailed?: boolean; retry: () => void };
  onChangeTab: (tab: number) => void;
  onAdd: () => void;
};

/** The cars of the garage; one that was only looked up isn't among them. */
export function GarageCarsTab({ list, garage, onChangeTab, onAdd }: Props) {
  // endRoom is taken out because it is no list property; it is added to the bottom padding below.
  // The rest is spread onto the FlatList.
  const { endRoom, ...folding } = list;
  const styles = useStyles();
  const strings = useStrings();
  const all = useAppSelector((state) => state.parts.garageCars);
  // Filtered outside the selector, since a selector that built a new array would make the
  // component render again on every store change.
  const cars = all.filter(({ IsShowGarage }) => isFlagSet(IsShowGarage));
  const [isRefreshing, setRefreshing] = useState(false);
  // Closing only lowers isOpen and keeps the car, so the dialog doesn't lose its content in the
  // same moment.
  const [editing, setEditing] = useState<{ car?: GarageCar; isOpen: boolean }>({ isOpen: false });
  // Empty means nothing is being deleted, a car alone waits for the user's answer, and a car with
  // isBusy has its request under way.
  const [deleting, setDeleting] = useState<{ car?: GarageCar; isBusy?: boolean }>({});

  async function refresh() {
    setRefreshing(true);
    // The failure is caught on the promise itself, so the next line runs either way and the
    // spinner can't stay on. The answer isn't used here.
    await getGarageCars().catch(() => showToast(strings.SOMETHING_WENT_WRONG));
    setRefreshing(false);
  }

  async function remove(car: GarageCar) {
    setDeleting({ car, isBusy: true });
    try {
      const answer = await deleteGarageCar(car.GarageID);
      // A falsy answer just ends the busy state: the car stays in the store and in the dialog
      // state, so the user can confirm again or close.
      if (!answer) return setDeleting({ car });
      // Dropped only now, so that a failed request leaves the row in the list.
      dropGarageCar(car.GarageID);
      setDeleting({});
      showToast(strings.DELETED_SUCCESSFULLY);
    } catch {
      setDeleting({ car });
      showToast(strings.SOMETHING_WENT_WRONG);
    }
  }

  // Runs on each render, but the list shows the result only while there are no cars; a failed
  // reload therefore never hides cars that are already there. Failure is checked first, and the
  // garage is called empty only once nothing is loading.
  function inPlaceOfCars() {
    if (garage.hasFailed) return <FailedPage onRetry={garage.retry} />;
    if (!garage.isLoading) return <ListNotice icon="car" text={strings.GARAGE_IS_EMPTY} />;
    return (
      <Outlines count={2}>
        <OutlinePicture height={grw(140)} />
      </Outlines>
    );
  }
  return (
    <>
      <FlatList
        {...folding}
        data={cars}
        keyExtractor={({ GarageID }) => String(GarageID)}
        scrollEventThrottle={16}
        refreshing={isRefreshing}
        onRefresh={isSignedIn() ? () => void refresh() : undefined}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: grw(24) + endRoom }}
        ListHeaderComponent={
          <>
            <View style={styles.card}>
              <DashedAddButton label={strings.ADD_NEW_CAR} onPress={onAdd} />
            </View>
            {cars.length > 0 && <RefreshButton onRefresh={() => void refresh()} refreshing={isRefreshing} />}
          </>
        }
        ListEmptyComponent={inPlaceOfCars()}
        renderItem={({ item }) => (
          <View style={styles.card}>
            <GarageCarCard
              car={item}
              onSearch={() => {
                // The car is selected before the tab changes, so that the services open for this
                // one and not for an earlier choice.
                setSelectedCar(item);
                onChangeTab(GARAGE_TAB.services);
              }}
              onEdit={() => setEditing({ car: item, isOpen: true })}
              onDelete={() => setDeleting({ car: item })}
            />
          </View>
        )}
      />
      <AddCarModal
        isVisible={editing.isOpen}
        car={editing.car}
        onClose={() => setEditing({ ...editing, isOpen: false })}
      />
      <CarConfirmationDialog
        car={deleting.car}
        isBusy={deleting.isBusy}
        title={strings.DELETE}
        question={strings.DELETE_CAR_CONFIRMATION}
        confirmLabel={strings.DELETE}
        onConfirm={() => deleting.car && void remove(deleting.car)}
        onClose={() => setDeleting({})}
      />
    </>
  );
}

const useStyles = createStyles(() => ({
  card: { paddingHorizontal: grw(16), paddingBottom: grw(12) },
}));
