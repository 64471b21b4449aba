/*
 * Exercises the workshop's appointment requests through a test server, as two signed-in customers.
 * The tests share that server and its data, so bookings made in one are still there in the next.
 * Days are computed relative to today, and Fridays are left out.
 */
import { dayIn, isFriday } from './data/appointments';
import { testServer } from './testServer';

const { post, signIn } = testServer();

/**
 * `fields` is spread last, so a test can replace the user ids in the body while the token stays
 * that of the signed-in user.
 */
async function customer(UserID: number) {
  const token = await signIn(UserID);
  return (request: string, fields: object) =>
    post(`workshop/${request}`, { TarvUserID: UserID, ModifiedBy: UserID, ...fields }, token);
}

/**
 * Four days in a row hold at most one Friday, so at least three remain and both names get a day.
 */
const [openDay, nextDay] = Array.from({ length: 4 }, (_, index) => dayIn(20 + index)).filter(
  (day) => !isFriday(day),
);
const slots = (AppointmentDate: string) =>
  post('workshop/WorkshopAppointmentSlots', { AppointmentDate, EngineTypeID: 1, ServiceTypeID: 301 });
/**
 * Throws when the day has no bookable time, which fails the test at once.
 */
const firstFree = async (day: string) =>
  (await slots(day)).body.AppointmentSlot.find((slot: any) => slot.BookingAllowed).AppointmentSlotID;

test('a booking closes its time, moves, and is its owner’s alone', async () => {
  const [ahmad, showroom] = [await customer(1), await customer(2)];
  const AppointmentSlotID = await firstFree(openDay);
  const wanted = { AppointmentDate: openDay, AppointmentSlotID, ServiceTypeID: 301, ModelID: 3902 };
  const { AppointmentID } = (await ahmad('SaveAppointment', wanted)).body;
  const refused = await showroom('SaveAppointment', wanted);
  // The message is itself JSON text, so it has to be parsed once more.
  expect(JSON.parse(refused.body.Message).Message).toContain('just been taken');

  const target = { AppointmentID };
  for (const request of ['UpdateAppointment', 'DeleteAppointment']) {
    expect((await showroom(request, { ...wanted, ...target })).status).toBe(403);
    // Here the body claims to be user 1 while the token still belongs to user 2; the answer must
    // stay 403.
    expect((await showroom(request, { ...wanted, ...target, TarvUserID: 1, ModifiedBy: 1 })).status).toBe(
      403,
    );
  }
  // It may keep its own time, or take another.
  expect((await ahmad('UpdateAppointment', { ...wanted, ...target })).status).toBe(200);
  const other = { ...wanted, AppointmentDate: nextDay, AppointmentSlotID: await firstFree(nextDay) };
  expect((await ahmad('UpdateAppointment', { ...other, ...target })).status).toBe(200);
  // The same booking was refused above. It succeeds now because the move to the next day freed the
  // first time.
  expect((await showroom('SaveAppointment', wanted)).status).toBe(200);

  expect((await ahmad('DeleteAppointment', target)).status).toBe(200);
  const { body } = await ahmad('getAppointmentForCustomer', { PageNumber: 1 });
  // A deleted appointment stays in the customer's list, with status 5.
  expect(body.getallAppointmentForCustomer[0]).toMatchObject({ AppointmentID, AppointmentStatusID: 5 });
});

test('a day that is over has no times, and nobody reads the history of another’s car', async () => {
  // Two neighbouring days cannot both be Fridays, so one is always found.
  const past = [-3, -4].map(dayIn).find((day) => !isFriday(day))!;
  expect((await slots(past)).body.AppointmentSlot).toEqual([]);
  const showroom = await customer(2);
  expect((await showroom('GetVehicleHistory', { VehicleID: 7001, PageNumber: 1 })).status).toBe(403);
  expect((await showroom('GetWorkshopVehicles', { ContactMobile: '+962790000001' })).status).toBe(403);
});
