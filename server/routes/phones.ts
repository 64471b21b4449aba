/*
 * Handles the phone numbers of a profile and of its ads, which are stored separately and may
 * differ. Changing the profile number takes two calls, one that checks the new number and one that
 * brings the code and saves it. The ads' numbers are listed where they differ from the profile and
 * can be replaced all at once.
 */
import type { FastifyInstance } from 'fastify';

import { adsOf } from '../answers/companies';
import { namesOf } from '../answers/profile';
import { AD_STATUS } from '../data/ads';
import { requireOwner } from '../http/access';
import { badRequest } from '../http/failure';
import type { World } from '../world';
import { findUser, isCode, phoneKey } from './session';

/**
 * English name first, Arabic second. The gone status has no entry because such ads are filtered
 * out before the lookup.
 */
const statusNames: Record<number, [string, string]> = {
  [AD_STATUS.pending]: ['Pending', 'قيد المراجعة'],
  [AD_STATUS.approved]: ['Approved', 'منشور'],
  [AD_STATUS.declined]: ['Declined', 'مرفوض'],
  [AD_STATUS.draft]: ['Draft', 'مسودة'],
  [AD_STATUS.deleted]: ['Deleted', 'محذوف'],
};
/**
 * Expects a plus sign and 8 to 15 digits without spaces: '+12345678' passes, '12345678' and '+1234
 * 5678' don't. null and undefined become empty text and fail.
 */
const isPhone = (phone: unknown) => /^\+\d{8,15}$/.test(String(phone ?? ''));

/** Codes for a number on an ad, and for a new number of the user. */
export function phoneRoutes(app: FastifyInstance, world: World) {
  type PhoneBody = {
    PhoneNumber?: string;
    Id?: number;
    PhoneVerifyToken?: string;
    updatePostPhoneNumber?: boolean;
  };

  app.post<{ Body: PhoneBody }>('/api/Account/SendVerificationCodeOnAppointment', async (request) => {
    requireOwner(request, request.body.Id);
    if (!isPhone(request.body.PhoneNumber)) throw badRequest('PhoneNumber is not valid');
    return true;
  });

  /** 1: the number is the profile's own, 2: it stays with the ad. */
  app.post<{ Body: PhoneBody }>('/api/Account/VerifyTempPhone', async (request) => {
    const user = requireOwner(request, request.body.Id);
    if (!isCode(request.body.PhoneVerifyToken)) throw badRequest('Verification code does not match');
    // Nothing is saved here; the app only learns which case applies. Both numbers go through
    // phoneKey, so their keys are compared and not the raw text.
    return phoneKey(user.PhoneNumber) === phoneKey(request.body.PhoneNumber) ? 1 : 2;
  });

  app.post<{ Body: PhoneBody }>('/api/Account/SendVerificationCodeOnUpdatePhone', async (request) => {
    requireOwner(request, request.body.Id);
    if (!isPhone(request.body.PhoneNumber)) throw badRequest('PhoneNumber is not valid');
    // Refuses a number that findUser ties to a user, the caller included. The update route below
    // is milder and lets the caller's own number pass.
    if (findUser(world, request.body.PhoneNumber)) throw badRequest('UC_Phone');
    return true;
  });

  app.post<{ Body: PhoneBody }>('/api/Account/UpdatePhoneNumber', async (request) => {
    const user = requireOwner(request, request.body.Id);
    const phone = request.body.PhoneNumber;
    if (!isCode(request.body.PhoneVerifyToken)) throw badRequest('Verification code does not match');
    if (!isPhone(phone)) throw badRequest('PhoneNumber is not valid');
    // Looked up again because somebody else may have taken the number since the code was
    // requested. All checks come before the assignment, so a failed call leaves the old number in
    // place.
    const holder = findUser(world, phone);
    if (holder && holder !== user) throw badRequest('UC_Phone');
    // Changes the profile alone. Ads keep their contact number and, if it differs from the new
    // one, appear in GetPostsPhoneNumbers.
    user.PhoneNumber = String(phone);
    return 1;
  });

  app.get<{ Querystring: { UserID?: string } }>('/api/Account/GetPostsPhoneNumbers', async (request) => {
    const user = requireOwner(request, request.query.UserID);
    // Lists ads whose stored text differs from the profile's number. Deleted ads and drafts are
    // included, gone ones are not.
    return adsOf(world, user.UserID)
      .filter((ad) => ad.StatusID !== AD_STATUS.gone && ad.ContactPhoneNumber !== user.PhoneNumber)
      .map((ad) => {
        const names = namesOf(ad.ModelID);
        // A status without a name gives two empty texts instead of failing on the destructuring.
        const [StatusName, StatusNameArabic] = statusNames[ad.StatusID] ?? ['', ''];
        return {
          PostID: ad.PostID,
          VehicleFullName: `${names.MakeName} ${names.ModelCode} ${ad.ModelYearCode}`,
          VehicleFullArabicName: `${names.MakeArabicName} ${names.ModelArabicCode} ${ad.ModelYearCode}`,
          StatusName,
          StatusNameArabic,
          ContactPhoneNumber: ad.ContactPhoneNumber,
        };
      });
  });

  app.post<{ Body: { ContactPhoneNumber?: string; UserID?: number } }>(
    '/api/Account/UpdatePostsPhoneNumbers',
    async (request) => {
      const user = requireOwner(request, request.body.UserID);
      const phone = request.body.ContactPhoneNumber;
      if (!isPhone(phone)) throw badRequest('ContactPhoneNumber is not valid');
      // Writes to all ads that adsOf returns, whatever their status. Sending the profile's own
      // number therefore empties the list above.
      for (const ad of adsOf(world, user.UserID)) ad.ContactPhoneNumber = String(phone);
      return true;
    },
  );
}
