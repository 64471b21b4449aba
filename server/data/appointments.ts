/*
 * Offers the slots of a branch, books them and describes bookings for their users. Slots are not
 * stored: slotsOf works them out for each request from the opening hours and the bookings in the
 * world. book takes its decision from the same list, so what is offered and what is accepted
 * agree. A booking's status is not stored either, except that it was cancelled; it follows from
 * the clock.
 */
import { badRequest } from '../http/failure';
import type { World } from '../world';
import { makeOf, modelOfId } from './catalogue';
import type { User } from './users';

type Branch = {
  /**
   * Times 100 it is the base of the branch's slot IDs.
   */
  BranchID: number;
  name: string;
  arabic: string;
  place: [latitude: number, longitude: number] | null;
  /** Cars that it inspects at the same time; 0: the inspector drives to the car, without slots. */
  lanes: number;
};

/**
 * The one branch without lanes; book treats it apart, and slotsOf refuses it.
 */
const AT_THE_CAR = 3;
export const branches: Branch[] = [
  { BranchID: 1, name: 'Amman - Al Bayader', arabic: 'عمّان - البيادر', place: [31.9487, 35.8317], lanes: 2 },
  {
    BranchID: 2,
    name: 'Zarqa free zone',
    arabic: 'المنطقة الحرة - الزرقاء',
    place: [32.0728, 36.2],
    lanes: 1,
  },
  { BranchID: AT_THE_CAR, name: 'We come to your car', arabic: 'نأتي إلى سيارتك', place: null, lanes: 0 },
  { BranchID: 4, name: 'Irbid - Al Husn', arabic: 'إربد - الحصن', place: [32.4889, 35.88], lanes: 1 },
];

export const packages = [
  { PackageID: 1, PackageName: 'Premium', PackageArabicName: 'الشامل', Price: null },
  { PackageID: 2, PackageName: 'Core', PackageArabicName: 'الرئيسي', Price: null },
  { PackageID: 3, PackageName: 'Basic', PackageArabicName: 'الأساسي', Price: null },
  { PackageID: 7, PackageName: 'Electro', PackageArabicName: 'الكهربائي', Price: 35 },
];

/**
 * Kept after it is cancelled or over, so that its user's list can still show it.
 */
export type Appointment = {
  AppointmentID: number;
  UserID: number;
  BranchID: number;
  /**
   * A plain day such as 2030-05-14, in Jordan's time. slotsOf compares it as text, so the format
   * must not vary.
   */
  AppointmentDate: string;
  /**
   * Null for a visit at the car, which has a day but no time.
   */
  AppointmentSlotID: number | null;
  isCancelled: boolean;
  /** The request's other fields. */
  form: Record<string, unknown>;
};

/**
 * Starting hours, so the last inspection begins at 17:00.
 */
const HOURS = [9, 10, 11, 12, 13, 14, 15, 16, 17];
/**
 * The last two digits of a slot ID are its hour: 409 gives 09:00.
 */
export const timeOf = (slotID: number) => `${String(slotID % 100).padStart(2, '0')}:00`;
/** Jordan's clock is three hours ahead all year. */
export const startOf = (day: string, slotID: number | null) =>
  Date.parse(`${day}T${slotID ? timeOf(slotID) : '23:59'}:00+03:00`);
/**
 * Three hours are added before the UTC date is cut off, which gives the day in Jordan: at 22:30
 * UTC it is already 01:30 of the next day there.
 */
export const dayIn = (days: number) =>
  new Date(Date.now() + days * 86_400_000 + 3 * 3_600_000).toISOString().slice(0, 10);

/**
 * Midnight is set and read in UTC, so the server's own time zone cannot shift the weekday.
 */
export const isFriday = (day: string) => new Date(`${day}T00:00:00Z`).getUTCDay() === 5;

/** Cars of people outside the demo. */
export const isTakenByOthers = (day: string, slotID: number) =>
  (Number(day.slice(-2)) * 7 + slotID) % 5 === 0;

type Language = unknown;
/**
 * Returns the failure without throwing it; the caller must throw. Everything but "ar" gets
 * English.
 */
const says = (language: Language, english: string, arabic: string) =>
  badRequest(language === 'ar' ? arabic : english);

/** The day's slots of a branch; bookings that fill one close it for all. */
export function slotsOf(world: World, branchID: unknown, day: string, language: Language) {
  // Asking for lanes as well leaves out the visit at the car, which has no slots.
  const branch = branches.find(({ BranchID, lanes }) => BranchID === Number(branchID) && lanes);
  if (!branch) throw badRequest('BranchID is not valid');
  // The pattern checks the form, and the parse then refuses a month such as 13. Both come before
  // the Friday check, which needs a real date.
  if (!/^\d{4}-\d\d-\d\d$/.test(day) || Number.isNaN(Date.parse(day)))
    throw badRequest('AppointmentDate is not valid');
  if (isFriday(day)) throw says(language, 'We are closed on Fridays.', 'الفرع مغلق يوم الجمعة.');
  return HOURS.map((hour) => {
    const AppointmentSlotID = branch.BranchID * 100 + hour;
    // Cancelled bookings are skipped, and this alone frees their slot.
    const own = world.appointments.filter(
      (row) => !row.isCancelled && row.AppointmentDate === day && row.AppointmentSlotID === AppointmentSlotID,
    );
    // Cars of others fill all lanes at once. On the 15th, slot 410 is taken, as 15 × 7 + 410 = 515
    // divides by 5, while 409 is not.
    const others = isTakenByOthers(day, AppointmentSlotID) ? branch.lanes : 0;
    return {
      AppointmentSlotID,
      AppointmentTime: timeOf(AppointmentSlotID),
      AppointmentCount: own.length + others,
      AppointmentTimeSlotCount: branch.lanes,
      isTimePassed: startOf(day, AppointmentSlotID) < Date.now() ? 1 : 0,
    };
  });
}

/** Books a free slot, or an inspector who comes to the car. */
export function book(world: World, user: User, body: Record<string, unknown>): Appointment {
  const BranchID = Number(body.BranchID);
  const day = String(body.AppointmentDate);
  const language = body.Language;
  // Compared without conversion, so a PackageID sent as text is refused, although a BranchID sent
  // as text is accepted.
  if (!packages.some(({ PackageID }) => PackageID === body.PackageID))
    throw badRequest('PackageID is not valid');
  let AppointmentSlotID: number | null = null;
  if (BranchID === AT_THE_CAR) {
    // Without a slot the day counts until 23:59, so today can still be booked. The negated
    // comparison also catches an unreadable date, whose time is NaN.
    if (!(startOf(day, null) >= Date.now())) throw badRequest('AppointmentDate is not valid');
  } else {
    // Going through slotsOf applies its checks of branch, date and Friday here too.
    const slot = slotsOf(world, BranchID, day, language).find(
      (row) => row.AppointmentSlotID === body.AppointmentSlotID,
    );
    if (!slot || slot.isTimePassed || slot.AppointmentCount >= slot.AppointmentTimeSlotCount)
      throw says(
        language,
        'This time is no longer available, please choose another.',
        'هذا الموعد لم يعد متاحا، يرجى اختيار موعد آخر.',
      );
    AppointmentSlotID = slot.AppointmentSlotID;
  }
  const appointment = {
    AppointmentID: world.nextID(),
    UserID: user.UserID,
    BranchID,
    AppointmentDate: day,
    AppointmentSlotID,
    isCancelled: false,
    form: body,
  };
  // Nothing is awaited between the check of the slot and this push, so no other request can take
  // the same place in between. An await added there would break that.
  world.appointments.push(appointment);
  return appointment;
}

const HOUR = 3_600_000;
/**
 * isBooked compares with these very objects, so statusOf has to return them and not copies.
 */
const STATUS = {
  booked: { StatusID: 5, StatusName: 'Booked', StatusArabicName: 'محجوز' },
  done: { StatusID: 6, StatusName: 'Inspected', StatusArabicName: 'تم الفحص' },
  underWay: { StatusID: 7, StatusName: 'Being inspected', StatusArabicName: 'قيد الفحص' },
  cancelled: { StatusID: 18, StatusName: 'Cancelled', StatusArabicName: 'ملغى' },
};

function statusOf({ isCancelled, AppointmentDate, AppointmentSlotID }: Appointment) {
  if (isCancelled) return STATUS.cancelled;
  // The age is negative before the start. A slot at 09:00 is under way until 10:59 and done from
  // 11:00; a visit at the car counts as booked until 23:59 of its day.
  const age = Date.now() - startOf(AppointmentDate, AppointmentSlotID);
  return age < 0 ? STATUS.booked : age < 2 * HOUR ? STATUS.underWay : STATUS.done;
}
export const isBooked = (appointment: Appointment) => statusOf(appointment) === STATUS.booked;

/** An appointment as its user's list shows it, with what a change has to keep. */
export function appointmentRecord(appointment: Appointment) {
  const { form, AppointmentID, AppointmentDate, AppointmentSlotID, BranchID } = appointment;
  const branch = branches.find((row) => row.BranchID === BranchID);
  const kind = packages.find((row) => row.PackageID === form.PackageID);
  // A missing model or make becomes NaN, finds nothing, and leaves its names undefined.
  const model = modelOfId(Number(form.Model));
  const make = makeOf(Number(form.Make));
  // The stored request is spread first and the status last, so nothing a user sent can replace the
  // computed ID, date, branch or status.
  return {
    ...form,
    AppointmentID,
    AppointmentDate: `${AppointmentDate}T00:00:00`,
    AppointmentSlotID,
    AppointmentTime: AppointmentSlotID ? timeOf(AppointmentSlotID) : null,
    BranchID,
    BranchName: branch?.name,
    BranchArabicName: branch?.arabic,
    PackageID: kind?.PackageID,
    PackageName: kind?.PackageName,
    PackageArabicName: kind?.PackageArabicName,
    ApplicantName: form.FirstName,
    CustomerPhone: form.CustomerPhone,
    Comment: form.Comment ?? null,
    Make: make?.MakeID,
    MakeName: make?.MakeName,
    MakeArabicName: make?.MakeArabicName,
    MakeImageURL: make?.ImgURL,
    Model: model?.ModelID,
    ModelName: model?.ModelCode,
    ModelArabicName: model?.ModelArabicCode,
    GroupName: model?.GroupName,
    ProductionYear: form.ProductionYear,
    EngineTypeID: form.EngineTypeID,
    IsBuyer: !!form.IsBuyer,
    ...statusOf(appointment),
  };
}

/** A past and a cancelled inspection of the demo's individual. */
export function addAppointments(world: World, user: User) {
  const add = (days: number, isCancelled: boolean, form: Record<string, unknown>) => {
    const day = dayIn(days);
    // Pushed directly, because book refuses days that are over. A Friday moves to the Thursday
    // before, as the branch is closed. Slot 111 is 11:00 at branch 1.
    world.appointments.push({
      AppointmentID: world.nextID(),
      UserID: user.UserID,
      BranchID: 1,
      AppointmentDate: isFriday(day) ? dayIn(days - 1) : day,
      AppointmentSlotID: 111,
      isCancelled,
      form: { FirstName: `${user.FirstName} ${user.LastName}`, CustomerPhone: user.PhoneNumber, ...form },
    });
  };
  // Only the date makes this one count as inspected; the second one needs the flag to be
  // cancelled.
  add(-40, false, { PackageID: 1, Make: 39, Model: 3902, ProductionYear: 2020, EngineTypeID: 1 });
  add(-12, true, {
    PackageID: 2,
    Make: 18,
    Model: 1804,
    ProductionYear: 2019,
    EngineTypeID: 1,
    Comment: 'يرجى فحص ناقل الحركة بعناية.',
  });
}
