import { useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

import { useStrings } from '@/components/base';
import { Strings } from '@/data/strings';
import { CustomToast, hideToast } from '@/data/toast';
import { reveal } from '@/platform/reveal';

import { createFormState, type Errors, type FormRules } from './formState';

export type { Errors } from './formState';

type FieldsOf<Values, Type> = {
  [Field in keyof Values]-?: Values[Field] extends Type ? Field : never;
}[keyof Values];

type Action<Values> = (values: Values, signal: AbortSignal) => Promise<Errors<Values> | void> | void;

export type FormOptions<Values extends object> = FormRules<Values> & {
  /** Read once; a draft goes in here. */
  initial: Values | (() => Values);
  check?: (values: Values) => Errors<Values>;
  /**
   * Runs when nothing is wrong, once at a time. Gives back what the server refuses, by field; a failure
   * that it throws is told in general words. `signal` is aborted when the person stops waiting or leaves:
   * do nothing on screen after that.
   */
  send: Action<Values>;
  /** A try to send found errors. */
  onErrors?: (errors: Errors<Values>) => void;
  /** Fields that say while one types that what stands there is wrong. */
  eager?: readonly (keyof Values)[];
  /** Text fields that say it once they are left. */
  late?: readonly (keyof Values)[];
};

/** What `useForm` gives, for parts of a long form. */
export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;

/**
 * The one way to hold a form.
 *
 *     const form = useForm({ initial: emptyCar, check: checkCar, follow: followCar, send: publish });
 *     <LabeledTextInput placeholder={strings.PRICE} {...form.field('price')} />
 *     <PickerField label={strings.MAKE} selectedValue={form.values.make?.MakeName} {...form.mark('make')} />
 *     <CheckBox {...form.tick('hasWarranty')} />
 *     <AppButton placeHolder={strings.SEND} onPress={form.submit} />
 */
export function useForm<Values extends object>(options: FormOptions<Values>) {
  const { initial, check, send, onErrors, eager, late, follow, saveDraft } = options;
  const strings = useStrings();
  const [form] = useState(() => createFormState(typeof initial === 'function' ? initial() : initial));
  const { values, isTried, isBusy, left, refused } = useSyncExternalStore(form.subscribe, form.get, form.get);
  const sending = useRef<AbortController>(undefined);

  useLayoutEffect(() => form.setRules({ follow, saveDraft }));
  useEffect(() => () => sending.current?.abort(), []);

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

  const isWrong = (wrong: Errors<Values>) => Object.values(wrong).some(Boolean);

  function showRefused(refusals: Errors<Values> | void) {
    if (!refusals || !isWrong(refusals)) return;
    form.update({ refused: refusals });
    showFirst(refusals);
  }

  /** Waits for an action of the form; `send`, or one beside it such as asking for a code. */
  async function run(action: Action<Values>) {
    if (form.get().isBusy) return;
    Keyboard.dismiss();
    hideToast();
    const controller = new AbortController();
    const { signal } = controller;
    sending.current = controller;
    form.update({ isBusy: true, refused: {} });
    try {
      const answer = await action(form.get().values, signal);
      if (!signal.aborted) showRefused(answer);
    } catch (failure) {
      if (!signal.aborted) {
        console.warn('a form was not sent', failure);
        CustomToast(Strings.SOME_THING_WENT_WRONG);
      }
    }
    if (sending.current === controller) form.update({ isBusy: false });
  }

  function submit() {
    if (form.get().isBusy) return;
    const wrong = check?.(form.get().values) ?? {};
    if (!isWrong(wrong)) return void run(send);
    form.update({ isTried: true });
    showFirst(wrong);
    onErrors?.(wrong);
  }

  /** For pickers, photos and other fields that hold no text: what is wrong, and their place. */
  function mark(field: keyof Values) {
    const error = errors[field];
    return {
      ref: form.handlersOf(field).ref,
      inputError: !!error,
      inputErrorText: error && strings[error],
    };
  }

  return {
    values,
    /** Changes one or several fields. */
    set: form.set,
    /** What is shown as wrong. */
    errors,
    isBusy,
    submit,
    run: (action: Action<Values>) => void run(action),
    /** Ends the waiting; a late answer changes nothing. */
    stop() {
      sending.current?.abort();
      sending.current = undefined;
      form.update({ isBusy: false });
    },
    /** Begins anew. */
    reset: (next: Values) => form.update({ values: next, isTried: false, left: {}, refused: {} }),
    mark,
    /** For components that hold a value of any kind. */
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
