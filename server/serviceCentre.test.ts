import type { FastifyInstance } from 'fastify';

import { dayIn, isFriday } from './data/appointments';
import { buildServer } from './index';

const SECRET = 'test-secret';
let app: FastifyInstance;
beforeAll(async () => {
  app = await buildServer({ ads: 20, appSecret: SECRET });
});
afterAll(() => app.close());

async function post(path: string, payload: object, token = '') {
  const headers = { appsecret: SECRET, ...(token && { authorization: `Bearer ${token}` }) };
  const answer = await app.inject({ method: 'POST', url: `/api/${path}`, headers, payload });
  return { status: answer.statusCode, body: answer.json() };
}

async function signIn(UserID: number) {
  const code = { PhoneNumber: `+96279000000${UserID}`, PhoneVerifyToken: '123456' };
  const { body } = await post('Account/WhatsappVerifyPhoneCodeOnSignin', code);
  return (request: string, fields: object) =>
    post(`workshop/${request}`, { TarvUserID: UserID, ModifiedBy: UserID, ...fields }, body.access_token);
}

const [openDay, nextDay] = Array.from({ length: 4 }, (_, index) => dayIn(20 + index)).filter(
  (day) => !isFriday(day),
);
const slots = (AppointmentDate: string) =>
  post('workshop/WorkshopAppointmentSlots', { AppointmentDate, EngineTypeID: 1, ServiceTypeID: 301 });
const firstFree = async (day: string) =>
  (await slots(day)).body.AppointmentSlot.find((slot: any) => slot.BookingAllowed).AppointmentSlotID;

test('a booking closes its time, moves, and is its owner’s alone', async () => {
  const [ahmad, showroom] = [await signIn(1), await signIn(2)];
  const AppointmentSlotID = await firstFree(openDay);
  const wanted = { AppointmentDate: openDay, AppointmentSlotID, ServiceTypeID: 301, ModelID: 3902 };
  const { AppointmentID } = (await ahmad('SaveAppointment', wanted)).body;
  const refused = await showroom('SaveAppointment', wanted);
  expect(JSON.parse(refused.body.Message).Message).toContain('just been taken');

  const target = { AppointmentID };
  for (const request of ['UpdateAppointment', 'DeleteAppointment']) {
    expect((await showroom(request, { ...wanted, ...target })).status).toBe(403);
    expect((await showroom(request, { ...wanted, ...target, TarvUserID: 1, ModifiedBy: 1 })).status).toBe(
      403,
    );
  }
  // It may keep its own time, or take another.
  expect((await ahmad('UpdateAppointment', { ...wanted, ...target })).status).toBe(200);
  const other = { ...wanted, AppointmentDate: nextDay, AppointmentSlotID: await firstFree(nextDay) };
  expect((await ahmad('UpdateAppointment', { ...other, ...target })).status).toBe(200);
  expect((await showroom('SaveAppointment', wanted)).status).toBe(200);

  expect((await ahmad('DeleteAppointment', target)).status).toBe(200);
  const { body } = await ahmad('getAppointmentForCustomer', { PageNumber: 1 });
  expect(body.getallAppointmentForCustomer[0]).toMatchObject({ AppointmentID, AppointmentStatusID: 5 });
});

test('a day that is over has no times, and nobody reads the history of another’s car', async () => {
  const past = [-3, -4].map(dayIn).find((day) => !isFriday(day))!;
  expect((await slots(past)).body.AppointmentSlot).toEqual([]);
  const showroom = await signIn(2);
  expect((await showroom('GetVehicleHistory', { VehicleID: 7001, PageNumber: 1 })).status).toBe(403);
  expect((await showroom('GetWorkshopVehicles', { ContactMobile: '+962790000001' })).status).toBe(403);
});
