/*
 * Serves the inspection workshop from its public page to the user's bookings and finished reports.
 * The page, the choices for the booking form and the free slots need no sign-in; booking,
 * changing, cancelling and listing do. Bookings live in world.appointments, and both changing and
 * cancelling go through ownBooking, which settles ownership and state before anything is written.
 * Lists are cut into pages after counting, so totals cover all pages.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import {
  type Appointment,
  appointmentRecord,
  book,
  branches,
  isBooked,
  packages,
  slotsOf,
} from '../data/appointments';
import { shapedBanners, SLIDER_SPEED } from '../data/banners';
import { groupNames, makes, models } from '../data/catalogue';
import { contacts } from '../data/contacts';
import { inspectedReports } from '../data/inspections';
import { PROFILE_SLUGS } from '../data/slugs';
import { mapEmbed, officeHours } from '../data/users';
import { requireOwner, requireUser } from '../http/access';
import { badRequest, forbidden, notFound } from '../http/failure';
import { page } from '../search/ads';
import type { World } from '../world';
import { serviceCentreProfile } from './serviceCentre';

type Fields = Record<string, unknown>;
type Query = { DrovikUserID?: number; UserAccountId?: string; PageNo?: number };
/**
 * Shared by the lists of bookings and of inspected reports.
 */
const PAGE_SIZE = 10;

/** The inspection workshop: its page, free times and bookings. */
export function appointmentRoutes(app: FastifyInstance, world: World) {
  // The filter returns a new array, so a caller may reorder it without touching the world's list.
  // Cancelled bookings are included.
  const appointmentsOf = (userID?: number) => world.appointments.filter(({ UserID }) => UserID === userID);

  app.get<{ Querystring: { ProfileSlug?: string } }>('/api/Account/getWorkshopProfile', async (request) => {
    // Two workshops share this path: the service centre has its own answer, the inspection
    // workshop is built below, and other slugs get 404.
    if (request.query.ProfileSlug === PROFILE_SLUGS.serviceCentre) return serviceCentreProfile();
    if (request.query.ProfileSlug !== PROFILE_SLUGS.inspection) throw notFound();
    // Visitors who are not signed in, and users without packages, get an empty list and so
    // IsInspectionAllowed false. One package with an inspection left is enough: counts of 0 and 2
    // give true.
    const left = (request.user?.profile.UserPackages as { InspectionsLeft: number }[] | undefined) ?? [];
    // Branches without a place are dropped by the empty array in flatMap, because both map links
    // need coordinates. The booking form's data below lists them all the same.
    return {
      IsInspectionAllowed: left.some(({ InspectionsLeft }) => InspectionsLeft > 0),
      WorkshopSliders: shapedBanners('workshop', 'sell', 'finance'),
      SliderSpeed: SLIDER_SPEED,
      AppointmentDiscPercentage: 10,
      DescriptionEn: about.english,
      DescriptionAr: about.arabic,
      WorkshopBranches: branches.flatMap(({ BranchID, name, arabic, place }) =>
        place
          ? {
              BranchID,
              BranchName: name,
              BranchNameAr: arabic,
              GoogleMapAddress: `https://www.google.com/maps/search/?api=1&query=${place.join()}`,
              GoogleMapEmbededLink: mapEmbed(...place),
              WorkShopHours: officeHours('09:00', '18:00'),
            }
          : [],
      ),
      PhoneNumber: contacts.CustomerSupport,
      WhatsAppNumber: contacts.WhatsAppCustomerSupport,
      Email: 'inspection@tarv.example',
    };
  });

  // The user is optional here, so the form can be filled before signing in. Makes and models are
  // renamed to the keys this answer uses, for example ModelCode to ModelName.
  app.post('/api/workshop/GetGradixAppointmentMeta', async (request) => ({
    Packages: packages,
    Branches: branches.map(({ BranchID, name, arabic }) => ({
      BranchID,
      BranchName: name,
      BranchArabicName: arabic,
    })),
    Make: makes.map(({ MakeID, MakeName, MakeArabicName, ImgURL }) => ({
      MakeID,
      Name: MakeName,
      ArabicName: MakeArabicName,
      ImageURL: ImgURL,
    })),
    Models: models.map(({ MakeID, ModelID, ModelCode, ModelArabicCode, GroupName }) => ({
      MakeID,
      ModelID,
      ModelName: ModelCode,
      ModelArabicName: ModelArabicCode,
      GroupName,
    })),
    VehicleGroups: groupNames(models),
    BuyerDiscPercentage: '15',
    SellerDiscPercentage: 10,
    AppointmentCount: appointmentsOf(request.user?.UserID).length,
  }));

  app.post<{ Body: Fields }>('/api/workshop/GetGradixAppointmentSlots', async ({ body }) =>
    slotsOf(world, body.BranchID, String(body.AppointmentDate), body.Language),
  );

  // The ownership check is an argument of book and so runs first; when it throws, nothing is
  // booked. Both paths below share this handler and answer with the new AppointmentID.
  const booking = async (request: FastifyRequest<{ Body: Fields }>) =>
    book(world, requireOwner(request, request.body.DrovikUserID), request.body).AppointmentID;
  app.post<{ Body: Fields }>('/api/workshop/SaveGradixAppointment', booking);
  app.post<{ Body: Fields }>('/gradix-client/api/Report/SaveAppointment', booking);

  /** The requesting user's upcoming booking. */
  function ownBooking(request: FastifyRequest<{ Body: Fields }>): Appointment {
    // The checks run from general to particular: 404 for an unknown booking, 403 for another
    // user's, 400 for one that isBooked no longer accepts. The ID is compared without conversion,
    // so the number 12 and the text '12' differ. The returned row is the stored one, and callers
    // change it directly.
    const { UserID } = requireOwner(request, request.body.DrovikUserID);
    const found = world.appointments.find((row) => row.AppointmentID === request.body.AppointmentID);
    if (!found) throw notFound();
    if (found.UserID !== UserID) throw forbidden();
    if (!isBooked(found)) throw badRequest('The appointment can no longer be changed');
    return found;
  }

  /** The car and the package change; branch, day and time stay. */
  app.post<{ Body: Fields }>('/api/workshop/UpdateGradixAppointment', async (request) => {
    const booked = ownBooking(request);
    // The request is spread last, so its fields win and those it leaves out keep their earlier
    // value. Nothing outside form is written.
    booked.form = { ...booked.form, ...request.body };
    return true;
  });

  app.post<{ Body: Fields }>('/api/workshop/OnRejectGradixAppointment', async (request) => {
    // The row is marked and stays in the list, so it still appears among the user's appointments
    // and in their count.
    ownBooking(request).isCancelled = true;
    return true;
  });

  app.post<{ Body: Query }>('/api/workshop/GetCustomerGradixAppointments', async (request) => {
    const { UserID } = requireOwner(request, request.body.DrovikUserID);
    // Turns the stored order round, on the copy that appointmentsOf made. With 23 bookings a full
    // page holds 10 rows while TotalCount says 23.
    const own = appointmentsOf(UserID).reverse();
    return {
      Appointments: page(own, request.body.PageNo, PAGE_SIZE).map(appointmentRecord),
      TotalCount: own.length,
    };
  });

  app.post<{ Body: Query }>('/api/workshop/GetTarvUserInspectedReport', async (request) => {
    const user = requireUser(request);
    // This request names the user by UserAccountId instead of the numeric ID, so it is compared
    // here and not by requireOwner.
    if (request.body.UserAccountId !== user.UserAccountId) throw forbidden();
    const own = inspectedReports(world, user);
    return { InspectedReports: page(own, request.body.PageNo, PAGE_SIZE), TotalCount: own.length };
  });
}

/**
 * Declared after the routes that use it, which works because the handler reads it when a request
 * comes, long after the module has loaded.
 */
const about = {
  english:
    'Gradix inspects used cars independently of buyer and seller. Our engineers check more than 200 points on calibrated equipment, photograph what they find, and sum it up in a report that everyone can read.',
  arabic:
    'يفحص غراديكس السيارات المستعملة باستقلالية عن البائع والمشتري. يفحص مهندسونا أكثر من 200 نقطة بأجهزة معايرة، ويصوّرون ما يجدونه، ويلخصونه في تقرير يفهمه الجميع.',
};
