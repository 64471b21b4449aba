/*
 * Draws the customer and car part of the booking form. It keeps no values itself: they are read
 * from the form and changes go back through it. The kind of booking decides what appears; without
 * a car to enter, only the customer title and the phone number remain. Whether the car is locked
 * then decides if its fields can be edited, and also if they can be marked as empty.
 */
import { useStrings } from '@/components/base';
import type { Form } from '@/components/forms/useForm';
import { inspectedMakes, modelsOf } from '@/components/inspections/cars';
import { TextField } from '@/components/inputs/TextField';
import { MileageField } from '@/components/inputs/MileageField';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { VehicleFields } from '@/components/vehicle/VehicleFields';
import { useAppSelector } from '@/data/store/hooks';
import type { AppointmentMeta, LoginUser } from '@/data/types';
import { noVehicle, type VehicleIdentity } from '@/data/vehicle/identity';

import { UNIT, type Booking, type BookingKind } from './booking';

type Props = {
  form: Form<Booking>;
  kind: BookingKind;
  /**
   * Only the phone number is read here. Its input is disabled because the request takes the number
   * from the user, not from the form.
   */
  user: LoginUser;
  /** The caller named the car: it can't be another one. */
  isCarKnown: boolean;
  /** A submit was rejected: empty fields are marked, optional ones too. */
  isTried: boolean;
  meta: AppointmentMeta;
};

/** Who books, and for which car. */
export function CarFields({ form, kind, user, isCarKnown, isTried, meta }: Props) {
  const strings = useStrings();
  const years = useAppSelector((state) => state.meta.years);
  const { make } = form.values;
  // Both conditions are needed: a car for an ad stays editable even when the caller named it.
  const isLocked = kind.isIndividual && isCarKnown;
  // A hook can't be skipped between renders, so when nothing is to be picked it gets noVehicle
  // instead of the form's values.
  const lists = useVehicleLists(isLocked || !kind.hasCar ? noVehicle : form.values, {
    models: modelsOf(meta, make?.MakeID),
  });
  // Gives false when there is nothing to mark, and spreading false adds no props. It is spread
  // after form.field, so its error replaces the field's own. The text "0" counts as filled.
  const emptyMark = (field: 'name' | 'mileage' | keyof VehicleIdentity) =>
    isTried && !form.values[field] && { error: strings.FIELD_REQUIRED };
  // VehicleFields gets an empty object in place of false for an unmarked field. Locked fields are
  // left unmarked, since the user couldn't fill them. The price is asked for ads alone, the one
  // kind for which checkBooking looks at it.
  return (
    <>
      <SectionTitle icon="user" text={strings.CUSTOMER_INFORMATION} isAi={false} />
      {kind.hasCar && (
        <TextField {...form.field('name')} {...emptyMark('name')} kind="name" label={strings.NAME} />
      )}
      <PhoneNumberInput value={user.PhoneNumber ?? ''} showCountryPicker={false} disabled />
      {kind.hasCar && (
        <>
          <SectionTitle icon="car" text={strings.VEHICLE_INFORMATION} isAi={false} />
          {kind.isForAd && (
            <TextField
              {...form.field('price')}
              label={strings.CAR_PRICE}
              kind="wholeAmount"
              unit={strings.JOD}
              hint={strings.PRICE_RANGE_5000_TO_300000}
            />
          )}
          <VehicleFields
            value={form.values}
            onChange={form.set}
            makes={inspectedMakes(meta)}
            years={years}
            lists={lists}
            isGroupOptional={kind.isForAd}
            hasLogo
            isLocked={() => isLocked}
            mark={(field) => (!isLocked && emptyMark(field)) || {}}
          />
          <TextField {...form.field('carOptions')} label={strings.OPTIONS} />
          <MileageField
            {...form.field('mileage')}
            {...emptyMark('mileage')}
            unit={form.values.mileageUnit}
            units={[UNIT.KM, UNIT.MILES]}
            onChangeUnit={(mileageUnit) => form.set({ mileageUnit })}
          />
        </>
      )}
    </>
  );
}
