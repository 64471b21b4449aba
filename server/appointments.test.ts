/*
 * Drives the workshop requests through a test server the way a signed-in customer would. The tests
 * cover the capacity of a slot, who may change a booking, what an update keeps, and which days are
 * refused. Dates are counted from today, so the tests do not depend on the day they run.
 */
import { dayIn } from './data/appointments';
import { testServer } from './testServer';

/**
 * This branch has one lane, so a single booking fills a slot.
 */
const IRBID = 4;
const { post, signIn } = testServer();

async function customer(UserID: number) {
  const token = await signIn(UserID);
  // The spread comes last, so a test can replace DrovikUserID and name another user under its own
  // token.
  const send = (request: string, fields: object = {}) =>
    post(`workshop/${request}`, { DrovikUserID: UserID, ...fields }, token);
  return {
    send,
    list: async () => (await send('GetCustomerGradixAppointments', { PageNo: 1 })).body.Appointments,
  };
}

const isFriday = (day: string) => new Date(day).getUTCDay() === 5;
/**
 * Two days in a row cannot both be Fridays, so one is always found, and it is far enough ahead
 * that none of its slots has passed.
 */
const openDay = [20, 21].map(dayIn).find((day) => !isFriday(day))!;
const slots = async (AppointmentDate = openDay) =>
  (await post('workshop/GetGradixAppointmentSlots', { AppointmentDate, BranchID: IRBID, Language: 'en' }))
    .body;

test('a slot takes one car; cancelled, it is free for the next, and nobody touches the booking of another', async () => {
  const [ahmad, dealer] = [await customer(1), await customer(3)];
  // Some slots are already full with cars of others, so the test looks for one with room.
  const free = (await slots()).find((slot: any) => slot.AppointmentCount < slot.AppointmentTimeSlotCount);
  const body = {
    BranchID: IRBID,
    AppointmentDate: openDay,
    AppointmentSlotID: free.AppointmentSlotID,
    PackageID: 1,
  };

  const first = await ahmad.send('SaveGradixAppointment', body);
  expect(first.status).toBe(200);
  // The body names no language, so the message comes in English.
  expect(await dealer.send('SaveGradixAppointment', body)).toMatchObject({
    status: 400,
    body: { Message: expect.stringContaining('no longer available') },
  });
  const [booked] = await ahmad.list();
  expect(booked).toMatchObject({
    AppointmentID: first.body,
    StatusID: 5,
    AppointmentTime: free.AppointmentTime,
  });

  const target = { AppointmentID: first.body };
  for (const request of ['OnRejectGradixAppointment', 'UpdateGradixAppointment']) {
    expect((await dealer.send(request, target)).status).toBe(403);
    // Naming the owner in the body does not help: the token decides whose booking may be touched.
    expect((await dealer.send(request, { ...target, DrovikUserID: 1 })).status).toBe(403);
  }
  expect((await ahmad.send('OnRejectGradixAppointment', target)).status).toBe(200);
  // A cancelled booking stays in the list, with another status.
  expect((await ahmad.list())[0].StatusID).toBe(18);
  expect((await dealer.send('SaveGradixAppointment', body)).status).toBe(200);
  // One row proves that the refused attempt above stored nothing.
  expect(await dealer.list()).toHaveLength(1);
});

test('a visit at the car keeps its address and price when something else changes', async () => {
  const ahmad = await customer(1);
  // Branch 3 is the visit at the car, so the body has no slot.
  const body = {
    BranchID: 3,
    AppointmentDate: openDay,
    PackageID: 1,
    Location: 'Jabal Amman',
    PackagePrice: 45,
  };
  const { body: AppointmentID } = await ahmad.send('SaveGradixAppointment', body);
  // Branch, date, address and price are left out here and must survive the update.
  await ahmad.send('UpdateGradixAppointment', { AppointmentID, PackageID: 1, Comment: 'Ring twice' });
  expect((await ahmad.list())[0]).toMatchObject({
    ...body,
    AppointmentDate: `${openDay}T00:00:00`,
    Comment: 'Ring twice',
  });
});

test('a closed day says so, and what is over cannot be booked', async () => {
  // Seven days in a row hold exactly one Friday.
  const friday = [1, 2, 3, 4, 5, 6, 7].map(dayIn).find(isFriday);
  expect((await slots(friday)).Message).toContain('Friday');
  const past = [-3, -4].map(dayIn).find((day) => !isFriday(day))!;
  expect((await slots(past)).every((slot: any) => slot.isTimePassed === 1)).toBe(true);
  // Slot 409 is nine o'clock at branch 4.
  const body = { BranchID: IRBID, AppointmentDate: past, AppointmentSlotID: 409, PackageID: 1 };
  expect((await (await customer(1)).send('SaveGradixAppointment', body)).status).toBe(400);
});
