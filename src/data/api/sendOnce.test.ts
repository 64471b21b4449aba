/*
 * Checks that `sendOnce` neither doubles nor loses a booking when answers go missing, against a
 * small server played by the array `kept`. `book` plays one press of a form's button: it gives
 * `sendOnce` a send, a lookup and a change that work on that array, and `fate` decides how the
 * write ends. The outcome comes back as a short text such as "saved Mon a", which the table
 * compares together with what the server holds in the end.
 */
import { apiCall } from './answers';
import { forgetTries, sendOnce } from './sendOnce';

jest.spyOn(console, 'warn').mockImplementation(() => {});

/** `lost` and `502` are saved; `slow` is saved, but not listed until the next request. */
type Fate = 'ok' | 'lost' | 'slow' | '502' | '400' | 'dropped' | 'offline';
type Send = { form?: string; vin?: string; fate?: Fate };

/** Keeps bookings such as "Mon a": the server can change the note, but not the day. */
let kept: string[];
/**
 * Hidden from the lookup until another write gets through. In "two lost answers", "Mon a" is
 * hidden when "Tue a" looks for it, so "Tue a" is sent too; the third press then finds both, and
 * with two records nothing is changed.
 */
let unlisted: string | undefined;
let isOffline = false;

// The list of tries belongs to the module and outlives a test; a lost "Mon a" of one row would
// otherwise be looked for in the next.
beforeEach(() => {
  kept = [];
  unlisted = undefined;
  forgetTries();
});

function book(body: string, { form = 'one', vin, fate = 'ok' }: Send = {}) {
  const isOfDay = (booking: string) => booking.startsWith(body.slice(0, 3));
  // Without an index the booking is appended, so a request that is sent twice shows as two
  // entries; with one it replaces that entry.
  async function write(index?: number) {
    await Promise.resolve();
    if (fate === '400') throw { response: { status: 400 } };
    if (fate === 'dropped' || fate === 'offline') throw { message: 'Network Error' };
    kept[index ?? kept.length] = body;
    unlisted = fate === 'slow' ? body : undefined;
    if (fate === 'ok') return { data: body };
    throw fate === '502' ? { response: { status: 502 } } : { message: 'No answer in time' };
  }
  // Set here and not in `write`, because the lookup for an earlier try comes before the write and
  // has to fail as well.
  isOffline = fate === 'offline';
  return sendOnce<string, string>({
    key: vin,
    formID: form,
    body,
    send: () => write(),
    find: () =>
      apiCall(async () => {
        if (isOffline) throw { message: 'Network Error' };
        return { data: kept.find((booking) => isOfDay(booking) && booking !== unlisted) };
      }),
    // With "Mon a" saved, "Mon b" is of the same day and overwrites entry 0. "Tue a" gets
    // undefined, which makes `sendOnce` report the earlier booking instead.
    change: (saved) => (isOfDay(saved) ? apiCall(() => write(kept.indexOf(saved))) : undefined),
  }).then(({ data, error, isEarlier }) => (error ? 'failed' : `${isEarlier ? 'earlier' : 'saved'} ${data}`));
}

const lost = { fate: 'lost' } as const;

// prettier-ignore
test.each<[string, [string, Send?][], string, string[]]>([
  ['a lost answer', [['Mon a', lost], ['Mon a']], 'saved Mon a', ['Mon a']],
  ['a 5xx, which may have arrived', [['Mon a', { fate: '502' }], ['Mon a']], 'saved Mon a', ['Mon a']],
  ['a refusal', [['Mon a', { fate: '400' }], ['Tue a']], 'saved Tue a', ['Tue a']],
  ['a try that never arrived', [['Mon a', { fate: 'dropped' }], ['Tue a']], 'saved Tue a', ['Tue a']],
  ['a confirmed booking', [['Mon a'], ['Mon a']], 'saved Mon a', ['Mon a', 'Mon a']],
  ['a lost answer and a correction', [['Mon a', lost], ['Mon b']], 'saved Mon b', ['Mon b']],
  ['corrections that fail', [['Mon a', lost], ['Mon b', { fate: 'offline' }], ['Mon b', { fate: '400' }], ['Mon b']], 'saved Mon b', ['Mon b']],
  ['a lost correction that is taken back', [['Mon a', lost], ['Mon b', lost], ['Mon a']], 'saved Mon a', ['Mon a']],
  ['a correction that the server can’t make', [['Mon a', lost], ['Tue a', lost]], 'earlier Mon a', ['Mon a']],
  ['being told, a second booking', [['Mon a', lost], ['Tue a'], ['Tue a']], 'saved Tue a', ['Mon a', 'Tue a']],
  ['being told, the first again', [['Mon a', lost], ['Tue a'], ['Mon a']], 'saved Mon a', ['Mon a']],
  ['two lost answers', [['Mon a', { fate: 'slow' }], ['Tue a', lost], ['Tue a']], 'earlier Mon a', ['Mon a', 'Tue a']],
  ['a lost answer in another form', [['Mon a', lost], ['Mon b', { form: 'two' }]], 'saved Mon b', ['Mon a', 'Mon b']],
  ['the same for that VIN in another form', [['Mon a', { ...lost, vin: 'V' }], ['Mon a', { form: 'two', vin: 'V' }]], 'saved Mon a', ['Mon a']],
  ['another for that VIN in another form', [['Mon a', { ...lost, vin: 'V' }], ['Mon b', { form: 'two', vin: 'V' }]], 'earlier Mon a', ['Mon a']],
])('after %s', async (_, sends, lastResult, onServer) => {
  let result;
  for (const [body, how] of sends) result = await book(body, how);
  expect([result, kept]).toEqual([lastResult, onServer]);
});

// The second "Mon a" gets the promise of the first. "Mon b" waits, finds "Mon a" and changes it,
// then "Mon c" does the same to "Mon b", so one entry remains. The two "Tue a" share neither form
// nor key, and both are sent.
test('the same request joins the running one, a corrected one follows it, another form’s is its own', async () => {
  const results = await Promise.all([book('Mon a'), book('Mon a'), book('Mon b'), book('Mon c')]);
  expect(results).toEqual(['saved Mon a', 'saved Mon a', 'saved Mon b', 'saved Mon c']);
  expect(kept).toEqual(['Mon c']);
  await Promise.all([book('Tue a'), book('Tue a', { form: 'two' })]);
  expect(kept).toEqual(['Mon c', 'Tue a', 'Tue a']);
});

// Both bookings come from form "one" on the same day, so without `forgetTries` the second would
// replace the first and leave just "Mon b".
test('the next user’s booking has nothing to do with a lost one of the former', async () => {
  await book('Mon a', lost);
  forgetTries();
  await book('Mon b');
  expect(kept).toEqual(['Mon a', 'Mon b']);
});
