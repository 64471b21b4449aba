import { useStrings } from '@/components/base';
import type { Form } from '@/components/forms/useForm';
import { inspectedMakes, modelsOf } from '@/components/inspections/cars';
import { LabeledTextInput } from '@/components/inputs/LabeledTextInput';
import { MileageField } from '@/components/inputs/MileageField';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { VehicleFields } from '@/components/vehicle/VehicleFields';
import { MAX_LENGTH } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { AppointmentMeta, LoginUser } from '@/data/types';
import { noVehicle, type VehicleIdentity } from '@/data/vehicle/identity';

import { UNIT, type Booking, type BookingKind } from './booking';

type Props = {
  form: Form<Booking>;
  kind: BookingKind;
  user: LoginUser;
  /** The caller named the car: it can't be another one. */
  isCarKnown: boolean;
  /** A try to book was refused: what is still empty is marked, also where the booking does without. */
  isTried: boolean;
  meta: AppointmentMeta;
};

/** Who books, and for which car. */
export function CarFields({ form, kind, user, isCarKnown, isTried, meta }: Props) {
  const strings = useStrings();
  const years = useAppSelector((state) => state.mobileMetaReducer.years);
  const { make } = form.values;
  const isLocked = kind.isIndividual && isCarKnown;
  const lists = useVehicleLists(isLocked || !kind.hasCar ? noVehicle : form.values, {
    models: modelsOf(meta, make?.MakeID),
  });
  const phone = (
    <PhoneNumberInput value={user.PhoneNumber ?? ''} showCountryPicker={false} editable={false} />
  );
  if (!kind.hasCar) return phone;
  const emptyMark = (field: 'name' | 'mileage' | keyof VehicleIdentity) =>
    isTried && !form.values[field] && { inputError: true };
  return (
    <>
      <LabeledTextInput
        {...form.field('name')}
        {...emptyMark('name')}
        label={strings.NAME}
        maxLength={MAX_LENGTH.NAME}
      />
      {phone}
      {kind.isForAd && (
        <LabeledTextInput
          {...form.field('price')}
          label={strings.CAR_PRICE}
          isShowAsterisk
          keyboardType="number-pad"
          currencyUnit={strings.JOD}
          showHelperText
          inputErrorText={strings.PRICE_RANGE_5000_TO_300000}
        />
      )}
      <VehicleFields
        value={form.values}
        onChange={form.set}
        makes={inspectedMakes(meta)}
        years={years}
        lists={lists}
        hasLogo
        isLocked={() => isLocked}
        mark={(field) => (!isLocked && emptyMark(field)) || {}}
      />
      <LabeledTextInput {...form.field('carOptions')} label={strings.OPTIONS} maxLength={MAX_LENGTH.NAME} />
      <MileageField
        {...form.field('mileage')}
        {...emptyMark('mileage')}
        isShowAsterisk={kind.isForAd}
        unit={form.values.mileageUnit}
        units={[UNIT.KM, UNIT.MILES]}
        onChangeUnit={(mileageUnit) => form.set({ mileageUnit })}
      />
    </>
  );
}
