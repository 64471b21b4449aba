/*
 * Renders the transmission picker, the fields that depend on the model's series and, unless
 * switched off, two colour pickers. Values come from the form on each render and choices go back
 * through form.set, so no copy is kept here. A choice in the series fields first passes through
 * chooseCarSpec, which returns a whole car, because a new fuel, body or capacity may bring other
 * option lists with it. A typed capacity sets its own field alone.
 */
import { useStrings } from '@/components/base';
import { ListField } from '@/components/forms/ListField';
import { SeriesFields } from '@/components/vehicle/SeriesFields';
import { PICKER_ID } from '@/data/constants';
import type { AdMeta } from '@/data/types';
import type { CarForm } from '@/data/vehicle/carForm';
import { kindsOf } from '@/data/vehicle/series';

import { chooseCarSpec, type CarFormHandle } from './carRules';

type Props = {
  form: CarFormHandle;
  meta: AdMeta;
  /** The model's series are loading. */
  isLoading: boolean;
  /** Fields whose value is known for sure. */
  isLocked?: (field: keyof CarForm) => boolean;
  /**
   * Counts as true when left out. With false the pickers are gone, yet checkCar still reports both
   * colours while they are null.
   */
  hasColors?: boolean;
};

/**
 * Each name serves as form field and React key. The markup below tests only for exteriorColor, so
 * a further entry would get the interior label and picker.
 */
const COLOR_FIELDS = ['exteriorColor', 'interiorColor'] as const;

/** The car's specifications and colours. */
export function SpecFields({ form, meta, isLoading, isLocked = () => false, hasColors = true }: Props) {
  const strings = useStrings();
  const car = form.values;
  const { transmission } = car;
  return (
    <>
      <ListField
        {...form.mark('transmission')}
        label={strings.TRANSMISSION}
        disabled={isLocked('transmission')}
        kind={PICKER_ID.TRANSMISSION}
        options={kindsOf(meta, 'Transmission Type')}
        names={[transmission?.TypeArabicName, transmission?.TypeName]}
        onChoose={(chosen) => form.set({ transmission: chosen })}
      />
      <SeriesFields
        specs={car}
        onChoose={(choice) => form.set(chooseCarSpec(car, choice, meta))}
        onTypeCapacity={(typed) => form.set({ engineCapacity: typed })}
        mark={form.mark}
        isLoading={isLoading}
        isLocked={isLocked}
      />
      {(hasColors ? COLOR_FIELDS : []).map((field) => (
        <ListField
          {...form.mark(field)}
          key={field}
          disabled={isLocked(field)}
          label={field === 'exteriorColor' ? strings.EXTERIOR_COLOR : strings.INTERIOR_COLOR}
          isColor={!!car[field]}
          colorCode={car[field]?.ColorCode}
          kind={field === 'exteriorColor' ? PICKER_ID.EXTERIOR_COLOR : PICKER_ID.INTERIOR_COLOR}
          options={meta.colors}
          names={[car[field]?.ColorArabicName, car[field]?.ColorName]}
          onChoose={(chosen) => form.set({ [field]: chosen })}
        />
      ))}
    </>
  );
}
