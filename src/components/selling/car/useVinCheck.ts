import { useRef } from 'react';

import type { Form } from '@/components/forms/useForm';
import { isRefusal, isUnauthorized } from '@/data/api/answers';
import type { RequestFailure } from '@/data/api/clients';
import { isSigningIn } from '@/data/navigation/signIn';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { showToast } from '@/data/toast';
import type { CarForm } from '@/data/vehicle/carForm';

import { checkListing } from './vinRefusal';

type Options = {
  /** The condition under which the server compares VINs. */
  ConditionTypeID: number | null | undefined;
  /** A shorter one is still being typed. */
  shortest?: number;
};

/** The server's reason against the VIN. Other failures say nothing about it. */
const objectionOf = (failure: RequestFailure | null): string | undefined =>
  isUnauthorized(failure) ? undefined : failure?.response?.data?.Message;

/**
 * Asks whether the market has a car with this VIN already, when its field is left and before the form goes
 * on. A refused VIN is erased. Only a yes or a no is cached: after any other failure it is checked again.
 */
export function useVinCheck(form: Pick<Form<CarForm>, 'ask'>, { ConditionTypeID, shortest = 1 }: Options) {
  const cached = useRef<{ vin: string; failure: Promise<RequestFailure | null> }>(undefined);

  function request(vin: string) {
    const failure = checkListing({ vin, ConditionTypeID }).then(({ error }) => {
      if (error && !isRefusal(error) && cached.current?.failure === failure) cached.current = undefined;
      return error;
    });
    cached.current = { vin, failure };
    return failure;
  }

  async function check(vin: string) {
    if (cached.current?.vin !== vin) return request(vin);
    const failure = await cached.current.failure;
    // Pressing Next also leaves the field: if that check is lost, Next gets one of its own.
    return failure && !failure.response ? request(vin) : failure;
  }

  /** True if the form must not go on. */
  return async function isRefused(vin: string) {
    if (vin.length < shortest) return false;
    const wasSignedIn = isSignedIn();
    const checking = check(vin);
    await form.ask(
      ['vin'],
      () => checking,
      (failure) => {
        // The session had expired, and the user closed the sign-in.
        if (isUnauthorized(failure) && !wasSignedIn && !isSigningIn()) askToSignIn({ name: 'Here' });
        if (!objectionOf(failure)) return;
        showToast(objectionOf(failure));
        return { vin: '' };
      },
    );
    const failure = await checking;
    return isUnauthorized(failure) || !!objectionOf(failure);
  };
}
