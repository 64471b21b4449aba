/*
 * Resets the draft of the ad on mount and loads the lists for the form. meta is undefined while
 * loading, 'failed' without an answer, and the lists otherwise.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { getPostAdMetaDataCall } from '@/data/api/services/home';
import { store } from '@/data/store';
import { clearEcoPackageData, updateEcoPackageData } from '@/data/store/EcoPackageReducer';
import { loginApiSuccess } from '@/data/store/loginReducer';
import type { AdMeta } from '@/data/types';

import { forgetPhotos } from '../gallery/adPhotos';

/** Starts a new ad with the lists that it is made from. */
export function useListingMeta() {
  const [meta, setMeta] = useState<AdMeta | 'failed'>();

  function receive(answer?: AdMeta) {
    if (!answer) return setMeta('failed');
    const { loginUser } = store.getState().loginReducer;
    // The answer also carries the user's current status. The test is against null, so a status of
    // 0 is stored too.
    if (loginUser && answer.StatusID != null) {
      store.dispatch(loginApiSuccess({ ...loginUser, StatusID: answer.StatusID }));
    }
    store.dispatch(updateEcoPackageData({ AdMetaData: answer }));
    setMeta(answer);
  }
  const load = () =>
    void getPostAdMetaDataCall(store.getState().loginReducer.loginUser?.UserID).then(receive);

  const start = useEffectEvent(() => {
    // Clearing comes before loading, because receive writes the lists into the same draft. A retry
    // only loads again.
    store.dispatch(clearEcoPackageData());
    forgetPhotos();
    load();
  });
  useEffect(() => start(), []);
  return {
    meta,
    retry() {
      setMeta(undefined);
      load();
    },
  };
}
