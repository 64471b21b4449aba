import type { Shape } from '@/data/api/shape';
import { CAR_AD, HOME_FIRST, HOME_PAGE, listsNamed, SEARCH_ANSWER } from '@/data/api/sharedShapes';
import { MODEL_TREE_LISTS } from '@/data/filters/types';

import type buyReducer from './carResults';
import type homeReducer from './home';
import type localization from './localization';
import type mobileMetaReducer from './meta';
import type getUserPermissionsReducer from './permissions';

type Slices = {
  localization: typeof localization;
  getUserPermissionsReducer: typeof getUserPermissionsReducer;
  homeReducer: typeof homeReducer;
  buyReducer: typeof buyReducer;
  mobileMetaReducer: typeof mobileMetaReducer;
};

/** The persisted slices; the small ones first, in case the storage is nearly full. */
export const SAVED: { [Name in keyof Slices]: Shape<ReturnType<Slices[Name]>> } = {
  localization: {},
  getUserPermissionsReducer: { userPermissions: [{}] },
  homeReducer: {
    homeData: HOME_PAGE,
    HomeFirstData: HOME_FIRST,
    brandPickerArray: listsNamed('makes', ...MODEL_TREE_LISTS),
    ...listsNamed('Makes', 'ObjectTypes', 'BudgetRange'),
    coming: {},
    errorMessage: 'any',
  },
  buyReducer: {
    buyData: SEARCH_ANSWER,
    freeZoneData: SEARCH_ANSWER,
    ads: [CAR_AD],
    freeZoneAds: [CAR_AD],
  },
  mobileMetaReducer: {
    ...listsNamed('tarvCountries', 'makesData', 'models', 'fuelTypes', 'BodyTypes', 'years', 'location'),
    ...listsNamed('electricCarBudget', 'electricCarSize', 'electricCarDrivingRange'),
    SocialLinks: {},
  },
};
