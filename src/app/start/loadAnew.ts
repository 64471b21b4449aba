import { loadHome } from '@/data/api/services/loadHome';
import { store } from '@/data/store';
import { forgetSavedAnswers } from '@/data/store/persistence';

import { loadMeta } from './meta';

/** After a crash: cached data may be the cause, so all of it is requested again. */
export function loadAnew() {
  store.dispatch(forgetSavedAnswers());
  loadHome();
  void loadMeta();
}
