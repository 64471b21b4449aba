import { AD_STATUS } from '@/components/cars/ownAdActions';
import { ROLEID_ALLOWED_TABS, ROLE_IDS } from '@/data/constants';
import type { StringKey } from '@/data/strings';
import type { LoginUser, PrivateProfile, UserPermission } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

export const PROFILE_TAB = {
  ads: 1,
  /** Of a dealership. */
  models: 2,
  /** Of a showroom. */
  packages: 2,
  favourites: 3,
  bidding: 4,
  account: 5,
  inspected: 6,
  credit: 7,
  orders: 8,
} as const;

const ORDER: [tabId: number, text: StringKey][] = [
  [PROFILE_TAB.ads, 'MY_ADS'],
  [PROFILE_TAB.models, 'MODELS'],
  [PROFILE_TAB.favourites, 'FAVORITE'],
  [PROFILE_TAB.bidding, '_BIDDING'],
  [PROFILE_TAB.inspected, 'INSPECTED_CARS'],
  [PROFILE_TAB.credit, 'CREDIT'],
  [PROFILE_TAB.orders, 'MY_ORDERS'],
  [PROFILE_TAB.account, 'ACCOUNT'],
];
const MAY_BID = 1;

/** What the user's role and permissions open, in order. */
export function ownTabs(role: unknown, permissions: UserPermission[] | null | undefined) {
  const allowed = ROLEID_ALLOWED_TABS[String(role)] ?? [];
  const mayBid = !!permissions?.some(
    ({ PermissionID, IsChecked }) => PermissionID === MAY_BID && isFlagSet(IsChecked),
  );
  return ORDER.filter(([id]) => allowed.includes(id) && (id !== PROFILE_TAB.bidding || mayBid)).map(
    ([tabId, text]): { tabId: number; text: StringKey } => ({
      tabId,
      text: tabId === PROFILE_TAB.packages && Number(role) === ROLE_IDS.SHOWROOM ? 'PACKAGES_1' : text,
    }),
  );
}

export const AD_PILLS: { status: number; text: StringKey }[] = [
  { status: AD_STATUS.approved, text: 'APPROVED' },
  { status: AD_STATUS.pending, text: 'PENDING' },
  { status: AD_STATUS.declined, text: 'DECLINED' },
  { status: AD_STATUS.draft, text: 'DRAFT' },
  { status: AD_STATUS.deleted, text: 'DELETED' },
];

/** Where the ad is that a selling flow has just published (1) or saved as a draft (2). */
export const statusAfterFlow = (isFromPackages: unknown) =>
  Number(isFromPackages) === 1 ? AD_STATUS.pending : isFromPackages === 2 ? AD_STATUS.draft : undefined;

/** Title and head of the page: what is known of the user stands in until the profile has come. */
export function ownHeader(profile: PrivateProfile, user: LoginUser | null | undefined, isArabic: boolean) {
  const isPerson = Number(user?.RoleID) === ROLE_IDS.INDIVIDUAL;
  const isDealership = Number(user?.RoleID) === ROLE_IDS.DEALERSHIP;
  const isShowroom = Number(user?.RoleID) === ROLE_IDS.SHOWROOM;
  const { FirstName, LastName, CompanyName, EncryptedName }: PrivateProfile = { ...user, ...profile };
  return {
    firstName: isPerson ? FirstName : CompanyName,
    lastName: isPerson ? LastName : undefined,
    cityName: (isArabic && profile.CityArabicName) || profile.CityName,
    headerImage: isDealership
      ? profile.DealerMobileCoverImageEncryptedName
      : profile.DealerCoverImageEncryptedName,
    profileImage: EncryptedName,
    totalAds: profile.UserAds?.length ?? 0,
    IsAccountLabelVerified: isShowroom ? profile.IsAccountLabelVerified : undefined,
    ProfileSlug: profile.ProfileSlug,
  };
}
