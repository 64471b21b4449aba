/*
 * Holds the service centre's offer, the cars it knows and the rules for booking a visit. A booking
 * goes through readServiceBooking, which checks the service type and model and then looks for the
 * wanted time among the rows of serviceSlots. Appointments live in world.serviceAppointments and
 * store just a day, a slot and a cancelled flag; their status is worked out from the clock
 * whenever it is asked for. serviceAppointmentRecord turns such a row into the bilingual record
 * for display. The visit history of a car is computed from its id and number of visits, not
 * stored.
 */
import { badRequest } from '../http/failure';
import type { World } from '../world';
import { dayIn, isFriday, isTakenByOthers, startOf, timeOf } from './appointments';
import { makeOf, modelOfId } from './catalogue';
import { fuelTypes, FUEL } from './options';
import type { User } from './users';

const { gasoline, diesel, electric, hybrid, plugIn } = FUEL;
/**
 * The values of FUEL, against which isFuel tests an id.
 */
const allFuels = Object.values(FUEL);

/** What the centre does: [english, arabic, description, وصف]. Its number picks the app's picture. */
const services: [string, string, string, string][] = [
  [
    'Periodic service',
    'الصيانة الدورية',
    'Oil, filters and 40 checks by the maker’s plan, entered in your service history.',
    'الزيت والفلاتر و40 نقطة فحص حسب جدول الشركة الصانعة، وتُسجَّل في سجل صيانتك.',
  ],
  [
    'Oil change',
    'تغيير الزيت',
    'Fully synthetic oil with a new filter, done while you wait.',
    'زيت تخليقي بالكامل مع فلتر جديد، وأنت تنتظر.',
  ],
  [
    'Brakes',
    'البريكات',
    'Pads, discs and brake fluid, measured and tested on the roller.',
    'فحمات وديسكات وزيت بريك، مع قياس وفحص على الجهاز.',
  ],
  [
    'Tyres',
    'الإطارات',
    'New tyres, balancing and wheel alignment.',
    'إطارات جديدة وترصيص وضبط زوايا العجلات.',
  ],
  [
    'Battery',
    'البطارية',
    'We test the battery and the alternator, and replace the battery on the spot.',
    'نفحص البطارية والدينامو، ونبدّل البطارية في الحال.',
  ],
  [
    'Air conditioning',
    'التكييف',
    'Leak test, new refrigerant and a clean cabin filter.',
    'فحص التسريب وتعبئة الغاز وفلتر مقصورة جديد.',
  ],
  [
    'Suspension',
    'نظام التعليق',
    'Shock absorbers, joints and bushes for a calm ride.',
    'ممتصات الصدمات والمفاصل والجلب لقيادة مريحة.',
  ],
  [
    'Computer diagnosis',
    'الفحص بالكمبيوتر',
    'We read the fault memory of every control unit and explain what it says.',
    'نقرأ أعطال جميع وحدات التحكم ونشرح لك معناها.',
  ],
  [
    'Gearbox',
    'ناقل الحركة',
    'Oil change and repair of automatic and manual gearboxes.',
    'تغيير زيت وصيانة ناقل الحركة الأوتوماتيكي والعادي.',
  ],
  [
    'Hybrid and electric',
    'الهايبرد والكهرباء',
    'Health check, cell repair and cooling of high-voltage batteries.',
    'فحص صحة بطاريات الجهد العالي وصيانة خلاياها وتبريدها.',
  ],
  [
    'Body and paint',
    'البودي والدهان',
    'Dents and scratches repaired with the factory colour.',
    'إصلاح الضربات والخدوش بلون المصنع.',
  ],
  ['Car wash', 'غسيل السيارات', 'Inside and outside, by hand.', 'من الداخل والخارج، يدويا.'],
];

/**
 * The id is the position in the list: 'Brakes' is third and gets 3. Inserting or reordering
 * entries therefore renumbers those that follow, while adding at the end leaves the ids alone.
 */
export const brevaneServices = services.map(
  ([ServiceName, ServiceNameAr, DescriptionEn, DescriptionAr], index) => ({
    ServiceID: index + 1,
    ServiceName,
    ServiceNameAr,
    DescriptionEn,
    DescriptionAr,
  }),
);

/**
 * The fuels become one comma-separated string, not an array; type 305 carries a single id and type
 * 304 two.
 */
const typeRow = (ObjectTypeID: number, TypeName: string, TypeArabicName: string, fuels: number[]) => ({
  ObjectTypeID,
  TypeName,
  TypeArabicName,
  FuelTypesIDs: fuels.join(),
});
/** What can be booked. */
export const serviceTypes = [
  typeRow(301, 'Periodic service', 'الصيانة الدورية', [gasoline, diesel, hybrid, plugIn]),
  typeRow(302, 'Oil change', 'تغيير الزيت', [gasoline, diesel, hybrid, plugIn]),
  typeRow(303, 'Brakes and suspension', 'البريكات والتعليق', [gasoline, diesel, hybrid, plugIn]),
  typeRow(304, 'Hybrid battery check', 'فحص بطارية الهايبرد', [hybrid, plugIn]),
  typeRow(305, 'Electric car service', 'صيانة السيارات الكهربائية', [electric]),
];

export type ServiceCar = {
  /**
   * 7000 plus the seed's number. historyOf multiplies it by 100 to number the visits, so car 7001
   * with 23 visits has the ids 700101 to 700123.
   */
  VehicleID: number;
  UserID: number;
  VIN: string;
  ModelID: number;
  ProductionYear: number;
  EngineTypeID: number;
  PlateNumber: string;
  /**
   * One of READY, OUTSIDE and IN_WORK, which are keys of `statuses`. These say where the car is
   * and are separate from the appointment codes in STATUS.
   */
  StatusID: number;
  /** Visits so far. */
  visits: number;
  /**
   * Null leaves the car out of warrantyOf, which then answers as if the VIN were unknown.
   */
  warranty: { WarrantyType: string; WarrantyDuration: number | null } | null;
};

const READY = 6;
const OUTSIDE = 7;
const IN_WORK = 8;
/**
 * Pairs of English and Arabic text, in that order; a new code needs its entry here or statusNames
 * gives undefined.
 */
const statuses: Record<number, [string, string]> = {
  [READY]: ['Ready', 'جاهزة'],
  [OUTSIDE]: ['Not at the centre', 'خارج المركز'],
  [IN_WORK]: ['In service', 'قيد الصيانة'],
};

/**
 * Read by position in `car`, so the order matters. The UserIDs 1 and 2 in the seeds are accounts
 * that createUsers makes.
 */
type CarSeed = [UserID: number, VIN: string, model: number, year: number, fuel: number, plate: string];
const car = (
  index: number,
  [UserID, VIN, ModelID, ProductionYear, EngineTypeID, PlateNumber]: CarSeed,
  more: Pick<ServiceCar, 'StatusID' | 'visits' | 'warranty'>,
): ServiceCar => ({
  VehicleID: 7000 + index,
  UserID,
  VIN,
  ModelID,
  ProductionYear,
  EngineTypeID,
  PlateNumber,
  ...more,
});
/**
 * Two of the cars share this one object, so changing it in place would alter both.
 */
const full = { WarrantyType: 'Brevane Plus', WarrantyDuration: 5 };

/** Cars that the centre knows, by their owners' phone numbers. */
export const serviceCars: ServiceCar[] = [
  car(1, [1, 'JTDKB20U893512401', 3902, 2021, gasoline, '20-48213'], {
    StatusID: READY,
    visits: 23,
    warranty: full,
  }),
  car(2, [1, 'KMHC85LC5JU028417', 1804, 2019, gasoline, '14-90372'], {
    StatusID: OUTSIDE,
    visits: 3,
    warranty: null,
  }),
  car(3, [1, '5YJ3E1EA7KF317722', 3801, 2022, electric, '33-15508'], {
    StatusID: IN_WORK,
    visits: 0,
    warranty: { WarrantyType: 'Battery', WarrantyDuration: 8 },
  }),
  car(4, [2, 'WBA8A9C53GK610934', 502, 2020, gasoline, '21-77310'], {
    StatusID: READY,
    visits: 6,
    warranty: full,
  }),
];

export const statusNames = ({ StatusID }: ServiceCar) => statuses[StatusID];

/**
 * A stored booking. Nothing in it says whether the visit is still to come or over; statusOf
 * derives that from day and slotID.
 */
export type ServiceAppointment = {
  AppointmentID: number;
  UserID: number;
  /**
   * Written as YYYY-MM-DD, which lets days be compared as strings.
   */
  day: string;
  slotID: number;
  isCancelled: boolean;
  /** The request's other fields. */
  form: Record<string, unknown>;
};

/**
 * With SLOTS at 9, the bookable ids run from 908 to 916.
 */
const FIRST_SLOT = 908;
const SLOTS = 9;

/** The service centre's texts are sent as JSON inside the message. */
const says = (isArabic: unknown, english: string, arabic: string) =>
  badRequest(JSON.stringify({ Message: isArabic ? arabic : english }));

/** One car at a time: a booking closes its time for all. Days that are over have none. */
export function serviceSlots(world: World, day: string, isArabic: unknown, ownID?: unknown) {
  // The pattern fixes the shape that the string comparisons below rely on, and Date.parse then
  // refuses impossible values such as 2030-13-01.
  if (!/^\d{4}-\d\d-\d\d$/.test(day) || Number.isNaN(Date.parse(day)))
    throw badRequest('AppointmentDate is not valid');
  // A Friday is an error with a text for the customer, whereas a day that is over gives an empty
  // list. The Friday test comes first, so a past Friday throws as well.
  if (isFriday(day)) throw says(isArabic, 'We are closed on Fridays.', 'المركز مغلق يوم الجمعة.');
  // Zero-padded dates sort as text in calendar order, so a plain string comparison is enough.
  if (day < dayIn(0)) return [];
  return Array.from({ length: SLOTS }, (_, index) => {
    const AppointmentSlotID = FIRST_SLOT + index;
    // Cancelled rows free their time again. Skipping ownID lets an appointment that is being moved
    // see its own slot as open.
    const isTaken = world.serviceAppointments.some(
      (row) =>
        !row.isCancelled &&
        row.day === day &&
        row.slotID === AppointmentSlotID &&
        row.AppointmentID !== ownID,
    );
    // Taken times stay in the list with BookingAllowed false. Today's slots close as their start
    // passes, because the start must lie after the present moment.
    return {
      AppointmentSlotID,
      AppointmentTime: timeOf(AppointmentSlotID),
      BookingAllowed:
        !isTaken && !isTakenByOthers(day, AppointmentSlotID) && startOf(day, AppointmentSlotID) > Date.now(),
    };
  });
}

/** Checks what was sent; `ownID` is the appointment that moves and may keep its time. */
export function readServiceBooking(world: World, form: Record<string, unknown>, ownID?: unknown) {
  // A missing date becomes the text 'undefined', which serviceSlots refuses as badly formed.
  const day = String(form.AppointmentDate);
  // The id must arrive as a number, since the comparison is strict; ModelID below is converted
  // first and may be a numeric string.
  if (!serviceTypes.some(({ ObjectTypeID }) => ObjectTypeID === form.ServiceTypeID))
    throw badRequest('ServiceTypeID is not valid');
  if (!modelOfId(Number(form.ModelID))) throw badRequest('ModelID is not valid');
  // Goes through the same list that serviceSlots gives for display, so the times shown and the
  // times accepted follow one set of rules.
  const slot = serviceSlots(world, day, form.IsArabic, ownID).find(
    (row) => row.AppointmentSlotID === form.AppointmentSlotID,
  );
  // Also covers an unknown slot id and a day that is over: both find no row and get the same
  // message. Nothing is reserved here; the checked values are just returned.
  if (!slot?.BookingAllowed)
    throw says(
      form.IsArabic,
      'This time has just been taken, please choose another.',
      'تم حجز هذا الموعد للتو، يرجى اختيار موعد آخر.',
    );
  return { day, slotID: slot.AppointmentSlotID, form };
}

/**
 * The codes are not in order of time: underWay is 3, done 4 and cancelled 5.
 */
const STATUS = { booked: 2, done: 4, cancelled: 5, underWay: 3 };
const statusTexts: Record<number, [string, string]> = {
  [STATUS.booked]: ['Booked', 'محجوز'],
  [STATUS.underWay]: ['In service', 'قيد الصيانة'],
  [STATUS.done]: ['Completed', 'مكتمل'],
  [STATUS.cancelled]: ['Cancelled', 'ملغى'],
};

/**
 * Cancelling wins over the clock. Otherwise a visit counts as three hours long: one that starts at
 * 10:00 is booked until then, under way from 10:00 and done from 13:00.
 */
function statusOf({ isCancelled, day, slotID }: ServiceAppointment) {
  if (isCancelled) return STATUS.cancelled;
  const hours = (Date.now() - startOf(day, slotID)) / 3_600_000;
  return hours < 0 ? STATUS.booked : hours < 3 ? STATUS.underWay : STATUS.done;
}
/**
 * Turns false at the moment the visit starts, and for a cancelled one at once.
 */
export const isServiceBooked = (row: ServiceAppointment) => statusOf(row) === STATUS.booked;

export function serviceAppointmentRecord(row: ServiceAppointment, logo: (makeID: number) => string) {
  const { form, day, slotID } = row;
  // The assertions rest on readServiceBooking having refused unknown models; a row added by
  // another path must carry a valid ModelID, or this throws.
  const model = modelOfId(Number(form.ModelID))!;
  const make = makeOf(model.MakeID)!;
  const type = serviceTypes.find(({ ObjectTypeID }) => ObjectTypeID === form.ServiceTypeID);
  const AppointmentStatusID = statusOf(row);
  const [AppointmentEnglishStatus, AppointmentArabicStatus] = statusTexts[AppointmentStatusID];
  // The day is turned round for display, so 2030-03-09 becomes 09/03/2030, while
  // AppointmentDateTime keeps the sortable form. An empty note is sent as null.
  return {
    AppointmentID: row.AppointmentID,
    AppointmentStatusID,
    AppointmentEnglishStatus,
    AppointmentArabicStatus,
    MakeImgUrl: logo(make.MakeID),
    MakeID: make.MakeID,
    ModelID: model.ModelID,
    EnglishMakeName: make.MakeName,
    ArabicMakeName: make.MakeArabicName,
    EnglishModelName: model.ModelCode,
    ArabicModelName: model.ModelArabicCode,
    ProductionYear: form.ProductionYear,
    EngineTypeID: form.EngineTypeID,
    EngineTypeNameEnglish: fuelName(form.EngineTypeID),
    VIN: form.VINNumber ?? '',
    PlateNumber: form.PlateNumber,
    CustomerName: form.CustomerFirstName,
    CustomerCountryCode: form.CustomerCountryCode,
    CustomerMobile: form.CustomerMobile,
    ServiceTypeID: form.ServiceTypeID,
    ServiceTypeName: type?.TypeName,
    ServiceTypeNameArabic: type?.TypeArabicName,
    AppointmentTime: `${day.split('-').reverse().join('/')} ${timeOf(slotID)}`,
    AppointmentDateTime: `${day}T${timeOf(slotID)}:00`,
    AppointmentSlotID: slotID,
    Note: form.Note || null,
  };
}

export const fuelName = (id: unknown) =>
  fuelTypes.find(({ ObjectTypeID }) => ObjectTypeID === id)?.TypeName ?? '';

/**
 * visitDetail takes these from the front, so the first task appears in each visit and later ones
 * less often.
 */
const tasks = [
  'Replaced engine oil and oil filter',
  'Inspected brake pads and discs',
  'Rotated and balanced the tyres',
  'Reset the service reminder',
  'Tested battery and charging system',
  'Topped up coolant and washer fluid',
];
const parts: [string, string][] = [
  ['Oil filter', 'فلتر زيت'],
  ['Air filter', 'فلتر هواء'],
  ['Front brake pads', 'فحمات بريك أمامية'],
  ['Cabin filter', 'فلتر مكيف'],
  ['Spark plugs', 'بواجي'],
  ['Wiper blades', 'مساحات'],
];

/** The visits of a car, the latest first. */
export const historyOf = ({ VehicleID, visits }: ServiceCar) =>
  Array.from({ length: visits }, (_, index) => ({
    HistoryDataID: VehicleID * 100 + visits - index,
    ServiceDate: `${dayIn(-30 - index * 61)}T10:00:00`,
    Mileage: (visits - index) * 4870 + 1200,
    IsProfusionData: index > 4,
  }));

/**
 * Derived from the id alone, so a visit shows the same detail each time. For 700123 the remainder
 * by 5 is 3, giving the first three parts, and the remainder by 6 is 1, giving the first two
 * tasks. The parts list may be empty, the tasks never are.
 */
export const visitDetail = (HistoryDataID: number) => ({
  PartHistory: parts
    .slice(0, HistoryDataID % 5)
    .map(([PartNameEnglish, PartNameArabic]) => ({ PartNameEnglish, PartNameArabic })),
  RepairsHistory: tasks.slice(0, 1 + (HistoryDataID % 6)).map((LaborDescriptionEng) => ({
    LaborDescriptionEng,
  })),
});

/** Earlier appointments of the demo's individual, one of them cancelled, and one to come. */
export function addServiceAppointments(world: World, user: User) {
  // Needs a user with at least two cars in serviceCars; with fewer, `second` is undefined and the
  // later calls fail.
  const [first, second] = serviceCars.filter(({ UserID }) => UserID === user.UserID);
  const add = (days: number, isCancelled: boolean, row: ServiceCar, ServiceTypeID: number, Note = '') => {
    const asked = dayIn(days);
    // Pushed directly because readServiceBooking would refuse past days. A date that falls on a
    // Friday moves to the next day, as the centre is closed then. Spreading the car supplies the
    // model, year, fuel and plate that serviceAppointmentRecord reads from the form, and the VIN
    // is repeated under the name used there.
    world.serviceAppointments.push({
      AppointmentID: world.nextID(),
      UserID: user.UserID,
      day: isFriday(asked) ? dayIn(days + 1) : asked,
      slotID: FIRST_SLOT + 2,
      isCancelled,
      form: {
        ...row,
        VINNumber: row.VIN,
        CustomerFirstName: user.FirstName,
        CustomerCountryCode: '+962',
        CustomerMobile: user.PhoneNumber.replace('+962', ''),
        ServiceTypeID,
        Note,
      },
    });
  };
  // Runs from 640 days ago to 91 days ago in steps of 61, the same spacing as historyOf. Odd
  // visits are periodic services and even ones oil changes.
  for (let visit = 10; visit > 0; visit--) add(-30 - visit * 61, false, first, visit % 2 ? 301 : 302);
  add(-9, true, second, 303, 'صوت من العجل الأمامي الأيمن عند الفرملة.');
  add(6, false, second, 301);
}

/** Cars under the centre's warranty, known by VIN alone. */
export function warrantyOf(vin: string) {
  // The VIN is upper-cased to match the seeds, so lower-case input is found too.
  const found = serviceCars.find((row) => row.warranty && row.VIN === vin.toUpperCase());
  // An unknown VIN gives an empty object, not an error.
  if (!found) return {};
  const model = modelOfId(found.ModelID)!;
  return {
    Make: makeOf(model.MakeID)!.MakeName,
    GroupName: model.GroupName,
    Model: model.ModelCode,
    Year: found.ProductionYear,
    ...found.warranty,
  };
}

/**
 * The cast just satisfies the type of `includes`; a numeric string is still not a fuel.
 */
export const isFuel = (id: unknown) => allFuels.includes(id as (typeof allFuels)[number]);
