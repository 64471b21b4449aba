/*
 * Shows one of three things in a single dialog: the list of cars, the booking form, or a waiting
 * state. Choosing a car or adding a new one stores the choice and leaves the list; the form can
 * lead back to it. The form appears only when both the centre's profile and the start lists are
 * there, since it takes its first values from them.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { DashedAddButton } from '@/components/buttons/DashedAddButton';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { OutlinePicture, Outlines } from '@/components/lists/Outlines';
import { PagedList } from '@/components/lists/PagedList';
import type { usePagedItems } from '@/components/lists/usePagedSearch';
import { COLORS, grw } from '@/data/constants';
import { useStartLists } from '@/data/store/useStartLists';

import { BrevaneMiniCarCard } from '../cars/BrevaneMiniCarCard';
import type { BrevaneVehicle, WorkshopProfile } from '../records';
import type { Opening } from './booking';
import { BrevaneAppointmentForm, type AppointmentFormProps } from './BrevaneAppointmentForm';

/**
 * `isNewCar` only skips the list at the start; the form itself knows a new car by the absence of
 * `car`.
 */
export type Booking = Opening & {
  /** A car that the centre doesn't know yet. */
  isNewCar?: boolean;
};

type Props = Booking &
  Pick<AppointmentFormProps, 'onClose' | 'onSaved' | 'showSaved'> & {
    /**
     * The list belongs to the caller, so its loaded pages don't depend on which view the popup
     * shows.
     */
    cars: ReturnType<typeof usePagedItems<BrevaneVehicle>>;
    centre: { answer?: WorkshopProfile; hasFailed?: boolean; retry: () => void };
  };

/** Every booking of a service: first the car, unless it is settled, then the form. */
export function BrevaneCarSelectPopup({ isNewCar, cars, centre, appointment, ...props }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const lists = useStartLists();
  // The prop gives only the first value. Later choices live here, and a changed prop is not taken
  // over.
  const [car, setCar] = useState(props.car);
  // An appointment skips the list even without a car, because it describes its vehicle itself.
  const [isChoosing, setChoosing] = useState(!isNewCar && !car && !appointment);

  // Called without a car by the button for a new one. `car` is then undefined, and `startBooking`
  // turns that into `isNewCar: true`.
  function book(chosen?: BrevaneVehicle) {
    setCar(chosen);
    setChoosing(false);
  }

  // Going back to the list takes the form off the screen, so the next choice mounts it afresh and
  // `startBooking` runs for the newly chosen car. A profile that has arrived takes precedence over
  // `hasFailed`.
  return (
    <ModalFrame
      isVisible
      onClose={props.onClose}
      isScrollable={false}
      title={strings.BREVANE_BOOK_AN_APPOINTMENT}
      cardStyle={isChoosing && styles.high}
    >
      {isChoosing ? (
        <>
          <AppText size={14} align="center" color={COLORS.GRAY}>
            {strings.SELECT_CAR}
          </AppText>
          <DashedAddButton label={strings.ADD_NEW_CAR} onPress={() => book()} style={styles.add} />
          <PagedList
            isNarrow
            search={cars}
            items={cars.items}
            keyOf={({ VehicleID }) => VehicleID}
            renderCard={(item) => <BrevaneMiniCarCard car={item} onPress={() => book(item)} />}
            outline={
              <Outlines>
                <OutlinePicture height={grw(88)} />
              </Outlines>
            }
          />
        </>
      ) : centre.answer && !lists.isLoading ? (
        <BrevaneAppointmentForm
          {...props}
          car={car}
          appointment={appointment}
          centre={centre.answer}
          showSelect={() => setChoosing(true)}
        />
      ) : (
        <View style={styles.waiting}>
          {centre.hasFailed ? <FailedNotice onRetry={centre.retry} /> : <LoadingIndicator size="large" />}
        </View>
      )}
    </ModalFrame>
  );
}

/**
 * The list gets the full height, while the waiting state has a minimum height so that the dialog
 * doesn't collapse around the indicator.
 */
const useStyles = createStyles(() => ({
  high: { height: '100%' },
  add: { marginHorizontal: grw(16) },
  waiting: { minHeight: grw(220), justifyContent: 'center' },
}));
