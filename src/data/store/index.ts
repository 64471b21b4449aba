import { combineReducers, configureStore } from '@reduxjs/toolkit';

import localization from './localization';

const rootReducer = combineReducers({ localization });

export const store = configureStore({
  reducer: rootReducer,
  // Answers of the server are large and some actions carry errors: no checks at each action.
  middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
});

export type RootState = ReturnType<typeof rootReducer>;
export type AppDispatch = typeof store.dispatch;
