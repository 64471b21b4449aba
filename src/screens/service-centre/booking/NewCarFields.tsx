import { useStrings } from '@/components/base';
import type { Form } from '@/components/forms/useForm';
import { LabeledTextInput } from '@/components/inputs/LabeledTextInput';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { VehicleFields } from '@/components/vehicle/VehicleFields';
import { useAppSelector } from '@/data/store/hooks';
import { validateVINNumber } from '@/data/utils/fieldRules';

import type { ServiceBooking } from './booking';
import { useBookedModel } from './useBookedModel';

const PLATE_LENGTH = 30;

type Props = { form: Form<ServiceBooking> };

/** What names a car that the centre doesn't know. */
export function NewCarFields({ form }: Props) {
  const { makesData, years } = useAppSelector((state) => state.mobileMetaReducer);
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
      <LabeledTextInput {...form.field('plateNumber')} label={strings.PLATE_N0} maxLength={PLATE_LENGTH} />
      <LabeledTextInput
        {...form.field('vin')}
        label={strings.VIN}
        autoCapitalize="characters"
        onChangeText={(typed) => form.set({ vin: validateVINNumber(typed) })}
      />
    </>
  );
}
