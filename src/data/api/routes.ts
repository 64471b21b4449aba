/*
 * Gives the paths that requests are sent to, relative to the base URL that a client puts in front.
 * A path with fixed text is a plain string; one that depends on arguments is a function that hands
 * them to `withQuery`, so its callers must not encode values themselves. The two strings that end
 * in "=" bypass that step, and whoever appends an id there has to encode it where needed. The
 * object keys become the names in the query, so renaming an argument written in shorthand also
 * changes what the server receives.
 */
import { withQuery } from './query';

/**
 * Null and undefined are allowed because `withQuery` writes them out as text instead of dropping
 * the pair: GET_SELL_META(undefined) gives "api/Post/GetSellMetaData?UserID=undefined".
 */
type Id = string | number | null | undefined;

/** Paths below `API.API_URL`; the functions also write the query. */
export const API_ROUTES = {
  // Account, sign-in and profile
  SOCIAL_REGISTER: 'api/Account/SocialRegister',
  ACCOUNT_REGISTER: 'api/Account/Register',
  WHATSAPP_REGISTER: 'api/Account/WhatsppRegister',
  SOCIAL_LOGIN: 'api/Account/SocialLogin',
  // Encoding matters for a phone number as `UserName`: "+962790000000" goes out as
  // "%2B962790000000", while a bare plus sign in a query is commonly read as a space.
  FORGOT_PASSWORD: (UserName: string, Type: Id) =>
    withQuery('api/Account/ForgotPassword', { UserName, Type, Language: 'en' }),
  RESET_PASSWORD: 'api/Account/ChangePassword',
  LOGOUT: 'api/Account/AppUserLogout',
  // The pairs keep the order of the keys, so (7, 7) ends in "?ProfileID=7&CustomerID=7". A sign-in
  // test searches for that very text, and swapping the keys would break it.
  GET_USER_PROFILE: (ProfileID: Id, CustomerID: Id) =>
    withQuery('api/Account/GetUserProfile', { ProfileID, CustomerID }),
  GET_USER_PERMISSIONS: (UserID: Id) => withQuery('api/Account/GetUserPermissions', { UserID }),
  UPDATE_USER_PROFILE: 'api/Account/UpdateUserProfile',
  UPDATE_DEALER_PROFILE: 'api/Account/UpdateDealerProfile',
  UPDATE_USER_CERTIFICATE: 'api/Account/UpdateUserCertificate',
  DELETE_USER_ACCOUNT: 'api/Admin/DeleteUser',
  SEND_OTP_UPDATE_PHONENUMBER: 'api/Account/SendVerificationCodeOnUpdatePhone',
  UPDATE_PHONENUMBER: 'api/Account/UpdatePhoneNumber',
  UPDATE_PHONE_VERIFICATION_CODE: 'api/Account/SendVerificationCodeOnUpdatePhone',
  UPDATE_PHONE_NUMBER: 'api/Account/UpdatePhoneNumber',
  GET_POST_NUMBERS: 'api/Account/GetPostsPhoneNumbers',
  UPDATE_PHONENUMBERS_OF_ADS_AFTER_CHANGE_PHONE: 'api/Account/UpdatePostsPhoneNumbers',

  // Home, meta data and search
  GET_HOME_FIRST_DATA: 'api/Post/getHomeFirstData',
  GET_HOME_PAGE_DATA: (CustomerID: Id) => withQuery('api/Mobile/Post/GetHomePageData', { CustomerID }),
  MOBILE_META_DATA: (UserID: Id) => withQuery('api/Post/GetMobileMetaData', { UserID }),
  // A screen name stays one value whatever it contains, since it is encoded: "A&B" becomes "A%26B"
  // and starts no second pair.
  SCREEN_META_DATA: (UserID: Id, ScreenName: string) =>
    withQuery('api/Post/GetMobileScreenMeta', { UserID, ScreenName }),
  // Both arguments have the same type, so the compiler accepts them in the wrong order; (7, 2) has
  // to mean user 7 with role 2.
  USER_LISTING_META: (UserID: Id, RoleID: Id) => withQuery('api/Account/UserListingMeta', { UserID, RoleID }),
  GET_SELL_META: (UserID: Id) => withQuery('api/Post/GetSellMetaData', { UserID }),
  LIVE_SEARCH: 'api/Post/getSearchData',
  SEARCH_ADS: 'api/Post/SearchAds',
  INSURANCE_API_ROUTE: 'api/Post/CalculateInsurancePricing',

  // Ads and favourites
  DELETE_AD: 'api/Post/DeleteAd',
  CHANGE_POST_PUBLISH: 'api/Post/ChangePostPublishStatus',
  UPDATE_PRICE_TITLE: 'api/Post/UpdatePriceTitle',
  ADD_REMOVE_FAVOURITE: 'api/Post/AddToFavouriteAD',

  // Dealerships and showrooms; a path that ends in "=" takes an id after it
  DEALERSHIP_PUBLIC_PROFILE: (ProfileSlug: string, CustomerID: Id) =>
    withQuery('api/Account/GetDealerPublicProfile', { ProfileSlug, CustomerID }),
  DEALERSHIP_PRIVATE_PROFILE: (ProfileID: Id) =>
    withQuery('api/Account/GetDealerPrivateProfile', { ProfileID }),
  GET_SHOWROOM_PUBLIC_PROFILE: 'api/Account/GetShowroomPublicProfile',
  DEALERSHIP_PRIVATE_MODELS: (MakeID: Id) => withQuery('api/Post/GetModelData', { MakeID }),
  DEALERSHIP_PRIVATE_ADD_MODEL: 'api/Account/SaveDealerModel',
  DEALERSHIP_PRIVATE_DELETE_MODEL: 'api/Account/DeleteDealerModel?DealerModelId=',
  DEALERSHIP_PRIVATE_VEHICLE_SERIRES_MODEL: 'api/VehicleSeries/GetVehicleSeriesModels',
  DEALERSHIP_PRIVATE_ADD_INTERESTED_MODEL: 'api/Account/SaveBiddingCar',
  DEALERSHIP_PRIVATE_DELETE_BIDDING_CAR: 'api/Account/DeleteBiddingCar?BiddingCarID=',
  // The id has to be passed in, although the main client also sends a `UserAccountId` header when
  // the session's user has one: the query is not filled from the session.
  SHOWROOM_GRADIXED_INSPECTED_CARS: (UserAccountId: Id) =>
    withQuery('api/Post/onGetAllGradixInspectedReport', { UserAccountId }),
  /** Sent through `inspectionApiClient`. */
  SHOWROOM_GET_GRADIX_REPORT: (LoggedUserID: Id, SerialNumber: Id, VIN: Id) =>
    withQuery('api/Report/Get50PointGradixPublicReport', { VIN, SerialNumber, LoggedUserID }),

  // Workshops, road assistance, charging and the service centre
  WORKSHOP_GET: 'api/Account/SearchWorkShop',
  GET_ROAD_ASSISTANCE: 'api/workshop/getRoadAssistance',
  GET_ROAD_ASSISTANCE_PROFILE: 'api/workshop/getRoadAssistanceProfile',
  GET_ROAD_ASSISTANCE_META: 'api/workshop/getRoadAssistanceMeta',
  GET_CHARGING_STATIONS: 'api/Mobile/GetChargingStation',
  GET_BREVANE_META_DATA: (UserID: Id) => withQuery('api/workshop/GetWrokshopMetaData', { UserID }),
  GET_WORKSHOP_CARS: 'api/workshop/GetWorkshopVehicles',
  GET_WORKSHOP_CAR_HISTORY: 'api/workshop/GetVehicleHistory',
  GET_WORKSHOP_CAR_HISTORY_PARTS: 'api/workshop/GetVehicleHistoryParts',
  SAVE_BREVANE_APPOINTMENT: 'api/workshop/SaveAppointment',

  // Finance
  SAVE_FINANCE_REQUEST: 'api/Finance/saveAutoFinanceRequest',
  SAVE_SIMPLE_FINNACE_REQUEST: 'api/Finance/SaveSimpleFinanceRequest',

  // Parts and garage
  GET_PARTS_META: 'api/parts/GetPartsMeta',
  SAVE_PART_CAR_INFO: 'api/parts/saveGarageInfo',
  GET_TYERS_DATA: 'api/parts/getTiresInfo',
  GET_GARAGE_CARS: 'api/parts/GetGarageCars',
  GET_CAR_PARTS: 'api/parts/GetPartsInfo',
  DELETE_PART_CAR: 'api/parts/DeletePartCarInfo',
} as const;
