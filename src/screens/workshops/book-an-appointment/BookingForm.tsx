/*
 * Runs the booking of an inspection from the first field to the saved appointment. One form state
 * holds the booking; times, price series and discounted price are derived from it, while the first
 * values, checks and request body come from `./booking`. The kind of booking, worked out from the
 * user and `isForAd`, decides which fields appear and where a success leads. A promo code is tried
 * while the form is open and reported again once the appointment is saved.
 */
import { useState } from 'react';

import { View } from 'react-native';

import { createStyles, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { InfoModal } from '@/components/dialogs/InfoModal';
import { LoadingModal } from '@/components/dialogs/Loading';
import { useFollowed } from '@/components/forms/useFollowed';
import { optional, useForm, type Need } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { NotesInput } from '@/components/inputs/NotesInput';
import { useSlots } from '@/components/inspections/useSlots';
import { hasSlots } from '@/components/inspections/visit';
import { VisitFields } from '@/components/inspections/VisitFields';
import { Screen } from '@/components/layout/Screen';
import { PhotoSlotGrid } from '@/components/photos/PhotoSlotGrid';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { hadNoEffect, tellRefusal } from '@/data/api/answers';
import { getVehicleSeries } from '@/data/api/services/workshops';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { tellEarlierBooking } from '@/data/api/tellEarlier';
import { grw, INSPECTION_TAB, ROLE_IDS } from '@/data/constants';
import { usePhotoSlots } from '@/data/media/usePhotoSlots';
import { navigate, openInstead } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { showToast } from '@/data/toast';
import type { AppointmentMeta, BookedCar, LoginUser } from '@/data/types';

import {
  bookingKind,
  bookingRequest,
  branchesOf,
  checkBooking,
  firstBooking,
  followBooking,
  isBuyer,
  nameOf,
  PHOTO_TILES,
  type Booking,
} from './booking';
import { BookingSummary } from './BookingSummary';
import { CarFields } from './CarFields';
import { discounted, discountPercent, priceRow } from './price';
import { saveAppointment, verifyPromoCode } from './requests';

type Props = {
  user: LoginUser;
  car: BookedCar;
  isForAd?: boolean;
  /** The requests for `meta` and `hasPromoCodes`, which depend on the user. */
  lists: Need;
  meta: AppointmentMeta;
  hasPromoCodes: boolean;
};

export function BookingForm({ user, car, isForAd, lists, meta, hasPromoCodes }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const kind = bookingKind(user, isForAd);
  // Set by the first failed submit and not reset afterwards.
  const [isTried, setTried] = useState(false);
  // Opens the success dialog, which only a booking for an ad uses; the others leave the form.
  const [isBooked, setBooked] = useState(false);
  const photos = usePhotoSlots({ tiles: PHOTO_TILES, service: 'appointment' });
  // Some of these callbacks use `times`, `series`, `price` and `promoQuery`, which are declared
  // further down. That works only as long as they are called after this render has passed those
  // lines, so keep them as functions. Reading one of these constants directly here would throw.
  const form = useForm<Booking>({
    initial: () => firstBooking(user, kind, car, meta),
    check: (booking) => checkBooking(booking, kind),
    follow: followBooking,
    eager: ['price', 'slot'],
    onErrors() {
      setTried(true);
      // A failed submit also asks for the times again if they had a problem, so the user needn't
      // look for another retry.
      if (times.problem) times.retry();
    },
    needs: (): Need[] => [lists, optional(series), times],
    async send(booking, _, formID) {
      // The session may have ended since the form was opened, so this is tested before anything is
      // sent.
      if (!isSignedIn()) return askToSignIn({ name: 'Here' });
      const { data, error, isEarlier } = await saveAppointment(
        bookingRequest(booking, { user, kind, car, meta, price, isArabic, photos: photos.stored }),
        formID,
      );
      if (error) {
        // The slot may have been taken meanwhile. Without a refusal, perhaps by this very booking.
        if (hadNoEffect(error)) times.retry();
        return tellRefusal(error, strings.SLOT_NOT_AVAILABLE);
      }
      // Returns before the promo code is reported and the success toast appears, as this submit
      // made no new booking.
      if (isEarlier) return tellEarlierBooking(data?.AppointmentDate, data?.AppointmentTime);
      // `applyCode` sent the same query with `IsSaved` false; now that the appointment exists it
      // goes out with true. It isn't waited for, so it can't hold up the end of the booking. The
      // test is against null because a code worth 0 percent was applied as well.
      if (booking.promoPercent !== null) void verifyPromoCode(promoQuery(booking, true));
      showToast(`${strings.APPOINTMENT_SAVED_TOAST} ${data?.AppointmentID ?? ''}`.trim());
      // The last step is given back to the form as a function: the dialog for an ad, or the way
      // out for the others.
      return () => (kind.isForAd ? setBooked(true) : leave(user));
    },
  });
  useFollowed<Booking>(form, { name: nameOf(user, kind) }, { user });
  const { values } = form;
  const times = useSlots(form);

  const { make, model, group, year } = values;
  // Not a boolean but the last value tested, which also lets TypeScript know below that make and
  // model are present. An ad's booking has no price.
  const isPriced = kind.isIndividual && !kind.isForAd && make && model && year;
  // The key joins all that the price depends on, so a change to any part makes a new one. Make 4,
  // model 12 and year 2020 without a group give "4,12,2020,", as `join` writes undefined as
  // nothing.
  const series = useAnswerFor(
    isPriced ? [make.MakeID, model.ModelID, year, group?.GroupName].join() : undefined,
    () => getVehicleSeries(make?.MakeName, year, model?.ModelCode, group?.GroupName),
  );
  const row = priceRow(series.answer?.InspectionPricings, year);
  const percent = discountPercent(meta, isBuyer(car, user), values.promoPercent);
  // Worked out anew on each render, and used by the summary as well as the request, so the price
  // sent comes from the same calculation as the one displayed.
  const price = discounted(row?.PremiumPrice, percent);

  // Code and branch are read from the booking passed in, not from `values`, so the query fits the
  // booking being sent. The series comes from the price row, and is undefined while there is none.
  const promoQuery = ({ promoCode, branch }: Booking, IsSaved: boolean) => ({
    Code: promoCode,
    IsSaved,
    UserID: user.UserID,
    UserTypeID: user.RoleID,
    Language: isArabic ? ('ar' as const) : ('en' as const),
    BranchID: branch?.BranchID,
    SeriesID: row?.SerialNumber,
  });

  // A code needs a price to act on. While the series loads the user is asked to wait, and a price
  // that is missing or 0 ends the attempt before any request.
  function applyCode() {
    if (series.isLoading) return showToast(strings.PLEASE_WAIT);
    if (!price.PackagePrice) return showToast(strings.PACKAGE_PRICE_NOT_AVAILABLE);
    // The fields named are those behind the query: the code and branch go into it directly, the
    // car through its series number.
    form.run(() =>
      form.ask(
        ['promoCode', 'branch', 'make', 'model', 'year'],
        (booking) => verifyPromoCode(promoQuery(booking, false)),
        ({ data, error }) => {
          if (data?.Status === 1) {
            showToast(strings.PROMO_CODE_SUCCESS_MESSAGE);
            // An amount that is missing or no number becomes 0. Since 0 is not null, the code
            // still counts as applied.
            return { promoPercent: Number(data.AmountDiscount) || 0 };
          }
          if (error || data?.Status === 0) showToast(data?.Error || strings.SOMETHING_WENT_WRONG);
          // Only a refused code is cleared. After a failed request it stays in the field, so the
          // user can apply it again without typing it.
          if (data?.Status === 0) return { promoCode: '' };
        },
      ),
    );
  }

  // Locks the code and the branch once a code is applied, because the server checked the code for
  // that branch.
  const hasCode = values.promoPercent !== null;
  // The main button holds back while photos are uploading, since the request takes `photos.stored`
  // and a photo that is still on its way would be missing from the appointment.
  return (
    <Screen
      title={strings.BOOK_AN_APPOINTMENT}
      isArrow
      isNarrow
      style={styles.content}
      footer={
        <AppButton
          kind="main"
          label={strings.BOOK_AN_APPOINTMENT}
          isBusy={form.isBusy}
          onPress={() => (photos.isBusy ? showToast(strings.PHOTOS_ON_THEIR_WAY) : form.submit())}
        />
      }
      overlay={
        <>
          <LoadingModal isVisible={form.isBusy} />
          <InfoModal
            isVisible={isBooked}
            text={strings.APPOINTMENT_SUCCESS_MESSAGE}
            onClose={() => {
              setBooked(false);
              navigate('Home');
            }}
          />
        </>
      }
    >
      <CarFields
        form={form}
        kind={kind}
        user={user}
        isCarKnown={!!car.makeID}
        isTried={isTried}
        meta={meta}
      />
      <SectionTitle icon="calendar" text={strings.DATE_TIME} isAi={false} />
      <VisitFields
        form={form}
        branches={branchesOf(meta, kind)}
        times={times}
        isTimeAsListed
        isBranchLocked={hasCode}
      >
        {kind.isIndividual && !hasSlots(values.branch) && (
          <TextField {...form.field('location')} label={strings.CAR_LOCATION} kind="place" />
        )}
      </VisitFields>
      {kind.hasCar && <SectionTitle icon="edit" text={strings.OPTIONAL} isAi={false} />}
      {kind.isIndividual && hasPromoCodes && (
        <TextField
          {...form.field('promoCode')}
          label={strings.PROMO_CODE}
          kind="promoCode"
          onApply={applyCode}
          disabled={hasCode}
        />
      )}
      {kind.hasCar && <NotesInput {...form.field('notes')} label={strings.NOTES} />}
      {kind.isForAd && (
        <View style={styles.photos}>
          <PhotoSlotGrid photos={photos} columns={2} />
        </View>
      )}
      {kind.isIndividual && (
        <BookingSummary booking={values} phone={user.PhoneNumber} meta={meta} price={price} />
      )}
    </Screen>
  );
}

/** To the booked appointment; the form is not returned to. */
function leave({ RoleID }: LoginUser) {
  // The role goes through `Number`, so it matches as text too. Showrooms go home and never reach
  // the appointments tab below.
  if (Number(RoleID) === ROLE_IDS.SHOWROOM) return navigate('Home');
  // Read straight from the store, because this is a plain function outside the component and can't
  // use hooks.
  const ProfileSlug = store.getState().meta.GradixProfileSlug;
  openInstead('GradixWorkshop', { obj: { ProfileSlug, TabID: INSPECTION_TAB.appointments } });
}

const useStyles = createStyles(() => ({
  content: { paddingHorizontal: grw(16) },
  photos: { marginVertical: 8 },
}));
