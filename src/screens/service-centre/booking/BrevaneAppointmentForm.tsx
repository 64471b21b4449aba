/*
 * Puts together one booking form for a known car, a typed car or an existing appointment. The
 * starting values come from `startBooking`, each choice runs through `followBooking`, and
 * `checkBooking` decides what is still wrong. The vehicle lists, fuels and times are hooks that
 * read and write the same form state, so a choice in one field can change what another offers. On
 * submit, `bookingRequest` turns the values into one request, which goes out as a new booking or
 * as an update. After a success the parent is told first, and the function that closes the form is
 * handed back last.
 */
import { View } from 'react-native';

import { createStyles, Row, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { DashedAddButton } from '@/components/buttons/DashedAddButton';
import { useFollowed } from '@/components/forms/useFollowed';
import { optional, useForm, type Need } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { NotesInput } from '@/components/inputs/NotesInput';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { PageScroll } from '@/components/layout/PageScroll';
import { AboutSection } from '@/components/profile/AboutSection';
import { hadNoEffect } from '@/data/api/answers';
import type { OnceResult } from '@/data/api/sendOnce';
import { tellEarlierBooking } from '@/data/api/tellEarlier';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import { missingFieldsToast, showToast } from '@/data/toast';

import { BrevaneMiniCarCard } from '../cars/BrevaneMiniCarCard';
import type { BrevaneAppointment, BrevaneVehicle, WorkshopProfile } from '../records';
import { saveAppointment, updateAppointment } from '../requests';
import {
  bookingRequest,
  checkBooking,
  customerOf,
  followBooking,
  innerMessage,
  isChange,
  startBooking,
  type Opening,
  type ServiceBooking,
} from './booking';
import { NewCarFields, NewCarNumbers } from './NewCarFields';
import { ServiceFields, TimeFields } from './ServiceFields';
import { useBuiltFuels } from '@/components/vehicle/useBuiltFuels';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { useBookedModel } from './useBookedModel';
import { useServiceSlots } from './useServiceSlots';

/**
 * The car and the appointment lie flat beside the callbacks. The component gathers them again with
 * a rest pattern, so a prop added here must also be named there, or it ends up inside `opening`.
 */
export type AppointmentFormProps = Opening & {
  centre: WorkshopProfile;
  onClose: () => void;
  /** Back to the list of cars. */
  showSelect: () => void;
  /** Gets the centre's car that was booked; none for a car that was typed in. */
  onSaved: (car?: BrevaneVehicle) => void;
  /** Leads from the dialog to the saved appointment. */
  showSaved: () => void;
};

/** Books a service, moves a booked one or books an earlier one again. */
export function BrevaneAppointmentForm({
  centre,
  onClose,
  showSelect,
  onSaved,
  showSaved,
  ...opening
}: AppointmentFormProps) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const { car, appointment } = opening;
  const { makesData, fuelTypes = [] } = useAppSelector((state) => state.meta);
  // Without a logged-in user the empty object still lets `customerOf` run, and the name becomes an
  // empty text that `checkBooking` reports as missing.
  const user = useAppSelector((state) => state.login.loginUser) ?? {};
  // False for a new booking and also for a cancelled appointment, so both are sent by
  // `saveAppointment`.
  const isChanging = isChange(appointment);
  const { WorkshopServiceTypes: serviceTypes, WorkShopID: workshopID } = centre;

  // `fuels` and `times` are built further down from this very form. The options may therefore
  // mention them only inside functions that run later; reading them directly here would throw, as
  // they aren't initialised yet.
  const form = useForm({
    // The lists are needed right at the start, because an appointment brings only IDs for its
    // make, fuel and service. With empty lists these fields would begin as null.
    initial: () => startBooking(opening, user, { makes: makesData, fuelTypes, serviceTypes }),
    // The appointment goes along so that its own time, which counts as taken, is still accepted.
    check: (values) => checkBooking(values, appointment),
    follow: (change, before) => followBooking(change, before, serviceTypes),
    eager: ['vin', 'slot', 'phone'],
    onErrors: missingFieldsToast,
    needs: (): Need[] => [optional(fuels), times],
    async send(values, _, formID) {
      const request = bookingRequest(values, { ...opening, user, workshopID, isArabic });
      // Only a new booking is sent with the form's ID and the user; an update names its
      // appointment in the request itself.
      const { data, error, isEarlier }: OnceResult<BrevaneAppointment> = isChanging
        ? await updateAppointment(request)
        : await saveAppointment(request, user, formID);
      if (error) {
        const message = error.response?.data?.Message;
        // The inner text wins, then the message as it came, then the general text. A message of
        // `{"Message":"Closed"}` shows "Closed", and a plain "Closed" gets there through the
        // second step.
        showToast(innerMessage(message) || message || strings.SOMETHING_WENT_WRONG);
        // The slot may have been taken meanwhile. Without a refusal, perhaps by this very booking.
        if (hadNoEffect(error)) times.retry();
        return;
      }
      // Runs before the check for an earlier booking, so the parent hears of that one too. `car`
      // stays set when the user turns to typing in a new car, which is why `isNewCar` decides here
      // and not the prop.
      onSaved(values.isNewCar ? undefined : car);
      // The date and time come from the response, not from the form, as the booking that exists
      // may differ from what is filled in now.
      if (isEarlier) return tellEarlierBooking(data?.AppointmentDateTime, data?.AppointmentTime);
      showToast(isChanging ? strings.UPDATED_SUCCESSFULLY : strings.APPOINTMENT_CREATED_SUCCESSFULLY);
      // Closes the form before leading on to the saved appointment.
      return () => {
        onClose();
        showSaved();
      };
    },
  });
  // An appointment keeps the name and phone it was booked with, so no details of the account are
  // offered for it.
  useFollowed<ServiceBooking>(form, appointment ? {} : customerOf(user), { user });
  const { values, set } = form;
  const lists = useVehicleLists(values);
  // The order matters: the lists follow from the values, `useBookedModel` looks up the group in
  // them, and the fuels are told whether that group is still to come.
  const fuels = useBuiltFuels(form, fuelTypes, useBookedModel(form, lists));
  // The booked slot's ID is needed because `startBooking` leaves the slot empty, and an
  // appointment holds no more of it than this ID.
  const times = useServiceSlots(form, appointment?.AppointmentSlotID);

  // The button for a new car sets the fuel to null, and `followBooking` answers this by clearing
  // the service, the day and the slot. What was picked for the known car thus doesn't carry over
  // to the typed one.
  return (
    <>
      <PageScroll nestedScrollEnabled style={styles.scroll}>
        <View style={styles.sections}>
          {!values.isNewCar && (
            <DashedAddButton
              label={strings.ADD_NEW_CAR}
              style={styles.add}
              onPress={() => set({ isNewCar: true, fuelType: null, notes: '' })}
            />
          )}
          <AboutSection title={strings.VEHICLE_INFORMATION}>
            <View>
              {values.isNewCar ? (
                <NewCarFields form={form} lists={lists} />
              ) : (
                car && (
                  <View style={styles.car}>
                    <BrevaneMiniCarCard car={car} canChange onChange={showSelect} />
                  </View>
                )
              )}
              <ServiceFields form={form} fuels={fuels} services={serviceTypes} />
              {values.isNewCar && <NewCarNumbers form={form} />}
            </View>
          </AboutSection>
          <AboutSection title={strings.DATE_TIME}>
            <View>
              <TimeFields form={form} times={times} />
            </View>
          </AboutSection>
          <AboutSection title={strings.BREVANE_CUSTOMER_INFORMATION}>
            <View>
              <TextField {...form.mark('name')} label={strings.CUSTOMER_NAME} value={values.name} disabled />
              <PhoneNumberInput
                {...form.mark('phone')}
                disabled
                country={values.phone.country}
                value={values.phone.number}
              />
              <NotesInput label={strings.MESSAGE_BREVANE_APPOINT} {...form.field('notes')} />
            </View>
          </AboutSection>
        </View>
      </PageScroll>
      <Row gap={12} style={styles.foot}>
        <AppButton kind="quiet" label={strings.CANCEL} onPress={onClose} style={styles.button} />
        <AppButton
          kind="main"
          label={isChanging ? strings.UPDATE : strings.BOOK}
          isBusy={form.isBusy}
          onPress={form.submit}
          style={styles.button}
        />
      </Row>
    </>
  );
}

/**
 * The scroll area doesn't grow but may shrink, so a short form stays low and a long one scrolls
 * while the buttons below remain visible.
 */
const useStyles = createStyles(() => ({
  scroll: { flexGrow: 0, flexShrink: 1 },
  sections: { gap: grw(20), paddingHorizontal: grw(16), paddingBottom: grw(8) },
  car: { marginBottom: grw(8) },
  add: { marginVertical: 0 },
  foot: { padding: grw(16), borderTopWidth: 1, borderColor: COLORS.LINE },
  button: { flex: 1 },
}));
