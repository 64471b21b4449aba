import { loadHome } from '@/data/api/services/loadHome';
import { store } from '@/data/store';
import { forgetSavedAnswers } from '@/data/store/persistence';

import { loadMeta } from './meta';

/** After a crash: what the device has stored may be its cause, so all of it is asked for again. */
export function loadAnew() {
  store.dispatch(forgetSavedAnswers());
  loadHome();
  void loadMeta();
}
