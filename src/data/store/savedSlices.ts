/*
 * Lists the slices that are kept on the device, with a storage name and an expected shape for
 * each. The code that saves and restores them loops over `SAVED` in its order, builds the storage
 * key from `STORED_AS` and checks a stored copy against the shape. A field that the shape does not
 * name is restored as a plain value, so a new list or record field needs an entry here.
 */
import type { Shape } from '@/data/api/shape';
import { CAR_AD, HOME_FIRST, HOME_PAGE, listsNamed, SEARCH_ANSWER } from '@/data/api/sharedShapes';
import { MODEL_TREE_LISTS } from '@/data/filters/types';

import type carResults from './carResults';
import type home from './home';
import type localization from './localization';
import type meta from './meta';
import type permissions from './permissions';

/**
 * The reducers are imported as types alone, and their return types give the states. Both tables
 * below are keyed by this type, so a slice added here compiles only once it has a name and a
 * shape.
 */
type Slices = {
  localization: typeof localization;
  permissions: typeof permissions;
  home: typeof home;
  carResults: typeof carResults;
  meta: typeof meta;
};

/** What each slice is called in the device's storage. Installed apps rely on these names. */
export const STORED_AS: Record<keyof Slices, string> = {
  localization: 'localization',
  permissions: 'getUserPermissionsReducer',
  home: 'homeReducer',
  carResults: 'buyReducer',
  meta: 'mobileMetaReducer',
};

/** The persisted slices; the small ones first, in case the storage is nearly full. */
export const SAVED: { [Name in keyof Slices]: Shape<ReturnType<Slices[Name]>> } = {
  localization: {},
  permissions: { userPermissions: [{}] },
  home: {
    homeData: HOME_PAGE,
    HomeFirstData: HOME_FIRST,
    brandPickerArray: listsNamed('makes', ...MODEL_TREE_LISTS),
    ...listsNamed('Makes', 'ObjectTypes', 'BudgetRange'),
    coming: {},
    errorMessage: 'any',
  },
  carResults: {
    buyData: SEARCH_ANSWER,
    freeZoneData: SEARCH_ANSWER,
    ads: [CAR_AD],
    freeZoneAds: [CAR_AD],
  },
  meta: {
    ...listsNamed('tarvCountries', 'makesData', 'models', 'fuelTypes', 'BodyTypes', 'years', 'location'),
    ...listsNamed('electricCarBudget', 'electricCarSize', 'electricCarDrivingRange'),
    SocialLinks: {},
  },
};
