/** Names one screen or place; compare members, never bare numbers. */
export const STATIC_SCREEN_ID = {
  BUY_SCREEN: 1,
  FREEZONE: 2,
  HOMEPAGE: 4,
  VIEW_CAR_DETAIL: 6,
  FAVORITE_CARS: 5,
  DRAWER_MY_CARS: 8,
  DEALERSHIP_SCREEN: 7,
  DEALER_PUBLIC_PROFILE: 11,
  SHOWROOM_SCREEN: 3,
  SH_PUBLIC_PROFILE: 16,
  INDIVIDUAL_PRIVATE_PROFILE: 13,
  DEALERSHIP_PRIVATE_SCREEN: 14,
  SH_PRIVATE_PROFILE: 15,
  PRIVATE_PROFILE_ID: 18,
  NOTIFICATION: 19,
  ARTICLE_DETAIL: 20,
  HOME_ARTICLE_DETAIL: 21,
  LATEST_OFFERS: 22,
  ECO_CAR_FORM: 23,
  PRO_DESCRIPTION: 25,
  GRADIX_CAR_FORM: 26,
  GRADIX_WORKSHOP: 28,
  BOOK_APPOINTMENT: 29,
  BREVANE_DETAIL: 30,
  FINANCING: 31,
  SIMPLE_FINANCE: 32,
  INSURANCE_SCREEN: 33,
  WORKSHOP: 34,
  WORKSHOP_DETAIL: 35,
  ROAD_ASSISTANCE: 36,
  CHARGING_STATIONS: 37,
  MY_CAR: 45,
  PARTS: 38,
  /** The full finance application: its back step also drops the kept form. */
  FINANCE_APPLICATION: 100,
} as const;
export type ScreenID = (typeof STATIC_SCREEN_ID)[keyof typeof STATIC_SCREEN_ID];

/** Names one choice list; 0 means that none is open. */
export const PICKER_ID = {
  ALIAS: 2,
  APPOINTMENT_MAKES: 4,
  APPOINTMENT_MODEL: 6,
  APPOINTMENT_TIME: 7,
  AREA: 8,
  BIDDING_HOUR: 9,
  BODY_TYPE: 10,
  BOOKING_TIME_BREVANE: 12,
  BRANCH: 13,
  BUDGET: 14,
  CAR_CUSTOM: 15,
  CAR_LOCATION: 16,
  CAR_SOURCES: 17,
  CHARGING_SUB_TYPES: 18,
  CITY: 19,
  CONDITION: 20,
  DIAMETER: 21,
  DOCUMENT_TYPE: 22,
  ENGINE_CAPACITY: 23,
  ENGINE_CODE: 24,
  EXTERIOR_COLOR: 25,
  FINANCE: 26,
  FONT_SIZE: 27,
  FORE_COLOR: 28,
  FUEL_TYPE: 29,
  GRADIX: 31,
  GROUP: 32,
  HEIGHT: 33,
  HILITE_COLOR: 34,
  INTERIOR_COLOR: 35,
  LOCATION: 36,
  MAKE: 1,
  MAX_PRICE: 37,
  MILEAGE: 38,
  MIN_PRICE: 39,
  MODEL: 40,
  NEW_MODEL: 41,
  OCCUPATION_TYPE: 42,
  PACKAGES: 43,
  PROFESSION_TYPE: 44,
  REPAIR_AGENCY_ID: 45,
  SALARY_TRANSFER_TYPE: 46,
  SERVICE_TYPE: 47,
  SORT_BY: 48,
  TRANSMISSION: 49,
  TRIM: 50,
  TYPE: 51,
  USED_CAR_CONDITION: 52,
  VERIFIED: 53,
  WIDTH: 54,
  WORKSHOP_AREAS: 55,
  YEAR: 3,
} as const;
export type PickerID = (typeof PICKER_ID)[keyof typeof PICKER_ID];

export const ROLE_IDS = { INDIVIDUAL: 1, SHOWROOM: 2, DEALERSHIP: 4 } as const;

// The tabs of pages, as `TabID` names them in routes, links and notifications.
export const GARAGE_TAB = { search: 1, cars: 2, services: 3 } as const;
export const INSPECTION_TAB = { packages: 1, reports: 2, appointments: 3, about: 4 } as const;
export const SERVICE_CENTRE_TAB = { services: 1, cars: 2, about: 3, appointments: 4, warranty: 5 } as const;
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

export const USER_STATUS = { INACTIVE: 2 } as const;

/** The packages with rules of their own; the others have a price in the car's series. */
export const INSPECTION_PACKAGE = { PREMIUM: 1, CORE: 2, BASIC: 3, ELECTRO: 7 } as const;

/** 2 lies in the free zone; for 3 the inspector comes to the car, without a slot. */
export const INSPECTION_BRANCH = { FREE_ZONE: 2, AT_THE_CAR: 3 } as const;

export const APPOINTMENT_STATUS = { BOOKED: 5, DONE: 6, UNDER_WAY: 7, CANCELLED: 18 } as const;

export const GRADIX_MODAL = { OLD_REPORT: 1, NEED_24HR_REPORT: 2, ACCOUNT_INACTIVE: 3 } as const;

export const INSPECTION_REPORT_DROPDOWN_ID = {
  SUMMARY: 1,
  HISTORY: 2,
  EXTERIOR: 3,
  CHASSIS_CONDITION: 4,
  POWER_TRAIN: 5,
  SUSPENSION: 6,
  ELECTRICAL_SYSTEMS: 7,
  AC_ENGINE_COOLING: 8,
  BRAKING_SAFETY: 9,
  VEHICLE_RECORDS: 10,
  PHOTOS: 11,
} as const;

/** Banner placements. */
export const IMAGE_SLIDER_ID = {
  BUY_IMAGE_SLIDER: 1,
  GRID_VIEW_TOP_BANNER: 2,
  LIST_VIEW_LISTING_BANNER: 4,
  GRID_AD_IMAGES: 5,
  CHARGING_LIST_VIEW_BANNER: 7,
  TYRES_BANNER: 8,
  BREVANE_DETAIL_BANNER: 9,
} as const;
export type ImageSliderID = (typeof IMAGE_SLIDER_ID)[keyof typeof IMAGE_SLIDER_ID];

export const PARTS_CATEGORY_ID = { SpareParts: 109, TyreParts: 110, BodyParts: 111 } as const;

/** Required photos of an AI listing: front, rear, mileage, right side, left side. */
export const AI_PHOTO_TYPE_IDS = [98, 99, 102, 103, 104];

export const MAX_LENGTH = {
  NAME: 50,
  EMAIL: 100,
  PHONE: 15,
  PASSWORD: 50,
  PRICE: 9,
  MILEAGE: 7,
  ENGINE_CAPACITY: 5,
  VIN: 17,
  GRADIX_REPORT_NUMBER: 20,
  REGISTRATION_NUMBER: 15,
  TRIM: 50,
  LOCATION: 150,
  EMPLOYMENT_YEARS: 2,
  NATIONAL_ID_NO: 10,
  PASSPORT_NO: 15,
  SEARCH_BAR: 60,
} as const;
