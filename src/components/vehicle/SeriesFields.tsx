/*
 * Renders the fuel, engine and body fields of a car without keeping any state. The values and the
 * options both come from `specs`, and a choice goes out through `onChoose` as the one field that
 * was picked; the caller has to answer with new `specs` for the lists to narrow. The engine field
 * is a list where the series name capacities, a text field where they name none, and absent for
 * electric cars. Unless `isInAnyOrder` is set, the body waits for the choices before it.
 */
import type { Ref } from 'react';
import type { View } from 'react-native';

import { useLocalName, useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { ListField } from '@/components/forms/ListField';
import { BodyTypeIcon } from '@/components/icons/BodyTypeIcon';
import { TextField } from '@/components/inputs/TextField';
import { PICKER_ID } from '@/data/constants';
import {
  bodiesOfCapacity,
  isElectric,
  type Capacity,
  type SpecChoice,
  type VehicleSpecs,
} from '@/data/vehicle/series';

type Field = 'fuelType' | 'engineCapacity' | 'bodyType';
/**
 * Spread into the field before its other props, so a prop written out below wins over one of the
 * same name here.
 */
type Mark = { ref?: Ref<View>; error?: string; required?: boolean };

type Props = {
  specs: VehicleSpecs;
  onChoose: (choice: SpecChoice) => void;
  /** The capacity is typed where no series names any. */
  onTypeCapacity: (text: string) => void;
  /** A field's error: `form.mark`. */
  mark: (field: Field) => Mark;
  /** The model's series are loading. */
  isLoading: boolean;
  /** Nothing can be chosen yet. */
  isDisabled?: boolean;
  /** Fields whose value is known for sure. */
  isLocked?: (field: Field) => boolean;
  /** Engine and body can be chosen before the fuel. */
  isInAnyOrder?: boolean;
};

/** Fuel, engine and body of a car: each choice narrows the other two to what the series offer. */
export function SeriesFields(props: Props) {
  const { specs, onChoose, mark, isLoading, isDisabled, isLocked = () => false } = props;
  const { isInAnyOrder } = props;
  const strings = useStrings();
  const localName = useLocalName();
  const { fuelType, bodyType, engineCapacity, capacities } = specs;
  // Is `false` when nothing loads, which React renders as nothing. The body field shows it only
  // while no body is chosen, because the icon of the chosen body takes its place.
  const waiting = isLoading && <LoadingIndicator size="small" />;
  // Loading closes a field as well, so nothing is picked from a list that is about to be replaced.
  const isOff = (field: Field) => isDisabled || isLoading || isLocked(field);
  const hasCapacity = !isElectric(fuelType);
  // The body needs a fuel, or a body chosen already, and also an engine if capacities are on
  // offer. With a petrol car and three capacities it stays closed until one is picked; for an
  // electric car the fuel alone is enough.
  const isTooEarly = (!fuelType && !bodyType) || (hasCapacity && capacities.length > 0 && !engineCapacity);
  /** Tells engines of the same size apart. */
  const hintOf = (capacity: Capacity) => {
    // Once a fuel is chosen this list is empty, and the hint names only the bodies. Before that,
    // two engines of 2000 can be told apart by hints such as "Petrol, Sedan" and "Diesel, Sedan".
    const fuels = specs.fuelTypes.filter(({ TypeName }) => !fuelType && TypeName === capacity.FuelTypeName);
    return [...fuels, ...bodiesOfCapacity(specs, capacity)]
      .map(({ TypeName, TypeArabicName }) => localName(TypeArabicName, TypeName))
      .join(', ');
  };
  return (
    <>
      <ListField
        {...mark('fuelType')}
        label={strings.FUEL_TYPE}
        disabled={isOff('fuelType')}
        icon={waiting}
        kind={PICKER_ID.FUEL_TYPE}
        options={specs.fuelTypes}
        names={[fuelType?.TypeArabicName, fuelType?.TypeName]}
        onChoose={(chosen) => onChoose({ fuelType: chosen })}
      />
      {hasCapacity &&
        (capacities.length > 0 ? (
          <ListField
            {...mark('engineCapacity')}
            label={strings.ENGINE_CAPACITY}
            disabled={!isInAnyOrder && !fuelType && !engineCapacity}
            kind={PICKER_ID.ENGINE_CAPACITY}
            options={capacities.map((row) => ({ ...row, hint: hintOf(row) }))}
            names={[engineCapacity, engineCapacity]}
            onChoose={(chosen) => onChoose({ capacity: chosen })}
          />
        ) : (
          <TextField
            {...mark('engineCapacity')}
            value={engineCapacity}
            onChangeText={props.onTypeCapacity}
            label={strings.ENGINE_CAPACITY}
            disabled={isDisabled || isLocked('engineCapacity')}
            kind="engineCapacity"
          />
        ))}
      <ListField
        {...mark('bodyType')}
        label={strings.BODY_TYPE}
        disabled={isOff('bodyType') || (!isInAnyOrder && isTooEarly)}
        icon={bodyType ? <BodyTypeIcon bodyTypeID={Number(bodyType.ObjectTypeID)} /> : waiting}
        kind={PICKER_ID.BODY_TYPE}
        options={specs.bodyTypes}
        names={[bodyType?.TypeArabicName, bodyType?.TypeName]}
        onChoose={(chosen) => onChoose({ bodyType: chosen })}
      />
    </>
  );
}
