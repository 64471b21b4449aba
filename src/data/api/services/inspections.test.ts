/*
 * Books against a fake server and checks, by the requested paths, when a booking that got no
 * answer is looked up in the customer's list and when it is sent again. Calls that share one
 * Symbol are tries of the same form. The second group makes sure that a similar booking from
 * another form is not taken for the lost one.
 */
import { paths, serve } from '@/testing/fakeServer';
import type { AppointmentRequest } from '@/data/types';

import { bookInspection } from './inspections';

jest.spyOn(console, 'warn').mockImplementation(() => {});

const wanted = {
  DrovikUserID: 1,
  BranchID: 4,
  AppointmentDate: '2026-12-30',
  AppointmentSlotID: 410,
  Model: 3902,
} as AppointmentRequest;
/**
 * The listed row carries a time after the date, yet "2026-12-30T00:00:00" still matches the
 * requested "2026-12-30" because the visit is compared by the start of the text.
 */
const arrived = { ...wanted, AppointmentID: 77, StatusID: 5, AppointmentDate: '2026-12-30T00:00:00' };

const SAVE = 'api/workshop/SaveGradixAppointment';
const LIST = 'api/workshop/GetCustomerGradixAppointments';

test.each([
  ['that arrived is found and not sent twice', [arrived], 77, [LIST]],
  ['that got lost is sent again', [{ ...arrived, StatusID: 18 }], 78, [LIST, SAVE]],
  ['is sent again past a broken row', [{ ...arrived, AppointmentDate: {} }], 78, [LIST, SAVE]],
])('a booking without an answer %s', async (_, Appointments, data, sent) => {
  const formID = Symbol();
  const book = () => bookInspection(wanted, formID);
  serve(() => 'offline');
  expect((await book()).error?.response).toBeUndefined();
  // Still no network: it can't be told, so nothing is sent.
  await book();
  expect(paths()).toEqual([SAVE, LIST]);

  serve((path) => ({ body: path === LIST ? { Appointments } : 78 }));
  expect(await book()).toMatchObject({ data: { AppointmentID: data }, error: null });
  expect(paths()).toEqual(sent);
});

// Booking 90 is ruled out because it was confirmed. Booking 92 was never confirmed: it is ruled
// out because the second form reads the list before its first send, as another form is still
// unanswered. It needs its own number, since 90 stays among the confirmed ones from the case
// before.
test.each([
  ['a confirmed booking', 90, { body: 90 }],
  ['a booking without an answer', 92, 'offline' as const],
])('%s is not taken for the lost one of a second car of that model', async (_, AppointmentID, answer) => {
  serve(() => answer);
  await bookInspection(wanted, Symbol());
  const formID = Symbol();
  const list = { body: { Appointments: [{ ...arrived, AppointmentID }] } };
  serve((path) => (path === LIST ? list : 'offline'));
  await bookInspection(wanted, formID);
  serve((path) => (path === LIST ? list : { body: 91 }));
  await bookInspection({ ...wanted, Comment: 'The red one' }, formID);
  expect(paths().filter((path) => path !== LIST)).toEqual([SAVE]);
});
