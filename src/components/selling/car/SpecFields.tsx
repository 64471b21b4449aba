import { useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/Loading';
import { BodyTypeIcon } from '@/components/icons/BodyTypeIcon';
import { LabeledTextInput } from '@/components/inputs/LabeledTextInput';
import { MAX_LENGTH, PICKER_ID } from '@/data/constants';
import type { AdMeta } from '@/data/types';
import { isElectric, kindsOf, type SpecChoice } from '@/data/vehicle/series';

import { chooseCarSpec, type CarForm, type CarFormHandle } from './carForm';
import { ListField } from '@/components/forms/ListField';

type Props = {
  form: CarFormHandle;
  meta: AdMeta;
  /** The model's series are on their way. */
  isLoading: boolean;
  /** Fields whose value is known for sure. */
  isLocked?: (field: keyof CarForm) => boolean;
  hasColors?: boolean;
};

const COLOR_FIELDS = ['exteriorColor', 'interiorColor'] as const;

/** How the car is built and painted. */
export function SpecFields({ form, meta, isLoading, isLocked = () => false, hasColors = true }: Props) {
  const strings = useStrings();
  const car = form.values;
  const { transmission, fuelType, bodyType, engineCapacity, capacities } = car;
  const choose = (choice: SpecChoice) => form.set(chooseCarSpec(car, choice, meta));
  const waiting = isLoading && <LoadingIndicator size="small" />;
  const hasCapacity = !isElectric(fuelType);
  const needsCapacity = hasCapacity && capacities.length > 0 && !engineCapacity;
  return (
    <>
      <ListField
        {...form.mark('transmission')}
        label={strings.TRANSMISSION}
        disabledPicker={isLocked('transmission')}
        kind={PICKER_ID.TRANSMISSION}
        options={kindsOf(meta, 'Transmission Type')}
        names={[transmission?.TypeArabicName, transmission?.TypeName]}
        onChoose={(chosen) => form.set({ transmission: chosen })}
      />
      <ListField
        {...form.mark('fuelType')}
        label={strings.FUEL_TYPE}
        disabledPicker={isLoading || isLocked('fuelType')}
        icon={waiting}
        kind={PICKER_ID.FUEL_TYPE}
        options={car.fuelTypes}
        names={[fuelType?.TypeArabicName, fuelType?.TypeName]}
        onChoose={(chosen) => choose({ fuelType: chosen })}
      />
      {hasCapacity &&
        (capacities.length > 0 ? (
          <ListField
            {...form.mark('engineCapacity')}
            label={strings.ENGINE_CAPACITY}
            disabledPicker={!fuelType && !engineCapacity}
            kind={PICKER_ID.ENGINE_CAPACITY}
            options={capacities}
            names={[engineCapacity, engineCapacity]}
            onChoose={(chosen) => choose({ capacity: chosen })}
          />
        ) : (
          <LabeledTextInput
            {...form.field('engineCapacity')}
            placeholder={strings.ENGINE_CAPACITY_}
            editable={!isLocked('engineCapacity')}
            textBarDisabled={isLocked('engineCapacity')}
            keyboardType="number-pad"
            maxLength={MAX_LENGTH.ENGINE_CAPACITY}
          />
        ))}
      <ListField
        {...form.mark('bodyType')}
        label={strings.BODY_TYP_E}
        disabledPicker={isLoading || isLocked('bodyType') || (!fuelType && !bodyType) || needsCapacity}
        icon={bodyType ? <BodyTypeIcon ObjectTypeID={Number(bodyType.ObjectTypeID)} /> : waiting}
        kind={PICKER_ID.BODY_TYPE}
        options={car.bodyTypes}
        names={[bodyType?.TypeArabicName, bodyType?.TypeName]}
        onChoose={(chosen) => choose({ bodyType: chosen })}
      />
      {(hasColors ? COLOR_FIELDS : []).map((field) => (
        <ListField
          {...form.mark(field)}
          key={field}
          disabledPicker={isLocked(field)}
          label={field === 'exteriorColor' ? strings.EXTERIOR_COLOR : strings.INTERIOR_COLOR}
          isColorPicker={!!car[field]}
          ColorCode={car[field]?.ColorCode}
          kind={field === 'exteriorColor' ? PICKER_ID.EXTERIOR_COLOR : PICKER_ID.INTERIOR_COLOR}
          options={meta.colors}
          names={[car[field]?.ColorArabicName, car[field]?.ColorName]}
          onChoose={(chosen) => form.set({ [field]: chosen })}
        />
      ))}
    </>
  );
}
