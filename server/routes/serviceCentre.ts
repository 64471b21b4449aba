/*
 * Answers for the service centre: its profile, a warranty check, the signed-in user's cars with
 * their history, and appointments. Cars come from the imported serviceCars list, while
 * appointments live in world.serviceAppointments, which the handlers append to and change in
 * place. Routes that name one appointment or car look it up through ownAppointment or ownCar, so
 * they go on only with a row of the requesting user. Updating and deleting then pass checkBooked
 * before anything is written. Lists are cut into pages, and TotalCount is taken from the uncut
 * list.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { shapedBanners, SLIDER_SPEED } from '../data/banners';
import { makeOf, modelOfId } from '../data/catalogue';
import { contacts } from '../data/contacts';
import {
  brevaneServices,
  fuelName,
  historyOf,
  isFuel,
  isServiceBooked,
  readServiceBooking,
  serviceAppointmentRecord,
  type ServiceCar,
  serviceCars,
  serviceSlots,
  serviceTypes,
  statusNames,
  visitDetail,
  warrantyOf,
} from '../data/serviceCentre';
import { mapEmbed, officeHours } from '../data/users';
import { requireOwner, requireUser } from '../http/access';
import { badRequest, forbidden, notFound } from '../http/failure';
import { page } from '../search/ads';
import type { World } from '../world';
import { origin } from './garage';

type Fields = Record<string, unknown>;
type Request = FastifyRequest<{ Body: Fields }>;
/**
 * Rows per page in the car, appointment and history lists.
 */
const PAGE_SIZE = 10;
/**
 * The const assertion keeps this a pair of numbers, which lets it be spread into the parameters of
 * mapEmbed. Joined for the map link, it reads "31.9642,35.8791".
 */
const PLACE = [31.9642, 35.8791] as const;

/** The page of the service centre. */
export const serviceCentreProfile = () => ({
  WorkShopID: 1,
  CompanyName: 'بريفان',
  CompanyNameEn: 'Brevane',
  WorkshopSliders: shapedBanners('workshop', 'parts', 'charging'),
  SliderSpeed: SLIDER_SPEED,
  BrevaneServices: brevaneServices,
  WorkshopServiceTypes: serviceTypes,
  DescriptionEn:
    'Brevane looks after cars of every make: periodic service, repairs and high-voltage batteries, with original parts and a warranty on our work.',
  DescriptionAr:
    'يعتني بريفان بالسيارات من جميع الأنواع: صيانة دورية وإصلاحات وبطاريات الجهد العالي، بقطع أصلية وكفالة على العمل.',
  WorkShopHours: officeHours('08:00', '17:30'),
  LocationName: 'شارع مكة، عمّان',
  GoogleMapAddress: `https://www.google.com/maps/search/?api=1&query=${PLACE.join()}`,
  LocationEmbededLink: mapEmbed(...PLACE),
  PhoneNumber: contacts.CustomerSupport,
  WhatsAppNumber: contacts.WhatsAppCustomerSupport,
  Email: 'service@tarv.example',
  WarrantyTitleEn: 'Is your car covered?',
  WarrantyTitleAr: 'هل سيارتك مكفولة؟',
  WarrantyTitle1En: 'Enter the VIN from your vehicle licence to see its warranty.',
  WarrantyTitle1Ar: 'أدخل رقم الشاصي الموجود في رخصة المركبة لمعرفة كفالتها.',
});

/** The service centre: warranties, the cars that it knows, their history, and its calendar. */
export function serviceCentreRoutes(app: FastifyInstance, world: World) {
  // Takes its arguments in two steps: the request fixes the origin, and the function that comes
  // back needs only a make. That inner function is what serviceAppointmentRecord receives for each
  // row.
  const logo = (request: FastifyRequest) => (makeID: number) =>
    `${origin(request)}storage/${makeOf(makeID)?.ImgURL}`;

  app.get<{ Querystring: { VinNumber?: string } }>('/api/Post/CheckWarrantyCar', async (request) => {
    const { VinNumber = '' } = request.query;
    if (VinNumber.length !== 17) throw badRequest('VinNumber is not valid');
    return warrantyOf(VinNumber);
  });

  app.post<{ Body: Fields }>('/api/workshop/GetWorkshopVehicles', async (request) => {
    const user = requireUser(request);
    // A strict comparison with the stored number: the same phone written with spaces or without
    // its prefix is refused.
    if (request.body.ContactMobile !== user.PhoneNumber) throw forbidden();
    const own = serviceCars.filter(({ UserID }) => UserID === user.UserID);
    // Appointments are tied to a car by the VIN in their form, not by VehicleID, so a booking made
    // by typing the VIN marks the car as well.
    const isBooked = ({ VIN }: ServiceCar) =>
      world.serviceAppointments.some((row) => isServiceBooked(row) && row.form.VINNumber === VIN);
    return {
      getvehicles: page(own, Number(request.body.PageNumber), PAGE_SIZE).map((row) => {
        // The assertion relies on each car in serviceCars having a ModelID that the catalogue
        // knows; an unknown one would make the destructuring throw and fail the whole list.
        const { MakeID, ModelCode, ModelArabicCode } = modelOfId(row.ModelID)!;
        const [StatusName, StatusNameArabic] = statusNames(row);
        const { VehicleID, VIN, ModelID, ProductionYear, PlateNumber, EngineTypeID, StatusID } = row;
        return {
          VehicleID,
          VIN,
          MakeID,
          ModelID,
          EnglishMakeName: makeOf(MakeID)?.MakeName,
          ArabicMakeName: makeOf(MakeID)?.MakeArabicName,
          EnglishModelName: ModelCode,
          ArabicModelName: ModelArabicCode,
          ProductionYear,
          PlateNumber,
          EngineTypeID,
          EngineTypeNameEnglish: fuelName(EngineTypeID),
          MakeImgURL: logo(request)(MakeID),
          StatusID,
          StatusName,
          StatusNameArabic,
          IsAppointmentBooked: isBooked(row),
        };
      }),
      TotalCount: own.length,
    };
  });

  app.post<{ Body: Fields }>('/api/workshop/WorkshopAppointmentSlots', async ({ body }) => {
    if (!isFuel(body.EngineTypeID)) throw badRequest('EngineTypeID is not valid');
    return { AppointmentSlot: serviceSlots(world, String(body.AppointmentDate), body.IsArabic) };
  });

  /** The requesting user's appointment. */
  function ownAppointment(request: Request, userID: unknown, id: unknown) {
    // Tells an unknown appointment from one of another user: the first ends in notFound, the
    // second in forbidden. The id is compared strictly and world.nextID gives numbers, so the
    // string "12" doesn't find appointment 12.
    const { UserID } = requireOwner(request, userID);
    const found = world.serviceAppointments.find((row) => row.AppointmentID === id);
    if (!found) throw notFound();
    if (found.UserID !== UserID) throw forbidden();
    return found;
  }
  // Guards changes to an appointment. The parameter type is borrowed from isServiceBooked, so the
  // two can't drift apart.
  const checkBooked = (row: Parameters<typeof isServiceBooked>[0]) => {
    if (!isServiceBooked(row)) throw badRequest('The appointment can no longer be changed');
  };

  app.post<{ Body: Fields }>('/api/workshop/SaveAppointment', async (request) => {
    const { body } = request;
    const { UserID } = requireOwner(request, body.TarvUserID);
    // When the booking names an earlier appointment, that one must exist and belong to the user;
    // otherwise the request ends before anything is stored.
    if (body.OldAppointmentID) ownAppointment(request, body.TarvUserID, body.OldAppointmentID);
    const AppointmentID = world.nextID();
    // readServiceBooking runs while the argument is being built. If it throws, nothing is pushed
    // and only the number drawn above is used up.
    world.serviceAppointments.push({
      AppointmentID,
      UserID,
      isCancelled: false,
      ...readServiceBooking(world, body),
    });
    return { AppointmentID };
  });

  app.post<{ Body: Fields }>('/api/workshop/UpdateAppointment', async (request) => {
    const { body } = request;
    const row = ownAppointment(request, body.TarvUserID, body.AppointmentID);
    checkBooked(row);
    // The new booking is read completely before Object.assign touches the row, so a booking that
    // makes readServiceBooking throw leaves the old one as it was. The row keeps its AppointmentID
    // and its place in the list.
    Object.assign(row, readServiceBooking(world, body, row.AppointmentID));
    return { AppointmentID: row.AppointmentID };
  });

  app.post<{ Body: Fields }>('/api/workshop/DeleteAppointment', async (request) => {
    // Here the user's id comes in ModifiedBy, where the other appointment routes take TarvUserID.
    const row = ownAppointment(request, request.body.ModifiedBy, request.body.AppointmentID);
    checkBooked(row);
    // The row is marked, not removed, so getAppointmentForCustomer still lists it and counts it in
    // TotalCount.
    row.isCancelled = true;
    return true;
  });

  app.post<{ Body: Fields }>('/api/workshop/getAppointmentForCustomer', async (request) => {
    const { UserID } = requireOwner(request, request.body.TarvUserID);
    // Saving appends, so the reversed list starts with the appointment saved last. filter has
    // already made a new array; reversing world.serviceAppointments itself would change the order
    // for everyone.
    const own = world.serviceAppointments.filter((row) => row.UserID === UserID).reverse();
    return {
      getallAppointmentForCustomer: page(own, Number(request.body.PageNumber), PAGE_SIZE).map((row) =>
        serviceAppointmentRecord(row, logo(request)),
      ),
      TotalCount: own.length,
    };
  });

  // Finds the car that both history routes are about. VehicleID is compared without conversion, so
  // it must have the same type as in serviceCars.
  function ownCar(request: Request) {
    const { UserID } = requireUser(request);
    const found = serviceCars.find(({ VehicleID }) => VehicleID === request.body.VehicleID);
    if (!found) throw notFound();
    if (found.UserID !== UserID) throw forbidden();
    return found;
  }

  app.post<{ Body: Fields }>('/api/workshop/GetVehicleHistory', async (request) => {
    const visits = historyOf(ownCar(request));
    return {
      gethistoryData: page(visits, Number(request.body.PageNumber), PAGE_SIZE),
      TotalCount: visits.length,
    };
  });

  app.post<{ Body: Fields }>('/api/workshop/GetVehicleHistoryParts', async (request) => {
    const id = request.body.HistoryDataID;
    // visitDetail gets nothing but the visit's number, so this line is what ties the visit to the
    // user's own car. Without it, the number of a visit by another car would be answered too.
    if (!historyOf(ownCar(request)).some(({ HistoryDataID }) => HistoryDataID === id)) throw notFound();
    return visitDetail(Number(id));
  });
}
