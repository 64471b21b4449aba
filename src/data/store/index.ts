import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';

import { newsList, offersList } from './articles';
import articleTag from './articleTag';
import carResults from './carResults';
import cart from './cart';
import { dealerships, showrooms } from './companies';
import comparison from './comparison';
import dealershipPage from './dealershipPage';
import ecoListing from './ecoListing';
import gradixListing from './gradixListing';
import home from './home';
import insuranceCar from './insuranceCar';
import links from './links';
import localization from './localization';
import login from './login';
import { storeLoginData } from './loginStorage';
import meta from './meta';
import navigation from './navigation';
import ownProfile from './ownProfile';
import parts from './parts';
import permissions from './permissions';
import { restorable, restore } from './persistence';
import proPackage from './proPackage';
import showroomPage from './showroomPage';
import unreadCount from './unreadCount';

// Freezing would walk through every response, and drafts may hold icon elements that React still mutates.
setAutoFreeze(false);

const rootReducer = combineReducers({
  localization,
  home,
  carResults,
  showrooms: showrooms.reducer,
  login,
  permissions,
  proPackage,
  dealerships: dealerships.reducer,
  ecoListing,
  gradixListing,
  dealershipPage,
  ownProfile,
  meta,
  showroomPage,
  insuranceCar,
  articleTag,
  navigation,
  offers: offersList.reducer,
  news: newsList.reducer,
  unreadCount,
  links,
  cart,
  parts,
  comparison,
});

export type RootState = ReturnType<typeof rootReducer>;

export const store = configureStore({
  reducer: restorable<RootState>(rootReducer),
  // Responses are large and some actions carry errors, so the per-action checks are off.
  middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
});
export type AppDispatch = typeof store.dispatch;

const signedIn = () => store.getState().login.loginUser;
let lastUser = signedIn();
// Persists every change of the signed-in user for the next start.
store.subscribe(() => {
  if (signedIn() === lastUser) return;
  lastUser = signedIn();
  void storeLoginData(lastUser?.access_token ? lastUser : null);
});

/** Resolves once the persisted slices are restored: the app renders then. */
export const storeRestored = restore(store);
