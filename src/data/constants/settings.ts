import { serverOrigin } from '@/platform/serverOrigin';

const origin = `${serverOrigin()}/`;
const address = (value: string | undefined, fallback: string) =>
  value ? (value.endsWith('/') ? value : `${value}/`) : fallback;

/** Base addresses; each ends with "/", paths are appended as they are. */
export const API = {
  API_URL: address(process.env.EXPO_PUBLIC_API_URL, origin),
  GRADIX_BASE_URL: address(process.env.EXPO_PUBLIC_GRADIX_URL, `${origin}gradix/`),
  GRADIX_CLIENT_BASE_URL: address(process.env.EXPO_PUBLIC_GRADIX_CLIENT_URL, `${origin}gradix-client/`),
  GRADIX_UI_URL: address(process.env.EXPO_PUBLIC_GRADIX_SITE_URL, `${origin}gradix-site/`),
  BASE_STORAGE_URL: address(process.env.EXPO_PUBLIC_STORAGE_URL, `${origin}storage/`),
  /** Where the AI looks at an ad's photos; the ad's token follows it. */
  AI_SITE_URL: address(process.env.EXPO_PUBLIC_AI_SITE_URL, `${origin}ai-inspection/`),
  UI_URL: address(process.env.EXPO_PUBLIC_SITE_URL, origin),
};

/** Origins of the maker's other web sites: their links lead to the tabs, not out of the app. */
export const OWN_WEB_ORIGINS: string[] = (process.env.EXPO_PUBLIC_OWN_ORIGINS ?? '')
  .split(',')
  .map((entry: string) => entry.trim())
  .filter(Boolean)
  .concat('https://tarvapp:');

/** The one account that may promise to buy a car back. */
export const BUY_BACK_USER_ID = Number(process.env.EXPO_PUBLIC_BUY_BACK_USER_ID ?? 257);

export const APP_SECRET = process.env.EXPO_PUBLIC_APP_SECRET ?? 'demo-app-secret';
/** Sent with pictures from the storage address only; empty: no header. */
export const STORAGE_AUTHORIZATION = process.env.EXPO_PUBLIC_STORAGE_AUTHORIZATION ?? 'vexilpondcart';

/** The map service: embedded maps come from nowhere else. */
export const MAP_ORIGIN = process.env.EXPO_PUBLIC_MAP_ORIGIN ?? 'https://www.google.com';
export const MAP_SEARCH_URL = `${MAP_ORIGIN}/maps/search/`;
/** A chat opens at this address and the number after it. */
export const WHATSAPP_CHAT_URL = process.env.EXPO_PUBLIC_WHATSAPP_CHAT_URL ?? 'https://wa.me/';

export const ANALYTICS_KEY = process.env.EXPO_PUBLIC_ANALYTICS_KEY ?? '';
export const ANALYTICS_HOST = process.env.EXPO_PUBLIC_ANALYTICS_HOST ?? '';

export const CONTACT_TARV = {
  CUSTOMER_SUPPORT: process.env.EXPO_PUBLIC_SUPPORT_PHONE ?? '+96265000000',
  WHATSAPP_CUSTOMER_SUPPORT: process.env.EXPO_PUBLIC_SUPPORT_WHATSAPP ?? '+962790000000',
  EMAIL_CUSTOMER_SUPPORT: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@tarv.example',
};

/** Where the maker can be visited; the map is an embed of the map service. */
export const OFFICE = {
  NAME_EN: process.env.EXPO_PUBLIC_OFFICE_NAME ?? 'Tarv',
  NAME_AR: process.env.EXPO_PUBLIC_OFFICE_NAME_AR ?? 'تارف',
  ADDRESS_EN: process.env.EXPO_PUBLIC_OFFICE_ADDRESS ?? 'Mecca Street, Amman, Jordan',
  ADDRESS_AR: process.env.EXPO_PUBLIC_OFFICE_ADDRESS_AR ?? 'شارع مكة، عمّان، الأردن',
  MAP: process.env.EXPO_PUBLIC_OFFICE_MAP ?? `${MAP_ORIGIN}/maps/embed?pb=!2d35.8700!3d31.9690`,
};

/** The app's own pages in the stores. */
export const STORE_PAGES = {
  android:
    process.env.EXPO_PUBLIC_ANDROID_STORE_URL ?? 'https://play.google.com/store/apps/details?id=app.tarv',
  ios: process.env.EXPO_PUBLIC_IOS_STORE_URL ?? 'itms-apps://apps.apple.com/app/id0000000000',
};

/** Receives the insurance requests that start on a car's page. */
export const INSURANCE_REQUESTS_EMAIL = process.env.EXPO_PUBLIC_INSURANCE_EMAIL ?? 'insurance@tarv.example';

/** Page paths of the public web site, joined after API.UI_URL; the link router recognises each. */
export const SHARE_ICON_URL = {
  CAR: 'search/view-car-details/',
  CAR_COMPARISON: 'car-compare/',
  COMPARISON: 'car-comparison',
  CHARGING_STATION: 'charging-station-listing',
  CHARGING_DETAIL: 'charging-station/',
  CHECK_WARRANTY: 'check-warranty',
  DEALERSHIP: 'public/dealer-profile/',
  SHOWROOM: 'public/showroom-profile/',
  GRADIX_INSPECTION: 'Gradix-inspection',
  PARTS: 'parts',
  ROAD_ASSISTANCE: 'road-assistance-listing',
  ROAD_ASSISTANCE_PROFILE: 'road-assistance/',
  WORKSHOP: 'workshop-listing',
  WORKSHOP_DETAIL: 'workshop/',
  WORKSHOP_PROFILE: 'workshop-profile/',
};
