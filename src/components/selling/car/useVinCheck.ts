import { useRef } from 'react';

import type { Form } from '@/components/forms/useForm';
import { CustomToast } from '@/data/toast';
import type { CarForm } from '@/data/vehicle/carForm';

import { vinRefusal } from './vinRefusal';

type Options = {
  /** The condition under which the server compares VINs. */
  ConditionTypeID: number | null | undefined;
  /** A shorter one is still being typed. */
  shortest?: number;
};

/**
 * Asks whether the market has a car with this VIN already: once for each, when its field is left and before
 * the form goes on. One that is refused is taken back.
 */
export function useVinCheck(form: Pick<Form<CarForm>, 'ask'>, { ConditionTypeID, shortest = 1 }: Options) {
  const asked = useRef<{ vin: string; refusal: Promise<string | undefined> }>(undefined);

  function refusalOf(vin: string) {
    if (asked.current?.vin !== vin) asked.current = { vin, refusal: vinRefusal(vin, ConditionTypeID) };
    return asked.current.refusal;
  }

  return async function isRefused(vin: string) {
    if (vin.length < shortest) return false;
    await form.ask(
      ['vin'],
      () => refusalOf(vin),
      (refusal) => {
        if (!refusal) return;
        CustomToast(refusal);
        return { vin: '' };
      },
    );
    return !!(await refusalOf(vin));
  };
}
