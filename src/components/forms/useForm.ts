import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

import { useStrings } from '@/components/base';
import type { FormID } from '@/data/api/sendOnce';
import { isCancelled } from '@/data/api/timeLimit';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { Strings } from '@/data/strings';
import { hideToast, showToast } from '@/data/toast';
import { reveal } from '@/platform/reveal';

import { createFormState, type Errors, type FormRules } from './formState';

export type { Errors } from './formState';

type FieldsOf<Values, Type> = {
  [Field in keyof Values]-?: Values[Field] extends Type ? Field : never;
}[keyof Values];

type Outcome<Values> = Errors<Values> | ((now: Values) => void) | void;
type Action<Values> = (
  values: Values,
  signal: AbortSignal,
  formID: FormID,
) => Promise<Outcome<Values>> | void;

/** A request whose response the form needs before it can be sent, as `useAnswerFor` returns it. */
export type Need<Values = any> = {
  isLoading: boolean;
  hasFailed?: boolean;
  /** The server answered that it has no such data; the form doesn't wait for it. */
  isRefused?: boolean;
  /** Set by `optional`. */
  isOptional?: boolean;
  isRetried?: boolean;
  retry: () => void;
  /** Fields that it fills: they may be empty until then. */
  fills?: readonly (keyof Values)[];
};

/** A need that the form can do without: each submit asks for it again once, and then no longer waits for it. */
export const optional = (need: Need & { isRetried: boolean }): Need => ({ ...need, isOptional: true });

export type FormOptions<Values extends object> = FormRules<Values> & {
  /** Read once, on mount. Pass a saved draft here. */
  initial: Values | (() => Values);
  check?: (values: Values) => Errors<Values>;
  /** Submit waits for these requests, and retries those that failed. */
  needs?: () => readonly Need<Values>[];
  /**
   * Sends the valid form; never runs twice at once. It shows its own result toast, and a thrown error gets a
   * general one. It may return the server's errors by field, or a callback for what happens next (close,
   * reset, navigate). The callback gets the current values, and runs only if the form is still mounted, once
   * its screen is focused. `signal` aborts when the user stops waiting or leaves; `formID` is for `sendOnce`.
   */
  send: Action<Values>;
  /** Called when a submit fails validation. */
  onErrors?: (errors: Errors<Values>) => void;
  /** Fields that show their error while the user types. */
  eager?: readonly (keyof Values)[];
  /** Text fields that show their error on blur. All others show it after a submit. */
  late?: readonly (keyof Values)[];
};

/** The empty value of a field; a phone keeps its country. */
function emptied(value: unknown) {
  if (typeof value === 'string') return '';
  if (Array.isArray(value)) return [];
  return value && typeof value === 'object' && 'number' in value ? { ...value, number: '' } : undefined;
}

const isMissing = ({ isLoading, hasFailed, isRefused }: Need<any>) => isLoading || (hasFailed && !isRefused);

/** The result of `useForm`, to pass to the sections of a long form. */
export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;

/**
 * Holds a form's values, errors and busy state, and guards it against slow responses.
 *
 *     const form = useForm({ initial: emptyCar, check: checkCar, follow: followCar, send: publish });
 *     <TextField kind="amount" label={strings.PRICE} {...form.field('price')} />
 *     <PickerField label={strings.MAKE} text={form.values.make?.MakeName} {...form.mark('make')} />
 *     <TickRow text={strings.WARRANTY} {...form.tick('hasWarranty')} />
 *     <AppButton label={strings.SEND} isBusy={form.isBusy} onPress={form.submit} />
 *
 * `send` runs once the requests in `needs` have loaded, and returns what should happen on screen next:
 *
 *     needs: (): Need[] => [price],
 *     async send(values) {
 *       const { error } = await book(values, price.answer);
 *       showToast(error ? strings.CHECK_YOUR_INTERNET : strings.SAVED);
 *       if (!error) return onClose;
 *     }
 *
 * `ask` makes a request that depends on some fields. Its response is ignored if they have changed, and never
 * overwrites what was entered meanwhile:
 *
 *     form.ask(['vin'], ({ vin }) => findCar(vin), (car) => ({ make: car.make }))
 */
export function useForm<Values extends object>(options: FormOptions<Values>) {
  const { initial, check, needs, send, onErrors, eager, late, follow, saveDraft } = options;
  const strings = useStrings();
  const [form] = useState(() => createFormState(typeof initial === 'function' ? initial() : initial));
  const state = useSyncExternalStore(form.subscribe, form.get, form.get);
  const { values, isTried, isBusy, isWaiting, next, left, refused } = state;
  const isInFront = useIsScreenInFront();
  const sending = useRef<AbortController>(undefined);

  useLayoutEffect(() => form.setRules({ follow, saveDraft }));
  useEffect(
    () => () => {
      sending.current?.abort();
      form.dropQuestions();
    },
    [form],
  );

  const found: Errors<Values> = check?.(values) ?? {};
  const errors: Errors<Values> = { ...refused };
  for (const field of Object.keys(found) as (keyof Values)[]) {
    const isFilled = found[field] !== 'FIELD_REQUIRED';
    const isShown = isTried || (isFilled && (eager?.includes(field) || left[field]));
    if (isShown) errors[field] = errors[field] ?? found[field];
  }

  function showFirst(wrong: Errors<Values>) {
    const first = (Object.keys(wrong) as (keyof Values)[]).find(
      (field) => wrong[field] && form.viewOf(field),
    );
    const view = first && form.viewOf(first);
    if (view) reveal(view);
  }

  /** Runs an action with the form busy: `send`, or another one such as requesting a code. */
  async function run(action: Action<Values>) {
    if (form.get().isBusy) return;
    Keyboard.dismiss();
    hideToast();
    const controller = new AbortController();
    sending.current = controller;
    form.begin();
    let outcome: Outcome<Values> = undefined;
    try {
      outcome = await action(form.get().values, controller.signal, form.id());
    } catch (failure) {
      console.warn('a form was not sent', failure);
      if (sending.current === controller && !isCancelled(failure)) showToast(Strings.SOMETHING_WENT_WRONG);
    }
    if (controller.signal.aborted) return;
    if (typeof outcome === 'function') return form.update({ next: outcome });
    if (outcome) showFirst(form.refuse(outcome));
    form.update({ isBusy: false });
  }

  useEffect(() => {
    if (!next || !isInFront) return;
    form.update({ next: undefined, isBusy: false });
    next(form.get().values);
  }, [form, next, isInFront]);

  function submit(hasWaited: boolean) {
    if (form.get().isBusy) return;
    const wrong: Errors<Values> = check?.(form.get().values) ?? {};
    const isGivenUp = (need: Need) => hasWaited && need.isOptional && need.isRetried;
    const missing = (needs?.() ?? []).filter((need) => isMissing(need) && !isGivenUp(need));
    const isFilledLater = (field: keyof Values) => missing.some(({ fills }) => fills?.includes(field));
    const fields = Object.keys(wrong) as (keyof Values)[];
    if (fields.some((field) => wrong[field] && !isFilledLater(field))) {
      form.update({ isTried: true });
      showFirst(wrong);
      onErrors?.(wrong);
    } else if (missing.length) {
      form.update({ isBusy: true, isWaiting: true });
      missing.forEach((need) => need.hasFailed && need.retry());
    } else void run(send);
  }

  const goOn = useEffectEvent(() => {
    const missing = (needs?.() ?? []).filter(isMissing);
    if (missing.some((need) => need.isLoading)) return;
    form.update({ isBusy: false, isWaiting: false });
    if (missing.some((need) => !need.isOptional)) showToast(Strings.CHECK_YOUR_INTERNET);
    else submit(true);
  });
  useEffect(() => {
    if (!isWaiting) return;
    // Deferred, so that effects which copy a response into the form run first.
    const timer = setTimeout(() => goOn());
    return () => clearTimeout(timer);
  });

  /** Props for pickers, photos and other non-text fields: the error, and a ref to scroll to. */
  function mark(field: keyof Values) {
    const error = errors[field];
    return {
      ref: form.handlersOf(field).ref,
      error: error && strings[error],
      /** Required means that `check` reports an error when the field is empty. */
      required: !!check?.({ ...values, [field]: emptied(values[field]) })[field],
    };
  }

  return {
    values,
    /** Changes one or several fields. */
    set: form.set,
    /** The errors that are currently shown. */
    errors,
    isBusy,
    submit: () => submit(false),
    run: (action: Action<Values>) => void run(action),
    /** See above. Several can run at once, also inside an action. */
    ask: form.ask,
    /** Stops waiting for the running action; late responses are ignored. */
    stop() {
      sending.current?.abort();
      sending.current = undefined;
      form.dropQuestions();
      form.update({ isBusy: false, isWaiting: false, next: undefined });
    },
    reset: form.reset,
    mark,
    /** Props for controlled components with `value` and `onChange`. */
    control: <Field extends keyof Values>(field: Field) => ({
      ...mark(field),
      value: values[field],
      onChange: form.handlersOf(field).change as (value: Values[Field]) => void,
    }),
    /** For text inputs. */
    field: <Field extends FieldsOf<Values, string | undefined>>(field: Field) => ({
      ...mark(field),
      value: (values[field] ?? '') as string,
      onChangeText: form.handlersOf(field).change as (text: string) => void,
      onBlur: late?.includes(field) ? form.handlersOf(field).leave : undefined,
    }),
    /** For tick boxes. */
    tick: <Field extends FieldsOf<Values, boolean | undefined>>(field: Field) => ({
      ref: form.handlersOf(field).ref,
      isChecked: !!values[field],
      onPress: form.handlersOf(field).toggle,
    }),
  };
}
