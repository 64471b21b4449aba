import { Row, useStrings } from '@/components/base';

import { Segments } from './Segments';
import { TextField, type TextFieldProps } from './TextField';

type Props<Unit> = Omit<TextFieldProps, 'label' | 'kind' | 'unit'> & {
  unit: Unit;
  /** The values that the form stores for kilometres and miles. */
  units: readonly [km: Unit, miles: Unit];
  onChangeUnit: (unit: Unit) => void;
};

/** A mileage input with a switch between kilometres and miles. */
export function MileageField<Unit extends string | number>(props: Props<Unit>) {
  const { unit, units, onChangeUnit, ...input } = props;
  const strings = useStrings();
  return (
    <Row gap={8} align="flex-start">
      <TextField {...input} kind="mileage" label={strings.MILEAGE} style={{ flex: 1 }} />
      <Segments
        label={`${strings.KM} / ${strings.MILES}`}
        value={unit}
        options={[
          { value: units[0], text: strings.KM },
          { value: units[1], text: strings.MILES },
        ]}
        onChange={onChangeUnit}
      />
    </Row>
  );
}
