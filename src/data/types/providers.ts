/*
 * Types the answers of three provider directories: workshops, charging stations and road
 * assistance. Each answer holds its rows as `ServiceProvider[]` under a list name of its own, next
 * to a count and the shared banners. One row type serves the three kinds and all its fields are
 * optional, so the compiler can't tell the kinds apart: a reader has to know which answer a row
 * came from.
 */
import type { FilterOption, Flag } from '@/data/filters/types';

import type { PostBanner } from './ads';
import type { SliderItem } from './content';
import type { OfficeHour } from './profiles';

/**
 * Without `Id`, the day and its open flag stay required, while either time can be null.
 */
type WorkingHoursEntry = Omit<OfficeHour, 'Id'>;
export type ProviderService = Pick<FilterOption, 'ObjectTypeID' | 'TypeName' | 'TypeArabicName' | 'Icon'>;
export type ProviderMake = Pick<FilterOption, 'MakeID' | 'MakeName' | 'MakeArabicName' | 'ImgURL'>;

/** A workshop, charging station or road assistance provider; each kind names the same fields differently. */
export interface ServiceProvider {
  ProfileSlug?: string | null;
  GoogleMapAddress?: string | null;
  PhoneNumber?: string | null;
  WhatsAppNumber?: string | null;
  IsOpenNow?: Flag;

  WorkShopID?: number;
  /** The Arabic name of a workshop. */
  CompanyName?: string | null;
  CompanyNameEn?: string | null;
  CityName?: string | null;
  CityArabicName?: string | null;
  LocationName?: string | null;
  /** HTML of the map service. */
  LocationEmbededLink?: string | null;
  /** Used for charging stations too. */
  WorkshopCoverImageEncryptedName?: string | null;
  LogoEncryptedName?: string | null;
  EncryptedName?: string | null;
  WorkShopMakes?: ProviderMake[];
  WorkShopServices?: ProviderService[];
  WorkShopHours?: WorkingHoursEntry[];

  StationID?: number;
  StationName?: string | null;
  StationNameAr?: string | null;
  StationAddress?: string | null;

  AssistanceID?: number;
  /**
   * A workshop's Arabic name is in `CompanyName` instead.
   */
  CompanyNameAr?: string | null;
  ServiceArea?: string | null;
  ServiceAreaAr?: string | null;
  ProfileImage?: string | null;
  CoverImage?: string | null;
  RoadAssistanceServices?: ProviderService[];
  /**
   * Same entries as `WorkShopHours`, under another name.
   */
  WorkingHours?: WorkingHoursEntry[];
}

type DirectoryBanners = {
  SlidersData?: SliderItem[];
  /** Among the cards. */
  TarvSliders?: PostBanner[];
};

export interface WorkshopsAnswer extends DirectoryBanners {
  workshops?: ServiceProvider[];
  UserCount?: number;
  makes?: FilterOption[];
  Services?: FilterOption[];
  Areas?: FilterOption[];
  FuelTypes?: FilterOption[];
  cities?: FilterOption[];
}

export interface StationsAnswer extends DirectoryBanners {
  ChargingStations?: ServiceProvider[];
  StationCount?: number;
  cities?: FilterOption[];
  CarOrigins?: FilterOption[];
  ChargingTypes?: FilterOption[];
  ChargingSubTypes?: FilterOption[];
}

/**
 * Unlike the other two answers, it brings no lists of filter options.
 */
export interface RoadHelpAnswer extends DirectoryBanners {
  RoadAssistanceData?: ServiceProvider[];
  TotalCount?: number;
}
