/*
 * Mounts a small car form and drives `useForm` from two sides: through the rendered controls, as a
 * user would, and through the module variable `form`, which holds the hook's latest result. `send`
 * is a mock whose promise the tests settle by hand, so they can press, type, stop or unmount while
 * a request is pending and then look at what a late answer changes. Mocks and `form` are shared
 * between tests, so `beforeEach` has to run before each one.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { memo, useLayoutEffect } from 'react';
import { Provider } from 'react-redux';

import { AppButton } from '@/components/buttons/AppButton';
import { TextField } from '@/components/inputs/TextField';
import { TickRow } from '@/components/inputs/TickRow';
import { PickerField } from '@/components/inputs/PickerField';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { store } from '@/data/store';
import { showToast } from '@/data/toast';
import { chooseLanguage } from '@/data/utils/chooseLanguage';
import { reveal } from '@/platform/reveal';
import { settled } from '@/testing/settled';

import { optional, useForm, type Errors, type Form, type Need } from './useForm';

jest.mock('@/data/toast', () => ({ showToast: jest.fn(), hideToast: jest.fn() }));
jest.mock('@/platform/reveal', () => ({ reveal: jest.fn() }));
// A failed `send` is logged with `console.warn`, which would clutter the output of the tests that
// fail on purpose.
jest.spyOn(console, 'warn').mockImplementation(() => {});

type Car = { make?: string; model?: string; price: string; isNew: boolean };
const empty: Car = { price: '', isNew: false };
/**
 * The keys stand in screen order, because the first one with an error and a view is scrolled to.
 * An empty price is required, "-1" is invalid and "5" passes.
 */
const check = ({ model, price }: Car): Errors<Car> => ({
  model: model ? undefined : 'FIELD_REQUIRED',
  price: !price ? 'FIELD_REQUIRED' : Number(price) > 0 ? undefined : 'INVALID_PHONE_NUMBER',
});
/**
 * Tests for the key and not its value, so setting `make` to undefined clears the model too, while
 * a change of `price` leaves it alone.
 */
const follow = (change: Partial<Car>) => ('make' in change ? { model: undefined } : {});

const send = jest.fn<Promise<Errors<Car> | (() => void) | void>, [Car, AbortSignal]>();
const saveDraft = jest.fn();
let form: Form<Car>;

function CarForm({ need }: { need?: Need<Car> }) {
  const needs = () => (need ? [need] : []);
  const car = useForm({ initial: empty, check, follow, needs, send, saveDraft });
  // Has no dependency list, so `form` is replaced after every render and the tests read current
  // values. `void` keeps the assignment from being returned as a cleanup function.
  useLayoutEffect(() => void (form = car));
  return (
    <>
      <PickerField label="Model" text={car.values.model} {...car.mark('model')} />
      <TextField label="Price" {...car.field('price')} />
      <TickRow text="New" {...car.tick('isNew')} />
      <AppButton label={car.isBusy ? 'Wait' : 'Send'} onPress={car.submit} />
    </>
  );
}

const open = () =>
  render(
    <Provider store={store}>
      <CarForm />
    </Provider>,
  );
/**
 * The async `act` lets the promise steps after the press finish. The pattern takes both labels,
 * since the button is renamed while the form is busy.
 */
const press = () => act(async () => void fireEvent.press(screen.getByRole('button', { name: /Send|Wait/ })));
/**
 * Goes through `set` and not through an input, so it doesn't count as an edit by the user and
 * wouldn't cancel a waiting submit.
 */
const fill = () => act(() => form.set({ model: 'Rio', price: '5' }));

beforeEach(() => {
  jest.clearAllMocks();
  chooseLanguage(false);
  // `clearAllMocks` forgets calls but keeps implementations, so an answer set by an earlier test
  // has to be replaced here.
  send.mockResolvedValue(undefined);
});

test('errors appear with the first try, follow what is typed, and hold the form back', async () => {
  open();
  expect(form.errors).toEqual({});
  await press();
  expect(send).not.toHaveBeenCalled();
  expect(screen.getAllByText('*Required')).toHaveLength(2);
  // Two fields are wrong, but only the first that has a view is scrolled to.
  expect(reveal).toHaveBeenCalledTimes(1);
  fireEvent.changeText(screen.getByLabelText('Price'), '-1');
  expect(form.errors.price).toBe('INVALID_PHONE_NUMBER');
  fill();
  expect(screen.queryByText('*Required')).toBeNull();
});

test('a change takes along what hung on the old value, and the draft keeps both', () => {
  open();
  fill();
  fireEvent.press(screen.getByRole('checkbox'));
  act(() => form.set({ make: 'Kia' }));
  expect(form.values).toEqual({ make: 'Kia', model: undefined, price: '5', isNew: true });
  expect(saveDraft).toHaveBeenLastCalledWith(form.values);
});

test('a change of one field leaves the properties of all others as they were', () => {
  const drawn: string[] = [];
  const Field = memo(function Field({ name }: { name: string }) {
    // Runs after every render of the memoised field, so a name is logged exactly when one of its
    // properties has changed.
    useLayoutEffect(() => void drawn.push(name));
    return null;
  });
  function Fields() {
    const car = useForm({ initial: empty, check, send });
    useLayoutEffect(() => void (form = car));
    return (
      <>
        <Field name="model" {...car.control('model')} />
        <Field name="price" {...car.field('price')} />
        <Field name="isNew" {...car.tick('isNew')} />
      </>
    );
  }
  render(<Provider store={store}>{<Fields />}</Provider>);
  // Drops the names logged by mounting.
  drawn.length = 0;
  act(() => form.set({ price: '7' }));
  expect(drawn).toEqual(['price']);
});

test('sends once at a time, and shows what the server refuses until it changes', async () => {
  let answer = (_: Errors<Car>) => {};
  send.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  open();
  fill();
  await press();
  // The first promise is still pending, so this press finds the form busy and returns without
  // sending.
  await press();
  expect(send).toHaveBeenCalledTimes(1);
  await act(async () => answer({ price: 'PHONE_ALREADY_EXIST' }));
  expect(form.isBusy).toBe(false);
  screen.getByText('Phone already exists');
  fireEvent.changeText(screen.getByLabelText('Price'), '6');
  expect(form.errors.price).toBeUndefined();
});

test('a failure ends the waiting and is told', async () => {
  send.mockRejectedValue(new Error('offline'));
  open();
  fill();
  await press();
  expect(form.isBusy).toBe(false);
  expect(showToast).toHaveBeenCalledWith('something went wrong');
});

test('who stops waiting can send again, and the first answer changes nothing', async () => {
  let refuse = (_: Errors<Car>) => {};
  send.mockReturnValueOnce(new Promise((resolve) => (refuse = resolve)));
  open();
  fill();
  await press();
  act(() => form.stop());
  expect(send.mock.calls[0][1].aborted).toBe(true);
  send.mockReturnValueOnce(new Promise(() => {}));
  await press();
  // The first run finds its own signal aborted and returns before it touches the state. Otherwise
  // it would show the error and end the busy state of the second send.
  await act(async () => refuse({ price: 'PHONE_ALREADY_EXIST' }));
  expect(form.isBusy).toBe(true);
  expect(form.errors).toEqual({});
});

/** An answer that is still on its way. */
function later<Answer>() {
  // A placeholder until the promise is made; its executor runs at once, so `answer` is the real
  // resolver before `later` returns.
  let answer = (_: Answer) => {};
  const promise = new Promise<Answer>((resolve) => (answer = resolve));
  return { promise, answer: (value: Answer) => act(async () => answer(value)) };
}

test('sending waits for the answers it needs, and asks again for one that failed', async () => {
  const retry = jest.fn();
  const draw = (need: Partial<Need<Car>>) => (
    <Provider store={store}>
      <CarForm need={{ isLoading: false, retry, fills: ['price'], ...need }} />
    </Provider>
  );
  render(draw({ isLoading: true }));
  await press();
  // The empty price is excused because the need will fill it, but the empty model isn't, so this
  // press fails validation and doesn't wait.
  expect(form.isBusy).toBe(false);
  act(() => form.set({ model: 'Rio' }));
  await press();
  expect(form.isBusy).toBe(true);

  screen.rerender(draw({ hasFailed: true }));
  await waitFor(() => expect(form.isBusy).toBe(false));
  expect(showToast).toHaveBeenCalledTimes(1);

  // Not awaited: on a busy machine the form would look at the failed answer once more.
  fireEvent.press(screen.getByRole('button', { name: /Send|Wait/ }));
  expect(retry).toHaveBeenCalledTimes(1);
  expect(send).not.toHaveBeenCalled();
  act(() => form.set({ price: '5' }));
  screen.rerender(draw({}));
  // The price is now set and nothing is missing, so the waiting submit goes on without another
  // press. The empty objects match the signal and the form ID, whatever they contain.
  await waitFor(() => expect(send.mock.calls).toMatchObject([[{ price: '5' }, {}, {}]]));
});

test.each(['failed', 'loading'])(
  'without an answer that is optional, and %s at first, it is sent after one more try',
  async (phase) => {
    const first = later<void>();
    const request = jest.fn(async () => {
      // Holds back the first call alone; later calls fail straight away.
      if (request.mock.calls.length === 1) await first.promise;
      throw new Error('offline');
    });
    function CarAndPrice() {
      return <CarForm need={optional(useAnswerFor('price', request))} />;
    }
    render(
      <Provider store={store}>
        <CarAndPrice />
      </Provider>,
    );
    fill();
    if (phase === 'failed') await first.answer();
    await press();
    // Does nothing in the "failed" case, as the promise is already settled. In the "loading" case
    // the first request fails here, while the submit waits, and that sets off the one retry.
    await first.answer();
    await waitFor(() => expect(send).toHaveBeenCalledTimes(1));
    expect(request).toHaveBeenCalledTimes(2);
    expect(showToast).not.toHaveBeenCalled();

    // The network may be back by the next press.
    await press();
    await waitFor(() => expect(send).toHaveBeenCalledTimes(2));
    // A new press starts without having waited, so it retries once more before it gives up: three
    // requests for two sends.
    expect(request).toHaveBeenCalledTimes(3);
  },
);

test('who types while the form waits sends it by themselves', async () => {
  const draw = (isLoading: boolean) => (
    <Provider store={store}>
      <CarForm need={{ isLoading, retry: jest.fn() }} />
    </Provider>
  );
  render(draw(true));
  fill();
  await press();
  // Typing goes through the field's own handler, which ends the waiting; `form.set` would have let
  // it continue.
  fireEvent.changeText(screen.getByLabelText('Price'), '90');
  screen.rerender(draw(false));
  await act(settled);
  expect(send).not.toHaveBeenCalled();
  expect(form.isBusy).toBe(false);
});

test('an answer fills only what nobody has touched, and is dropped once its question has changed', async () => {
  open();
  fill();
  const first = later<Partial<Car>>();
  const second = later<Partial<Car>>();
  act(
    () =>
      void form.ask(
        ['model'],
        () => first.promise,
        (found) => found,
      ),
  );
  act(
    () =>
      void form.ask(
        ['isNew'],
        () => second.promise,
        (found) => found,
      ),
  );
  // Ends neither question, since they depend on `model` and `isNew`, but it protects the price:
  // the answer's "1" is left out because "7" differs from the value at the time of asking.
  act(() => form.set({ price: '7' }));
  await first.answer({ price: '1', make: 'Kia' });
  expect(form.values).toMatchObject({ price: '7', make: 'Kia' });
  // `isNew` is what the second question was asked about, so ticking it drops that question, and
  // "Opel" is ignored.
  fireEvent.press(screen.getByRole('checkbox'));
  await second.answer({ make: 'Opel' });
  expect(form.values.make).toBe('Kia');
});

test('a changed question ends the waiting for its answer', async () => {
  open();
  fill();
  // The request never settles, so only the changed price can end it. `ask` then resolves instead
  // of rejecting, and the action finishes like one without a result.
  send.mockImplementation(() =>
    form.ask(
      ['price'],
      () => new Promise(() => {}),
      () => {},
    ),
  );
  await press();
  expect(form.isBusy).toBe(true);
  await act(async () => form.set({ price: '90' }));
  expect(form.isBusy).toBe(false);
});

test('what follows a send is left out for whoever has gone', async () => {
  const close = jest.fn();
  for (const hasGone of [false, true]) {
    const sent = later<() => void>();
    send.mockReturnValue(sent.promise);
    const { unmount } = open();
    fill();
    await press();
    if (hasGone) unmount();
    await sent.answer(close);
    // `close` isn't cleared between the rounds: the mounted form calls it once, and the unmounted
    // one must add nothing, as leaving aborts the signal.
    expect(close).toHaveBeenCalledTimes(1);
    unmount();
  }
});
