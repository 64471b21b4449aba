import { store } from '@/data/store';

import { FetchHomeFirstData, FetchHomePageData } from './home';

/** Asks for all that Home shows. */
export function loadHome() {
  void store.dispatch(FetchHomePageData(store.getState().loginReducer.loginUser?.UserID ?? 0));
  void store.dispatch(FetchHomeFirstData());
}
