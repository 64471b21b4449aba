/*
 * Renders the city picker and the mileage input with its unit switch, both reading from the form
 * and writing back to it. Changing the unit sets mileageUnit alone: a typed 80000 is not converted
 * here.
 */
import { useStrings } from '@/components/base';
import { ListField } from '@/components/forms/ListField';
import { MileageField } from '@/components/inputs/MileageField';
import { PICKER_ID } from '@/data/constants';
import type { AdMeta } from '@/data/types';
import { KILOMETRES, MILES } from '@/data/vehicle/carForm';

import type { CarFormHandle } from './carRules';

type Props = {
  form: CarFormHandle;
  meta: AdMeta;
  /** Overrides the default error message for the mileage. */
  mileageError?: string;
};

/** The car's location and mileage. */
export function UsageFields({ form, meta, mileageError }: Props) {
  const strings = useStrings();
  const { city, mileageUnit } = form.values;
  // Taken apart from the markup so that its error can be replaced. mileageError appears only while
  // the form itself reports an error, so passing it cannot make a valid mileage look wrong.
  const mileage = form.field('mileage');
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
        {...mileage}
        error={mileage.error && (mileageError ?? mileage.error)}
        unit={mileageUnit}
        units={[KILOMETRES, MILES]}
        onChangeUnit={(unit) => form.set({ mileageUnit: unit })}
      />
    </>
  );
}
