import { useStrings } from '@/components/base';
import { MileageField } from '@/components/inputs/MileageField';
import { MAX_LENGTH, PICKER_ID } from '@/data/constants';
import type { AdMeta } from '@/data/types';

import { KILOMETRES, MILES, type CarFormHandle } from './carForm';
import { ListField } from '@/components/forms/ListField';

type Props = {
  form: CarFormHandle;
  meta: AdMeta;
  /** In place of the usual words for a wrong mileage. */
  mileageError?: string;
};

/** Where the car is, and how far it went. */
export function UsageFields({ form, meta, mileageError }: Props) {
  const strings = useStrings();
  const { city, mileageUnit } = form.values;
  return (
    <>
      <ListField
        {...form.mark('city')}
        label={strings.CITY}
        kind={PICKER_ID.CITY}
        options={meta.cities}
        names={[city?.CityArabicName, city?.CityName]}
        onChoose={(chosen) => form.set({ city: chosen })}
      />
      <MileageField
        {...form.field('mileage')}
        {...(mileageError && { inputErrorText: mileageError })}
        maxLength={MAX_LENGTH.MILEAGE}
        unit={mileageUnit}
        units={[KILOMETRES, MILES]}
        onChangeUnit={(unit) => form.set({ mileageUnit: unit })}
      />
    </>
  );
}
