/*
 * Collects the car, package and time of an inspection and sends them as a new booking or as a
 * change. `GradixBookingModal` waits for the lists, then mounts `BookingForm`, which holds the
 * values in `useForm`. The car price and the free slots are derived from that form, and the
 * resulting price is both shown and sent. After an answer, `onSaved` lets the parent reload its
 * list, while closing is a separate step.
 */
import { View } from 'react-native';

import { createStyles, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { ListField } from '@/components/forms/ListField';
import { savedPhone } from '@/components/forms/phone';
import { useFollowed } from '@/components/forms/useFollowed';
import { optional, useForm, type Need } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { NotesInput } from '@/components/inputs/NotesInput';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { inspectedMakes, modelsOf } from '@/components/inspections/cars';
import { useSlots } from '@/components/inspections/useSlots';
import { VisitFields } from '@/components/inspections/VisitFields';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { PageScroll } from '@/components/layout/PageScroll';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { VehicleFields } from '@/components/vehicle/VehicleFields';
import { hadNoEffect } from '@/data/api/answers';
import type { OnceResult } from '@/data/api/sendOnce';
import { bookInspection, updateInspection } from '@/data/api/services/inspections';
import { tellEarlierBooking } from '@/data/api/tellEarlier';
import { COLORS, grw, PICKER_ID, ROLE_IDS } from '@/data/constants';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';
import { useStartLists } from '@/data/store/useStartLists';
import { missingFieldsToast, showToast } from '@/data/toast';
import type { AppointmentMeta, InspectionAppointment } from '@/data/types';
import { displayName } from '@/data/utils/savedLogin';
import { isFlagSet } from '@/data/utils/values';

import {
  bookingOf,
  bookingRequest,
  branchesOf,
  checkBooking,
  followBooking,
  isAsAgreed,
  isChange,
  newBooking,
  type Booking,
} from './booking';
import { agreedPrice, packagePrice } from './price';
import { PriceRow } from './PriceRow';
import { useCarPrice } from './useCarPrice';

type Props = {
  /**
   * Serves two purposes: the answer fills the pickers, and the loading state is passed on as
   * `metaNeed`, one of the things the form needs before sending.
   */
  meta: Need<Booking> & { answer?: AppointmentMeta };
  /** To change, or to book again. */
  appointment?: InspectionAppointment;
  /** Chosen at first for a new booking. */
  packageID?: number;
  /** The workshop's: it names the discount. */
  profile: Need<Booking> & { isRetried: boolean; answer?: { AppointmentDiscPercentage?: number | null } };
  onClose: () => void;
  /** Called once the booking is saved or may be, even if the dialog was closed meanwhile. */
  onSaved: () => void;
  /** Leads from the dialog to the saved appointment. */
  showSaved: () => void;
};

/** Books an inspection, changes a booked one or books an earlier one again. */
export function GradixBookingModal({ meta, ...props }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // The form computes its initial values from the booking data and the fuel types, so it is
  // mounted only when `meta.answer` is there and these lists have stopped loading. Until then the
  // dialog shows a spinner, or a retry if the booking data failed. The frame does not scroll,
  // because the form brings its own scroll area.
  const lists = useStartLists();
  return (
    <ModalFrame
      isVisible
      onClose={props.onClose}
      closeOnBackdrop={false}
      isScrollable={false}
      title={strings.BREVANE_BOOK_AN_APPOINTMENT}
    >
      {meta.answer && !lists.isLoading ? (
        <BookingForm {...props} metaNeed={meta} meta={meta.answer} />
      ) : (
        <View style={styles.waiting}>
          {meta.hasFailed ? <FailedNotice onRetry={meta.retry} /> : <LoadingIndicator size="large" />}
        </View>
      )}
    </ModalFrame>
  );
}

function BookingForm({
  metaNeed,
  meta,
  appointment,
  packageID,
  profile,
  onClose,
  onSaved,
  showSaved,
}: Omit<Props, 'meta'> & { metaNeed: Need<Booking>; meta: AppointmentMeta }) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const { years, fuelTypes } = useAppSelector((state) => state.meta);
  const user = useAppSelector((state) => state.login.loginUser) ?? {};
  // False for an earlier appointment that is booked again: it fills the form like a change but is
  // sent as a new booking.
  const isChanging = isChange(appointment);

  // `needs` and `send` refer to `car`, `times` and `price`, which are declared further down and
  // themselves depend on this form. That works only because they are functions called later;
  // reading those constants while `useForm` is being set up would throw.
  const form = useForm({
    initial: () =>
      appointment ? bookingOf(appointment, meta, fuelTypes) : newBooking(user, meta, packageID),
    check: (values) => checkBooking(values, appointment),
    follow: followBooking,
    eager: ['slot'],
    onErrors: missingFieldsToast,
    needs: (): Need[] => [metaNeed, optional(profile), optional(car), times],
    async send(values, _, formID) {
      // Checked again at sending, since the session may have ended while the form was open.
      if (!isSignedIn()) return askToSignIn({ name: 'Here' });
      const request = bookingRequest(values, { user, price, isArabic, appointment });
      // Only a new booking carries `formID`, and the answer may then say through `isEarlier` that
      // a booking had already been made.
      const { data, error, isEarlier }: OnceResult<Partial<InspectionAppointment>> = isChanging
        ? await updateInspection(request)
        : await bookInspection(request, formID);
      if (error) {
        showToast(error.response?.data?.Message ?? strings.CHECK_YOUR_INTERNET);
        // The slot may have been taken meanwhile. Without a refusal, perhaps by this very booking.
        if (hadNoEffect(error)) times.retry();
        else onSaved();
        // Ends without the closing function, so the dialog and its values stay for another try.
        return;
      }
      // Runs before the check for an earlier booking, because in both cases an appointment exists
      // that the parent's list should show.
      onSaved();
      if (isEarlier) return tellEarlierBooking(data?.AppointmentDate, data?.AppointmentTime);
      showToast(
        isChanging
          ? strings.UPDATED_SUCCESSFULLY
          : `${strings.APPOINTMENT_SAVED_TOAST} ${data?.AppointmentID ?? ''}`.trim(),
      );
      // Closing and the change of tab are returned to the form as a function and not done here, so
      // the refresh and the toast do not depend on them.
      return () => {
        onClose();
        showSaved();
      };
    },
  });
  // An existing appointment passes no name, so the account's name is followed only for a booking
  // that starts empty.
  useFollowed<Booking>(form, appointment ? {} : { name: displayName(user) }, { user });
  const { values } = form;
  // The models come from the booking data for the chosen make, so a change of make also changes
  // what can be picked here.
  const lists = useVehicleLists(values, { models: modelsOf(meta, values.make?.MakeID), isOfYear: true });
  const car = useCarPrice(form, fuelTypes ?? []);
  const times = useSlots(form, appointment?.AppointmentSlotID);

  const isBuyer = isFlagSet(appointment?.IsBuyer);
  // The agreed price holds as long as `isAsAgreed` accepts the values; if it does not, or there is
  // no such price, the price is worked out from the package and the car. A buyer gets the discount
  // from the booking data, others get the workshop's.
  const price =
    (isAsAgreed(values, appointment) && agreedPrice(appointment)) ||
    packagePrice(
      values.package,
      car.price,
      isBuyer ? meta.BuyerDiscPercentage : profile.answer?.AppointmentDiscPercentage,
    );
  // Only displayed: the number comes from the account and its input is disabled, so it is not
  // among the form's values.
  const phone = savedPhone(user.PhoneNumber);

  // The foot stands outside the scroll area, so the button stays in view. The price row appears
  // only for individuals, and only once a fuel type is chosen and the car's price is no longer
  // loading; for other roles the price is still part of the request.
  return (
    <>
      <PageScroll nestedScrollEnabled style={styles.scroll}>
        <View style={styles.fields}>
          <TextField kind="name" label={strings.NAME} {...form.field('name')} />
          <PhoneNumberInput disabled country={phone.country} value={phone.number} />
          <SectionTitle icon="car" text={strings.VEHICLE_INFORMATION} isAi={false} />
          <VehicleFields
            value={values}
            onChange={form.set}
            makes={inspectedMakes(meta)}
            years={years}
            lists={lists}
            mark={form.mark}
          />
          <ListField
            {...form.mark('fuelType')}
            label={strings.FUEL_TYPE}
            kind={PICKER_ID.FUEL_TYPE}
            options={car.fuelTypes}
            names={[values.fuelType?.TypeArabicName, values.fuelType?.TypeName]}
            disabled={!values.model || car.isLoading}
            icon={car.isLoading && <LoadingIndicator size="small" color={COLORS.PRIMARY} />}
            onChoose={(fuelType) => form.set({ fuelType })}
          />
          <ListField
            {...form.mark('package')}
            label={strings.PACKAGES}
            kind={PICKER_ID.PACKAGES}
            options={meta.Packages}
            names={[values.package?.PackageArabicName, values.package?.PackageName]}
            onChoose={(chosen) => form.set({ package: chosen })}
          />
          <SectionTitle icon="calendar" text={strings.DATE_TIME} isAi={false} />
          <VisitFields form={form} branches={branchesOf(meta)} times={times} isLocked={isChanging} />
          <NotesInput label={strings.NOTES} {...form.field('notes')} />
        </View>
      </PageScroll>
      <View style={styles.foot}>
        {Number(user.RoleID) === ROLE_IDS.INDIVIDUAL && !!values.fuelType && !car.isLoading && (
          <PriceRow price={price} />
        )}
        <AppButton
          kind="main"
          label={isChanging ? strings.UPDATE : strings.BOOK_NOW}
          isBusy={form.isBusy}
          onPress={form.submit}
        />
      </View>
    </>
  );
}

/**
 * `scroll` does not grow but may shrink: a short form keeps its own height, and a long one gives
 * way to the foot and scrolls.
 */
const useStyles = createStyles(() => ({
  waiting: { minHeight: grw(220), justifyContent: 'center' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  fields: { paddingHorizontal: grw(16), paddingBottom: grw(8) },
  foot: {
    gap: grw(10),
    padding: grw(16),
    borderTopWidth: 1,
    borderColor: COLORS.LINE,
  },
}));
