import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';

import ArticleReducer from './articleReducer';
import buyReducer from './buyReducer';
import CartReducer from './cartReducer';
import ComparisonReducer from './comparisonReducer';
import DealerPrivateReducer from './dealerPrivateReducer';
import DealerPublicReducer from './dealerPublicReducer';
import dealerShipReducer from './dealerShipReducer';
import deepLinkingReducer from './deepLinkingReducer';
import EcoPackageReducer from './ecoPackageReducer';
import expanded from './expanded';
import filterReducer from './filterReducer';
import financingReducer from './financingReducer';
import getUserPermissionsReducer from './getUserPermissionsReducer';
import getUserProfileReducer from './getUserProfileReducer';
import GradixPackageReducer from './gradixPackageReducer';
import homeReducer from './homeReducer';
import insuranceReducer from './insuranceReducer';
import ListNotificationReducer from './listNotificationReducer';
import localization from './localization';
import loginReducer from './loginReducer';
import mobileMetaReducer from './mobileMetaReducer';
import NavReducer from './navReducer';
import NewsReducer from './newsReducer';
import OffersReducer from './offersReducer';
import PartsReducer from './partsReducer';
import { restorable, restore } from './persistence';
import proPackageReducer from './proPackageReducer';
import { requestReducer } from './requestReducer';
import showRoomPublicPReducer from './showRoomPublicPReducer';
import showRoomReducer from './showRoomReducer';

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
