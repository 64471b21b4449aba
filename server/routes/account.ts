/*
 * Registers the routes with which users manage their own account: profile, password, deletion, and
 * the lists of dealer models and wanted cars. Apart from the contact form, the handlers first
 * settle who is asking through requireOwner or requireUser, then check the input, and change the
 * shared world last, so a refused request leaves it as it was. A profile save is split between the
 * user's record and its profile object by the two field lists.
 */
import type { FastifyInstance } from 'fastify';

import { privateProfile } from '../answers/profile';
import { modelOfId } from '../data/catalogue';
import { cities } from '../data/places';
import { hashPassword, type User } from '../data/users';
import { requireOwner, requireUser } from '../http/access';
import { badRequest } from '../http/failure';
import type { World } from '../world';
import { findUser } from './session';

/** Fields of a profile save that the user's record holds itself. */
const ownFields = [
  'FirstName',
  'LastName',
  'Email',
  'CompanyName',
  'WhatsAppNumber',
  'CityID',
  'OfficeHours',
] as const;
/** The others that a save may carry; whatever else it holds is not stored. */
const profileFields = new Set([
  'Title',
  'AboutUs',
  'CountryID',
  'Address1',
  'Address2',
  'OperatingSince',
  'IsAlwaysOpen',
  'OriginalName',
  'EncryptedName',
  'DealerCoverImageEncryptedName',
  'DealerCoverImageOrignalName',
  'CommercialImageOrignalName',
  'CommercialImageEncryptedName',
  'LicenceImageOrignalName',
  'LicenceImageEncryptedName',
  'OccupationTypeID',
  'ProfessionTypeID',
  'IsCompanyAccredited',
  'MonthlyIncome',
  'Employer',
  'EmploymentYears',
  'JoiningDate',
  'SalaryTransferTypeID',
  'IsTransferToBank',
  'DealerMobileCoverImageEncryptedName',
  'DealerMobileCoverImageOrignalName',
  'DealerMobileProfileImageEncryptedName',
  'DealerMobileProfileImageOriginalName',
  'ListingWebCoverImageEncryptedName',
  'ListingWebCoverImagOrignalName',
  'ListingWebProfileImageEncryptedName',
  'ListingWebProfileImageOrignalName',
  'ListingMobileCoverImageEncryptedName',
  'ListingMobileCoverImageOrignalName',
  'ListingMobileProfileImageEncryptedName',
  'ListingMobileProfileImageOrignalName',
  'ProfileThumbnail',
  'CoverThumbnail',
  'DealerAttachments',
  'DealerAnnouncements',
]);

/**
 * OfficeHours stands here too, but hasItsType tests it earlier and more strictly.
 */
const lists = ['OfficeHours', 'DealerAttachments', 'DealerAnnouncements'];
const texts = ['FirstName', 'LastName', 'Email', 'CompanyName', 'WhatsAppNumber'];

/**
 * Null passes as a time, but a field left out does not, because it becomes the text 'undefined'.
 * Times need two-digit hours: '09:00' and '23:59' pass, '9:00' and '24:00' fail.
 */
const isTime = (time: unknown) => time === null || /^([01]\d|2[0-3]):[0-5]\d$/.test(String(time));
const isDay = (entry: any) => !!entry?.Day && isTime(entry.StartTime) && isTime(entry.EndTime);

/**
 * The order of the tests counts: OfficeHours must come before the general list test, or its days
 * would go unchecked. CityID may be a number or its text, as long as the city exists; the
 * remaining fields take any value that is not an object or array. The caller keeps null away from
 * here.
 */
function hasItsType(field: string, value: unknown) {
  if (field === 'OfficeHours') return Array.isArray(value) && value.every(isDay);
  if (lists.includes(field)) return Array.isArray(value);
  if (texts.includes(field)) return typeof value === 'string';
  return field === 'CityID'
    ? cities.some(({ CityID }) => CityID === Number(value))
    : typeof value !== 'object';
}

type ModelBody = { DealerId?: number; UserID?: number; MakeID?: number; ModelID?: number };

/**
 * An unknown model gives undefined, which differs from any number, so it is refused just like a
 * model of another make. The returned IDs come from the catalogue, not from the request.
 */
function namedModel({ MakeID, ModelID }: ModelBody) {
  const model = modelOfId(Number(ModelID));
  if (model?.MakeID !== Number(MakeID)) throw badRequest('Make and model are not valid');
  return { MakeID: model.MakeID, ModelID: model.ModelID };
}

export function accountRoutes(app: FastifyInstance, world: World) {
  for (const path of ['/api/Account/GetUserProfile', '/api/Account/GetDealerPrivateProfile']) {
    app.get<{ Querystring: { ProfileID?: string } }>(path, async (request) =>
      privateProfile(world, requireOwner(request, request.query.ProfileID)),
    );
  }

  /** Permission 1 opens the own profile's bidding tab. */
  app.get<{ Querystring: { UserID?: string } }>('/api/Account/GetUserPermissions', async (request) => {
    const user = requireOwner(request, request.query.UserID);
    // RoleID 1 gets the first permission unchecked; the second is checked for every role.
    return [
      { PermissionID: 1, IsChecked: user.RoleID !== 1 },
      { PermissionID: 2, IsChecked: true },
    ];
  });

  for (const path of ['/api/Account/UpdateUserProfile', '/api/Account/UpdateDealerProfile']) {
    app.post<{ Body: Record<string, unknown> }>(path, async (request) => {
      const user = requireOwner(request, request.body.UserID);
      const body = request.body;
      // Fields in neither list are dropped here without an error, so a client may send more than
      // is stored.
      const saved = Object.entries(body).filter(
        ([field]) => profileFields.has(field) || (ownFields as readonly string[]).includes(field),
      );
      // Null skips the type check. Further down it leaves a field of the record unchanged, but is
      // stored as it is in the profile.
      const wrong = saved.find(([field, value]) => value !== null && !hasItsType(field, value));
      if (wrong) throw badRequest(`${wrong[0]} is not valid`);
      const email = String(body.Email ?? '').trim();
      if (email && !/^\S+@\S+\.\S+$/.test(email)) throw badRequest('The e-mail address is not valid');
      // Users may send their own address again; it is refused when the account found is a
      // different one.
      const holder = email && findUser(world, email);
      if (holder && holder !== user) throw badRequest('The e-mail address belongs to another account');
      for (const field of ownFields) {
        // CityID may arrive as text and is stored as a number, so '3' becomes 3. Other texts of
        // the record are trimmed, and fields not sent keep their value.
        const value = field === 'CityID' && body.CityID ? Number(body.CityID) : body[field];
        if (value !== undefined && value !== null)
          Object.assign(user, { [field]: typeof value === 'string' ? value.trim() : value } as Partial<User>);
      }
      // Profile values are stored untrimmed. The set is asked again because this loop runs over
      // the whole body, which also holds UserID and the record's own fields.
      for (const [field, value] of Object.entries(body))
        if (profileFields.has(field)) user.profile[field] = value;
      return true;
    });
  }

  app.post<{ Body: { Id?: number; Password?: string; ConfirmPassword?: string } }>(
    '/api/Account/ChangePassword',
    async (request) => {
      const { Id, Password = '', ConfirmPassword } = request.body;
      const user = requireOwner(request, Id);
      // A password left out counts as empty and fails the length test, so two absent fields do not
      // pass as equal.
      if (Password.length < 6 || Password !== ConfirmPassword) throw badRequest('The password is not valid');
      user.password = hashPassword(Password);
      return true;
    },
  );

  app.delete<{ Querystring: { UserID?: string } }>('/api/Admin/DeleteUser', async (request) => {
    const user = requireOwner(request, request.query.UserID);
    // Deleting from a Map while going through its values is allowed in JavaScript; the loop still
    // reaches the remaining ads.
    for (const ad of world.ads.values()) if (ad.CustomerID === user.UserID) world.ads.delete(ad.PostID);
    world.users.delete(user.UserID);
    world.favourites.delete(user.UserID);
    return true;
  });

  app.post<{ Body: Record<string, string | undefined> }>('/api/Account/ContactUs', async (request) => {
    const { Name, Message, UserEmail, UserPhoneNumber } = request.body;
    if (!Name || !Message || !UserEmail || !UserPhoneNumber) throw badRequest('A field is missing');
    return true;
  });

  app.post<{ Body: ModelBody & { EncryptedName?: string } }>(
    '/api/Account/SaveDealerModel',
    async (request) => {
      const { DealerId, EncryptedName = '' } = request.body;
      const user = requireOwner(request, DealerId);
      // The photo must have been uploaded before the model is saved, since the row stores just its
      // name.
      if (!world.uploads.has(EncryptedName)) throw badRequest('The photo is missing');
      const model = namedModel(request.body);
      // The ID is taken after the checks, so a refused request uses none up.
      const DealerModelId = world.nextID();
      world.dealerModels.push({ DealerModelId, UserID: user.UserID, ...model, EncryptedName });
      return DealerModelId;
    },
  );

  app.delete<{ Querystring: { DealerModelId?: string } }>(
    '/api/Account/DeleteDealerModel',
    async (request) => {
      const user = requireUser(request);
      const index = world.dealerModels.findIndex(
        (row) => row.DealerModelId === Number(request.query.DealerModelId),
      );
      // The row's owner decides who may delete it. With no such row the user's own ID stands in,
      // so the ownership check does not get in the way and the next line can answer that the model
      // is not in the list.
      requireOwner(request, world.dealerModels[index]?.UserID ?? user.UserID);
      if (index < 0) throw badRequest('The model is not in the list');
      // The index must be tested before this: splice(-1, 1) would remove the last row, perhaps
      // another user's.
      world.dealerModels.splice(index, 1);
      return true;
    },
  );

  app.post<{ Body: ModelBody & { StartYear?: number; EndYear?: number } }>(
    '/api/Account/SaveBiddingCar',
    async (request) => {
      // Years that are left out are stored as 0.
      const { UserID, StartYear = 0, EndYear = 0 } = request.body;
      const user = requireOwner(request, UserID);
      const model = namedModel(request.body);
      const BiddingCarID = world.nextID();
      world.wantedCars.push({ BiddingCarID, UserID: user.UserID, ...model, StartYear, EndYear });
      return BiddingCarID;
    },
  );

  app.delete<{ Querystring: { BiddingCarID?: string } }>('/api/Account/DeleteBiddingCar', async (request) => {
    const user = requireUser(request);
    const index = world.wantedCars.findIndex(
      (row) => row.BiddingCarID === Number(request.query.BiddingCarID),
    );
    // As with dealer models, an unknown car falls back to the user's own ID, so the answer is a
    // bad request and not a refusal of access.
    requireOwner(request, world.wantedCars[index]?.UserID ?? user.UserID);
    if (index < 0) throw badRequest('The car is not in the list');
    // Reached with a valid index only; -1 would take the last car off the list.
    world.wantedCars.splice(index, 1);
    return true;
  });
}
