import { useStrings } from '@/components/base';
import type { Form } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { VehicleFields } from '@/components/vehicle/VehicleFields';
import { useAppSelector } from '@/data/store/hooks';

import type { ServiceBooking } from './booking';
import { useBookedModel } from './useBookedModel';

type Props = { form: Form<ServiceBooking> };

/** The fields for a car that the centre doesn't know. */
export function NewCarFields({ form }: Props) {
  const { makesData, years } = useAppSelector((state) => state.meta);
  const strings = useStrings();
  const lists = useVehicleLists(form.values);
  useBookedModel(form, lists.known);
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

export function NewCarNumbers({ form }: Props) {
  const strings = useStrings();
  return (
    <>
      <TextField kind="plate" {...form.field('plateNumber')} label={strings.PLATE_NUMBER} />
      <TextField kind="vin" {...form.field('vin')} label={strings.VIN} />
    </>
  );
}
