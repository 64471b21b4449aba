import { paths, serve } from '@/testing/fakeServer';
import type { AppointmentRequest } from '@/data/types';

import { BookGradixAppointment } from './inspections';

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
  serve(() => 'offline');
  expect((await BookGradixAppointment(wanted)).error?.response).toBeUndefined();
  // Still no network: it can't be told, so nothing is sent.
  await BookGradixAppointment(wanted);
  expect(paths()).toEqual([SAVE, LIST]);

  serve((path) => ({ body: path === LIST ? { Appointments } : 78 }));
  expect(await BookGradixAppointment(wanted)).toEqual({ data, error: null });
  expect(paths()).toEqual(sent);
});
