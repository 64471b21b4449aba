import { forgetTries, sendOnce } from './sendOnce';

jest.spyOn(console, 'warn').mockImplementation(() => {});

type Booking = { time: string; notes: string };
const first: Booking = { time: '10:00', notes: '' };
const changed: Booking = { time: '10:00', notes: 'Ring twice' };

/** A server that keeps bookings, and whose answers can be late or lost. */
function bookings(key: string) {
  const kept: Booking[] = [];
  const state = { isOffline: false, isLost: false, refuses: false };
  async function serve<Answer>(work: () => Answer) {
    await Promise.resolve();
    if (state.isOffline) throw { message: 'Network Error' };
    if (state.refuses) throw { response: { status: 400 } };
    const data = work();
    if (state.isLost) throw { message: 'No answer in time' };
    return { data };
  }
  const pair = <Answer>(answer: Promise<{ data: Answer }>) =>
    answer.then(
      ({ data }) => ({ data, error: null }),
      (error) => ({ data: null, error }),
    );
  const book = (body: Booking, form?: object) =>
    sendOnce<Booking, number>({
      key: form ? `${key} ${body.notes}` : key,
      form,
      body,
      send: (booking) => serve(() => kept.push(booking)),
      find: () => pair(serve(() => kept.length || undefined)),
      change: (number, booking) => pair(serve(() => ((kept[number - 1] = booking), number))),
    });
  return { kept, state, book };
}

test('the same booking joins the one that is running, a changed one becomes it', async () => {
  const { kept, book } = bookings('running');
  const answers = await Promise.all([book(first), book(first), book(changed), book(changed)]);
  expect(answers.map(({ data }) => data)).toEqual([1, 1, 1, 1]);
  expect(kept).toEqual([changed]);
  // Booked, and known: another one is wanted.
  await book(changed);
  expect(kept).toHaveLength(2);
});

test('a booking whose answer was lost is changed, also after tries that reached nobody', async () => {
  const { kept, state, book } = bookings('lost');
  state.isLost = true;
  expect((await book(first)).error).toBeTruthy();
  state.isOffline = true;
  expect((await book(changed)).error).toBeTruthy();
  state.isOffline = state.isLost = false;
  state.refuses = true;
  expect((await book(changed)).error).toBeTruthy();
  state.refuses = false;
  expect(await book(changed)).toEqual({ data: 1, error: null });
  expect(kept).toEqual([changed]);
});

test('a refused booking, or one that never arrived, is sent anew', async () => {
  const { kept, state, book } = bookings('refused');
  state.refuses = true;
  await book(first);
  state.refuses = false;
  state.isOffline = true;
  await book(first);
  state.isOffline = false;
  await book(changed);
  expect(kept).toEqual([changed]);
});

test('a form that is corrected after a lost answer changes what it sent, whatever names it now', async () => {
  const { kept, state, book } = bookings('corrected');
  const form = {};
  state.isLost = true;
  await book(first, form);
  state.isLost = false;
  await book(changed, form);
  expect(kept).toEqual([changed]);
  // Another form is another wish.
  await book(first, {});
  expect(kept).toHaveLength(2);
});

test('the next user’s booking has nothing to do with a lost one of the former', async () => {
  const { kept, state, book } = bookings('forgotten');
  state.isLost = true;
  await book(first);
  forgetTries();
  state.isLost = false;
  await book(changed);
  expect(kept).toEqual([first, changed]);
});
