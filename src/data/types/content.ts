import type { BudgetStep, FilterOption, Flag } from '@/data/filters/types';

import type { CarAd } from './ads';
import type { DirectoryProfile } from './profiles';

export interface SliderItem {
  /** The target; null leads nowhere. */
  MobileScreenName?: string | null;
  MobileFilterName?: string | null;
  LandingURL?: string | null;
  MobileSliderImageEn?: string | null;
  MobileSliderImageAr?: string | null;
  /** The pro package's own, for its form. */
  SliderImageMblEn?: string | null;
  SliderImageMblAr?: string | null;
  /** Milliseconds between two banners. */
  SliderSpeed?: number | null;
}

/** A car-news article or a hot offer. */
export interface Article {
  ArticleID: number;
  ArticleHashCode: string;
  TitleAr?: string;
  TitleEn?: string;
  CoverImage?: string | null;
  ListingImage?: string | null;
  HomeImage?: string | null;
  CoverVideo?: string | null;
  CreatedOn?: string;
  ContentAr?: string | null;
  ContentEn?: string | null;
}

/** An article as its opener knows it: links and notifications know only the slug. */
export type ArticleItem = Partial<Omit<Article, 'ArticleHashCode'>> & { ArticleHashCode?: string | null };

export interface ArticleTag {
  ArticleTagID: number;
  ArticleID?: number;
  SEOTagAr?: string;
  SEOTagEn?: string;
}

export interface ArticleListing {
  SlidersData?: SliderItem[];
  TotalCount?: number;
  articleTags?: ArticleTag[];
  articles?: Article[];
}

export interface ArticleAnswer {
  article?: Article | null;
  articleTags?: ArticleTag[];
  Relatedarticles?: Article[];
  RelatedarticleTags?: ArticleTag[];
}

export interface HomePageAnswer {
  HomeBanner?: SliderItem[];
  ads?: CarAd[];
  dealers?: DirectoryProfile[];
  showrooms?: DirectoryProfile[];
  article?: Article[];
  articleTags?: ArticleTag[];
}

export interface HomeFirstAnswer {
  SlidersData?: SliderItem[];
  /** Milliseconds. */
  SliderSpeed?: number | null;
  HotOffers?: Article[];
  makes?: FilterOption[];
  objectTypes?: FilterOption[];
  BudgetRange?: BudgetStep[];
  TotalAdCount?: number;
}

export interface NotificationItem {
  NotificationID: number;
  TextData?: string;
  TextDataAr?: string;
  CreatedOn?: string;
  IsRead?: Flag;
  MobileScreenName?: string | null;
  LandingUrl?: string | null;
  TabID?: number | null;
  ArticleHashCode?: string | null;
}

/** The data part of a push message. */
export interface PushPayload {
  /** "navigate" or "push"; anything else opens nothing. */
  navAction?: string;
  screenName?: string;
  /** Route parameters as JSON. */
  dataObj?: string;
}
