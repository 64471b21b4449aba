import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';

import ArticleReducer from './articleTag';
import buyReducer from './carResults';
import CartReducer from './cart';
import ComparisonReducer from './comparison';
import DealerPrivateReducer from './ownProfile';
import DealerPublicReducer from './dealershipPage';
import dealerShipReducer from './dealerships';
import deepLinkingReducer from './links';
import EcoPackageReducer from './ecoListing';
import expanded from './expanded';
import filterReducer from './filterReducer';
import financingReducer from './financingReducer';
import getUserPermissionsReducer from './permissions';
import getUserProfileReducer from './getUserProfileReducer';
import GradixPackageReducer from './gradixListing';
import homeReducer from './home';
import insuranceReducer from './insuranceCar';
import ListNotificationReducer from './unreadCount';
import localization from './localization';
import loginReducer from './login';
import mobileMetaReducer from './meta';
import NavReducer from './navigation';
import NewsReducer from './newsReducer';
import OffersReducer from './offersReducer';
import PartsReducer from './parts';
import { restorable, restore } from './persistence';
import proPackageReducer from './proPackage';
import { requestReducer } from './requestReducer';
import showRoomPublicPReducer from './showroomPage';
import showRoomReducer from './showrooms';

// Freezing would walk through each answer, and drafts may hold drawn icons that React still writes to.
setAutoFreeze(false);

/** Two slices that nothing changes. */
const imageSlider = (state = { imageIndex: 0 }) => state;
const noCars = { myCarsData: [], UserAds: [], isLoading: true, errorMessage: null, recordNotFound: null };
const myCarsReducer = (state = noCars) => state;

const rootReducer = combineReducers({
  localization,
  homeReducer,
  imageSlider,
  buyReducer,
  myCarsReducer,
  showRoomReducer,
  loginReducer,
  getUserProfileReducer,
  getUserPermissionsReducer,
  filterReducer,
  financingReducer,
  proPackageReducer,
  dealerShipReducer,
  EcoPackageReducer,
  GradixPackageReducer,
  DealerPublicReducer,
  DealerPrivateReducer,
  mobileMetaReducer,
  showRoomPublicPReducer,
  insuranceReducer,
  ArticleReducer,
  NavReducer,
  OffersReducer,
  NewsReducer,
  ListNotificationReducer,
  addLocation: requestReducer('addLocation/AddLocation'),
  deleteLocation: requestReducer('deleteLocation/DeleteLocation'),
  updateLocation: requestReducer('updateLocation/UpdateLocation'),
  deepLinkingReducer,
  CartReducer,
  PartsReducer,
  ComparisonReducer,
  expanded,
  workshopDetailAction: requestReducer('workshopDetailAction/WorkshopDetailAction'),
});

export type RootState = ReturnType<typeof rootReducer>;

export const store = configureStore({
  reducer: restorable<RootState>(rootReducer),
  // Answers of the server are large and some actions carry errors: no checks at each action.
  middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
});
export type AppDispatch = typeof store.dispatch;

/** Ends once the saved slices are back: the app is drawn then. */
export const storeRestored = restore(store);
