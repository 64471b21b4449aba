import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';

import { newsList, offersList } from './articles';
import ArticleReducer from './articleTag';
import buyReducer from './carResults';
import CartReducer from './cart';
import { dealerships, showrooms } from './companies';
import ComparisonReducer from './comparison';
import DealerPublicReducer from './dealershipPage';
import EcoPackageReducer from './ecoListing';
import GradixPackageReducer from './gradixListing';
import homeReducer from './home';
import insuranceReducer from './insuranceCar';
import deepLinkingReducer from './links';
import localization from './localization';
import loginReducer from './login';
import { storeLoginData } from './loginStorage';
import mobileMetaReducer from './meta';
import NavReducer from './navigation';
import DealerPrivateReducer from './ownProfile';
import PartsReducer from './parts';
import getUserPermissionsReducer from './permissions';
import { restorable, restore } from './persistence';
import proPackageReducer from './proPackage';
import showRoomPublicPReducer from './showroomPage';
import ListNotificationReducer from './unreadCount';

// Freezing would walk through every response, and drafts may hold icon elements that React still mutates.
setAutoFreeze(false);

const rootReducer = combineReducers({
  localization,
  homeReducer,
  buyReducer,
  showRoomReducer: showrooms.reducer,
  loginReducer,
  getUserPermissionsReducer,
  proPackageReducer,
  dealerShipReducer: dealerships.reducer,
  EcoPackageReducer,
  GradixPackageReducer,
  DealerPublicReducer,
  DealerPrivateReducer,
  mobileMetaReducer,
  showRoomPublicPReducer,
  insuranceReducer,
  ArticleReducer,
  NavReducer,
  OffersReducer: offersList.reducer,
  NewsReducer: newsList.reducer,
  ListNotificationReducer,
  deepLinkingReducer,
  CartReducer,
  PartsReducer,
  ComparisonReducer,
});

export type RootState = ReturnType<typeof rootReducer>;

export const store = configureStore({
  reducer: restorable<RootState>(rootReducer),
  // Responses are large and some actions carry errors, so the per-action checks are off.
  middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
});
export type AppDispatch = typeof store.dispatch;

const signedIn = () => store.getState().loginReducer.loginUser;
let lastUser = signedIn();
// Persists every change of the signed-in user for the next start.
store.subscribe(() => {
  if (signedIn() === lastUser) return;
  lastUser = signedIn();
  void storeLoginData(lastUser?.access_token ? lastUser : null);
});

/** Resolves once the persisted slices are restored: the app renders then. */
export const storeRestored = restore(store);
