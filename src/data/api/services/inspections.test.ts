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
const arrived = { ...wanted, AppointmentID: 77, StatusID: 5, AppointmentDate: '2026-12-30T00:00:00' };

const SAVE = 'api/workshop/SaveGradixAppointment';
const LIST = 'api/workshop/GetCustomerGradixAppointments';

test.each([
  ['that arrived is found and not sent twice', [arrived], 77, [LIST]],
  ['that got lost is sent again', [{ ...arrived, StatusID: 18 }], 78, [LIST, SAVE]],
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

test('a confirmed booking is not taken for the lost one of a second car of that model', async () => {
  serve(() => ({ body: 90 }));
  await bookInspection(wanted, Symbol());
  const formID = Symbol();
  serve(() => 'offline');
  await bookInspection(wanted, formID);
  serve((path) => ({ body: path === LIST ? { Appointments: [{ ...arrived, AppointmentID: 90 }] } : 91 }));
  await bookInspection({ ...wanted, Comment: 'The red one' }, formID);
  expect(paths()).toEqual([LIST, SAVE]);
});
