/*
 * Turns a raw provider record into the texts, pictures and link that its card shows and its
 * sharing uses. The kind of provider picks a row of `TEXTS`, which says where the names are, which
 * path leads to the provider and which invitation fits. `providerView` takes the name from
 * `providerName`, and the makes and services from `named`, whose lists `shortNames` then cuts.
 * Nothing is stored between calls.
 */
import { SHARE_ICON_URL } from '@/data/constants';
import { tables, type StringKey } from '@/data/strings';
import type { ProviderMake, ProviderService, ServiceProvider } from '@/data/types';
import { localName } from '@/data/utils/localName';

export type ProviderKind = 'workshop' | 'station' | 'roadHelp';

/** One name of a list that is cut short. */
export type ShortName = { name: string; icon?: string | null; after: string };

const SHOWN = 3;

/** The first three names with their separators; from `dotsFrom` entries on, dots show that there are more. */
const shortNames = (list: { name: string; icon?: string | null }[], dotsFrom = SHOWN + 1): ShortName[] =>
  list.slice(0, SHOWN).map((entry, index) => {
    const isLast = index === Math.min(list.length, SHOWN) - 1;
    // Four names A to D give "A, ", "B, " and "C...". Exactly three end without dots by default,
    // but with them when `dotsFrom` is 3, as for road helpers.
    const end = index === SHOWN - 1 && list.length >= dotsFrom ? '...' : '';
    return { ...entry, after: isLast ? end : ', ' };
  });

/**
 * Make fields win over type fields, and only null or undefined falls through to the next one. A
 * missing list gives an empty one.
 */
export const named = (list: (ProviderMake & ProviderService)[] | undefined, isArabic: boolean) =>
  (list ?? []).map((entry) => ({
    name:
      localName(isArabic, entry.MakeArabicName ?? entry.TypeArabicName, entry.MakeName ?? entry.TypeName) ??
      '',
    icon: entry.ImgURL ?? entry.Icon,
  }));

type Texts = {
  names: (item: ServiceProvider) => [arabic?: string | null, english?: string | null];
  path: string;
  /** Names it as `{name}`. */
  invitation: StringKey;
};

/**
 * Each `names` pair must stay Arabic first, because `providerName` spreads it into the arguments
 * of `localName`.
 */
const TEXTS: Record<ProviderKind, Texts> = {
  workshop: {
    names: (item) => [item.CompanyName, item.CompanyNameEn],
    path: SHARE_ICON_URL.WORKSHOP_DETAIL,
    invitation: 'INVITE_TO_WORKSHOP',
  },
  station: {
    names: (item) => [item.StationNameAr, item.StationName],
    path: SHARE_ICON_URL.CHARGING_DETAIL,
    invitation: 'INVITE_TO_CHARGING_STATION',
  },
  roadHelp: {
    names: (item) => [item.CompanyNameAr, item.CompanyNameEn],
    path: SHARE_ICON_URL.ROAD_ASSISTANCE_PROFILE,
    invitation: 'INVITE_TO_ROAD_HELPER',
  },
};

export const providerName = (item: ServiceProvider | undefined, kind: ProviderKind, isArabic: boolean) =>
  (item && localName(isArabic, ...TEXTS[kind].names(item))) ?? '';

/** What the card of a provider shows, and how it is shared. */
export function providerView(item: ServiceProvider, kind: ProviderKind, isArabic: boolean) {
  const { path, invitation } = TEXTS[kind];
  // The invitation below inserts the name through a function, because in a plain replacement
  // string `replace` would interpret sequences such as `$&`.
  const name = providerName(item, kind, isArabic);
  const isHelper = kind === 'roadHelp';
  const services = named(isHelper ? item.RoadAssistanceServices : item.WorkShopServices, isArabic);
  return {
    name,
    place: isHelper
      ? localName(isArabic, item.ServiceAreaAr, item.ServiceArea)
      : item.LocationName || item.StationAddress,
    cover: isHelper ? item.CoverImage : item.WorkshopCoverImageEncryptedName || item.LogoEncryptedName,
    picture: item.EncryptedName || item.ProfileImage,
    makes: shortNames(named(item.WorkShopMakes, isArabic)),
    services: shortNames(services, isHelper ? SHOWN : undefined),
    path: `${path}${item.ProfileSlug ?? ''}`,
    invitation: tables[isArabic ? 'arabic' : 'english'][invitation].replace('{name}', () => name),
  };
}
