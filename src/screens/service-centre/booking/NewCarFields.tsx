/*
 * Binds the inputs for a typed-in car to the booking form. They come in two parts because the form
 * places the fuel and the service between them.
 */
import { useStrings } from '@/components/base';
import type { Form } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import type { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { VehicleFields } from '@/components/vehicle/VehicleFields';
import { useAppSelector } from '@/data/store/hooks';

import type { ServiceBooking } from './booking';

type Props = { form: Form<ServiceBooking> };

/** The fields for a car that the centre doesn't know. */
export function NewCarFields({ form, lists }: Props & { lists: ReturnType<typeof useVehicleLists> }) {
  // Makes and years come from the store's metadata, while `lists` is passed in, as the form also
  // needs it to find a booked model's group.
  const { makesData, years } = useAppSelector((state) => state.meta);
  const strings = useStrings();
  return (
    <VehicleFields
      value={form.values}
      onChange={form.set}
      makes={makesData}
      years={years}
      groupLabel={strings.GROUP_NAME}
      lists={lists}
      mark={form.mark}
    />
  );
}

/**
 * The plate is required; the VIN may stay empty, but `checkBooking` refuses one that is too short.
 */
export function NewCarNumbers({ form }: Props) {
  const strings = useStrings();
  return (
    <>
      <TextField kind="plate" {...form.field('plateNumber')} label={strings.PLATE_NUMBER} />
      <TextField kind="vin" {...form.field('vin')} label={strings.VIN} />
    </>
  );
}
