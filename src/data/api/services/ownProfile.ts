import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { ROLE_IDS } from '@/data/constants/ids';
import { extensionOf, uploadFile, type UploadSource } from '@/data/media/uploader';
import { askToSignIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { updateOwnProfile } from '@/data/store/ownProfile';
import { setLoginUser } from '@/data/store/login';
import { signedInUser } from '@/data/store/signedInUser';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { LoginUser, PrivateProfile } from '@/data/types';
import { onUserLeft } from '@/data/userLeft';
import { displayName } from '@/data/utils/savedLogin';

import { getPrivateProfile } from './account';

/** What every save sends along, by the server's spellings; a field that is left out would be emptied. */
const KEPT = [
  'FirstName',
  'LastName',
  'Email',
  'Title',
  'AboutUs',
  'CompanyName',
  'CityID',
  'CountryID',
  'Address1',
  'Address2',
  'OperatingSince',
  'IsAlwaysOpen',
  'OriginalName',
  'EncryptedName',
  'DealerCoverImageEncryptedName',
  'DealerCoverImageOrignalName',
  'PhoneNumber',
  'WhatsAppNumber',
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
  'OfficeHours',
  'DealerAttachments',
  'DealerAnnouncements',
] as const satisfies readonly (keyof PrivateProfile)[];

/** Fields that the signed-in user's record holds too. */
const OF_THE_USER = [
  'PhoneNumber',
  'CompanyName',
  'FirstName',
  'LastName',
  'EncryptedName',
  'Employer',
  'MonthlyIncome',
  'EmploymentYears',
  'OccupationTypeID',
  'SalaryTransferTypeID',
  'ProfessionTypeID',
] as const satisfies readonly (keyof LoginUser & keyof PrivateProfile)[];

const pick = <Field extends keyof PrivateProfile>(profile: PrivateProfile, fields: readonly Field[]) =>
  Object.fromEntries(fields.filter((field) => field in profile).map((field) => [field, profile[field]]));

const stored = () => store.getState().ownProfile.data ?? {};

let last: Promise<unknown> = Promise.resolve();
onUserLeft(() => (last = Promise.resolve()));

/** Queues loads and saves, so that none uses data that an earlier one is about to change. */
function inTurn<Result>(step: () => Promise<Result>): Promise<Result> {
  const turn = last.then(step);
  last = turn.catch(() => undefined);
  return turn;
}

/** A quiet load keeps no save waiting: if something is saved meanwhile, it asks again. */
export const loadOwnProfile = (isQuiet?: boolean) =>
  isQuiet ? getPrivateProfile(true) : inTurn(() => getPrivateProfile());

/** Writes saved changes into the store's profile and the signed-in user. */
export function keepProfileChanges(changes: Partial<PrivateProfile>) {
  const user = signedInUser();
  if (!user) return;
  const city = stored().cities?.find(({ CityID }) => CityID === changes.CityID);
  store.dispatch(updateOwnProfile({ ...changes, ...(city && pick(city as PrivateProfile, CITY_NAMES)) }));
  const ofTheUser = pick(changes, OF_THE_USER);
  if (!Object.keys(ofTheUser).length) return;
  const changed: LoginUser = { ...user, ...ofTheUser };
  store.dispatch(setLoginUser({ ...changed, userName: displayName(changed) }));
}
const CITY_NAMES = ['CityName', 'CityArabicName'] as const;

/**
 * Saves some fields of the own profile; true on success. The server takes only whole profiles: the other
 * fields are read when the request is sent, not when it is queued.
 */
export async function saveProfile(changes: Partial<PrivateProfile>): Promise<boolean> {
  if (!signedInUser()) {
    askToSignIn({ name: 'Here' });
    return false;
  }
  return inTurn(async () => {
    if (!Object.keys(stored()).length) await getPrivateProfile();
    const profile = stored();
    const user = signedInUser();
    if (!user) return false;
    const id = String(user.UserID);
    const isPerson = Number(user.RoleID) === ROLE_IDS.INDIVIDUAL;
    const kept = isPerson ? KEPT.filter((field) => field !== 'CompanyName') : KEPT;
    const isSaved =
      Object.keys(profile).length > 0 &&
      (await answerOrNothing('saveProfile', () =>
        apiClient.post(isPerson ? 'api/Account/UpdateUserProfile' : 'api/Account/UpdateDealerProfile', {
          UserID: id,
          ModifiedBy: id,
          ...pick(profile, kept),
          ...changes,
        }),
      ));
    showToast(isSaved ? Strings.SAVED_SUCCESSFULLY : Strings.SOMETHING_WENT_WRONG);
    if (!isSaved) return false;
    keepProfileChanges(changes);
    return true;
  });
}

/** The prefix of the field names of a company's documents. */
export type DocumentKind = 'CommercialImage' | 'LicenceImage';

/** Uploads a document and attaches it to the profile; every failure is an `UploadError`. */
export function saveDocument(kind: DocumentKind, file: UploadSource): Promise<void> {
  return inTurn(async () => {
    const certificateType = kind === 'CommercialImage' ? 1 : 2;
    const options = { service: 'certificate', isDocument: true, certificateType } as const;
    const stored = await uploadFile(file, options);
    keepProfileChanges({
      // The server names both kinds in each answer.
      [`${kind}EncryptedName`]: stored[`${kind}EncryptedName`] || stored.EncryptedName,
      [`${kind}OrignalName`]: file.name,
      [`${kind}EXT`]: extensionOf(file),
    });
    showToast(Strings.SAVED_SUCCESSFULLY);
  });
}
