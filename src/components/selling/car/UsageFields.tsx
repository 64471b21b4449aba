import { View } from 'react-native';

import { createStyles, Row, useStrings } from '@/components/base';
import { LabeledTextInput } from '@/components/inputs/LabeledTextInput';
import { Segments } from '@/components/inputs/Segments';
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
  const styles = useStyles();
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
      <Row gap={8} align="flex-start">
        <View style={styles.field}>
          <LabeledTextInput
            {...form.field('mileage')}
            {...(mileageError && { inputErrorText: mileageError })}
            placeholder={strings.MILAGE}
            keyboardType="number-pad"
            maxLength={MAX_LENGTH.MILEAGE}
          />
        </View>
        <Segments
          label={strings.MILAGE}
          value={mileageUnit}
          options={[
            { value: KILOMETRES, text: strings.KM },
            { value: MILES, text: strings.MILES },
          ]}
          onChange={(unit) => form.set({ mileageUnit: unit })}
        />
      </Row>
    </>
  );
}

const useStyles = createStyles(() => ({ field: { flex: 1 } }));
