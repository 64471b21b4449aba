/*
 * Decides what a private profile page offers: the tabs of a role, the status pills over the ads,
 * the status to show after a selling flow, and the header. All of it is computed from the
 * arguments and the constants here, without state. For the tabs, the role picks the allowed ids,
 * the permissions may take bidding away, and `ORDER` gives the sequence and the captions.
 */
import { AD_STATUS } from '@/components/cars/ownAdActions';
import { PROFILE_TAB, ROLE_IDS } from '@/data/constants';
import type { StringKey } from '@/data/strings';
import type { LoginUser, PrivateProfile, UserPermission } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

const { ads, models, packages, favourites, bidding, account, inspected, credit, orders } = PROFILE_TAB;

/**
 * Only membership counts here; the sequence on the page comes from `ORDER`. A tab must be in both
 * to appear.
 */
const TABS_OF_ROLE: Record<string, number[]> = {
  [ROLE_IDS.INDIVIDUAL]: [ads, favourites, account, orders],
  [ROLE_IDS.SHOWROOM]: [ads, packages, favourites, bidding, account, inspected, credit, orders],
  [ROLE_IDS.DEALERSHIP]: [ads, models, favourites, bidding, account, orders],
};

/**
 * Packages have no entry of their own: they share their id with models, so the models entry stands
 * for both and `ownTabs` changes its caption for a showroom.
 */
const ORDER: [tabID: number, text: StringKey][] = [
  [ads, 'MY_ADS'],
  [models, 'MODELS'],
  [favourites, 'FAVORITE'],
  [bidding, 'BIDDING'],
  [inspected, 'INSPECTED_CARS'],
  [credit, 'CREDIT'],
  [orders, 'MY_ORDERS'],
  [account, 'ACCOUNT'],
];
const MAY_BID = 1;

/** What the user's role and permissions open, in order. */
export function ownTabs(role: unknown, permissions: UserPermission[] | null | undefined) {
  // Object keys are strings, so a role of 2 and one of "2" find the same tabs. An unknown or
  // missing role gets an empty list.
  const allowed = TABS_OF_ROLE[String(role)] ?? [];
  const mayBid = !!permissions?.some(
    ({ PermissionID, IsChecked }) => PermissionID === MAY_BID && isFlagSet(IsChecked),
  );
  return ORDER.filter(([id]) => allowed.includes(id) && (id !== bidding || mayBid)).map(
    ([tabID, text]): { tabID: number; text: StringKey } => ({
      tabID,
      text: tabID === packages && Number(role) === ROLE_IDS.SHOWROOM ? 'PACKAGES' : text,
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

/** The page's title and header; falls back to the signed-in user's data until the profile has loaded. */
export function ownHeader(profile: PrivateProfile, user: LoginUser | null | undefined, isArabic: boolean) {
  const isPerson = Number(user?.RoleID) === ROLE_IDS.INDIVIDUAL;
  const isDealership = Number(user?.RoleID) === ROLE_IDS.DEALERSHIP;
  const isShowroom = Number(user?.RoleID) === ROLE_IDS.SHOWROOM;
  // Later spreads win, so the profile's values replace the user's once they are there. With an
  // empty profile, the name and picture of the signed-in user remain; the city, cover and ads have
  // no such fallback.
  const { FirstName, LastName, CompanyName, EncryptedName }: PrivateProfile = { ...user, ...profile };
  return {
    firstName: isPerson ? FirstName : CompanyName,
    lastName: isPerson ? LastName : undefined,
    cityName: (isArabic && profile.CityArabicName) || profile.CityName,
    cover: isDealership ? profile.DealerMobileCoverImageEncryptedName : profile.DealerCoverImageEncryptedName,
    picture: EncryptedName,
    totalAds: profile.UserAds?.length ?? 0,
    isVerified: isShowroom ? profile.IsAccountLabelVerified : undefined,
    slug: profile.ProfileSlug,
  };
}
